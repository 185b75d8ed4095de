namespace Brackenride;

/// <summary>A solid road with banks: along its path, or through points that were laid out before.</summary>
public sealed partial class Road : Component
{
    public PiecePath? Path;
    public RoadParameters RoadParams = new();
    public BankParameters BankParams = new();

    /// <summary>Gives the left bank a shape of its own.</summary>
    public bool OverrideLeftBank;

    public BankParameters LeftBankParams = new();
    public MeshOptimizationParameters MeshOptimizationParams = new();
    public DONT_TOUCH_RoadData DONT_TOUCH_RoadCreationData = new();

    public List<Vector3> RoadPoints => DONT_TOUCH_RoadCreationData.RoadPoints;

    /// <summary>The path was moved since the road was laid along it.</summary>
    public bool HasPiecePathOrientationChanged => Path is { } path && !path.Position.IsNearly(DONT_TOUCH_RoadCreationData.PiecePathPosition, 0.1f);

    public PiecePath? GetPath() => Path;

    public void Refresh() => Create(createVertices: false);

    /// <param name="createVertices">Lays it out anew along its path.</param>
    public void Create(bool createVertices)
    {
        Transform.Find("Parent")?.SceneObject.DestroyNow();
        var data = DONT_TOUCH_RoadCreationData;
        if (data.RoadBankSeed == 0) data.RoadBankSeed = DeterministicRandomNumberGenerator.GenerateRandomSeed();
        if (createVertices || data.RoadPoints.Count == 0)
        {
            if (Path is null)
            {
                Log.Error($"Road '{Name}' has no path to follow.");
                return;
            }
            if (createVertices || !Path.IsInitialized) Path.Initialize();
            data.RoadPoints = RoadLayout.Along(Path, Transform.Right, RoadParams, MeshOptimizationParams.TriangleSize);
            data.PiecePathPosition = Transform.Position;
            if (UseManualHeightControlPoints) SetHeightManually();
        }
        else TakeManualHeights();
        if (data.RoadPoints.Count < 4)
        {
            Log.Error($"Road '{Name}' is too short to be built.");
            return;
        }

        var parent = new SceneObject("Parent", Transform).Transform;
        new RoadBuild(this, parent).Build();
        if (Shift != Vector3.Zero) parent.Position += Shift;
    }

    /// <summary>Leaves nothing to be stored but the points: play builds the road anew.</summary>
    public void OnBake() => Transform.DestroyAllChildrenImmediate();

    protected override void OnStart()
    {
        if (RoadPoints.Count > 0) Create(createVertices: false);
    }

    /// <summary>The points stay where they were laid. A road that was moved with its path since then is shown where it is now.</summary>
    Vector3 Shift => HasPiecePathOrientationChanged ? Transform.Position - DONT_TOUCH_RoadCreationData.PiecePathPosition : Vector3.Zero;
}
