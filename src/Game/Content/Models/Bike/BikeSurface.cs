namespace Brackenride;

/// <summary>All that can be seen of one bike, and can be shown in another paint.</summary>
/// <param name="first">The meshes of its first paint, which tell what parts it has.</param>
sealed class BikeSurface(BikeMeshes first, ModelQuality quality)
{
    readonly List<(MeshRenderer Part, Func<BikeMeshes, Mesh?> Mesh, bool IsPainted)> _parts = [];
    readonly List<(WheelBlur Wheel, Func<BikeMeshes, BikeMeshes.WheelMeshes> Meshes)> _wheels = [];

    public BikeLook? Look { get; private set; }

    /// <summary>What moves with the body, and what turns.</summary>
    public MeshRenderer[] Body => [.. _parts.Where(static p => p.Part.GetComponentInParent<WheelBlur>() is null).Select(static p => p.Part)];

    public MeshRenderer[] Tyres => [.. _wheels.Select(static w => w.Wheel.Tread)];

    /// <summary>Another paint of the same bike; it can't become another bike.</summary>
    /// <param name="livery">The one that all bikes of this look share, unless another is given.</param>
    public void Wear(BikeLook look, Material? livery = null)
    {
        if (look == Look) return;
        Look = look;
        var meshes = BikeMeshes.Of(look, quality);
        livery ??= BikeMaterials.Of(look).Livery;
        foreach (var (part, mesh, isPainted) in _parts)
        {
            part.Mesh = mesh(meshes);
            if (isPainted) part.Material = livery;
        }
        foreach (var (wheel, of) in _wheels)
        {
            var parts = of(meshes);
            (wheel.Sharp, wheel.Blurred, wheel.Tread.Mesh) = (parts.Sharp, parts.Blurred, parts.Sharp);
        }
    }

    public void Add(Transform part, Func<BikeMeshes, BikeMeshes.Piece> piece)
    {
        Add(part, "Painted", meshes => piece(meshes).Painted, isPainted: true);
        Add(part, "Plain", meshes => piece(meshes).Plain);
    }

    public void AddWheel(Transform wheel, Func<BikeMeshes, BikeMeshes.WheelMeshes> meshes)
    {
        Add(wheel, "Solid", of => meshes(of).Solid);
        var tread = new SceneObject("Tread", wheel).AddComponent<MeshRenderer>(static r => r.Material = BikeMaterials.Plain);
        var haze = Add(wheel, "Haze", of => meshes(of).Haze);
        haze?.Material = wheel.SceneObject.Own(BikeMaterials.Haze());
        haze?.CastsShadow = false;
        _wheels.Add((wheel.SceneObject.AddComponent<WheelBlur>(b => (b.Tread, b.Haze) = (tread, haze)), meshes));
    }

    /// <summary>Null when the bike has nothing there.</summary>
    MeshRenderer? Add(Transform parent, string name, Func<BikeMeshes, Mesh?> mesh, bool isPainted = false)
    {
        if (mesh(first) is null) return null;
        var part = new SceneObject(name, parent).AddComponent<MeshRenderer>(static r => r.Material = BikeMaterials.Plain);
        _parts.Add((part, mesh, isPainted));
        return part;
    }
}
