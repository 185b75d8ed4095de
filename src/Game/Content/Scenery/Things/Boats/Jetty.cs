/*
 * Builds one stretch of landing stage along Z, centred on the origin: boards, two side beams and
 * six piles. On a fine workbench the boards are single ones and AddLife puts an angler or some
 * crates on top, while otherwise one slab stands for the whole deck.
 */
namespace Brackenride;

/// <summary>A stretch of landing stage: boards on piles, with a lamp here and there.</summary>
static class Jetty
{
    public const float Length = 12;

    public static void Build(Workbenches work, Dice dice)
    {
        const float deck = 1.1f, half = 1.5f;
        var wood = work[SceneryStuff.Boards];
        var boards = wood.IsFine ? 22 : 1;
        for (var i = 0; i < boards; i++)
        {
            wood.Paint = new Paint(new Vector3(0.86f, 0.74f, 0.60f) * dice.Next(0.86f, 1.06f));
            // Each board fills 0.93 of its share, which at 22 boards leaves gaps of about 0.04.
            // The rolled texture offset keeps neighbours from showing the same grain.
            wood.Box(new Vector3(half * 2 + dice.Next(0, 0.1f), 0.08f, Length / boards * 0.93f), 0,
                Poses.At(new Vector3(0, deck, ((i + 0.5f) / boards - 0.5f) * Length)), uvOffset: new Vector2(dice.Next(), dice.Next()), uvScale: 1);
        }
        wood.Paint = new Paint(0xA08466);
        foreach (var x in (ReadOnlySpan<int>)[-1, 1])
        {
            wood.Box(new Vector3(0.14f, 0.2f, Length), 0, Poses.At(new Vector3(x * (half - 0.2f), deck - 0.14f, 0)), uvScale: 1);
            // The piles stand at z -4, 0 and 4, so a stretch set on Length further along carries
            // on the same spacing. The middle ones rise 0.7 above the deck.
            for (var i = 0; i < 3; i++)
                wood.Rod(new Vector3(x * half, -5, (i - 1) * 4), new Vector3(x * half, deck + (i == 1 ? 0.7f : 0), (i - 1) * 4), 0.14f, 6);
        }
        // Half the board's thickness of 0.08 is added, so AddLife receives the height of the
        // surface.
        if (wood.IsFine) AddLife(work, deck + 0.04f, dice);
    }

    /// <summary>Somebody who fishes, or what a boat has brought.</summary>
    static void AddLife(Workbenches work, float deck, Dice dice)
    {
        var (plain, place) = (work.Plain, new Vector3(1.1f, deck, dice.Next(-3, 3)));
        if (dice.Next() < 0.5f)
        {
            Person.AddSitting(plain, place with { Y = deck + 0.02f }, dice.Next(-15, 15), dice);
            plain.Paint = new Paint(0x8A5A34, 0.7f);
            // The fishing rod thins from 0.02 to 0.008 and ends at x 3.3, well outside the deck's
            // edge at 1.5.
            plain.Rod(place + new Vector3(0.3f, 0.15f, 0.1f), place + new Vector3(2.2f, 1.4f, 0.2f), 0.02f, 4, 0.008f);
            return;
        }
        var boards = work[SceneryStuff.Boards];
        // Whole-number division sorts the crates: 0 and 1 stand side by side, 0.95 apart, and 2
        // lies one crate higher, 0.4 along, so that it rests on both.
        for (var i = 0; i < 3; i++)
        {
            boards.Paint = new Paint(new Vector3(1, 0.82f, 0.6f) * dice.Next(0.85f, 1));
            boards.Box(new Vector3(0.62f, 0.42f, 0.8f), 0,
                Poses.At(new Vector3(-0.8f + dice.Next(-0.1f, 0.1f), deck + 0.21f + i / 2 * 0.42f, place.Z + i % 2 * 0.95f + i / 2 * 0.4f),
                    new Vector3(0, dice.Next(-14, 14), 0)), uvScale: 1);
        }
    }
}
