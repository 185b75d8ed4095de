/*
 * Turns a map of heights into pieces of ground, each with its own mesh and collider. Create first
 * takes over a drawing if there is one, checks the map, and clears the old pieces only once the
 * map has passed. Ground then computes the whole surface with its normals, Ranges splits rows and
 * columns, and AddPiece cuts its share out of the arrays, takes out holes and makes the mesh. All
 * these arrays are laid out row by row with the same number of columns, on which the cutting
 * relies.
 */
namespace Brackenride;

/// <summary>Makes solid ground from a map of heights. It reaches to the right of its object and forwards.</summary>
public sealed partial class TerrainCreator : Component, ICreatable
{
    public const int TerrainLayer = Layers.Terrain;

    public LowTerrainParameters LowTerrainParams = new();
    public MeshOptimizationParameters MeshOptimizationParams = new();
    public HoleParameters HoleParams = new();
    public TerrainDataParameters TerrainParams = new();

    /// <summary>Keeps the camera from diving into hills.</summary>
    public bool ForceCameraAboveTerrain;

    /// <summary>Metres below the camera in which it looks for ground.</summary>
    public float ForceCameraAboveTerrainAmount = 5;

    public float ForceCameraAboveTerrainSpeed = 50;

    /// <summary>
    /// Stays as it was when a map is refused. While it is true, OnStart builds nothing.
    /// </summary>
    public bool IsCreated { get; set; }

    protected override void OnStart()
    {
        if (ForceCameraAboveTerrain) CameraController.Instance?.SetFroceCameraAboveTerrain(ForceCameraAboveTerrainAmount, ForceCameraAboveTerrainSpeed);
        if (!IsCreated) Create();
    }

    /// <summary>Refuses maps from which no ground can be made, and says so.</summary>
    public void Create()
    {
        if (TerrainData is { } drawing) TakeOver(drawing);
        var (map, size) = (TerrainParams.HeightMap, TerrainParams.Size);
        var (rows, columns) = (map.Length, map.Length == 0 ? 0 : map[0].Length);
        // Metres become rows: 101 rows over 1000 m with pieces of 60 m give 6.06, cut to 6.
        var (rowsPerPiece, columnsPerPiece) = ((int)(rows * MeshOptimizationParams.LowTerrainGridSize / size.Z),
            (int)(columns * MeshOptimizationParams.LowTerrainGridSize / size.X));
        // Pieces of less than one row or column would keep Ranges from ever moving on, and rows of
        // unequal length would break the flat arrays in Ground.
        if (rows < 2 || columns < 2 || rowsPerPiece < 1 || columnsPerPiece < 1 || Array.Exists(map, row => row.Length != columns))
        {
            Log.Error($"Terrain '{Name}' can't be built from {rows} x {columns} heights in pieces of {MeshOptimizationParams.LowTerrainGridSize} m.");
            return;
        }

        Transform.DestroyAllChildrenImmediate();
        var ground = Ground(rows, columns);
        var parent = new SceneObject("LowMeshParent", Transform).Transform;
        // Along its length they are counted from the far edge.
        foreach (var (from, to, number) in Ranges(rows, rowsPerPiece))
            foreach (var across in Ranges(columns, columnsPerPiece)) AddPiece(parent, ground, columns, (rows - 1 - to, rows - 1 - from, number), across);
        IsCreated = true;
    }

