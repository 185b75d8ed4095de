/*
 * Remembers the ridden bike that entered the trigger and, in each physics step, shifts it by the
 * distance this object has moved since the step before, leaving the bike's rotation as it is.
 */
namespace Brackenride;

/// <summary>Carries the bike inside along with its own moves, without changing how fast it rides.</summary>
[RunOrder(BikeOrder.Carriers)]
public sealed class MoveRbParent : Component
{
    BikeController? _bike;
    Vector3 previousPos;

    protected override void OnStart() => previousPos = Transform.Position;

    protected override void OnTriggerEnter(Collider other) => _bike = Helpers.GetRiddenBike(other) ?? _bike;

    protected override void OnTriggerExit(Collider other)
    {
        if (Helpers.IsBike(other)) _bike = null;
    }

    protected override void OnPhysicsStep()
    {
        var moved = Transform.Position - previousPos;
        // Stored even with nobody inside, so a bike that enters later is shifted by one step's
        // move, not by the whole way since the start.
        previousPos = Transform.Position;
        if (_bike is { IsAlive: true } bike && bike.Exists() && moved != Vector3.Zero) bike.Place(bike.Position + moved, bike.Transform.Rotation);
    }
}
