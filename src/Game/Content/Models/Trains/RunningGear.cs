/*
 * Adds to a car's mesh what lies under its floor: frame beams, a coupling bar, buffers and two
 * bogies. Callers give only the car's length, build their body up from FloorHeight and run it from
 * z = 0 to -length, as here. Bogies keep a fixed distance from the ends, so a longer car only gets
 * a wider space between them. Paint is changed on the way and not restored, so callers set their
 * own afterwards.
 */
namespace Brackenride;

/// <summary>What all cars of goods trains have below their floor. Rails lie on the origin's height.</summary>
static class RunningGear
{
    public const float Gauge = 1.4f, RailSize = 0.14f, FloorHeight = 1.1f;

    /// <summary>
    /// The axle lies one wheel radius above the rail: 0.14 + 0.42 = 0.56. The flange, 3 cm larger,
    /// then reaches up to 1.01 and stays below the floor at 1.1.
    /// </summary>
    const float WheelRadius = 0.42f, AxleHeight = RailSize + WheelRadius, AxleAside = 0.85f;

    static readonly Paint _frame = new(0x3A3D44, 0.6f, 0.3f), _steel = new(0x8C96A3, 0.35f, 0.7f),
        _dark = new(0x26272B, 0.7f), _wheel = new(0x6B6259, 0.6f, 0.2f);

    /// <summary>Frame, bogies and couplings, which reach exactly from the car's front end to the next car.</summary>
    public static void AddRunningGear(this MeshBuilder mesh, float length)
    {
        mesh.Paint = _frame;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Box(new Vector3(0.12f, 0.26f, length - 0.7f), 0.02f, Poses.At(new Vector3(side * 0.95f, FloorHeight - 0.13f, -length / 2)));
        mesh.Box(new Vector3(0.4f, 0.2f, length - 0.7f), 0.02f, Poses.At(new Vector3(0, FloorHeight - 0.14f, -length / 2)));
        foreach (var end in (ReadOnlySpan<float>)[-0.4f, 0.4f - length])
            mesh.Box(new Vector3(2.1f, 0.34f, 0.12f), 0.02f, Poses.At(new Vector3(0, FloorHeight - 0.13f, end)));
        mesh.Paint = _dark;
        // The bar has the full length and so meets that of the next car, while the frame ends 0.35
        // before each end.
        mesh.Box(new Vector3(0.18f, 0.16f, length), 0.03f, Poses.At(new Vector3(0, FloorHeight - 0.22f, -length / 2)));
        mesh.Paint = _steel;
        foreach (var side in (ReadOnlySpan<float>)[-0.75f, 0.75f])
            foreach (var (end, out01) in (ReadOnlySpan<(float, float)>)[(-0.36f, 0.28f), (0.36f - length, -0.28f)])
            {
                mesh.Rod(new Vector3(side, FloorHeight - 0.1f, end), new Vector3(side, FloorHeight - 0.1f, end + out01), 0.06f, 8);
                // The plate ends at -0.36 + 0.33 = -0.03, so those of two coupled cars stay about
                // 6 cm apart.
                mesh.Rod(new Vector3(side, FloorHeight - 0.1f, end + out01), new Vector3(side, FloorHeight - 0.1f, end + out01 * 1.18f), 0.17f, 12);
            }
        AddBogie(mesh, -1.75f);
        // The frames reach 1.25 to both sides of their middle, so in a car shorter than 6 m the
        // two would run into each other.
        AddBogie(mesh, 1.75f - length);
    }

    static void AddBogie(MeshBuilder mesh, float along)
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            mesh.Paint = _frame;
            // Symmetric about 0, so the same outline fits both bogies and both sides. Its heights
            // count from the axle.
            mesh.Extrude([new(-1.25f, 0.1f), new(-0.95f, -0.12f), new(-0.45f, -0.1f), new(-0.3f, -0.24f), new(0.3f, -0.24f),
                new(0.45f, -0.1f), new(0.95f, -0.12f), new(1.25f, 0.1f), new(0.5f, 0.24f), new(-0.5f, 0.24f)],
                0.1f, 0.015f, Poses.At(new Vector3(side * 1.0f, AxleHeight, along), new Vector3(0, -90, 0)));
            mesh.Paint = _steel;
            foreach (var coil in (ReadOnlySpan<float>)[-0.16f, 0.16f])
                mesh.Rod(new Vector3(side * 1.06f, AxleHeight - 0.16f, along + coil), new Vector3(side * 1.06f, AxleHeight + 0.2f, along + coil), 0.07f, 8);
        }
        foreach (var axle in (ReadOnlySpan<float>)[-AxleAside, AxleAside])
        {
            mesh.Paint = _dark;
            mesh.Rod(new Vector3(-1.08f, AxleHeight, along + axle), new Vector3(1.08f, AxleHeight, along + axle), 0.08f, 8);
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            {
                // Turns the lathe's axis outwards on either side, which puts the flange, at the
                // profile's lower end, on the inside.
                var pose = Poses.At(new Vector3(side * (Gauge / 2 + 0.02f), AxleHeight, along + axle), new Vector3(0, 0, -90 * side));
                mesh.Paint = _wheel;
                // Pairs of (radius, place on the axis). The profile starts and ends at radius 0,
                // which closes the wheel on both faces.
                mesh.Lathe([new(0, -0.03f), new(WheelRadius + 0.03f, -0.03f), new(WheelRadius + 0.03f, 0), new(WheelRadius, 0.02f), new(WheelRadius, 0.12f),
                    new(0.34f, 0.12f), new(0.3f, 0.06f), new(0.12f, 0.06f), new(0.1f, 0.12f), new(0, 0.12f)], pose, 20);
            }
        }
    }
}
