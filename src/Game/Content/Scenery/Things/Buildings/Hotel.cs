namespace Brackenride;

/// <summary>A tall house with balconies that look out to sea.</summary>
static class Hotel
{
    static readonly int[] _walls = [0xFFF6E8, 0xF8DCC0, 0xD8ECEE, 0xFCE8A8, 0xF6C8B4, 0xE6F0DC];

    public static void Build(Workbenches work, Dice dice)
    {
        const float depth = 13, lobby = 4, cellar = 4, storey = 3.2f;
        var (plain, walls) = (work.Plain, work[SceneryStuff.Hotel]);
        var (height, width, wall) = ((int)dice.Next(3, 10) * storey, dice.Next(17, 24), dice.Pick(_walls));
        walls.Paint = new Paint(wall, 0.9f);
        walls.AddWalls(Vector3.UnitY * lobby, new Vector3(depth, height, width), window: 3.6f, storey);
        plain.Paint = new Paint(0xF4EDE0, 0.9f);
        plain.Box(new Vector3(depth + 1.4f, lobby + cellar, width + 0.6f), 0, Poses.At(new Vector3(0, (lobby - cellar) / 2, 0)));
        plain.Box(new Vector3(depth + 0.8f, 0.7f, width + 0.8f), 0, Poses.At(new Vector3(0, lobby + height + 0.3f, 0)));
        plain.Box(new Vector3(5, 3, 5), 0, Poses.At(new Vector3(-1, lobby + height + 1.8f, width * 0.2f)));
        plain.Paint = new Paint(0x4C6E84, 0.2f);
        plain.Box(new Vector3(0.2f, 2.5f, width - 2), 0, Poses.At(new Vector3(depth / 2 + 0.7f, 1.7f, 0)));
        plain.Paint = new Paint(dice.Pick([0xF06A4A, 0x2FA6B4, 0xF2B632]), 0.8f);
        plain.Beam(new Vector3(depth / 2 + 0.5f, 3.7f, 0), new Vector3(depth / 2 + 2.6f, 3, 0), 0.1f, width - 1, Vector3.UnitY, 0, splits: 1);
    }
}
