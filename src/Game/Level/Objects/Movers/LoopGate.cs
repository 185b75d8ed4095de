namespace Brackenride;

/// <summary>
/// The foot of a loop, where the way in and the way out cross: a flap leads up into the ring until the bike is over the top, then it lifts out of the way
/// and the other one comes down for the way out. An opponent has flaps of his own.
/// </summary>
public sealed class LoopGate : Component
{
    /// <summary>Degrees by which an open flap stands up, and how many it turns in a second.</summary>
    const float Opening = 50, Speed = 160;

    /// <summary>Radii from the loop's middle within which an opponent needs his flaps.</summary>
    const float Near = 3;

    public Transform? EntryFlap, ExitFlap;

    /// <summary>Metres.</summary>
    public float Radius;

    Flaps _flaps = new(null, null);
    Flaps? _ghostsFlaps;

    /// <summary>The bike has been over the top.</summary>
    public bool IsWayOutOpen => _flaps.IsWayOutOpen;

    protected override void OnStart()
    {
        LevelController.Instance.OnCheckpointActivated += Reset;
        _flaps = new Flaps(EntryFlap, ExitFlap);
        Reset();
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (LevelController.Instance.IsPlayer(other)) _flaps.IsWayOutOpen = true;
        else if (other.GetComponentInParent<IGhostBike>() is not null) _ghostsFlaps?.IsWayOutOpen = true;
    }

    protected override void OnPhysicsStep()
    {
        _flaps.Step();
        ServeGhost();
    }

    void Reset()
    {
        (_flaps.IsWayOutOpen, _flaps.Turned) = (false, 0);
        _flaps.Turn();
    }

    void ServeGhost()
    {
        var isNear = LevelController.Instance.Ghost is { IsFinished: false } ghost
            && Vector3.Distance(ghost.Rigidbody.Transform.Position, Transform.Position) < Near * Radius;
        if (isNear && EntryFlap is not null && ExitFlap is not null)
        {
            if (_ghostsFlaps is null) (_ghostsFlaps = new Flaps(GhostDeck.CopyOf(EntryFlap).Transform, GhostDeck.CopyOf(ExitFlap).Transform)).Turn();
            _ghostsFlaps.Step();
        }
        else if (_ghostsFlaps is { } unneeded)
        {
            unneeded.Entry?.SceneObject.Destroy();
            unneeded.Exit?.SceneObject.Destroy();
            _ghostsFlaps = null;
        }
    }

    sealed class Flaps(Transform? entry, Transform? exit)
    {
        public Transform? Entry => entry;

        public Transform? Exit => exit;

        public bool IsWayOutOpen;
        public float Turned;

        public void Step()
        {
            var target = IsWayOutOpen ? Opening : 0;
            if (Turned == target) return;
            Turned += Math.Clamp(target - Turned, -Speed * Time.Step, Speed * Time.Step);
            Turn();
        }

        public void Turn()
        {
            Entry?.LocalRotation = Rotations.Euler(Turned, 0, 0);
            Exit?.LocalRotation = Rotations.Euler(Turned - Opening, 0, 0);
        }
    }
}
