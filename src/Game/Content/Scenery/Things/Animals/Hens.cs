/*
 * Lays out six birds round the origin of the plain mesh. Build gives each one a place, a turn, a
 * coat and a stance, and Add builds it at the origin with its head towards +X before moving it
 * there as a whole. The first bird is the cock, which differs only in the colour and curve of its
 * tail.
 */
namespace Brackenride;

/// <summary>A few hens and their cock, scratching for worms.</summary>
static class Hens
{
    static readonly int[] _coats = [0xF8F2E6, 0xC8753A, 0xA85A30, 0xF8F2E6, 0x5A4A44];

    public static void Build(Workbenches work, Dice dice)
    {
        for (var i = 0; i < 6; i++)
        {
            // Turning 2.4 radians each time while the distance grows with the root of i spreads
            // the birds without rows or rings: bird 0 stands 0.30 from the middle, bird 5 about
            // 1.27.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            Add(work.Plain, Poses.At(new Vector3(cos, 0, sin) * (0.55f * MathF.Sqrt(i + 0.3f)), new Vector3(0, dice.Next(0, 360), 0)),
                new Paint(dice.Pick(_coats), 0.9f), pecks: dice.Next() < 0.5f, isCock: i == 0);
        }
    }

    static void Add(MeshBuilder bird, Matrix4x4 pose, Paint coat, bool pecks, bool isCock)
    {
        // The mark has to be taken before the first part, since the Move at the end carries along
        // only what was added after it. Neck, comb and beak all hang on head, so pecking needs no
        // other change than this point.
        var (mark, head) = (bird.Count, pecks ? new Vector3(0.27f, 0.12f, 0) : new Vector3(0.2f, 0.45f, 0));
        bird.Paint = coat;
        bird.Sphere(new Vector3(0, 0.24f, 0), new Vector3(0.2f, 0.14f, 0.13f), 8, 5);
        bird.Tube([new(0.1f, 0.28f, 0), head], static t => new Vector2(0.1f - 0.04f * t), 6, rounded: true);
        bird.Paint = isCock ? new Paint(0x2E5A4E, 0.5f) : coat.Shaded(0.8f);
        bird.Tube([new(-0.12f, 0.28f, 0), new(-0.25f, isCock ? 0.5f : 0.4f, 0), new(-0.36f, isCock ? 0.42f : 0.44f, 0)],
            static t => new Vector2(0.03f, 0.08f - 0.03f * t), 4);
        bird.Paint = new Paint(0xD8342A, 0.7f);
        bird.Box(new Vector3(0.1f, 0.07f, 0.02f), 0, Poses.At(head + Vector3.UnitY * 0.085f));
        bird.Paint = new Paint(0xE8A83A, 0.7f);
        bird.Rod(head + Vector3.UnitX * 0.04f, head + new Vector3(0.12f, -0.02f, 0), 0.025f, 4, 0.004f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1]) bird.Rod(new Vector3(0.02f, 0.14f, side * 0.05f), new Vector3(0.03f, 0, side * 0.06f), 0.014f, 3);
        bird.Move(mark, pose);
    }
}
