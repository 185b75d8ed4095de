namespace Brackenride;

/// <summary>Carries the bike inside along with its own moves, without changing how fast it rides.</summary>
public sealed class MoveRbParent : Component
{
    Transform? bikeTrans;
    Vector3 previousPos;

    protected override void OnStart() => previousPos = Transform.Position;

    protected override void OnTriggerEnter(Collider other) => bikeTrans = Helpers.GetBike(other)?.Transform ?? bikeTrans;

    protected override void OnTriggerExit(Collider other)
    {
        if (Helpers.IsBike(other)) bikeTrans = null;
    }

    protected override void OnPhysicsStep()
    {
        var position = Transform.Position;
        if (bikeTrans.Exists()) bikeTrans.Position += position - previousPos;
        previousPos = position;
    }
}
