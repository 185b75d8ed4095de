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
        house.Paint = new Paint(0x6A5A50, 0.9f);
        house.Extrude([new(-half - 1.3f, eaves - 0.65f), new(0, ridge), new(half + 1.3f, eaves - 0.65f), new(half + 1.3f, eaves - 0.35f), new(0, ridge + 0.35f), new(-half - 1.3f, eaves - 0.35f)], length + 2.4f, 0, turned);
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
}
