namespace Brackenride;

/// <summary>Puts a ramp on legs: a cross beam under the deck where a stand is due, and what carries it.</summary>
sealed class RampStands(RampBuild build, RampLine line)
{
    /// <summary>Crossing braces lie beside each other, not in each other.</summary>
    const float BraceOffset = 0.01f;

    /// <summary>Degrees from the vertical, splay and tilt together, up to which a brace meets its leg within reach.</summary>
    const float LargestLean = 80;

    readonly RampParameters _ramp = build.Ramp.RampParams;
    readonly SupportBeams _beams = build.Ramp.SupportBeamParams;
    int _placed;

    float HalfWidth => _ramp.Width / 2;

    public void AddWhenDue(float share, float previousShare, Vector3 point, Vector3 chord)
    {
        if (!IsDue(share)) return;

        var forward = chord.Normalised();
        // Under a wall there is no below; the next place may be better.
        if (MathF.Abs(forward.Y) >= 0.999f || forward == Vector3.Zero) return;

        var levelForward = build.FollowsPath ? (line.GetPathPosition(share) - line.GetPathPosition(previousShare)).Normalised() : Vector3.UnitZ;
        Spawn(point, forward, levelForward, _placed);
        _placed++;
    }

    bool IsDue(float share) =>
        !_ramp.CreateSolid && _beams.CreatSupportBeams && _placed < _beams.NumberOfOfStands && _beams.Type != SupportBeamType.ConstructionScaffolding
        && share >= _beams.PlaceOf(_placed);

    void Spawn(Vector3 point, Vector3 forward, Vector3 levelForward, int index)
    {
        var ahead = forward.Flat().Normalised();
        var left = ahead == Vector3.Zero ? -Vector3.UnitX : ahead.Turned(-90, Vector3.UnitY);
        var toBeam = forward.Turned(-90, left) * (_beams.BeamWidth / 2 + _ramp.Thickness);
        var single = _beams.Type == SupportBeamType.Single && index < _beams.SingleSupportBeamParameters.Length
            ? _beams.SingleSupportBeamParameters[index]
            : null;
        if (single is { CreateSupportAbove: true }) toBeam = Vector3.UnitY * (_beams.BeamWidth / 2);
        // On the upper half of a loop the far side of the deck is the one above.
        if (levelForward != Vector3.Zero && Vectors.Angle(forward, levelForward) > 90) toBeam = -toBeam;

        if (_beams.Type == SupportBeamType.SideMount)
        {
            AddSideMount(point + toBeam, toBeam, -left, levelForward);
            return;
        }

        var down = (-Vector3.UnitY).Turned(single?.Angle ?? 0, Vector3.UnitX);
        if (build.MeasuresLegs) MeasureLegs(point, down, single);

        var up = toBeam.Normalised();
        var beam = point + toBeam;
        var reach = -left * (_beams.SupportBeamOutsideAmount + HalfWidth);
        // The camera looks right at the ends of the cross beam.
        build.SpawnCube(beam + reach, beam - reach, up, _beams.BeamWidth, drawEnds: true);

        var toLeg = -left * (_beams.SupportBeamOutsideAmount / 2 + HalfWidth);
        var (rightTop, leftTop) = (beam + toLeg, beam - toLeg);
        if (_beams.Type == SupportBeamType.Chain)
        {
            HangChain(rightTop, up, ahead);
            HangChain(leftTop, up, ahead);
        }
        else if (_beams.Type == SupportBeamType.Single) AddStraightLegs(rightTop, leftTop, down * (single?.Length ?? _beams.VerticalBeamLenght));
        else if (_beams.VerticalBeamAngle < 0.01f) AddStraightLegs(rightTop, leftTop, -Vector3.UnitY * _beams.VerticalBeamLenght);
        else AddForks(rightTop, leftTop, ahead, left, -up);
    }

    /// <summary>Single stands have a length each; all others are as long as the longest must be.</summary>
    void MeasureLegs(Vector3 from, Vector3 down, SingleSupportBeamParameters? single)
    {
        var length = LegRays.ToNearest(from, down) + 1;
        if (single is not null) single.Length = length;
        else _beams.VerticalBeamLenght = Math.Max(_beams.VerticalBeamLenght, length);
    }

