/*
 * Stacks nine trunks in rows of four, three and two, each a bark rod along Z with a thinner, paler
 * slice set on both ends.
 */
namespace Brackenride;

/// <summary>Trunks that were felled and piled up.</summary>
static class LogPile
{
    public static void Build(Workbenches work, Dice dice)
    {
        var (bark, ends) = (work[SceneryStuff.Wood], work.Plain);
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 4 - row; i++)
            {
                var (radius, length) = (dice.Next(0.19f, 0.25f), dice.Next(1.5f, 1.7f));
                // (3 - row) / 2f centres each row: row 0 runs from -0.69 to 0.69 and row 1 from
                // -0.46 to 0.46, so upper trunks lie over the gaps below.
                var center = new Vector3((i - (3 - row) / 2f) * 0.46f, 0.2f + row * 0.4f, dice.Next(-0.12f, 0.12f));
                bark.Paint = new Paint(new Vector3(0.72f, 0.54f, 0.40f) * dice.Next(0.85f, 1.1f));
                bark.Rod(center - Vector3.UnitZ * length, center + Vector3.UnitZ * length, radius, 8);
                ends.Paint = new Paint(0xEBC88E, 0.95f);
                foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                    ends.Rod(center + Vector3.UnitZ * side * length, center + Vector3.UnitZ * side * (length + 0.02f), radius * 0.85f, 8);
            }
    }
}
