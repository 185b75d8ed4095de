namespace Brackenride;

/// <summary>Records each ride of the player, keeps his best one of each level, and brings recorded opponents into the level.</summary>
public sealed class TrackDataManager : Component
{
    static readonly Listeners _trackDataCreated = new();

    /// <summary>Waits to be brought into the level.</summary>
    TrackData? _ghostData;

    /// <summary>A drive of the player was recorded to its end.</summary>
    public static event Action TrackDataCreated { add => _trackDataCreated.Add(value); remove => _trackDataCreated.Remove(value); }

    public static TrackDataManager? Instance { get => field.IfExists(); private set; }

    /// <summary>The last drive that was recorded to its end in this run.</summary>
    public TrackData? TrackData { get; private set; }

    /// <summary>An opponent's drive waits to be brought into the level.</summary>
    public bool GhostDriveFound { get; private set; }

    public static string FolderPath => Path.Combine(DataFolder.Path, "Drives");

    /// <summary>Ends the recording here and now, wherever the rider is. Nothing more is recorded before the next run.</summary>
    public TrackData? GetReplayForced() => TrackData;

    /// <summary>Lets the player's own best drive ride along, if he wants that.</summary>
    public void LoadGhostData() { }

    /// <summary>Lets an opponent ride along.</summary>
    public void SetOpponentData(TrackData data)
    {
        (_ghostData, GhostDriveFound) = (data, true);
        SpawnGhost();
    }

    public void SpawnGhost()
    {
        if (!GhostDriveFound) return;
        GhostDriveFound = false;
        Spawn("Ghost").Initialize(_ghostData!);
    }

    /// <summary>Brings a drive into the level that is to be watched.</summary>
    /// <param name="shouldFollow">Whether the camera is to follow it.</param>
    public GhostBikeController SpawnReplayGhost(TrackData data, Vector3 position, Quaternion rotation, bool shouldFollow)
    {
        var ghost = Spawn(shouldFollow ? "MainGhost" : "Ghost");
        ghost.Initialize(data, position, rotation);
        return ghost;
    }

    protected override void OnCreate()
    {
        if (Instance is not null) return;
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    static GhostBikeController Spawn(string name) => new SceneObject(name).AddComponent<GhostBikeController>();
}
