/*
 * Checks which enter, stay and exit messages trigger colliders send, and to whom. Ear writes each
 * message down as + or - and the other collider's name, so a test compares the whole history in
 * order, and a doubled or missing message fails it. PatientEar counts the steps spent inside. Each
 * test places its objects, runs frames so that the physics can find the overlaps, and then reads
 * what was heard.
 */
namespace Brackenride.Engine.Tests;

public sealed class TriggerTests : PhysicsTest
{
    sealed class Ear : Component
    {
        public List<string> Heard { get; } = [];

        protected internal override void OnTriggerEnter(Collider other) => Heard.Add($"+{other.Name}");

        protected internal override void OnTriggerExit(Collider other) => Heard.Add($"-{other.Name}");
    }

    sealed class PatientEar : Component
    {
        public int Steps { get; private set; }

        protected internal override void OnTriggerStay(Collider other) => Steps++;
    }

    static BoxCollider Zone(Vector3 position, Vector3 size) => Box("zone", position, size, c => c.IsTrigger = true);

    [Fact]
    public void A_passing_body_enters_and_leaves_a_zone_once_and_is_not_slowed()
    {
        // The zone reaches from z = 4 to z = 6. At 10 a second the ball covers 10 metres in the 50
        // frames, enough to go in and out again.
        var zone = Zone(new Vector3(0, 0, 5), new Vector3(2));
        var ear = zone.SceneObject.AddComponent<Ear>();
        var patient = zone.SceneObject.AddComponent<PatientEar>();
        var ball = Ball(Vector3.Zero, setUp: b => (b.UseGravity, b.Velocity) = (false, new Vector3(0, 0, 10)));
        // This ear is switched off and is still expected to hear both messages: a disabled
        // component gets trigger messages too.
        var own = ball.SceneObject.AddComponent<Ear>(e => e.Enabled = false);

        Host.RunFrames(50);

        Assert.Equal(["+ball", "-ball"], ear.Heard);
        Assert.Equal(["+zone", "-zone"], own.Heard);
        // The zone's 2 metres and the ball's own width of 1 make three metres, so 0.3 seconds, or
        // 15 steps of 0.02; the range leaves room for the steps at the edges.
        Assert.InRange(patient.Steps, 13, 16); // three metres at ten a second
        Assert.Equal(10, ball.Velocity.Z, 1e-4f);
    }

    [Fact]
    public void Each_collider_of_a_body_is_a_visitor_of_its_own_and_the_body_hears_for_all()
    {
        var zone = Zone(Vector3.Zero, new Vector3(4));
        var ear = zone.SceneObject.AddComponent<Ear>();
        // Starts well outside the zone, which ends at z = -2, so the frame before the teleport
        // brings no message.
        var bike = Place("bike", new Vector3(0, 0, -10));
        foreach (var name in (string[])["left", "right"])
        {
            var part = new SceneObject(name, bike.Transform);
            part.AddComponent<SphereCollider>();
        }
        var own = bike.AddComponent<Ear>();
        var body = bike.AddComponent<Rigidbody>(b => b.UseGravity = false);
        Host.RunFrame();

        body.Teleport(Vector3.Zero, Quaternion.Identity);
        Host.RunFrames(2);

        Assert.Equal(["+left", "+right"], ear.Heard);
        // The body's object hears the zone twice, once for each child collider, although the
        // colliders sit on other objects.
        Assert.Equal(["+zone", "+zone"], own.Heard);
    }

    [Fact]
    public void Triggers_hear_each_other_and_a_kinematic_one_hears_the_level()
    {
        Floor();
        Zone(new Vector3(0, 2, 0), Vector3.One);
        var head = Ball(new Vector3(0, 10, 0), setUp: b => b.IsKinematic = true);
        head.GetComponent<SphereCollider>()!.IsTrigger = true;
        var ear = head.SceneObject.AddComponent<Ear>();

        // Lowers the ball by 0.1 a frame. With a radius of 0.5 it meets the zone (1.5 to 2.5) near
        // y = 3, leaves it near y = 1 and reaches the floor near y = 0.5. The loop ends while it
        // is in the floor, hence no "-floor".
        for (var y = 10f; y >= 0; y -= 0.1f)
        {
            head.Transform.Position = new Vector3(0, y, 0);
            Host.RunFrame();
        }

        Assert.Equal(["+zone", "-zone", "+floor"], ear.Heard);
    }

    [Fact]
    public void Removing_a_collider_or_its_object_sends_no_exit_but_moving_the_zone_does()
    {
        var zone = Zone(Vector3.Zero, new Vector3(10));
        var ear = zone.SceneObject.AddComponent<Ear>();
        // Kinematic balls stay where they are put, so only the steps of the test can change who is
        // in the zone.
        var destroyed = Ball(new Vector3(1, 0, 0), setUp: b => b.IsKinematic = true);
        var disabled = Ball(new Vector3(3, 0, 0), setUp: b => b.IsKinematic = true);
        Host.RunFrames(2);
        Assert.Equal(["+ball", "+ball"], ear.Heard);

        destroyed.SceneObject.Destroy();
        disabled.SceneObject.SetActive(false);
        Host.RunFrames(3);
        // Still only the two entries: neither the destroyed nor the deactivated ball sent an exit.
        Assert.Equal(2, ear.Heard.Count);

        disabled.SceneObject.SetActive(true);
        Host.RunFrames(2);
        zone.Transform.Position = new Vector3(0, 100, 0);
        Host.RunFrames(2);
        // The third entry comes from the ball that was switched on again. Only that one is left to
        // leave when the zone moves away, so there is a single exit.
        Assert.Equal(["+ball", "+ball", "+ball", "-ball"], ear.Heard);
    }

    [Fact]
    public void Who_falls_asleep_in_a_zone_is_still_in_it()
    {
        Floor();
        var ear = Zone(Vector3.Zero, new Vector3(10)).SceneObject.AddComponent<Ear>();
        Ball(new Vector3(0, 0.5f, 0));

        Host.RunFrames(1000);

        // After 1000 frames there is one entry and no exit; sleep that ended the overlap would add
        // "-ball". The floor lies in the zone as well, but this zone does not hear it.
        Assert.Equal(["+ball"], ear.Heard);
    }

    [Fact]
    public void A_wheel_that_becomes_a_trigger_sinks_and_one_that_becomes_solid_again_stands()
    {
        Floor();
        var wheel = Ball(new Vector3(0, 0.5f, 0));
        var collider = wheel.GetComponent<SphereCollider>()!;
        Host.RunFrames(50);

        collider.IsTrigger = true;
        Host.RunFrames(10);
        // Ten frames are 0.2 seconds, in which a free fall from 0.5 covers about 0.2 metres. The
        // centre is then still above the floor, so the solid ball can be pushed back up.
        Assert.True(wheel.Transform.Position.Y < 0.4f);

        collider.IsTrigger = false;
        Host.RunFrames(100);
        Assert.InRange(wheel.Transform.Position.Y, 0.45f, 0.6f);
    }
}
