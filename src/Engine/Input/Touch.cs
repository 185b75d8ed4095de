namespace Brackenride.Engine;

/// <summary>A finger on the screen, in window pixels from the upper left.</summary>
public readonly record struct Touch(int Id, Vector2 Position);
