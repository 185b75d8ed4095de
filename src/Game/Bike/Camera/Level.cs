namespace Brackenride;

/// <summary>Hangs below a bike, stays upright and turns with the way the level goes. The camera follows it.</summary>
public sealed class Level : Component
{
    /// <summary>Degrees up to which a recorded bike and its recording go the same way.</summary>
    const float SameWay = 5;

    BikeController? _controller;
    IGhostBike? _ghost;

    /// <summary>For a ghost that has changed its part.</summary>
    public void ForceUpdateGhost()
    {
        OnStart();
        OnUpdate();
    }

    protected override void OnStart() => (_controller, _ghost) = (GetComponentInParent<BikeController>(), GetComponentInParent<IGhostBike>());

    protected override void OnUpdate() => Transform.Rotation = Rotations.Euler(0, Heading(), 0);

    float Heading()
    {
        if (_controller is null) return _ghost?.YRotation ?? 0;

        var heading = _controller.currentYRotation;
        return _ghost is null || Helpers.AngleDifference(heading, _ghost.YRotation) < SameWay ? heading : _ghost.YRotation;
    }
}
