/*
 * Checks that each kind of joint holds what it should hold and gives way only where it may. Tie
 * creates a joint on one body and links it to another, while Anvil, Wheel and Bike build the
 * bodies. The tests then load the joint with gravity, forces or torques over many frames and
 * measure in the frame of one of the bodies or at the anchor. The limits are judged by where the
 * motion ends, so the loads have to be strong enough to reach them.
 */
namespace Brackenride.Engine.Tests;

public sealed class JointTests : PhysicsTest
{
    /// <summary>
    /// Adds the joint to own and links it to another body, or to the world when that is null.
    /// ConnectedBody is set before setUp runs, so setUp may replace it.
    /// </summary>
    static T Tie<T>(Rigidbody own, Rigidbody? to, Action<T>? setUp = null) where T : Joint, new() =>
        own.SceneObject.AddComponent<T>(j =>
        {
            j.ConnectedBody = to;
            setUp?.Invoke(j);
        });

    static Rigidbody Anvil(Vector3 position) => Crate(position, Vector3.One, b => b.IsKinematic = true);

    static Rigidbody Wheel(Vector3 position) => Ball(position, 0.3f, b => (b.Mass, b.Inertia) = (8, new Vector3(0.3f)));

    static Rigidbody Bike(Vector3 position) =>
        Crate(position, new Vector3(0.2f, 0.4f, 0.9f), b => (b.Mass, b.Inertia, b.AngularDrag) = (180, new Vector3(82, 80, 25), 0));

    [Fact]
    public void A_wheel_slides_on_its_suspension_within_the_ends_and_leaves_the_bike_in_no_other_way()
    {
        var bike = Bike(new Vector3(0, 5, 0));
        var wheel = Wheel(new Vector3(0, 4.8f, 0.7f));
        Tie<SuspensionJoint>(wheel, bike, j => (j.Anchor, j.Friction) = (new Vector3(0, 0.32f, 0), 0));
        bike.UseGravity = false;
        bike.Constraints = BodyFreeze.Position;
        Host.RunFrame();

        Host.RunFrames(100);
        // The anchor is 0.32 above the wheel's centre, which is -0.2 + 0.32 = 0.12 in the bike's
        // frame when the joint is made. Its weight takes the wheel about 0.5 down from there.
        Assert.InRange(Offset().Y, 0.12f - 0.51f, 0.12f - 0.48f);

        bike.AngularVelocity = new Vector3(3, 0, 0);
        // The spin and the push load the directions that the joint has to lock. Offset measures in
        // the bike's frame, so the bike's own pitching does not count.
        wheel.AddForce(new Vector3(800, 0, 800), ForceMode.Force);
        Host.RunFrames(20);
        Assert.Equal(0, Offset().X, 0.01f);
        Assert.Equal(0.7f, Offset().Z, 0.02f);
        Assert.True(Rotations.Angle(bike.Transform.Rotation, wheel.Transform.Rotation) < 1);

        wheel.GetComponent<SuspensionJoint>()!.DestroyNow();
        Host.RunFrames(50);
        Assert.True(wheel.Transform.Position.Y < 2);

        Vector3 Offset() => bike.Transform.InverseTransformPoint(wheel.Transform.Position);
    }

    [Fact]
    public void A_bike_and_its_wheels_can_be_put_elsewhere_together_without_a_jolt()
    {
        var bike = Bike(new Vector3(0, 5, 0));
        var wheel = Wheel(new Vector3(0, 4.8f, 0.7f));
        Tie<SuspensionJoint>(wheel, bike, j => j.Anchor = new Vector3(0, 0.32f, 0));
        bike.UseGravity = wheel.UseGravity = false;
        Host.RunFrames(5);

        var turn = Rotations.Euler(0, 90, 0);
        bike.Teleport(new Vector3(50, 5, 0), turn);
        // The turn carries the offset of 0.7 from z to x, so the two keep their pose to each
        // other. Both teleports come before the next step; a step in between would find the joint
        // stretched by 50.
        wheel.Teleport(new Vector3(50.7f, 4.8f, 0), turn);
        Host.RunFrames(5);

        AssertNear(Vector3.Zero, bike.Velocity, 0.01f);
        AssertNear(new Vector3(50.7f, 4.8f, 0), wheel.Transform.Position, 0.01f);
    }

