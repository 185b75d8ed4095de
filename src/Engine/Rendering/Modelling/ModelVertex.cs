namespace Brackenride.Engine;

/// <summary>One corner of a triangle while a model is being built.</summary>
public record struct ModelVertex(Vector3 Position, Vector2 Uv, Vector3 Normal, Vector4 Color, Vector4 Surface);
