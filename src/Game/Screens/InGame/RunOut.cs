namespace Brackenride;

/// <summary>Brings the bike to a stand behind the goal, whatever the result. The player's hands are on the page by then; with the throttle still open it would ride off the end of the track.</summary>
public sealed class RunOut : Component
{
    /// <summary>Metres a second. The brake of a bike that stands is its reverse gear.</summary>
    const float Standing = 1;

    readonly RiderFingers _fingers = new();

    protected override void OnPhysicsStep()
    {
        if (LevelController.Instance is not { GameState: GameState.GameOver, PlayerBike: { } bike }) return;
        InputManager.Instance?.ReleaseAxes();
        var speed = Vector3.Dot(bike.Rigidbody.Velocity, bike.Transform.Forward);
        _fingers.Press(speed > Standing ? Throttle.Brake : Throttle.Roll, flip: 0);
    }

    protected override void OnDisable() => _fingers.Release();
}
