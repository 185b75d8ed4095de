/*
 * Lays eight stones in a circle, with a stick and a flame at every second one, and a log on either
 * side in z where somebody may sit. Build puts this at the origin; Camp calls Add with a place
 * beside its tent.
 */
namespace Brackenride;

/// <summary>A small fire between stones, and people on logs who warm their hands.</summary>
static class Campfire
{
    public static void Build(Workbenches work, Dice dice) => Add(work, Vector3.Zero, dice);

    public static void Add(Workbenches work, Vector3 place, Dice dice)
    {
        // The top of a log, whose centre and radius are both 0.17. It is used as an absolute
        // height below, so place is taken to lie at height 0.
        const float seat = 0.34f;
        var (bark, plain) = (work[SceneryStuff.Wood], work.Plain);
        for (var i = 0; i < 8; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 8);
            plain.Paint = new Paint(dice.Pick([0x8C867E, 0x7A746C, 0x9C958A]), 0.95f);
            plain.Sphere(place + new Vector3(cos * 0.38f, 0.04f, sin * 0.38f), new Vector3(0.12f, 0.1f, 0.13f), 6, 4);
            if (i % 2 > 0) continue;
            plain.Paint = new Paint(0x4A3628, 0.95f);
            plain.Rod(place + new Vector3(cos * 0.3f, 0.03f, sin * 0.3f), place + new Vector3(-cos * 0.04f, 0.3f, -sin * 0.04f), 0.04f, 5);
            plain.Paint = new Paint(i % 4 > 0 ? 0xFFC23A : 0xFF7A2A, 0.5f, glow: 1);
            // Flames get shorter round the circle, 0.62, 0.54, 0.46 and 0.38 high, and taper to a
            // tip of 0.004.
            plain.Tube([place + new Vector3(cos * 0.07f, 0.06f, sin * 0.07f), place + new Vector3(cos * 0.1f, 0.26f, sin * 0.1f),
                place + new Vector3(cos * 0.02f, 0.62f - 0.04f * i, sin * 0.02f)], static t => new Vector2(0.1f * (1 - t) + 0.004f), 5);
        }
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            var log = place + new Vector3(-0.15f, 0.17f, side * 1.05f);
            bark.Paint = new Paint(new Vector3(0.72f, 0.56f, 0.42f));
            bark.Rod(log - Vector3.UnitX * 0.6f, log + Vector3.UnitX * 0.6f, 0.17f, 8);
            // At a turn of 0 people look along +x; side * 90 turns them to the fire from either
            // log.
            if (dice.Next() < 0.85f) Person.AddSitting(plain, log with { Y = seat }, side * 90, dice);
        }
    }
}
