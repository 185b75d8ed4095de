namespace Brackenride;

/// <summary>Stretches without any boards, where one rides on the bare ground.</summary>
public static class EarthTracks
{
    const float HalfWidth = 11.5f, Spacing = 1, HalfPath = 2;

    /// <summary>The hills' foot lies so far below the track that the country around hides it.</summary>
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
        var from = course.Here;
        course.Leap(length, rise: 0);
        return course.Put("Earth hills", from + new Vector3(-HalfWidth, -Foot, -BelowBoards), earth => earth.AddComponent<TerrainCreator>(t =>
        {
            var whole = length + 2 * BelowBoards;
            var (rows, columns) = ((int)(whole / Spacing) + 1, (int)(2 * HalfWidth / Spacing) + 1);
            var size = new Vector3(2 * HalfWidth, Foot + height, whole);
            t.TerrainParams = new TerrainCreator.TerrainDataParameters
            {
                Size = size,
                HeightMap = Map(rows, columns, (row, column) => (Foot + HeightAt(column * Spacing - HalfWidth, whole * row / (rows - 1) - BelowBoards)) / size.Y),
                TextureMap = Map(columns, rows, (column, row) => CoverAt(column * Spacing - HalfWidth, row)),
            };
            (t.LowTerrainParams.Material, t.LowTerrainParams.Tint) = (Ground, Colors.Rgb(Countries.Of(earth.GetComponentInParent<LevelMetaData>(includeInactive: true)?.Theme ?? Theme.Forest).Grass[0]));
        }));

        float HeightAt(float aside, float along)
        {
            var share = (along / length).Clamp01();
            var hill = Math.Min((int)(share * hills), hills - 1);
            var top = height * (0.6f + 0.4f * MathF.Abs(MathF.Cos(hill * 2.1f)));
            var ride = top * (0.5f - 0.5f * MathF.Cos(share * hills * MathF.Tau));
            var beside = Math.Max(0, MathF.Abs(aside) - HalfPath);
            var beyond = MathF.Abs(along - share * length);
            return ride - FallBelowBoards * beyond - 0.32f * MathF.Pow(beside, 1.35f) + 0.5f * Math.Min(1, beside / 3) * Noise.Fractal(aside * 0.21f, along * 0.21f, 3, seed: 41);
        }

        static float[] CoverAt(float aside, int row)
        {
            var edge = HalfPath * 0.8f + Noise.Gradient(row * 0.23f, aside > 0 ? 3 : 8) * 0.8f;
            return [Noise.SmoothStep(edge + 0.9f, edge - 0.3f, MathF.Abs(aside)), 0];
        }
    }

    static T[][] Map<T>(int rows, int columns, Func<int, int, T> at) =>
        [.. Enumerable.Range(0, rows).Select(row => Enumerable.Range(0, columns).Select(column => at(row, column)).ToArray())];
}
