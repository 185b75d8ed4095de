/*
 * Builds a bar around the origin: posts, counter and back wall in boards, a round roof in straw
 * and a sign over the counter at +X. Each material has its own mesh, and the roof gets its texture
 * coordinates in a second step.
 */
namespace Brackenride;

/// <summary>A bar of bamboo under a roof of straw.</summary>
static class BeachHut
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 2.2f, eaves = 2.4f;
        var (wood, straw, plain) = (work[SceneryStuff.Boards], work[SceneryStuff.Straw], work.Plain);
        wood.Paint = new Paint(0xE8C98A);
        // The posts go 1 into the ground and 0.4 above the eaves, so their tops end inside the
        // roof.
        foreach (var x in (ReadOnlySpan<int>)[-1, 1])
            foreach (var z in (ReadOnlySpan<int>)[-1, 1]) wood.Rod(new Vector3(x * half, -1, z * half), new Vector3(x * half, eaves + 0.4f, z * half), 0.1f, 6);
        wood.Box(new Vector3(0.5f, 1.05f, half * 2), 0, Poses.At(new Vector3(half, 0.5f, 0)));
        wood.Box(new Vector3(0.9f, 0.08f, half * 2 + 0.3f), 0, Poses.At(new Vector3(half, 1.06f, 0)));
        wood.Box(new Vector3(0.1f, 2.2f, half * 2), 0, Poses.At(new Vector3(-half, 1.1f, 0)));
        straw.Paint = Paint.Plain;
        var mark = straw.Count;
        // The profile goes from the peak down the outside to a rim 3.85 from the middle, then back
        // underneath to the axis, so the roof is also closed from below.
        straw.Lathe([new(0, eaves + 2.3f), new(half * 0.9f, eaves + 1), new(half * 1.75f, eaves - 0.1f), new(half * 1.6f, eaves - 0.15f), new(0, eaves + 0.6f)],
            Poses.At(Vector3.Zero, new Vector3(0, dice.Next(0, 90), 0)), 10, 30);
        // This replaces the coordinates of everything added since the mark, so it has to follow
        // the Lathe. The angle round the axis serves as one direction and the height as the other,
        // which works because the roof is centred on the origin.
        straw.Project(mark, static p => new Vector2(MathF.Atan2(p.X, p.Z) * 1.3f, p.Y * 0.7f).Turned());
        plain.Paint = new Paint(dice.Pick([0xF0507A, 0x2FB6C4, 0xFFC83D]), 0.8f);
        plain.Box(new Vector3(0.06f, 0.7f, half * 1.5f), 0, Poses.At(new Vector3(half + 0.3f, eaves + 0.1f, 0)));
    }

    /// <summary>Stalks run down the roof.</summary>
    static Vector2 Turned(this Vector2 uv) => new(uv.Y, uv.X);
}
