namespace Brackenride.Engine;

/// <summary>A place from which the game may be seen. The active one with the highest priority gets the real camera.</summary>
public sealed class VirtualCamera : Component
{
    static int _lastRaise;

    int _priority = 10;

    /// <summary>Those that are switched on.</summary>
    internal static List<VirtualCamera> All { get; } = [];

    internal static VirtualCamera? Highest
    {
        get
        {
            VirtualCamera? highest = null;
            foreach (var camera in All)
                if (highest is null || camera.Priority > highest.Priority || (camera.Priority == highest.Priority && camera.Raised > highest.Raised))
                    highest = camera;
            return highest;
        }
    }

    public int Priority
    {
        get => _priority;
        set
        {
            _priority = value;
            Raised = ++_lastRaise;
        }
    }

    public Transform? Follow { get; set; }

    public Transform? LookAt { get; set; }

    /// <summary>Vertical, in degrees.</summary>
    public float FieldOfView { get; set; } = 44;

    public float NearClipPlane { get; set; } = 0.1f;

    public float FarClipPlane { get; set; } = 1000;

    public Vector3 WorldUp { get; set; } = Vector3.UnitY;

    /// <summary>Seconds in which it takes over the picture; the brain's own time when there is none.</summary>
    public float? BlendTime { get; set; }

    /// <summary>Absent for a camera that stays where its object is.</summary>
    public FollowStage? FollowStage { get; set; }

    /// <summary>For a camera that rides on rails instead of following something.</summary>
    public DollyStage? DollyStage { get; set; }

    /// <summary>Absent for a camera that keeps its object's rotation.</summary>
    public AimStage? AimStage { get; set; }

    public CameraNoise? Noise { get; set; }

    /// <summary>Among equal priorities the camera that was raised last wins.</summary>
    internal int Raised { get; private set; }

    protected internal override void OnEnable()
    {
        Raised = ++_lastRaise;
        All.Add(this);
    }

    protected internal override void OnDisable() => All.Remove(this);

    internal void Advance(float seconds, Transform? upright)
    {
        var position = Transform.Position;
        var rotation = Transform.Rotation;
        if (FollowStage is not null) position = Follow.Exists() ? FollowStage.Follow(position, Follow, seconds) : FollowStage.RollOut(position, seconds);
        if (DollyStage is { Rail: { IsDestroyed: false } rail } dolly) position = rail.PlaceAt(dolly.PathPosition);
        if (AimStage is not null && LookAt.Exists()) rotation = AimStage.Aim(position, rotation, LookAt, upright?.Up ?? WorldUp, seconds);
        Transform.SetPose(position, rotation);
    }
}
