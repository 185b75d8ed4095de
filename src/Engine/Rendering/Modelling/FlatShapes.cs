/*
 * Appends boxes, plates and sheets to a MeshBuilder. Box and Extrude build about the origin, note
 * the builder's count first, and then smooth and move what came after it; Beam is a Box laid
 * between two points, with its length along y. Sheet has no pose, because its function already
 * gives the points in place. Which way a triangle faces depends on the order of its corners: Box
 * tests each quad against an outward direction, Extrude first brings its outline into
 * counterclockwise order, and Sheet ends with FaceOutwards.
 */
namespace Brackenride.Engine;

/// <summary>Boxes, beams, cut plates and bent sheets. All are closed, face outwards and come smoothed.</summary>
public static class FlatShapes
{
    /// <summary>
    /// In the order of Vector3's own indexer, so one number picks both a direction here and its
    /// length in half.
    /// </summary>
    static readonly Vector3[] Axes = [Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ];

    /// <summary>
    /// A box about the pose's origin with bevelled edges; a bevel of 0 leaves 12 triangles. Texture coordinates are metres, u along the longest side.
    /// Splits along that side let a bent or tinted board stay fine; bevels can have a paint of their own, for worn edges.
    /// </summary>
    public static void Box(this MeshBuilder mesh, Vector3 size, float bevel, Matrix4x4 pose,
        int splits = 1, Vector2 uvOffset = default, float uvScale = 1, Paint? edgePaint = null)
    {
        var mark = mesh.Count;
        var half = size / 2;
        if (mesh.Detail < 0.5f) bevel = 0;
        // Stops short of the smallest half, so that every face keeps some width: a board 0.1 thick
        // gets at most 0.0475.
        bevel = MathF.Min(bevel, MathF.Min(half.X, MathF.Min(half.Y, half.Z)) * 0.95f);
        // Ties go to x, then to z: a cube counts as longest along x.
        var longest = size.X >= size.Y && size.X >= size.Z ? 0 : size.Z >= size.Y ? 2 : 1;

        for (var axis = 0; axis < 3; axis++)
        {
            Face(axis, 1);
            Face(axis, -1);
        }
        if (bevel > 0)
        {
            var paint = mesh.Paint;
            // Paint belongs to the builder, so the caller's is put back once the bevels are done.
            mesh.Paint = edgePaint ?? paint;
            for (var axis = 0; axis < 3; axis++)
                foreach (var (a, b) in Corners2) Edge(axis, a, b);
            foreach (var (x, y) in Corners2)
            {
                Corner(new Vector3(x, y, 1));
                Corner(new Vector3(x, y, -1));
            }
            mesh.Paint = paint;
        }
        // 60 lies between the 45 degrees at which a bevel meets its faces and the 90 at which bare
        // faces meet.
        mesh.Smooth(mark, 60);
        mesh.Move(mark, pose);

        void Face(int axis, int side)
        {
            int u = (axis + 1) % 3, v = (axis + 2) % 3;
            // Makes u the longest side wherever the face contains it, since only u is split. The
            // swap mirrors the face, which Add puts right.
            if (v == longest) (u, v) = (v, u);
            float halfU = half[u] - bevel, halfV = half[v] - bevel;
            var center = Axes[axis] * (half[axis] * side);
            var count = u == longest ? splits : 1;
            for (var k = 0; k < count; k++)
            {
                // Cuts -halfU to halfU into equal parts: with 2 splits, k = 0 runs from -halfU to
                // 0 and k = 1 from 0 to halfU.
                float from = halfU * (2f * k / count - 1), to = halfU * (2f * (k + 1) / count - 1);
                Add(center * 2, P(from, -halfV), P(to, -halfV), P(to, halfV), P(from, halfV),
                    Uv(from, -halfV), Uv(to, -halfV), Uv(to, halfV), Uv(from, halfV));
            }

            Vector3 P(float x, float y) => center + Axes[u] * x + Axes[v] * y;
        }

        void Edge(int axis, int sideU, int sideV)
        {
            int u = (axis + 1) % 3, v = (axis + 2) % 3;
            var count = axis == longest ? splits : 1;
            var reach = half[axis] - bevel;
            // The two long borders of the bevel: one lies on the face across u, the other on the
            // face across v. Their sum points diagonally away from the box, which Add takes as
            // outwards.
            var one = Axes[u] * (half[u] * sideU) + Axes[v] * ((half[v] - bevel) * sideV);
            var other = Axes[u] * ((half[u] - bevel) * sideU) + Axes[v] * (half[v] * sideV);
            var across = half[u] * sideU * 0.9f;
            for (var k = 0; k < count; k++)
            {
                float from = reach * (2f * k / count - 1), to = reach * (2f * (k + 1) / count - 1);
                Add(one + other, one + Axes[axis] * from, one + Axes[axis] * to, other + Axes[axis] * to, other + Axes[axis] * from,
                    Uv(from, across), Uv(to, across), Uv(to, across + bevel), Uv(from, across + bevel));
            }
        }

        void Corner(Vector3 signs)
        {
            var inner = half - new Vector3(bevel);
            var start = mesh.Count;
            mesh.Triangle(new Vector3(half.X, inner.Y, inner.Z) * signs, new Vector3(inner.X, half.Y, inner.Z) * signs,
                new Vector3(inner.X, inner.Y, half.Z) * signs, uvOffset, uvOffset, uvOffset);
            // The order above faces outwards where all signs are positive. Each negative sign
            // mirrors the triangle, so an odd number of them, as in (1, 1, -1), leaves it inside
            // out.
            if (signs.X * signs.Y * signs.Z < 0) mesh.Flip(start);
        }

        Vector2 Uv(float x, float y) => new Vector2(x, y) * uvScale + uvOffset;

        void Add(Vector3 outwards, Vector3 a, Vector3 b, Vector3 c, Vector3 d, Vector2 uvA, Vector2 uvB, Vector2 uvC, Vector2 uvD)
        {
            // Only the sign counts, so the outward vector may have any length. Texture coordinates
            // are reversed along with the corners, to stay with their points.
            if (Vector3.Dot(Vector3.Cross(b - a, c - a), outwards) >= 0) mesh.Quad(a, b, c, d, uvA, uvB, uvC, uvD);
            else mesh.Quad(d, c, b, a, uvD, uvC, uvB, uvA);
        }
    }

