namespace Brackenride;

/// <summary>What carries a ramp.</summary>
public enum SupportBeamType
{
    /// <summary>Two legs a side, splayed like an A, with crossed braces.</summary>
    AFork,

    /// <summary>Built as <see cref="AFork"/> is.</summary>
    Cylinder,

    ConstructionScaffolding,

    /// <summary>One beam that sticks out sideways.</summary>
    SideMount,

    /// <summary>The ramp hangs.</summary>
    Chain,

    /// <summary>Two legs, each stand with a length and a tilt of its own.</summary>
    Single,
}
