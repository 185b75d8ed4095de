namespace Brackenride.Engine;

/// <summary>One point where two colliders touch; the normal points at the one that is told about it.</summary>
public readonly record struct Contact(Vector3 Point, Vector3 Normal);
