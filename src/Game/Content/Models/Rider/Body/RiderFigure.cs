namespace Brackenride;

/// <summary>What a rider is, whatever he or she wears.</summary>
public sealed record RiderFigure
{
    public bool IsFemale { get; init; }

    /// <summary>1 for usual shoulders and hips; the bones are the same for all.</summary>
    public float Breadth { get; init; } = 1;

    public HairStyle Hair { get; init; }
    public int HairColor { get; init; } = 0x3A2418;

    /// <summary>The scarf below the helmet; null for riders without one.</summary>
    public int? Scarf { get; init; }
}
