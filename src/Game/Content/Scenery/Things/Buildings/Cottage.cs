/*
 * Makes a cottage from solids in the plain builder: walls with gables, a roof, a chimney and
 * windows. The dice give its size and colours, and a shape takes the Paint set last, so paint must
 * come before shape.
 */
namespace Brackenride;

/// <summary>A small house with a steep roof, as they stand in villages.</summary>
static class Cottage
{
    /// <summary>Below the ground, for where it slopes.</summary>
    const float Cellar = 1;

    static readonly int[] _walls = [0xF3EBDC, 0xE9D9BE, 0xB98A5E, 0xF3EBDC], _roofs = [0xB9482F, 0xA63E2C, 0x8A5A40, 0xC25638];

    public static void Build(Workbenches work, Dice dice)
    {
        var houses = work.Plain;
        var size = new Vector3(dice.Next(4.5f, 6), dice.Next(2.8f, 4), dice.Next(6, 9));
        float half = size.X / 2, eaves = size.Y, ridge = size.Y + half * 0.95f;
        houses.Paint = new Paint(dice.Pick(_walls), 0.9f);
        houses.Extrude([new(-half, -Cellar), new(half, -Cellar), new(half, eaves), new(0, ridge), new(-half, eaves)], size.Z, 0, Matrix4x4.Identity);
        houses.Paint = new Paint(dice.Pick(_roofs), 0.85f);
        const float over = 0.5f, thick = 0.3f;
        // Going 0.5 out and 0.5 down keeps the underside close to the wall's top corner: with half
        // = 2.5 it passes about 0.02 below it.
        houses.Extrude([new(-half - over, eaves - over), new(0, ridge), new(half + over, eaves - over),
            new(half + over, eaves - over + thick), new(0, ridge + thick), new(-half - over, eaves - over + thick)],
            size.Z + 2 * over, 0, Matrix4x4.Identity);
        houses.Box(new Vector3(0.7f, 1.8f, 0.7f), 0, Poses.At(new Vector3(half * 0.4f, ridge, size.Z * 0.25f)));
        houses.Paint = new Paint(0x4A4038, 0.6f);
        // One box runs through the whole house and stands out 0.04 on both sides, so it makes two
        // windows. A house 6 long gets them at z = -1.4 and 0.8.
        for (var z = -size.Z / 2 + 1.6f; z < size.Z / 2 - 1; z += 2.2f)
            houses.Box(new Vector3(size.X + 0.08f, 1.2f, 0.9f), 0, Poses.At(new Vector3(0, eaves * 0.55f, z)));
    }
}
