namespace Brackenride.Engine;

/// <summary>How a picture that shows a share grows: along a bar, or clockwise around a ring from its top.</summary>
public enum FillDirection { Right, Left, Up, Down, Around }
