namespace Brackenride;

/// <summary>
/// A see-through copy of a deck that waits for the player: ghosts, who come when they came, ride on one of their own.
/// As long as both are in one place, only the real one is seen.
/// </summary>
public sealed class GhostDeck : Component
{
    /// <summary>Metres and degrees up to which the two are one.</summary>
    const float SamePlace = 0.03f, SameTurn = 0.5f;

    /// <summary>Metres at which a rider has long left a deck that stays where it is.</summary>
    const float LeftBehind = 60;

    readonly List<MeshRenderer> _parts = [];
    Transform _deck = null!;
    Transform? _rider;

    public static GhostDeck CopyOf(Transform deck)
    {
        var copy = new SceneObject(deck.SceneObject.Name + " for a ghost", deck.Parent).AddComponent<GhostDeck>();
        copy._deck = deck;
        copy.Take(deck, copy.Transform);
        return copy;
    }

    /// <summary>Whose bike has come in: that of a drive that is raced, but not by its wheels. The player's don't set anything off either.</summary>
    public static IGhostBike? RiderOf(Collider other) =>
        other.SceneObject.Layer == Layers.Ghosts && other.GetComponentInParent<Wheel>() is null
            && other.GetComponentInParent<IGhostBike>() is { IsFinished: false } ghost ? ghost : null;

    /// <summary>Stays until he has ridden on or fallen.</summary>
    public void WaitFor(IGhostBike rider)
    {
        _rider = rider.Rigidbody.Transform;
        rider.OnBikeDestroyed += GoWithBike;
    }

    /// <summary>Its rider has fallen. Where he gets on again, he finds the next one.</summary>
    public void GoWithBike() => SceneObject.DestroyNow();

    protected override void OnLateUpdate()
    {
        var isSame = Vector3.Distance(Transform.Position, _deck.Position) < SamePlace && Rotations.Angle(Transform.Rotation, _deck.Rotation) < SameTurn;
        foreach (var part in _parts) part.Enabled = !isSame;
        if (_rider.Exists() && Vector3.Distance(_rider.Position, Transform.Position) > LeftBehind) SceneObject.Destroy();
    }

    void Take(Transform from, Transform to)
    {
        to.SetLocalPose(from.LocalPosition, from.LocalRotation);
        to.LocalScale = from.LocalScale;
        to.SceneObject.Layer = Layers.GhostDecks;
        if (from.GetComponent<MeshRenderer>() is { Enabled: true } seen)
            _parts.Add(to.SceneObject.AddComponent<MeshRenderer>(
                r => (r.Mesh, r.Material, r.CastsShadow) = (seen.Mesh, GameData.Instance.GhostDeckMaterial, false)));
        if (from.GetComponent<BoxCollider>() is { IsTrigger: false } solid)
            to.SceneObject.AddComponent<BoxCollider>(c => (c.Size, c.Center) = (solid.Size, solid.Center));
        for (var i = 0; i < from.ChildCount; i++)
            if (from.GetChild(i) is { SceneObject.IsSwitchedOn: true } part) Take(part, new SceneObject(part.SceneObject.Name, to).Transform);
    }
}
