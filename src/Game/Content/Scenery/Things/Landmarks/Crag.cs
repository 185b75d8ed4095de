namespace Brackenride;

/// <summary>A needle of bare rock, taller than any tree.</summary>
static class Crag
{
    public static void Build(Workbenches work, Dice dice)
    {
        var rock = work[SceneryStuff.Stone];
        var mark = rock.Count;
        var seed = (int)(dice.Next() * 1000);
        for (var i = 0; i < 3; i++)
        {
            var (height, radius) = (dice.Next(13, 24) * (1 - 0.25f * i), dice.Next(3.2f, 5.2f));
            Add(new Vector3(dice.Next(-3, 3), 0, (i - 1) * 5.5f + dice.Next(-1, 1)) * MathF.Min(i, 1), height, radius);
        }
        rock.Smooth(mark, 24);
        foreach (ref var corner in rock.From(mark)) corner.Uv = new Vector2(corner.Position.Z + corner.Position.X * 0.7f, corner.Position.Y) * 0.11f;

        void Add(Vector3 foot, float height, float radius)
        {
            const int rings = 9, points = 9;
            rock.Paint = new Paint(new Vector3(dice.Next(0.88f, 1)));
            var outlines = new Vector3[rings + 1][];
            for (var ring = 0; ring <= rings; ring++)
            {
                // Ledges: it grows narrower in steps.
                var up = ring / (float)rings;
                var wide = radius * (1.1f - 0.85f * MathF.Pow(MathF.Floor(up * 4 + 0.5f) / 4, 1.2f) - 0.15f * up);
                outlines[ring] = Outlines.Ring(foot + Vector3.UnitY * (height * up - 4 * (1 - up)), Vector3.UnitX, Vector3.UnitZ, wide, wide, points);
                foreach (ref var point in outlines[ring].AsSpan())
                    point += new Vector3(point.X - foot.X, 0, point.Z - foot.Z) * (0.45f * Noise.Gradient(point.X * 0.35f + seed, point.Z * 0.35f + point.Y * 0.12f)) + Vector3.UnitY * (1.6f * Noise.Gradient(point.Z * 0.4f, point.X * 0.4f + seed));
            }
            rock.Loft(outlines, 24);
        }
    }
}
