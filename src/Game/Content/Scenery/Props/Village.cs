/*
 * Builds one mesh of up to nine houses, strung out loosely along Z beside a lake. Build chooses
 * the places and drops those too near the water, and AddHouse shapes each house about its own
 * origin before moving it there. Both draw from the same Dice, so an extra or missing draw changes
 * every house after it.
 */
namespace Brackenride;

/// <summary>A few houses at the far side of a lake.</summary>
static class Village
{
    /// <summary>Metres round the middle where no trees stand close.</summary>
    public const float Radius = 26;

    static readonly int[] _walls = [0xF3EBDC, 0xE9D9BE, 0xB98A5E, 0xF3EBDC], _roofs = [0xB9482F, 0xA63E2C, 0x8A5A40, 0xC25638];

    public static Mesh Build(Landscape land, Lake lake, int seed)
    {
        var dice = new Dice(seed + (int)lake.Center.Z);
        var houses = new MeshBuilder();
        for (var i = 0; i < 9; i++)
        {
            // The row steps by 26 / 4.4, about 5.9 metres, so i = 0 lies near -23.6 and i = 8 near
            // 23.6, each shifted by up to 1.5.
            var place = lake.Village + new Vector2(dice.Next(-0.6f, 0.5f) * Radius, (i - 4) * Radius / 4.4f + dice.Next(-1.5f, 1.5f));
            var ground = land.HeightAt(place.X, place.Y);
            if (ground < lake.Center.Y + 0.4f) continue;
            var size = new Vector3(dice.Next(4.5f, 6), dice.Next(2.8f, 4), dice.Next(6, 9));
            // Sunk by half a metre, so that sloping ground leaves less of a gap beneath. Houses 0,
            // 3 and 6 stand crosswise.
            AddHouse(houses, Poses.At(new Vector3(place.X, ground - 0.5f, place.Y), new Vector3(0, dice.Next(-35, 35) + (i % 3 == 0 ? 90 : 0), 0)), size, dice);
        }
        return houses.ToMesh("Village");
    }

    public static void AddHouse(MeshBuilder houses, Matrix4x4 pose, Vector3 size, Dice dice)
    {
        // Remembers where this house begins, so that the move at the end leaves earlier houses
        // where they are.
        var mark = houses.Count;
        float half = size.X / 2, eaves = size.Y, ridge = size.Y + half * 0.95f;
        houses.Paint = new Paint(dice.Pick(_walls), 0.9f);
        houses.Extrude([new(-half, 0), new(half, 0), new(half, eaves), new(0, ridge), new(-half, eaves)], size.Z, 0, Matrix4x4.Identity);
        houses.Paint = new Paint(dice.Pick(_roofs), 0.85f);
        const float over = 0.5f, thick = 0.3f;
        houses.Extrude([new(-half - over, eaves - over), new(0, ridge), new(half + over, eaves - over), new(half + over, eaves - over + thick), new(0, ridge + thick), new(-half - over, eaves - over + thick)],
            size.Z + 2 * over, 0, Matrix4x4.Identity);
        houses.Box(new Vector3(0.7f, 1.8f, 0.7f), 0, Poses.At(new Vector3(half * 0.4f, ridge, size.Z * 0.25f)));
        houses.Paint = new Paint(0x4A4038, 0.6f);
        // Each box is 0.08 wider than the house and so shows on both side walls. A house 6 long
        // gets two, at -1.4 and 0.8.
        for (var z = -size.Z / 2 + 1.6f; z < size.Z / 2 - 1; z += 2.2f)
            houses.Box(new Vector3(size.X + 0.08f, 1.2f, 0.9f), 0, Poses.At(new Vector3(0, eaves * 0.55f, z)));
        houses.Move(mark, pose);
    }
}
