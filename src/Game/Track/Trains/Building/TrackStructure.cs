namespace Brackenride;

/// <summary>
/// One thing that grows along a railway, such as a rail or its sleepers. It has a mesh for each chunk of the track, so that what is out of sight isn't drawn.
/// </summary>
abstract class TrackStructure
{
    readonly string _name;
    readonly Polyloom[] _looms;

    protected TrackStructure(string name, Material? material, int chunks, float uvScale = 1)
    {
        _name = name;
        _looms = new Polyloom[chunks];
        for (var i = 0; i < chunks; i++) _looms[i] = new Polyloom { Material = material, UvScale = uvScale };
    }

    /// <summary>Slender things whose shadows nobody would miss.</summary>
    public bool HasShadows { get; init; } = true;

    /// <summary>Where it was built last.</summary>
    protected Vector3? Last { get; set; }

    /// <param name="isForced">At the ends of chunks, where the next mesh has to begin as this one ends.</param>
    public void Add(in TrackSample at, bool isForced, int chunk) => Add(at, isForced, _looms[chunk]);

    public void CreateMeshes(Transform parent)
    {
        foreach (var loom in _looms)
        {
            if (loom.Vertices.Count == 0) continue;
            loom.CreateMesh(parent, _name);
            if (!HasShadows) loom.RemoveShadows();
        }
    }

    protected abstract void Add(in TrackSample at, bool isForced, Polyloom loom);

    /// <summary>Extrusions need sections only where the track bends.</summary>
    protected bool HasTurned(in TrackSample at, float angle)
    {
        if (Last is not { } last) return true;
        var way = at.Place - last;
        return way.Length() >= 1 && Vectors.Angle(at.Forward, way) >= angle;
    }

    protected bool IsAway(in TrackSample at, float distance) => Last is not { } last || Vector3.Distance(at.Place, last) >= distance;

    /// <summary>Points round an upright axis, of which the last is the first one again.</summary>
    protected static Vector3[] Ring(Vector3 center, Vector3 forward, float radius, int points)
    {
        var ring = new Vector3[points];
        for (var i = 0; i < points; i++) ring[i] = center + forward.Turned(i * 360f / (points - 1), Vector3.UnitY) * radius;
        return ring;
    }
}
