namespace Brackenride;

// For those who make levels: ground that was drawn in any resolution, or heaped up by chance.
public sealed partial class TerrainCreator
{
    /// <summary>Places to each side for which the ground remembers what covers it.</summary>
    const int CoverResolution = 100;

    const float LeastSpacing = 0.1f;

    /// <summary>A drawing of the ground. <see cref="Create"/> takes it over as finely as the ground is to be.</summary>
    public TerrainDataParameters? TerrainData;

    /// <summary>Hills of all sizes, one heaped upon the other.</summary>
    public RandomParameters[] RandomParams = [];

    /// <summary>Draws other hills each time.</summary>
    public void RandomizeTerrain()
    {
        var drawing = TerrainData ??= new TerrainDataParameters { Size = TerrainParams.Size };
        var (rows, columns) = drawing.HeightMap is [var first, ..] map ? (map.Length, first.Length) : PointsFor(drawing.Size);
        var (x, y) = (Chance.Range(0f, 1000), Chance.Range(0f, 1000));
        drawing.HeightMap = new float[rows][];
        for (var row = 0; row < rows; row++)
        {
            drawing.HeightMap[row] = new float[columns];
            for (var column = 0; column < columns; column++)
            {
                var height = 0f;
                foreach (var hills in RandomParams)
                    height += hills.MaxHeight * (0.5f + 0.5f * Noise.Gradient(x + hills.Scale * row / (rows - 1), y + hills.Scale * column / (columns - 1)));
                drawing.HeightMap[row][column] = (height / drawing.Size.Y).Clamp01();
            }
        }
    }

    /// <summary>Takes the ground away again. The drawing stays.</summary>
    public void DEBUG_Clear()
    {
        Transform.DestroyAllChildrenImmediate();
        IsCreated = false;
    }

    /// <summary>Leaves nothing to be stored but the map: play builds the ground anew.</summary>
    public void OnBake()
    {
        if (!Transform.LossyScale.IsNearly(Vector3.One))
        {
            var level = GetComponentInParent<LevelMetaData>(includeInactive: true)?.SceneObject.Name;
            Log.Error($"Terrain Creator has incorrect scale! {Name} has scale: {Transform.LossyScale} in level: {level}");
        }
        TerrainData = null;
        DEBUG_Clear();
    }

    void TakeOver(TerrainDataParameters drawing)
    {
        var (rows, columns) = PointsFor(drawing.Size);
        TerrainParams = new TerrainDataParameters
        {
            Size = drawing.Size,
            HeightMap = Resample(drawing.HeightMap, rows, columns, float.Lerp),
            TextureMap = Resample(drawing.TextureMap, CoverResolution, CoverResolution, static (a, b, t) => [.. a.Zip(b, (x, y) => float.Lerp(x, y, t))]),
        };
    }

    (int Rows, int Columns) PointsFor(Vector3 size)
    {
        var spacing = Math.Max(LeastSpacing, LowTerrainParams.TriSize);
        return ((int)(size.Z / spacing), (int)(size.X / spacing));
    }

    /// <summary>The same map with other numbers of rows and columns. Its corners stay corners.</summary>
    static T[][] Resample<T>(T[][] map, int rows, int columns, Func<T, T, float, T> blend)
    {
        if (map.Length == 0) return [];

        var result = new T[rows][];
        for (var row = 0; row < rows; row++)
        {
            var (near, far, ahead) = Between(row, rows, map.Length);
            result[row] = new T[columns];
            for (var column = 0; column < columns; column++)
            {
                var (left, right, aside) = Between(column, columns, map[near].Length);
                result[row][column] = blend(blend(map[near][left], map[far][left], ahead), blend(map[near][right], map[far][right], ahead), aside);
            }
        }
        return result;

        static (int From, int To, float Share) Between(int index, int count, int countBefore)
        {
            var at = index * (countBefore - 1f) / Math.Max(1, count - 1);
            return ((int)at, Math.Min((int)at + 1, countBefore - 1), at - (int)at);
        }
    }

    /// <summary>Hills of one size.</summary>
    public sealed class RandomParameters
    {
        /// <summary>Metres.</summary>
        public float MaxHeight = 20;

        /// <summary>How many there are from one edge to the other.</summary>
        public float Scale = 20;
    }
}
