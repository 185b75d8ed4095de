/*
 * Drops a 4 m beam from 40 m in each mode of PhysicsObject and measures after one second how far
 * its middle has sunk and, for hinges, whether the held end stayed put.
 */
using Kind = Brackenride.PhysicsObject.PhysicsObjectType;

namespace Brackenride.Tests;

public sealed class LooseObjectTests
{
    /// <summary>A heavy beam in the air, which would turn about its left end if it turns at all.</summary>
    [Theory]
    [InlineData(Kind.FreeAfterTouch, 4.5f, 5.2f, false)]
    [InlineData(Kind.Floating, 0.05f, 0.2f, false)]
    [InlineData(Kind.HingeWithSpring, 0, 0.05f, true)]
    [InlineData(Kind.HingeWithoutSpring, 0.5f, 2.1f, true)]
    public void Each_kind_of_loose_thing_gives_way_in_its_own_manner(Kind kind, float leastFall, float mostFall, bool isHeld)
    {
        using var ride = TestRide.OnFlatGround();
        var beam = new SceneObject("Beam", active: false);
        beam.Transform.Position = new Vector3(0, 40, 0);
        beam.AddComponent<BoxCollider>(static c => c.Size = new Vector3(4, 0.2f, 0.2f));
        beam.AddComponent<Rigidbody>(static b => b.Mass = 1);
        var end = new SceneObject("End", beam.Transform) { Transform = { LocalPosition = new Vector3(-2, 0, 0) } }.Transform;
        beam.AddComponent<PhysicsObject>(o =>
        {
            (o.Type, o.UseCustomAxis, o.CustomAxis, o.AxisPositionTransform) = (kind, isHeld, PhysicsObject.Axis.Z, end);
            // Called after the fields are set and before the beam is switched on.
            o.SetValues();
        });
        beam.SetActive(true);
        ride.Run(1);

        Assert.InRange(40 - beam.Transform.Position.Y, leastFall, mostFall);
        if (isHeld) Assert.InRange(Vector3.Distance(end.Position, new Vector3(-2, 40, 0)), 0, 0.05f);
    }
}
