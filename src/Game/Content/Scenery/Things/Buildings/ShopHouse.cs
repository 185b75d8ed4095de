/*
 * Makes a house for a closed street in layers: a solid ground floor, a ledge, storeys of wall
 * above, then a roof and a shop front. Build picks a front with matching colours and calls AddRoof
 * with the height of the walls, which calls AddTerrace if the roof is flat; AddShop then dresses
 * the +X side. They share the builders in work, where a shape takes the Paint set last, so each
 * sets its own colours first. Walls, ledge and roofs keep to Width along Z, or they would run into
 * the next house.
 */
namespace Brackenride;

/// <summary>A house of three to six storeys with a shop below. In a street they stand wall to wall, and no two have the same roof, front and trade.</summary>
static class ShopHouse
{
    /// <summary>From one to the next.</summary>
    public const float Width = 11;

    /// <summary>
    /// Shop is the height of the ground floor, so the upper storeys start there.
    /// </summary>
    const float Depth = 10, Shop = 3.7f, Storey = 3.1f;

    /// <summary>
    /// Drawn as whole rows, so that walls and window width suit the material. BrickHouse has two
    /// rows with different colours and so two chances.
    /// </summary>
    static readonly (SceneryStuff Front, int[] Walls, float Window)[] _fronts =
    [
        (SceneryStuff.BrickHouse, [0xD08A66, 0xB87258, 0xDCB288, 0xA86E64], 1.9f), (SceneryStuff.TownHouse, [0xF2DCA8, 0xE8B890, 0xC4D0B8, 0xE0C8C4], 2.7f),
        (SceneryStuff.Office, [0xF0E4D0, 0xD8CCBC, 0xC8D4D0], 2.2f), (SceneryStuff.BrickHouse, [0xF0E2C8, 0xC8B8A0, 0xE8C8A0], 1.9f),
    ];

    static readonly int[] _trades = [0x2E6E70, 0xB8563E, 0xD89A3A, 0x4E6A3E, 0x6A4A68, 0x34506E];

    public static void Build(Workbenches work, Dice dice)
    {
        const float cellar = 3;
        var (front, walls, window) = dice.Pick(_fronts);
        var (plain, house) = (work.Plain, work[front]);
        var wall = new Paint(dice.Pick(walls), 0.9f);
        // Two to five whole storeys above the shop, which makes the walls 6.2 to 15.5 high.
        var height = Storey * (int)dice.Next(2, 5.99f);
        house.Paint = wall;
        house.AddWalls(Vector3.UnitY * Shop, new Vector3(Depth, height, Width), window, Storey);
        plain.Paint = wall.Shaded(0.86f);
        // Reaches from 3 below the ground to 3.7 above it, where the storeys begin.
        plain.Box(new Vector3(Depth, Shop + cellar, Width), 0, Poses.At(new Vector3(0, (Shop - cellar) / 2, 0)));
        plain.Paint = new Paint(0xF2EADA, 0.8f);
        // It stands out by 0.25 at front and back but not at the sides, where the neighbours are.
        plain.Box(new Vector3(Depth + 0.5f, 0.28f, Width), 0, Poses.At(Vector3.UnitY * Shop));
        AddRoof(work, Shop + height, wall, dice);
        AddShop(work, dice);
    }

