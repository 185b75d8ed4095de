/*
 * Checks rigid bodies by letting the physics run and comparing places and speeds with values
 * worked out by hand. The base class PhysicsTest provides the host, the makers of floor, balls and
 * crates, and TakeFailures, which hands over the errors caught on the way. A frame is one step of
 * 0.02 s, which is the factor behind most of the expected numbers.
 */
namespace Brackenride.Engine.Tests;

public sealed class BodyTests : PhysicsTest
{
    [Fact]
    public void A_body_that_cannot_be_switched_on_leaves_the_others_alone_and_can_go()
    {
        Floor();
        var ball = Ball(new Vector3(0, 2, 0));
        // The smallest positive float passes as greater than zero, but its inverse overflows to
        // infinity. The body fails once in OnEnable, and destroying it later must add no second
        // failure.
        var wreck = Crate(new Vector3(5, 2, 0), Vector3.One, b => b.Inertia = new Vector3(float.Epsilon));
        Host.RunFrames(100);
        wreck.SceneObject.DestroyNow();
        Host.RunFrames(10);

        Assert.Contains("OnEnable", Assert.Single(TakeFailures()));
        Assert.Equal(0.5f, ball.Transform.Position.Y, 0.02f);
    }

    [Fact]
    public void A_body_falls_and_comes_to_rest_on_the_ground()
    {
        Floor();
        var ball = Ball(new Vector3(0, 2, 0));

        Host.RunFrames(20);
        // 20 steps x 0.02 s x 9.81 m/s2 are about 3.9 m/s. The ball has fallen some 0.8 m by then
        // and is still clear of the ground.
        Assert.InRange(ball.Velocity.Y, -4.2f, -3.6f);

        Host.RunFrames(200);
        Assert.InRange(ball.Transform.Position.Y, 0.48f, 0.51f);
        AssertNear(Vector3.Zero, ball.Velocity, 0.02f);
    }

    /// <summary>
    /// For a mass of 2, a force of 10 gives 10 / 2 x 0.02 = 0.1 and an acceleration of 5 gives 5 x
    /// 0.02 = 0.1. An impulse of 10 gives 10 / 2 = 5 whatever the step, and a change of velocity
    /// ignores the mass too.
    /// </summary>
    [Theory]
    [InlineData(ForceMode.Force, 10, 0.1f)]
    [InlineData(ForceMode.Acceleration, 5, 0.1f)]
    [InlineData(ForceMode.Impulse, 10, 5)]
    [InlineData(ForceMode.VelocityChange, 5, 5)]
    public void A_push_counts_by_its_kind_and_for_one_step_only(ForceMode mode, float push, float speed)
    {
        var ball = Ball(Vector3.Zero, setUp: b => (b.Mass, b.UseGravity) = (2, false));
        Host.RunFrame();

        ball.AddForce(new Vector3(0, 0, push), mode);
        // Three frames instead of one: a force that was kept would have reached 0.3.
        Host.RunFrames(3);

        AssertNear(new Vector3(0, 0, speed), ball.Velocity);
    }

    [Fact]
    public void A_force_off_the_centre_of_mass_also_turns_the_body()
    {
        var ball = Ball(Vector3.Zero, setUp: b => (b.Mass, b.UseGravity, b.Inertia, b.AngularDrag) = (2, false, new Vector3(4, 8, 8), 0));
        Host.RunFrame();

        // The lever along z crossed with the force along y points to -x, hence the minus sign
        // below. The other two axes have an inertia of 8, so that a mix-up of axes would show.
        ball.AddForceAtPosition(new Vector3(0, 10, 0), new Vector3(0, 0, 2));
        Host.RunFrame();

        AssertNear(new Vector3(0, 0.1f, 0), ball.Velocity);
        AssertNear(new Vector3(-0.1f, 0, 0), ball.AngularVelocity); // 10 N x 2 m / 4 kg m2 x 0.02 s
    }

