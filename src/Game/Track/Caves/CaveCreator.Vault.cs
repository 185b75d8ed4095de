namespace Brackenride;

public sealed partial class CaveCreator
{
    const int StepsBetweenMarkers = 10;

    /// <summary>Points a metre, so that a vault has a row at least every 20 m.</summary>
    const float LeastResolution = 0.05f;

    /// <summary>A ceiling that turns back by more than this would fold.</summary>
    const float SharpestTurn = 90;

    /// <summary>The wall and ceiling that follow a line. The line is their common edge.</summary>
    public sealed class CustomParameters
    {
        /// <summary>Metres.</summary>
        public float WallHeight = 20, CeilingLength = 10;

        /// <summary>Degrees by which the wall leans.</summary>
        public float WallAngle;

        public bool DrawCeiling = true;
    }

    public Vector3 GetCatmullRomPosition(int segment, float t) => CatmullRom.Through(BallTransform, segment, t);

    /// <summary>The vault lies to the left of the way along the markers.</summary>
    public void CreateCustomWall()
    {
        var line = CatmullRom.Line(BallTransform, StepsBetweenMarkers);
        var (rock, row) = (new Polyloom { UvScale = UvScale }, new List<Vector3>());
        var (untilNextRow, reliefAlong) = (-1f, 0f);
        for (var i = 1; i < line.Length; i++)
        {
            untilNextRow -= Vector3.Distance(line[i], line[i - 1]);
            if (untilNextRow > 0 && i < line.Length - 1) continue;
            untilNextRow += 1 / Math.Max(Resolution, LeastResolution);
            reliefAlong += Vector3.Distance(line[i], line[1]);
            AddArch(row, line[i], (line[i] - line[i - 1]).Flat().Normalised(), reliefAlong);
            rock.AddVertices([.. row]);
        }
        Finish(rock);
        if (AddCollider && rock.MeshObject is { } made) made.AddComponent<MeshCollider>(c => c.Mesh = made.GetComponent<MeshRenderer>()!.Mesh);
    }

    /// <summary>One row of the vault, from the ceiling's far edge to the wall's foot.</summary>
    void AddArch(List<Vector3> row, Vector3 edge, Vector3 along, float reliefAlong)
    {
        var (size, reliefAcross) = (CustomParams, 0f);
        var (aside, down) = (along.Turned(-90, Vector3.UnitY), (-Vector3.UnitY).Turned(size.WallAngle, along));
        var (wall, ceiling) = (Points(size.WallHeight), size.DrawCeiling ? Points(size.CeilingLength) : 0);
        row.Clear();
        for (var i = 0; i < wall; i++) row.Add(edge + down * (size.WallHeight * (1 - i / (wall - 1f))) - aside * Bulge());
        for (var i = 1; i < ceiling; i++)
        {
            var next = edge + aside * (size.CeilingLength * i / (ceiling - 1)) - down * Bulge();
            row.Add(i >= 3 && Vectors.Angle(next - row[^1], row[^1] - row[^2]) > SharpestTurn ? row[^1] : next);
        }
        row.Reverse();

        float Bulge()
        {
            if (row.Count > 0) reliefAcross += Vector3.Distance(row[^1], edge);
            return MaxDelta * (1.1f * Relief(reliefAlong, reliefAcross) - 0.1f);
        }
    }
}
