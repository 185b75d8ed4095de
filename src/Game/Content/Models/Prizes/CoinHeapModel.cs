namespace Brackenride;

/// <summary>Models heaps of coins, the size of which tells what they are worth. They stand on the origin and show their best side along +z.</summary>
static class CoinHeapModel
{
    /// <summary>A coin's radius is 1.</summary>
    const float Thickness = 0.26f, Rim = 0.84f, Relief = 0.045f;

    /// <summary>Degrees by which a coin that leans against the others looks up.</summary>
    const float Lean = 24;

    static readonly Paint _gold = new(0xFFB23C, 0.25f, 0.76f, 0.035f), _field = new(0xF08A22, 0.35f, 0.7f, 0.01f);

    /// <summary>Where stacks stand, and of how many coins.</summary>
    static readonly (float X, float Z, int Coins)[][] _stacks =
    [
        [(-0.72f, -0.75f, 1), (0.78f, -0.62f, 2)],
        [(-1.02f, -1.05f, 5), (1.05f, -0.95f, 3), (0.1f, -2.2f, 7)],
        [(-1.75f, -0.85f, 5), (-1.02f, -2.5f, 10), (1.04f, -2.4f, 13), (1.8f, -0.75f, 7), (0.02f, -0.7f, 3)],
    ];

    /// <summary>Where coins lean against a stack, and to which side they turn.</summary>
    static readonly (float X, float Z, float Turn)[][] _leaning = [[(-0.05f, 0.72f, 8)], [(-0.08f, 0.5f, 8)], [(-0.85f, 0.95f, -10), (1.2f, 1.0f, 12)]];

    /// <param name="size">0 for a few, 1 for some, 2 for many.</param>
    public static MeshBuilder Build(int size)
    {
        var (heap, coin, dice) = (new MeshBuilder(), BuildCoin(), new Dice(7));
        foreach (var (x, z, coins) in _stacks[size])
            for (var i = 0; i < coins; i++)
                heap.Add(coin, Poses.At(new(x + dice.Next(-0.05f, 0.05f), i * Thickness, z + dice.Next(-0.05f, 0.05f)), new(0, dice.Next(-35, 35), 0)));
        foreach (var (x, z, turn) in _leaning[size])
            heap.Add(coin, Poses.At(new(x, MathF.Cos(Lean / Vectors.DegreesPerRadian), z), new(90 - Lean, turn, 0)));
        heap.BakeOcclusion(new TriangleTree(heap), reach: 0.7f, floor: 0);
        return heap;
    }

    /// <summary>Lies on the origin, with a star on its upper side.</summary>
    static MeshBuilder BuildCoin()
    {
        const float bevel = 0.04f, top = Thickness;
        var coin = new MeshBuilder { Paint = _gold };
        coin.Lathe([new(0, 0), new(1 - bevel, 0), new(1, bevel), new(1, top - bevel), new(1 - bevel, top),
            new(Rim, top), new(Rim - bevel, top - Relief), new(0, top - Relief)], Matrix4x4.Identity, 44, 30);
        coin.Extrude(StarOutline.Of(0.56f), Relief * 2, 0.02f, Poses.At(new(0, top - Relief, 0), new(-90, 0, 0)));
        coin.Paint = _field;
        coin.Lathe([new(0, top - Relief - 0.01f), new(Rim - bevel, top - Relief - 0.01f), new(Rim - bevel - 0.01f, top - Relief + 0.004f),
            new(0, top - Relief + 0.004f)], Matrix4x4.Identity, 44, 30);
        return coin;
    }
}
