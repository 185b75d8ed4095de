/*
 * Builds one heron facing +X, from legs below the waterline up to neck, crest and bill. One roll
 * decides between stooping and standing upright, and neck, head and bill follow from it. A last
 * pass over everything added weights the corners by how far forward they lie.
 */
namespace Brackenride;

/// <summary>A grey heron that waits for a fish. The water stands at its origin.</summary>
static class Heron
{
    public static void Build(Workbenches work, Dice dice)
    {
        var bird = work.Plain;
        // The mark stands before the legs, so the last loop visits the whole bird. Its weight is 0
        // up to x 0.15, which keeps the legs still, and grows to 0.5 at x 0.5 and beyond.
        var (stoops, mark) = (dice.Next() < 0.4f, bird.Count);
        var head = stoops ? new Vector3(0.62f, 0.72f, 0) : new Vector3(0.3f, 1.42f, 0);
        bird.Paint = new Paint(0x8A7A5C, 0.8f);
        // The legs reach 0.4 below the water, and side * 0.05 puts one foot a little ahead of the
        // other.
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            bird.Tube([new(0.02f, 0.74f, side * 0.06f), new(-0.04f, 0.36f, side * 0.07f), new(0.02f + side * 0.05f, -0.4f, side * 0.07f)], 0.016f, 4);
        bird.Paint = new Paint(0x9AA8B6, 0.85f);
        bird.Tube([new(-0.42f, 0.68f, 0), new(-0.16f, 0.78f, 0), new(0.1f, 0.86f, 0), new(0.2f, 0.94f, 0)],
            static t => new Vector2(0.03f + 0.12f * MathF.Sin(MathF.PI * (0.1f + 0.8f * t)), 0.02f + 0.14f * MathF.Sin(MathF.PI * (0.1f + 0.8f * t))),
            8, rounded: true);
        bird.Paint = new Paint(0xF0F0EC, 0.85f);
        // The third point makes the bend: upright it lies behind the second, at 0.2 against 0.34,
        // which folds the neck into an S, while stooping it runs on forward to the head.
        bird.Tube(Paths.Through([new(0.14f, 0.9f, 0), new(0.34f, 1, 0), new(stoops ? 0.44f : 0.2f, stoops ? 0.98f : 1.2f, 0), head], 3),
            static t => new Vector2(0.065f - 0.03f * t), 6);
        bird.Sphere(head, new Vector3(0.075f, 0.055f, 0.045f), 7, 5);
        bird.Paint = new Paint(0x2E3640, 0.8f);
        bird.Rod(head + new Vector3(0.02f, 0.04f, 0), head + new Vector3(-0.22f, 0, 0), 0.025f, 4, 0.004f);
        bird.Paint = new Paint(0xF0B02E, 0.5f);
        bird.Rod(head + Vector3.UnitX * 0.05f, head + (stoops ? new Vector3(0.2f, -0.17f, 0) : new Vector3(0.27f, -0.03f, 0)), 0.028f, 4, 0.003f);
        // It moves its neck, and nothing else.
        foreach (ref var corner in bird.From(mark)) corner.Surface = corner.Surface with { Z = 0.5f * Noise.SmoothStep(0.15f, 0.5f, corner.Position.X) };
    }
}
