/*
 * Finds how far a ray gets before it meets a triangle. The constructor stores each triangle as a
 * corner and two edges, and Build splits them recursively into boxes kept in one list. Distance
 * walks that list from node 0, skips boxes the ray misses and tests the triangles of the leaves
 * with Hit. Nothing changes after construction, so many threads can call Distance at once.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>Triangles sorted into nested boxes, so that a ray finds the nearest one quickly.</summary>
public sealed class TriangleTree
{
    /// <summary>
    /// A group of this size or smaller is not split further.
    /// </summary>
    const int LeafSize = 6;

    readonly List<Node> _nodes = [];
    readonly Vector3[] _corners;
    readonly Vector3[] _toB;
    readonly Vector3[] _toC;
    readonly Vector3[] _centers;
    /// <summary>
    /// Triangle numbers, rearranged by Build so that each leaf owns one unbroken run; the other
    /// arrays keep their order.
    /// </summary>
    readonly int[] _order;

    /// <summary>
    /// Takes the positions as they are now; later changes to the meshes do not reach the tree.
    /// </summary>
    public TriangleTree(params ReadOnlySpan<MeshBuilder> meshes) : this(PlacesOf(meshes)) { }

    /// <param name="shapes">The places of their corners, three for each triangle.</param>
    public TriangleTree(params ReadOnlySpan<Vector3[]> shapes)
    {
        var count = 0;
        foreach (var shape in shapes) count += shape.Length / 3;
        _corners = new Vector3[count];
        _toB = new Vector3[count];
        _toC = new Vector3[count];
        _centers = new Vector3[count];
        _order = new int[count];

        var at = 0;
        foreach (var corners in shapes)
        {
            // Each array's length must be a multiple of three, or the last step reads past its
            // end.
            for (var i = 0; i < corners.Length; i += 3, at++)
            {
                _corners[at] = corners[i];
                _toB[at] = corners[i + 1] - corners[i];
                _toC[at] = corners[i + 2] - corners[i];
                _centers[at] = _corners[at] + (_toB[at] + _toC[at]) / 3;
                _order[at] = at;
            }
        }
        if (count > 0) Build(0, count);
    }

    /// <summary>The distance to the nearest triangle, hit from either side, or the ray's length.</summary>
    public float Distance(Vector3 origin, Vector3 direction, float length)
    {
        // Without triangles Build never ran, so there is no root to visit.
        if (_nodes.Count == 0) return length;
        Span<int> open = stackalloc int[64];
        var count = 1;
        open[0] = 0;
        // Divided once here, so that each box test only multiplies.
        var inverse = Vector3.One / direction;
        var nodes = CollectionsMarshal.AsSpan(_nodes);
        while (count > 0)
        {
            ref var node = ref nodes[open[--count]];
            // The length shrinks with each hit, so boxes beyond the nearest hit so far drop out
            // here.
            if (!node.IsCrossed(origin, inverse, length)) continue;
            if (node.Count == 0)
            {
                open[count++] = node.Start;
                open[count++] = node.Right;
                continue;
            }
            for (var i = node.Start; i < node.Start + node.Count; i++) length = Hit(_order[i], origin, direction, length);
        }
        return length;
    }

    /// <summary>Tells a cache all that decides what rays find here.</summary>
    internal void Describe(ShadeCache cache)
    {
        // Corners and edges fix the triangles fully; centres, order and nodes all follow from them
        // and need no place in the key.
        cache.Include<Vector3>(_corners);
        cache.Include<Vector3>(_toB);
        cache.Include<Vector3>(_toC);
    }

    /// <summary>
    /// Solves for the hit point as corner + u * toB + v * toC, inside when u and v are not negative
    /// and their sum is at most 1. The distance counts in lengths of the direction, so it is a true
    /// distance only for a unit vector.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    float Hit(int triangle, Vector3 origin, Vector3 direction, float length)
    {
        var p = Vector3.Cross(direction, _toC[triangle]);
        var determinant = Vector3.Dot(_toB[triangle], p);
        // The ray runs along the triangle's plane, or the triangle has no area. The sign is
        // ignored, which lets both sides count.
        if (MathF.Abs(determinant) < 1e-12f) return length;
        var t = origin - _corners[triangle];
        var u = Vector3.Dot(t, p) / determinant;
        if (u is < 0 or > 1) return length;
        var q = Vector3.Cross(t, _toB[triangle]);
        var v = Vector3.Dot(direction, q) / determinant;
        if (v < 0 || u + v > 1) return length;
        var distance = Vector3.Dot(_toC[triangle], q) / determinant;
        // Hits closer than 0.0001 are passed over, so a ray does not stop at a surface it starts
        // on.
        return distance > 1e-4f && distance < length ? distance : length;
    }

    static Vector3[][] PlacesOf(ReadOnlySpan<MeshBuilder> meshes)
    {
        var places = new Vector3[meshes.Length][];
        for (var i = 0; i < places.Length; i++) places[i] = meshes[i].Places();
        return places;
    }

    /// <summary>
    /// Makes the node for a run of _order and returns its number. It reorders entries only within
    /// that run, so finished leaves elsewhere stay valid.
    /// </summary>
    int Build(int start, int count)
    {
        Vector3 min = new(float.MaxValue), max = new(float.MinValue), centerMin = min, centerMax = max;
        for (var i = start; i < start + count; i++)
        {
            var t = _order[i];
            Vector3 a = _corners[t], b = a + _toB[t], c = a + _toC[t];
            min = Vector3.Min(min, Vector3.Min(a, Vector3.Min(b, c)));
            max = Vector3.Max(max, Vector3.Max(a, Vector3.Max(b, c)));
            centerMin = Vector3.Min(centerMin, _centers[t]);
            centerMax = Vector3.Max(centerMax, _centers[t]);
        }

        var index = _nodes.Count;
        // Added as a leaf before its children, which puts the root at 0; a split replaces it once
        // both children have numbers.
        _nodes.Add(new Node(min, max, start, 0, count));
        var size = centerMax - centerMin;
        // Centres that practically coincide cannot be parted by a plane, so they stay in one leaf,
        // however many.
        if (count <= LeafSize || size.LengthSquared() < 1e-12f) return index;

        var axis = size.X > size.Y && size.X > size.Z ? 0 : size.Y > size.Z ? 1 : 2;
        // Centres at 0, 1, 2, 3, 4, 5 and 10 along the axis give a middle of 5: five triangles go
        // left, two go right.
        var middle = (centerMin[axis] + centerMax[axis]) / 2;
        var split = start;
        for (var i = start; i < start + count; i++)
        {
            if (_centers[_order[i]][axis] >= middle) continue;
            (_order[i], _order[split]) = (_order[split], _order[i]);
            split++;
        }
        // Rounding can leave one side empty, and the recursion would then never end; halving by
        // count gives both sides some.
        if (split == start || split == start + count) split = start + count / 2;
        var left = Build(start, split - start);
        var right = Build(split, start + count - split);
        _nodes[index] = new Node(min, max, left, right, 0);
        return index;
    }

    /// <summary>A leaf holds triangles from Start on; a branch (Count 0) holds the nodes Start and Right.</summary>
    readonly record struct Node(Vector3 Min, Vector3 Max, int Start, int Right, int Count)
    {
        [MethodImpl(MethodImplOptions.AggressiveInlining)]
        public bool IsCrossed(Vector3 origin, Vector3 inverse, float length)
        {
            var a = (Min - origin) * inverse;
            var b = (Max - origin) * inverse;
            var near = Vector3.Min(a, b);
            var far = Vector3.Max(a, b);
            // The ray is inside the box from the last of the three entries to the first of the
            // three exits, cut to 0 and length. Entries at 2, 3 and 1 with exits at 5, 4 and 6
            // overlap from 3 to 4, a crossing unless length is below 3.
            return MathF.Max(MathF.Max(near.X, near.Y), MathF.Max(near.Z, 0)) <= MathF.Min(MathF.Min(far.X, far.Y), MathF.Min(far.Z, length));
        }
    }
}
