namespace Brackenride.Engine;

/// <summary>How a box of the interface looks: panels, buttons, bars, dots and the shadows below them.</summary>
public readonly record struct BoxStyle(Vector4 Top, Vector4 Bottom)
{
    public BoxStyle(Vector4 color) : this(color, color) { }

    /// <summary>Of the corners; half the height makes round ends.</summary>
    public float Radius { get; init; }

    /// <summary>Width of the border, which lies inside.</summary>
    public float Border { get; init; }

    public Vector4 BorderColor { get; init; }

    /// <summary>Pixels over which the edge fades, for shadows.</summary>
    public float Softness { get; init; }

    /// <summary>Many boxes are only there to be touched.</summary>
    internal bool IsVisible => Top.W > 0 || Bottom.W > 0 || Border > 0 && BorderColor.W > 0;

    /// <summary>Shows the blurred picture behind it through its colour.</summary>
    public bool IsGlass { get; init; }
}
