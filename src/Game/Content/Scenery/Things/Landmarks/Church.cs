/*
 * Joins a square tower at the origin to a nave on its +z side, with walls, spire, clock and
 * windows in the plain mesh and the nave's slopes in the roof tiles' mesh. Each paint holds until
 * the next, so the order of the steps decides the colours.
 */
namespace Brackenride;

/// <summary>A church whose spire stands above all roofs.</summary>
static class Church
{
    public static void Build(Workbenches work, Dice dice)
    {
        const float half = 3.4f, tower = 21, nave = 9, length = 18, cellar = 4;
        var (walls, tiles) = (work.Plain, work[SceneryStuff.RoofTiles]);
        walls.Paint = new Paint(0xEFE2C8, 0.95f);
        walls.Box(new Vector3(half * 2, tower + cellar, half * 2), 0, Poses.At(new Vector3(0, (tower - cellar) / 2, 0)));
        walls.Box(new Vector3(9, nave + cellar, length), 0, Poses.At(new Vector3(0, (nave - cellar) / 2, half + length / 2)));
        tiles.Paint = new Paint(0xB4583C);
        var mark = tiles.Count;
        // The gables go into the walls' mesh with the paint it has now, so this must come before
        // the copper is set.
        tiles.AddRoof(walls, new Vector3(0, nave, half + length / 2), new Vector3(9, 6, length), over: 0.5f);
        walls.Paint = new Paint(0x5E9A88, 0.5f);
        // Copper has turned green.
        var spire = Poses.At(Vector3.UnitY * tower, new Vector3(0, 45, 0));
        // Four points make a pyramid, and the turn by 45 degrees brings its sides in line with the
        // tower's.
        walls.Lathe([new(half * 1.55f, 0), new(half * 0.9f, 2.2f), new(half * 0.62f, 5), new(0, 17)], spire, 4, 20);
        walls.Paint = new Paint(0xF2C24A, 0.3f, metal: 0.6f);
        walls.Sphere(Vector3.UnitY * (tower + 17), new Vector3(0.35f), 8, 6);
        walls.Box(new Vector3(0.12f, 1.8f, 0.12f), 0, Poses.At(Vector3.UnitY * (tower + 18)));
        walls.Rod(new Vector3(half, 16.2f, 0), new Vector3(half + 0.15f, 16.2f, 0), 1.25f, 16);
        walls.Paint = new Paint(0x34302C, 0.8f);
        // The dial ends at x = 3.55 and the hands reach from there to 3.65, so they lie on it.
        walls.Box(new Vector3(0.1f, 1, 0.12f), 0, Poses.At(new Vector3(half + 0.2f, 16.6f, 0)));
        walls.Box(new Vector3(0.1f, 0.12f, 0.8f), 0, Poses.At(new Vector3(half + 0.2f, 16.2f, 0.35f)));
        foreach (var z in (ReadOnlySpan<float>)[-1, 1]) walls.Box(new Vector3(0.2f, 2.6f, 0.9f), 0, Poses.At(new Vector3(half, 19, z)));
        // Each box runs right through the nave: 9.1 against 9 leaves 0.05 of window showing on
        // either side.
        for (var i = 0; i < 5; i++) walls.Box(new Vector3(9.1f, 4.2f, 1), 0, Poses.At(new Vector3(0, 5, half + 2.4f + i * 3.3f)));
    }
}
