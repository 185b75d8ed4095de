namespace Brackenride;

/// <summary>A wooden house on a foot of stone, under a wide roof that bears snow.</summary>
static class Chalet
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 4, stone = 2.2f, eaves = 5, ridge = 7, cellar = 2.5f;
        var house = work.Plain;
        var length = dice.Next(8, 10);
        var turned = Poses.At(Vector3.Zero, new Vector3(0, 90, 0));
        house.Paint = new Paint(0xDDD6CA, 0.95f);
        house.Box(new Vector3(length - 0.3f, stone + cellar, half * 2 - 0.3f), 0, Poses.At(new Vector3(0, (stone - cellar) / 2, 0)));
        house.Paint = new Paint(dice.Pick([0x8E5A34, 0x7A4A2C, 0xA06A3E]), 0.9f);
        house.Extrude([new(-half, stone), new(half, stone), new(half, eaves), new(0, ridge), new(-half, eaves)], length, 0, turned);
        AddRoof(work, length + 2.4f, half + 1.3f, eaves - 0.5f, ridge + 0.17f, dice);
        house.Paint = new Paint(0xC9965E, 0.9f);
        // The balcony, with flowers.
        house.Box(new Vector3(1.1f, 0.14f, half * 2), 0, Poses.At(new Vector3(length / 2 + 0.5f, stone + 0.1f, 0)));
        house.Box(new Vector3(0.1f, 0.8f, half * 2), 0, Poses.At(new Vector3(length / 2 + 1, stone + 0.5f, 0)));
        house.Paint = new Paint(0xD8382F, 0.9f);
        house.Box(new Vector3(0.3f, 0.25f, half * 1.8f), 0, Poses.At(new Vector3(length / 2 + 1.1f, stone + 0.95f, 0)));
        house.Paint = new Paint(0x3E4E58, 0.3f);
        for (var i = -1; i <= 1; i++)
        {
            house.Box(new Vector3(0.14f, 1.2f, 1), 0, Poses.At(new Vector3(length / 2, stone + 1.5f, i * 2.3f)));
            if (i != 0) house.Box(new Vector3(0.14f, 1, 0.9f), 0, Poses.At(new Vector3(length / 2 - 0.15f, 1.1f, i * 2.3f)));
        }
    }

    /// <summary>Shingles between boards, with stones on them for the wind, and a chimney.</summary>
    static void AddRoof(Workbenches work, float length, float half, float eaves, float ridge, Dice dice)
    {
        const float thick = 0.24f;
        var (shingles, plain, stones) = (work[SceneryStuff.RoofTiles], work.Plain, dice.Next(0.3f, 0.7f));
        shingles.Paint = new Paint(dice.Pick([0xB8A08C, 0xC4A888, 0xA89890]));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Vector3 foot = new(0, eaves, side * half), top = new(0, ridge, 0), slope = (top - foot) / Vector3.Distance(foot, top),
                up = Vector3.Normalize(new Vector3(0, half, side * (ridge - eaves)));
            shingles.Beam(foot, top, length, thick, Vector3.UnitX, 0, splits: 1, uvScale: 0.6f);
            plain.Paint = new Paint(0xA87848, 0.9f);
            foreach (var end in (ReadOnlySpan<int>)[-1, 1])
                plain.Beam(foot - slope * 0.1f + Vector3.UnitX * (end * length / 2),
                    top + Vector3.UnitX * (end * length / 2), 0.16f, 0.42f, Vector3.UnitX, 0, splits: 1);
            if (!work.IsFine) continue;
            foreach (var share in (ReadOnlySpan<float>)[0.16f, 0.5f, 0.84f])
            {
                var row = Vector3.Lerp(foot, top, share) + up * (thick / 2 + 0.04f);
                plain.Paint = new Paint(0x8E6844, 0.9f);
                plain.Box(new Vector3(length - 0.5f, 0.09f, 0.12f), 0, Poses.At(row));
                plain.Paint = new Paint(0x7E766E, 0.95f);
                for (var x = -length / 2 + stones; x < length / 2 - 0.4f; x += dice.Next(1.2f, 3.4f))
                    plain.Sphere(row + slope * 0.14f + new Vector3(x, 0.08f, 0), new Vector3(0.22f, 0.15f, 0.18f), 5, 3);
            }
        }
        plain.Paint = new Paint(0xD4CABC, 0.95f);
        plain.Box(new Vector3(0.8f, 1.7f, 0.8f), 0, Poses.At(new Vector3(-length * 0.2f, ridge, -half * 0.25f)));
        plain.Paint = new Paint(0x6E645C, 0.9f);
        plain.Box(new Vector3(1, 0.12f, 1), 0, Poses.At(new Vector3(-length * 0.2f, ridge + 0.95f, -half * 0.25f)));
    }
}
