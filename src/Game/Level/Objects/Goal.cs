namespace Brackenride;

/// <summary>The end of a level: a trigger tagged "goal", and a camera of its own that watches who comes in.</summary>
public sealed class Goal : Component
{
    VirtualCamera? _camera;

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

    protected override void OnStart() => _camera = GetComponentInChildren<VirtualCamera>(includeInactive: true);
}
