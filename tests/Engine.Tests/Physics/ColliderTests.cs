/*
 * Checks that colliders stay true to what is done to their objects, such as moving, mirroring,
 * switching, and joining or leaving a body, and that the contacts which follow are right. The
 * tests build a small scene with the helpers of PhysicsTest, mostly let Host run frames, and then
 * read positions, velocities or the HeightAt probe. One headless frame is one physics step of 0.02
 * s, so 50 frames make a second and the expected falls can be worked out from that. Hits and Skin
 * are components that note collision callbacks for the tests to read afterwards.
 */
namespace Brackenride.Engine.Tests;

public sealed class ColliderTests : PhysicsTest
{
    /// <summary>
    /// Looks straight down from y = 100 to y = -100 and gives the height of the first solid met, or
    /// null when the column is empty. The nearest hit wins, so a floor below something else stays
    /// hidden.
    /// </summary>
    static float? HeightAt(float x, float z) => PhysicsWorld.Raycast(new Vector3(x, 100, z), -Vector3.UnitY, 200, out var hit) ? hit.Point.Y : null;

    [Fact]
    public void A_ramp_that_gets_its_place_turn_and_scale_after_its_colliders_is_solid_where_it_is_seen()
    {
        var ramp = Place("ramp", Vector3.Zero);
        var deck = new SceneObject("deck", ramp.Transform);
        deck.AddComponent<BoxCollider>(c => c.Size = new Vector3(2, 1, 10));
        Assert.Equal(0.5f, HeightAt(0, 0));

        // The yaw of 90 degrees lays the deck's long side along x, from 45 to 55, so the probe at
        // 54 hits, and the top is at 3 + 0.5. No frame runs before the ray, so a query has to
        // notice a moved parent at once.
        ramp.Transform.Position = new Vector3(50, 3, 0);
        ramp.Transform.Rotation = Rotations.Euler(0, 90, 0);
        Assert.Null(HeightAt(0, 0));
        Assert.Equal(3.5f, HeightAt(54, 0)!.Value, 1e-4f);

        // Half of the deck's height is now 0.5 * 4 = 2, which puts the top at 3 + 2 = 5.
        ramp.Transform.LocalScale = new Vector3(1, 4, 1);
        Assert.Equal(5, HeightAt(54, 0)!.Value, 1e-4f);

        ramp.SetActive(false);
        Assert.Null(HeightAt(54, 0));
        ramp.SetActive(true);
        // The new size counts under the same scale: half of 2 times 4 is 4, so the top is at 3 + 4
        // = 7. The deck now ends at x = 51, which leaves 54 empty.
        deck.GetComponent<BoxCollider>()!.Size = new Vector3(2, 2, 2);
        Assert.Null(HeightAt(54, 0));
        Assert.Equal(7, HeightAt(50, 0)!.Value, 1e-4f);
    }

    [Fact]
    public void A_mesh_stays_right_side_out_when_it_is_mirrored()
    {
        var sheet = Place("sheet", Vector3.Zero);
        sheet.AddComponent<MeshCollider>(c => c.Mesh = Sheet(1));
        // A negative scale on one axis reverses the winding of the triangles. Meshes are hit from
        // their front only, so unless the winding is turned back the ray from above passes
        // through. The sheet reaches from -3 to 3, which puts 2.5 on it.
        sheet.Transform.LocalScale = new Vector3(-3, 1, 1);

        Assert.Equal(0, HeightAt(2.5f, 0));
    }

    [Fact]
    public void A_mirrored_rod_is_as_long_and_thick_as_it_was()
    {
        var rod = Place("rod", Vector3.Zero);
        rod.AddComponent<CapsuleCollider>(c => (c.Axis, c.Height, c.Radius) = (0, 4, 0.5f));
        // The signs drop out. The length takes the scale along the axis, 4 * 2 = 8, and the radius
        // takes the larger of the other two, 0.5 * 3 = 1.5. The straight part ends at 4 - 1.5 =
        // 2.5, so the probe at x = 2 meets the full radius and not a cap.
        rod.Transform.LocalScale = new Vector3(-2, -3, 1);

        Assert.Equal(1.5f, HeightAt(2, 0)!.Value, 1e-2f);
    }

