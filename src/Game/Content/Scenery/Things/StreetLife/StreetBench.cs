/*
 * Builds a bench along z that faces +x, with a bin past its far end, and then seats up to two
 * people through Person. Boards go into the wood builder, and legs, bin and guests into the plain
 * one.
 */
namespace Brackenride;

/// <summary>A bench from which one sees the riders, and a bin beside it.</summary>
static class StreetBench
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float length = 1.9f, seat = 0.46f;
        var (wood, plain) = (work[SceneryStuff.Boards], work.Plain);
        wood.Paint = new Paint(new Vector3(0.86f, 0.62f, 0.42f));
        foreach (var (x, y, lean) in (ReadOnlySpan<(float, float, float)>)[(0.16f, seat, 0), (0, seat, 0),
            (-0.16f, seat, 0), (-0.27f, seat + 0.24f, 80), (-0.31f, seat + 0.42f, 80)])
            wood.Box(new Vector3(0.13f, 0.04f, length), 0, Poses.At(new Vector3(x, y, 0), new Vector3(0, 0, lean)), uvScale: 0.5f);
        plain.Paint = new Paint(0x39464C, 0.5f);
        foreach (var z in (ReadOnlySpan<float>)[-0.7f, 0.7f])
        {
            plain.Box(new Vector3(0.44f, seat, 0.06f), 0, Poses.At(new Vector3(-0.02f, seat / 2 - 0.03f, z)));
            plain.Beam(new Vector3(-0.24f, seat, z), new Vector3(-0.34f, seat + 0.5f, z), 0.05f, 0.05f, Vector3.UnitX, 0, splits: 1);
        }
        plain.Lathe([new(0, 0), new(0.2f, 0), new(0.24f, 0.75f), new(0.2f, 0.82f), new(0, 0.8f)], Poses.At(new Vector3(-0.1f, 0, length / 2 + 0.45f)), 9);
        // The cast cuts off the fraction, so 2.99 gives 0, 1 or 2, but not 3.
        var guests = (int)dice.Next(0, 2.99f);
        // Guests sit at z = -0.425 and 0.425; one alone takes the first place, not the middle.
        for (var i = 0; i < guests; i++) Person.AddSitting(plain, new Vector3(-0.06f, seat, (i - 0.5f) * 0.85f), dice.Next(-14, 14), dice);
    }
}
