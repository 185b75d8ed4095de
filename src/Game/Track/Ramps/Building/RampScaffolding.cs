/*
 * Builds a scaffolding under a straight ramp out of cubes spawned through RampBuild. Build checks
 * the settings and starts Run, which measures the ramp, divides its length and height into cells,
 * sets the columns and then fills the cells between them. The columns come first because each
 * finds the beam under the deck, and those heights decide which cells are left out when trimming
 * is on. Everything is laid out along the world's axes, with z as the ramp's way. Measuring may
 * also write the extra length at the bottom back into the ramp's beam settings.
 */
namespace Brackenride;

/// <summary>A lattice of poles, bars and diagonals that carries a ramp like a building under construction.</summary>
sealed class RampScaffolding
{
    readonly RampBuild _build;
    readonly RampLine _line;
    readonly RampParameters _ramp;
    readonly SupportBeams _beams;
    readonly Vector3 _origin;
    readonly Vector3 _side;

    RampScaffolding(RampBuild build, RampLine line)
    {
        _build = build;
        _line = line;
        _ramp = build.Ramp.RampParams;
        _beams = build.Ramp.SupportBeamParams;
        _origin = build.Ramp.Transform.Position;
        // Sets the poles outside the deck and its kerbs.
        _side = Vector3.UnitX * (_ramp.Width / 2 + build.Ramp.BorderParams.Width);
    }

    /// <summary>
    /// Does nothing for other kinds of support. On a curved level, or with unsound values, it logs
    /// an error and builds nothing.
    /// </summary>
    public static void Build(RampBuild build, RampLine line)
    {
        var beams = build.Ramp.SupportBeamParams;
        if (!beams.CreatSupportBeams || beams.Type != SupportBeamType.ConstructionScaffolding) return;

        if (build.FollowsPath) Log.Error($"Curved construction scaffolding not supported! ('{build.Ramp.Name}')");
        else if (!AreValuesSound(beams))
            Log.Error($"Ei-järkeviä arvoja SupportBeamParamsissa!!! Tätä peliä pelataan myös koiralaitteilla! ('{build.Ramp.Name}')");
        else new RampScaffolding(build, line).Run();
    }

    /// <summary>
    /// The lower limits keep the divisions in Divide from zero and the number of cells within
    /// bounds. Both divisions are checked even when auto size ignores them.
    /// </summary>
    static bool AreValuesSound(SupportBeams beams) =>
        beams is { ScaffoldingVerticalDivision: >= 0.1f, ScaffoldingHorizontalDivision: >= 0.1f, ScaffoldingDiagonalPercentage01: >= 0 and <= 1 }
        && (!beams.ScaffoldingUseAutoSize || beams.ScaffoldingAutoSizeTargetDivision >= 1);

    void Run()
    {
        // Must run before the height is summed up: when legs are measured, it replaces
        // ScaffoldingExtraLengthOnBottom, which the next lines read.
        var (min, max) = MeasureExtents();
        var length = max.Z - min.Z;
        var height = max.Y - min.Y + _beams.ScaffoldingExtraLengthOnTop + _beams.ScaffoldingExtraLengthOnBottom;
        var corner = _origin + new Vector3(0, min.Y - _beams.ScaffoldingExtraLengthOnBottom, min.Z);

        var (along, up, columns, levels) = Divide(length, height);
        var tops = AddColumns(corner, along, columns, height);
        for (var column = 0; column + 1 < columns; column++)
            for (var level = 1; level <= levels; level++)
            {
                var bar = corner + along * column + up * level;
                // A cell hangs below its bar, and the bar needs both its poles: if the lower one
                // ends at the bar or under it, the whole cell is left out.
                if (_beams.ScaffoldingTrimAboveStructure && Math.Min(tops[column], tops[column + 1]) <= bar.Y) continue;
                AddCell(bar, along, up);
            }
    }

