/*
 * Checks the queries of the physics world against distances worked out by hand: the nearest hit,
 * all hits, overlaps, bounds and closest points. Except for one crate that is moved after a step,
 * the scenes are queried without running a frame. New and changed colliders therefore have to
 * count at once, and a query that waits for the next step would fail here.
 */
namespace Brackenride.Engine.Tests;

public sealed class RayTests : PhysicsTest
{
    [Fact]
    public void A_ray_reports_the_nearest_solid_with_exact_distance_and_normal()
    {
        Box("far", new Vector3(0, 0, 20), Vector3.One);
        var near = Box("near", new Vector3(0, 0, 10), new Vector3(4, 4, 2));

        // The direction has length 3, yet the distance comes in world units: the near face lies at
        // 10 - 1 = 9. A ray of 8.99 ends just short of it.
        Assert.True(PhysicsWorld.Raycast(new Vector3(0.3f, 0.2f, 0), new Vector3(0, 0, 3), 100, out var hit));

        Assert.Same(near, hit.Collider);
        Assert.Equal(9, hit.Distance, 1e-5f);
        AssertNear(new Vector3(0.3f, 0.2f, 9), hit.Point, 1e-5f);
        AssertNear(-Vector3.UnitZ, hit.Normal, 1e-6f);
        Assert.False(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 8.99f, out _));
    }

    [Theory]
    [InlineData(0, 0, 1)]
    [InlineData(1, 0, 0.5f)]
    [InlineData(2, 0, 0.5f)]
    [InlineData(1, 0.9f, 0.5f)]
    public void A_ray_meets_a_capsule_where_its_surface_is(int axis, float height, float reach)
    {
        Place("rod", Vector3.Zero).AddComponent<CapsuleCollider>(c => (c.Radius, c.Height, c.Axis) = (0.5f, 2, axis));
        // At height 0 the row's reach is the answer. At 0.9 the ray meets the round cap, whose
        // centre is at 1 - 0.5 = 0.5. It passes 0.4 above that, which leaves sqrt(0.25 - 0.16) =
        // 0.3, and the row's reach is not used.
        var surface = height == 0 ? reach : MathF.Sqrt(0.25f - 0.16f);

        Assert.True(PhysicsWorld.Raycast(new Vector3(5, height, 0), -Vector3.UnitX, 10, out var hit));

        Assert.Equal(5 - surface, hit.Distance, 1e-4f);
        Assert.Equal(1, hit.Normal.Length(), 1e-5f);
    }

    [Fact]
    public void A_ray_does_not_see_the_solid_in_which_it_starts()
    {
        Floor();
        Ball(new Vector3(0, 2, 0), 1, b => b.IsKinematic = true);
        Box("box", new Vector3(0, 2, 0), new Vector3(3));

        // The ray starts inside both the ball and the box, so both are passed over and the floor 2
        // below answers.
        Assert.True(PhysicsWorld.Raycast(new Vector3(0, 2, 0), -Vector3.UnitY, 10, out var hit));

        Assert.Equal("floor", hit.Collider.Name);
        Assert.Equal(2, hit.Distance, 1e-5f);
    }

    [Fact]
    public void No_ray_slips_through_the_seam_between_two_triangles()
    {
        // Floats are coarser at 700 from the origin, so rounding is more likely to open a gap
        // along the shared edge.
        var sheet = Place("sheet", new Vector3(0, 0, 700)).AddComponent<MeshCollider>(c => c.Mesh = Sheet(10));
        var misses = 0;
        for (var turn = 0; turn < 36; turn++)
        {
            sheet.Transform.Rotation = Rotations.Euler(turn, turn * 7.3f, turn * 1.7f);
            for (var i = -9f; i < 9; i += 0.37f)
            {
                // The two triangles share the edge between corners 0 and 2, where x equals z, so a
                // local point (i, 0, i) lies on it.
                var onSeam = sheet.Transform.TransformPoint(new Vector3(i, 0, i));
                if (!PhysicsWorld.Raycast(onSeam + sheet.Transform.Up * 2, -sheet.Transform.Up, 3, out _)) misses++;
            }
        }

        Assert.Equal(0, misses);
        Assert.False(PhysicsWorld.Raycast(sheet.Transform.Position - sheet.Transform.Up, sheet.Transform.Up, 3, out _)); // from behind
    }

    [Fact]
    public void Layers_and_triggers_are_chosen_when_the_ray_is_cast()
    {
        var box = Box("box", new Vector3(0, 0, 5), Vector3.One);
        // The layers argument is a mask with one bit for each layer number, so 1 << 13 admits only
        // this box's layer and its complement admits the rest.
        box.SceneObject.Layer = 13;
        Assert.True(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 10, out _, layers: 1 << 13));
        Assert.False(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 10, out _, layers: ~(1 << 13)));

        box.SceneObject.Layer = 3;
        Assert.True(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 10, out _, layers: ~(1 << 13)));

        box.IsTrigger = true;
        Assert.False(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 10, out _));
        Assert.True(PhysicsWorld.Raycast(Vector3.Zero, Vector3.UnitZ, 10, out _, includeTriggers: true));
    }

    [Fact]
    public void All_colliders_along_a_ray_and_inside_a_sphere_are_found_once()
    {
        var sheet = Place("sheet", new Vector3(0, 0, 0)).AddComponent<MeshCollider>(c => c.Mesh = Sheet(10));
        var box = Box("box", new Vector3(0, 3, 0), Vector3.One);
        Box("aside", new Vector3(5, 3, 0), Vector3.One);

        var hits = new List<RayHit>();
        PhysicsWorld.RaycastAll(new Vector3(0, 5, 0), -Vector3.UnitY, 10, hits);
        // Sorting frees the test from the order in which the list is filled: the sheet is 5 away,
        // the box 1.5. The ray strikes the sheet on the seam of its triangles, and still the sheet
        // may appear only once.
        Assert.Equal([sheet, box], hits.OrderByDescending(h => h.Distance).Select(h => h.Collider));

        var found = new List<Collider>();
        // The sphere reaches down to -0.1 and so touches the sheet, and it takes in the box from
        // its underside at 2.5. Sideways it ends at 2.1, short of the other box, which begins at
        // 4.5.
        PhysicsWorld.OverlapSphere(new Vector3(0, 2, 0), 2.1f, found);
        Assert.Equivalent(new Collider[] { sheet, box }.Select(c => c.Name), found.Select(c => c.Name), strict: true);
    }

    [Fact]
    public void Bounds_and_the_closest_point_follow_the_shape()
    {
        var box = Box("box", new Vector3(0, 0, 10), new Vector3(2, 2, 4));
        box.Transform.Rotation = Rotations.Euler(0, 90, 0);
        // The yaw swaps the sizes along x and z. The face towards the origin is then at 10 - 1 =
        // 9, and a point inside the box is its own closest point.
        AssertNear(new Vector3(4, 2, 2), box.Bounds.Size);
        AssertNear(new Vector3(0, 0, 10), box.Bounds.Center);
        AssertNear(new Vector3(0, 0, 9), box.ClosestPoint(Vector3.Zero));
        AssertNear(new Vector3(0, 0.5f, 10), box.ClosestPoint(new Vector3(0, 0.5f, 10)));

        var sheet = Place("sheet", Vector3.Zero).AddComponent<MeshCollider>(c => c.Mesh = Sheet(10));
        AssertNear(new Vector3(20, 0, 20), sheet.Bounds.Size);
        AssertNear(new Vector3(1, 0, 2), sheet.ClosestPoint(new Vector3(1, 7, 2)));

        var crate = Crate(new Vector3(0, 5, 0), Vector3.One);
        Host.RunFrame();
        // The body is already in the simulation when its transform is moved, and Bounds must
        // follow without another step.
        crate.Transform.Position = new Vector3(30, 5, 0);
        AssertNear(new Vector3(30, 5, 0), crate.GetComponent<Collider>()!.Bounds.Center);
    }
}
