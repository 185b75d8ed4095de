namespace Brackenride;

/// <summary>How finely bikes and riders are modelled.</summary>
public enum ModelQuality
{
    /// <summary>For the player's own, on a machine that can draw it.</summary>
    Full,

    /// <summary>For ghosts and for machines without a graphics card: about a quarter of the triangles.</summary>
    Light,
}
