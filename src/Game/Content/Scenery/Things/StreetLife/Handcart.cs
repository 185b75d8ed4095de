/*
 * Builds the cart from boards on one workbench and puts wheels and load on the plain one. The tray
 * lies along z, with the handles at +z. One throw decides between pumpkins and flowers for the
 * whole load, which is set out in four rows of three.
 */
namespace Brackenride;

/// <summary>What a market woman has pushed here: a cart with two wheels, full of pumpkins or flowers.</summary>
static class Handcart
{
    static readonly int[] _pumpkins = [0xE8812E, 0xF0A03A, 0xD86A2A], _flowers = [0xF2C64A, 0xE88A9A, 0xF4EEE0, 0x9A7AC8];

    public static void Build(Workbenches work, Dice dice)
    {
        const float floor = 0.56f, length = 1.5f, width = 0.86f;
        var (wood, plain) = (work[SceneryStuff.Boards], work.Plain);
        wood.Paint = new Paint(dice.Next() < 0.5f ? new Vector3(0.62f, 0.80f, 0.74f) : new Vector3(0.95f, 0.72f, 0.48f));
        wood.Box(new Vector3(width, 0.06f, length), 0, Poses.At(new Vector3(0, floor, 0)), uvScale: 0.6f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            // The sign of the turn follows the side, so both boards lean outwards.
            wood.Box(new Vector3(0.05f, 0.26f, length), 0,
                Poses.At(new Vector3(side * width / 2, floor + 0.12f, 0), new Vector3(0, 0, -12 * side)), uvScale: 0.6f);
            wood.Box(new Vector3(width, 0.26f, 0.05f), 0, Poses.At(new Vector3(0, floor + 0.12f, side * length / 2)), uvScale: 0.6f);
            wood.Beam(new Vector3(side * 0.3f, floor, length / 2 - 0.1f), new Vector3(side * 0.34f, floor + 0.2f, length / 2 + 0.75f),
                0.05f, 0.05f, Vector3.UnitX, 0, splits: 1);
            // A leg from the tray to the ground near the handles; the wheels stand on the other
            // side of the middle, so the cart rests level.
            wood.Beam(new Vector3(side * 0.3f, floor, length / 2 - 0.2f), new Vector3(side * 0.3f, 0, length / 2 - 0.1f),
                0.05f, 0.05f, Vector3.UnitX, 0, splits: 1);
            AddWheel(plain, new Vector3(side * (width / 2 + 0.12f), 0.42f, -0.25f));
        }
        var arePumpkins = dice.Next() < 0.5f;
        for (var i = 0; i < 12; i++)
        {
            // The remainder counts across the cart and the quotient along it: piece 7 is in the
            // middle of the third row, at z = 0.175 give or take 0.04. Odd pieces lie 0.05 higher.
            var place = new Vector3((i % 3 - 1) * 0.26f + dice.Next(-0.04f, 0.04f),
                floor + 0.17f + i % 2 * 0.05f, (i / 3 - 1.5f) * 0.35f + dice.Next(-0.04f, 0.04f));
            plain.Paint = new Paint(arePumpkins ? dice.Pick(_pumpkins) : 0x6E9040, 0.6f);
            plain.Sphere(place, new Vector3(0.17f, 0.13f, 0.17f), 7, 4);
            // Flowers have one colour to a row, and twelve pieces use exactly the four there are.
            // More rows need more colours, or the index runs off the array.
            plain.Paint = new Paint(arePumpkins ? 0x5E7A36 : _flowers[i / 3], 0.8f);
            if (arePumpkins) plain.Box(new Vector3(0.04f, 0.09f, 0.04f), 0, Poses.At(place + Vector3.UnitY * 0.15f));
            else plain.Sphere(place + Vector3.UnitY * 0.12f, new Vector3(0.12f, 0.07f, 0.12f), 6, 3);
        }
    }

    /// <summary>
    /// The hub has to be given as high as the radius, 0.42, for the wheel to touch the ground.
    /// </summary>
    static void AddWheel(MeshBuilder wheel, Vector3 hub)
    {
        const float radius = 0.42f;
        wheel.Paint = new Paint(0x6A4A34, 0.8f);
        wheel.Lathe([new(radius, -0.03f), new(radius, 0.03f), new(radius - 0.07f, 0.03f), new(radius - 0.07f, -0.03f), new(radius, -0.03f)],
            Poses.At(hub, new Vector3(0, 0, 90)), 14);
        // Each bar crosses the whole wheel, so four of them make eight spokes. They end at 0.37
        // from the hub, inside the rim that begins at 0.35.
        for (var i = 0; i < 4; i++) wheel.Box(new Vector3(0.03f, 2 * radius - 0.1f, 0.045f), 0, Poses.At(hub, new Vector3(45 * i, 0, 0)));
    }
}
