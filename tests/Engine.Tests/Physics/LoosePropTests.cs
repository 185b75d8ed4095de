/*
 * Takes single bodies through being held, freed, hit and put back. The gate test repeats its round
 * three times on the same body and joint, so anything left over from one round shows in the next.
 * The wall test adds and removes components on a live object instead, and checks that its collider
 * outlives the body.
 */
namespace Brackenride.Engine.Tests;

/// <summary>What levels do with props: they wait, are freed by a touch, and stand in their place again for the next try.</summary>
public sealed class LoosePropTests : PhysicsTest
{
    [Theory]
    [InlineData(50, 300_000)]
    [InlineData(50, 1000)]
    [InlineData(5, 300_000)]
    public void A_gate_on_a_spring_waits_swings_when_it_is_hit_and_stands_again_after_a_respawn(float mass, float spring)
    {
        var gate = Crate(new Vector3(0, 2, 0), new Vector3(2, 2, 0.1f), b => (b.Mass, b.IsKinematic, b.IsContinuous, b.Interpolate) = (mass, true, true, true));
        gate.SceneObject.AddComponent<AxisJoint>(j => (j.Turn, j.TurnSpring, j.Anchor) = (JointFreedom.OneAxis, spring, new Vector3(0, 1, 0)));
        for (var attempt = 0; attempt < 3; attempt++)
        {
            Host.RunFrames(10);
            AssertNear(new Vector3(0, 2, 0), gate.Transform.Position);

            gate.IsKinematic = false;
            // The push grows with the mass, so light and heavy gates set off equally fast.
            gate.AddForceAtPosition(new Vector3(0, 0, 10 * mass), new Vector3(0, 1, 0), ForceMode.Impulse);
            var swung = 0f;
            for (var i = 0; i < 100; i++)
            {
                Host.RunFrame();
                swung = Math.Max(swung, MathF.Abs(gate.Transform.Position.Z));
                // The joint holds the gate's top edge at 2 + 1 = 3. The centre is 1 from that
                // edge, so it can swing out by no more than 1 plus the slack of 0.1.
                Assert.InRange(Vector3.Distance(gate.Transform.TransformPoint(new Vector3(0, 1, 0)), new Vector3(0, 3, 0)), 0, 0.1f);
            }
            Assert.InRange(swung, 0.001f, 1.1f);

            gate.IsKinematic = true;
            gate.Teleport(new Vector3(0, 2, 0), Quaternion.Identity);
            // Speed left over from the swing must not reach the next round.
            gate.Velocity = gate.AngularVelocity = Vector3.Zero;
        }
    }

    [Fact]
    public void A_wall_can_become_a_falling_body_in_the_wind_and_a_wall_again()
    {
        Floor();
        var wall = Box("wall", new Vector3(0, 3, 0), Vector3.One).SceneObject;
        Host.RunFrame();
        var body = wall.AddComponent<Rigidbody>();
        var wind = wall.AddComponent<ConstantForce>(f => f.Force = new Vector3(4, 0, 0));
        Host.RunFrames(25);
        // A force of 4 over half a second gives 2 at the mass of 1 that the body has by default.
        // By then it has fallen about 1.2 and is still clear of the floor.
        Assert.Equal(2, body.Velocity.X, 0.1f);
        Assert.True(wall.Transform.Position.Y < 2.2f);

        wind.DestroyNow();
        body.DestroyNow();
        wall.Transform.Position = new Vector3(0, 3, 0);
        Host.RunFrames(25);

        AssertNear(new Vector3(0, 3, 0), wall.Transform.Position);
        Assert.True(PhysicsWorld.Raycast(new Vector3(0, 10, 0), -Vector3.UnitY, 20, out var hit));
        Assert.Equal(3.5f, hit.Point.Y, 1e-3f);
    }
}