    [Theory]
    [InlineData(5000, 0.0981f)]
    [InlineData(300000, 0.00164f)]
    public void A_floating_prop_sags_as_its_spring_says_and_stays_calm(float spring, float sag)
    {
        var raft = Crate(new Vector3(0, 5, 0), new Vector3(2, 0.2f, 2), b => b.Mass = 50);
        // Tied to the world, the raft sinks until the spring carries its weight: 50 * 9.81 / 5000
        // = 0.0981, well inside the limit of 0.5.
        Tie<AxisJoint>(raft, null, j => (j.Slide, j.SlideLimit, j.SlideSpring, j.Turn, j.TurnLimit, j.TurnSpring) =
            (JointFreedom.Limited, 0.5f, spring, JointFreedom.Limited, 5, 300000));

        Host.RunFrames(300);

        Assert.Equal(5 - sag, raft.Transform.Position.Y, sag * 0.02f + 1e-5f);
        AssertNear(Vector3.Zero, raft.Velocity, 1e-3f);
    }

    [Theory]
    [InlineData(1, 60)]
    [InlineData(-1, 20)]
    public void A_hinge_turns_about_its_axis_to_its_limits(float direction, float limit)
    {
        var gate = Crate(Vector3.Zero, new Vector3(0.1f, 1, 1), b => (b.Mass, b.UseGravity) = (10, false));
        Tie<HingeJoint>(gate, Anvil(new Vector3(0, 0, -3)),
            j => (j.Anchor, j.Axis, j.MinAngle, j.MaxAngle) = (new Vector3(0, 0, -0.5f), Vector3.UnitY, -20, 60));
        Host.RunFrame();

        for (var i = 0; i < 150; i++)
        {
            // Only the y part can turn the hinge; the x and z parts try to wrench the gate off its
            // axis.
            gate.AddTorque(new Vector3(5, direction * 5, 5));
            Host.RunFrame();
        }

        // EulerAngles gives -20 as 340, so angles above 180 are brought back by subtracting 360.
        var yaw = gate.Transform.EulerAngles.Y;
        Assert.Equal(direction * limit, yaw > 180 ? yaw - 360 : yaw, 2f);
        // The gate started unturned at the origin, so its hinged edge must still map onto its own
        // local coordinates.
        AssertNear(new Vector3(0, 0, -0.5f), gate.Transform.TransformPoint(new Vector3(0, 0, -0.5f)), 0.01f);
    }

    [Fact]
    public void A_limb_hangs_from_its_shoulder_and_leans_no_further_than_its_limit()
    {
        var arm = Place("arm", Vector3.Zero);
        arm.AddComponent<CapsuleCollider>(c => (c.Radius, c.Height) = (0.05f, 0.6f));
        var body = arm.AddComponent<Rigidbody>(b => b.Mass = 3);
        Tie<BallJoint>(body, Anvil(new Vector3(0, 0.8f, 0)), j => (j.Anchor, j.SwingLimit) = (new Vector3(0, 0.3f, 0), 30));

        for (var i = 0; i < 100; i++)
        {
            // 300 sideways against a weight of 3 * 9.81 = 29 would lean the arm by about 84
            // degrees, so it is the limit that stops it near 30.
            body.AddForce(new Vector3(300, 0, 0));
            Host.RunFrame();
        }

        Assert.InRange(Vectors.Angle(Vector3.UnitY, body.Transform.Up), 27, 34);
        AssertNear(new Vector3(0, 0.3f, 0), body.Transform.TransformPoint(new Vector3(0, 0.3f, 0)), 0.02f);
    }

    [Fact]
    public void Two_fixed_bodies_fly_as_one_and_come_back_together_after_a_pause()
    {
        var front = Crate(new Vector3(0, 0, 0.9f), Vector3.One, b => b.UseGravity = false);
        var rear = Crate(Vector3.Zero, Vector3.One, b => b.UseGravity = false);
        // The crates overlap by 0.1 from the start. If tied bodies collided, they would be pushed
        // from 0.9 to 1 apart.
        Tie<FixedJoint>(rear, front);
        Host.RunFrame();
        front.Velocity = new Vector3(0, 4, 0);
        Host.RunFrames(25);
        Assert.Equal(0.9f, Vector3.Distance(front.Transform.Position, rear.Transform.Position), 0.01f);

        // The front crate flies on alone during the pause. Afterwards the joint must restore the
        // pose it was made with and not settle for the gap it finds. The check uses the rear
        // crate's frame because the pair may have turned.
        rear.SceneObject.SetActive(false);
        Host.RunFrames(5);
        rear.SceneObject.SetActive(true);
        Host.RunFrames(100);
        AssertNear(new Vector3(0, 0, 0.9f), rear.Transform.InverseTransformPoint(front.Transform.Position), 0.02f);
    }
}
