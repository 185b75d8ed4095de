namespace Brackenride.Engine;

/// <summary>Whatever shows something in the world: meshes, ropes, particles.</summary>
public abstract class Renderer : Component
{
    Material?[] _materials = [null];
    Material? _own;

    /// <summary>The first material; most things have one.</summary>
    public Material? Material
    {
        get => _materials.Length > 0 ? _materials[0] : null;
        set
        {
            // A list may be shared with other renderers.
            _materials = _materials.Length == 0 ? [value] : [value, .. _materials[1..]];
            MaterialsVersion++;
        }
    }

    /// <summary>The first material as a copy that only this renderer shows, and may change. It is made when it is first asked for.</summary>
    public Material OwnMaterial
    {
        get
        {
            if (_own is null || _own != Material) Material = _own = SceneObject.Own(Material.IfExists()?.Copy() ?? new Material(Name));
            return _own;
        }
    }

    /// <summary>One for each sub-mesh; sub-meshes beyond the last one take the last. To change some, set the whole list anew.</summary>
    public Material?[] Materials
    {
        get => _materials;
        set
        {
            _materials = value;
            MaterialsVersion++;
        }
    }

    public bool CastsShadow { get; set; } = true;

    public bool ReceivesShadow { get; set; } = true;

    /// <summary>Among things that one can see through, higher ones are drawn over lower ones, however far they are; -128 to 127.</summary>
    public int SortingOrder { get; set; }

    /// <summary>The lowest picture quality at which it is shown: grass and other trifles cost too much without a graphics card.</summary>
    public PictureQuality ShownFrom { get; set; }

    /// <summary>The box in the world that holds everything drawn.</summary>
    public abstract Bounds WorldBounds { get; }

    internal int MaterialsVersion { get; private set; }

    internal LodGroup? Lod { get; set; }

    /// <summary>One bit for each level of detail that the renderer belongs to.</summary>
    internal int LodLevels { get; set; }

    internal bool IsShownAt(PictureQuality quality) => quality >= ShownFrom && (Lod is null || Lod.Shows(LodLevels));

    internal Material? MaterialOf(int subMesh) => _materials.Length == 0 ? null : _materials[Math.Min(subMesh, _materials.Length - 1)].IfExists();
}