    [Fact]
    public void A_mesh_is_exact_ground_on_a_driven_body_and_a_hull_on_one_that_falls()
    {
        Floor();
        var gate = new Mesh("gate") // a flat arch, seen from the side: two legs and a beam
        {
            Vertices = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0), new(0.8f, -1, 0),
                new(0.8f, 0.8f, 0), new(-0.8f, 0.8f, 0), new(-0.8f, -1, 0)],
            Triangles = [0, 1, 6, 0, 6, 7, 1, 2, 5, 1, 5, 6, 2, 3, 4, 2, 4, 5],
        };
        var body = Place("gate", new Vector3(0, 3, 0)).AddComponent<Rigidbody>(b => b.IsKinematic = true);
        body.SceneObject.AddComponent<MeshCollider>(c => c.Mesh = gate);
        // This ray goes through the opening between the legs, the next one meets the leg that
        // spans x = 0.8 to 1.
        Assert.False(PhysicsWorld.Raycast(new Vector3(0, 3, -5), Vector3.UnitZ, 10, out _));
        Assert.True(PhysicsWorld.Raycast(new Vector3(0.9f, 3, -5), Vector3.UnitZ, 10, out _));

        // The hull of the arch fills its opening, so the ray that passed before now has to hit.
        body.IsKinematic = false;
        // A flat arch on its thin feet could tip over. With its rotation frozen it lands upright,
        // and as the feet are 1 below the origin the body ends at y = 1.
        body.Constraints = BodyFreeze.Rotation;
        Assert.True(PhysicsWorld.Raycast(new Vector3(0, 3, -5), Vector3.UnitZ, 10, out _));
        Host.RunFrames(100);
        Assert.InRange(body.Transform.Position.Y, 0.95f, 1.05f);
    }

    [Fact]
    public void A_broken_mesh_is_reported_and_takes_the_ground_from_nobody_else()
    {
        // The triangle names vertices 1 and 2, but only vertex 0 exists. The floor must work all
        // the same, and the complaint must come just once in two frames. Taking it out of the list
        // also keeps Dispose from failing the test.
        Place("broken", Vector3.Zero).AddComponent<MeshCollider>(c => c.Mesh = new Mesh { Vertices = [Vector3.Zero], Triangles = [0, 1, 2] });
        Floor();

        Assert.Equal(0, HeightAt(0, 0));
        Host.RunFrames(2);

        Assert.Contains("broken", Assert.Single(TakeFailures()));
    }

    [Theory]
    [InlineData("moves away")]
    [InlineData("becomes a trigger")]
    [InlineData("lets go")]
    [InlineData("is destroyed")]
    public void Ground_that_goes_lets_a_sleeping_body_fall(string way)
    {
        // The lower floor catches the ball, so a full fall ends at a known height, -5 + 0.5 =
        // -4.5. It takes about one of the two seconds given.
        Floor(top: -5);
        var floor = Floor();
        var ball = Ball(new Vector3(0, 0.5f, 0));
        // Six seconds at rest give the ball time to fall asleep. A sleeping body is not simulated,
        // so unless the change to the floor wakes it, it would hang at 0.5.
        Host.RunFrames(300);

        switch (way)
        {
            case "moves away": floor.Transform.Position -= new Vector3(0, 50, 0); break;
            case "becomes a trigger": floor.IsTrigger = true; break;
            case "lets go": floor.ModifyContacts = static (ref ContactPair pair) => pair.Ignore = true; break;
            default: floor.SceneObject.DestroyNow(); break;
        }
        Host.RunFrames(100);

        Assert.InRange(ball.Transform.Position.Y, -4.55f, -4.45f);
    }

    [Fact]
    public void A_collider_that_is_switched_off_and_on_again_carries_its_body_as_before()
    {
        Floor();
        var crate = Crate(new Vector3(0, 0.5f, 0), Vector3.One);
        var collider = crate.GetComponent<BoxCollider>()!;
        Host.RunFrame();

        // In one step without a collider the crate falls only about 0.004, so it is still
        // practically on the floor when the collider returns.
        collider.Enabled = false;
        Host.RunFrame();
        collider.Enabled = true;
        Host.RunFrames(50);

        Assert.InRange(crate.Transform.Position.Y, 0.45f, 0.55f);
        Assert.Same(crate, collider.AttachedBody);
    }

    [Fact]
    public void A_part_that_joins_a_body_later_carries_it_and_one_that_leaves_stands_still()
    {
        Floor();
        var body = Place("body", new Vector3(0, 3, 0)).AddComponent<Rigidbody>();
        var leg = Place("leg", new Vector3(0, 2, 0));
        leg.AddComponent<SphereCollider>();
        // For this step the leg is a static solid of its own. The body has no collider, so only
        // the leg can hold it up later.
        Host.RunFrame();
        leg.Transform.SetParent(body.Transform);

        Host.RunFrames(150);
        // The leg hangs 1 below the body and its centre rests at 0.5, which puts the body at 1.5.
        Assert.InRange(body.Transform.Position.Y, 1.4f, 1.6f);
        Assert.Same(body, leg.GetComponent<SphereCollider>()!.AttachedBody);

        // Without the leg the body has no collider left and falls on, while the leg turns static
        // at the place it had.
        leg.Transform.SetParent(null);
        var place = leg.Transform.Position;
        Host.RunFrames(20);
        AssertNear(place, leg.Transform.Position);
        Assert.True(body.Transform.Position.Y < 1.4f);
        Assert.Null(leg.GetComponent<SphereCollider>()!.AttachedBody);
    }

    [Fact]
    public void Colliders_stand_still_once_their_body_is_gone()
    {
        var crate = Crate(new Vector3(0, 5, 0), Vector3.One);
        Host.RunFrames(2);

        // This destroys the Rigidbody alone; the object and its collider live on as a static
        // solid. Two steps of falling have brought the top from 5.5 to about 5.49, and there it
        // must stay.
        crate.DestroyNow();
        Host.RunFrames(50);

        Assert.InRange(HeightAt(0, 0)!.Value, 5.4f, 5.5f);
    }

    [Fact]
    public void Each_part_of_a_body_grips_by_its_own_material()
    {
        Floor().Material = new PhysicsMaterial("road", 1, 1);
        var ice = new PhysicsMaterial("ice", -1, -1); // cancels the road's grip
        var rubber = new PhysicsMaterial("rubber", 1, 1);

        // Without grip the sledge keeps its speed of 5, and with rubber on the road it stops
        // within the 0.7 s of the run. One runner of each must land in between, which shows that
        // the body does not use a single material for all its parts.
        Assert.InRange(SlideOf(ice, ice), 4.9f, 5.01f);
        Assert.Equal(0, SlideOf(rubber, rubber), 0.05f);
        Assert.InRange(SlideOf(ice, rubber), 0.01f, 4.5f);

        // Sends a sledge on two runners along z and gives its speed after 35 steps. The runners'
        // undersides start at 0.3 - 0.2 - 0.1 = 0, right on the floor. The body is added last and
        // takes in the colliders that already hang below it. The sledge is destroyed at the end
        // because the next call builds another in the same place.
        float SlideOf(PhysicsMaterial front, PhysicsMaterial rear)
        {
            var sledge = Place("sledge", new Vector3(0, 0.3f, 0));
            foreach (var (material, z) in ((PhysicsMaterial, float)[])[(front, 1), (rear, -1)])
            {
                var runner = new SceneObject("runner", sledge.Transform);
                runner.Transform.LocalPosition = new Vector3(0, -0.2f, z);
                runner.AddComponent<BoxCollider>(c => (c.Size, c.Material) = (new Vector3(1, 0.2f, 0.4f), material));
            }
            var body = sledge.AddComponent<Rigidbody>(b => (b.Velocity, b.AngularDrag) = (new Vector3(0, 0, 5), 0));
            Host.RunFrames(35);
            var speed = body.Velocity.Z;
            sledge.DestroyNow();
            return speed;
        }
    }

    [Theory]
    [InlineData(0, 0, 0.1f)]
    [InlineData(0.8f, 0.9f, 1.4f)]
    public void A_ball_bounces_as_the_materials_say(float bounciness, float lowest, float highest)
    {
        Floor().Material = new PhysicsMaterial("floor", Bounciness: bounciness);
        var ball = Ball(new Vector3(0, 2.5f, 0));
        ball.GetComponent<Collider>()!.Material = new PhysicsMaterial("ball", Bounciness: bounciness);
        // Waits for the ball to come down, so that the height it was dropped from does not count
        // as a bounce. It falls 2, and a bounciness of 0.8 returns 0.8 * 0.8 * 2 = 1.28 of that.
        Host.RunUntil(() => ball.Transform.Position.Y < 0.55f, 2);

        var top = 0f;
        for (var i = 0; i < 60; i++)
        {
            Host.RunFrame();
            top = Math.Max(top, ball.Transform.Position.Y - 0.5f);
        }

        Assert.InRange(top, lowest, highest);
    }

    [Fact]
    public void Who_modifies_contacts_always_sees_its_own_collider_first()
    {
        var floor = Floor();
        var ball = Ball(new Vector3(0, 0.5f, 0), setUp: b => b.Velocity = new Vector3(0, 0, 3));
        var collider = ball.GetComponent<SphereCollider>()!;
        var owners = new HashSet<Collider>();
        floor.ModifyContacts = Note;
        collider.ModifyContacts = Note;
        Host.RunFrames(20);
        // False sorts before true, so the floor comes first in whatever order the set yields its
        // items.
        Assert.Equal([floor, collider], owners.OrderBy(c => c == collider));

        // The floor lets go of the ball.
        floor.ModifyContacts = static (ref ContactPair pair) => pair.Ignore = true;
        Host.RunFrames(50);
        // The ball's own callback is still Note, so one side's Ignore is enough to drop the
        // contact. A second of free fall takes the ball about 4.9 down.
        Assert.True(ball.Transform.Position.Y < -3);

        void Note(ref ContactPair pair)
        {
            owners.Add(pair.Own);
            Assert.NotSame(pair.Own, pair.Other);
        }
    }

    [Theory]
    [InlineData(1, 2)]
    [InlineData(3, 2)]
    [InlineData(3, 6)]
    public void Whoever_is_hit_learns_how_hard(float mass, float speed)
    {
        Floor();
        // The gap below the ball is 0.05 and gravity is off, so it lands with the speed it was
        // given. The impulse that stops it is mass * speed upwards, for example 3 * 6 = 18.
        var ball = Ball(new Vector3(0, 0.55f, 0), setUp: b => (b.Mass, b.Velocity, b.UseGravity) = (mass, new Vector3(0, -speed, 0), false));
        var hits = ball.SceneObject.AddComponent<Hits>();
        Host.RunFrames(20);

        AssertNear(new Vector3(0, mass * speed, 0), hits.First, within: mass * speed * 0.05f);
    }

    sealed class Hits : Component
    {
        public Vector3 First;

        protected internal override void OnCollisionEnter(Collision collision) => First = collision.Impulse;
    }

    sealed class Skin : Component
    {
        public int Enters { get; private set; }

        public int Stays { get; private set; }

        public Contact Last { get; private set; }

        protected internal override void OnCollisionEnter(Collision collision) => Enters++;

        protected internal override void OnCollisionStay(Collision collision)
        {
            Stays++;
            Last = collision.GetContact(collision.ContactCount - 1);
        }
    }

    [Fact]
    public void Whoever_touches_something_hears_it_on_every_step_with_the_normal_towards_himself()
    {
        var ground = Floor().SceneObject.AddComponent<Skin>();
        var ball = Ball(new Vector3(1, 0.49f, 2)).SceneObject.AddComponent<Skin>();

        Host.RunFrames(50);

        // The ball starts 0.01 deep in the floor, so the contact begins with the first step. That
        // step calls both Enter and Stay, which makes 50 stays in 50 steps.
        Assert.Equal((1, 50), (ball.Enters, ball.Stays));
        AssertNear(Vector3.UnitY, ball.Last.Normal);
        AssertNear(new Vector3(1, 0, 2), ball.Last.Point, 0.02f);
        AssertNear(-Vector3.UnitY, ground.Last.Normal);
    }

    [Fact]
    public void Layers_can_pass_through_each_other()
    {
        Floor().SceneObject.Layer = 8;
        PhysicsWorld.SetLayersMeet(8, 11, false);
        var ghost = Ball(new Vector3(0, 1, 0));
        ghost.SceneObject.Layer = 11;
        var ball = Ball(new Vector3(3, 1, 0));

        // In 1.2 s the ghost falls about 7, while the ball on its default layer comes to rest at
        // its radius.
        Host.RunFrames(60);

        Assert.True(ghost.Transform.Position.Y < -1);
        Assert.InRange(ball.Transform.Position.Y, 0.45f, 0.55f);
    }
}
