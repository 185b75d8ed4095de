/*
 * Sets a banded tower, its lamp and a small house on a rock. The rock is a sphere in the stone
 * bench, bent by noise; all else goes into the plain bench. Heights start from the rock's
 * constant, and the tower begins at 1.4, inside the stone, so that no gap shows at its foot.
 */
namespace Brackenride;

/// <summary>A red and white lighthouse on its rock.</summary>
static class Lighthouse
{
    public static void Build(Workbenches work, Dice dice)
    {
        const int rings = 5;
        const float height = 20, foot = 2.9f, head = 1.8f, rock = 2.4f;
        var (tower, stone) = (work.Plain, work[SceneryStuff.Stone]);
        stone.Paint = Paint.Plain;
        var mark = stone.Count;
        stone.Sphere(Vector3.Zero, new Vector3(8, rock + 0.4f, 9), 14, 8);
        foreach (ref var corner in stone.From(mark))
        {
            // The push depends on position alone, so corners at the same place move together and
            // the surface stays closed. It comes before the texture and the smoothing, which need
            // the final shape.
            corner.Position *= 1 + 0.22f * Noise.Fractal(corner.Position.X * 0.3f, corner.Position.Z * 0.3f + corner.Position.Y * 0.2f, 3, seed: 5);
            corner.Uv = new Vector2(corner.Position.X + corner.Position.Y, corner.Position.Z) * 0.2f;
        }
        stone.Smooth(mark, 25);
        for (var i = 0; i < rings; i++)
        {
            tower.Paint = new Paint(i % 2 == 0 ? 0xF8F4EA : 0xD83A2C, 0.8f);
            float from = i / (float)rings, to = (i + 1f) / rings;
            // Both ends are taken from one straight line, so each band starts where the last one
            // ended: the first goes from radius 2.9 to 2.68 and from height 1.4 to 5.4.
            tower.Lathe([new(foot + (head - foot) * from, rock - 1 + height * from), new(foot + (head - foot) * to, rock - 1 + height * to)],
                Matrix4x4.Identity, 14);
        }
        var top = rock - 1 + height;
        tower.Paint = new Paint(0x33414C, 0.6f);
        tower.Lathe([new(0, top), new(2.7f, top), new(2.7f, top + 0.3f), new(0, top + 0.3f)], Matrix4x4.Identity, 14);
        tower.Lathe([new(1.8f, top + 2.8f), new(1.5f, top + 3.4f), new(0, top + 4.4f)], Matrix4x4.Identity, 12);
        tower.Paint = new Paint(0xFFE9A0, 0.2f, glow: 0.5f);
        // The lamp reaches from the gallery's top at 21.7 to 24.3, just into the cap that starts
        // at 24.2.
        tower.Rod(Vector3.UnitY * (top + 0.3f), Vector3.UnitY * (top + 2.9f), 1.35f, 10);
        tower.Paint = new Paint(0xF8F4EA, 0.9f);
        tower.Box(new Vector3(4, 2.8f, 4), 0, Poses.At(new Vector3(0.5f, rock + 0.8f, 3.6f)));
        tower.Paint = new Paint(0xC8402F, 0.9f);
        tower.Lathe([new(3.2f, rock + 2.1f), new(0, rock + 4)], Poses.At(new Vector3(0.5f, 0, 3.6f), new Vector3(0, 45, 0)), 4, 10);
    }
}
