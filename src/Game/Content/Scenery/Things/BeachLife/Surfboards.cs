/*
 * Builds a row of leaning boards along Z and the rail behind them. One outline is worked out first
 * and serves all the boards.
 */
namespace Brackenride;

/// <summary>Boards for hire, upright in the sand.</summary>
static class Surfboards
{
    static readonly int[] _boards = [0xF2B64A, 0x2FA6B4, 0xF08A7A, 0xFBF6EA, 0x7ABE8A];

    public static void Build(Workbenches work, Dice dice)
    {
        // The cast cuts off the fraction, so a roll of 4.7 gives four boards.
        var (count, plain) = ((int)dice.Next(3, 6), work.Plain);
        var outline = new Vector2[12];
        for (var i = 0; i < outline.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / outline.Length);
            // The factor makes the board slimmer towards its nose: at cos 0.5 the width is
            // multiplied by 0.875, at -0.5 by 1.125.
            outline[i] = new Vector2(0.27f * sin * (1 - 0.25f * cos), 1.08f * cos);
        }
        for (var i = 0; i < count; i++)
        {
            // The row's middle lies at z -0.31 whatever the count, and the rail below is centred
            // to match.
            var pose = Poses.At(new Vector3(dice.Next(-0.05f, 0.05f), 0.94f, (i - count / 2f) * 0.62f), new Vector3(dice.Next(-4, 4), 90, -12));
            plain.Paint = new Paint(_boards[(i + (int)dice.Next(0, 2.99f)) % _boards.Length], 0.3f);
            plain.Extrude(outline, 0.07f, 0.02f, pose);
            plain.Paint = new Paint(i % 2 == 0 ? 0xFBF6EA : 0x34506E, 0.3f);
            plain.Box(new Vector3(0.07f, 1.9f, 0.08f), 0, pose);
        }
        plain.Paint = new Paint(0xD8B888, 0.9f);
        plain.Box(new Vector3(0.08f, 0.08f, count * 0.64f + 0.3f), 0, Poses.At(new Vector3(-0.22f, 0.95f, -0.3f)));
    }
}
