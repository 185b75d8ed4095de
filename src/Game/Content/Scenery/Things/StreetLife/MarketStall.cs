/*
 * Sets up four posts, eight tilted boxes on two levels and a roof of two awnings, with the seller
 * behind at -x and a customer in front at +x. Wood goes to the boards workbench; fruit, cloth and
 * people go to the plain one.
 */
namespace Brackenride;

/// <summary>Fruit and flowers in boxes, under a striped roof.</summary>
static class MarketStall
{
    static readonly int[] _cloths = [0x4E8E5E, 0xD89A3A, 0x3E7E96, 0xB8605A], _fruits = [0xE8912E, 0xC83A30, 0x8EB83C, 0xF0CC48, 0x7A3E62, 0xE06A7E];

    public static void Build(Workbenches work, Dice dice)
    {
        const float length = 2.8f, height = 2.15f;
        var (wood, stall) = (work[SceneryStuff.Boards], work.Plain);
        wood.Paint = new Paint(new Vector3(0.92f, 0.74f, 0.54f));
        // The posts end at 2.35, which is where the front cloth passes over x = 0.7. Another fall
        // or reach of the roof needs another height here.
        foreach (var x in (ReadOnlySpan<float>)[-0.9f, 0.7f])
            foreach (var z in (ReadOnlySpan<float>)[-1, 1])
                wood.Box(new Vector3(0.07f, height + 0.3f, 0.07f), 0, Poses.At(new Vector3(x, (height + 0.3f) / 2 - 0.1f, z * length / 2)), uvScale: 0.5f);
        wood.Box(new Vector3(0.06f, 0.72f, length), 0, Poses.At(new Vector3(0.62f, 0.38f, 0)), uvScale: 0.5f);
        for (var i = 0; i < 8; i++)
        {
            // Row 0 is in front, row 1 is 0.56 further back and 0.16 higher: box 6 stands at x =
            // -0.14, y = 0.98, z = 0.35.
            var (row, place) = (i / 4, new Vector3(0.42f - i / 4 * 0.56f, 0.82f + i / 4 * 0.16f, (i % 4 - 1.5f) * length / 4));
            wood.Box(new Vector3(0.54f, 0.2f, length / 4 - 0.04f), 0, Poses.At(place, new Vector3(0, 0, -14)), uvScale: 1);
            // The remainder keeps the index inside the array: for box 5, 25 + 1 and a throw of 2
            // make 28, which is colour 4.
            stall.Paint = new Paint(_fruits[(i * 5 + row + (int)dice.Next(0, 2.99f)) % _fruits.Length], 0.5f);
            // A coarse model has one block for the fruit of a box, a fine one six balls, of which
            // the front three lie 0.05 lower to follow the tilt.
            if (!work.IsFine) stall.Box(new Vector3(0.46f, 0.14f, length / 4 - 0.1f), 0, Poses.At(place + Vector3.UnitY * 0.12f, new Vector3(0, 0, -14)));
            else
                for (var k = 0; k < 6; k++)
                    stall.Sphere(place + new Vector3((k / 3 - 0.5f) * 0.22f, 0.13f - (k / 3 - 0.5f) * 0.05f + k % 2 * 0.03f, (k % 3 - 1) * 0.17f),
                        new Vector3(0.11f, 0.1f, 0.1f), 5, 3);
        }
        var cloth = dice.Pick(_cloths);
        stall.AddAwning(new Vector3(-0.1f, height + 0.5f, 0), 1.2f, 0.45f, length + 0.3f, cloth);
        var mark = stall.Count;
        // An awning comes down only towards +x, so the back half is built at the origin, where a
        // half turn leaves its ridge in place, and is then moved to the ridge of the front half.
        stall.AddAwning(Vector3.Zero, 1.1f, 0.45f, length + 0.3f, cloth);
        stall.Move(mark, Poses.At(new Vector3(-0.1f, height + 0.5f, 0), new Vector3(0, 180, 0)));
        Person.AddStanding(stall, new Vector3(-0.62f, 0, dice.Next(-0.8f, 0.8f)), 0, dice);
        Person.AddStanding(stall, new Vector3(1.25f, 0, dice.Next(-1, 1)), 180 + dice.Next(-25, 25), dice);
    }
}
