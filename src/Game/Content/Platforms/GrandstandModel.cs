/*
 * Builds a stand as three separate meshes, boards, frame and support, which fit together only if
 * they are given the same length and rows, and the last two the same isMetal. All three measure
 * from one origin, with z running from -length / 2 to length / 2 and the row constants setting
 * each step. Posts and Stripe divide that length for the uprights and for the striped cloth.
 * Within a mesh, Paint is set before the shapes that it colours, and Stripe leaves it changed, so
 * each step sets its own first.
 */
namespace Brackenride;

/// <summary>
/// Models stands with rows that rise to the back, towards -x; along z they are as long as said. Origin is the front edge of the first row.
/// Timber under an awning, or steel without one.
/// </summary>
static class GrandstandModel
{
    public const float RowDepth = 0.8f, RowRise = 0.38f;

    /// <summary>
    /// PostSpacing is the widest gap allowed and StripeWidth only a target: both are adjusted so
    /// that a whole number fits the length.
    /// </summary>
    const float BoardThickness = 0.06f, RailHeight = 0.95f, RoofHeight = 3.1f, PostSpacing = 2.2f, StripeWidth = 0.45f;

    /// <summary>Its feet end in the ground, however deep that is.</summary>
    const float Depth = 12;

    static readonly Paint _red = new(0xD8432F, 0.6f), _white = new(0xF6F1E6, 0.7f), _teal = new(0x2E8C9A, 0.6f),
        _steel = new(0x9AA4B0, 0.4f, 0.6f), _timber = new(0xC89A66, 0.8f);

    public static Mesh BuildBoards(float length, int rows)
    {
        var mesh = new MeshBuilder();
        // Seeded by the size alone, so a stand looks the same each time it is built: 5 rows of
        // 12.7 give 5 * 7 + 12 = 47.
        var dice = new Dice(rows * 7 + (int)length);
        for (var row = 0; row < rows; row++)
            for (var board = 0; board < 4; board++)
            {
                mesh.Paint = new Paint(new Vector3(dice.Next(0.8f, 1)), 0.85f);
                // Half the thickness is taken off so that the top of a board, not its middle, lies
                // at row * RowRise; the first row's is at 0.
                var place = new Vector3(-(row + (board + 0.5f) / 4) * RowDepth, row * RowRise - BoardThickness / 2, 0);
                mesh.Box(new Vector3(RowDepth / 4 - 0.015f, BoardThickness, length), 0.006f, Poses.At(place),
                    uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 0.5f);
            }
        return mesh.ToMesh("Stand boards");
    }

    public static Mesh BuildFrame(float length, int rows, bool isMetal)
    {
        var mesh = new MeshBuilder();
        // Starts at 1 because a riser closes the step between two rows. The first reaches from 0,
        // the top of the front row, to 0.32, the underside of the next.
        for (var row = 1; row < rows; row++)
        {
            mesh.Paint = isMetal ? _steel : _teal;
            mesh.Box(new Vector3(0.03f, RowRise - BoardThickness, length), 0.004f,
                Poses.At(new Vector3(-row * RowDepth - 0.01f, (row - 0.5f) * RowRise - BoardThickness / 2, 0)));
        }
        AddRail(mesh, length, isMetal ? _steel : _timber);
        if (rows > 1 && !isMetal) AddAwning(mesh, length, rows);
        return mesh.ToMesh("Stand frame");
    }

    public static Mesh BuildSupport(float length, int rows, bool isMetal)
    {
        var mesh = new MeshBuilder { Paint = isMetal ? _steel : _timber };
        // The rear posts stand 0.1 inside the back edge, on the same line as the awning's rear
        // poles.
        var (posts, thickness, back) = (Posts(length), isMetal ? 0.07f : 0.13f, -rows * RowDepth + 0.1f);
        for (var i = 0; i < posts.Length; i++)
        {
            var (front, rear) = (new Vector3(-0.1f, -BoardThickness, posts[i]), new Vector3(back, (rows - 1) * RowRise - BoardThickness, posts[i]));
            foreach (var top in (ReadOnlySpan<Vector3>)[front, rear]) mesh.Beam(top with { Y = -Depth }, top, thickness, thickness, Vector3.UnitX);
            mesh.Beam(front - Vector3.UnitY * 0.1f, rear - Vector3.UnitY * 0.1f, thickness, thickness, Vector3.UnitZ);
            if (i == 0) continue;
            // Braces between the front posts, crosswise from bay to bay.
            var (low, high) = (new Vector3(-0.1f, -1.9f, posts[i - (i % 2)]), new Vector3(-0.1f, -0.2f, posts[i - 1 + (i % 2)]));
            // Low ends fall on even posts and high ends on odd ones, so braces meet: post 0 low to
            // 1 high, then 1 high to 2 low.
            mesh.Beam(low, high, thickness * 0.6f, thickness * 0.6f, Vector3.UnitX);
        }
        return mesh.ToMesh("Stand support");
    }

