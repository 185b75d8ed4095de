/*
 * Turns each kind of sign into a square texture, kept under the kind's name. Picture fetches the
 * strokes, then works out for every point how far it lies from each line, the arrowhead and the
 * rim. Coverage turns those distances, negative inside a shape, into ink, and the ink blends
 * yellow into dark.
 */
namespace Brackenride;

/// <summary>Paints signs: dark strokes on a yellow board, an arrowhead at the end of the last one.</summary>
static class SignPainter
{
    const int Pixels = 256;
    /// <summary>
    /// Stroke is half a line's width, as it is taken off the distance to the line's middle: lines
    /// come out 0.104 wide.
    /// </summary>
    const float Stroke = 0.052f, Head = 0.15f, Border = 0.05f;

    static readonly Vector3 _yellow = Colors.Rgb(0xFFC23A), _dark = Colors.Rgb(0x18253F);

    /// <summary>Strokes from the lower left corner (0, 0) to the upper right one (1, 1).</summary>
    static (Vector2[][] Strokes, bool HasArrow) DrawingOf(SignKind kind) => kind switch
    {
        SignKind.Gas => ([[new(0.28f, 0.25f), new(0.5f, 0.5f), new(0.28f, 0.75f)], [new(0.52f, 0.25f), new(0.74f, 0.5f), new(0.52f, 0.75f)]], false),
        SignKind.Slow => ([[new(0.5f, 0.76f), new(0.5f, 0.42f)], [new(0.5f, 0.24f), new(0.5f, 0.235f)]], false),
        SignKind.Ramp => ([[new(0.16f, 0.24f), new(0.42f, 0.26f), new(0.56f, 0.36f)], [new(0.64f, 0.44f), new(0.76f, 0.56f), new(0.82f, 0.72f)]], true),
        SignKind.Drop => ([[new(0.16f, 0.72f), new(0.46f, 0.72f), new(0.46f, 0.3f)], [new(0.58f, 0.72f), new(0.74f, 0.6f), new(0.78f, 0.34f)]], true),
        SignKind.Flip => ([[.. Enumerable.Range(0, 15)
            .Select(static i => new Vector2(0.5f, 0.5f) + 0.26f * new Vector2(MathF.Cos(-0.6f - i * 0.36f), MathF.Sin(-0.6f - i * 0.36f)))]], true),
        _ => throw new ArgumentOutOfRangeException(nameof(kind)),
    };

    public static Texture Picture(SignKind kind) => KeptAssets.Get($"Sign {kind}", () =>
    {
        var (strokes, hasArrow) = DrawingOf(kind);
        // The last stroke needs two different points at its end, or an arrow would have no
        // direction.
        var (tip, before) = (strokes[^1][^1], strokes[^1][^2]);
        return Texture.Paint($"Sign {kind}", Pixels, Pixels, (u, v) =>
        {
            var at = new Vector2(u, v);
            // Without an arrow, a distance of 1 lies far outside and gives no ink.
            var ink = Coverage(hasArrow ? ToArrow(at, tip, Vector2.Normalize(tip - before)) : 1);
            // The largest ink wins, so strokes that cross or meet don't add up beyond full dark.
            foreach (var stroke in strokes)
                for (var i = 1; i < stroke.Length; i++) ink = MathF.Max(ink, Coverage(ToLine(at, stroke[i - 1], stroke[i]) - Stroke));
            var toEdge = MathF.Min(MathF.Min(u, 1 - u), MathF.Min(v, 1 - v));
            ink = MathF.Max(ink, Coverage(toEdge - Border));
            return new Texel(Vector3.Lerp(_yellow, _dark, ink), 0.55f);
        }, relief: 0, wraps: false);
    });

    /// <summary>
    /// 1 inside, 0 outside and one half on the outline; the narrow ramp between softens the edge.
    /// </summary>
    static float Coverage(float distance) => Noise.SmoothStep(0.006f, -0.006f, distance);

    static float ToLine(Vector2 at, Vector2 from, Vector2 to)
    {
        var way = to - from;
        // Held between 0 and 1, so that lines end round; a line without length would otherwise
        // divide 0 by 0.
        var share = way == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(at - from, way) / way.LengthSquared(), 0, 1);
        return Vector2.Distance(at, from + way * share);
    }

    /// <summary>Less than 0 inside the triangle that points along the direction from a little behind its place.</summary>
    static float ToArrow(Vector2 at, Vector2 place, Vector2 direction)
    {
        // With Head 0.15 the triangle reaches from 0.05 behind the place to 0.15 ahead, and is 0.2
        // to either side at its back.
        var (ahead, aside) = (Vector2.Dot(at - place, direction), MathF.Abs(direction.X * (at.Y - place.Y) - direction.Y * (at.X - place.X)));
        return MathF.Max(-ahead - Head / 3, (ahead - Head) * 0.7f + aside * 0.7f);
    }
}
