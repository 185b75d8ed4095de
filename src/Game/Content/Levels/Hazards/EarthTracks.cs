namespace Brackenride;

/// <summary>Stretches without any boards, where one rides on the bare ground.</summary>
public static class EarthTracks
{
    const float HalfWidth = 11.5f, Spacing = 1, HalfPath = 2;

    /// <summary>The earth's foot lies so far below the track that the country around hides it. No hill rises further above it.</summary>
    const float Foot = 8;

    /// <summary>Where the boards begin again the earth falls away below them.</summary>
    const float BelowBoards = 5, FallBelowBoards = 1.2f;

    static readonly SharedAssets<string, Material> _materials = new();

    static Material Ground => _materials.Get("Ground", static () => new Material("Earth track")
    {
        Kind = SurfaceKind.Terrain, MainTexture = SceneryTextures.Grass, DirtTexture = SceneryTextures.Dirt, RockTexture = SceneryTextures.Rock,
    });

    /// <summary>Hills of earth, one behind the other, from this height to the same one. Where a level turns there is no room for them.</summary>
    /// <param name="height">Of the highest; they are of all sizes.</param>
    public static Course EarthHills(this Course course, float length = 50, int hills = 3, float height = 2.2f)
    {
        return course.Earth("Earth hills", length, HeightAt);

        float HeightAt(float aside, float along)
        {
            var share = along / length;
            var hill = Math.Min((int)(share * hills), hills - 1);
            var top = height * (0.6f + 0.4f * MathF.Abs(MathF.Cos(hill * 2.1f)));
            return top * (0.5f - 0.5f * MathF.Cos(share * hills * MathF.Tau)) + Bank(aside, along, HalfPath);
        }
    }

    /// <summary>Ground of any shape, from this height to the same one.</summary>
    /// <param name="heightAt">By metres beside the middle of the track, and along it.</param>
    /// <param name="bareAt">How little grows there, 0 to 1, besides the path itself.</param>
    /// <param name="hole">A box in the level: there is no ground inside of it.</param>
    internal static Course Earth(this Course course, string name, float length, Func<float, float, float> heightAt,
        Func<float, float, float>? bareAt = null, Func<Collider>? hole = null)
    {
        var from = course.Here;
        course.Leap(length, rise: 0);
        if (hole is null) course.Note<List<EarthHeap>>().Add(new EarthHeap(from.Z, from.Z + length, TopAt));
        return course.Put(name, from + new Vector3(-HalfWidth, -Foot, -BelowBoards), earth => earth.AddComponent<TerrainCreator>(t =>
        {
            var whole = length + 2 * BelowBoards;
            var (rows, columns) = ((int)(whole / Spacing) + 1, (int)(2 * HalfWidth / Spacing) + 1);
            t.TerrainParams = new TerrainCreator.TerrainDataParameters
            {
                Size = new Vector3(2 * HalfWidth, 2 * Foot, whole),
                HeightMap = Map(rows, columns, (row, column) => 0.5f + HeightAt(AsideOf(column), AlongOf(row)) / (2 * Foot)),
                TextureMap = Map(columns, rows,
                    (column, row) => new[] { Math.Max(PathAt(AsideOf(column), row), bareAt?.Invoke(AsideOf(column), AlongOf(row)) ?? 0), 0 }),
            };
            if (hole is not null) t.HoleParams.HoleColliders = [hole()];
            (t.LowTerrainParams.Material, t.LowTerrainParams.Tint) = (Ground, Colors.Rgb(Countries.Round(earth).Grass[0]));

            static float AsideOf(int column) => column * Spacing - HalfWidth;

            float AlongOf(int row) => whole * row / (rows - 1) - BelowBoards;
        }));

        float HeightAt(float aside, float along)
        {
            var nearest = Math.Clamp(along, 0, length);
            return heightAt(aside, nearest) - FallBelowBoards * MathF.Abs(along - nearest);
        }

        float? TopAt(float aside, float along) =>
            MathF.Abs(aside) < HalfWidth && !(bareAt?.Invoke(aside, along - from.Z) > 0) ? from.Y + HeightAt(aside, along - from.Z) : null;

        static float PathAt(float aside, int row)
        {
            var edge = HalfPath * 0.65f + Noise.Gradient(row * 0.23f, aside > 0 ? 3 : 8) * 0.7f;
            return Noise.SmoothStep(edge + 0.8f, edge - 0.4f, MathF.Abs(aside));
        }
    }

    /// <summary>Beyond the metres that are level to both sides of the middle, the earth falls away unevenly.</summary>
    internal static float Bank(float aside, float along, float level)
    {
        var beside = Math.Max(0, MathF.Abs(aside) - level);
        return 0.5f * Math.Min(1, beside / 3) * Noise.Fractal(aside * 0.21f, along * 0.21f, 3, seed: 41) - 0.32f * MathF.Pow(beside, 1.35f);
    }

    static T[][] Map<T>(int rows, int columns, Func<int, int, T> at) =>
        [.. Enumerable.Range(0, rows).Select(row => Enumerable.Range(0, columns).Select(column => at(row, column)).ToArray())];
}
