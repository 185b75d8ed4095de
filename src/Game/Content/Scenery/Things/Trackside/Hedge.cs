/*
 * Builds a dark box as the core of the hedge and covers its +x side with leaf cards, so that is
 * the side to turn to the viewer.
 */
namespace Brackenride;

/// <summary>A stretch of clipped hedge, as they stand between fields.</summary>
static class Hedge
{
    public const float Length = 8;

    public static void Build(Workbenches work, Dice dice)
    {
        var leaves = work[SceneryStuff.Leaves];
        leaves.Paint = new Paint(new Vector3(0.40f, 0.52f, 0.22f));
        var mark = leaves.Count;
        leaves.Box(new Vector3(0.9f, 1.6f, Length), 0, Poses.At(new Vector3(0, 0.5f, 0)));
        // Gives the whole box one texture coordinate, so that it has an even colour.
        leaves.Project(mark, static _ => new Vector2(0.5f));
        leaves.Shade(mark, static p => (Vector3.Normalize(new Vector3(p.X, 0.6f, 0)), 0.4f));
        // Coarse hedges have a third of the cards, each half as large again, to stay covered.
        var count = leaves.IsFine ? 90 : 30;
        for (var i = 0; i < count; i++)
        {
            var place = new Vector3(dice.Next(-0.5f, 0.5f), dice.Next(0.1f, 1.5f), (i + 0.5f) / count * Length - Length / 2);
            var outwards = Vector3.Normalize(new Vector3(0.8f, place.Y - 0.5f, dice.Next(-0.3f, 0.3f)));
            leaves.Paint = new Paint(new Vector3(0.55f, 0.70f, 0.30f) * dice.Next(0.8f, 1.1f));
            mark = leaves.Count;
            // Squeezes x from -0.5..0.5 into 0.38..0.46, round the face of the box at 0.45.
            leaves.Card(place with { X = 0.42f + 0.08f * place.X }, outwards, dice.Next(0.34f, 0.46f) * (leaves.IsFine ? 1 : 1.5f), dice);
            // Brightens from 0.6 at the ground to 1 at a height of 1.4.
            leaves.Shade(mark, p => (outwards, 0.6f + 0.4f * Math.Clamp(p.Y / 1.4f, 0, 1)));
        }
    }
}