    [Fact]
    public void Drag_takes_its_share_of_speed_per_second()
    {
        var ball = Ball(Vector3.Zero, setUp: b => (b.UseGravity, b.Drag, b.AngularDrag, b.Velocity) = (false, 0.5f, 0, new Vector3(0, 0, 10)));

        Host.RunFrames(50);

        // Drag multiplies the speed by 1 - 0.5 x 0.02 = 0.99 in every step, which leaves about
        // 6.05 of 10 after fifty.
        Assert.Equal(10 * MathF.Pow(1 - 0.5f * 0.02f, 50), ball.Velocity.Z, 0.01f);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(45)]
    [InlineData(90)]
    [InlineData(180)]
    public void A_body_with_frozen_yaw_and_roll_pitches_freely_whichever_way_it_faces(float yaw)
    {
        var bike = Crate(Vector3.Zero, Vector3.One, b => (b.UseGravity, b.AngularDrag, b.Inertia) = (false, 0, new Vector3(2)));
        bike.Teleport(Vector3.Zero, Rotations.Euler(0, yaw, 0));
        bike.Constraints = BodyFreeze.RotationY | BodyFreeze.RotationZ;
        Host.RunFrame();

        // 100 about the right axis gives 100 / 2 x 0.02 = 1 rad/s, so the angular velocity equals
        // the axis itself. The two larger parts turn about the frozen axes and have to vanish,
        // also when the body faces away from the world's z.
        bike.AddTorque(bike.Transform.Right * 100 + bike.Transform.Forward * 500 + Vector3.UnitY * 500);
        Host.RunFrames(10);

        AssertNear(bike.Transform.Right, bike.AngularVelocity);
        Assert.Equal(yaw, bike.Transform.EulerAngles.Y, 0.01f);
    }

    [Fact]
    public void Freezing_an_axis_stops_the_motion_along_it_and_release_gives_it_back()
    {
        var ball = Ball(Vector3.Zero, setUp: b => (b.UseGravity, b.Velocity, b.AngularVelocity) = (false, new Vector3(1, 2, 3), new Vector3(1, 1, 1)));
        Host.RunFrame();

        // Freezing takes the speed away at once, without waiting for a step.
        ball.Constraints = BodyFreeze.PositionX | BodyFreeze.PositionZ | BodyFreeze.Rotation;
        AssertNear(new Vector3(0, 2, 0), ball.Velocity);
        AssertNear(Vector3.Zero, ball.AngularVelocity);
        ball.AddForce(new Vector3(50, 0, 50));
        Host.RunFrame();
        AssertNear(new Vector3(0, 2, 0), ball.Velocity);

        ball.Constraints = BodyFreeze.None;
        // The lost speeds of 1 and 3 don't come back. The 1 along x comes from the new force
        // alone: 50 x 0.02 for a mass of 1.
        ball.AddForce(new Vector3(50, 0, 0));
        Host.RunFrame();
        AssertNear(new Vector3(1, 2, 0), ball.Velocity);
    }

    [Fact]
    public void A_body_can_be_put_elsewhere_through_its_transform_and_keeps_its_speed()
    {
        var ball = Ball(Vector3.Zero, setUp: b => (b.UseGravity, b.Velocity) = (false, new Vector3(0, 0, 5)));
        Host.RunFrames(10);

        ball.Transform.Position = new Vector3(100, 0, 0);
        // The ray is cast before any frame has run, so queries have to know the new place at once.
        Assert.True(PhysicsWorld.Raycast(new Vector3(100, 5, 0), -Vector3.UnitY, 10, out _));
        Host.RunFrame();

        AssertNear(new Vector3(100, 0, 0.1f), ball.Transform.Position);
    }

    [Fact]
    public void A_moving_platform_carries_what_stands_on_it()
    {
        var platform = Crate(new Vector3(0, -0.5f, 0), new Vector3(10, 1, 10), b => b.IsKinematic = true);
        var crate = Crate(new Vector3(0, 0.5f, 0), Vector3.One);
        Host.RunFrames(25);

        for (var i = 0; i < 100; i++)
        {
            // Only the place is set, and the velocity has to follow from it: 0.02 m in 0.02 s are
            // 1 m/s. Over 100 frames the platform goes 2 m forward and 1 m up; the crate may slip
            // back a little at the start.
            platform.Transform.Position += new Vector3(0, 0.01f, 0.02f);
            Host.RunFrame();
        }

        Assert.Equal(1, platform.Velocity.Z, 0.01f);
        Assert.InRange(crate.Transform.Position.Z, 1.8f, 2.05f);
        Assert.InRange(crate.Transform.Position.Y, 1.47f, 1.53f);
    }

