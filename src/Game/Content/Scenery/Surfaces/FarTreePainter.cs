/*
 * Computes a texture of thirteen tree shapes, one texel at a time. Paint cuts u into equal strips,
 * one for each kind, and passes on x from -0.5 to 0.5 about the trunk and y from the foot up. Each
 * shape returns a light value where its crown covers the point; elsewhere all but the bare tree
 * fall back to Trunk, which also decides what stays transparent. The crowns are laid out once and
 * then only read.
 */
namespace Brackenride;

/// <summary>Paints whole trees side by side as they are seen from afar, in light and shade but without colour. They stand on v = 0.</summary>
static class FarTreePainter
{
    /// <summary>First come the firs, then as many leafy ones, then two palms and one each of the others.</summary>
    public const int Firs = 3, Leafies = 5, Palm = Firs + Leafies, Cypress = Palm + 2, Pine = Cypress + 1, Dead = Pine + 1, Kinds = Dead + 1;

    /// <summary>
    /// Made for kinds 3 to 7, so Paint subtracts Firs to find the right one.
    /// </summary>
    static readonly Vector3[][] _crowns = [.. Enumerable.Range(Firs, Leafies).Select(Balls)];

    /// <summary>The flat clouds of a pine.</summary>
    static readonly Vector3[] _clouds = [new(0, 0.86f, 0.12f), new(-0.2f, 0.78f, 0.11f), new(0.21f, 0.75f, 0.12f),
        new(-0.03f, 0.72f, 0.13f), new(-0.3f, 0.66f, 0.09f), new(0.31f, 0.64f, 0.08f)];

    public static Texel Paint(float u, float v)
    {
        // At u = 1 the product is 13, one past the last kind, hence the limit. For u = 0.3 it is
        // 3.9, which gives kind 3 and x = 0.4.
        var kind = Math.Min((int)(u * Kinds), Kinds - 1);
        var x = u * Kinds - kind - 0.5f;
        // The arms rely on their order: each upper bound takes what the ones before it left, so
        // kinds 8 and 9 are the palms.
        return kind switch
        {
            < Firs => Fir(kind, x, v),
            < Palm => Leafy(kind, _crowns[kind - Firs], x, v),
            < Cypress => Fronds(kind, x, v),
            Cypress => Flame(x, v),
            Pine => Leafy(kind, _clouds, x, v),
            _ => Bare(x, v),
        };
    }

    static Texel Fir(int kind, float x, float y)
    {
        // The three firs have 7, 9 and 11 whorls.
        var tiers = 7 + kind * 2;
        var jag = Noise.Gradient(x * 34, y * 50, seed: 201 + kind);
        // Adding the distance from the trunk makes the borders between whorls slope down towards
        // the tips.
        var bough = y * tiers + MathF.Abs(x) * 3.2f + 0.3f * Noise.Gradient(x * 7, y * 6, seed: 205 + kind);
        var within = bough - MathF.Floor(bough);
        // Half the width: broad at the bottom of a whorl, narrow at its top, and shrinking towards
        // 0.98 of the height. Without the lower limit of 0, the power of a negative number would
        // not be a number above that.
        var width = (0.34f - 0.03f * kind) * MathF.Pow(MathF.Max(0, 1 - y / 0.98f), 0.8f) * (1.1f - 0.45f * within) + 0.012f + 0.03f * jag;
        if (y < 0.06f + 0.02f * jag || MathF.Abs(x) > width) return Trunk(x, y, 0.018f, 0.2f);
        // Each whorl is bright at its tips and shades the one below.
        var light = 0.96f - 0.42f * within + 0.16f * jag - 0.12f * (1 - MathF.Abs(x) / width);
        return new Texel(new Vector3(Math.Clamp(light, 0.3f, 1)), Alpha: 1);
    }

    static Texel Leafy(int kind, Vector3[] balls, float x, float y)
    {
        var leaf = Noise.Cells(x * 36, y * 36, seed: 221 + kind);
        var fringe = 0.05f * Noise.Fractal(x * 14, y * 14, 2, seed: 225 + kind) + 0.02f * (leaf.Nearest - 0.4f);
        // Stays negative where no ball covers the point. Later balls overwrite earlier ones, so
        // the array must run from back to front.
        var light = -1f;
        foreach (var ball in balls)
        {
            var way = new Vector2(x - ball.X, y - ball.Y);
            var out01 = (way.Length() + fringe) / ball.Z;
            if (out01 > 1) continue;
            // Brighter towards the top and the right. Half a radius above the middle of a ball at
            // height 0.5, without fringe, this gives 0.66 + 0.15 - 0.035 = 0.775.
            light = 0.66f + 0.30f * way.Y / ball.Z + 0.10f * way.X / ball.Z - 0.14f * out01 * out01 + 0.16f * (ball.Y - 0.5f);
        }
        if (light < 0) return Trunk(x, y, 0.022f, 0.5f);
        return new Texel(new Vector3(Math.Clamp(light + 0.26f * (leaf.Id - 0.5f) - 0.12f * leaf.Nearest, 0.25f, 1)), Alpha: 1);
    }