    /// <summary>The sides of a cell, and how many columns of poles and levels of bars there are.</summary>
    (Vector3 Along, Vector3 Up, int Columns, int Levels) Divide(float length, float height)
    {
        // Fixed cells keep their size and may overshoot. A length of 7 in steps of 2 gives 5
        // columns, the last at 8; a height of 7 gives bars at 2, 4 and 6, since none is put at the
        // very top.
        if (!_beams.ScaffoldingUseAutoSize)
        {
            var (wide, high) = (_beams.ScaffoldingHorizontalDivision, _beams.ScaffoldingVerticalDivision);
            return (Vector3.UnitZ * wide, Vector3.UnitY * high, (int)MathF.Ceiling(length / wide) + 1, (int)MathF.Ceiling(height / high) - 1);
        }

        // Auto size stretches the cells to fit exactly. For a target of 3, a length of 10 becomes
        // 3 cells of 3.33 with 4 columns, and a height of 7 becomes 2 levels of 3.5, the upper one
        // level with the full height.
        var (cellsAlong, cellsUp) = (CellsIn(length), CellsIn(height));
        return (Vector3.UnitZ * (length / cellsAlong), Vector3.UnitY * (height / cellsUp), cellsAlong + 1, cellsUp);

        // Short ramps are one cell.
        int CellsIn(float size) => Math.Max(1, (int)MathF.Round(size / _beams.ScaffoldingAutoSizeTargetDivision));
    }

    /// <summary>How far the ramp reaches from its own place, and how far the scaffolding must reach below it when legs are measured.</summary>
    (Vector3 Min, Vector3 Max) MeasureExtents()
    {
        // Starting from zero keeps the ramp's own place inside the extents, even if the line
        // doesn't touch it.
        Vector3 min = default, max = default;
        var ground = 0f;
        for (var i = 0; i <= 99; i++)
        {
            var point = _line.GetPoint(i / 99f);
            min = Vector3.Min(min, point - _origin);
            max = Vector3.Max(max, point - _origin);
            // Only every second point looks for the ground, which makes 50 measurements instead of
            // 100. The result is relative to the ramp's place, as the extents are.
            if (_build.MeasuresLegs && i % 2 == 0) ground = Math.Min(ground, point.Y - LegRays.ToLowest(point) - _origin.Y);
        }
        if (_build.MeasuresLegs) _beams.ScaffoldingExtraLengthOnBottom = MathF.Abs(min.Y - ground);
        return (min, max);
    }

    /// <summary>Sets the poles, two to a column, and tells how high each column reaches.</summary>
    float[] AddColumns(Vector3 corner, Vector3 step, int columns, float height)
    {
        var tops = new float[columns];
        for (var column = 0; column < columns; column++)
        {
            var foot = corner + step * column;
            // Also spawns the cross beam, so the call is needed even when trimming is off and its
            // result goes unused.
            var top = AddBeamUnderDeck(foot);
            if (_beams.ScaffoldingTrimAboveStructure)
            {
                if (top is null && column == 0)
                    Log.Error($"ERROR on ConstructionScaffolding creation. The first column of '{_build.Ramp.Name}' has nothing to carry.");
                // World heights, unlike the pole's length below. A column that misses the ramp is
                // as high as the one before it.
                tops[column] = top?.Y ?? (column > 0 ? tops[column - 1] : 0);
                height = tops[column] - corner.Y;
            }

            foreach (var side in (ReadOnlySpan<Vector3>)[_side, -_side])
            {
                var pole = Vector3.UnitY * height;
                _build.SpawnCube(foot + side, foot + side + pole, Vector3.UnitX, _beams.ScalloldingBasePoleWidth, drawEnds: true);
                if (_beams is { ScaffoldingDrawCornerBricks: true, ScaffoldingTrimAboveStructure: true }) AddBrick(foot + side + pole);
            }
        }
        return tops;
    }

    /// <summary>Diagonals below a pair of bars, and the bars. Whether a diagonal is there is drawn four times a cell in any case.</summary>
    void AddCell(Vector3 bar, Vector3 along, Vector3 up)
    {
        // The first two diagonals rise along the ramp and the next two fall, so where both are
        // drawn they cross on each side.
        AddDiagonal(bar - up + _side, bar + along + _side);
        AddDiagonal(bar - up - _side, bar + along - _side);
        AddDiagonal(bar + _side, bar + along - up + _side);
        AddDiagonal(bar - _side, bar + along - up - _side);
        foreach (var side in (ReadOnlySpan<Vector3>)[_side, -_side])
        {
            AddPole(bar + side, bar + along + side);
            // Neighbouring cells both put a brick at the corner they share, so it is there even if
            // one of them was trimmed away.
            if (!_beams.ScaffoldingDrawCornerBricks) continue;
            AddBrick(bar + side);
            AddBrick(bar + along + side);
        }
    }

