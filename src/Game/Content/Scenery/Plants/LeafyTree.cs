/*
 * Builds a trunk that forks into boughs, with a ball of foliage at the end of each and one more on
 * top. The boughs and the list of balls come out of the same loop, so wood and leaves meet; a
 * second loop then fills each ball with a dark core and a shell of leaf cards. Shading mixes the
 * shape of the single ball with that of the whole crown. Density lowers the number of cards and
 * enlarges them.
 */
namespace Brackenride;

/// <summary>A tree with a round crown: balls of leaves at the ends of its boughs.</summary>
static class LeafyTree
{
    /// <param name="density">1 for a tree beside the track, less for cheap ones.</param>
    public static TreeModel Build(int seed, float density, bool isSlender)
    {
        var dice = new Dice(seed);
        const float height = TreeModel.Height;
        MeshBuilder leaves = new(), wood = new() { Detail = density < 0.7f ? 0.5f : 1 };
        var lean = new Vector3(dice.Next(-0.06f, 0.06f), 0, dice.Next(-0.06f, 0.06f));
        float turn = dice.Turn(), trunk = height * 0.028f, reach = height * (isSlender ? 0.20f : 0.27f);

        Vector3 fork = Vector3.UnitY * height * 0.3f + lean * height * 0.2f, top = Vector3.UnitY * height * 0.62f + lean * height * 1.5f;
        wood.Paint = new Paint(isSlender ? 0xB3A793 : 0x7A5C42);
        // The exponential flares the roots: 2.5 times the trunk's measure at the foot, 0.4 at the
        // top.
        wood.Tube(Paths.Through([Vector3.UnitY * -0.6f, Vector3.UnitY * 0.3f, fork, top], 3),
            t => new Vector2(trunk * (1.5f * MathF.Exp(-t * 14) + 1 - 0.6f * t)), 8);

        var middle = Vector3.UnitY * height * 0.66f + lean * height;
        var balls = new List<(Vector3 Center, float Radius)> { (middle + Vector3.UnitY * reach * 0.55f, reach * 0.8f) };
        for (var i = 0; i < (isSlender ? 6 : 8); i++)
        {
            var up = dice.Next(-0.55f, 0.55f);
            var (sin, cos) = MathF.SinCos(turn + i * 2.4f);
            // Balls above the middle are drawn in by up to 19 per cent, which rounds the crown
            // off.
            var outwards = reach * dice.Next(0.62f, 0.95f) * (1 - 0.35f * MathF.Max(0, up));
            var center = middle + new Vector3(cos * outwards, up * reach * (isSlender ? 1.6f : 1), sin * outwards);
            balls.Add((center, reach * dice.Next(0.42f, 0.62f)));
            wood.Tube([Vector3.Lerp(fork, top, dice.Next(0.3f, 0.9f)), center], t => new Vector2(trunk * 0.4f * (1 - 0.7f * t)), 4);
        }

        foreach (var (center, radius) in balls)
        {
            // A dark ball inside keeps the sky from showing through.
            var mark = leaves.Count;
            leaves.Paint = new Paint(new Vector3(0.7f));
            // At 0.72 of the radius the core stays behind the cards' centres, which start at 0.78.
            leaves.Sphere(center, new Vector3(radius * 0.72f), 6, 4);
            leaves.Project(mark, static _ => new Vector2(0.5f));
            leaves.Shade(mark, p => (Vector3.Normalize(p - center), 0.35f));

            // A ball of a tenth of the height gets 38 cards at density 1 and 21 at 0.45; larger
            // ones get more, by the root of their radius.
            var count = (int)(30 * density * MathF.Sqrt(radius / (height * 0.1f))) + 8;
            for (var k = 0; k < count; k++)
            {
                var outwards = Vector3.Normalize(LeafCards.OnBall(k, count, turn)
                    + new Vector3(dice.Next(-0.3f, 0.3f), dice.Next(-0.3f, 0.3f), dice.Next(-0.3f, 0.3f)));
                var place = center + outwards * radius * dice.Next(0.78f, 1.02f);
                // From 0 at one reach below the crown's middle to 1 at 1.2 reaches above it. It
                // brightens both the paint and the openness.
                var rise = Math.Clamp((place.Y - middle.Y + reach) / (2.2f * reach), 0, 1);
                var normal = outwards * 0.55f + Vector3.Normalize(place - middle + Vector3.UnitY * reach * 0.55f) * 0.7f;
                // Light comes through from above even to the lowest leaves.
                normal = Vector3.Normalize(normal with { Y = MathF.Max(normal.Y, -0.1f) });
                leaves.Paint = new Paint(new Vector3(dice.Next(0.84f, 1.0f) * (0.72f + 0.28f * rise)));
                mark = leaves.Count;
                // Makes up for missing cards: density 0.45 enlarges them by 1.49, and below 0.4
                // they grow no further.
                leaves.Card(place, outwards, height * 0.085f * dice.Next(0.8f, 1.25f) / MathF.Sqrt(MathF.Max(0.4f, density)) + 0.05f, dice);
                leaves.Shade(mark, _ => (normal, 0.70f + 0.30f * MathF.Pow(rise, 0.7f)));
            }
        }
        return new TreeModel(leaves.ToMesh("Leaves"), wood.ToMesh("Trunk"));
    }
}
