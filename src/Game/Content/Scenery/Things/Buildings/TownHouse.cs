/*
 * Makes a row house whose gable looks along +X: walls from the ground up, a cellar block, a tiled
 * roof, then beams, window, door and chimney. Whether it is timbered is drawn early, as that
 * decides the wall's material and colour and the beams on the gable. The roof is built at the
 * origin and then turned and lifted into place, tiles and gables in separate builders.
 */
namespace Brackenride;

/// <summary>A narrow old house with its gable to the street. In a row they stand wall to wall.</summary>
static class TownHouse
{
    /// <summary>From one to the next.</summary>
    public const float Width = 8;

    static readonly int[] _walls = [0xF0D9A8, 0xE8B48A, 0xF2E6D0, 0xD9A07A, 0xC9D2B4, 0xEBCF9A, 0xD8B0A0],
        _infills = [0xFBF4E4, 0xF6E8C8, 0xF2DCC0], _roofs = [0xC8623E, 0xB0543A, 0xBE6A48];

    public static void Build(Workbenches work, Dice dice)
    {
        const float depth = 9, cellar = 3;
        var wall = new Paint(dice.Pick(_walls), 0.9f);
        var isTimbered = dice.Next() < 0.45f;
        // A timbered house drops the colour drawn above and takes a pale one, so that the dark
        // beams stand out.
        if (isTimbered) wall = new Paint(dice.Pick(_infills), 0.9f);
        var (walls, plain, tiles) = (work[isTimbered ? SceneryStuff.TimberedHouse : SceneryStuff.TownHouse], work.Plain, work[SceneryStuff.RoofTiles]);
        // Two to four whole storeys of 3, so the walls are 6, 9 or 12 high.
        var (height, gable) = (3f * (int)dice.Next(2, 4.99f), dice.Next(3.6f, 5.2f));
        (walls.Paint, plain.Paint, tiles.Paint) = (wall, wall, new Paint(dice.Pick(_roofs)));
        walls.AddWalls(Vector3.Zero, new Vector3(depth, height, Width), window: Width / 3);
        // The extra 0.01 pushes the block slightly into the walls, so no slit shows at the ground.
        plain.Box(new Vector3(depth, cellar, Width), 0, Poses.At(new Vector3(0, -cellar / 2 + 0.01f, 0)));

        // Marks where this roof's tiles begin, as the builder may already hold other roofs that
        // must not move.
        var mark = tiles.Count;
        var gables = new MeshBuilder { Paint = wall };
        // Width and depth change places here because the roof is turned by 90 degrees afterwards.
        // Tiles and gables must get the same pose, or they would come apart.
        tiles.AddRoof(gables, Vector3.Zero, new Vector3(Width, gable, depth), over: 0.25f);
        plain.Add(gables, Poses.At(new Vector3(0, height, 0), new Vector3(0, 90, 0)));
        tiles.Move(mark, Poses.At(new Vector3(0, height, 0), new Vector3(0, 90, 0)));

        plain.Paint = new Paint(0x6A4430, 0.9f);
        // Two level beams, a post and two braces. With a width of 8 and a gable of 4, the share
        // (0.46, 0.03) lies 3.68 to the side and 0.12 above the walls.
        if (isTimbered)
            foreach (var (from, to) in (ReadOnlySpan<(Vector2, Vector2)>)[(new(-0.46f, 0.03f), new(0.46f, 0.03f)), (new(-0.26f, 0.42f), new(0.26f, 0.42f)),
                (new(0, 0.42f), new(0, 0.92f)), (new(-0.3f, 0.03f), new(-0.08f, 0.42f)), (new(0.3f, 0.03f), new(0.08f, 0.42f))])
                plain.Beam(At(from), At(to), 0.1f, 0.22f, Vector3.UnitX, 0, splits: 1);
        plain.Paint = new Paint(0x46566A, 0.4f);
        plain.Box(new Vector3(0.1f, 1.2f, 0.8f), 0, Poses.At(new Vector3(depth / 2, height + gable * 0.35f, 0)));
        plain.Paint = new Paint(0x6E4A32, 0.8f);
        // The walls have three bays of about 2.67, so 2.65 to either side puts the door near the
        // middle of an outer one.
        plain.Box(new Vector3(0.16f, 2.2f, 1.2f), 0, Poses.At(new Vector3(depth / 2, 1.1f, dice.Next(-1, 1) > 0 ? 2.65f : -2.65f)));
        plain.Paint = new Paint(0x9A5A44, 0.9f);
        plain.Box(new Vector3(0.8f, 2.4f, 0.8f), 0, Poses.At(new Vector3(-2, height + gable * 0.8f, dice.Next(1, 2))));
        // A coarse build leaves before the draw; a fine one goes on to the awning when the draw is
        // 0.5 or more.
        if (!work.IsFine || dice.Next() < 0.5f) return;
        // A shop below.
        plain.Paint = new Paint(dice.Pick([0xC8402F, 0x2E6E8A, 0x4E7A4A]), 0.9f);
        plain.Beam(new Vector3(depth / 2 - 0.1f, 2.9f, 0), new Vector3(depth / 2 + 1.1f, 2.3f, 0), 0.06f, Width * 0.7f, Vector3.UnitY, 0, splits: 1);

        // On the gable, in shares of its width and height.
        Vector3 At(Vector2 place) => new(depth / 2 + 0.02f, height + gable * place.Y, Width * place.X);
    }
}
