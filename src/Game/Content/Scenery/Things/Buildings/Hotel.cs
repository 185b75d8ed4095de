/*
 * Makes a hotel whose rooms stand on a wider base, with an optional wing, a roof slab and one of
 * three things on top. Build sets the height, and AddRoof gets the upper face of the slab as its
 * floor. Both write to the same plain builder and change its Paint, so a new Paint must be set
 * after AddRoof returns.
 */
namespace Brackenride;

/// <summary>A tall house with balconies that look out to sea.</summary>
static class Hotel
{
    static readonly int[] _walls = [0xFFF6E8, 0xF8DCC0, 0xD8ECEE, 0xFCE8A8, 0xF6C8B4, 0xE6F0DC];

    public static void Build(Workbenches work, Dice dice)
    {
        const float depth = 13, lobby = 4, cellar = 4, storey = 3.2f;
        var (plain, walls) = (work.Plain, work[SceneryStuff.Hotel]);
        // The cast leaves 3 to 11 whole storeys, so the walls are 9.6 to 35.2 high and no storey
        // is cut.
        var (height, width, wall) = ((int)dice.Next(3, 11.9f) * storey, dice.Next(15, 23), dice.Pick(_walls));
        walls.Paint = new Paint(wall, 0.9f);
        walls.AddWalls(Vector3.UnitY * lobby, new Vector3(depth, height, width), window: dice.Pick([2.8f, 3.6f, 4.6f]), storey);
        if (dice.Next() < 0.5f)
        {
            // A lower wing in front.
            var wing = new Vector3(5, storey * 2, width * 0.45f);
            walls.Paint = new Paint(dice.Pick(_walls), 0.9f);
            // The wing stands on the ground and reaches from x = 6 to 11. The house ends at 6.5,
            // so the two overlap and leave no gap.
            walls.AddWalls(new Vector3(depth / 2 + 2, 0, width * 0.26f), wing, window: 3, storey);
            plain.Paint = new Paint(0xF4EDE0, 0.9f);
            plain.Box(new Vector3(wing.X + 0.5f, 0.5f, wing.Z + 0.5f), 0, Poses.At(new Vector3(depth / 2 + 2, wing.Y, width * 0.26f)));
        }
        // Set again outside the branch, as a hotel without a wing has given plain no colour yet.
        plain.Paint = new Paint(0xF4EDE0, 0.9f);
        // Reaches from 4 below the ground to 4 above it, where the walls begin.
        plain.Box(new Vector3(depth + 1.4f, lobby + cellar, width + 0.6f), 0, Poses.At(new Vector3(0, (lobby - cellar) / 2, 0)));
        plain.Box(new Vector3(depth + 0.8f, 0.7f, width + 0.8f), 0, Poses.At(new Vector3(0, lobby + height + 0.3f, 0)));
        // The slab's middle is 0.3 above the walls and half its thickness is 0.35, so its upper
        // face is at 0.65.
        AddRoof(work, lobby + height + 0.65f, width, dice);
        plain.Paint = new Paint(0x4C6E84, 0.2f);
        plain.Box(new Vector3(0.2f, 2.5f, width - 2), 0, Poses.At(new Vector3(depth / 2 + 0.7f, 1.7f, 0)));
        plain.Paint = new Paint(dice.Pick([0xF06A4A, 0x2FA6B4, 0xF2B632]), 0.8f);
        // An awning over the glass: it falls by 0.7 while it reaches 2.1 out.
        plain.Beam(new Vector3(depth / 2 + 0.5f, 3.7f, 0), new Vector3(depth / 2 + 2.6f, 3, 0), 0.1f, width - 1, Vector3.UnitY, 0, splits: 1);
    }

    /// <summary>A bar in the wind, the house's name as a sun, or a dome.</summary>
    static void AddRoof(Workbenches work, float roof, float width, Dice dice)
    {
        var plain = work.Plain;
        switch ((int)dice.Next(0, 2.99f))
        {
            case 0:
                // Four flat cones in two colours, as parasols. With a width of 20 they stand at z
                // = -6, -2, 2 and 6.
                for (var i = 0; i < 4; i++)
                {
                    plain.Paint = new Paint(i % 2 == 0 ? 0xF2B64A : 0xFBF6EA, 0.9f);
                    plain.Lathe([new(0, roof + 2.2f), new(1.7f, roof + 2.2f), new(0, roof + 3)], Poses.At(new Vector3(4, 0, (i - 1.5f) * width / 5)), 8, 12);
                }
                break;
            case 1:
                plain.Paint = new Paint(0xFFC23A, 0.5f, glow: 0.2f);
                // The disc is made lying flat, then turned by 90 degrees so that the sun looks out
                // to the front.
                plain.Lathe([new(0, -0.2f), new(2.2f, -0.2f), new(2.2f, 0.2f), new(0, 0.2f)],
                    Poses.At(new Vector3(5.5f, roof + 2, 0), new Vector3(0, 0, 90)), 16);
                plain.Paint = new Paint(0xF06A4A, 0.5f, glow: 0.15f);
                plain.Box(new Vector3(0.5f, 0.6f, width * 0.6f), 0, Poses.At(new Vector3(5.6f, roof + 0.8f, 0)));
                break;
            default:
                plain.Paint = new Paint(0x4EA6A0, 0.5f);
                // Its middle lies at roof height, so the lower half is hidden and a dome remains.
                plain.Sphere(new Vector3(0, roof, -width * 0.25f), new Vector3(3.2f, 3.6f, 3.2f), 12, 8);
                plain.Box(new Vector3(5, 2.6f, 5), 0, Poses.At(new Vector3(-1, roof + 1.2f, width * 0.2f)));
                break;
        }
    }
}
