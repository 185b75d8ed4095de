/*
 * Builds a leaning bare trunk along a smooth path, then hangs boughs on points of that path, and
 * returns it with an empty leaf mesh so that it has the same two parts as other trees.
 */
namespace Brackenride;

/// <summary>A tree that drowned long ago: a grey trunk, broken off, with a few bare boughs.</summary>
static class DeadTree
{
    public static TreeModel Build(int seed, float density)
    {
        const float height = TreeModel.Height * 0.8f;
        var dice = new Dice(seed);
        var wood = new MeshBuilder { Detail = density < 0.7f ? 0.5f : 1, Paint = new Paint(0xA39A8A) };
        var lean = new Vector3(dice.Next(-1.2f, 1.2f), 0, dice.Next(-1.2f, 1.2f));
        var trunk = Paths.Through([Vector3.UnitY * -0.8f, Vector3.UnitY * height * 0.3f + lean * 0.1f,
            Vector3.UnitY * height * 0.7f + lean * 0.8f, Vector3.UnitY * height + lean], 3);
        // The exponential flares the root: 0.55 at the foot, shrinking to 0.05 at the broken top.
        wood.Tube(trunk, static t => new Vector2(0.30f * MathF.Exp(-t * 9) + 0.25f * (1 - 0.8f * t)), 7);
        for (var i = 0; i < 6; i++)
        {
            var up = dice.Next(0.35f, 0.95f);
            var (sin, cos) = MathF.SinCos(i * 2.4f + seed);
            // Taken from the path itself, so a bough starts inside the trunk however far it leans.
            var root = trunk[(int)(up * (trunk.Length - 1))];
            var way = new Vector3(cos, 0, sin) * dice.Next(1, 2.3f) * (1.3f - up);
            var (elbow, tip) = (root + way * 0.6f + Vector3.UnitY * 0.25f, root + way + Vector3.UnitY * dice.Next(0.8f, 1.7f));
            wood.Tube([root, elbow, tip], t => new Vector2(0.1f * (1.15f - t) * (1.2f - up * 0.6f)), 4);
            // The draw is made only for fine wood, so a coarse tree and a fine one from the same
            // seed differ after the first bough.
            if (wood.IsFine) wood.Tube([elbow, elbow + way * 0.5f + Vector3.UnitY * dice.Next(-0.1f, 0.5f)], static t => new Vector2(0.05f * (1.1f - t)), 3);
        }
        return new TreeModel(new MeshBuilder().ToMesh("No leaves"), wood.ToMesh("Trunk"));
    }
}
