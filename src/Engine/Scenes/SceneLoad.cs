namespace Brackenride.Engine;

/// <summary>What a load does to the scenes that are there.</summary>
public enum SceneLoad
{
    /// <summary>The scene replaces all others but the persistent one.</summary>
    Single,

    /// <summary>The scene joins those that are there.</summary>
    Additive,
}
