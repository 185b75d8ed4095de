namespace Brackenride;

/// <summary>Takes the bike along on a deck that moves, until it leaves the deck or is thrown off. How fast it rides on the deck stays its own affair.</summary>
[RunOrder(BikeOrder.Carriers)]
public sealed class ParentBikeZone : Component
{
    /// <summary>Metres around the bike in which the deck must be, or the bike has left it.</summary>
    const float Reach = 4;

    /// <summary>Seconds in which a bike that was let go can't be caught again.</summary>
    const float SecondsFree = 1;

    readonly List<Collider> _near = [], _colliders = [];
    Vector3 _position;
    Quaternion _rotation;
    float _forceUnparentTime = -10;
    bool _isAboard;

    public BikeController? InsideBike { get => field.IfExists(); private set; }

    public bool IsBikeInside => InsideBike is not null;

    /// <summary>Lets the bike go where it is.</summary>
    public void ForceUnparent()
    {
        _forceUnparentTime = Time.Now;
        InsideBike = null;
        _isAboard = false;
    }

    protected override void OnStart()
    {
        SceneObject.GetComponents(_colliders);
        (_position, _rotation) = (Transform.Position, Transform.Rotation);
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (Time.Now - _forceUnparentTime >= SecondsFree && Helpers.GetRiddenBike(other) is { } bike) InsideBike = bike;
    }

    protected override void OnPhysicsStep()
    {
        var (from, turned) = (_position, _rotation);
        (_position, _rotation) = (Transform.Position, Transform.Rotation);
        if (InsideBike is not { IsAlive: true } bike) return;

        // A bike in the air keeps the way that the deck gave it, and what it only flies over doesn't pull at it.
        if ((bike.RearWheel.Ground ?? bike.FrontWheel.Ground) is { } ground) _isAboard = ground.Transform.IsChildOf(Transform.Parent);
        if (_isAboard && (from != _position || turned != _rotation))
        {
            var turn = _rotation * Quaternion.Inverse(turned);
            bike.Place(_position + Vector3.Transform(bike.Position - from, turn), turn * bike.Transform.Rotation);
        }
        _near.Clear();
        PhysicsWorld.OverlapSphere(bike.Position, Reach, _near);
        if (!IsAnyNear()) ForceUnparent();
    }

    bool IsAnyNear()
    {
        foreach (var collider in _colliders)
            if (_near.Contains(collider)) return true;
        return false;
    }
}
