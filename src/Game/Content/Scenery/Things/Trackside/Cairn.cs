/*
 * Piles six flattened spheres, from 1.15 down to 0.35 in size. Each is 0.34 thick but raises the
 * next by 0.25, so they sink into each other and leave no gaps.
 */
namespace Brackenride;

/// <summary>Flat stones that walkers have piled up to mark the way.</summary>
static class Cairn
{
    public static void Build(Workbenches work, Dice dice)
    {
        var stones = work[SceneryStuff.Stone];
        var height = 0f;
        for (var i = 0; i < 6; i++)
        {
            var size = 1.15f - 0.16f * i;
            stones.Paint = new Paint(new Vector3(dice.Next(0.85f, 1)));
            var mark = stones.Count;
            stones.Sphere(new Vector3(dice.Next(-0.06f, 0.06f), height + 0.14f, dice.Next(-0.06f, 0.06f)),
                new Vector3(size * 0.5f, 0.17f, size * 0.46f), 9, 5, 35);
            // Height is added to x, so that steep sides get a changing texture coordinate too.
            stones.Project(mark, static p => new Vector2(p.X + p.Y, p.Z) * 0.8f);
            height += 0.25f;
        }
    }
}
