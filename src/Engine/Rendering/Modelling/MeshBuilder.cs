using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>
/// The workbench on which models are made: triangles in the current <see cref="Paint"/>, added shape by shape, then turned into one mesh.
/// A shape that starts at <see cref="Count"/> can be moved, mirrored, smoothed or painted as a whole afterwards. (b - a) x (c - a) points outwards.
/// </summary>
public sealed class MeshBuilder
{
    readonly List<ModelVertex> _corners = [];

    public Paint Paint { get; set; } = Paint.Plain;

    /// <summary>1 for the full number of segments in round shapes, less for distant or cheap models.</summary>
    public float Detail { get; init; } = 1;

    /// <summary>Whether small parts are worth their triangles: bolts, slots, ribs, which nobody misses from afar.</summary>
    public bool IsFine => Detail > 0.6f;

    /// <summary>The number of corners so far: the mark at which the next shape begins.</summary>
    public int Count => _corners.Count;

    public int TriangleCount => _corners.Count / 3;

    /// <summary>All corners from a mark on, to be changed in place. Adding triangles ends its use.</summary>
    public Span<ModelVertex> From(int mark) => CollectionsMarshal.AsSpan(_corners)[mark..];

    /// <summary>Where all corners are, three for each triangle.</summary>
    public Vector3[] Places()
    {
        var places = new Vector3[_corners.Count];
        for (var i = 0; i < places.Length; i++) places[i] = _corners[i].Position;
        return places;
    }

    /// <summary>How many segments a round shape gets that would have so many at full detail.</summary>
    public int Segments(int atFullDetail, int least = 3) =>
        Math.Min(atFullDetail, Math.Max(least, (int)MathF.Round(atFullDetail * Detail)));

    public void Triangle(Vector3 a, Vector3 b, Vector3 c, Vector2 uvA = default, Vector2 uvB = default, Vector2 uvC = default)
    {
        var color = new Vector4(Paint.Color, 1);
        var surface = new Vector4(Paint.Roughness, Paint.Metal, 0, Paint.Glow);
        _corners.Add(new ModelVertex(a, uvA, default, color, surface));
        _corners.Add(new ModelVertex(b, uvB, default, color, surface));
        _corners.Add(new ModelVertex(c, uvC, default, color, surface));
    }

    public void Quad(Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector2 uvA = default, Vector2 uvB = default, Vector2 uvC = default, Vector2 uvD = default)
    {
        Triangle(a, b, c, uvA, uvB, uvC);
        Triangle(a, c, d, uvA, uvC, uvD);
    }

    public void Add(MeshBuilder other) => _corners.AddRange(other._corners);

    public void Add(MeshBuilder other, Matrix4x4 pose)
    {
        var mark = Count;
        Add(other);
        Move(mark, pose);
    }

    public void Move(int mark, Matrix4x4 pose)
    {
        Matrix4x4.Invert(pose, out var inverse);
        var forNormals = Matrix4x4.Transpose(inverse);
        foreach (ref var corner in From(mark))
        {
            corner.Position = Vector3.Transform(corner.Position, pose);
            corner.Normal = Vector3.TransformNormal(corner.Normal, forNormals).Normalised();
        }
        if (pose.GetDeterminant() < 0) Flip(mark);
    }

    /// <summary>Adds the shape's twin on the other side of the plane x = 0.</summary>
    public void MirrorAcrossX(int mark)
    {
        var end = Count;
        for (var i = mark; i < end; i++) _corners.Add(_corners[i]);
        Move(end, Matrix4x4.CreateScale(-1, 1, 1));
    }

    public void Flip(int mark)
    {
        var corners = From(mark);
        for (var i = 0; i < corners.Length; i += 3) (corners[i + 1], corners[i + 2]) = (corners[i + 2], corners[i + 1]);
    }

    /// <summary>Turns the faces of a closed shape outwards, however its points were listed.</summary>
    public void FaceOutwards(int mark)
    {
        var corners = From(mark);
        if (corners.Length == 0) return;
        var origin = corners[0].Position;
        double volume = 0;
        for (var i = 0; i < corners.Length; i += 3)
            volume += Vector3.Dot(corners[i].Position - origin, Vector3.Cross(corners[i + 1].Position - origin, corners[i + 2].Position - origin));
        if (volume < 0) Flip(mark);
    }

    /// <summary>Faces that meet at less than this angle (degrees) shade as one curved surface.</summary>
    public void Smooth(int mark, float angle = 40) => Smoothing.Apply(From(mark), angle);

    /// <summary>Lays a texture over the shape by the places of its points.</summary>
    public void Project(int mark, Func<Vector3, Vector2> toUv)
    {
        foreach (ref var corner in From(mark)) corner.Uv = toUv(corner.Position);
    }

    public void Tint(int mark, Func<Vector3, Vector3> color)
    {
        foreach (ref var corner in From(mark)) corner.Color = new Vector4(color(corner.Position), corner.Color.W);
    }

    /// <summary>Joins equal corners.</summary>
    public Mesh ToMesh(string name)
    {
        var indices = new int[_corners.Count];
        var known = new Dictionary<ModelVertex, int>(_corners.Count / 3);
        var vertices = new List<ModelVertex>(_corners.Count / 3);
        for (var i = 0; i < indices.Length; i++)
        {
            ref var index = ref CollectionsMarshal.GetValueRefOrAddDefault(known, _corners[i], out var exists);
            if (!exists)
            {
                index = vertices.Count;
                vertices.Add(_corners[i]);
            }
            indices[i] = index;
        }

        return new Mesh(name)
        {
            Vertices = [.. vertices.Select(v => v.Position)],
            Normals = [.. vertices.Select(v => v.Normal)],
            Uv = [.. vertices.Select(v => v.Uv)],
            Surface = [.. vertices.Select(v => v.Surface)],
            Colors = [.. vertices.Select(v => v.Color)],
            Triangles = indices,
        };
    }
}
