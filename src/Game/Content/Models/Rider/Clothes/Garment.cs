namespace Brackenride;

/// <summary>What a rider wears on a part of his body: several tubes of cloth with one paint.</summary>
sealed class Garment
{
    readonly SoftPart[] _parts;

    public Garment(params SoftPart[] parts)
    {
        _parts = parts;
        VertexCount = parts.Sum(p => p.VertexCount);
        Uv = [.. parts.SelectMany(p => p.Uv)];
        var triangles = new List<int>();
        var first = 0;
        foreach (var part in parts)
        {
            part.AddTriangles(triangles, first);
            first += part.VertexCount;
        }
        Triangles = [.. triangles];
        Colors = [.. Enumerable.Repeat(Vector4.One, VertexCount)];
    }

    public int VertexCount { get; }

    public Vector2[] Uv { get; }

    public int[] Triangles { get; }

    /// <summary>Holds the baked shade of a rider in his seat.</summary>
    public Vector4[] Colors { get; }

    public void Shape(ReadOnlySpan<JointPose> joints, float female, Vector3[] vertices, Vector3[] normals)
    {
        var first = 0;
        foreach (var part in _parts)
        {
            part.Shape(joints, female, vertices.AsSpan(first, part.VertexCount), normals.AsSpan(first, part.VertexCount));
            first += part.VertexCount;
        }
    }
}
