namespace Brackenride;

/// <summary>A deck that moves or blinks, and where it will be in some seconds.</summary>
sealed class ForeseenDeck
{
    readonly LevelWay _way;
    readonly BoxCollider _box;
    readonly float _from, _to;
    readonly Func<float, Vector3?> _moveIn;

    /// <param name="moveIn">How far it will have moved after so many seconds; nothing when it won't be there.</param>
    ForeseenDeck(LevelWay way, BoxCollider box, Vector3 start, Vector3 end, Func<float, Vector3?> moveIn)
    {
        const float around = 2;
        (_way, _box, _moveIn) = (way.Beside(start), box, moveIn);
        var (from, to) = (_way.PlaceOf(start), _way.PlaceOf(end));
        (_from, _to) = (Math.Min(from, to) - box.Size.Z / 2 - around, Math.Max(from, to) + box.Size.Z / 2 + around);
        Highest = Math.Max(start.Y, end.Y);
    }

    /// <summary>Up to which it can take a rider.</summary>
    public float Highest { get; }

    public Collider Collider => _box;

    public static IEnumerable<ForeseenDeck> FindAll(LevelWay way)
    {
        foreach (var platform in Scenes.FindAll<MovingPlatform>())
            foreach (var part in platform.Parts)
                foreach (var box in BoxesOf(part.Deck))
                    yield return new ForeseenDeck(way, box, part.Start, part.End, seconds => platform.MoveIn(part, seconds));
        foreach (var timer in Scenes.FindAll<ActivateObjectTimer>())
            foreach (var deck in timer.activeObjects)
                foreach (var box in BoxesOf(deck))
                    yield return new ForeseenDeck(way, box, deck.Transform.Position, deck.Transform.Position,
                        seconds => timer.IsOnIn(seconds) ? Vector3.Zero : null);
    }

    public bool IsNear(float place, float height)
    {
        const float farthest = 15;
        var surface = Surface;
        return _way.PlaceOf(surface) - place is > -GroundAhead.Behind and < GroundAhead.Ahead && MathF.Abs(surface.Y - height) < farthest;
    }

    /// <summary>Whether it can help a rider on from there.</summary>
    public bool Serves(float place) => place > _from && place < _to;

    public void LayInto(GroundView view, float seconds)
    {
        const float moment = 0.1f, doubtPerSecond = 0.08f, mostDoubt = 0.3f;
        // Nobody comes by at the very moment that he thought of:
        // a deck has to be there a little earlier and later too, and one that hangs over the track has to be gone.
        var doubt = Math.Min(mostDoubt, doubtPerSecond * seconds);
        var (early, late) = (_moveIn(seconds - doubt), _moveIn(seconds + doubt));
        if ((early is null || late is null) && !view.TryGet(_way.PlaceOf(Surface), out _)) return;
        if ((_moveIn(seconds) ?? early ?? late) is not { } move) return;
        var surface = Surface + move;
        var place = _way.PlaceOf(surface);
        var forward = _way.At(place).Forward;
        var speed = ((_moveIn(seconds + moment) ?? move) - move) / moment;
        var half = _box.Size.Z / 2;
        view.Lay(place - half, place + half, new GroundSample(true, surface.Y, 0, new Vector2(Vector3.Dot(speed, forward), speed.Y)));
    }

    Vector3 Surface => _box.Transform.Position + _box.Center + Vector3.UnitY * (_box.Size.Y / 2);

    static IEnumerable<BoxCollider> BoxesOf(SceneObject deck) =>
        deck.GetComponentsInChildren<BoxCollider>(includeInactive: true).Where(static box => !box.IsTrigger);
}
