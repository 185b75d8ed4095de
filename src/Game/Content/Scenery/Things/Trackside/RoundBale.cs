/*
 * Turns a bale's outline round the Y axis, maps the straw texture onto it, and only then tips it
 * onto its side.
 */
namespace Brackenride;

/// <summary>Hay rolled up by a machine, as it lies on mown fields.</summary>
static class RoundBale
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float radius = 0.75f, half = 0.62f;
        var hay = work[SceneryStuff.Straw];
        hay.Paint = new Paint(new Vector3(dice.Next(0.9f, 1)));
        var mark = hay.Count;
        var turn = Poses.At(new Vector3(0, radius - 0.05f, 0), new Vector3(0, dice.Next(0, 180), 90));
        hay.Lathe([new(0, -half), new(radius * 0.93f, -half), new(radius, -half + 0.08f), new(radius, half - 0.08f), new(radius * 0.93f, half), new(0, half)],
            Matrix4x4.Identity, 26);
        // Project reads Y as the bale's axis to tell the flat ends from the rolled side, so it has
        // to come before Move.
        hay.Project(mark, static p => MathF.Abs(p.Y) > half - 0.01f
            ? new Vector2(new Vector2(p.X, p.Z).Length(), MathF.Atan2(p.X, p.Z) * 0.3f)
            : new Vector2(MathF.Atan2(p.X, p.Z), p.Y * 0.7f));
        hay.Move(mark, turn);
    }
}
