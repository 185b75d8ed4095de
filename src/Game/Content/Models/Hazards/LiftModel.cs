namespace Brackenride;

/// <summary>
/// Models what decks that move run on: masts for those that go up and down, a rail for those that go to and fro.
/// All of it stands behind the track, where it hides no rider.
/// </summary>
static class LiftModel
{
    /// <summary>Metres from the middle of the deck to the rails behind it.</summary>
    const float Behind = -1.5f;

    /// <summary>Below the lower end: posts end in the ground, however deep that is.</summary>
    const float Foot = 14;

    /// <summary>Above the highest deck, so that nobody jumps against the beam.</summary>
    const float Head = 3.4f;

    const float Gauge = 0.28f;

    static readonly Paint _blue = new(0x2F6FB3, 0.45f), _white = new(0xEDEFF2, 0.45f),
        _steel = new(0x8C96A3, 0.4f, 0.6f), _yellow = new(0xF7B32B, 0.45f), _dark = new(0x2A2A2E, 0.5f);

    /// <param name="rise">Of the deck, from the origin; less than nothing when it goes down.</param>
    public static Mesh BuildMast(float length, float rise)
    {
        var mesh = new MeshBuilder();
        var (low, high) = (Math.Min(rise, 0) - Foot, Math.Max(rise, 0) + Head);
        var apart = length * 0.36f;
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            foreach (var rail in (ReadOnlySpan<float>)[-1, 1])
            {
                mesh.Paint = _blue;
                var z = side * apart + rail * Gauge;
                mesh.Beam(new Vector3(Behind, low, z), new Vector3(Behind, high, z), 0.12f, 0.12f, Vector3.UnitX);
            }
            mesh.Paint = _steel;
            var flip = 1;
            for (var y = low; y < high - 2 * Gauge; y += 2 * Gauge, flip = -flip)
                mesh.Beam(new Vector3(Behind, y, side * apart - flip * Gauge),
                    new Vector3(Behind, y + 2 * Gauge, side * apart + flip * Gauge), 0.05f, 0.05f, Vector3.UnitX);
            AddPulley(mesh, new Vector3(Behind + 0.16f, high + 0.2f, side * apart));
        }
        mesh.Paint = _blue;
        mesh.Beam(new Vector3(Behind, high, -apart - 0.6f), new Vector3(Behind, high, apart + 0.6f), 0.2f, 0.24f, Vector3.UnitX);
        mesh.Paint = _white;
        for (var z = -apart; z <= apart; z += 0.8f) mesh.Box(new Vector3(0.03f, 0.14f, 0.4f), 0.005f, Poses.At(new Vector3(Behind + 0.13f, high, z)));
        return mesh.ToMesh("Lift mast");
    }

    /// <param name="travel">Metres that the deck goes ahead and back.</param>
    public static Mesh BuildRail(float length, float travel)
    {
        const float below = -0.45f;
        var mesh = new MeshBuilder();
        var (from, to) = (-length / 2 + 0.4f, travel + length / 2 - 0.4f);
        mesh.Paint = _blue;
        mesh.Beam(new Vector3(Behind, below, from), new Vector3(Behind, below, to), 0.22f, 0.26f, Vector3.UnitY);
        mesh.Paint = _steel;
        mesh.Beam(new Vector3(Behind, below + 0.17f, from), new Vector3(Behind, below + 0.17f, to), 0.08f, 0.06f, Vector3.UnitY);
        var posts = Math.Max(2, (int)((to - from) / 7) + 1);
        for (var i = 0; i < posts; i++)
        {
            var z = from + 0.3f + (to - from - 0.6f) * i / (posts - 1);
            mesh.Paint = _blue;
            mesh.Beam(new Vector3(Behind, -Foot, z), new Vector3(Behind, below, z), 0.24f, 0.24f, Vector3.UnitX);
            mesh.Paint = _white;
            mesh.Box(new Vector3(0.3f, 0.25f, 0.3f), 0.01f, Poses.At(new Vector3(Behind, below - 0.5f, z)));
        }
        foreach (var end in (ReadOnlySpan<float>)[from, to])
        {
            mesh.Paint = _yellow;
            mesh.Box(new Vector3(0.3f, 0.5f, 0.16f), 0.02f, Poses.At(new Vector3(Behind, below + 0.25f, end)));
        }
        return mesh.ToMesh("Ferry rail");
    }

    /// <summary>Arms below the deck with rollers at their ends.</summary>
    public static Mesh BuildCarriage(float length)
    {
        const float below = -0.24f;
        var mesh = new MeshBuilder();
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var z = side * length * 0.36f;
            mesh.Paint = _yellow;
            mesh.Beam(new Vector3(Behind + 0.1f, below, z), new Vector3(0.7f, below, z), 0.14f, 0.16f, Vector3.UnitY);
            mesh.Box(new Vector3(0.16f, 0.5f, 0.5f), 0.02f, Poses.At(new Vector3(Behind + 0.16f, below + 0.05f, z)));
            mesh.Paint = _dark;
            foreach (var roller in (ReadOnlySpan<float>)[-0.15f, 0.2f])
                mesh.Rod(new Vector3(Behind + 0.05f, below + roller, z), new Vector3(Behind + 0.3f, below + roller, z), 0.07f, 12);
        }
        return mesh.ToMesh("Carriage");
    }

    static void AddPulley(MeshBuilder mesh, Vector3 place)
    {
        mesh.Paint = _yellow;
        mesh.Rod(place - Vector3.UnitX * 0.05f, place + Vector3.UnitX * 0.05f, 0.34f, 20);
        mesh.Paint = _dark;
        mesh.Rod(place - Vector3.UnitX * 0.09f, place + Vector3.UnitX * 0.09f, 0.09f, 12);
    }
}
