/*
 * Thins out the woven mesh where colliders stand, either by counting the corners that lie inside
 * them or by testing whether edges of their bounding boxes pierce a triangle. Both ways end in
 * KeepTriangles, which rewrites Tris and leaves Vertices and the lists beside it alone, so the
 * remaining indices stay valid. Colliders are switched on for the tests, so the scene changes
 * along the way.
 */
using static Brackenride.TerrainCreator.HoleParameters;

namespace Brackenride;

public sealed partial class Polyloom
{
    /// <summary>The corners of a box by their sides, and the twelve edges between them.</summary>
    static readonly (int From, int To)[] _boxEdges =
        [(0, 1), (2, 3), (4, 5), (6, 7), (0, 2), (1, 3), (4, 6), (5, 7), (0, 4), (1, 5), (2, 6), (3, 7)];

    /// <summary>Cuts holes where other things stand. Only triangles go; call it when all sections are in.</summary>
    public void RemoveTrianglesInsideColliders(Collider?[]? colliders, TriangleDeletionMethod triangleDeletionMethod)
    {
        if (colliders is null || colliders.Length == 0) return;

        // Smooth sections leave triangles that point at a section yet to come, and looking up such
        // corners in Vertices would throw. Once bent back, they no longer join a section added
        // later.
        CheckVertices();
        if (triangleDeletionMethod == TriangleDeletionMethod.TriangleIsTouchingCollider) RemoveTouched(colliders);
        else RemoveCovered(colliders, triangleDeletionMethod == TriangleDeletionMethod.AllPointsMustBeInsideCollider ? 1 : 3);
    }

    void RemoveCovered(Collider?[] colliders, int coveredCorners)
    {
        var covered = new HashSet<int>();
        var lastTests = new bool?[colliders.Length];
        for (var i = 0; i < Vertices.Count; i++)
            for (var k = 0; k < colliders.Length; k++)
            {
                if (lastTests[k] is null) Switch(colliders[k], isOn: true);
                lastTests[k] = colliders[k].IsPointInside(Vertices[i]);
                if (lastTests[k] == false) continue;
                covered.Add(i);
                break;
            }
        for (var k = 0; k < colliders.Length; k++)
            if (lastTests[k] == false) Switch(colliders[k], isOn: false);
        // Corners count whichever collider covers them. With 3, a triangle with two covered
        // corners has 2 < 3 and stays; with 1 it goes.
        if (covered.Count > 0) KeepTriangles((a, b, c) => Count(a) + Count(b) + Count(c) < coveredCorners);

        int Count(int vertex) => covered.Contains(vertex) ? 1 : 0;
    }

    /// <summary>
    /// A triangle that lies wholly within a box meets none of its edges and stays.
    /// </summary>
    void RemoveTouched(Collider?[] colliders)
    {
        var edges = new List<(Vector3 From, Vector3 To)>();
        Span<Vector3> corners = stackalloc Vector3[8];
        foreach (var collider in colliders)
        {
            if (!collider.Exists()) continue;
            Switch(collider, isOn: true);
            var (low, high) = (collider.Bounds.Min, collider.Bounds.Max);
            // The bits of i pick the sides: corner 5 is high x, low y, high z.
            for (var i = 0; i < 8; i++) corners[i] = new Vector3((i & 1) == 0 ? low.X : high.X, (i & 2) == 0 ? low.Y : high.Y, (i & 4) == 0 ? low.Z : high.Z);
            foreach (var (from, to) in _boxEdges) edges.Add((corners[from], corners[to]));
            Switch(collider, isOn: false);
        }
        KeepTriangles((a, b, c) => !edges.Exists(edge => Crosses(edge.From, edge.To, Vertices[a], Vertices[b], Vertices[c])));
    }

    void KeepTriangles(Func<int, int, int, bool> isKept)
    {
        // Triangles close up in place and keep their order: if the second of three goes, the third
        // moves from index 6 to 3.
        var kept = 0;
        for (var i = 0; i + 2 < Tris.Count; i += 3)
        {
            if (!isKept(Tris[i], Tris[i + 1], Tris[i + 2])) continue;
            (Tris[kept], Tris[kept + 1], Tris[kept + 2]) = (Tris[i], Tris[i + 1], Tris[i + 2]);
            kept += 3;
        }
        Tris.RemoveRange(kept, Tris.Count - kept);
    }

    static bool Crosses(Vector3 from, Vector3 to, Vector3 a, Vector3 b, Vector3 c)
    {
        var (way, ab, ac) = (to - from, b - a, c - a);
        var side = Vector3.Cross(way, ac);
        var steepness = Vector3.Dot(ab, side);
        // Zero if the edge runs parallel to the triangle or the triangle has no area; the
        // divisions below need it otherwise.
        if (MathF.Abs(steepness) < float.Epsilon) return false;

        var start = from - a;
        var turned = Vector3.Cross(start, ab);
        var (u, v, t) = (Vector3.Dot(start, side) / steepness, Vector3.Dot(way, turned) / steepness, Vector3.Dot(ac, turned) / steepness);
        // u and v are shares along ab and ac, t the share of the edge at which it meets the plane.
        return u is >= 0 and <= 1 && v >= 0 && u + v <= 1 && t is > 0 and <= 1;
    }

    static void Switch(Collider? collider, bool isOn)
    {
        if (!collider.Exists()) return;
        collider.SceneObject.SetActive(isOn);
        collider.Enabled = isOn;
    }
}
