using System.Runtime.InteropServices;

namespace Brackenride;

/// <summary>
/// Weaves meshes for all builders of the track: it is fed cross-sections along a path and joins each to the next.
/// Smooth sections share their vertices; sharp ones give each face its own, and with them hard edges.
/// </summary>
public sealed partial class Polyloom
{
    /// <summary>Bends up to this angle are shaded round.</summary>
    const float Smoothing = 40;

    Vector3[] _firstVertices = [];
    Vector3[] _prevVertices = [];
    Vector2[] _prevUVs = [];

    /// <summary>What <see cref="CreateMesh"/> made last.</summary>
    public SceneObject? MeshObject { get; private set; }

    public Material? Material { get; set; }

    public List<Vector3> Vertices { get; } = [];

    public List<int> Tris { get; } = [];

    /// <summary>Given by builders that know better than smoothing would; else empty.</summary>
    public List<Vector3> Normals { get; } = [];

    public List<Vector2> UVs { get; } = [];

    public List<Vector2> UV2s { get; } = [];

    /// <summary>One for each vertex, or none at all.</summary>
    public List<Vector4> Colors { get; } = [];

    /// <summary>Tint (rgb) and openness to the sky (alpha) of the vertices that come next.</summary>
    public Vector4 Shade { get; set; } = Vector4.One;

    /// <summary>The length that one repeat of the texture covers, in section lengths.</summary>
    public float UvScale { get; set; } = 1;

    /// <summary>Off: u runs across the section and v along the path.</summary>
    public bool InvertUV { get; set; }

    public bool UseCustomUvScale { get; set; }

    /// <summary>Its y scales u and its x scales v.</summary>
    public Vector2 CustomUvScale { get; set; }

    public bool UseCustomUvOffset { get; set; }

    public Vector2 CustomUvOffset { get; set; }

    /// <summary>Points of the latest section.</summary>
    public int Count { get; private set; }

    public float UvScaleX => UseCustomUvScale ? CustomUvScale.X : UvScale;

    public float UvScaleY => UseCustomUvScale ? CustomUvScale.Y : UvScale;

    public float UvOffsetX => UseCustomUvOffset ? CustomUvOffset.X : 0;

    public float UvOffsetY => UseCustomUvOffset ? CustomUvOffset.Y : 0;

    float AlongScale => InvertUV ? UvScaleY : UvScaleX;

    float AcrossScale => InvertUV ? UvScaleX : UvScaleY;

    float AlongOffset => InvertUV ? UvOffsetX : UvOffsetY;

    /// <summary>Appends a cross-section of at least two points. All sections of one mesh have the same number of points.</summary>
    /// <param name="closeLoop">Joins the last point to the first; sharp sections must then have four points.</param>
    /// <param name="dontAddTris">For the last smooth section, which has none to be joined to.</param>
    /// <param name="isLoopingTexture">Spreads the texture by length, else evenly from point to point.</param>
    public void AddVertices(
        ReadOnlySpan<Vector3> section, bool closeLoop = false, bool makeSharp = false, bool dontAddTris = false, bool isLoopingTexture = true,
        ReadOnlySpan<Vector2> overridedUVs = default, float? overrideDistance = null, float? overridedUv = null)
    {
        var length = 0f;
        for (var i = 1; i < section.Length; i++) length += Vector3.Distance(section[i - 1], section[i]);

        var uvs = new Vector2[section.Length];
        var along = NextAlong(section, length, makeSharp, overrideDistance, overridedUv);
        var run = 0f;
        for (var i = 0; i < section.Length; i++)
        {
            var across = isLoopingTexture ? run / length : i / (section.Length - 1f);
            uvs[i] = InvertUV ? new Vector2(along, across) : new Vector2(across, along);
            if (i + 1 < section.Length) run += Vector3.Distance(section[i], section[i + 1]) / AcrossScale;
        }

        Count = section.Length;
        if (makeSharp) AddSharp(section, uvs, closeLoop, overridedUVs);
        else AddSmooth(section, uvs, closeLoop, dontAddTris, overridedUVs);
    }

    /// <summary>Appends one vertex; for builders that lay their triangles themselves.</summary>
    public int AddVertex(Vector3 place, Vector2 uv)
    {
        Vertices.Add(place);
        UVs.Add(uv);
        Colors.Add(Shade);
        return Vertices.Count - 1;
    }

    public void AddTriangle(int a, int b, int c)
    {
        Tris.Add(a);
        Tris.Add(b);
        Tris.Add(c);
    }

