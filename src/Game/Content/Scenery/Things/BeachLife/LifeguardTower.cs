/*
 * Builds the tower from the ground up: splayed stilts, deck and ramp in boards, then walls, roof,
 * watcher and flag in the plain mesh. Everything is measured from half, floor and height, with the
 * open front towards +X. Only the colour of the walls and the turn and looks of the watcher are
 * left to the dice.
 */
namespace Brackenride;

/// <summary>A hut on stilts from which one watches the bathers.</summary>
static class LifeguardTower
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 1.3f, floor = 2.1f, height = 2.1f;
        var (wood, plain, color) = (work[SceneryStuff.Boards], work.Plain, dice.Pick([0x2FA6B4, 0xF2B64A, 0xF08A7A]));
        wood.Paint = new Paint(0xF6E6C8);
        foreach (var x in (ReadOnlySpan<int>)[-1, 1])
            foreach (var z in (ReadOnlySpan<int>)[-1, 1])
            {
                // The feet stand 0.3 further out than the tops and 0.5 below the ground, so no gap
                // shows where the sand is uneven.
                wood.Beam(new Vector3(x * (half + 0.3f), -0.5f, z * (half + 0.3f)), new Vector3(x * half, floor, z * half),
                    0.14f, 0.14f, Vector3.UnitX, 0, splits: 1, uvScale: 0.5f);
                wood.Box(new Vector3(0.1f, height, 0.1f), 0, Poses.At(new Vector3(x * half, floor + height / 2, z * half)), uvScale: 0.5f);
            }
        // Shifted by 0.5, the deck runs from x -1.5 to 2.5 and leaves a porch of 1.2 before the
        // front posts at 1.3.
        wood.Box(new Vector3(2 * half + 1.4f, 0.12f, 2 * half + 0.4f), 0, Poses.At(new Vector3(0.5f, floor, 0)), uvScale: 0.5f);
        wood.Beam(new Vector3(half + 2.6f, -0.2f, 0), new Vector3(half + 1, floor, 0), 0.1f, 0.8f, Vector3.UnitY, 0, splits: 1, uvScale: 0.5f);
        plain.Paint = new Paint(color, 0.7f);
        // This is a parapet only 0.9 high, so front and sides stay open above it, and the next box
        // closes the back up to the roof.
        plain.Box(new Vector3(2 * half, 0.9f, 2 * half), 0.02f, Poses.At(new Vector3(-0.05f, floor + 0.5f, 0)));
        plain.Box(new Vector3(0.1f, height, 2 * half), 0, Poses.At(new Vector3(-half, floor + height / 2, 0)));
        plain.Paint = new Paint(0xFBF6EA, 0.7f);
        // The outline is measured from the top of the posts and rises by 0.35 towards the front,
        // where it also juts out further.
        plain.Extrude([new(-half - 0.5f, 0), new(half + 0.9f, 0.35f), new(half + 0.9f, 0.47f), new(-half - 0.5f, 0.14f)],
            2 * half + 0.8f, 0, Poses.At(new Vector3(0, floor + height, 0)));
        // The watcher stands on the porch outside the parapet, and 0.06 is half the deck's
        // thickness, which puts the feet on its top.
        Person.AddStanding(plain, new Vector3(half + 0.5f, floor + 0.06f, -0.7f), dice.Next(-40, 40), dice);
        plain.Paint = new Paint(0xF0503C, 0.5f);
        plain.Rod(new Vector3(-half, floor + height, half), new Vector3(-half, floor + height + 2, half), 0.03f, 5);
        plain.Box(new Vector3(0.03f, 0.6f, 0.9f), 0, Poses.At(new Vector3(-half, floor + height + 1.7f, half + 0.45f)));
    }
}
