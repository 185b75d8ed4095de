/*
 * Adds a rectangular hole to a course, with earth shaped round it. Shaft notes where the ground
 * lies low and which strip is taken, then puts in the shaft and the pit, and last the earth. Build
 * returns a trigger box, which reaches the earth through the local variable hole. The rim, the
 * frame and HeightAt measure from the near edge and must agree on LowerBehind.
 */
namespace Brackenride;

/// <summary>Old mine shafts that open in an earth track, behind a rise that throws the bike over them. Who is too slow falls in and is lost.</summary>
public static class Shafts
{
    const int RunUp = 10, Landing = 14;
    const float HalfWidth = 3.5f, Depth = 4, BelowFloor = 0.6f, BelowEdge = 1;

    /// <summary>The far edge lies lower, so that nobody hits it who has nearly made it.</summary>
    const float LowerBehind = 0.4f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Rock => _materials.Get("Rock", static () => new Material("Shaft") { MainTexture = SceneryTextures.Rock });

    static Material Timber => _materials.Get("Timber", static () => new Material("Shaft frame") { MainTexture = TrackTextures.Beams });

    /// <param name="length">Of the hole, in whole metres.</param>
    /// <param name="rise">Of the ground before it.</param>
    public static Course Shaft(this Course course, int length = 4, float rise = 1.2f)
    {
        var edge = course.Here + new Vector3(0, rise, RunUp);
        // The shaft's floor falls with its rim, from 4 to 4.4 m below the near edge. The noted
        // ground, at 4.6 m, stays under both ends as long as BelowFloor is greater than
        // LowerBehind.
        course.Note<List<LowGround>>().Add(new LowGround(edge.Z, edge.Z + length, edge.Y - Depth - BelowFloor));
        course.Note<List<OtherGround>>().Add(new OtherGround(edge.Z, edge.Z + length, Nearest: 0, Farthest: HalfWidth));
        // Null until the shaft's callback has run. The earth is therefore handed a function, which
        // must not be called before that.
        Collider? hole = null;
        return course
            .Put("Shaft", edge, shaft => hole = Build(shaft, length))
            .Put("Pit", edge + new Vector3(0, -BelowEdge - LowerBehind, length / 2f), pit => Pits.Build(pit, 2 * HalfWidth, length))
            .Earth("Ground round the shaft", RunUp + length + Landing,
                (aside, along) => HeightAt(along) + EarthTracks.Bank(aside, along, HalfWidth), hole: () => hole!);

        // With the defaults the ground climbs as a parabola, 0.3 m at 5 and 1.2 at 10, so it is
        // steepest at the lip. It falls evenly to 0.8 at 14, then flattens out: 0.2 at 21 and 0 at
        // 28.
        float HeightAt(float along)
        {
            if (along <= RunUp) return rise * along * along / (RunUp * RunUp);
            if (along <= RunUp + length) return rise - LowerBehind * (along - RunUp) / length;
            var left = (RunUp + length + Landing - along) / Landing;
            return (rise - LowerBehind) * left * left;
        }
    }

    /// <summary>Returns the box in which there is no ground.</summary>
    static Collider Build(SceneObject shaft, float length)
    {
        // Length is the one input that changes this mesh, so it alone is in the key; anything else
        // that becomes variable must join it.
        var walls = KeptAssets.Get($"Shaft {length}", () => BuildWalls(length));
        shaft.Layer = Layers.Terrain;
        shaft.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (walls, Rock, true));
        shaft.AddComponent<MeshCollider>(c => c.Mesh = walls);
        // Drawn without a collider: wheels do not meet the timber.
        new SceneObject("Frame", shaft.Transform)
            .AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) =
                (KeptAssets.Get($"Shaft frame {length}", () => BuildFrame(length)), Timber, true));

        const float beyondCorners = 0.1f;
        var hole = new SceneObject("Hole", shaft.Transform) { Transform = { LocalPosition = new Vector3(0, 0, length / 2) } };
        // Centred on the edge's height, it reaches 4 m up and down, so the raised ground at the
        // rim lies within it. A 4 m shaft gets a box 7.2 wide and 4.2 long.
        return hole.AddComponent<BoxCollider>(c => (c.IsTrigger, c.Size) =
            (true, new Vector3(2 * (HalfWidth + beyondCorners), 2 * Depth, length + 2 * beyondCorners)));
    }

    /// <summary>Four walls that get darker down to the floor.</summary>
    static Mesh BuildWalls(float length)
    {
        const float repeat = 3;
        var mesh = new MeshBuilder();
        var down = new Vector3(0, -Depth, 0);
        // Corners in order round the hole; the loop's remainder joins the last to the first.
        Vector3[] rim = [new(-HalfWidth, 0, 0), new(-HalfWidth, -LowerBehind, length), new(HalfWidth, -LowerBehind, length), new(HalfWidth, 0, 0)];
        for (var i = 0; i < rim.Length; i++)
        {
            var (from, to) = (rim[i], rim[(i + 1) % rim.Length]);
            var width = Vector3.Distance(from, to) / repeat;
            mesh.Quad(from, to, to + down, from + down, default, new Vector2(width, 0), new Vector2(width, Depth / repeat), new Vector2(0, Depth / repeat));
        }
        mesh.Quad(rim[0] + down, rim[1] + down, rim[2] + down, rim[3] + down);
        mesh.Smooth(0);
        // Brightness follows height: 0.85 at the near rim, 0 at the floor.
        mesh.Tint(0, static place => new Vector3(0.85f * Noise.SmoothStep(-Depth, 0, place.Y)));
        return mesh.ToMesh("Shaft");
    }

    static Mesh BuildFrame(float length)
    {
        const float thickness = 0.3f, above = 0.03f, beyond = 0.35f;
        var mesh = new MeshBuilder { Paint = new Paint(0xB9A58A, 0.9f) };
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            mesh.Beam(At(side * HalfWidth, -beyond, 0), At(side * HalfWidth, length + beyond, -LowerBehind), thickness, thickness, Vector3.UnitX);
        mesh.Beam(At(-HalfWidth - beyond, 0, 0), At(HalfWidth + beyond, 0, 0), thickness, thickness, Vector3.UnitZ);
        mesh.Beam(At(-HalfWidth - beyond, length, -LowerBehind), At(HalfWidth + beyond, length, -LowerBehind), thickness, thickness, Vector3.UnitZ);
        return mesh.ToMesh("Shaft frame");

        // Takes the height of the edge and returns the beam's middle, 0.12 m lower, so that its
        // top stands 0.03 m proud.
        static Vector3 At(float aside, float along, float height) => new(aside, height + above - thickness / 2, along);
    }
}
