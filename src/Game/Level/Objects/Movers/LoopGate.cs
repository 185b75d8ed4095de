namespace Brackenride;

/// <summary>
/// The foot of a loop, where the way in and the way out cross: a flap leads up into the ring until the bike is over the top, then it lifts out of the way
/// and the other one comes down for the way out.
/// </summary>
public sealed class LoopGate : Component
{
    /// <summary>Degrees by which an open flap stands up, and how many it turns in a second.</summary>
    const float Opening = 50, Speed = 160;

    public Transform? EntryFlap, ExitFlap;

    /// <summary>Metres.</summary>
    public float Radius;

    float _turned;

    /// <summary>The bike has been over the top.</summary>
    public bool IsWayOutOpen { get; private set; }

    protected override void OnStart()
    {
        LevelController.Instance.OnCheckpointActivated += Reset;
        Reset();
    }

    protected override void OnTriggerEnter(Collider other) => IsWayOutOpen |= LevelController.Instance.IsPlayer(other);

    protected override void OnPhysicsStep()
    {
        var target = IsWayOutOpen ? Opening : 0;
        if (_turned == target) return;
        _turned += Math.Clamp(target - _turned, -Speed * Time.Step, Speed * Time.Step);
        Turn();
    }

    void Reset()
    {
        (IsWayOutOpen, _turned) = (false, 0);
        Turn();
    }

    void Turn()
    {
        EntryFlap?.LocalRotation = Rotations.Euler(_turned, 0, 0);
        ExitFlap?.LocalRotation = Rotations.Euler(_turned - Opening, 0, 0);
    }
}
