/*
 * Builds a railway from Path's pieces and the height points, then drives a train along it in
 * physics steps. On enable, Create lays the pieces as stretches, has RailwayBuild join them with
 * the heights into _line, and lets CreateTrain put the cars on that. It needs at least two height
 * points, which CreateBalls lays out. While _line is null the driving methods do nothing, but Line
 * throws.
 */
namespace Brackenride;

/// <summary>Lays a railway or a roller coaster from its object's place, and runs a train on it.</summary>
[RunOrder(BikeOrder.Decks)]
public sealed partial class TrainCreator : Component, ICreatable
{
    const float LeastBallFrequency = 0.01f;

    public TrainData? TrainDataTemplate;
    public PathParameters Path = new();

    /// <summary>Lays the track after <see cref="Track"/> instead of the stock's own measures.</summary>
    public bool OverrideDefaultTrackValues;

    /// <summary>Cars bear this object's tag instead of their own.</summary>
    public bool OverrideTrainTag;

    public TrackParameters Track = new();
    public TrainParameters Train = new();
    public DitchParameters Ditch = new();
    public ConcreteStandParameters ConcreteStand = new();
    public RollerCoasterParameters RollerCoaster = new();

    TrackLine? _line;

    public bool IsCreated { get; set; }

    /// <summary>Its children give the track its heights.</summary>
    public Transform BallTransform => GetHolder(0);

    public Transform CreatedStuffTransform => GetHolder(1);

    public Transform TrainTransform => GetHolder(2);

    public TrackParameters TrackParams => OverrideDefaultTrackValues || TrainDataTemplate is null ? Track : TrainDataTemplate.DefaultTrackParameters;

    /// <summary>
    /// An arc's length is its angle in radians times the radius, whichever way it turns: 90 degrees
    /// at 100 m make about 157 m.
    /// </summary>
    public static float GetTrackLength(TrackPiece piece) => piece.IsLine ? piece.Length : MathF.Abs(piece.Angle) / Vectors.DegreesPerRadian * piece.Radius;

    /// <summary>Lays out the height points along the pieces. Each keeps its height; new ones have that of the builder.</summary>
    public void CreateBalls()
    {
        var stretches = TrackStretch.Lay(Path.TrackPieces, Transform);
        if (stretches.Count == 0) return;

        var length = stretches[^1].From + stretches[^1].Length;
        // 100 m at 0.5 points a metre give 50 points. There are never fewer than 2, since the
        // spacing below divides by count - 1.
        var (balls, count) = (BallTransform, Math.Max(2, (int)(length * Math.Max(Path.BallFrequency, LeastBallFrequency))));
        while (balls.ChildCount > count) balls.GetChild(balls.ChildCount - 1).SceneObject.DestroyNow();
        while (balls.ChildCount < count) new SceneObject("Ball", balls);
        // The distance only grows, so the search for the stretch goes on from where the last point
        // left it.
        for (var (i, at) = (0, 0); i < count; i++)
        {
            var along = length * i / (count - 1);
            while (at < stretches.Count - 1 && along > stretches[at + 1].From) at++;
            var place = stretches[at].At((along - stretches[at].From) / stretches[at].Length);
            balls.GetChild(i).Position = place with { Y = balls.GetChild(i).Position.Y };
        }
    }

    public void Create()
    {
        DestroyMeshes();
        _line = null;
        var stretches = TrackStretch.Lay(Path.TrackPieces, Transform);
        if (TrainDataTemplate is not { } data) Log.Error($"Railway '{Name}' has no stock to be built from.");
        else if (stretches.Count == 0) Log.Error($"Railway '{Name}' has no pieces of track.");
        else if (BallTransform.ChildCount < 2) Log.Error($"Railway '{Name}' has {BallTransform.ChildCount} points that tell its height. It needs two.");
        else
        {
            _line = new RailwayBuild(this, data, stretches).Lay(HeightCurve.Through(BallTransform, Math.Max(Path.BallFrequency, LeastBallFrequency)));
            CreateTrain();
        }
    }

    public void DestroyMeshes() => CreatedStuffTransform.DestroyAllChildrenImmediate();

    public void OnBake() { }

    protected override void OnEnable()
    {
        // An exception still leaves this method, so IsCreated tells that the attempt is over, not
        // that there is a track.
        try { Create(); }
        // The level opens without the train rather than not at all.
        finally { IsCreated = true; }
    }

    protected override void OnStart()
    {
        if (LevelController.Instance is not { } level) return;
        // The names are easily confused: OnCheckpoint puts the train back to its stored state,
        // while OnCheckpointReached stores it.
        level.OnCheckpointActivated += OnCheckpoint;
        level.OnCheckpointReached += OnCheckpointReached;
        level.OnGameStarted += OnRunStarted;
        level.OnRewound += ForgetCheckpoint;
    }

    protected override void OnPhysicsStep()
    {
        Drive();
        DriveGhost();
    }

    TrackLine Line => _line ?? throw new InvalidOperationException($"Railway '{Name}' has no track yet.");

    Transform GetHolder(int index)
    {
        // Holders are told apart only by their order among the children, so these names must stay
        // in step with the indices 0 to 2 above.
        if (Transform.ChildCount <= 2)
            foreach (var name in (ReadOnlySpan<string>)["Balls", "CreatedStuff", "Train"]) new SceneObject(name, Transform);
        return Transform.GetChild(index);
    }
}
