namespace Brackenride.Engine;

/// <summary>The ways in which a surface takes the light.</summary>
public enum SurfaceKind
{
    /// <summary>Wood, paint, plastic, metal, cloth: whatever is solid.</summary>
    Standard,

    /// <summary>
    /// Standard, in up to four colours of its own: the texture's red, green, blue and alpha say how much each pixel has of
    /// "_PartsColorR", "_PartsColorG", "_PartsColorB" and "_PartsColorA". So one texture dresses a whole crowd.
    /// </summary>
    Dyed,

    /// <summary>
    /// Standard, for the fronts of houses: a unit of the texture shows two windows by two, and its alpha is 0 where there is glass.
    /// No two panes look alike, and behind some of them there is light when it's dark.
    /// </summary>
    Front,

    /// <summary>Leaves and grass: cut out, seen from both sides, lit through.</summary>
    Foliage,

    /// <summary>
    /// Ground made of grass, dirt and rock. The mesh's <see cref="Mesh.Surface"/> says how much dirt (x) and rock (y) shows,
    /// the material's textures are <see cref="Material.MainTexture"/>, <see cref="Material.DirtTexture"/> and <see cref="Material.RockTexture"/>.
    /// </summary>
    Terrain,

    Water,

    /// <summary>Smoke, dust and snow in the air: lit evenly, whichever way it faces.</summary>
    Dust,

    /// <summary>Shows its colour as it is: signs that glow, effects.</summary>
    Unlit,
}
