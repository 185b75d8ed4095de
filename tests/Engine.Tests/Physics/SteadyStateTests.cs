/*
 * Checks the physics over long runs for two kinds of leftovers: bodies, shapes and constraints
 * that outlive their level, and managed memory allocated by a step. The first test compares counts
 * in the physics world before and after three rounds of building and destroying a level. The
 * second keeps contacts, triggers, rays and a joint busy and repeats blocks of 200 frames until
 * one block allocates nothing.
 */
namespace Brackenride.Engine.Tests;

public sealed class SteadyStateTests : PhysicsTest
{
    sealed class Listener : Component
    {
        public int Calls { get; private set; }

        protected internal override void OnPhysicsStep()
        {
            // Twenty rays at 18 degrees each make one full turn about the X axis. They are cast
            // inside the step, so whatever a ray allocates counts in the measured block.
            for (var i = 0; i < 20; i++) PhysicsWorld.Raycast(Transform.Position, Rotations.AngleAxis(i * 18, Vector3.UnitX).Forward(), 5, out _);
        }

        protected internal override void OnCollisionStay(Collision collision) => Calls++;

        protected internal override void OnTriggerStay(Collider other) => Calls++;
    }

    [Fact]
    public void A_level_that_goes_leaves_nothing_solid_behind()
    {
        // The counts are taken before anything is placed and compared as differences, so bodies
        // the world already holds do no harm.
        var (bodies, shapes) = (PhysicsWorld.World.RigidBodies.Count, PhysicsWorld.Tree.Proxies.Count);
        for (var i = 0; i < 3; i++)
        {
            var level = Place("level", Vector3.Zero);
            // The order matters: the floor becomes child 0, so children 1 and 2, fetched below,
            // are the two balls that get joined.
            foreach (var part in (Component[])[Floor(), Ball(new Vector3(0, 0.5f, 0)),
                Ball(new Vector3(2, 0.5f, 0)), Crate(new Vector3(4, 0.5f, 0), Vector3.One)])
                part.Transform.SetParent(level.Transform);
            var (first, second) = (level.Transform.GetChild(1), level.Transform.GetChild(2));
            first.SceneObject.AddComponent<FixedJoint>().ConnectedBody = second.GetComponent<Rigidbody>();
            Host.RunFrames(5);
            // Floor, two balls and crate make four. From the second round on this also shows that
            // the round before left no body.
            Assert.Equal(bodies + 4, PhysicsWorld.World.RigidBodies.Count);

            // In the middle round the joint's connected body goes before the object that holds the
            // joint; in the others the whole level goes at once.
            if (i == 1) second.SceneObject.DestroyNow(); // in whatever order
            level.Destroy();
            Host.RunFrames(2);
        }

        Assert.Equal((bodies, shapes), (PhysicsWorld.World.RigidBodies.Count, PhysicsWorld.Tree.Proxies.Count));
        Assert.Equal(0, PhysicsWorld.World.RawData.Constraints.Length);
    }

    [Fact]
    public void Steps_rays_triggers_and_collisions_allocate_nothing()
    {
        Place("ground", Vector3.Zero).AddComponent<MeshCollider>(c => c.Mesh = Sheet(50));
        Box("zone", Vector3.Zero, new Vector3(100, 4, 100), c => c.IsTrigger = true);
        var anchor = Crate(new Vector3(0, 3, 0), Vector3.One, b => b.IsKinematic = true);
        var listeners = new List<Listener>();
        for (var i = 0; i < 6; i++)
        {
            var ball = Ball(new Vector3(i * 1.5f, 1, 0), setUp: b => (b.IsContinuous, b.AngularVelocity) = (true, new Vector3(3, 0, 0)));
            listeners.Add(ball.SceneObject.AddComponent<Listener>());
        }
        var pendulum = Ball(new Vector3(0, 3, 3), 0.3f);
        // The anchor lies 3 behind the pendulum, which stands at z = 3, so the hinge sits at the
        // centre of the kinematic crate.
        pendulum.SceneObject.AddComponent<HingeJoint>(j => (j.ConnectedBody, j.Anchor) = (anchor, new Vector3(0, 0, -3)));
        // The library's lists find their size first; whatever allocates by the step would never end.
        var blocks = 0;
        while (Allocated() > 0) Assert.True(++blocks < 30);
        // Guards against an empty success: a block without allocations proves little if the
        // collision and trigger callbacks did not run.
        Assert.All(listeners, l => Assert.True(l.Calls > 200));

        long Allocated()
        {
            // Counts this thread only; what other threads allocate does not show here.
            var before = GC.GetAllocatedBytesForCurrentThread();
            Play(200);
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }

        void Play(int steps)
        {
            for (var i = 0; i < steps; i++)
            {
                anchor.Transform.Position = new Vector3(0, 3, MathF.Sin(i * 0.1f));
                // Takes the six balls in turn and pushes each up and sideways, so contacts keep
                // changing instead of coming to rest.
                listeners[i % 6].GetComponent<Rigidbody>()!.AddForce(new Vector3(0, 30, 5 * MathF.Sin(i * 0.1f)));
                Host.RunFrame();
            }
        }
    }
}

static class RotationExtensions
{
    /// <summary>
    /// Turns the Z axis by the rotation; a quarter turn about X, for example, gives (0, -1, 0).
    /// </summary>
    public static Vector3 Forward(this Quaternion rotation) => Vector3.Transform(Vector3.UnitZ, rotation);
}
