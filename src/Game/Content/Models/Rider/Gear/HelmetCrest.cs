namespace Brackenride;

/// <summary>What a helmet has on top that others don't.</summary>
public enum HelmetCrest
{
    None,

    /// <summary>Two eyes that see over every puddle.</summary>
    FrogEyes,

    /// <summary>A feather that sweeps back over the crown.</summary>
    Plume,

    /// <summary>A few feathers that stand up at the back.</summary>
    Sprig,

    /// <summary>A tuft above each ear.</summary>
    Tufts,

    /// <summary>A lamp room with a red roof.</summary>
    Lantern,

    Bow,

    /// <summary>Tongues of light along the crown.</summary>
    Tail,

    /// <summary>A beacon, and muffs for the ears.</summary>
    Beacon,

    /// <summary>The horn of a rhinoceros beetle.</summary>
    Horn,

    /// <summary>Sunbeams all round.</summary>
    Beams,
}
