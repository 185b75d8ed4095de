namespace Brackenride;

/// <summary>What a <see cref="TweenStateSequence"/> changes.</summary>
public enum TweenAnimationType { Scale = 0, Position = 1, Rotation = 2, CanvasAlpha = 3 }
