/*
 * Decides for one point whether a needle covers it and how light it is. Paint tries nine pairs of
 * twigs from v = 0 upwards and then the stem, and the calls of Twig share light and isNeedle. The
 * first to cover the point wins, so the order of the calls settles what lies on top.
 */
namespace Brackenride;

/// <summary>Paints a fir's bough: a stem along v with twigs to both sides, all full of needles.</summary>
static class NeedlePainter
{
    public static Texel Paint(float u, float v)
    {
        var light = 0.7f;
        var isNeedle = false;
        for (var i = 0; i < 9; i++)
        {
            var start = 0.04f + i * 0.095f;
            var reach = 0.40f * MathF.Pow(1 - i / 9.5f, 0.75f);
            Twig(new Vector2(0, start), new Vector2(reach, start + reach * 0.62f), 0.86f + 0.02f * i);
            Twig(new Vector2(0, start + 0.03f), new Vector2(-reach, start + 0.03f + reach * 0.62f), 0.80f + 0.02f * i);
        }
        Twig(Vector2.Zero, new Vector2(0, 0.95f), 1);
        return new Texel(new Vector3(light, light, light * 0.95f), 0.7f, Alpha: isNeedle ? 1 : 0);

        void Twig(Vector2 from, Vector2 to, float tone)
        {
            const float needle = 0.05f;
            if (isNeedle) return;
            var place = new Vector2(u - 0.5f, v);
            var way = to - from;
            var share = Math.Clamp(Vector2.Dot(place - from, way) / way.LengthSquared(), 0, 1);
            var distance = Vector2.Distance(place, from + way * share);
            var width = needle * (1 - 0.55f * share);
            if (distance >= width) return;
            var along = Vector2.Dot(place - from, Vector2.Normalize(way));
            // Taking off part of the distance slants the needles towards the twig's tip. The next
            // test keeps the inner 30 percent solid and cuts gaps only outside it.
            var comb = Noise.SmoothStep(0.05f, 0.55f, MathF.Sin((along - distance * 0.9f) * 330) * 0.5f + 0.5f);
            if (distance >= width * (0.72f + 0.28f * comb) || distance >= width * 0.3f && comb <= 0.3f) return;
            isNeedle = true;
            light = tone * (0.72f + 0.34f * distance / width + 0.12f * comb);
        }
    }
}
