namespace Brackenride;

/// <summary>The slab that carries the bike: its surface, its underside, and kerbs or walls at its edges.</summary>
sealed class RampDeck
{
    /// <summary>Little light comes below a deck.</summary>
    static readonly Vector4 _below = new(0.8f, 0.8f, 0.8f, 0.45f);

    readonly RampBuild _build;
    readonly RampParameters _ramp;
    readonly BorderParameters _border;
    readonly Vector3 _start;
    readonly bool _hasBorders;
    readonly Polyloom _top, _bottom, _right, _left;

    /// <summary>How far the kerbs' texture has run, in repeats.</summary>
    float _borderLength;

    public RampDeck(RampBuild build)
    {
        _build = build;
        _ramp = build.Ramp.RampParams;
        _border = build.Ramp.BorderParams;
        _start = build.Ramp.GetPoint(0);
        _hasBorders = _border.CreateBorder && !_ramp.CreateSolid;

        var material = build.Ramp.GetRampMaterial();
        _top = new Polyloom { Material = material, UvScale = _ramp.UVScale, InvertUV = _ramp.FlipUV };
        _bottom = new Polyloom { Material = material, UvScale = _ramp.UVScale, InvertUV = _ramp.FlipUV, Shade = _below };
        var side = _hasBorders ? build.Ramp.GetBorderMaterial() : material;
        _right = new Polyloom { Material = side };
        _left = new Polyloom { Material = side };
    }

    /// <summary>Closes the slab at its start or end: a row at the height of its underside.</summary>
    public void AddEnd(RampSection end)
    {
        var (middle, side) = (end.Point - end.Up * _ramp.Thickness, end.Right * (_ramp.Width / 2));
        _top.AddVertices([middle - side, middle + side]);
    }

    /// <param name="way">From the section before to this one.</param>
    public void Add(RampSection section, Vector3 way, bool isLast)
    {
        _borderLength += (_build.FollowsPath ? way.Flat() : way).Length() / _border.UVScale;
        var side = section.Right * (_ramp.Width / 2);
        var (right, left) = (section.Point + side, section.Point - side);
        var down = -section.Up * _ramp.Thickness;

        _top.AddVertices([left, right]);
        _bottom.AddVertices([right + down, left + down]);
        if (_hasBorders) AddBorders(section, right, left, down, isLast);
        else AddWalls(right, left, down);
    }

    public void FinishSides()
    {
        if (!_hasBorders)
        {
            // The names are crossed, and whoever looks for a wall knows them so.
            _build.CreateMesh(_left, "r");
            _build.CreateMesh(_right, "l");
            return;
        }

        // A kerb's end looks as its side does, a little in from the joint that a texture may begin with.
        var width = _border.Width / _border.UVScale;
        ReadOnlySpan<Vector2> ends = [BorderUv(0.25f, width), BorderUv(0.25f, 2 * width), BorderUv(0.5f, 2 * width), BorderUv(0.5f, width)];
        _left.FillEnds(makeSharp: true, ends);
        _right.FillEnds(makeSharp: true, ends);
        if (_border.MakeSharp) _right.AddPolyloom(_left);
        else _build.CreateMesh(_left, "Borders");
        _build.CreateMesh(_right, "Borders");
    }

    public void FinishSurface()
    {
        var top = _build.CreateMesh(_top, "Ramp");
        var bottom = _build.CreateMesh(_bottom, "RampBottom");
        // Where boards are seen, the surface below them only carries the collider.
        if (_ramp.UsePlanks) top.Enabled = bottom.Enabled = false;
        if (_ramp.AddCollider)
            _top.AddCollider(_ramp.Width, _ramp.CreateSolid ? 0.1f : _ramp.Thickness, _build.FollowsPath, _build.Ramp.RampData?.GetPhysicsMaterial());
    }

    void AddBorders(RampSection section, Vector3 right, Vector3 left, Vector3 down, bool isLast)
    {
        var (up, outwards) = (section.Up * _border.StepHeight, section.Right * _border.Width);
        Span<Vector2> uvs = stackalloc Vector2[5];
        for (var i = 0; i < 5; i++) uvs[i] = BorderUv(i * 0.25f, _borderLength);

        Sweep(_right, [right + up, right + outwards + up, right + outwards + down, right + down, right + up], uvs);
        Sweep(_left, [left - outwards + up, left + up, left + down, left - outwards + down, left - outwards + up], uvs);

        void Sweep(Polyloom border, ReadOnlySpan<Vector3> profile, ReadOnlySpan<Vector2> profileUvs) =>
            border.AddVertices(profile, makeSharp: _border.MakeSharp, dontAddTris: isLast, overridedUVs: profileUvs);
    }

    Vector2 BorderUv(float around, float along) => _border.FlipUV ? new Vector2(along, around) : new Vector2(around, along);

    void AddWalls(Vector3 right, Vector3 left, Vector3 down)
    {
        Span<Vector2> rightUvs = stackalloc Vector2[2], leftUvs = stackalloc Vector2[2];
        if (_ramp.CreateSolid)
        {
            rightUvs[0] = FromTheSide(right);
            rightUvs[1] = FromTheSide(right + down);
            leftUvs[0] = FromTheSide(left + down);
            leftUvs[1] = FromTheSide(left);
        }
        else
        {
            // A narrow strip from either edge of the deck's texture.
            var along = _top.UVs[^1].Y;
            (rightUvs[0], rightUvs[1]) = (new Vector2(0.9f, along), new Vector2(1, along));
            (leftUvs[0], leftUvs[1]) = (new Vector2(0.1f, along), new Vector2(0, along));
        }
        _right.AddVertices([right, right + down], overridedUVs: rightUvs);
        _left.AddVertices([left + down, left], overridedUVs: leftUvs);
    }

    Vector2 FromTheSide(Vector3 place)
    {
        var along = _build.FollowsPath ? _borderLength * _border.UVScale : place.Z - _start.Z;
        return new Vector2(along, place.Y - _start.Y) / (_ramp.Width * _ramp.UVScale);
    }
}
