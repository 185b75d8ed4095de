/*
 * Builds the level, the crates and the bike directly in a Jitter world and supplies what Ride
 * needs to move the bike. The caller drives it through Step: RideOn casts its rays and pushes,
 * Push only gathers force and torque, and Step turns the sums into velocity before the solver
 * runs. Sizes, masses and joints correspond to those of EngineRide, so a change to one belongs in
 * the other too.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Brackenride.Engine;
using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.Dynamics.Constraints;
using Jitter2.LinearMath;

namespace Brackenride.Bench;

/// <summary>The ride on the library alone.</summary>
sealed class BareRide : Ride, IDisposable
{
    readonly World _world = new() { SolveMode = SolveMode.Deterministic, SolverIterations = (12, 4) };
    readonly RigidBody _bike;
    readonly RigidBody[] _wheels = new RigidBody[2];
    readonly DynamicTree.RayCastFilterPre _isGround;
    /// <summary>
    /// A hit without a normal comes from a ray that begins inside the shape, and doesn't count.
    /// </summary>
    readonly DynamicTree.RayCastFilterPost _startsOutside = static hit => hit.Normal != JVector.Zero;
    Vector3 _force, _torque;

    sealed class Filter(BareRide ride) : IBroadPhaseFilter
    {
        /// <summary>
        /// Pairs with a wheel in them are dropped, so wheels pass through everything and feel the
        /// ground by rays alone.
        /// </summary>
        bool IBroadPhaseFilter.Filter(IDynamicTreeProxy a, IDynamicTreeProxy b) => !ride.IsWheel(a) && !ride.IsWheel(b);
    }

    public BareRide()
    {
        var (vertices, triangles) = Ground();
        // The cast copies nothing: it reads the same memory as the other type, which works as both
        // are three floats in the same order.
        var mesh = new TriangleMesh(MemoryMarshal.Cast<Vector3, JVector>(vertices), triangles);
        var ground = Add(MotionType.Static, Vector3.Zero);
        ground.AddShapes(TriangleShape.CreateAllShapes(mesh), MassInertiaUpdateMode.Preserve);
        for (var i = 0; i < Boxes; i++)
        {
            var (position, size) = Box(i);
            Add(MotionType.Static, position).AddShape(new BoxShape(size), MassInertiaUpdateMode.Preserve);
        }
        for (var i = 0; i < Crates; i++)
        {
            var crate = Add(MotionType.Dynamic, Crate(i));
            crate.AddShape(new BoxShape(0.7f));
            // Has to follow AddShape, which works out a mass of its own from the shape.
            crate.SetMassInertia(1);
            crate.Friction = 0.6f;
        }

        _bike = Add(MotionType.Dynamic, Start);
        _bike.AddShape(new TransformedShape(new BoxShape(0.2f, 0.25f, 0.9f), new JVector(0, 0.22f, 0)), MassInertiaUpdateMode.Preserve);
        // The library's length leaves out the round ends: 0.5 + 2 × 0.12 gives the 0.74 that
        // EngineRide sets as height.
        _bike.AddShape(new TransformedShape(new CapsuleShape(0.12f, 0.5f), JMatrix.CreateRotationX(MathF.PI / 2)), MassInertiaUpdateMode.Preserve);
        // Given as inverses, so that zero can stand for a body that doesn't turn: the bike pitches
        // about X with an inertia of 82 and neither yaws nor rolls. Its mass is 180.
        _bike.SetMassInertia(new JSymmetricMatrix(1 / 82f, 0, 0, 0, 0, 0), 1 / 180f, setAsInverse: true);
        _bike.AllowedMotion = MotionAxes.All & ~MotionAxes.LinearX;
        // The library takes this share off the velocity in each step, whatever the step's length,
        // so a drag per second is multiplied by the step.
        _bike.Damping = (0.02f * Time.Step, 0.4f * Time.Step);
        _bike.EnableCcd = true;
        for (var i = 0; i < 2; i++)
        {
            var place = Start + Markers[i] - new Vector3(0, 0.32f, 0);
            var wheel = _wheels[i] = Add(MotionType.Dynamic, place);
            wheel.AddShape(new SphereShape(Radius), MassInertiaUpdateMode.Preserve);
            // A solid ball's inertia: 0.4 × 8 × 0.3² = 0.288.
            wheel.SetMassInertia(new JSymmetricMatrix(0.288f, 0, 0, 0.288f, 0, 0.288f), 8);
            wheel.Damping = (0, 0.05f * Time.Step);
            wheel.EnableCcd = true;
            var marker = Start + Markers[i];
            // The wheel slides only along the bike's upright axis, within a range of 0.5 + 0.12 =
            // 0.62.
            _world.CreateConstraint<PointOnLine>(_bike, wheel).Initialize(JVector.UnitY, marker, place, new LinearLimit(-0.5f, 0.12f));
            _world.CreateConstraint<FixedAngle>(_bike, wheel).Initialize();
            var friction = _world.CreateConstraint<LinearAxisServo>(_bike, wheel);
            friction.Initialize(JVector.UnitY, marker, place);
            friction.Bias = 0;
            friction.MaximumForce = 300;
        }
        // Rays meet ground, planks and crates, but not the bike they start from.
        _isGround = proxy => !IsWheel(proxy) && ((RigidBodyShape)proxy).RigidBody != _bike;
        _world.BroadPhaseFilter = new Filter(this);
    }

    public void Step()
    {
        RideOn();
        ref var data = ref _bike.Data;
        JVector turn = JVector.Transform(_torque, data.InverseInertiaWorld);
        // The force acts for one step and is divided by the bike's mass: 600 adds 600 / 180 = 3.3
        // m/s for each second.
        _bike.Velocity += (JVector)(_force * Time.Step) * (1 / 180f);
        _bike.AngularVelocity += turn * Time.Step;
        // Cleared so that each push counts for one step only.
        _force = _torque = Vector3.Zero;
        _world.Step(Time.Step, multiThread: false);
    }

    public void Dispose() => _world.Dispose();

    protected override (Vector3 Position, Quaternion Rotation, Vector3 Velocity) Bike => (_bike.Position, _bike.Orientation, _bike.Velocity);

    protected override bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        // The library gives the distance in lengths of the direction, so it's in metres only for a
        // direction of length one, as RideOn passes.
        var isHit = _world.DynamicTree.RayCast(from, direction, length, _isGround, _startsOutside, out _, out var up, out distance);
        normal = up;
        return isHit;
    }

    protected override void Push(Vector3 force, Vector3 point)
    {
        _force += force;
        // The lever is measured from the bike's position, so a push at that very point doesn't
        // turn it.
        _torque += Vector3.Cross(point - (Vector3)_bike.Position, force);
    }

    protected override void Restart()
    {
        Put(_bike, Start);
        // The wheels move along with the bike; left behind, their joints would tear at it in the
        // next step.
        for (var i = 0; i < 2; i++) Put(_wheels[i], Start + Markers[i] - new Vector3(0, 0.32f, 0));

        static void Put(RigidBody body, Vector3 place)
        {
            body.Position = place;
            body.Orientation = JQuaternion.Identity;
            body.Velocity = body.AngularVelocity = JVector.Zero;
        }
    }

    bool IsWheel(IDynamicTreeProxy proxy) => ((RigidBodyShape)proxy).RigidBody is { } body && (body == _wheels[0] || body == _wheels[1]);

    RigidBody Add(MotionType motion, Vector3 position)
    {
        var body = _world.CreateRigidBody();
        body.MotionType = motion;
        body.Position = position;
        return body;
    }
}
