namespace Brackenride.Engine;

/// <summary>How a surface goes together with what is behind it.</summary>
public enum BlendMode
{
    Opaque,

    /// <summary>Covers by its alpha: glass, smoke.</summary>
    Alpha,

    /// <summary>Adds its light: fire, sparks.</summary>
    Additive,
}