    /// <summary>All of it at once, so that light knows no seams between the pieces.</summary>
    Mesh Ground(int rows, int columns)
    {
        var (size, scale) = (TerrainParams.Size, LowTerrainParams.UvScale);
        var (vertices, uv, cover) = (new Vector3[rows * columns], new Vector2[rows * columns], new Vector4[rows * columns]);
        for (var row = 0; row < rows; row++)
            for (var column = 0; column < columns; column++)
            {
                var (at, right, ahead) = (row * columns + column, column / (columns - 1f), row / (rows - 1f));
                // Dividing by one less than the count puts the last row and column exactly on the
                // far edges.
                var place = new Vector3(right, TerrainParams.HeightMap[row][column], ahead) * size;
                vertices[at] = Transform.TransformPoint(place);
                // Taken from the place before the transform, so moving or turning the object
                // doesn't shift the texture on the ground.
                uv[at] = (LowTerrainParams.FlipUV ? new Vector2(place.Z, place.X) : new Vector2(place.X, place.Z)) / scale;
                cover[at] = new Vector4(ShareOf(0, right, ahead), ShareOf(1, right, ahead), 0, 0);
            }
        var ground = new Mesh("Terrain") { Vertices = vertices, Uv = uv, Surface = cover, Triangles = GridFaces.Of(columns, rows) };
        ground.RecalculateNormals();
        return ground;
    }

    float ShareOf(int layer, float right, float ahead)
    {
        var map = TerrainParams.TextureMap;
        if (map.Length == 0) return 0;
        // Rounds down to a place without blending: of 100 places, halfway gives 49.5 and so number
        // 49, and the far edge gives 99, the last one. The cover may thus be coarser or finer than
        // the heights.
        var column = map[(int)((map.Length - 1) * right)];
        var shares = column[(int)((column.Length - 1) * ahead)];
        return layer < shares.Length ? shares[layer] : 0;
    }

    void AddPiece(Transform parent, Mesh ground, int columns, (int From, int To, int Number) along, (int From, int To, int Number) across)
    {
        var (width, depth) = (across.To - across.From + 1, along.To - along.From + 1);
        var piece = new SceneObject($"piece_{along.Number}_{across.Number}", parent);
        var loom = new Polyloom { Material = LowTerrainParams.Material };
        loom.Vertices.AddRange(Cut(ground.Vertices));
        loom.Normals.AddRange(Cut(ground.Normals));
        loom.UVs.AddRange(Cut(ground.Uv));
        loom.Colors.AddRange(Enumerable.Repeat(new Vector4(LowTerrainParams.Tint, 1), width * depth));
        loom.Tris.AddRange(GridFaces.Of(width, depth));
        // Has to come before the mesh is made. A piece that loses all its triangles gets neither
        // mesh nor collider, only its empty object.
        loom.RemoveTrianglesInsideColliders(HoleParams.HoleColliders, HoleParams.DeletionMethod);
        if (loom.Tris.Count == 0) return;

        var mesh = loom.CreateMesh(piece.Transform, "LOD0", smooth: false);
        // Cover is matched to the vertices by index, so it relies on the mesh keeping them in the
        // order in which they were cut.
        mesh.Surface = Cut(ground.Surface);
        var part = loom.MeshObject!;
        (part.Layer, part.Tag) = (TerrainLayer, "terrain");
        part.GetComponent<MeshRenderer>()!.CastsShadow = LowTerrainParams.CastShadows;
        part.AddComponent<MeshCollider>(c => c.Mesh = mesh);

        T[] Cut<T>(T[] all)
        {
            var cut = new T[width * depth];
            // A piece's row is one unbroken run in the whole: with 101 columns, row 11 from column
            // 5 starts at 11 * 101 + 5 = 1116.
            for (var row = 0; row < depth; row++) Array.Copy(all, (along.From + row) * columns + across.From, cut, row * width, width);
            return cut;
        }
    }

    /// <summary>Pieces share the line where they meet. The last one takes what would be too little for another.</summary>
    static IEnumerable<(int From, int To, int Number)> Ranges(int count, int step)
    {
        for (var at = 0; ; at += step)
        {
            var from = Math.Max(at - 1, 0);
            // From 11 with a step of 6 and 20 lines in all, another piece would have only 17 to 19
            // left, so this one runs on to 19.
            var isLast = from + 2 * step >= count - 1;
            yield return (from, isLast ? count - 1 : from + step, isLast ? count / step : at / step);
            if (isLast) yield break;
        }
    }
}
