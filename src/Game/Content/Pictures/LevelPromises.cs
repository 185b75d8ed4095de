/*
 * Describes small scenes for the levels' cards: Of picks a rider's pose and, where needed, a
 * function that builds the things around him under a given object. Three cases differ: a null
 * promise, a promise without Build, and one whose Build does nothing, which thereby avoids the
 * ramp. The builders share AddDeck and AddWaves, and these and the single models all go through
 * Show, which makes the scene objects. Forward is +z. Poses and props are matched by hand, so
 * moving one usually means moving the other.
 */
namespace Brackenride;

/// <summary>
/// What waits for the rider in each level, as its card on the map shows it until there is a photo of his own.
/// Metres; the camera looks from the track's side at what lies before the right edge.
/// </summary>
static class LevelPromises
{
    /// <summary>
    /// Shared by decks, waves and the blinking frame. Legs stand at 0.7 or 0.75 from the middle,
    /// inside its half of 0.85.
    /// </summary>
    const float DeckWidth = 1.7f;

    /// <param name="Rider">Where his wheels are.</param>
    /// <param name="Turn">Degrees about the axes; less than 0 about the first lifts the front wheel.</param>
    /// <param name="Build">Without it he has come off a ramp.</param>
    public sealed record Promise(Vector3 Rider, Vector3 Turn, Action<SceneObject>? Build = null);

