/*
 * Builds a scaffold whose top is at the stand's position and whose walls lie half a Width to
 * either side. Build checks the divisions, sets the poles of each wall and then has AddCell fill
 * the fields between them with ledgers, chance diagonals and couplers. It doesn't use the row of
 * stands, and none of its beams gets a collider.
 */
namespace Brackenride;

/// <summary>Two walls of poles, ledgers and diagonals.</summary>
static class Scaffold
{
    const float LeastDivision = 0.1f;

    public static void Build(StandBuild build, SupportStandCreator.ConstructionScaffoldingParameters scaffold)
    {
        // Asks for what is valid and negates it, so NaN is refused as well. The least division
        // also rules out dividing by 0.
        if (!(scaffold.ScaffoldingVerticalDivision >= LeastDivision && scaffold.ScaffoldingHorizontalDivision >= LeastDivision
            && scaffold.ScaffoldingDiagonalPercentage01 is >= 0 and <= 1))
        {
            Log.Error($"Scaffolding '{build.Stand.Name}' can't have rows of {scaffold.ScaffoldingVerticalDivision} m, "
                + $"columns of {scaffold.ScaffoldingHorizontalDivision} m and {scaffold.ScaffoldingDiagonalPercentage01:P0} of its diagonals.");
            return;
        }
        var columns = (int)MathF.Ceiling(scaffold.Length / scaffold.ScaffoldingHorizontalDivision);
        // One less than the rounded-up count keeps the highest ledger below the pole tops: Height
        // 10 at 2 m gives 4 rows, the last ledger at 8. Columns round up instead, so Length 10 at
        // 3 m becomes 4 columns and 12 m.
        var rows = (int)MathF.Ceiling(scaffold.Height / scaffold.ScaffoldingVerticalDivision) - 1;
        var (column, row) = (build.Forward * scaffold.ScaffoldingHorizontalDivision, Vector3.UnitY * scaffold.ScaffoldingVerticalDivision);
        var bottom = build.Stand.Position - build.Up * scaffold.Height;
        foreach (var side in (ReadOnlySpan<float>)[1, -1])
        {
            var wall = bottom + build.Right * (side * build.Measures.Width / 2);
            // One pole more than there are columns, to close the last one.
            for (var i = 0; i <= columns; i++)
            {
                var (foot, top) = (wall + column * i, wall + column * i + build.Up * scaffold.Height);
                build.Beam(foot, top, build.Right, scaffold.ScalloldingBasePoleWidth, hasEnds: true);
                if (scaffold is { ScaffoldingDrawCornerBricks: true, ScaffoldingTrimAboveStructure: true }) AddCoupler(build, scaffold, top);
            }
            for (var i = 0; i < columns; i++)
                for (var j = 0; j < rows; j++) AddCell(build, scaffold, wall + column * i + row * j, column, row);
        }
    }

    static void AddCell(StandBuild build, SupportStandCreator.ConstructionScaffoldingParameters scaffold, Vector3 corner, Vector3 column, Vector3 row)
    {
        var width = scaffold.ScaffoldingSupportPoleWidth;
        // Each diagonal has its own draw, so a share of 0.5 leaves about a quarter of the cells
        // with both and a quarter with none.
        if (IsWanted()) build.Beam(corner, corner + column + row, build.Right, width);
        if (IsWanted()) build.Beam(corner + row, corner + column, build.Right, width);
        // Only the upper ledger is drawn; the lower one belongs to the cell below, and the bottom
        // row has none at its foot.
        build.Beam(corner + row, corner + column + row, build.Right, width);
        if (!scaffold.ScaffoldingDrawCornerBricks) return;
        AddCoupler(build, scaffold, corner + row);
        AddCoupler(build, scaffold, corner + row + column);

        bool IsWanted() => scaffold.ScaffoldingDiagonalPercentage01 >= Chance.Range(0f, 1f);
    }

    static void AddCoupler(StandBuild build, SupportStandCreator.ConstructionScaffoldingParameters scaffold, Vector3 joint)
    {
        // Half to each side of the joint, which makes the coupler a cube centred on it.
        var half = build.Up * (scaffold.ScaffoldingCornerBrickWidth / 2);
        build.Beam(joint - half, joint + half, build.Right, scaffold.ScaffoldingCornerBrickWidth, hasEnds: true);
    }
}
