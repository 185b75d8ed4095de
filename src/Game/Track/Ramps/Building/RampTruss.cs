namespace Brackenride;

/// <summary>The truss below a deck: a chord along each edge, diagonals that run down and up between deck and chords, and beams across.</summary>
sealed class RampTruss
{
    readonly RampBuild _build;
    readonly UnderStructureParameters _truss;
    readonly float _reach;
    readonly float _division;
    readonly Polyloom _left = new(), _right = new(), _diagonals = new();
    Node? _last;
    bool _isGoingDown = true;

    public RampTruss(RampBuild build, RampLine line)
    {
        _build = build;
        _truss = build.Ramp.UnderStructureParams;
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
        var node = new Node(section.Point, section.Right * -_reach, section.Up.Normalised());
        if (_last is { } last)
        {
            if (Vector3.Distance(node.Point, last.Point) < _division) return;
            AddDiagonals(last, node);
            AddChords(node);
            _isGoingDown = !_isGoingDown;
        }
        _last = node;
    }

    public void Finish()
    {
        _left.FillEnds(makeSharp: false);
        _right.FillEnds(makeSharp: false);
        _build.CreateMesh(_left, "UnderStructureLeft");
        _build.CreateMesh(_right, "UnderStructureRight");
        _build.CreateMesh(_diagonals, "UnderStructureCubes");
    }

    /// <summary>One on each side, from the deck down to the chord or up again. Where they meet the chords, a beam joins these.</summary>
    void AddDiagonals(Node last, Node node)
    {
        var (width, repeat) = (_truss.BeamWidth, 0.5f / _truss.BeamWidth);
        // Right at the ramp's ends the diagonals would stick out of the kerbs.
        var inwards = (node.Point - last.Point).Normalised() * (width / 2);
        var foot = FootOf(node);
        var (from, to) = _isGoingDown ? (last.Point + inwards, foot) : (FootOf(last), node.Point - inwards);
        var outwards = (node.Left + last.Left).Normalised();
        _build.SpawnCube(from + last.Left, to + node.Left, outwards, width, uvScale: repeat, into: _diagonals);
        _build.SpawnCube(from - last.Left, to - node.Left, outwards, width, uvScale: repeat, into: _diagonals);
        if (_isGoingDown) _build.SpawnCube(foot - node.Left, foot + node.Left, node.Up, width, drawEnds: true, repeat, _diagonals);
    }

    void AddChords(Node node)
    {
        var foot = FootOf(node);
        var (side, half) = (node.Left.Normalised() * _truss.BeamWidth, node.Up * (_truss.BeamWidth / 2));
        var left = foot + node.Left + side * 0.65f;
        _left.AddVertices([left + half - side, left - half - side, left - half, left + half, left + half - side]);
        var right = foot - node.Left - side * 0.55f;
        _right.AddVertices([right + half + side, right + half, right - half, right - half + side, right + half + side]);
    }

    /// <summary>The middle between the chords.</summary>
    Vector3 FootOf(Node node) => node.Point - node.Up * _truss.Height;

    /// <summary>Where the deck stands on the truss: the middle of its surface, the way to its left chord, and up.</summary>
    readonly record struct Node(Vector3 Point, Vector3 Left, Vector3 Up);
}
