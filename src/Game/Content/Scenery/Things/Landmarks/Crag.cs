/*
 * Builds three leaning needles in the cliff bench, each lower on average than the one before. Add
 * lofts one needle from rings of points pushed about by noise. Build then smooths all three and
 * lays the texture by final position, touching only corners after its mark, as the bench may hold
 * other things.
 */
namespace Brackenride;

/// <summary>A needle of bare rock, taller than any tree.</summary>
static class Crag
{
    public static void Build(Workbenches work, Dice dice)
    {
        var rock = work[SceneryStuff.Cliff];
        var mark = rock.Count;
        var seed = (int)(dice.Next() * 1000);
        for (var i = 0; i < 3; i++)
        {
            var (height, radius) = (dice.Next(13, 24) * (1 - 0.25f * i), dice.Next(3.2f, 5.2f));
            // The factor is 0 for i = 0, so the first needle stands at the origin; the others are
            // moved aside.
            Add(new Vector3(dice.Next(-3, 3), 0, (i - 1) * 5.5f + dice.Next(-1, 1)) * MathF.Min(i, 1), height, radius);
        }
        rock.Smooth(mark, 24);
        foreach (ref var corner in rock.From(mark)) corner.Uv = new Vector2(corner.Position.Z + corner.Position.X * 0.7f, corner.Position.Y) * 0.13f;

        void Add(Vector3 foot, float height, float radius)
        {
            const int rings = 8, points = 11;
            rock.Paint = new Paint(new Vector3(0.80f, 0.75f, 0.70f) * dice.Next(0.9f, 1));
            var outlines = new Vector3[rings + 1][];
            var lean = new Vector3(dice.Next(-1.5f, 1.5f), 0, dice.Next(-1.5f, 1.5f));
            for (var ring = 0; ring <= rings; ring++)
            {
                var up = ring / (float)rings;
                // Narrows from 1.15 of the radius at the foot to 0.4 at the top, and the last ring
                // shrinks again, to 0.18, for a blunt tip.
                var wide = radius * (1.15f - 0.75f * MathF.Pow(up, 1.4f)) * (ring == rings ? 0.45f : 1);
                var center = foot + lean * up + Vector3.UnitY * (height * up - 4 * (1 - up));
                outlines[ring] = Outlines.Ring(center, Vector3.UnitX, Vector3.UnitZ, wide, wide, points);
                for (var i = 0; i < points; i++)
                {
                    // By reference, or the moved point would be lost and the ring stay round.
                    ref var point = ref outlines[ring][i];
                    // Clefts run down its sides, and no edge is level.
                    var reach = 1 + 0.55f * Noise.Gradient(i * 0.83f + seed, up * 0.7f) + 0.25f * Noise.Gradient(i * 1.9f, up * 4.3f + seed);
                    // The lift grows with up, so the lowest ring stays level, 4 below the foot.
                    point = center + (point - center) * reach + Vector3.UnitY * (2.6f * up * Noise.Gradient(i * 0.9f + 5, seed * 0.7f));
                }
            }
            rock.Loft(outlines, 24);
        }
    }
}
