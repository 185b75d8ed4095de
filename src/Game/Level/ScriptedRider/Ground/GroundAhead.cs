namespace Brackenride;

/// <summary>
/// What the scripted rider sees of the track, from some way behind him to as far as he can plan, now and in the next seconds:
/// he knows the beat of all that moves there, as somebody does who has watched it for a while.
/// </summary>
sealed class GroundAhead
{
    public const float Behind = 25;
    public const float Ahead = 70;

    const float SecondsPerView = 0.1f;
    const int Views = 80;
    const int SamplesBehind = (int)(Behind / GroundView.Spacing);

    /// <summary>Bridges that start above this don't count as ground; nor does what lies so much deeper that a fall there is the end.</summary>
    const float HeadRoom = 2;
    const float HeadRoomAboveGround = 4;
    const float DeepestView = 40;

    const int HalvingsOfBreaks = 4;

    readonly GroundView _still = new();
    readonly GroundView?[] _views = new GroundView?[Views];
    readonly bool[] _isSeen = new bool[Views];
    readonly List<(Collider Collider, Bounds Bounds)> _pits = [];
    readonly List<ForeseenDeck> _decks = [];
    readonly List<ForeseenDeck> _near = [];
    LevelWay _way = null!;
    Vector3 _besideWay;

    /// <summary>How it is at present.</summary>
    public GroundView Now => At(0);

    /// <summary>Whether a deck will come by there that moves, or blinks.</summary>
    public bool IsServed(float place)
    {
        foreach (var deck in _near)
            if (deck.Serves(place)) return true;
        return false;
    }

    /// <summary>How it will be in some seconds.</summary>
    public GroundView At(float seconds)
    {
        if (_near.Count == 0) return _still;
        var i = Math.Min((int)(seconds / SecondsPerView), Views - 1);
        var view = _views[i] ??= new GroundView();
        if (_isSeen[i]) return view;
        _isSeen[i] = true;
        view.CopyFrom(_still);
        foreach (var deck in _near) deck.LayInto(view, i * SecondsPerView);
        view.Finish();
        return view;
    }

    /// <summary>Remembers where falling in is deadly, so that what lies down there is no ground, and what moves in the level.</summary>
    public void Learn(LevelWay way)
    {
        _way = way;
        _pits.Clear();
        foreach (var collider in Scenes.FindAll<Collider>())
            if (collider.IsTrigger && collider.SceneObject.Tag is "killzone" or "deadly") _pits.Add((collider, collider.Bounds));
        _decks.Clear();
        _decks.AddRange(ForeseenDeck.FindAll(way));
    }

    public void Look(Vector3 from)
    {
        var place = _way.PlaceOf(from);
        _besideWay = (from - _way.At(place).Point) with { Y = 0 };
        _still.Begin((MathF.Round(place / GroundView.Spacing) - SamplesBehind) * GroundView.Spacing);
        Scan(SamplesBehind, GroundView.Count - 1, 1, from.Y);
        Scan(SamplesBehind, 0, -1, from.Y);
        _still.Finish();
        Array.Clear(_isSeen);
        _near.Clear();
        foreach (var deck in _decks)
            if (deck.IsNear(place, from.Y)) _near.Add(deck);
    }

    void Scan(int from, int to, int step, float height)
    {
        var ceiling = height + HeadRoom;
        for (var i = from; ; i += step)
        {
            ref var sample = ref _still[i];
            foreach (var deck in _decks)
                if (deck.Serves(_still.PlaceOf(i))) ceiling = Math.Max(ceiling, deck.Highest + HeadRoom);
            sample = LookDown(_still.PlaceOf(i), ceiling);
            if (sample.IsThere) ceiling = Math.Max(ceiling, sample.Height + HeadRoomAboveGround);
            if (i != from) FindBreak(step > 0 ? i - 1 : i, ceiling);
            if (i == to) return;
        }
    }

    void FindBreak(int i, float ceiling)
    {
        var (a, b) = (_still[i], _still[i + 1]);
        _still.SetBreak(i, float.NaN);
        if (!GroundView.IsBreak(a, b)) return;

        var (near, far) = (_still.PlaceOf(i), _still.PlaceOf(i + 1));
        for (var k = 0; k < HalvingsOfBreaks; k++)
        {
            var middle = (near + far) / 2;
            var sample = LookDown(middle, ceiling);
            if (sample.IsThere == a.IsThere && (!a.IsThere || !b.IsThere || IsNearerTo(a, b, sample.Height))) near = middle;
            else far = middle;
        }
        _still.SetBreak(i, (near + far) / 2);
    }

    static bool IsNearerTo(in GroundSample a, in GroundSample b, float height) => MathF.Abs(height - a.Height) < MathF.Abs(height - b.Height);

    /// <summary>Looks through decks that move, which are laid over the rest, and through loops, which are ridden in another way.</summary>
    GroundSample LookDown(float place, float ceiling)
    {
        const float belowSurface = 0.01f, highestToe = 0.3f;
        var (middle, forward) = _way.At(place);
        var from = (middle + _besideWay) with { Y = ceiling };
        RayHit hit;
        while (true)
        {
            if (!PhysicsWorld.Raycast(from, -Vector3.UnitY, DeepestView, out hit, Wheel.GroundLayers)) return default;
            if (LoopSense.LoopOf(hit.Collider) is { } loop)
            {
                // Its boards begin on the track.
                var foot = loop.Transform.Position.Y;
                if (hit.Point.Y < foot + highestToe) return new GroundSample(true, foot, 0);
            }
            else if (!IsMoving(hit.Collider))
            {
                break;
            }
            from.Y = hit.Point.Y - belowSurface;
        }
        if (hit.SceneObject.Tag == "deadly" || IsInPit(hit.Point)) return default;
        return new GroundSample(true, hit.Point.Y, -Vector3.Dot(hit.Normal, forward) / Math.Max(hit.Normal.Y, 0.01f));
    }

    bool IsMoving(Collider collider)
    {
        foreach (var deck in _decks)
            if (deck.Collider == collider) return true;
        return false;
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
}
