namespace Brackenride;

/// <summary>The cuts and prints of jerseys.</summary>
public enum GarmentPattern
{
    /// <summary>Dark side panels and shoulders, with light seams.</summary>
    Panels,

    /// <summary>Broad rings round chest and sleeves.</summary>
    Hoops,

    /// <summary>One colour that turns into the other from shoulder to hem.</summary>
    Fade,
}
