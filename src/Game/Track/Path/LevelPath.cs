namespace Brackenride;

/// <summary>
/// The level's centre line from the start spot to the goal. Bikes, camera, builders and checkpoints ask it where along the level
/// a place lies and which way the track runs there. A level without <see cref="Curve"/>s is one straight line.
/// </summary>
public sealed partial class LevelPath : Component
{
    /// <summary>Gaps between curves get a point each metre, but not many more than this.</summary>
    const float MostGapPoints = 100;

    PathLine? _line;
    int[] _curveStartIndexes = [];
    int[] _curveEndIndexes = [];
    Transform? _start;
    Transform? _goal;
    float _straightDistance;
    Plane _startToGoal;

    public static LevelPath? Instance { get => field.IfExists(); private set; }

    public Curve[] Curves { get; private set; } = [];

    public bool IsCurvedLevel => Curves.Length > 0;

    public bool IsInitialized { get; private set; }

    /// <summary>On straight levels, the upright plane through the start spot along its forward direction; it looks to the right.</summary>
    public Plane LevelPlane { get; private set; }

    /// <summary>On straight levels, the direction from the start to the goal, height included.</summary>
    public Vector3 LevelForward { get; private set; }

    /// <summary>On curved levels, the path's point at the last checkpoint.</summary>
    public int CheckpointIndex { get; private set; }

    /// <summary>On curved levels, how far along the level the last checkpoint is.</summary>
    public float CheckpointPercentage { get; private set; }

    public Goal? Goal => _goal.IfExists()?.GetComponent<Goal>();

    public Vector3 GoalPosition => GoalTransform.Position;

    public Vector3 GoalForward => GoalTransform.Forward;

    public Vector3 StartPosition => StartTransform.Position;

    public Vector3 StartForward => StartTransform.Forward;

    /// <summary>From the start to the goal as the crow flies, heights aside.</summary>
    public float LevelDistance => _straightDistance >= 1 ? _straightDistance : Vector3.Distance(StartPosition.Flat(), GoalPosition.Flat());

    /// <summary>From the start to the goal along all curves.</summary>
    public float PathLength => _line?.Length ?? LevelDistance;

    /// <summary>Which way the goal lies from the start, in degrees about the vertical.</summary>
    public float GetLevelAngle => (GoalPosition - StartPosition).SignedYaw();

    Transform StartTransform => _start ?? throw new InvalidOperationException("The level has no start spot.");

    Transform GoalTransform => _goal ?? throw new InvalidOperationException("The level has no goal.");