    /// <summary>Null where the country itself says enough.</summary>
    public static Promise? Of(int level) => level switch
    {
        0 => new(new(0, 2.7f, 0.2f), new(-30, 0, 0)),
        1 => new(new(0, 1.55f, -0.6f), new(-14, 0, 0), static place => AddWaves(place, height: 0.5f, length: 3.6f)),
        2 => new(new(0, 2.3f, -1.6f), new(-6, 0, 0), static place =>
        {
            AddDeck(place, 4, new(0, 1.5f, -5.2f), tilt: 8);
            // The first deck ends near z = -3.2 and this one begins near 0.4. The rider hangs in
            // the gap, and the slopes lead up to it and down from it.
            AddDeck(place, 4, new(0, 1.5f, 2.4f), tilt: -6);
        }),
        3 => new(new(0, 2, -1), new(-10, 0, 0), static place =>
        {
            // Decks of 1.1 every 2 m leave gaps of 0.9, and each lies 12 cm higher than the last.
            for (var i = 0; i < 5; i++) AddDeck(place, 1.1f, new(0, 1.3f + 0.12f * i, -5.4f + 2 * i));
        }),
        4 => new(new(0, 3.95f, -0.6f), new(-165, 0, 0)),
        6 => new(new(0, 1.6f, -1.1f), new(-38, 0, 0), static place =>
        {
            for (var i = 0; i < 6; i++) Show(place, CrateModel.Build(1.6f), LooseParts.Wood, new(0, -0.35f + 0.45f * i, -4.6f + 1.5f * i));
        }),
        7 => new(new(0, 1.55f, -0.9f), new(-15, 0, 0), static place =>
        {
            Show(place, SeeSawStandModel.Build(1.2f), LooseParts.Paint, new(0, 1.2f, -1.9f));
            // Rests on the stand at the same z, hence no legs. Its tilt of 15 is the rider's turn
            // of -15 with the sign reversed.
            AddDeck(place, 6, new(0, 1.28f, -1.9f), tilt: 15, hasLegs: false);
        }),
        8 or 301 => new(LoopModel.PlaceAt(4.6f, 42) + new Vector3(0, 0.3f, -4.2f), new(-42, 0, 0), static place =>
        {
            // Radius 4.6, the arc's angles and the offset (0, 0.3, -4.2) have to agree in both
            // parts. The rider's place uses the same radius and offset, and his turn of -42 the
            // angle given to PlaceAt.
            Show(place, LoopModel.BuildArc(4.6f, -20, 150, default), LooseParts.Paint, new(0, 0.3f, -4.2f));
            Show(place, LoopModel.BuildFrame(4.6f, -20, 150), LooseParts.Paint, new(0, 0.3f, -4.2f));
        }),
        10 => new(new(0, 1.8f, 0), new(-4, 0, 0), static place =>
        {
            for (var i = 0; i < 15; i++)
            {
                // Goes from 1 at the first board to 0 at the ninth, and the square makes the drop
                // steeper towards the start: board 0 hangs 2 m low, board 4 half a metre, and from
                // board 8 on the bridge is whole. Max works in floats here, so the division keeps
                // its fraction.
                var fallen = MathF.Max(0, 8 - i) / 8;
                Show(place, LooseDeckModel.BuildBoards(0.5f, DeckWidth), LooseParts.Wood, new(0.2f * MathF.Sin(i * 2.1f) * fallen, 1.8f - 2 * fallen * fallen,
                    -5.4f + 0.56f * i), new(70 * fallen * MathF.Sin(i * 1.7f + 1), 0, 50 * fallen * MathF.Cos(i * 2.3f)));
            }
            Show(place, BridgeCablesModel.Build(9), LooseParts.Paint, new(0, 1.8f, -5.8f));
        }),
        25 => new(new(0, 2.2f, -1.2f), default, static place =>
        {
            Show(place, LiftModel.BuildMast(4, 2.4f), LooseParts.Paint, new(0, 0, -1.2f));
            Show(place, LiftModel.BuildCarriage(4), LooseParts.Paint, new(0, 2.2f, -1.2f));
            // The carriage carries it, at the same place, so it needs no legs.
            AddDeck(place, 4, new(0, 2.2f, -1.2f), hasLegs: false);
        }),
        27 => new(new(0, 1.3f, -0.8f), new(-6, 0, 0), static place =>
        {
            AddDeck(place, 9, new(0, 1, -1.6f), tilt: 6);
            AddDeck(place, 12, new(-4.5f, 3.6f, -1.6f), tilt: -6);
        }),
        154 or 237 => new(new(0, 1.9f, -1.3f), new(-12, 0, 0), static place =>
        {
            Show(place, ContainerWagonModel.Build(1.9f, 0x2C6FA8), LooseParts.Paint, new(0, 0, 1.4f));
            // Fronts at 1.4 and 9.8 with a length of 8 leave 0.4 m between the wagons. Their roof
            // of 1.9 is also the height of the rider's wheels.
            Show(place, ContainerWagonModel.Build(1.9f, 0xC2452D), LooseParts.Paint, new(0, 0, 9.8f));
        }),
        157 => new(new(0, 2, -1.6f), new(-18, 0, 0), static place =>
        {
            ThemePhotos.AddRamp(place);
            Show(place, GallowsModel.Build(4), LooseParts.Paint, new(0, 3.9f, 0.9f));
            // Lowered by its own height, so that its top meets the point where the gallows was
            // placed.
            Show(place, BarrelModel.Build(), LooseParts.Paint, new(0, 3.9f - BarrelModel.Height, 0.9f));
            foreach (var z in (ReadOnlySpan<float>)[-0.6f, 0.3f, 1.2f]) Show(place, BarrelModel.Build(), LooseParts.Paint, new(0, 0, z));
        }),
        160 => new(new(0, 2.65f, -0.9f), new(14, 0, 0), static place => AddWaves(place, height: 0.95f, length: 3.4f)),
        223 => new(new(0, 2.5f, -2), new(-12, 0, 0), static place =>
        {
            AddDeck(place, 3, new(0, 1.6f, -5), tilt: 10);
            Show(place, BlinkFrameModel.Build(3, DeckWidth, isBehind: false), LooseParts.Paint, new(0, 1.6f, 0.6f));
            AddDeck(place, 3, new(0, 1.6f, 0.6f), hasLegs: false);
        }),
        227 => new(new(0, 2.75f, -0.5f), new(-22, 0, 0)),
        230 => new(new(0, 1.8f, -1.6f), new(-7, 0, 0), static place =>
        {
            AddDeck(place, 5, new(0, 1.7f, -1.6f), tilt: 7, hasLegs: false);
            var ropes = new MeshBuilder { Paint = new Paint(0x3A3D42, 0.5f) };
            foreach (var side in (ReadOnlySpan<float>)[-1, 1])
                foreach (var end in (ReadOnlySpan<float>)[-2.3f, 2.3f])
                    ropes.Rod(new(side * 0.8f, 1.7f + end * 0.12f, end - 1.6f), new(0, 5.4f, -1.6f), 0.025f, 6);
            Show(place, ropes.ToMesh("Ropes"), LooseParts.Paint);
        }),
        231 => new(new(0, 2.1f, -1.3f), new(-34, 0, 0), static place =>
        {
            for (var row = 0; row < 3; row++)
                for (var i = row; i < 6 - row; i++)
                    Show(place, CrateModel.Build(0.7f), LooseParts.Wood, new(0, 0.35f + 0.7f * row, -3 + 0.74f * i), new(0, 4 * MathF.Sin(i * 3 + row), 0));
        }),
        233 => new(new(0, 1.2f, 0), new(-20, 0, 0), static place =>
        {
            AddDeck(place, 12, new(0, 1.2f, -2));
            // Raised by its radius, it touches the deck, and at z = -4 it is behind the rider.
            Show(place, BoulderModel.Build(), LooseParts.Paint, new(0, 1.2f + BoulderModel.Radius, -4));
        }),
        300 => new(new(0, 2.7f, 0), new(-12, 38, 24)),
        302 => new(new(0, 3, -0.8f), new(-26, -12, -10), static _ => { }),
        _ => null,
    };