    [Fact]
    public void A_fast_continuous_body_does_not_pass_through_a_thin_wall()
    {
        Box("wall", new Vector3(0, 0, 10), new Vector3(10, 10, 0.05f));
        // At 90 m/s a step covers 1.8 m and the wall is 0.05 m thick, so checking only the places
        // after each step could miss it. The ball's centre has to stop about a radius before the
        // wall's face at 9.975.
        var ball = Ball(Vector3.Zero, 0.1f, b => (b.UseGravity, b.IsContinuous, b.Velocity) = (false, true, new Vector3(0, 0, 90)));

        Host.RunFrames(30);

        Assert.InRange(ball.Transform.Position.Z, 9, 9.9f);
    }

    [Fact]
    public void The_same_pile_of_crates_falls_the_same_way_to_the_last_bit()
    {
        // The lists are compared exactly, without tolerance.
        Assert.Equal(Tumble(), Tumble());

        List<Vector3> Tumble()
        {
            var made = new List<SceneObject> { Floor().SceneObject };
            var crates = new List<Rigidbody>();
            for (var i = 0; i < 12; i++)
            {
                crates.Add(Crate(new Vector3(i % 3 * 0.3f, 1 + i * 0.8f, i % 2 * 0.4f), new Vector3(0.7f)));
                made.Add(crates[^1].SceneObject);
            }
            Host.RunFrames(200);
            var ends = crates.ConvertAll(c => c.Transform.Position);
            // The floor goes as well, so that the second run starts from an empty world like the
            // first.
            foreach (var one in made) one.DestroyNow();
            return ends;
        }
    }

    [Fact]
    public void A_body_below_another_moves_on_its_own()
    {
        Floor();
        var lower = Ball(new Vector3(0, 5, 0));
        var hanging = Ball(new Vector3(5, 0.5f, 0));
        // Within this second the parent falls more than 4 m. A child that followed its transform
        // would be dragged through the floor.
        hanging.Transform.SetParent(lower.Transform);

        Host.RunFrames(50);

        AssertNear(new Vector3(5, 0.5f, 0), hanging.Transform.Position, 0.02f);
    }

    [Fact]
    public void Impossible_values_are_refused_and_stop_nobody_else()
    {
        var odd = Ball(new Vector3(5, 5, 0), setUp: b => (b.Mass, b.Inertia) = (0, new Vector3(0, 1, 1)));
        var ball = Ball(new Vector3(0, 5, 0));
        // NaN is refused like the mass of 0, and the body goes on falling exactly as its neighbour
        // does.
        odd.Velocity = new Vector3(float.NaN, 0, 0);

        Host.RunFrames(20);

        Assert.Equal(2, TakeFailures().Length);
        Assert.Equal(ball.Transform.Position.Y, odd.Transform.Position.Y, 1e-4f);
        Assert.True(ball.Transform.Position.Y < 4.5f);
    }

    [Theory]
    [InlineData(float.NaN)]
    [InlineData(1e9f)]
    public void Whom_the_solver_tears_away_is_put_back_and_takes_nobody_along(float spin)
    {
        Floor();
        var torn = Crate(new Vector3(0, 0.5f, 0), Vector3.One);
        var load = Crate(new Vector3(0, 1.5f, 0), Vector3.One);
        Host.RunFrames(10);

        // Writes straight into the solver's data and so gets past the check that the Velocity
        // property makes. NaN stands for a broken result, 1e9 for one that is finite but
        // impossible.
        torn.Solver!.Data.AngularVelocity = new Vector3(spin, 0, 0);
        Host.RunFrames(50);

        AssertNear(new Vector3(0, 0.5f, 0), torn.Transform.Position, 0.05f);
        // The load touches the torn crate, so a bad value could reach it through the contact. It
        // has to be still standing on top a second later.
        AssertNear(new Vector3(0, 1.5f, 0), load.Transform.Position, 0.05f);
        Assert.NotEmpty(TakeFailures());
    }
}