    /// <summary>Two bars, and a cloth in stripes below them.</summary>
    static void AddRail(MeshBuilder mesh, float length, Paint bars)
    {
        mesh.Paint = bars;
        foreach (var post in Posts(length)) mesh.Beam(new Vector3(-0.04f, -0.1f, post), new Vector3(-0.04f, RailHeight, post), 0.06f, 0.06f, Vector3.UnitX);
        mesh.Beam(new Vector3(-0.04f, RailHeight, -length / 2), new Vector3(-0.04f, RailHeight, length / 2), 0.07f, 0.05f, Vector3.UnitX);
        Stripe(mesh, length, (from, to) => mesh.Box(new Vector3(0.015f, 0.52f, to - from), 0, Poses.At(new Vector3(0.02f, 0.4f, (from + to) / 2))), _teal);
    }

    static void AddAwning(MeshBuilder mesh, float length, int rows)
    {
        var (front, back) = (new Vector3(0.35f, RoofHeight, 0), new Vector3(-rows * RowDepth, RoofHeight + 0.75f, 0));
        mesh.Paint = _timber;
        foreach (var end in (ReadOnlySpan<float>)[-length / 2 + 0.05f, length / 2 - 0.05f])
        {
            // The poles stand 0.05 inside each end, exactly where Posts puts its first and last.
            mesh.Beam(new Vector3(-0.04f, 0, end), new Vector3(-0.04f, RoofHeight + 0.05f, end), 0.08f, 0.08f, Vector3.UnitX);
            mesh.Beam(new Vector3(back.X + 0.1f, 0, end), new Vector3(back.X + 0.1f, back.Y, end), 0.08f, 0.08f, Vector3.UnitX);
        }
        Stripe(mesh, length, (from, to) =>
        {
            var mark = mesh.Count;
            // The sine is 0 at both ends, so the cloth sags by 0.12 midway and still meets its
            // front and back edges. The hanging edge is 0.16 deep where stripes meet and 0.25 in
            // the middle of each.
            mesh.Sheet((u, v) => Vector3.Lerp(back, front, u) + new Vector3(0, -0.12f * MathF.Sin(u * MathF.PI), from + (to - from) * v), 5, 1, 0.012f);
            // The scalloped edge that hangs down in front.
            mesh.Sheet((u, v) => front + new Vector3(0, -u * (0.16f + 0.09f * MathF.Sin(v * MathF.PI)), from + (to - from) * v), 1, 4, 0.012f);
            mesh.FaceOutwards(mark);
        }, _red);
    }

    static void Stripe(MeshBuilder mesh, float length, Action<float, float> add, Paint color)
    {
        // A length of 10 gives 22 stripes of about 0.455. Neighbours work out their shared edge by
        // the same formula, which leaves no gap.
        var count = (int)MathF.Round(length / StripeWidth);
        for (var i = 0; i < count; i++)
        {
            mesh.Paint = i % 2 == 0 ? color : _white;
            add(length * i / count - length / 2, length * (i + 1) / count - length / 2);
        }
    }

    static float[] Posts(float length)
    {
        // Rounded up, so gaps stay below PostSpacing: a length of 10 gives 6 posts from -4.95 to
        // 4.95, 1.98 apart. Any length above 0 gives at least two, which keeps the divisor below
        // from being 0.
        var posts = new float[(int)MathF.Ceiling(length / PostSpacing) + 1];
        for (var i = 0; i < posts.Length; i++) posts[i] = (length - 0.1f) * (i / (posts.Length - 1f) - 0.5f);
        return posts;
    }
}
