namespace Brackenride;

/// <summary>Shallow water across an earth track: who rides through it splashes and loses speed.</summary>
public static class Fords
{
    const float HalfWidth = 5.5f, Depth = 0.6f, WaterLine = -0.18f;

    /// <summary>From here on, as a share of the way from the middle to the edge, the bed rises to the banks.</summary>
    const float LevelBed = 0.4f;

    /// <summary>The share of its top speed that a bike keeps.</summary>
    const float KeptSpeed = 0.35f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Water =>
        _materials.Get("Water", static () => new Material("Ford") { Kind = SurfaceKind.Water, DetailTexture = SceneryTextures.Waves.Detail, Relief = 0.15f });

    /// <param name="length">With both banks; two thirds of it are wet.</param>
    public static Course Ford(this Course course, float length = 20)
    {
        var middle = course.Here + new Vector3(0, WaterLine, length / 2);
        course.Note<List<OtherGround>>().Add(new OtherGround(course.Here.Z, course.Here.Z + length, Nearest: 0, Farthest: HalfWidth));
        return course
            .Earth("Ford", length, (aside, along) => EarthTracks.Bank(aside, along, HalfWidth) - Depth * BedAt(aside, along),
                (aside, along) => Math.Min(1, 2 * BedAt(aside, along)))
            .Put("Ford water", middle, water => Build(water, length));

        // 0 on the banks, 1 where it is deepest.
        float BedAt(float aside, float along)
        {
            var shore = new Vector2(aside / HalfWidth, 2 * along / length - 1).Length();
            return Noise.SmoothStep(1, LevelBed, shore + 0.15f * Math.Min(1, MathF.Abs(aside) / 3) * Noise.Fractal(aside * 0.4f, along * 0.4f, 2, seed: 17));
        }
    }

    static void Build(SceneObject water, float length)
    {
        water.Tag = "water";
        water.AddTrigger(new Vector3(2 * HalfWidth, Depth, length), -Depth / 2);
        water.AddComponent<CustomGround>(static g => (g.OverrideWaterSlowDown, g.OverridedWaterSlowDownEffect) = (true, KeptSpeed));
        water.AddComponent<MeshRenderer>(r => (r.Mesh, r.Material, r.IsStatic) = (KeptAssets.Get($"Ford {length}", () => BuildSurface(length)), Water, true));
    }

    static Mesh BuildSurface(float length)
    {
        const float openness = 0.7f;
        var mesh = new MeshBuilder();
        mesh.Quad(new(-HalfWidth, 0, -length / 2), new(-HalfWidth, 0, length / 2), new(HalfWidth, 0, length / 2), new(HalfWidth, 0, -length / 2));
        mesh.Smooth(0);
        foreach (ref var corner in mesh.From(0)) corner.Color = corner.Color with { W = openness };
        return mesh.ToMesh("Ford");
    }
}
