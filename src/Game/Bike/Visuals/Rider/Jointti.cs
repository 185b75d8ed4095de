namespace Brackenride;

/// <summary>A point of the rig that goes up and down with another one, as seen from the bike.</summary>
public sealed class Jointti : Component
{
    public Transform lol = null!;

    Transform _bikeTransform = null!;
    Vector3 _offset;

    protected override void OnStart()
    {
        _bikeTransform = GetComponentInParent<Rigidbody>()!.Transform;
        _offset = _bikeTransform.InverseTransformPoint(Transform.Position);
    }

    protected override void OnUpdate() =>
        Transform.LocalPosition = new Vector3(0, _bikeTransform.InverseTransformPoint(lol.Position).Y, 0) - _offset;
}
