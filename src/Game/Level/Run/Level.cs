namespace Brackenride;

/// <summary>Hangs below a bike, stays upright and turns with the way the level goes. The camera follows it.</summary>
public sealed class Level : Component
{
    BikeController? _controller;

    /// <summary>For a ghost that has changed its part.</summary>
    public void ForceUpdateGhost()
    {
        OnStart();
        OnUpdate();
    }

    protected override void OnStart() => _controller = GetComponentInParent<BikeController>();

    protected override void OnUpdate() => Transform.Rotation = Rotations.Euler(0, _controller.Alive()?.currentYRotation ?? 0, 0);
}
