/*
 * Sets two tables at z = -1.4 and 1.4, each with two chairs across from each other and perhaps
 * guests on them. Build and BuildOpen both go through Add, whose flag swaps pole and parasol for a
 * tablecloth and a small glowing light. The cloth is picked once, so both tables match.
 */
namespace Brackenride;

/// <summary>Tables with guests.</summary>
static class CafeTerrace
{
    static readonly int[] _cloths = [0xE8DCC4, 0xC8704A, 0x4E8E8A, 0xD8A848];
    static readonly Vector2[] _parasol = [new(0, 2.2f), new(1.3f, 2.12f), new(1.32f, 2.18f), new(0.7f, 2.48f), new(0, 2.68f)],
        _tablecloth = [new(0.5f, 0.58f), new(0.46f, 0.78f), new(0, 0.78f)];

    /// <summary>Each in the shade of a parasol.</summary>
    public static void Build(Workbenches work, Dice dice) => Add(work, dice, hasParasols: true);

    /// <summary>For those who want to see the riders.</summary>
    public static void BuildOpen(Workbenches work, Dice dice) => Add(work, dice, hasParasols: false);

    static void Add(Workbenches work, Dice dice, bool hasParasols)
    {
        var (terrace, cloth) = (work.Plain, dice.Pick(_cloths));
        foreach (var z in (ReadOnlySpan<float>)[-1.4f, 1.4f])
        {
            terrace.Paint = new Paint(0xF2EEE4, 0.5f);
            terrace.Lathe([new(0, 0), new(0.24f, 0), new(0.04f, 0.06f), new(0.035f, 0.72f), new(0.42f, 0.72f), new(0.42f, 0.76f), new(0, 0.76f)],
                Poses.At(new Vector3(0, 0, z)), 9);
            // Starts below the table top and ends between the parasol's underside at 2.2 and its
            // tip at 2.68, so neither end shows.
            if (hasParasols) terrace.Rod(new Vector3(0, 0.7f, z), new Vector3(0, 2.5f, z), 0.03f, 5);
            terrace.Paint = new Paint(cloth, 0.9f);
            // The tablecloth lies 0.02 above the table top and reaches 0.04 past its edge, which
            // keeps the top from showing through.
            terrace.Lathe(hasParasols ? _parasol : _tablecloth, Poses.At(new Vector3(0, 0, z)), hasParasols ? 8 : 12, 12);
            if (!hasParasols)
            {
                terrace.Paint = new Paint(0xFFE6A0, 0.4f, glow: 0.6f);
                terrace.Rod(new Vector3(0, 0.78f, z), new Vector3(0, 0.9f, z), 0.045f, 6);
            }
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                var seat = new Vector3(dice.Next(-0.1f, 0.1f), 0.46f, z + side * 0.72f);
                terrace.Paint = new Paint(0x4A4038, 0.7f);
                terrace.Box(new Vector3(0.4f, 0.05f, 0.4f), 0, Poses.At(seat));
                terrace.Box(new Vector3(0.4f, 0.5f, 0.04f), 0, Poses.At(seat + new Vector3(0, 0.25f, side * 0.2f)));
                terrace.Box(new Vector3(0.3f, 0.46f, 0.3f), 0, Poses.At(seat with { Y = 0.22f }));
                // The turn of 90 degrees to either side makes both guests face the table. A fine
                // model fills about three seats in four, a coarse one about one in three.
                if (dice.Next() < (work.IsFine ? 0.75f : 0.35f)) Person.AddSitting(terrace, seat + Vector3.UnitY * 0.02f, side * 90, dice);
            }
        }
    }
}
