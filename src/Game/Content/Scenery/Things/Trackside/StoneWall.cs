/*
 * Sets three stone blocks in a row along Z, each a little shifted and toned, and caps the fine
 * mesh with one long slab.
 */
namespace Brackenride;

/// <summary>A stretch of dry stone wall that holds a terrace.</summary>
static class StoneWall
{
    public const float Length = 6;

    public static void Build(Workbenches work, Dice dice)
    {
        var wall = work[SceneryStuff.Stone];
        for (var i = 0; i < 3; i++)
        {
            wall.Paint = new Paint(new Vector3(dice.Next(0.92f, 1)));
            // Blocks are 2.05 long but 2 apart, so neighbours overlap and no slit opens between
            // them.
            wall.Box(new Vector3(0.7f, 3, Length / 3 + 0.05f), 0,
                Poses.At(new Vector3(dice.Next(-0.05f, 0.05f), dice.Next(-0.55f, -0.42f), (i - 1) * Length / 3)), uvScale: 0.55f);
        }
        wall.Paint = new Paint(0xFFF8EA);
        if (wall.IsFine) wall.Box(new Vector3(0.85f, 0.12f, Length), 0, Poses.At(new Vector3(0, 1.08f, 0)), uvScale: 0.55f);
    }
}
