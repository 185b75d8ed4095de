namespace Brackenride.Engine;

/// <summary>
/// A surface of triangles. Outward faces run (b - a) x (c - a). The arrays stay readable after upload, because colliders and terrain read them back;
/// after changing them in place, call <see cref="MarkChanged"/>.
/// </summary>
public sealed class Mesh(string name = "Mesh") : EngineObject
{
    Vector3[] _vertices = [];
    Vector3[] _normals = [];
    Vector2[] _uv = [];
    Vector2[] _uv2 = [];
    Vector4[] _colors = [];
    Vector4[] _surface = [];
    int[] _triangles = [];
    int[] _subMeshStarts = [0];
    Bounds _bounds;
    int _boundsVersion = -1;
    GpuMesh? _copy;
    int _copyVersion;

    public string Name { get; } = name;

    public Vector3[] Vertices { get => _vertices; set { _vertices = value; MarkChanged(); } }

    public Vector3[] Normals { get => _normals; set { _normals = value; MarkChanged(); } }

    public Vector2[] Uv { get => _uv; set { _uv = value; MarkChanged(); } }

    public Vector2[] Uv2 { get => _uv2; set { _uv2 = value; MarkChanged(); } }

    /// <summary>Tint in rgb, baked occlusion in alpha; absent counts as white.</summary>
    public Vector4[] Colors { get => _colors; set { _colors = value; MarkChanged(); } }

    /// <summary>
    /// Roughness, metal, light through leaves, glow; multiplies the material's. Absent counts as (1, 1, 0, 0).
    /// On terrain x is the share of dirt and y that of rock.
    /// </summary>
    public Vector4[] Surface
    {
        get => _surface;
        set
        {
            _surface = value;
            HasSurface = value.Length > 0;
            MarkChanged();
        }
    }

    /// <summary>Three indices a triangle, for all sub-meshes one after the other. Setting them makes the mesh one piece.</summary>
    public int[] Triangles
    {
        get => _triangles;
        set
        {
            _triangles = value;
            IndexCount = value.Length;
            _subMeshStarts = [0];
            MarkChanged();
        }
    }

    /// <summary>For a mesh that stays as it is and is read by nobody but the graphics card: its arrays go once they are there.</summary>
    public bool IsOnlyDrawn { get; set; }

    internal bool HasSurface { get; private set; }

    internal int IndexCount { get; private set; }

    public int SubMeshCount => _subMeshStarts.Length;

    /// <summary>Follows the vertices by itself.</summary>
    public Bounds Bounds
    {
        get
        {
            if (_boundsVersion != Version) RecalculateBounds();
            return _bounds;
        }
    }

    /// <summary>Goes up with every change, so that the graphics card's copy can follow.</summary>
    public int Version { get; private set; }

    public void MarkChanged() => Version++;

    /// <summary>Each list becomes a sub-mesh, which the renderer draws in its own material.</summary>
    public void SetSubMeshes(params ReadOnlySpan<int[]> triangles)
    {
        var all = new List<int>();
        var starts = new int[triangles.Length];
        for (var i = 0; i < triangles.Length; i++)
        {
            starts[i] = all.Count;
            all.AddRange(triangles[i]);
        }
        _triangles = [.. all];
        IndexCount = all.Count;
        _subMeshStarts = starts;
        MarkChanged();
    }

    public Range SubMesh(int index) =>
        _subMeshStarts[index]..(index + 1 < _subMeshStarts.Length ? _subMeshStarts[index + 1] : IndexCount);

    public void RecalculateBounds()
    {
        _bounds = Bounds.Of(_vertices);
        _boundsVersion = Version;
    }

    /// <summary>Smooth normals: each vertex takes its triangles' by area. A vertex without any area points up.</summary>
    public void RecalculateNormals()
    {
        var normals = new Vector3[_vertices.Length];
        for (var i = 0; i + 2 < _triangles.Length; i += 3)
        {
            int a = _triangles[i], b = _triangles[i + 1], c = _triangles[i + 2];
            var face = Vector3.Cross(_vertices[b] - _vertices[a], _vertices[c] - _vertices[a]);
            normals[a] += face;
            normals[b] += face;
            normals[c] += face;
        }
        for (var i = 0; i < normals.Length; i++)
        {
            var length = normals[i].Length();
            normals[i] = length > 1e-12f ? normals[i] / length : Vector3.UnitY;
        }
        Normals = normals;
    }

    public override void DestroyNow()
    {
        IsDestroyed = true;
        FreeCopy();
        FreeArrays();
    }

    /// <summary>The graphics card's copy, brought up to date.</summary>
    internal GpuMesh OnCard(VertexPacker packer)
    {
        if (_copy is not null && _copyVersion == Version) return _copy;
        packer.Clear();
        packer.Add(this);
        _copy ??= new GpuMesh();
        _copy.Upload(packer.Vertices, packer.Indices);
        _copyVersion = Version;
        if (IsOnlyDrawn) FreeArrays();
        return _copy;
    }

    internal void FreeCopy()
    {
        if (_copy is { } copy) Gpu.FreeLater(copy.Free);
        _copy = null;
    }

    internal void FreeArrays()
    {
        _ = Bounds; // nobody could find out later, and what has no size is never drawn
        _vertices = _normals = [];
        _uv = _uv2 = [];
        _colors = _surface = [];
        _triangles = [];
    }
}
