namespace Brackenride;

/// <summary>The end of a level: a trigger tagged "goal", and a camera of its own that watches who comes in.</summary>
public sealed class Goal : Component
{
    VirtualCamera? _camera;
    IGhostBike? _ghost;

    /// <summary>The player's bike has crossed the line.</summary>
    public void SetGoalReached()
    {
        if (LevelController.Instance.PlayerBike?.GetComponent<DriverAnimations>() is { } rider) ToggleGhostGoal(true, rider.RagdollTransform);
    }

    /// <summary>Turns the goal's camera to a rider, or gives the picture back to the bike's.</summary>
    public void ToggleGhostGoal(bool enabled, Transform target)
    {
        if (_camera is null || CameraController.Instance is not { } director) return;
        if (enabled)
        {
            _camera.LookAt = target;
            director.SetVirtualCamera(_camera, VirtualCameraType.Goal);
        }
        else
        {
            director.DisableVirtualCamera(_camera);
        }
    }

    /// <summary>From now on the opponent's drive can win the race here.</summary>
    public void StartToListenGhostFinish(IGhostBike ghost) => _ghost = ghost;

    /// <summary>Like the player's, an opponent's ride ends when the body of his bike comes in, not with his front wheel.</summary>
    protected override void OnTriggerEnter(Collider other)
    {
        if (_ghost is not null && other.GetComponentInParent<IGhostBike>() is { } ghost && other.AttachedBody == ghost.Rigidbody) ghost.SetFinished();
    }

    protected override void OnStart() => _camera = GetComponentInChildren<VirtualCamera>(includeInactive: true);
}
