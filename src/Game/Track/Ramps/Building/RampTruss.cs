namespace Brackenride;

/// <summary>The truss below a deck: a chord along each edge, diagonals that run down and up between deck and chords, and beams across.</summary>
sealed class RampTruss
{
    readonly RampBuild _build;
    readonly UnderStructureParameters _truss;
    readonly float _reach;
    readonly float _division;
    readonly Polyloom _left = new(), _right = new(), _diagonals = new();
    (Vector3 Point, Vector3 Left, Vector3 Up)? _last;
    bool _isGoingDown = true;

    public RampTruss(RampBuild build, RampLine line)
    {
        _build = build;
        _truss = build.Ramp.UnderStructureParams;
        if (!_truss.CreateUnderStructure) return;

        new SceneObject("UnderStructure", build.Ramp.Transform);
        // Kerbs count even where there are none: trusses of neighbouring ramps then meet.
        _reach = build.Ramp.RampParams.Width / 2 + build.Ramp.BorderParams.Width - 0.55f * _truss.BeamWidth;
        var angle = Math.Clamp(_truss.TargetBeamAngle, 10, 80);
        var span = _truss.Height / MathF.Tan(angle / Vectors.DegreesPerRadian);
        var count = MathF.Floor(line.CurvedLength / span);
        _division = (2 * line.CurvedLength - span * count) / count;

        var material = build.Ramp.GetMaterial(_truss.Material, null);
        foreach (var loom in (ReadOnlySpan<Polyloom>)[_left, _right, _diagonals]) (loom.Material, loom.Shade) = (material, new Vector4(1, 1, 1, 0.8f));
    }

    /// <summary>Adds a node when the last one is far enough behind.</summary>
    public void Add(RampSection section)
    {
        if (!_truss.CreateUnderStructure) return;

        var (point, left, up) = (section.Point, section.Right * -_reach, section.Up.Normalised());
        if (_last is not { } last)
        {
            _last = (point, left, up);
            return;
        }
        if (Vector3.Distance(point, last.Point) < _division) return;

        var (width, repeat) = (_truss.BeamWidth, 0.5f / _truss.BeamWidth);
        var depth = up * _truss.Height;
        // Right at the ramp's ends the diagonals would stick out of the kerbs.
        var inwards = (point - last.Point).Normalised() * (width / 2);
        var (from, to) = _isGoingDown ? (last.Point + inwards, point - depth) : (last.Point - last.Up * _truss.Height, point - inwards);
        var outwards = (left + last.Left).Normalised();
        _build.SpawnCube(from + last.Left, to + left, outwards, width, uvScale: repeat, into: _diagonals);
        _build.SpawnCube(from - last.Left, to - left, outwards, width, uvScale: repeat, into: _diagonals);
        if (_isGoingDown) _build.SpawnCube(point - left - depth, point + left - depth, up, width, drawEnds: true, repeat, _diagonals);

        var (side, half) = (left.Normalised() * width, up * (width / 2));
        var outerLeft = point + left + side * 0.65f - depth;
        _left.AddVertices([outerLeft + half - side, outerLeft - half - side, outerLeft - half, outerLeft + half, outerLeft + half - side]);
        var outerRight = point - left - side * 0.55f - depth;
        _right.AddVertices([outerRight + half + side, outerRight + half, outerRight - half, outerRight - half + side, outerRight + half + side]);

        _last = (point, left, up);
        _isGoingDown = !_isGoingDown;
    }

    public void Finish()
    {
        if (!_truss.CreateUnderStructure) return;

        _left.FillEnds(makeSharp: false);
        _right.FillEnds(makeSharp: false);
        _build.CreateMesh(_left, "UnderStructureLeft");
        _build.CreateMesh(_right, "UnderStructureRight");
        _build.CreateMesh(_diagonals, "UnderStructureCubes");
    }
}