    static void AddShop(Workbenches work, Dice dice)
    {
        const float front = Depth / 2;
        var (plain, glass) = (work.Plain, work[SceneryStuff.GlassFront]);
        // One colour for the sign, the sill, the awning and the round sign, so that they belong to
        // one shop.
        var trade = dice.Pick(_trades);
        glass.Paint = new Paint(0xE8F0F0);
        // A glass box sunk into the ground floor: from x = 4.15 to 5.15, it shows 0.15 before the
        // wall at 5. Its height is one storey of 2.35, so there is a single row of panes.
        glass.AddWalls(new Vector3(front - 0.35f, 0.45f, 0), new Vector3(1, 2.35f, Width - 3.4f), window: 1.9f, storey: 2.35f);
        plain.Paint = new Paint(trade, 0.6f);
        // Its upper edge is at 3.56, just where the ledge begins.
        plain.Box(new Vector3(0.3f, 0.72f, Width - 0.9f), 0, Poses.At(new Vector3(front + 0.06f, 3.2f, 0)));
        plain.Box(new Vector3(0.4f, 0.45f, Width - 3), 0, Poses.At(new Vector3(front, 0.22f, 0)));
        plain.Paint = new Paint(0x4A3A30, 0.7f);
        plain.Box(new Vector3(0.2f, 2.4f, 1.1f), 0, Poses.At(new Vector3(front, 1.2f, Width / 2 - 0.9f)));
        if (!work.IsFine) return;
        // A name that nobody can read from so far away.
        plain.Paint = new Paint(0xFFF0D0, 0.5f, glow: 0.16f);
        // Five to eight bars of uneven width stand for letters, and z moves on by the bar and a
        // gap. The gap is wider when four are left, so the last three form a word of their own:
        // six letters become three and three.
        for (var (z, left) = (dice.Next(1.4f, 2.6f), (int)dice.Next(5, 8.99f)); left > 0; left--)
        {
            var letter = dice.Next(0.16f, 0.34f);
            plain.Box(new Vector3(0.06f, 0.34f, letter), 0, Poses.At(new Vector3(front + 0.22f, 3.2f, z - letter / 2)));
            z -= letter + (left == 4 ? 0.34f : 0.1f);
        }
        if (dice.Next() < 0.7f) plain.AddAwning(new Vector3(front + 0.1f, 2.86f, -0.6f), 1.5f, 0.5f, Width - 3.2f, trade);
        // It hangs over the pavement.
        plain.Paint = new Paint(trade, 0.5f);
        // Turned about X, so that the disc's faces look along the street. Its upper edge is at
        // 5.02, right below the arm at 5.05.
        plain.Lathe([new(0, -0.06f), new(0.42f, -0.06f), new(0.42f, 0.06f), new(0, 0.06f)],
            Poses.At(new Vector3(front + 0.8f, 4.6f, -Width / 2 + 0.8f), new Vector3(90, 0, 0)), 12);
        plain.Beam(new Vector3(front, 5.05f, -Width / 2 + 0.8f), new Vector3(front + 1, 5.05f, -Width / 2 + 0.8f), 0.05f, 0.05f, Vector3.UnitZ, 0, splits: 1);
    }

    /// <summary>
    /// Takes the height where the walls end, and their paint for the gables. Draws of 2, 3 and 4
    /// all fall to default, so flat roofs have three of the five choices.
    /// </summary>
    static void AddRoof(Workbenches work, float eaves, Paint wall, Dice dice)
    {
        var (plain, tiles) = (work.Plain, work[SceneryStuff.RoofTiles]);
        switch ((int)dice.Next(0, 4.99f))
        {
            case 0:
                // Steep slopes of slate with windows in them, and a flat top.
                plain.Paint = new Paint(dice.Pick([0x5A6672, 0x6A5C64, 0x4E6A66]), 0.7f);
                // Narrows from 5.2 on either side of the middle to 4, over a height of 2.9.
                plain.Extrude([new(-Depth / 2 - 0.2f, 0), new(Depth / 2 + 0.2f, 0), new(Depth / 2 - 1, 2.9f), new(1 - Depth / 2, 2.9f)],
                    Width, 0, Poses.At(Vector3.UnitY * eaves), 20);
                // The dormers reach from x = 3.6 to 5, so their backs are hidden in the slope. The
                // panes sit just before their faces.
                foreach (var z in (ReadOnlySpan<float>)[-3.4f, 0, 3.4f])
                {
                    plain.Paint = new Paint(0xF2EADA, 0.7f);
                    plain.Box(new Vector3(1.4f, 1.7f, 1.3f), 0, Poses.At(new Vector3(Depth / 2 - 0.7f, eaves + 1.05f, z)));
                    plain.Paint = new Paint(0x3C4E5C, 0.2f);
                    plain.Box(new Vector3(0.06f, 1.15f, 0.8f), 0, Poses.At(new Vector3(Depth / 2 + 0.02f, eaves + 1.05f, z)));
                }
                break;
            case 1:
                tiles.Paint = new Paint(dice.Pick([0xC8623E, 0xA85A44, 0x8A6A5A]));
                // The gables are masonry and not tiles, so they are gathered in a builder with the
                // wall's paint and then added to plain.
                var gables = new MeshBuilder { Paint = wall };
                tiles.AddRoof(gables, Vector3.UnitY * eaves, new Vector3(Depth, 3.4f, Width), over: 0.2f);
                plain.Add(gables);
                plain.Paint = new Paint(0x9A5A44, 0.9f);
                plain.Box(new Vector3(0.8f, 2.4f, 1.4f), 0, Poses.At(new Vector3(-1.5f, eaves + 3.2f, Width / 2 - 1.6f)));
                break;
            default:
                plain.Paint = new Paint(0xE6DCCA, 0.9f);
                plain.Box(new Vector3(Depth + 0.4f, 0.9f, Width), 0, Poses.At(Vector3.UnitY * (eaves + 0.3f)));
                // The slab's middle is at 0.3 and half its thickness is 0.45, so 0.75 is its upper
                // face, on which the terrace stands.
                AddTerrace(work, eaves + 0.75f, dice);
                break;
        }
    }

