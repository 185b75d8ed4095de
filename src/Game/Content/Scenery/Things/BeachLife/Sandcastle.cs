/*
 * Turns a low mound and five towers out of profiles, adds a flag, and sets a small person beside
 * them, all in one mesh.
 */
namespace Brackenride;

/// <summary>Towers of wet sand, and who has built them.</summary>
static class Sandcastle
{
    public static void Build(Workbenches work, Dice dice)
    {
        var castle = work.Plain;
        castle.Paint = new Paint(0xD8B47C, 0.95f);
        castle.Lathe([new(0, -0.1f), new(0.85f, -0.1f), new(0.7f, 0.16f), new(0, 0.2f)], Matrix4x4.Identity, 10);
        // The last entry is the keep in the middle. Towers start at 0.08, inside the mound, so
        // that no gap shows under them.
        foreach (var (x, z, height) in (ReadOnlySpan<(float, float, float)>)[(-0.36f, -0.36f, 0.5f),
            (0.36f, -0.36f, 0.46f), (0.36f, 0.36f, 0.5f), (-0.36f, 0.36f, 0.44f), (0, 0, 0.78f)])
            castle.Lathe([new(0, 0), new(0.18f, 0), new(0.13f, height), new(0.17f, height), new(0.15f, height + 0.07f), new(0, height + 0.02f)],
                Poses.At(new Vector3(x, 0.08f, z)), 7);
        castle.Paint = new Paint(0xF0503C, 0.8f);
        castle.Box(new Vector3(0.02f, 0.1f, 0.16f), 0, Poses.At(new Vector3(0, 1.02f, 0.08f)));
        var mark = castle.Count;
        Person.AddPlaying(castle, Vector3.Zero, 0, dice);
        // The scale comes first in the product, so it shrinks the person about the origin, where
        // it was built, and leaves the offset of 1.25 as it is.
        castle.Move(mark, Matrix4x4.CreateScale(0.6f) * Poses.At(new Vector3(-0.2f, 0, 1.25f), new Vector3(0, 90, 0)));
    }
}
