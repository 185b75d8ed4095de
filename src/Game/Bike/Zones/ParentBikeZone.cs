namespace Brackenride;

/// <summary>Takes the bike along on a deck that moves, until it leaves the deck or is thrown off.</summary>
public sealed class ParentBikeZone : Component
{
    /// <summary>Metres around the bike in which the deck must be, or the bike has left it.</summary>
    const float Reach = 4;

    /// <summary>Seconds in which a bike that was let go can't be caught again.</summary>
    const float SecondsFree = 1;

    readonly List<Collider> _near = [], _colliders = [];
    Transform? _formerParent;
    float _forceUnparentTime = -10;

    public BikeController? InsideBike { get => field.IfExists(); private set; }

    public bool IsBikeInside => InsideBike is not null;

    /// <summary>Lets the bike go where it is.</summary>
    public void ForceUnparent()
    {
        _forceUnparentTime = Time.Now;
        if (RootOf(InsideBike) is { } root && root.Parent == Transform) root.SetParent(_formerParent.IfExists());
        InsideBike = null;
    }

    protected override void OnStart() => SceneObject.GetComponents(_colliders);

    protected override void OnTriggerEnter(Collider other)
    {
        if (Time.Now - _forceUnparentTime < SecondsFree || Helpers.GetBike(other) is not { } bike || RootOf(bike) is not { } root) return;

        InsideBike = bike;
        if (root.Parent == Transform) return;
        _formerParent = root.Parent;
        root.SetParent(Transform);
    }

    protected override void OnPhysicsStep()
    {
        if (InsideBike is not { } bike || RootOf(bike)?.Parent != Transform) return;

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

    /// <summary>Holds body and wheels.</summary>
    static Transform? RootOf(BikeController? bike) => bike?.Transform.Parent;
}
