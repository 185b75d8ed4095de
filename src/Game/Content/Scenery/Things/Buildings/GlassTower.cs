namespace Brackenride;

/// <summary>An office tower with a front of glass.</summary>
static class GlassTower
{
    static readonly int[] _glass = [0xD8E8F4, 0x9CC8D4, 0xA8B8E0, 0x8CA8BC, 0xE8CCA0, 0xB8D8C8];

    /// <summary>For the streets beside the track.</summary>
    public static void BuildLow(Workbenches work, Dice dice) => Build(work, dice, dice.Next(16, 34));

    /// <summary>For the skyline.</summary>
    public static void BuildHigh(Workbenches work, Dice dice) => Build(work, dice, dice.Next(48, 110));

    static void Build(Workbenches work, Dice dice, float height)
    {
        const float lobby = 4.5f, cellar = 6;
        var (plain, glass) = (work.Plain, work[SceneryStuff.GlassFront]);
        float width = dice.Next(13, 20), depth = dice.Next(12, 16);
        glass.Paint = new Paint(dice.Pick(_glass));
        plain.Paint = new Paint(0x5E7E90, 0.15f);
        plain.Box(new Vector3(depth - 1, lobby + cellar, width - 1), 0, Poses.At(new Vector3(0, (lobby - cellar) / 2, 0)));
        plain.Paint = new Paint(0xD4D6D8, 0.7f);
        for (var i = 0; i < 5; i++) plain.Box(new Vector3(0.6f, lobby, 0.6f), 0, Poses.At(new Vector3(depth / 2 - 0.3f, lobby / 2, (i - 2) * (width - 0.6f) / 4)));
        plain.Box(new Vector3(depth + 0.5f, 0.5f, width + 0.5f), 0, Poses.At(Vector3.UnitY * lobby));
        var foot = lobby;
        // The upper part stands back.
        foreach (var (share, size) in dice.Next() < 0.5f ? (ReadOnlySpan<(float, float)>)[(0.62f, 1), (0.38f, 0.72f)] : [(1, 1)])
        {
            var part = new Vector3(depth * size, height * share, width * size);
            glass.AddWalls(Vector3.UnitY * foot, part, window: 2, storey: 3.6f);
            foot += part.Y;
            plain.Box(new Vector3(part.X + 0.4f, 0.8f, part.Z + 0.4f), 0, Poses.At(new Vector3(0, foot, 0)));
        }
        plain.Box(new Vector3(4, 3, 5), 0, Poses.At(new Vector3(0, foot + 1.5f, 0)));
        if (height > 60) plain.Rod(Vector3.UnitY * foot, Vector3.UnitY * (foot + height * 0.22f), 0.3f, 4, 0.08f);
    }
}
