/*
 * Shapes a hull as seven cross-sections from stern to bow along Z and lofts them into one skin.
 */
namespace Brackenride;

/// <summary>Open hulls, pointed at the front. The water stands at their pose's origin.</summary>
static class BoatHull
{
    public static void Add(MeshBuilder boat, float length, float width, float height, int paint)
    {
        const int rings = 7;
        var outlines = new Vector3[rings][];
        for (var i = 0; i < rings; i++)
        {
            var along = i / (rings - 1f);
            // At the stern this gives about 0.76 of the half width, at the bow about 0.10. There
            // the sine is zero or a hair below, and without the floor of 0.02 Pow could return
            // NaN.
            var half = width / 2 * MathF.Pow(MathF.Max(0.02f, MathF.Sin(MathF.PI * (0.22f + 0.78f * along))), 0.6f);
            var (rim, z) = (height * (0.75f + 0.4f * along * along), length * (along - 0.5f));
            // Each ring lists its six corners in the same order, as the loft joins them by
            // position. The last two lie 0.12 under the rim and close the top as a sunken deck.
            outlines[i] = [new(-half, rim, z), new(-half * 0.75f, -0.3f, z * 0.95f), new(half * 0.75f, -0.3f, z * 0.95f),
                new(half, rim, z), new(half * 0.85f, rim - 0.12f, z), new(-half * 0.85f, rim - 0.12f, z)];
        }
        boat.Paint = new Paint(paint, 0.5f);
        boat.Loft(outlines, 35);
    }
}
