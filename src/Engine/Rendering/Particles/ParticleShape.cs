namespace Brackenride.Engine;

/// <summary>Where particles start and which way they fly.</summary>
public enum ParticleShape
{
    /// <summary>From a point along the object's forward direction, within the spread.</summary>
    Cone,

    /// <summary>From a ball, outwards.</summary>
    Sphere,

    /// <summary>From anywhere in a box, along the object's forward direction.</summary>
    Box,
}