    /// <summary>Makes the scene object. Its mesh stays where the sections were; a position only moves the object's pivot.</summary>
    public Mesh CreateMesh(Transform parent, string name, bool smooth = true, Vector3? position = null, Quaternion? rotation = null)
    {
        CheckVertices();
        var pivot = position ?? Vector3.Zero;
        MeshObject = new SceneObject(name);
        MeshObject.Transform.Position = pivot;
        MeshObject.Transform.SetParent(parent);
        if (rotation is { } turned) MeshObject.Transform.Rotation = turned;
        if (pivot != Vector3.Zero)
            foreach (ref var vertex in CollectionsMarshal.AsSpan(Vertices)) vertex -= pivot;

        var mesh = MeshObject.Own(new Mesh(name) { Vertices = [.. Vertices], Triangles = [.. Tris], Normals = [.. Normals], Uv = [.. UVs], Uv2 = [.. UV2s] });
        if (Colors.Count == Vertices.Count) mesh.Colors = [.. Colors];
        if (smooth) mesh.RecalculateNormals(Smoothing);
        var isStatic = parent.SceneObject.GetComponentInParent<Rigidbody>(includeInactive: true) is null;
        MeshObject.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (mesh, Material, isStatic));
        return mesh;
    }

    /// <summary>Cuts a long extrusion: what comes next begins with the last section.</summary>
    public void CreateSplit()
    {
        if (Count == 0 || Vertices.Count <= 2 * Count) return;

        var last = Vertices[^Count..].ToArray();
        var step = Vector3.Distance(Vertices[Vertices.Count - Count - 1], last[^1]);
        var before = UVs.Count > 0 ? Along(UVs[UVs.Count - 1 - Count]) : AlongOffset;
        Clear();
        AddVertices(last, overrideDistance: step, overridedUv: before);
    }

    /// <summary>Takes over what another builder has woven; the other one is used up by that.</summary>
    public void AddPolyloom(Polyloom other)
    {
        foreach (ref var index in CollectionsMarshal.AsSpan(other.Tris)) index += Vertices.Count;
        Vertices.AddRange(other.Vertices);
        Tris.AddRange(other.Tris);
        UVs.AddRange(other.UVs);
        Normals.AddRange(other.Normals);
        Colors.AddRange(other.Colors);
    }

    /// <summary>Closes the first and the last section with a face. Sharp caps take the first four points of each.</summary>
    public void FillEnds(bool makeSharp, ReadOnlySpan<Vector2> overrideUvs = default)
    {
        CheckVertices();
        if (Vertices.Count < 2 * Count || Count < 3) return;

        if (!makeSharp)
        {
            var end = Vertices.Count - Count;
            for (var i = 0; i < Count - 2; i++)
            {
                AddTriangle(0, i + 1, i + 2);
                AddTriangle(end, end + i + 2, end + i + 1);
            }
            return;
        }

        if (_firstVertices.Length == 0)
        {
            _firstVertices = [.. Vertices[..Count]];
            _prevVertices = [.. Vertices[^Count..]];
        }
        var (first, last) = (_firstVertices, _prevVertices);
        if (overrideUvs.IsEmpty)
        {
            var (a, b) = (Vector3.Distance(first[0], first[1]), Vector3.Distance(first[1], first[2]));
            overrideUvs = new Vector2[] { new(0, 0), new(0, a), new(b, a), new(b, 0) };
        }
        Cap(first, 0, 1, 2, overrideUvs);
        Cap(first, 0, 2, 3, overrideUvs);
        Cap(last, 0, 2, 1, overrideUvs);
        Cap(last, 0, 3, 2, overrideUvs);
    }

    /// <summary>
    /// Lays a chain of solid boxes below a ribbon of two points a section, as wide as x and as thick as y.
    /// The ribbon's first stretch gets none, nor does its last one when it follows the level's path.
    /// </summary>
    public void AddCollider(float x, float y, bool followLevelPath, PhysicsMaterial? physicMaterial)
    {
        if (MeshObject is null) return;

        var limit = Vertices.Count - (followLevelPath ? 2 : 0);
        for (var i = 3; i + 1 < limit; i += 2)
        {
            var from = (Vertices[i - 1] + Vertices[i]) / 2;
            var to = (Vertices[i + 1] + Vertices[i + 2]) / 2;
            var way = to - from;
            var up = followLevelPath ? Vector3.UnitY : way.Normalised().Turned(-90, Vector3.UnitX);
            var rotation = Rotations.Look(way, up);

            var box = new SceneObject("Collider", MeshObject.Transform);
            box.Transform.Rotation = rotation;
            box.Transform.Position = (from + to) / 2 - Vector3.Transform(Vector3.UnitY, rotation) * (y / 2);
            box.AddComponent<BoxCollider>(c => (c.Size, c.Material) = (new Vector3(x, y, way.Length()), physicMaterial));
        }
    }

    public void RemoveShadows()
    {
        if (MeshObject?.GetComponent<MeshRenderer>() is { } renderer) renderer.CastsShadow = renderer.ReceivesShadow = false;
    }

    /// <summary>Bends triangles that wait for a section that never came back onto the last vertex.</summary>
    public void CheckVertices()
    {
        foreach (ref var index in CollectionsMarshal.AsSpan(Tris))
            if (index >= Vertices.Count) index = Vertices.Count - 1;
    }

    public void Clear()
    {
        Vertices.Clear();
        Tris.Clear();
        Normals.Clear();
        UVs.Clear();
        UV2s.Clear();
        Colors.Clear();
    }

    void AddSmooth(ReadOnlySpan<Vector3> section, Vector2[] uvs, bool closeLoop, bool dontAddTris, ReadOnlySpan<Vector2> overridedUVs)
    {
        var count = section.Length;
        var start = Vertices.Count / count * count;
        var next = start + count;
        for (var i = 0; i < count; i++)
        {
            AddVertex(section[i], uvs[i]);
            if (i + 1 < count)
            {
                if (dontAddTris) continue;
                AddTriangle(start + i, next + i, start + i + 1);
                AddTriangle(next + i, next + i + 1, start + i + 1);
            }
            else if (closeLoop)
            {
                AddTriangle(start + i, next + i, start);
                AddTriangle(next + i, next, start);
            }
        }

        if (overridedUVs.IsEmpty || UVs.Count < overridedUVs.Length) return;
        overridedUVs.CopyTo(CollectionsMarshal.AsSpan(UVs)[^overridedUVs.Length..]);
    }

    void AddSharp(ReadOnlySpan<Vector3> section, Vector2[] uvs, bool closeLoop, ReadOnlySpan<Vector2> overridedUVs)
    {
        if (!overridedUVs.IsEmpty) uvs = overridedUVs.ToArray();
        else if (!InvertUV)
        {
            // The part along the path has its offset from the first section on and carries it further.
            for (var i = 0; i < uvs.Length; i++) uvs[i].X += UvOffsetX;
        }

        if (_prevVertices.Length == 0)
        {
            _firstVertices = section.ToArray();
            _prevVertices = section.ToArray();
            _prevUVs = uvs;
            return;
        }

        var (p, pu) = (_prevVertices, _prevUVs);
        for (var i = 0; i + 1 < section.Length; i++)
        {
            Face(p[i], section[i], p[i + 1], pu[i], uvs[i], pu[i + 1]);
            Face(section[i], section[i + 1], p[i + 1], uvs[i], uvs[i + 1], pu[i + 1]);
        }
        if (closeLoop)
        {
            Face(p[3], section[0], p[0], pu[3], uvs[0], pu[0]);
            Face(section[0], p[3], section[3], uvs[0], pu[3], uvs[3]);
        }
        _prevVertices = section.ToArray();
        _prevUVs = uvs;
    }

    float NextAlong(ReadOnlySpan<Vector3> section, float length, bool makeSharp, float? overrideDistance, float? overridedUv)
    {
        if (makeSharp && UVs.Count == 0 && _prevUVs.Length > 0)
            return Along(_prevUVs[^1]) + Vector3.Distance(_prevVertices[^1], section[^1]) / length;

        var before = overridedUv ?? (UVs.Count > 0 ? Along(UVs[^1]) : AlongOffset);
        var distance = overrideDistance ?? (Vertices.Count > 0 ? Vector3.Distance(Vertices[^1], section[^1]) : 0);
        return before + distance / AlongScale / length;
    }

    float Along(Vector2 uv) => InvertUV ? uv.X : uv.Y;

    void Face(Vector3 a, Vector3 b, Vector3 c, Vector2 uvA, Vector2 uvB, Vector2 uvC) =>
        AddTriangle(AddVertex(a, uvA), AddVertex(b, uvB), AddVertex(c, uvC));

    void Cap(Vector3[] section, int a, int b, int c, ReadOnlySpan<Vector2> uvs) =>
        Face(section[a], section[b], section[c], uvs[a], uvs[b], uvs[c]);
}