    PathLine Line => _line ?? throw new InvalidOperationException("The level's path was not initialised.");

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        LevelController.Instance.OnLevelLoaded += BeginRun;
        if (LevelController.Instance.DEBUG_TESTAUSTILA) InitializePath();
    }

    /// <summary>Finds the start, the goal and the curves, and lays the line through them anew.</summary>
    public void InitializePath()
    {
        IsInitialized = true;
        _start = Scenes.FindFirst<StartSpot>()?.Transform;
        _goal = Scenes.FindFirst<Goal>()?.Transform;
        if (_start is null || _goal is null)
        {
            _start = _goal = null;
            return;
        }

        Curves = [.. Helpers.GetAllInSameLevel<Curve>(_goal)];
        if (IsCurvedLevel) LayCurvedLine();
        else LayStraightLine();
    }

    /// <summary>The place on the path beside a position. On curved levels the index of the last answer keeps the search short.</summary>
    public PathPosition GetPathPosition(Vector3 position, ref int previousIndex)
    {
        if (!IsCurvedLevel) return OnStraightLine(position);
        previousIndex = GetIndex(position, previousIndex);
        return GetPathPosition(position, previousIndex);
    }

    public PathPosition GetPathPosition(Vector3 position, int index) => Line.At(position, index);

    public PathPosition GetPathPosition(Vector3 position)
    {
        InitializeWhenMissing();
        return IsCurvedLevel ? GetPathPosition(position, GetIndex(position)) : OnStraightLine(position);
    }

    /// <summary>The place at a share of the level, 0 to 1; other shares run straight on.</summary>
    public PathPosition GetPathPosition(float percentage01, ref int previousIndex)
    {
        InitializeWhenMissing();
        return IsCurvedLevel
            ? Line.At(percentage01, ref previousIndex)
            : new PathPosition(StartPosition + (GoalPosition - StartPosition) * percentage01, 0, percentage01);
    }

    /// <summary>Which way the path runs some metres beyond a share of the level. Whoever asks keeps his own index.</summary>
    public float GetAngleAhead(float percentage01, float metres, int index) =>
        GetPathPosition((percentage01 + metres / PathLength).Clamp01(), ref index).Angle;

    public int GetIndex(Vector3 position) => Line.FindNearest(position);

    public int GetIndex(Vector3 position, int previousIndex) => Line.FindNearest(position, previousIndex);

    /// <summary>How far along the level a position is. On straight levels it is below 0 behind the start and above 1 beyond the goal.</summary>
    public float GetPercentageOnPath(Vector3 position, ref int previousIndex)
    {
        InitializeWhenMissing();
        if (IsCurvedLevel) return GetPathPosition(position, ref previousIndex).Percentage01;
        if (_straightDistance < 1) return 0;

        var share = Vector3.Distance(position.Flat(), StartPosition.Flat()) / _straightDistance;
        return Vectors.Angle(position - StartPosition, GoalPosition - StartPosition) > 90 ? -share : share;
    }

    public float GetDistanceToGoal(Vector3 position) =>
        Vectors.Project(GoalPosition - position, (GoalPosition - StartPosition).Normalised()).Flat().Length();

    /// <summary>The radius of the curve at a share of the level; 0 between curves.</summary>
    public float GetCurrentCurveRadius(float position01) => CurveAt(position01)?.Radius ?? 0;

    /// <summary>The whole turn of the curve at a share of the level; 0 between curves.</summary>
    public float GetCurrentCurveAngle(float position01) => CurveAt(position01)?.Angle ?? 0;

    /// <summary>Puts a checkpoint on the path and remembers how far along it is.</summary>
    /// <param name="progress01">How far the bike has come: where a level winds above itself, the nearest point of the way may belong to another storey.</param>
    public Vector3 SetCheckpoint(Vector3 position, float? progress01 = null)
    {
        InitializeWhenMissing();
        if (!IsCurvedLevel) return OntoStraightLine(position);

        var near = 0;
        if (progress01 is { } progress) Line.At(progress, ref near);
        CheckpointIndex = progress01 is null ? GetIndex(position) : GetIndex(position, near);
        var place = GetPathPosition(position, CheckpointIndex);
        CheckpointPercentage = place.Percentage01;
        return place.Position;
    }

    /// <summary>The points of a curved level from a position on, at least half a metre apart, over a distance.</summary>
    public Vector3[] GetPathStartingFromPosition(Vector3 position, float distance)
    {
        var points = Line.Points;
        var from = GetIndex(position);
        var ahead = new List<Vector3> { points[from] };
        for (var i = from + 1; i < points.Length && distance > 0; i++)
        {
            var step = Vector3.Distance(points[i].Flat(), ahead[^1].Flat());
            if (step <= 0.5f) continue;
            ahead.Add(points[i]);
            distance -= step;
        }
        return [.. ahead];
    }

    /// <summary>Which of the level's ramps a ramp is, in the order in which they hang below the level.</summary>
    public int GetRampCreationOrderNumber(RampCreator creator)
    {
        var number = Helpers.GetAllInSameLevel<RampCreator>(creator).IndexOf(creator);
        if (number >= 0) return number;
        Log.Error("RAMP NOT FOUND???");
        return 0;
    }

    void BeginRun()
    {
        CheckpointIndex = 0;
        CheckpointPercentage = 0;
        InitializePath();
    }

    void LayStraightLine()
    {
        var (start, goal) = (StartPosition, GoalPosition);
        _line = null;
        _straightDistance = Vector3.Distance(start.Flat(), goal.Flat());
        _startToGoal = UprightPlane(start, goal - start);
        LevelPlane = UprightPlane(start, StartForward);
        LevelForward = (goal - start).Normalised();
    }

    void LayCurvedLine()
    {
        var points = new List<Vector3> { StartPosition };
        _curveStartIndexes = new int[Curves.Length];
        _curveEndIndexes = new int[Curves.Length];
        for (var i = 0; i < Curves.Length; i++)
        {
            var curve = Curves[i];
            curve.CreatePathPoints(forceCreate: true);
            var gap = Vector3.Distance(points[^1], curve.StartPosition);
            FillGap(points, points[^1], curve.StartPosition, step: Math.Max(1, (int)(gap / MostGapPoints)), margin: 0.5f);
            _curveStartIndexes[i] = points.Count;
            points.AddRange(curve.PathPoints);
            _curveEndIndexes[i] = points.Count - 1;
        }
        FillGap(points, Curves[^1].EndPosition, GoalPosition, step: 1, margin: 0);
        points.Add(GoalPosition);
        _line = new PathLine([.. points]);
    }

    static void FillGap(List<Vector3> points, Vector3 from, Vector3 to, int step, float margin)
    {
        var way = (to - from).Normalised();
        var length = Vector3.Distance(from, to) - margin;
        for (var along = 1; along < length; along += step) points.Add(from + way * along);
    }

    PathPosition OnStraightLine(Vector3 position)
    {
        var place = OntoStraightLine(position);
        var (start, goal) = (StartPosition.Flat(), GoalPosition.Flat());
        return new PathPosition(place, GetLevelAngle, start == goal ? 0 : Helpers.InverseLerp(start, goal, place.Flat()));
    }

    /// <summary>Sideways into the plane of the level; the height stays.</summary>
    Vector3 OntoStraightLine(Vector3 position) => position - _startToGoal.Normal * Plane.DotCoordinate(_startToGoal, position);

    static Plane UprightPlane(Vector3 through, Vector3 along)
    {
        var normal = Vector3.Cross(Vector3.UnitY, along).Normalised();
        return new Plane(normal, -Vector3.Dot(normal, through));
    }

    Curve? CurveAt(float position01)
    {
        if (!IsCurvedLevel)
        {
            Log.Error("Dont use this in non-curved levels!");
            return null;
        }
        for (var i = 0; i < Curves.Length; i++)
            if (Line.ShareAt(_curveStartIndexes[i]) <= position01 && position01 <= Line.ShareAt(_curveEndIndexes[i])) return Curves[i];
        return null;
    }

    void InitializeWhenMissing()
    {
        if (!_start.Exists() || !_goal.Exists()) InitializePath();
    }
}