    /// <summary>
    /// The sign pairs for the four edges along an axis, and for the four corners at each end of z.
    /// </summary>
    static readonly (int, int)[] Corners2 = [(1, 1), (1, -1), (-1, 1), (-1, -1)];

    /// <summary>A beam from point to point; its width lies along the hint.</summary>
    public static void Beam(this MeshBuilder mesh, Vector3 from, Vector3 to, float width, float thickness, Vector3 right, float bevel = 0.008f,
        Vector2 uvOffset = default, int splits = 2, float uvScale = 1, Paint? edgePaint = null) =>
        mesh.Box(new Vector3(width, Vector3.Distance(from, to), thickness), bevel,
            Poses.Along((from + to) / 2, to - from, right), splits, uvOffset, uvScale, edgePaint);

    /// <summary>A plate of the outline's shape in the pose's xy plane, its thickness halved by that plane. Texture coordinates are the outline's own.</summary>
    public static void Extrude(this MeshBuilder mesh, ReadOnlySpan<Vector2> outline, float thickness, float bevel, Matrix4x4 pose, float smoothing = 40)
    {
        var mark = mesh.Count;
        var outer = outline.ToArray();
        // Inset takes the left of each side as inwards, and the caps and strips face outwards only
        // for a counterclockwise outline. The array is a copy, so the caller's outline keeps its
        // order.
        if (Outlines.SignedArea(outer) < 0) Array.Reverse(outer);
        var inner = Inset(outer, bevel);
        var half = thickness / 2;

        foreach (var (a, b, c) in Outlines.Triangulate(inner))
        {
            mesh.Triangle(At(inner[a], half), At(inner[b], half), At(inner[c], half), inner[a], inner[b], inner[c]);
            // The back cap swaps two corners to face the other way.
            mesh.Triangle(At(inner[a], -half), At(inner[c], -half), At(inner[b], -half), inner[a], inner[c], inner[b]);
        }
        for (var i = 0; i < outer.Length; i++)
        {
            var k = (i + 1) % outer.Length;
            // The wall gives up one bevel at either end: thickness 0.02 and bevel 0.005 leave it
            // from -0.005 to 0.005, and the slopes reach on to -0.01 and 0.01. The bevel must stay
            // below half the thickness, or the wall turns over.
            Strip(outer, -half + bevel, outer, half - bevel);
            if (bevel <= 0) continue;
            Strip(outer, half - bevel, inner, half);
            Strip(inner, -half, outer, -half + bevel);

            // Low must have the smaller z, or the strip faces inwards.
            void Strip(Vector2[] low, float lowZ, Vector2[] high, float highZ) =>
                mesh.Quad(At(low[i], lowZ), At(low[k], lowZ), At(high[k], highZ), At(high[i], highZ), low[i], low[k], high[k], high[i]);
        }
        mesh.Smooth(mark, smoothing);
        mesh.Move(mark, pose);

        static Vector3 At(Vector2 p, float z) => new(p, z);
    }

