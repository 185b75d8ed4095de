namespace Brackenride;

/// <summary>
/// A way over the ground made of straights and arcs, laid end to end from its object's place in the direction that it faces. Roads follow it.
/// </summary>
public sealed class PiecePath : Component
{
    /// <summary>How finely an object that is new on the path is looked for.</summary>
    const float SearchStep = 3;

    public List<PathPiece> PathPieces = [];

    readonly List<Stretch> _stretches = [];
    readonly Dictionary<Transform, PathState> _entitiesOnPath = [];

    public bool IsInitialized { get; set; }

    public float TotalLength { get; set; }

    public Vector3 Position => Transform.Position;

    public Quaternion Rotation => Transform.Rotation;

    public Vector3 StartPosition => _stretches[0].Start;

    public Vector3 StartDirection => _stretches[0].StartDirection;

    public Vector3 EndPosition => _stretches[^1].End;

    public Vector3 EndDirection => _stretches[^1].EndDirection;

    /// <summary>Lays the pieces anew from where the object stands now.</summary>
    public void Initialize()
    {
        _stretches.Clear();
        TotalLength = 0;
        foreach (var piece in PathPieces) TotalLength += piece.GetPieceLength();

        var (place, direction, share) = (Position, Transform.Forward, 0f);
        foreach (var piece in PathPieces)
        {
            var (end, endDirection) = piece.IsLine
                ? (place + direction * piece.Length, direction)
                : (Helpers.GetCirclePathPosition(place, CenterOf(piece, place, direction), piece.Angle), direction.Turned(piece.Angle, Vector3.UnitY));
            var length01 = piece.GetPieceLength() / TotalLength;
            _stretches.Add(new Stretch(piece, place, direction, end, endDirection, share, length01));
            (place, direction, share) = (end, endDirection, share + length01);
        }
        IsInitialized = true;
    }

    /// <summary>The place at a share of the whole length. Beyond the path's ends a straight stops and an arc goes on round.</summary>
    public PathPosition GetPathPosition(float position01)
    {
        var stretch = StretchAt(position01);
        var (place, direction) = At(stretch, Helpers.InverseLerpUnclamped(stretch.From01, stretch.From01 + stretch.Length01, position01));
        return new PathPosition(place, direction.SignedYaw(), position01);
    }

    /// <summary>The place beside a moving object. It is followed from piece to piece, one a call, so that a path may cross itself.</summary>
    public PathPosition GetPathPosition(Transform entity)
    {
        var state = GetPathState(entity);
        if (!IsInsidePiece(entity.Position, state))
        {
            if (state.Index > 0 && IsInFrontOfPiece(entity.Position, state.Index)) state = new PathState(state.Index - 1, 1);
            else if (state.Index < _stretches.Count - 1) state = new PathState(state.Index + 1, 0);
        }

        var stretch = _stretches[state.Index];
        Vector3 closest;
        float share;
        var direction = stretch.StartDirection;
        if (stretch.Piece.IsLine)
        {
            closest = Helpers.GetClosestPointOnLineSegment(entity.Position, stretch.Start, stretch.End);
            share = Helpers.InverseLerp(stretch.Start, stretch.End, closest with { Y = entity.Position.Y });
        }
        else
        {
            closest = Helpers.GetClosestPointOnCircleArc(entity.Position, stretch.Start, stretch.End, CenterOf(stretch), stretch.Piece.Angle, out share);
            direction = direction.Turned(stretch.Piece.Angle * share, Vector3.UnitY);
        }

        _entitiesOnPath[entity] = new PathState(state.Index, share);
        return new PathPosition(closest with { Y = entity.Position.Y }, direction.SignedYaw(), Math.Clamp(stretch.From01 + share * stretch.Length01, 0, 1));
    }

    protected override void OnCreate() => Initialize();

    Stretch StretchAt(float position01)
    {
        foreach (var stretch in _stretches)
            if (stretch.From01 + stretch.Length01 > position01) return stretch;
        return _stretches[^1];
    }

    PathState GetPathState(Transform entity)
    {
        if (_entitiesOnPath.TryGetValue(entity, out var known)) return known;

        var nearest = float.MaxValue;
        var state = new PathState(0, 0);
        for (var i = 0; i < _stretches.Count; i++)
        {
            var length = _stretches[i].Piece.GetPieceLength();
            for (var along = 0f; along < length; along += SearchStep)
            {
                var distance = Vector3.Distance(At(_stretches[i], along / length).Place, entity.Position);
                if (distance >= nearest) continue;
                nearest = distance;
                state = new PathState(i, along / length);
            }
        }
        return state;
    }

    /// <summary>
    /// An arc has no corner to compare with: near its start the start's direction decides, else its end's. How high the object is doesn't count.
    /// </summary>
    bool IsInsidePiece(Vector3 place, PathState state)
    {
        var stretch = _stretches[state.Index];
        if (stretch.Piece.IsLine) return Helpers.IsProjectedPointInsideLineSegment(place, stretch.Start, stretch.End);
        return state.Share < 0.5f
            ? Vectors.Angle((place - stretch.Start).Flat(), stretch.StartDirection) < 90
            : Vectors.Angle((place - stretch.End).Flat(), stretch.EndDirection) > 90;
    }

    bool IsInFrontOfPiece(Vector3 place, int index) => Vectors.Angle((place - _stretches[index].Start).Flat(), _stretches[index].StartDirection) > 90;

    static (Vector3 Place, Vector3 Direction) At(Stretch stretch, float share)
    {
        if (stretch.Piece.IsLine) return (Vector3.Lerp(stretch.Start, stretch.End, Math.Clamp(share, 0, 1)), stretch.StartDirection);
        var angle = share * stretch.Piece.Angle;
        return (Helpers.GetCirclePathPosition(stretch.Start, CenterOf(stretch), angle), stretch.StartDirection.Turned(angle, Vector3.UnitY));
    }

    static Vector3 CenterOf(Stretch stretch) => CenterOf(stretch.Piece, stretch.Start, stretch.StartDirection);

    static Vector3 CenterOf(PathPiece piece, Vector3 start, Vector3 direction) =>
        start + direction.Turned(piece.Angle >= 0 ? 90 : -90, Vector3.UnitY) * piece.Radius;

    readonly record struct Stretch(PathPiece Piece, Vector3 Start, Vector3 StartDirection, Vector3 End, Vector3 EndDirection, float From01, float Length01);

    /// <summary>On which piece an object is, and how far along it.</summary>
    readonly record struct PathState(int Index, float Share);
}
