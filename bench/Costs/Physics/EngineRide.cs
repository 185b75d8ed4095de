/*
 * Builds the same level and bike as BareRide out of scene objects, colliders and joints. It has no
 * step of its own: the Rider component on the bike calls RideOn from the engine's physics step, so
 * the ride advances whenever the host runs one. RideOn then comes back through Bike, Ray, Push and
 * Restart, which pass on to the engine's bodies. Bike and wheels share layer 8, by which both
 * collisions and rays tell them from the level.
 */
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>The ride as the game does it: objects, components, joints, and a physics step of its own.</summary>
sealed class EngineRide : Ride
{
    readonly Rigidbody _bike;
    readonly Rigidbody[] _wheels = new Rigidbody[2];

    sealed class Rider : Component
    {
        /// <summary>
        /// Does nothing until the constructor sets it, so a step without a ride is harmless.
        /// </summary>
        public Action Ride = () => { };

        protected internal override void OnPhysicsStep() => Ride();
    }

    public EngineRide()
    {
        var (vertices, triangles) = Ground();
        new SceneObject("ground").AddComponent<MeshCollider>(c => c.Mesh = new Mesh { Vertices = vertices, Triangles = triangles });
        for (var i = 0; i < Boxes; i++)
        {
            var box = new SceneObject("box");
            (box.Transform.Position, var size) = Box(i);
            box.AddComponent<BoxCollider>(c => c.Size = size);
        }
        for (var i = 0; i < Crates; i++)
        {
            var crate = new SceneObject("crate");
            crate.Transform.Position = Crate(i);
            crate.AddComponent<BoxCollider>(c => c.Size = new Vector3(0.7f));
            crate.AddComponent<Rigidbody>();
        }

        // The same layer as the wheels; Ray leaves it out by its number, so the two have to change
        // together.
        var bike = new SceneObject("bike") { Layer = 8 };
        bike.Transform.Position = Start;
        bike.AddComponent<BoxCollider>(c => (c.Center, c.Size) = (new Vector3(0, 0.22f, 0), new Vector3(0.2f, 0.25f, 0.9f)));
        bike.AddComponent<CapsuleCollider>(c => (c.Radius, c.Height, c.Axis) = (0.12f, 0.74f, 2));
        _bike = bike.AddComponent<Rigidbody>(b =>
        {
            (b.Mass, b.Inertia, b.Drag, b.AngularDrag, b.IsContinuous) = (180, new Vector3(82, 80, 25), 0.02f, 0.4f, true);
            // Leaves the bike to move up, down and forwards and to pitch. BareRide gets the same
            // from zeros in its inverse inertia and from its allowed motion.
            b.Constraints = BodyFreeze.PositionX | BodyFreeze.RotationY | BodyFreeze.RotationZ;
        });
        for (var i = 0; i < 2; i++)
        {
            var wheel = new SceneObject("wheel") { Layer = 8 };
            wheel.Transform.Position = Start + Markers[i] - new Vector3(0, 0.32f, 0);
            wheel.AddComponent<SphereCollider>(c => (c.Radius, c.IsTrigger) = (Radius, true));
            _wheels[i] = wheel.AddComponent<Rigidbody>(b => (b.Mass, b.IsContinuous) = (8, true));
            // The anchor lies 0.32 above the wheel's centre, which is just where the marker on the
            // bike is, since the wheel was placed 0.32 below it.
            wheel.AddComponent<SuspensionJoint>(j => (j.ConnectedBody, j.Anchor) = (_bike, new Vector3(0, 0.32f, 0)));
        }
        // Bike and wheels overlap, and would push each other apart if they met.
        PhysicsWorld.SetLayersMeet(8, 8, false);
        bike.AddComponent<Rider>(r => r.Ride = RideOn);
    }

    protected override (Vector3 Position, Quaternion Rotation, Vector3 Velocity) Bike =>
        (_bike.Transform.Position, _bike.Transform.Rotation, _bike.Velocity);

    protected override bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal)
    {
        // The mask has all bits set but the eighth, so no ray hits the bike or its wheels.
        var isHit = PhysicsWorld.Raycast(from, direction, length, out var hit, layers: ~(1 << 8));
        (distance, normal) = (hit.Distance, hit.Normal);
        return isHit;
    }

    protected override void Push(Vector3 force, Vector3 point) => _bike.AddForceAtPosition(force, point);

    protected override void Restart()
    {
        _bike.Teleport(Start, Quaternion.Identity);
        _bike.Velocity = _bike.AngularVelocity = Vector3.Zero;
        for (var i = 0; i < 2; i++)
        {
            // Wheels go back to the places the constructor gave them, so the joints start without
            // strain.
            _wheels[i].Teleport(Start + Markers[i] - new Vector3(0, 0.32f, 0), Quaternion.Identity);
            _wheels[i].Velocity = _wheels[i].AngularVelocity = Vector3.Zero;
        }
    }
}
