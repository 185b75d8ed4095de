namespace Brackenride;

/// <summary>A deck of single boards, none quite like the other, and the two beams that run along them.</summary>
sealed class RampPlanks
{
    /// <summary>On a narrow deck chance could leave less than nothing.</summary>
    const float ShortestBoard = 0.2f;

    readonly RampBuild _build;
    readonly RampParameters _ramp;
    readonly Material? _material;
    readonly Transform _holder;
    readonly Polyloom _left, _right;
    Vector3 _last = new(9999);
    int _count;

    public RampPlanks(RampBuild build, Transform holder)
    {
        (_build, _holder) = (build, holder);
        _ramp = build.Ramp.RampParams;
        _material = build.Ramp.GetRampMaterial();
        var shade = new Vector4(0.85f, 0.85f, 0.85f, _ramp.PlankDrawUnderPlanksOnTop ? 1 : 0.6f);
        _left = new Polyloom { Material = _material, Shade = shade };
        _right = new Polyloom { Material = _material, Shade = shade };
    }

    public bool IsDue(Vector3 point) => Vector3.Distance(point, _last) > _ramp.PlankWidth + _ramp.PlankGap;

    /// <summary>Lays one board across the deck, beginning at the section.</summary>
    public void Add(RampSection section)
    {
        _last = section.Point;
        var twist = Rotations.AngleAxis(Chance.Range(0, _ramp.MaxRotationAnglee), -section.Up);
        var shift = Chance.Range(-_ramp.PlankMaxPositionOffset_, _ramp.PlankMaxPositionOffset_);
        var extra = Chance.Range(-_ramp.PlankMaxLengthOffset_, _ramp.PlankMaxLengthOffset_);

        var side = Vector3.Transform(section.Right, twist);
        var halfWidth = _ramp.Width / 2;
        var middle = section.Point + side * (halfWidth * shift);
        var end = side * Math.Max(halfWidth + extra, ShortestBoard / 2);
        var along = Vector3.Transform(section.Forward, twist) * _ramp.PlankWidth;
        var down = -section.Up * _ramp.Thickness;

        // The texture shows several boards side by side: a whole step in u is the next one.
        var kind = MathF.Floor(Noise.Hash(_count, 1) * 64);
        var board = new Polyloom { Material = _material, Shade = new Vector4(new Vector3(0.86f + 0.26f * Noise.Hash(_count, 2)), 1) };
        _count++;
        board.AddVertices(Profile(middle + end), makeSharp: true, overridedUVs: Uvs(1));
        board.AddVertices(Profile(middle - end), makeSharp: true, overridedUVs: Uvs(0.1f));
        board.FillEnds(makeSharp: true, [new(kind + 0.1f, 0), new(kind + 0.1f, 0.1f), new(kind + 1, 0.1f), new(kind + 1, 0)]);
        _build.CreateMesh(board, "Plank").Transform.SetParent(_holder);

        Vector3[] Profile(Vector3 at) => [at + down, at, at + along, at + along + down, at + down];

        Vector2[] Uvs(float v) => [new(kind, v), new(kind + 0.1f, v), new(kind + 1, v), new(kind + 1.1f, v), new(kind + 2, v)];
    }

    public void AddUnderPlanks(RampSection section)
    {
        if (!_ramp.PlankDrawUnderPlanks_) return;

        var offset = section.Right * (_ramp.Width / 2 - _ramp.PlankUnderPlankPositionFromEdge - _ramp.PlankUnderPlankWidht_ / 2);
        var half = section.Right * (_ramp.PlankUnderPlankWidht_ / 2);
        var height = section.Up * _ramp.PlankUnderPlankHeight_;
        // From the upper edge of the beam: it lies on the boards or hangs below them.
        var top = _ramp.PlankDrawUnderPlanksOnTop ? section.Point + height : section.Point - section.Up * _ramp.Thickness;
        Sweep(_left, top - offset);
        Sweep(_right, top + offset);

        void Sweep(Polyloom beam, Vector3 at) =>
            beam.AddVertices([at + half, at + half - height, at - half - height, at - half], closeLoop: true, makeSharp: true);
    }

    public void Finish()
    {
        _left.FillEnds(makeSharp: true);
        _right.FillEnds(makeSharp: true);
        _build.CreateMesh(_left, "Left UnderPlank");
        _build.CreateMesh(_right, "Right UnderPlank");
    }
}
