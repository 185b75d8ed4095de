/*
 * Makes a workshop by stretching one outline, a floor line closed by an arch, along Z in
 * corrugated steel, then sets a window strip, a gate and a yellow bar on the +X side.
 */
namespace Brackenride;

/// <summary>A workshop of corrugated steel with a round roof.</summary>
static class Hall
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 6, cellar = 3;
        var (steel, plain) = (work[SceneryStuff.Corrugated], work.Plain);
        var length = dice.Next(14, 20);
        var outline = new Vector2[12];
        (outline[0], outline[1]) = (new(half, -cellar), new(-half, -cellar));
        // Goes on from the lower corner at x = -6: the angle runs from 0 to 180 degrees, x from -6
        // to 6, and both ends lie at 3.2, so the sides stand upright.
        for (var i = 0; i < 10; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / 9);
            outline[i + 2] = new Vector2(-cos * half, 3.2f + sin * 3.4f);
        }
        // Taken before the steel is added, so that Project starts at this hall's own part of the
        // shared builder.
        var mark = steel.Count;
        steel.Paint = new Paint(dice.Pick([0xC8CCC8, 0xD0A888, 0x9CB4B8]));
        steel.Extrude(outline, length, 0, Matrix4x4.Identity, 20);
        // On the end walls Z stays the same. Without the share of X the texture would smear into
        // stripes there.
        steel.Project(mark, static p => new Vector2(p.Z + p.X * 0.6f, p.Y) * 0.5f);
        var glass = work[SceneryStuff.Office];
        glass.Paint = new Paint(0x9AA0A0);
        glass.AddWalls(new Vector3(half - 0.4f, 1.5f, length * 0.27f), new Vector3(1, 1.7f, length * 0.36f), window: 1.7f, storey: 1.7f);
        plain.Paint = new Paint(0x4E5A60, 0.7f);
        plain.Box(new Vector3(0.2f, 4, 5), 0, Poses.At(new Vector3(half, 2, -length * 0.15f)));
        plain.Paint = new Paint(0xF2B632, 0.7f);
        plain.Box(new Vector3(0.1f, 0.4f, 5.4f), 0, Poses.At(new Vector3(half + 0.1f, 4.2f, -length * 0.15f)));
    }
}