    void AddDiagonal(Vector3 from, Vector3 to)
    {
        if (Chance.Value <= _beams.ScaffoldingDiagonalPercentage01) AddPole(from, to);
    }

    void AddPole(Vector3 from, Vector3 to) => _build.SpawnCube(from, to, Vector3.UnitX, _beams.ScaffoldingSupportPoleWidth);

    void AddBrick(Vector3 at)
    {
        var half = Vector3.UnitY * (_beams.ScaffoldingCornerBrickWidth / 2);
        _build.SpawnCube(at + half, at - half, Vector3.UnitX, _beams.ScaffoldingCornerBrickWidth, drawEnds: true);
    }

    /// <summary>The beam across a column that the deck lies on; null where the column passes the ramp by.</summary>
    Vector3? AddBeamUnderDeck(Vector3 foot)
    {
        // The deck's height can be read straight from the line here, as z grows evenly with the
        // share. A column past the end gets a share above 1, for which the height stays that of
        // the end.
        if (_ramp.RampType != RampType.Circle)
        {
            // A loop stands on its ways in and out, which are level.
            var deck = _ramp.RampType == RampType.Loop ? foot with { Y = _origin.Y } : _line.GetPoint((foot.Z - _origin.Z) / _ramp.Length);
            // The middle of the beam, which touches the underside from below: a deck at 5, 0.2
            // thick, with poles 0.1 wide gives 4.75.
            var under = deck - Vector3.UnitY * (_ramp.Thickness + _beams.ScalloldingBasePoleWidth / 2);
            AddCrossBeam(under);
            return under;
        }

        var center = _line.CircleCenter;
        // The beams lie on a wider circle around the same centre, outside the deck's thickness.
        var radius = _ramp.Thickness + _ramp.CircleData.Radius + _beams.ScalloldingBasePoleWidth / 2;
        var aside = MathF.Abs(foot.Z - center.Z);
        // Also keeps the root below from a negative number.
        if (radius < aside) return null;

        // Pythagoras gives the two crossings of column and circle: with radius 5 and 3 aside, they
        // are 4 above and 4 below the centre.
        var rise = Vector3.UnitY * MathF.Sqrt(radius * radius - aside * aside);
        Vector3? highest = null;
        foreach (var at in (ReadOnlySpan<Vector3>)[foot with { Y = center.Y } + rise, foot with { Y = center.Y } - rise])
        {
            if (!IsOnArc(at - center)) continue;
            AddCrossBeam(at);
            // An arc can cross a column twice. Both crossings get a beam, and the poles reach up
            // to the higher one.
            if (highest is null || at.Y > highest.Value.Y) highest = at;
        }
        return highest;
    }

    /// <summary>
    /// Compares directions only, so it doesn't matter that the beams lie further out than the deck.
    /// </summary>
    bool IsOnArc(Vector3 spoke)
    {
        var (first, last) = (_line.GetPoint(0) - _line.CircleCenter, _line.GetPoint(1) - _line.CircleCenter);
        var isInSmallerSector = Vector3.Dot(Vector3.Cross(first, spoke), Vector3.Cross(spoke, last)) >= 0
            && Vector3.Dot(Vector3.Cross(last, first), Vector3.Cross(last, spoke)) >= 0;
        // The cross products find the smaller sector between the arc's ends. For an arc of 270
        // degrees that is the missing quarter, so there a spoke must lie outside it.
        return isInSmallerSector == (_ramp.CircleData.InscribedAngle < 180);
    }

    void AddCrossBeam(Vector3 at) => _build.SpawnCube(at + _side, at - _side, Vector3.UnitY, _beams.ScalloldingBasePoleWidth);
}
