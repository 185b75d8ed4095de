namespace Brackenride;

/// <summary>
/// Takes the player's hands off the bike behind the goal, whatever the result: they are on the page by then. The bike stops by itself; this lets go of the
/// throttle, and lets the brake be heard.
/// </summary>
public sealed class RunOut : Component
{
    /// <summary>Metres a second. Slower than that, nobody brakes.</summary>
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
