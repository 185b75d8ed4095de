namespace Brackenride;

/// <summary>A painted hut on piles, with a landing before it.</summary>
static class PierHut
{
    static readonly int[] _walls = [0xC8402F, 0x2F7FA0, 0xF0E8D8, 0xE0A03A, 0x4E8A7A];

    public static void Build(Workbenches work, Dice dice)
    {
        const float deck = 1.5f, depth = 5, piles = 5;
        var (hut, wood) = (work.Plain, work[SceneryStuff.Boards]);
        var (width, height) = (dice.Next(4.5f, 6), dice.Next(2.6f, 3.2f));
        wood.Paint = new Paint(0xB49674);
        wood.Box(new Vector3(depth + 4, 0.2f, width + 2), 0, Poses.At(new Vector3(1, deck, 0)));
        foreach (var x in (ReadOnlySpan<float>)[-2.8f, 1, 4.6f])
            foreach (var z in (ReadOnlySpan<int>)[-1, 1]) wood.Rod(new Vector3(x, -piles, z * width * 0.55f), new Vector3(x, deck + (x > 4 ? 0.9f : 0), z * width * 0.55f), 0.16f, 6);
        hut.Paint = new Paint(dice.Pick(_walls), 0.9f);
        hut.Extrude([new(-width / 2, 0), new(width / 2, 0), new(width / 2, height), new(0, height + width * 0.42f), new(-width / 2, height)], depth, 0, Poses.At(new Vector3(-0.5f, deck + 0.1f, 0), new Vector3(0, 90, 0)));
        hut.Paint = new Paint(0x5A5F66, 0.85f);
        hut.Extrude([new(-width / 2 - 0.4f, height - 0.35f), new(0, height + width * 0.42f), new(width / 2 + 0.4f, height - 0.35f), new(width / 2 + 0.4f, height - 0.15f), new(0, height + width * 0.42f + 0.25f), new(-width / 2 - 0.4f, height - 0.15f)],
            depth + 0.8f, 0, Poses.At(new Vector3(-0.5f, deck + 0.1f, 0), new Vector3(0, 90, 0)));
        hut.Paint = new Paint(0xF8F4EA, 0.8f);
        hut.Box(new Vector3(0.12f, 2.1f, 1.1f), 0, Poses.At(new Vector3(depth / 2 - 0.5f, deck + 1.15f, -width * 0.2f)));
        hut.Box(new Vector3(0.12f, 1, 1), 0, Poses.At(new Vector3(depth / 2 - 0.5f, deck + 1.6f, width * 0.25f)));
        hut.Paint = new Paint(0x34505E, 0.3f);
        hut.Box(new Vector3(0.16f, 0.8f, 0.8f), 0, Poses.At(new Vector3(depth / 2 - 0.5f, deck + 1.6f, width * 0.25f)));
    }
}
