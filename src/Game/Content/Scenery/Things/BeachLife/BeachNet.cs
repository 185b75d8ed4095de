/*
 * Builds a net along X between two posts, a ball in the air and two players on either side, all in
 * the plain mesh around the origin. The cords running up and down are added only on a fine
 * workbench.
 */
namespace Brackenride;

/// <summary>Two against two, over a net.</summary>
static class BeachNet
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 3.4f, top = 2.4f;
        var plain = work.Plain;
        plain.Paint = new Paint(0xF2B64A, 0.6f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) plain.Rod(new Vector3(side * half, -0.4f, 0), new Vector3(side * half, top, 0), 0.05f, 6);
        plain.Paint = new Paint(0xFBF6EA, 0.8f);
        foreach (var (height, thick) in (ReadOnlySpan<(float, float)>)[(top - 0.04f, 0.08f), (top - 0.3f, 0.02f), (top - 0.55f, 0.02f), (top - 0.8f, 0.06f)])
            plain.Box(new Vector3(2 * half, thick, 0.02f), 0, Poses.At(new Vector3(0, height, 0)));
        // The cords are half / 14 apart, about 0.24. Numbers -14 and 14 would fall on the posts,
        // so the loop stops one short of them.
        if (work.IsFine)
            for (var i = -13; i <= 13; i++) plain.Box(new Vector3(0.02f, 0.8f, 0.02f), 0, Poses.At(new Vector3(i * half / 14, top - 0.42f, 0)));
        plain.Sphere(new Vector3(0.6f, 3.2f, 0.7f), new Vector3(0.15f), 8, 6);
        // Each side has one player near the net at positive x and one further back at negative x,
        // so the two cannot stand in each other.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Person.AddPlaying(plain, new Vector3(dice.Next(0.4f, 1.6f), 0, side * dice.Next(1, 1.8f)), side * 90, dice);
            Person.AddPlaying(plain, new Vector3(dice.Next(-2, -0.6f), 0, side * dice.Next(2, 3.4f)), side * 90, dice);
        }
    }
}
