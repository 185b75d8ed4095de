namespace Brackenride.Engine;

/// <summary>A finger on the screen, in pixels of the window from its lower left corner.</summary>
public readonly record struct Touch(int Id, Vector2 Position);
