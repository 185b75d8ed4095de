namespace Brackenride;

/// <summary>The cuts and prints of jerseys and trousers.</summary>
public enum GarmentPattern
{
    /// <summary>Dark panels with light seams; on trousers a broad stripe with a word.</summary>
    Panels,

    /// <summary>Broad rings round body and limbs.</summary>
    Hoops,

    /// <summary>One colour that turns into the other.</summary>
    Fade,

    /// <summary>Woven squares, as woodcutters wear them.</summary>
    Checks,

    /// <summary>Waves that roll in.</summary>
    Waves,

    /// <summary>Planks held by iron.</summary>
    Staves,

    /// <summary>Black crust, and what glows in its cracks.</summary>
    Coals,

    /// <summary>Bands that shine in a headlight.</summary>
    Reflectors,

    /// <summary>A bib with braces over a shirt.</summary>
    Dungarees,

    /// <summary>A sun that has just come up.</summary>
    Sunrise,

    /// <summary>Mended again and again.</summary>
    Patches,

    /// <summary>Splashed up to the knees and beyond.</summary>
    Mud,

    /// <summary>Sticks of rock.</summary>
    Spiral,

    /// <summary>They lick up from the boots.</summary>
    Flames,

    /// <summary>The last ones before dawn.</summary>
    Stars,
}