    /// <param name="tilt">Degrees by which its end lies higher than its beginning.</param>
    static void AddDeck(SceneObject place, float length, Vector3 at, float tilt = 0, bool hasLegs = true)
    {
        // Tilt counts upwards, while a turn about x counts downwards at the front, hence the
        // minus.
        Show(place, LooseDeckModel.BuildBoards(length, DeckWidth), LooseParts.Wood, at, new(-tilt, 0, 0));
        Show(place, LooseDeckModel.BuildFrame(length, DeckWidth), LooseParts.Paint, at, new(-tilt, 0, 0));
        if (!hasLegs) return;
        var legs = new MeshBuilder { Paint = new Paint(0xB98A55, 0.85f) };
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            foreach (var end in (ReadOnlySpan<float>)[-1, 1])
            {
                // The legs aren't turned with the deck, so the sine finds its height where they
                // stand, at 40% of the length from the middle. For length 4 and tilt 8 that is
                // 0.22 up in front and 0.22 down behind. 0.12 puts their tops under the boards.
                var top = at + new Vector3(side * 0.7f, -0.12f + end * length * 0.4f * MathF.Sin(tilt / Vectors.DegreesPerRadian), end * length * 0.4f);
                legs.Beam(top, top with { X = top.X + side * 0.15f, Y = -0.3f }, 0.13f, 0.13f, Vector3.UnitZ);
            }
        Show(place, legs.ToMesh("Legs"), LooseParts.Paint);
    }

    /// <summary>
    /// Lays boards along a cosine, each from one point of the curve to the next, so they follow its
    /// slope.
    /// </summary>
    static void AddWaves(SceneObject place, float height, float length)
    {
        const float spacing = 0.26f;
        var boards = new MeshBuilder();
        var legs = new MeshBuilder { Paint = new Paint(0xB98A55, 0.85f) };
        for (var i = 0; i < 44; i++)
        {
            Vector3 near = At(i), far = At(i + 1);
            var way = Vector3.Normalize(far - near);
            boards.Paint = new Paint(new Vector3(0.86f + 0.12f * MathF.Sin(i * 5.3f)), 0.85f);
            // Leaves 15 mm between boards. The cross product of way and x points up from the
            // board: for a level one, z by x gives y.
            boards.Box(new(DeckWidth, 0.06f, Vector3.Distance(near, far) - 0.015f), 0.008f,
                Poses.FromAxes((near + far) / 2, Vector3.UnitX, Vector3.Cross(way, Vector3.UnitX), way), uvOffset: new(i * 0.37f, 0), uvScale: 0.5f);
            // Legs stand under every seventh board only, from 0 to 42, and spread outwards towards
            // the foot.
            if (i % 7 > 0) continue;
            foreach (var side in (ReadOnlySpan<float>)[-0.75f, 0.75f])
                legs.Beam(near with { X = side }, new(side * 1.15f, -0.3f, near.Z), 0.13f, 0.13f, Vector3.UnitZ);
        }
        Show(place, boards.ToMesh("Waves"), LooseParts.Wood);
        Show(place, legs.ToMesh("Legs"), LooseParts.Paint);

        Vector3 At(int board)
        {
            var z = -7.2f + board * spacing;
            // A crest lies at z = -0.6, 1.05 + height high. With a height of 0.5 that is 1.55,
            // just where level 1 puts its rider, so these numbers belong together.
            return new(0, 1.05f + height * MathF.Cos((z + 0.6f) * MathF.Tau / length), z);
        }
    }

    /// <summary>
    /// Adds one mesh as a child of place; at and turn are relative to it, with turn in degrees.
    /// </summary>
    static void Show(SceneObject place, Mesh mesh, Material material, Vector3 at = default, Vector3 turn = default)
    {
        var part = new SceneObject(mesh.Name, place.Transform);
        part.Transform.SetLocalPose(at, Rotations.Euler(turn.X, turn.Y, turn.Z));
        // The mesh is handed to place by Own, not to the part that shows it.
        part.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material) = (place.Own(mesh), material));
    }
}