    /// <summary>A stem that leans, and fronds that spring from its top and hang over.</summary>
    static Texel Fronds(int kind, float x, float y)
    {
        const int count = 11;
        const float top = 0.74f, length = 0.34f;
        // The two palms lean to opposite sides.
        var lean = kind == Palm ? 0.10f : -0.07f;
        var (right, up) = (x - lean, y - top);
        var light = -1f;
        for (var i = 0; i < count; i++)
        {
            // Spreads the fronds from -0.12 to 1.12 of a half turn: the sixth points straight up
            // and the outermost start a little below level.
            var (sin, cos) = MathF.SinCos(MathF.PI * (i / (count - 1f) * 1.24f - 0.12f));
            // The added 0.06 keeps the division below from failing for the upright frond, whose
            // cosine is about 0.
            var reach = MathF.Abs(cos) * length + 0.06f;
            var along = right * MathF.Sign(cos) / reach;
            if (along is < 0 or > 1) continue;
            // Distance from a curve that first rises with the frond's angle and then drops with
            // the square of the way along it.
            var off = up - length * (sin * 1.2f * along - 0.75f * along * along);
            var jag = 0.5f + 0.5f * MathF.Sin((along * 40) + i);
            if (off < 0.012f && off > -(0.035f + 0.03f * jag) * (1.15f - along)) light = 0.62f + 0.36f * sin + 0.1f * jag + off * 3;
        }
        if (light >= 0) return new Texel(new Vector3(Math.Clamp(light, 0.35f, 1)), Alpha: 1);
        // Shifts the stem by the square of its height, so that it stands at x = 0 and meets the
        // root of the fronds at the top.
        return Trunk(x - lean * MathF.Pow(Math.Clamp(y / top, 0, 1), 2), y, 0.016f, top);
    }

    static Texel Flame(float x, float y)
    {
        var jag = Noise.Gradient(x * 40, y * 44, seed: 241);
        // The inner power moves the widest place down to about 0.29 of the height.
        var width = 0.115f * MathF.Pow(MathF.Sin(MathF.PI * MathF.Pow(Math.Clamp(0.05f + 0.95f * y, 0, 1), 0.62f)), 0.6f) + 0.012f * jag;
        // At y = 1 rounding can bring the sine just below zero, and the width is then not a
        // number, which the comparison with x would let pass. The limits on y come first and catch
        // it.
        if (y is < 0.03f or > 0.99f || MathF.Abs(x) > width) return Trunk(x, y, 0.014f, 0.1f);
        return new Texel(new Vector3(Math.Clamp(0.72f + 1.6f * x + 0.2f * jag + 0.12f * y, 0.3f, 1)), Alpha: 1);
    }

    static Texel Bare(float x, float y)
    {
        // Each bough runs from X, Y to Z, W.
        ReadOnlySpan<Vector4> boughs = [new(0, 0.42f, 0.2f, 0.66f), new(0, 0.52f, -0.22f, 0.78f),
            new(0.01f, 0.66f, 0.13f, 0.9f), new(0.1f, 0.54f, 0.24f, 0.56f), new(-0.12f, 0.66f, -0.15f, 0.86f)];
        foreach (var bough in boughs)
        {
            var (from, way) = (new Vector2(bough.X, bough.Y), new Vector2(bough.Z - bough.X, bough.W - bough.Y));
            // The nearest point on the bough, kept between its ends; the bough thins from 1.3 to
            // 0.3 of its base width along the way.
            var along = Math.Clamp(Vector2.Dot(new Vector2(x, y) - from, way) / way.LengthSquared(), 0, 1);
            if (Vector2.Distance(new Vector2(x, y), from + way * along) < 0.012f * (1.3f - along)) return new Texel(new Vector3(0.8f), Alpha: 1);
        }
        return new Texel(new Vector3(0.72f + 3 * x), Alpha: y < 0.96f && MathF.Abs(x) < 0.03f * (1.25f - y) ? 1 : 0);
    }

    /// <summary>
    /// The width tapers with height, and beyond it or above the top the texel is transparent.
    /// </summary>
    static Texel Trunk(float x, float y, float half, float top) =>
        new(new Vector3(0.42f, 0.34f, 0.30f), Alpha: y < top && MathF.Abs(x) < half * (1.4f - y) ? 1 : 0);

    /// <summary>The balls of a crown as x, y and radius, from the back to the front.</summary>
    static Vector3[] Balls(int kind)
    {
        var dice = new Dice(kind * 17);
        // Kinds 3, 5 and 7 are slender, 4 and 6 broad.
        var isSlender = kind % 2 == 1;
        var balls = new Vector3[16];
        for (var i = 0; i < balls.Length; i++)
        {
            // Steps of 2.4 radians, close to the golden angle, together with the square root below
            // scatter the balls evenly over an ellipse, from 0.18 of its radius to 0.98.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var out01 = MathF.Sqrt((i + 0.5f) / balls.Length);
            balls[i] = new Vector3(cos * out01 * (isSlender ? 0.15f : 0.27f), 0.56f + sin * out01 * 0.28f, dice.Next(0.10f, 0.15f));
        }
        // The high ones stand behind, so that the lower ones show their light tops.
        Array.Sort(balls, static (a, b) => b.Y.CompareTo(a.Y));
        return balls;
    }
}
