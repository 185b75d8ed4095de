namespace Brackenride.Engine;

/// <summary>How a picture is shown on the interface.</summary>
public readonly record struct ImageStyle()
{
    /// <summary>Of the corners.</summary>
    public float Radius { get; init; }

    /// <summary>Shows the picture without its own colours.</summary>
    public bool IsGrey { get; init; }

    /// <summary>The share of the way around, clockwise from the top, up to which the picture is there.</summary>
    public float Around { get; init; } = 1;
}