    /// <summary>A sheet bent as a function of u and v (0 to 1 each) says; its thickness lies on the side away from du x dv.</summary>
    public static void Sheet(this MeshBuilder mesh, Func<float, float, Vector3> surface, int stepsU,
        int stepsV, float thickness, float smoothing = 40, Vector4? uvArea = null)
    {
        stepsU = mesh.Segments(stepsU, Math.Min(stepsU, 2));
        stepsV = mesh.Segments(stepsV, Math.Min(stepsV, 2));
        var mark = mesh.Count;
        var area = uvArea ?? new Vector4(0, 0, 1, 1);
        var front = new Vector3[stepsU + 1, stepsV + 1];
        var back = new Vector3[stepsU + 1, stepsV + 1];
        for (var i = 0; i <= stepsU; i++)
            for (var j = 0; j <= stepsV; j++) front[i, j] = surface(i / (float)stepsU, j / (float)stepsV);
        for (var i = 0; i <= stepsU; i++)
            for (var j = 0; j <= stepsV; j++)
            {
                // The slope is taken between the neighbours on both sides, or from the point
                // itself at a border: of 4 steps, i = 2 uses 3 and 1, while i = 0 uses 1 and 0.
                var alongU = front[Math.Min(i + 1, stepsU), j] - front[Math.Max(i - 1, 0), j];
                var alongV = front[i, Math.Min(j + 1, stepsV)] - front[i, Math.Max(j - 1, 0)];
                var normal = Vector3.Cross(alongU, alongV);
                // Where the grid shrinks to a point the cross product vanishes and can't be
                // normalised, so up stands in.
                back[i, j] = front[i, j] - (normal.LengthSquared() > 1e-16f ? Vector3.Normalize(normal) : Vector3.UnitY) * thickness;
            }

        for (var i = 0; i < stepsU; i++)
            for (var j = 0; j < stepsV; j++)
            {
                Add(front, (i, j), front, (i + 1, j), front, (i + 1, j + 1), front, (i, j + 1));
                // The same cell in reverse order, so that the back faces away from the front.
                Add(back, (i, j + 1), back, (i + 1, j + 1), back, (i + 1, j), back, (i, j));
            }
        for (var i = 0; i < stepsU; i++)
        {
            // The rims close the gap between front and back. Opposite rims run in opposite
            // directions, so that each faces away from the sheet.
            Add(front, (i, 0), back, (i, 0), back, (i + 1, 0), front, (i + 1, 0));
            Add(front, (i + 1, stepsV), back, (i + 1, stepsV), back, (i, stepsV), front, (i, stepsV));
        }
        for (var j = 0; j < stepsV; j++)
        {
            Add(front, (0, j + 1), back, (0, j + 1), back, (0, j), front, (0, j));
            Add(front, (stepsU, j), back, (stepsU, j), back, (stepsU, j + 1), front, (stepsU, j + 1));
        }
        mesh.FaceOutwards(mark);
        mesh.Smooth(mark, smoothing);

        void Add(Vector3[,] sideA, (int I, int J) a, Vector3[,] sideB, (int I, int J) b,
            Vector3[,] sideC, (int I, int J) c, Vector3[,] sideD, (int I, int J) d) =>
            mesh.Quad(sideA[a.I, a.J], sideB[b.I, b.J], sideC[c.I, c.J], sideD[d.I, d.J], Uv(a), Uv(b), Uv(c), Uv(d));

        // The area holds a corner in x and y and a size in z and w: with x = 0.5, z = 0.5 and 4
        // steps, i = 2 gives 0.75.
        Vector2 Uv((int I, int J) at) => new(area.X + area.Z * at.I / stepsU, area.Y + area.W * at.J / stepsV);
    }

    /// <summary>Moves every side inwards by the same way; needle-sharp corners stay short.</summary>
    static Vector2[] Inset(Vector2[] polygon, float by)
    {
        var inset = new Vector2[polygon.Length];
        for (var i = 0; i < polygon.Length; i++)
        {
            var before = Vector2.Normalize(polygon[i] - polygon[(i + polygon.Length - 1) % polygon.Length]);
            var after = Vector2.Normalize(polygon[(i + 1) % polygon.Length] - polygon[i]);
            // A quarter turn to the left, which is inside for a counterclockwise polygon.
            // Neighbouring points must differ, or Normalize yields NaN.
            var inwards = new Vector2(-before.Y, before.X);
            var sum = inwards + new Vector2(-after.Y, after.X);
            var square = sum.LengthSquared();
            inset[i] = polygon[i] + (square > 0.15f ? sum * (2 / square) : inwards) * by;
        }
        return inset;
    }
}
