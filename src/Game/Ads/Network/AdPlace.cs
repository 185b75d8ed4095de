namespace Brackenride;

/// <summary>Where an ad lies: at a fixed place of the screen, or with its upper left corner so far from that of the screen.</summary>
public readonly record struct AdPlace(AdPosition? Anchor, int X, int Y)
{
    public static implicit operator AdPlace(AdPosition anchor) => new(anchor, 0, 0);

    public override string ToString() => Anchor is { } anchor ? anchor.ToString() : FormattableString.Invariant($"({X}, {Y})");
}