    void AddStraightLegs(Vector3 rightTop, Vector3 leftTop, Vector3 leg)
    {
        var up = leg.Normalised().Turned(90, Vector3.UnitX);
        build.SpawnCube(rightTop, rightTop + leg, up, _beams.BeamWidth, drawEnds: true);
        build.SpawnCube(leftTop, leftTop + leg, up, _beams.BeamWidth, drawEnds: true);
    }

    void AddForks(Vector3 rightTop, Vector3 leftTop, Vector3 ahead, Vector3 left, Vector3 up)
    {
        var length = _beams.VerticalBeamLenght;
        var first = ahead.Turned(_beams.VerticalBeamAngle - 90, left) * length;
        var second = ahead.Turned(-90 - _beams.VerticalBeamAngle, left) * length;
        build.SpawnCube(leftTop, leftTop + first, up, _beams.BeamWidth, drawEnds: true);
        build.SpawnCube(leftTop, leftTop + second, up, _beams.BeamWidth, drawEnds: true);
        build.SpawnCube(rightTop, rightTop + second, up, _beams.BeamWidth, drawEnds: true);
        build.SpawnCube(rightTop, rightTop + first, up, _beams.BeamWidth, drawEnds: true);

        if (_beams.DistanceBetweenHorizontalBeams <= 0 || _beams.VerticalBeamAngle + MathF.Abs(_beams.HorizontalBeamAngle) > LargestLean) return;
        for (var depth = _beams.DistanceBetweenHorizontalBeams; depth < length; depth += _beams.DistanceBetweenHorizontalBeams)
            AddBraces(rightTop - Vector3.UnitY * depth, leftTop - Vector3.UnitY * depth, depth, ahead, up);
    }

    /// <summary>A tilted cross on each side, from leg to leg; the law of sines says how far it reaches.</summary>
    void AddBraces(Vector3 right, Vector3 left, float depth, Vector3 ahead, Vector3 up)
    {
        var (splay, tilt) = (_beams.VerticalBeamAngle, _beams.HorizontalBeamAngle);
        var across = (right - left).Normalised();
        var shorter = depth * Sin(splay) / Sin(90 - splay + tilt);
        var longer = depth * Sin(splay) / Sin(90 - splay - tilt);
        var falling = ahead.Turned(tilt, across);
        var rising = ahead.Turned(-tilt, across);
        var aside = across * -BraceOffset;

        foreach (var middle in (ReadOnlySpan<Vector3>)[left, right])
        {
            build.SpawnCube(middle - falling * shorter + aside, middle + falling * longer + aside, up, _beams.BeamWidth);
            build.SpawnCube(middle + rising * shorter + 2 * aside, middle - rising * longer + 2 * aside, up, _beams.BeamWidth);
        }

        static float Sin(float degrees) => MathF.Sin(degrees / Vectors.DegreesPerRadian);
    }

    /// <summary>One beam under the deck; its long end is always on the level's left.</summary>
    void AddSideMount(Vector3 beam, Vector3 toBeam, Vector3 right, Vector3 levelForward)
    {
        if (levelForward != Vector3.Zero && Vectors.Angle(right, levelForward.Turned(90, Vector3.UnitY)) > 90) right = -right;
        build.SpawnCube(
            beam + right * (HalfWidth + _beams.RightOverAbount), beam - right * (HalfWidth + _beams.LeftOverAbount),
            toBeam.Normalised(), _beams.BeamWidth, drawEnds: true);
    }

    void HangChain(Vector3 top, Vector3 up, Vector3 ahead)
    {
        var chain = new SceneObject("Chain", build.Ramp.Transform);
        chain.Transform.SetPose(top + ahead * (_beams.ChainThickness / 2), Rotations.Look(ahead, up));
        chain.AddComponent<ChainCreator>().Initialize(new ChainCreator.ChainParameters
        {
            ChainLength = _beams.ChainLength, ChainWidth = 0.15f * _beams.ChainLength, ChainThickness = _beams.ChainThickness,
            Length = _beams.VerticalBeamLenght, Material = build.Ramp.GetSupportBeamMaterial(),
        });
    }
}
