namespace Brackenride;

/// <summary>Pushes the bike that comes in, and whatever else should fly with it, once until the next respawn.</summary>
public sealed class AddForce : Component
{
    /// <summary>Its forward axis is the way of the push.</summary>
    public Transform? direction;

    /// <summary>m/s², for one physics step.</summary>
    public float force;

    public List<Rigidbody> AddForceTo = [];
    public bool AddForceToPlayer = true;
    public bool CanGiveForceOnlyOncePerCheckpoint;

    bool isPlayerInside, hasGivenForce;

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += Arm;

    protected override void OnTriggerEnter(Collider other)
    {
        if (isPlayerInside || Helpers.GetBike(other) is not { } bike) return;

        isPlayerInside = true;
        var push = (direction ?? Transform).Forward * force;
        if (AddForceToPlayer && !(CanGiveForceOnlyOncePerCheckpoint && hasGivenForce))
        {
            bike.Rigidbody.AddForce(push, ForceMode.Acceleration);
            hasGivenForce = true;
        }
        foreach (var body in AddForceTo)
            if (body.Exists()) body.AddForce(push * Chance.Range(0.8f, 1.2f), ForceMode.Acceleration);
    }

    void Arm() => isPlayerInside = hasGivenForce = false;
}
