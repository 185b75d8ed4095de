using System.Runtime.CompilerServices;

namespace Brackenride.Engine;

/// <summary>Puts meshes into the form that the graphics card reads, one at a time or many into one. Its room is kept from use to use.</summary>
sealed class VertexPacker
{
    /// <summary>Corners of an ordinary mesh.</summary>
    const int UsualRoom = 4096;

    Vertex[] _vertices = new Vertex[UsualRoom];
    uint[] _indices = new uint[UsualRoom * 2];
    int[] _places = [];
    int _vertexCount, _indexCount;

    public ReadOnlySpan<Vertex> Vertices => _vertices.AsSpan(0, _vertexCount);

    public ReadOnlySpan<uint> Indices => _indices.AsSpan(0, _indexCount);

    public void Clear() => _vertexCount = _indexCount = 0;

    /// <summary>A whole world takes megabytes, and what comes after it doesn't.</summary>
    public void GiveBackRoom()
    {
        Clear();
        (_vertices, _indices, _places) = (new Vertex[UsualRoom], new uint[UsualRoom * 2], []);
    }

    /// <summary>The whole mesh as it is.</summary>
    public void Add(Mesh mesh)
    {
        var first = (uint)_vertexCount;
        for (var i = 0; i < mesh.Vertices.Length; i++) AddVertex(Corner(mesh, i));
        foreach (var index in mesh.Triangles) AddIndex(first + (uint)index);
    }

    /// <summary>A sub-mesh where it stands in the world.</summary>
    public void Add(Mesh mesh, int subMesh, in Matrix4x4 world) => Add(mesh, subMesh, world, Vector4.One);

    public void Add(Mesh mesh, int subMesh, in Matrix4x4 world, Vector4 tint)
    {
        var packedTint = Colors.Pack(tint);
        if (_places.Length < mesh.Vertices.Length) _places = new int[mesh.Vertices.Length * 2];
        Array.Fill(_places, -1, 0, mesh.Vertices.Length);
        var cofactors = Cofactors(world);
        var isMirrored = world.GetDeterminant() < 0;
        var triangles = mesh.Triangles.AsSpan(mesh.SubMesh(subMesh));
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            AddIndex(Place(triangles[i], world));
            AddIndex(Place(triangles[isMirrored ? i + 2 : i + 1], world));
            AddIndex(Place(triangles[isMirrored ? i + 1 : i + 2], world));
        }

        uint Place(int index, in Matrix4x4 to)
        {
            if (_places[index] >= 0) return (uint)_places[index];
            var corner = Corner(mesh, index);
            corner.Position = Vector3.Transform(corner.Position, to);
            corner.Normal = Vector3.TransformNormal(corner.Normal, cofactors).Normalised();
            if (packedTint != uint.MaxValue) corner.Color = index < mesh.Colors.Length ? Colors.Pack(mesh.Colors[index] * tint) : packedTint;
            _places[index] = _vertexCount;
            return AddVertex(corner);
        }
    }

    public uint AddVertex(in Vertex vertex)
    {
        if (_vertexCount == _vertices.Length) Array.Resize(ref _vertices, _vertexCount * 2);
        _vertices[_vertexCount] = vertex;
        return (uint)_vertexCount++;
    }

    public void AddIndex(uint index)
    {
        if (_indexCount == _indices.Length) Array.Resize(ref _indices, _indexCount * 2);
        _indices[_indexCount++] = index;
    }

    /// <summary>Two triangles that face whoever sees the corners go round clockwise.</summary>
    public void AddQuad(uint a, uint b, uint c, uint d)
    {
        AddIndex(a);
        AddIndex(b);
        AddIndex(c);
        AddIndex(a);
        AddIndex(c);
        AddIndex(d);
    }

    /// <summary>Turns normals as the matrix turns surfaces, also when it stretches or mirrors them.</summary>
    static Matrix4x4 Cofactors(in Matrix4x4 m)
    {
        Vector3 x = new(m.M11, m.M12, m.M13), y = new(m.M21, m.M22, m.M23), z = new(m.M31, m.M32, m.M33);
        var (a, b, c) = (Vector3.Cross(y, z), Vector3.Cross(z, x), Vector3.Cross(x, y));
        var side = Vector3.Dot(x, a) < 0 ? -1 : 1;
        return new Matrix4x4(a.X, a.Y, a.Z, 0, b.X, b.Y, b.Z, 0, c.X, c.Y, c.Z, 0, 0, 0, 0, 1) * side;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vertex Corner(Mesh mesh, int i) => new()
    {
        Position = mesh.Vertices[i],
        Uv = i < mesh.Uv.Length ? mesh.Uv[i] : default,
        Normal = i < mesh.Normals.Length ? mesh.Normals[i] : Vector3.UnitY,
        Color = i < mesh.Colors.Length ? Colors.Pack(mesh.Colors[i]) : uint.MaxValue,
        Surface = i < mesh.Surface.Length ? Colors.Pack(mesh.Surface[i]) : Vertex.PlainSurface,
    };
}