    /// <summary>What one finds on a flat roof: a garden, a tank for water, or a board that the whole town sees.</summary>
    static void AddTerrace(Workbenches work, float floor, Dice dice)
    {
        var plain = work.Plain;
        switch ((int)dice.Next(0, 2.99f))
        {
            case 0:
                // The trees stand at z = -3.2, 0 and 3.2, the middle one in another green. Their x
                // of 1 or more keeps the trunks clear of the pergola, which ends at -0.5.
                for (var i = 0; i < 3; i++)
                    work.Plant(TreeKind.Leafy, i == 1 ? 0x9CB84C : 0x7CA648, new Vector3(dice.Next(1, 3.6f), floor, (i - 1) * 3.2f),
                        dice.Next(1.8f, 3), dice, density: 0.2f);
                plain.Paint = new Paint(0xC89A62, 0.8f);
                plain.Box(new Vector3(3, 0.1f, 4), 0, Poses.At(new Vector3(-2, floor + 2.5f, 0)));
                foreach (var z in (ReadOnlySpan<float>)[-1.9f, 1.9f])
                    plain.Box(new Vector3(0.12f, 2.5f, 0.12f), 0, Poses.At(new Vector3(-0.6f, floor + 1.25f, z)));
                break;
            case 1:
                plain.Paint = new Paint(0x9A6A48, 0.9f);
                // The profile goes from the bottom up the side at radius 1.4, then out to 1.5 for
                // the rim of a pointed lid. It already holds the floor's height, so the pose has 0
                // for Y.
                plain.Lathe([new(0, floor + 1.6f), new(1.4f, floor + 1.6f), new(1.4f, floor + 4.2f), new(1.5f, floor + 4.2f), new(0, floor + 5.2f)],
                    Poses.At(new Vector3(0.5f, 0, -2)), 12, 30);
                plain.Paint = new Paint(0x4A4A50, 0.7f);
                // The legs stand 0.9 from the tank's middle both ways and end at 1.7, which is 0.1
                // inside its bottom.
                foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-0.4f, -2.9f), (1.4f, -2.9f), (-0.4f, -1.1f), (1.4f, -1.1f)])
                    plain.Box(new Vector3(0.14f, 1.8f, 0.14f), 0, Poses.At(new Vector3(x, floor + 0.8f, z)));
                break;
            default:
                var board = new Paint(dice.Pick(_trades), 0.5f, glow: 0.06f);
                plain.Paint = new Paint(0x4A4E54, 0.6f);
                foreach (var z in (ReadOnlySpan<float>)[-2.6f, 0, 2.6f])
                    plain.Box(new Vector3(0.16f, 4.4f, 0.16f), 0, Poses.At(new Vector3(3, floor + 2.1f, z)));
                plain.Paint = board;
                plain.Box(new Vector3(0.2f, 3, 7.4f), 0, Poses.At(new Vector3(3.2f, floor + 3, 0)));
                plain.Paint = new Paint(0xFFE6B0, 0.5f, glow: 0.2f);
                plain.Lathe([new(0, -0.05f), new(1, -0.05f), new(1, 0.05f), new(0, 0.05f)],
                    Poses.At(new Vector3(3.34f, floor + 3, 2.1f), new Vector3(0, 0, 90)), 16);
                // Bars for lines of writing. Taking half the length from 0.6 lets them all begin
                // at z = 0.6, beside the disc; the longest ends at -3.6, just within the board's
                // edge at -3.7.
                foreach (var (y, length) in (ReadOnlySpan<(float, float)>)[(3.7f, 4.2f), (2.9f, 3.4f), (2.2f, 2.2f)])
                    plain.Box(new Vector3(0.08f, 0.42f, length), 0, Poses.At(new Vector3(3.34f, floor + y, 0.6f - length / 2)));
                break;
        }
    }
}
