/*
 * Turns the road's pairs of edge points, left before right, into meshes with colliders. Build
 * walks the pairs once and adds a row to each of three looms, which CreateMeshes turns into
 * objects whenever a piece has grown long enough, and once more at the end. The last pair looks
 * back at the one before it, so two pairs are needed, which Road.Create checks. Both banks draw
 * from one seeded generator, so the order of the draws is part of the road's shape.
 */
namespace Brackenride;

/// <summary>Extrudes a road and its banks through the points at its edges.</summary>
sealed class RoadBuild(Road road, Transform parent)
{
    const int MostSegments = 100;
    const float LeastDifference = 0.001f;

    readonly DeterministicRandomNumberGenerator _dice = new(road.DONT_TOUCH_RoadCreationData.RoadBankSeed);
    readonly Polyloom _surface = new() { Material = road.RoadParams.Material };
    readonly Polyloom _left = new() { Material = road.BankParams.Material, UvScale = road.BankParams.UvScale };
    readonly Polyloom _right = new() { Material = road.BankParams.Material, UvScale = road.BankParams.UvScale };

    public void Build()
    {
        var points = road.RoadPoints;
        var (start, piece) = (points[0], 0);
        for (var i = 0; i + 1 < points.Count; i += 2)
        {
            var (left, right) = (points[i], points[i + 1]);
            var way = (i + 2 < points.Count ? points[i + 2] - left : left - points[i - 2]).Flat().Normalised();
            var across = (right - left).Normalised();
            var leftBank = Bank(road.OverrideLeftBank ? road.LeftBankParams : road.BankParams, left, -across, way, turn: 1);
            // Bank runs from the road outwards. Reversed, the left row runs from left to right, as
            // those of the surface and the right bank do.
            Array.Reverse(leftBank);
            _surface.AddVertices([left, right]);
            _left.AddVertices(leftBank);
            _right.AddVertices(Bank(road.BankParams, right, across, way, turn: -1));
            // Measured straight from the piece's first left point: at a limit of 50, pairs 20 m
            // apart on a straight road split at 60.
            if (Vector3.Distance(left, start) <= road.MeshOptimizationParams.SplitMeshSize) continue;

            start = left;
            CreateMeshes(piece++);
            foreach (var loom in (ReadOnlySpan<Polyloom>)[_surface, _left, _right]) loom.CreateSplit();
        }
        CreateMeshes(piece);
    }

    void CreateMeshes(int piece)
    {
        Create(_surface, $"Road_{piece}");
        if (!road.BankParams.DrawRoadBanks) return;
        Create(_left, $"BankLeft_{piece}");
        Create(_right, $"BankRight_{piece}");

        void Create(Polyloom loom, string name)
        {
            var mesh = loom.CreateMesh(parent, name);
            loom.MeshObject!.AddComponent<MeshCollider>(c => c.Mesh = mesh);
        }
    }

    /// <summary>From the road's edge outwards, bending down more and more.</summary>
    Vector3[] Bank(Road.BankParameters bank, Vector3 edge, Vector3 outwards, Vector3 way, int turn)
    {
        var count = Math.Max(1, bank.TriCount);
        if (count > MostSegments)
        {
            Log.Error($"Really? Ajattele koiria! The bank of road '{road.Name}' has {count} segments. It gets {MostSegments}.");
            count = MostSegments;
        }

        if (road.BankParams.RandomAngleAmount is > 0.01f and var angle) _dice.NextFloat(-angle, angle);
        var (shares, sum) = (new float[count], 0f);
        for (var i = 0; i < count; i++)
        {
            // A lone segment gets the whole height anyway, and a height of 0 can't be divided by.
            var extra = count > 1 && bank.MaxRandomTriangleDeltaSize > LeastDifference && bank.Height > 0
                ? _dice.NextFloat(0, bank.MaxRandomTriangleDeltaSize / bank.Height)
                : 0;
            sum += shares[i] = 1f / count + extra;
        }

        var section = new Vector3[count + 1];
        section[0] = edge;
        // Dividing by the sum keeps the segments' total at Height: shares 0.5 and 1 at Height 3
        // give 1 and 2. An Angle of 60 over three segments bends them by 20, 40 and 60 degrees.
        for (var i = 0; i < count; i++)
            section[i + 1] = section[i] + outwards.Turned(turn * bank.Angle * (i + 1) / count, way) * (bank.Height * shares[i] / sum);
        return section;
    }
}
