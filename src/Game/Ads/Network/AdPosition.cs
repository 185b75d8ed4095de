namespace Brackenride;

/// <summary>The fixed places for ads.</summary>
public enum AdPosition { Top, Bottom, TopLeft, TopRight, BottomLeft, BottomRight, Center }
