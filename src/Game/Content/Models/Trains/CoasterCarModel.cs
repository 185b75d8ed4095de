/*
 * Builds one car of a coaster train as a single mesh, from the chassis up to the seats. Side
 * outlines are drawn as points of (along, height) and turned by -90 degrees about y, which lays
 * their first number on the car's z axis. The front is at z = 0 and the rest at negative z. Only
 * the nose differs between the first car and those behind it.
 */
namespace Brackenride;

/// <summary>Models an open car of a roller coaster with two rows of seats. Its front end lies on the origin, on the rails' foot.</summary>
static class CoasterCarModel
{
    /// <summary>
    /// Build doesn't read Gauge: its wheels begin 0.44 from the middle, close to half of 0.9, so a
    /// new gauge needs a new number there too.
    /// </summary>
    public const float Length = 2.6f, Gauge = 0.9f, RailSize = 0.14f;

    const float HalfWidth = 0.72f;

    static readonly Paint _cream = new(0xF4EBDC, 0.35f), _dark = new(0x2A2A2E, 0.5f), _steel = new(0x8C96A3, 0.3f, 0.7f);

    public static Mesh Build(int color, bool isFirst)
    {
        var mesh = new MeshBuilder();
        var paint = new Paint(color, 0.25f, 0.15f);
        // Holds the cars together, and measures their length.
        mesh.Paint = _dark;
        // As long as the car itself, so bars of cars placed Length apart meet end to end.
        mesh.Box(new Vector3(0.14f, 0.12f, Length), 0.02f, Poses.At(new Vector3(0, 0.36f, -Length / 2)));
        foreach (var axle in (ReadOnlySpan<float>)[-0.5f, 0.5f - Length])
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Paint = _dark;
                // The wheel's radius is added to RailSize for the axle's height, which sets its
                // lowest point on top of the rail.
                mesh.Rod(new Vector3(side * 0.44f, RailSize + 0.13f, axle), new Vector3(side * 0.6f, RailSize + 0.13f, axle), 0.13f, 12);
                mesh.Paint = _steel;
                mesh.Box(new Vector3(0.08f, 0.36f, 0.3f), 0.02f, Poses.At(new Vector3(side * 0.64f, 0.2f, axle)));
            }

        mesh.Paint = paint;
        // The first car's nose reaches 15 cm further forward. The others stay back and leave room
        // to the car in front.
        var nose = isFirst ? -0.05f : -0.2f;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Extrude([new(nose, 0.4f), new(nose - 0.05f, 0.62f), new(-0.5f, 0.95f), new(-0.8f, 0.78f), new(-1.2f, 0.74f),
                new(-1.55f, 0.95f), new(-1.9f, 0.78f), new(-2.3f, 0.8f), new(-2.48f, 1.1f), new(-2.52f, 0.4f)],
                0.08f, 0.02f, Poses.At(new Vector3(side * HalfWidth, 0, 0), new Vector3(0, -90, 0)));
        mesh.Box(new Vector3(2 * HalfWidth, 0.08f, 2.35f), 0.02f, Poses.At(new Vector3(0, 0.44f, -1.35f)));
        // The front panel fills the width between the sides. Its first three points repeat those
        // of the side outline, so a change of the nose's shape has to be made in both lists.
        mesh.Extrude([new(nose, 0.4f), new(nose - 0.05f, 0.62f), new(-0.5f, 0.95f), new(-0.56f, 0.9f), new(-0.4f, 0.4f)],
            2 * HalfWidth, 0.02f, Poses.At(default, new Vector3(0, -90, 0)));
        mesh.Paint = _cream;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Beam(new Vector3(side * (HalfWidth + 0.05f), 0.56f, -0.3f), new Vector3(side * (HalfWidth + 0.05f), 0.56f, -2.5f), 0.1f, 0.02f, Vector3.UnitY);

        foreach (var row in (ReadOnlySpan<float>)[-1.15f, -2.15f])
            foreach (var seat in (ReadOnlySpan<float>)[-0.34f, 0.34f])
            {
                mesh.Paint = _dark;
                // Cushion, backrest and safety bar are placed relative to row, so a row moves as a
                // whole when its number changes.
                mesh.Box(new Vector3(0.58f, 0.14f, 0.5f), 0.05f, Poses.At(new Vector3(seat, 0.58f, row + 0.08f)));
                mesh.Box(new Vector3(0.58f, 0.8f, 0.14f), 0.05f, Poses.At(new Vector3(seat, 0.95f, row - 0.22f), new Vector3(-10, 0, 0)));
                mesh.Paint = new Paint(0xF7B32B, 0.35f);
                mesh.Rod(new Vector3(seat - 0.2f, 0.85f, row + 0.3f), new Vector3(seat + 0.2f, 0.85f, row + 0.3f), 0.035f, 8);
                mesh.Rod(new Vector3(seat, 0.5f, row + 0.42f), new Vector3(seat, 0.85f, row + 0.3f), 0.03f, 8);
            }
        return mesh.ToMesh("Coaster car");
    }
}
