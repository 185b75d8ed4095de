namespace Brackenride;

/// <summary>
/// What the scripted rider sees of the track: heights and slopes along the level, from some way behind him to as far as he can plan,
/// and the places where the ground breaks off or steps up or down.
/// </summary>
sealed class GroundAhead
{
    public const float Behind = 25;
    public const float Ahead = 70;

    const float Spacing = 0.5f;
    const int SamplesBehind = (int)(Behind / Spacing);
    const int Count = SamplesBehind + (int)(Ahead / Spacing) + 1;

    /// <summary>Bridges that start above this don't count as ground; nor does what lies so much deeper that a fall there is the end.</summary>
    const float HeadRoom = 2;
    const float HeadRoomAboveGround = 4;
    const float DeepestView = 40;

    const int HalvingsOfBreaks = 4;

    readonly GroundSample[] _samples = new GroundSample[Count];
    readonly float[] _breaks = new float[Count];
    readonly GroundBreak[] _breakList = new GroundBreak[Count];
    readonly List<(Collider Collider, Bounds Bounds)> _pits = [];
    LevelWay _way = null!;
    Vector3 _besideWay;
    float _first;
    int _breakCount;

    /// <summary>Breaks in the ground in riding order.</summary>
    public ReadOnlySpan<GroundBreak> Breaks => _breakList.AsSpan(0, _breakCount);

    public float Lowest { get; private set; }

    public float End => _first + (Count - 1) * Spacing;

    /// <summary>Remembers where falling in is deadly: what lies down there is no ground.</summary>
    public void Learn(LevelWay way)
    {
        _way = way;
        _pits.Clear();
        foreach (var collider in Scenes.FindAll<Collider>())
            if (collider.IsTrigger && collider.SceneObject.Tag is "killzone" or "deadly") _pits.Add((collider, collider.Bounds));
    }

    public void Look(Vector3 from)
    {
        var place = _way.PlaceOf(from);
        _besideWay = (from - _way.At(place).Point) with { Y = 0 };
        _first = (MathF.Round(place / Spacing) - SamplesBehind) * Spacing;
        Lowest = float.MaxValue;
        Scan(SamplesBehind, Count - 1, 1, from.Y);
        Scan(SamplesBehind, 0, -1, from.Y);
        ListBreaks();
    }

    /// <summary>False where there is no ground.</summary>
    public bool TryGet(float place, out GroundSample ground)
    {
        var at = Math.Clamp((place - _first) / Spacing, 0, Count - 1.001f);
        var i = (int)at;
        ref var a = ref _samples[i];
        ref var b = ref _samples[i + 1];
        if (float.IsNaN(_breaks[i]))
        {
            var t = at - i;
            ground = new GroundSample(a.IsThere, a.Height + (b.Height - a.Height) * t, a.Slope + (b.Slope - a.Slope) * t);
        }
        else if (place < _breaks[i])
        {
            ground = a with { Height = a.Height + a.Slope * (place - _first - i * Spacing) };
        }
        else
        {
            ground = b with { Height = b.Height + b.Slope * (place - _first - (i + 1) * Spacing) };
        }
        return ground.IsThere;
    }

    /// <summary>Whether a lip that throws the bike upwards comes within a moment: brakes would spoil the flight.</summary>
    public bool IsLipNear(float place, float speed)
    {
        const float seconds = 0.4f, risingSlope = 0.08f;
        foreach (ref readonly var found in Breaks)
            if (found.Place > place && found.Before is { IsThere: true, Slope: > risingSlope }) return found.Place - place < seconds * speed;
        return false;
    }

    /// <summary>The next place ahead where the ground ends or steps up.</summary>
    public float? NextObstacle(float place)
    {
        const float sight = 30;
        foreach (ref readonly var found in Breaks)
            if (found.Place > place && found.Place < place + sight && found.Before.IsThere && (!found.After.IsThere || found.StepUp > 0)) return found.Place;
        return null;
    }

    /// <summary>For a new run-up: who rolls back faster needs more of it.</summary>
    public bool HasRoomBehind(float place, float speedBack)
    {
        const float room = 2.7f, braking = 8, deepestDrop = 0.8f, highestStep = 0.2f;
        var needed = room + (speedBack > 0 ? speedBack * speedBack / (2 * braking) : 0);
        foreach (ref readonly var found in Breaks)
            if (found.Place < place && found.Place > place - needed && (!found.Before.IsThere || found.StepUp is > deepestDrop or < -highestStep)) return false;
        return true;
    }

    void Scan(int from, int to, int step, float height)
    {
        var ceiling = height + HeadRoom;
        for (var i = from; ; i += step)
        {
            _samples[i] = LookDown(PlaceOf(i), ceiling);
            if (_samples[i].IsThere)
            {
                ceiling = Math.Max(ceiling, _samples[i].Height + HeadRoomAboveGround);
                Lowest = Math.Min(Lowest, _samples[i].Height);
            }
            if (i != from) FindBreak(step > 0 ? i - 1 : i, ceiling);
            if (i == to) return;
        }
    }

    void FindBreak(int i, float ceiling)
    {
        var (a, b) = (_samples[i], _samples[i + 1]);
        _breaks[i] = float.NaN;
        if (!IsBreak(a, b)) return;

        var (near, far) = (PlaceOf(i), PlaceOf(i + 1));
        for (var k = 0; k < HalvingsOfBreaks; k++)
        {
            var middle = (near + far) / 2;
            var sample = LookDown(middle, ceiling);
            if (sample.IsThere == a.IsThere && (!a.IsThere || !b.IsThere || IsNearerTo(a, b, sample.Height))) near = middle;
            else far = middle;
        }
        _breaks[i] = (near + far) / 2;
    }

    static bool IsBreak(in GroundSample a, in GroundSample b)
    {
        if (a.IsThere != b.IsThere) return true;
        return a.IsThere && MathF.Abs(a.Height - b.Height) > 0.1f + Spacing * Math.Max(MathF.Abs(a.Slope), MathF.Abs(b.Slope));
    }

    static bool IsNearerTo(in GroundSample a, in GroundSample b, float height) => MathF.Abs(height - a.Height) < MathF.Abs(height - b.Height);

    void ListBreaks()
    {
        _breakCount = 0;
        for (var i = 0; i < Count - 1; i++)
        {
            if (float.IsNaN(_breaks[i])) continue;
            TryGet(_breaks[i] - 0.01f, out var before);
            TryGet(_breaks[i] + 0.01f, out var after);
            _breakList[_breakCount++] = new GroundBreak(_breaks[i], before, after);
        }
    }

    GroundSample LookDown(float place, float ceiling)
    {
        var (middle, forward) = _way.At(place);
        var from = (middle + _besideWay) with { Y = ceiling };
        if (!PhysicsWorld.Raycast(from, -Vector3.UnitY, DeepestView, out var hit, Wheel.GroundLayers)) return default;
        if (hit.SceneObject.Tag == "deadly" || IsInPit(hit.Point)) return default;
        return new GroundSample(true, hit.Point.Y, -Vector3.Dot(hit.Normal, forward) / Math.Max(hit.Normal.Y, 0.01f));
    }

    bool IsInPit(Vector3 point)
    {
        foreach (var (pit, bounds) in _pits)
        {
            // What lies below a pit can't be reached either.
            var inside = point with { Y = Math.Max(point.Y, bounds.Min.Y) };
            if (bounds.Contains(inside) && pit.ClosestPoint(inside) == inside) return true;
        }
        return false;
    }

    float PlaceOf(int sample) => _first + sample * Spacing;
}
