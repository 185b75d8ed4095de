namespace Brackenride;

/// <summary>
/// Blows up when the bike touches it, which costs the rider his life, or when something strikes it hard enough. It stands there again after a respawn.
/// </summary>
public sealed class ExplosiveBarrel : Component
{
    /// <summary>m/s², for one physics step, away from the barrel.</summary>
    public float ExplosionForce = 1000;

    public bool ExplodeOnCollision;

    /// <summary>N s.</summary>
    public float CollisionImpulseToToggleExplosion = 2;

    public void Explode()
    {
        ObjectPool.Instance?.SetExplosion(Transform.Position, 1);
        SceneObject.SetActive(false);
    }

    /// <summary>Wheels roll beside the bike's body.</summary>
    public static BikeController? GetBike(Collider collider) => Helpers.GetBike(collider) ?? collider.GetComponent<Wheel>()?.Bike;

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += StandUp;

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Layer != Layers.Bike || GetBike(other) is not { } bike) return;
        bike.Rigidbody.AddForce((bike.Position - Transform.Position).Normalised() * ExplosionForce, ForceMode.Acceleration);
        bike.SetBikeExploded();
        Explode();
    }

    protected override void OnCollisionEnter(Collision collision)
    {
        if (ExplodeOnCollision && collision.Impulse.Length() >= CollisionImpulseToToggleExplosion) Explode();
    }

    void StandUp() => SceneObject.SetActive(true);
}
