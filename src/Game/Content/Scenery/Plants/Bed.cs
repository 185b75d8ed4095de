/*
 * Gathers transformed copies of models in parallel lists, which ToMesh copies into one mesh. A
 * corner is the same index in the vertex, normal, texture, colour and surface lists, so Plant must
 * lengthen them all by the same number.
 */
using System.Runtime.InteropServices;

namespace Brackenride;

/// <summary>Many copies of a few models in one mesh, as a stretch of country is drawn in one go.</summary>
sealed class Bed
{
    readonly List<Vector3> _vertices = [], _normals = [];
    readonly List<Vector2> _uv = [];
    readonly List<Vector4> _colors = [], _surface = [];
    readonly List<int> _triangles = [];

    public bool IsEmpty => _triangles.Count == 0;

    /// <summary>A copy of a model, turned, evenly scaled, moved and tinted.</summary>
    public void Plant(Mesh model, in Matrix4x4 pose, Vector3 tint)
    {
        // Read before the lists grow: with 100 corners in the bed, a model's index 3 becomes 103.
        var first = _vertices.Count;
        foreach (var index in model.Triangles) _triangles.Add(first + index);
        // SetCount leaves the new entries unset, and the loop below fills them. Spans are taken
        // only afterwards, as growing a list may move its storage.
        CollectionsMarshal.SetCount(_vertices, first + model.Vertices.Length);
        CollectionsMarshal.SetCount(_normals, first + model.Vertices.Length);
        CollectionsMarshal.SetCount(_colors, first + model.Vertices.Length);
        Span<Vector3> vertices = CollectionsMarshal.AsSpan(_vertices)[first..], normals = CollectionsMarshal.AsSpan(_normals)[first..];
        var colors = CollectionsMarshal.AsSpan(_colors)[first..];
        var color = new Vector4(tint, 1);
        for (var i = 0; i < vertices.Length; i++)
        {
            vertices[i] = Vector3.Transform(model.Vertices[i], pose);
            // Works without an inverse matrix because the scale is even; normalising takes that
            // scale out again.
            normals[i] = Vector3.TransformNormal(model.Normals[i], pose).Normalised();
            colors[i] = Vector4.Min(model.Colors[i] * color, Vector4.One);
        }
        _uv.AddRange(model.Uv);
        _surface.AddRange(model.Surface);
    }

    /// <summary>
    /// Row vectors apply the matrices from left to right: a model is scaled and turned about its
    /// own foot before it moves.
    /// </summary>
    public static Matrix4x4 Pose(Vector3 place, float turn, float scale) =>
        Matrix4x4.CreateScale(scale) * Matrix4x4.CreateRotationY(turn) * Matrix4x4.CreateTranslation(place);

    public Mesh ToMesh(string name) => new(name)
    {
        Vertices = [.. _vertices], Normals = [.. _normals], Uv = [.. _uv], Colors = [.. _colors], Surface = [.. _surface], Triangles = [.. _triangles],
    };
}
