/*
 * Puts up a house from one to three white boxes in the plain bench's mesh, sometimes with a blue
 * dome. Build rolls wood colour and ground size, then calls AddCube for the main cube and perhaps
 * for one on its roof and one beside it. AddCube sets its own paints, white first and then wood,
 * so each call leaves the wood paint behind and the dome has to set its own.
 */
namespace Brackenride;

/// <summary>White cubes on and beside each other, with blue doors: a house as they stand above warm seas.</summary>
static class WhiteHouse
{
    static readonly int[] _wood = [0x2F6FB0, 0x2F6FB0, 0x3A8FA8, 0x8A5A3A];

    public static void Build(Workbenches work, Dice dice)
    {
        var house = work.Plain;
        var wood = new Paint(dice.Pick(_wood), 0.6f);
        float width = dice.Next(5, 7), depth = dice.Next(5, 6.5f);
        AddCube(Vector3.Zero, new Vector3(depth, 3.2f, width), cellar: 2.5f);
        // Its foot is the main roof at 3.2. With a depth of 6 it spans x from -2.8 to 1.2 on a
        // cube from -3 to 3, which leaves a terrace in front.
        if (dice.Next() < 0.8f) AddCube(new Vector3(-0.8f, 3.2f, dice.Next(-1, 1)), new Vector3(depth - 2, 2.8f, width * 0.55f), cellar: 0);
        if (dice.Next() < 0.7f) AddCube(new Vector3(-0.6f, 0, width * 0.75f), new Vector3(depth - 1, 2.7f, width * 0.6f), cellar: 2.5f);
        if (dice.Next() > 0.35f) return;
        house.Paint = new Paint(0x3A7FC0, 0.5f);
        house.Sphere(new Vector3(-0.5f, 3.1f, -width * 0.22f), new Vector3(1.7f, 1.9f, 1.7f), 12, 8);

        void AddCube(Vector3 foot, Vector3 size, float cellar)
        {
            house.Paint = new Paint(0xFBF6EC, 0.95f);
            // Height 3.2 with a cellar of 2.5 gives a box 5.7 high about y = 0.35, so from -2.5 to
            // 3.2: sloping ground shows no gap beneath.
            house.Box(size + Vector3.UnitY * cellar, 0.12f, Poses.At(foot + Vector3.UnitY * (size.Y - cellar) / 2));
            // A low wall runs round the roof, on which one sits in the evening.
            house.Box(new Vector3(size.X + 0.16f, 0.22f, size.Z + 0.16f), 0, Poses.At(foot + Vector3.UnitY * size.Y));
            house.Paint = wood;
            var count = (int)(size.Z / 1.9f);
            for (var i = 0; i < count; i++)
            {
                // Three openings put the door at i = 1, in the middle, and two put it at i = 1,
                // beside it. Cubes on the roof have windows only.
                var isDoor = i == count / 2 && foot.Y == 0;
                var place = foot + new Vector3(size.X / 2, isDoor ? 1.05f : size.Y * 0.56f, (i + 0.5f - count / 2f) * 1.9f);
                house.Box(new Vector3(0.14f, isDoor ? 2.1f : 1.05f, isDoor ? 1 : 0.8f), 0, Poses.At(place));
            }
            house.Box(new Vector3(0.8f, 1, 0.14f), 0, Poses.At(foot + new Vector3(0, size.Y * 0.56f, -size.Z / 2)));
        }
    }
}
