namespace Brackenride.Engine;

/// <summary>Whatever shows something in the world: meshes, ropes, particles.</summary>
public abstract class Renderer : Component
{
    Material?[] _materials = [null];

    /// <summary>The first material; most things have one.</summary>
    public Material? Material
    {
        get => _materials.Length > 0 ? _materials[0] : null;
        set
        {
            if (_materials.Length == 0) _materials = [value];
            else _materials[0] = value;
        }
    }

    /// <summary>One for each sub-mesh; sub-meshes beyond the last one take the last.</summary>
    public Material?[] Materials { get => _materials; set => _materials = value; }

    public bool CastsShadow { get; set; } = true;

    public bool ReceivesShadow { get; set; } = true;

    /// <summary>The box in the world that holds everything drawn.</summary>
    public abstract Bounds WorldBounds { get; }

    /// <summary>Whether a camera saw it in the last frame.</summary>
    public bool IsVisible { get; internal set; }
}
