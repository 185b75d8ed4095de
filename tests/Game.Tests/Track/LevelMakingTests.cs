/*
 * Checks the tools that furnish a level: rows of objects along the road, cities, decorations and
 * the trail on the ground. Most tests lay a path with TestLevel.Create first, because the creators
 * read it when they build, then call the creator and measure its children. Box and AddGround
 * supply simple templates and colliders, and Children reads the current children anew at each
 * call. The log recorder is shared by all steps of a test, so an expected error stays in its list.
 */
namespace Brackenride.Tests;

public sealed class LevelMakingTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        // The recorder was opened after the host and is closed before it.
        _log.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void Rows_of_objects_follow_the_path_and_keep_their_distance()
    {
        // The path runs 20 straight, a quarter circle of radius 30, about 47, and 30 straight to
        // the goal: about 97 in all, of which the road uses 0.9, about 87.
        TestLevel.Create(Vector3.Zero, new Vector3(-60, 0, 50), (30, 90, [new Vector3(0, 0, 20)]));
        var road = new SceneObject("road") { Transform = { Position = new Vector3(0, 3, 0) } }.AddComponent<RoadCreator>();
        (road.Curve, road.XScale, road.YScale, road.LevelPathEnd01) = (AnimationCurve.Linear(0, 0, 1, 1), 100, 10, 0.9f);
        road.Objects =
        [
            new() { Template = Box(new Vector3(1, 1, 2)), TemplateScalesZ = 2, DistanceBetweenTemplates = 1, Offset = new Vector3(5, 0, 0) },
            new() { Template = Box(Vector3.One), DistanceBetweenTemplates = -9, IgnoreSplineRotation = true, IsFallable = false },
        ];
        road.CreateRoad();
        road.CreateRoad();

        // The two rows are told apart by their scale along Z.
        var (posts, stones) = (Children(road).Where(static c => c.LocalScale.Z == 2).ToList(), Children(road).Where(static c => c.LocalScale.Z == 1).ToList());
        // A post is 2 * 2 = 4 long and 1 apart from the next, so one stands every 5 metres: 0 to
        // 85 makes 18. A second CreateRoad that only added to the first would give 36.
        Assert.Equal(18, posts.Count);
        Assert.Equal(new Vector3(5, 3, 0), posts[0].Position);
        // Ten metres along, the curve gives 10 / 100 * 10 = 1 above the road's own height of 3.
        Assert.True(posts[2].Position.IsNearly(new Vector3(5, 4, 10), 0.02f), $"{posts[2].Position}");
        // The last post is past the bend and faces -X, so its offset of 5 to the right now points
        // along +Z, beyond the path at 50.
        Assert.True(posts[^1].Forward.X < -0.98f && posts[^1].Position.Z > 50, $"{posts[^1].Position} looks along {posts[^1].Forward}");
        Assert.All(stones, static s => Assert.Equal(Vector3.UnitZ, s.Forward));
        Assert.Contains(stones, static s => s.GetComponent<Rigidbody>()!.IsKinematic);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(90, 5)]
    public void Planks_of_a_row_take_as_much_room_as_they_have_length_that_way(float turn, float spacing)
    {
        TestLevel.Create(Vector3.Zero, new Vector3(0, 0, 30));
        var road = new SceneObject("road").AddComponent<RoadCreator>();
        road.Objects = [new() { Template = Box(new Vector3(4, 1, 1)), YRotation = turn, DistanceBetweenTemplates = 1 }];
        road.CreateRoad();
        // Unturned, the plank takes 1 along the path, plus the distance of 1. Turned by 90 degrees
        // its long side lies that way: 4 + 1 = 5.
        Assert.Equal(spacing, Vector3.Distance(Children(road)[0].Position, Children(road)[1].Position), 2);
    }

    [Theory]
    [InlineData(0, 0, 0, 1, 1, 1)]
    [InlineData(0.0005f, 2, 3, 1, 1, 1)]
    [InlineData(0.5f, 0, 0, 0.5f, 0, 0)]
    public void A_row_that_was_stored_without_a_scale_gets_one(float x, float y, float z, float readX, float readY, float readZ)
    {
        var row = new RoadCreator.RoadObject { Template = Box(Vector3.One), TemplateScalesX = x, TemplateScalesY = y, TemplateScalesZ = z };
        var read = Json.Read<RoadCreator.RoadObject>(Json.Write(row))!;
        Assert.Equal((readX, readY, readZ), (read.TemplateScalesX, read.TemplateScalesY, read.TemplateScalesZ));
    }

    [Fact]
    public void An_object_is_measured_together_with_the_place_where_it_stands()
    {
        var post = new SceneObject("post");
        // An object with nothing to measure counts as a cube of one metre round its origin.
        Assert.Equal(Vector3.One, RoadCreator.GetBounds(post));
        Box(new Vector3(2, 1, 1)).Instantiate(post.Transform).Transform.Position = new Vector3(10, 0, 0);
        // The box reaches from 9 to 11 and the post's own cube begins at -0.5, which makes 11.5
        // together.
        Assert.Equal(11.5f, RoadCreator.GetBounds(post).X, 3);
    }

    [Fact]
    public void A_city_has_a_house_on_each_plot_and_can_be_built_again()
    {
        var city = new SceneObject("city").AddComponent<CityCreator>();
        (city.BuildingParent, city.GeneratedBuildingsParent) = (new SceneObject("plots").Transform, new SceneObject("houses").Transform);
        // Three plots stand near the track and three farther away, where the houses have to be 1.6
        // times as high.
        for (var i = 0; i < 6; i++) new SceneObject("plot", city.BuildingParent).Transform.Position = new Vector3(i < 3 ? -50 : -90, 0, i * 30);
        // The second one's lower half is its foundation.
        city.BuildingTemplates = [Box(new Vector3(10, 20, 10), isOnFoot: true), Box(new Vector3(8, 10, 8))];
        city.RoofTemplates = [Box(Vector3.One)];

        city.Recreate();
        Assert.Equal("No previous city found, click create!", Assert.Single(_log.Errors));
        city.Create();
        city.Recreate();
        // After Recreate the old houses are gone and no new ones stand yet; the next Create puts
        // them up.
        Assert.Empty(Children(city.GeneratedBuildingsParent));

        city.Create(shouldRandomizeNewValues: true);
        var tops = Tops();
        Assert.Equal(6, tops.Length);
        Assert.All(tops[3..], static near => Assert.InRange(near, 50, 150));
        Assert.All(tops[..3], static far => Assert.InRange(far, 50 * 1.6f, 150 * 1.6f));
        city.Create(shouldRandomizeNewValues: false);
        // Without new random values the same houses come back, so the heights have to agree
        // exactly.
        Assert.Equal(tops, Tops());

        // Each house with its roof, from the last plot to the first.
        float[] Tops()
        {
            var parts = Children(city.GeneratedBuildingsParent);
            // Houses and roofs alternate among the children, so house i is child 2i and its roof
            // child 2i + 1. The roof has to sit on the top of its house.
            return [.. parts.Where((_, i) => i % 2 == 0).Select((house, i) =>
            {
                var top = house.GetComponent<MeshRenderer>()!.WorldBounds.Max.Y;
                Assert.Equal(top, parts[2 * i + 1].Position.Y, 2);
                return top;
            })];
        }
    }

    [Fact]
    public void Decorations_stand_on_the_ground_behind_the_track_with_room_between()
    {
        TestLevel.Create(Vector3.Zero, new Vector3(0, 0, 200));
        AddGround("terrain", new Vector3(0, -3, 100), new Vector3(100, 2, 500));
        // This block covers x from -15 to -5 and z from 80 to 120 but is not tagged as terrain, so
        // the stretch behind the track has to stay empty there.
        AddGround("Untagged", new Vector3(-10, 0, 100), new Vector3(10, 2, 40));
        var spawner = new SceneObject("decorations").AddComponent<DecorationSpawner>(s => (s.CreateOnlyOnTerrain, s.Decorations) = (true,
        [
            new() { Template = Box(new Vector3(1, 2, 1), isOnFoot: true), Weight = 1 },
            new() { Template = Box(new Vector3(9)), Weight = 0 },
            new() { Template = Box(new Vector3(2, 2, 1), isOnFoot: true), Weight = 3, SpawnOnForeground = true, ForegroundPercentage01 = 0.5f },
        ]));
        spawner.Create();
        spawner.Create();

        var places = Children(spawner).ConvertAll(static c => c.Position);
        Assert.InRange(places.Count, 60, 100);
        // All stand on the terrain's top at -3 + 1 = -2. They begin 100 before the start and end
        // 100 after the goal, with negative X behind the track and positive X in front of it.
        Assert.All(places, static p => Assert.True(p is { X: >= -15 and <= -7 or >= 6 and <= 10, Y: -2, Z: >= -100 and <= 300 }, $"{p}"));
        Assert.DoesNotContain(places, static p => p is { X: < 0, Z: > 80 and < 120 });
        Assert.InRange(places.Count(static p => p.X > 0), 15, 60);
        for (var i = 0; i < places.Count; i++)
            for (var k = 0; k < i; k++) Assert.True(Vector3.Distance(places[i], places[k]) > 0.8f);

        Children(spawner)[0].SceneObject.DestroyNow();
        spawner.Refresh();
        // Refresh must neither replace the missing decoration nor move the others.
        Assert.Equal(places[1..], Children(spawner).ConvertAll(static c => c.Position));
        Assert.Empty(_log.Errors);
    }

    [Fact]
    public void A_trail_lies_on_the_ground_and_leaves_ramps_out()
    {
        TestLevel.Create(Vector3.Zero, new Vector3(0, 0, 100));
        AddGround("terrain", new Vector3(0, -1, 50), new Vector3(40, 2, 200));
        // Tilted by 45 degrees, the box becomes a ridge whose edge is at -5 + 7.07 = 2.07.
        AddGround("terrain", new Vector3(0, -5, 20), new Vector3(40, 10, 10), Rotations.Euler(45, 0, 0));
        AddGround("Untagged", new Vector3(0, 1, 60), new Vector3(4, 2, 10)).AddComponent<RampCreator>();
        // The top of this block is at 1.5, from z = 70.25 to 74.25. Its sides are upright, so the
        // trail cannot lead over them in one piece.
        AddGround("Untagged", new Vector3(0, 0, 72.25f), new Vector3(4, 3, 4));
        // Only the cap of the sphere shows, 1 high at z = 40 and level with the ground about 11 to
        // either side.
        new SceneObject("hill").AddComponent<SphereCollider>(static c => (c.Center, c.Radius) = (new Vector3(0, -59, 40), 60));
        var trail = new SceneObject("trail").AddComponent<LevelTrailCreator>(static t => t.TogglePositions01 = [0.8f]);
        trail.CreatedStuffParent = trail.Transform;
        trail.Create();

        var land = new LevelGround();
        var ribbons = trail.SceneObject.GetComponentsInChildren<MeshRenderer>();
        // The trail is sampled every half metre. The ramp from 55 to 65 is left out, the upright
        // sides of the block split the ribbon, and the toggle at 0.8 of 100 metres ends it at 80.
        Assert.Equal([(0, 54.5f), (65.5f, 70), (70.5f, 74), (74.5f, 80)], ribbons.Select(static r => (r.WorldBounds.Min.Z, r.WorldBounds.Max.Z)));
        Assert.InRange(ribbons[0].WorldBounds.Max.Y, 2, 2.1f);
        Assert.All(ribbons, r =>
        {
            var mesh = r.Mesh!;
            mesh.AssertSound();
            // Sampled every half metre, the first ribbon alone would have over 200 vertices;
            // sections that change nothing have to be dropped.
            Assert.InRange(mesh.Vertices.Length, 4, 60);
            Assert.All(mesh.Vertices, v => Assert.True(land.Find(v, out var ground) && v.Y - ground.Point.Y is > 0.005f and < 0.02f, $"{v}"));
            // Corners on the ground are not enough on a rounded hill, where a long triangle could
            // cut through it, so the middles are tested as well.
            var middles = mesh.Triangles.Chunk(3).Select(t => (mesh.Vertices[t[0]] + mesh.Vertices[t[1]] + mesh.Vertices[t[2]]) / 3);
            Assert.All(middles.Where(static m => m.Z > 30), m => Assert.True(land.Find(m, out var ground) && m.Y > ground.Point.Y, $"{m}"));
        });
    }

    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(0.25f, true)]
    [InlineData(0.3f, false)]
    [InlineData(0.75f, true)]
    public void A_trail_is_switched_off_and_on_along_the_level(float at, bool isOn) =>
        Assert.Equal(isOn, new LevelTrailCreator { TogglePositions01 = [0.25f, 0.5f] }.IsPathOn(at));

    [Fact]
    public void A_trail_that_is_led_by_hand_has_sections_only_where_it_turns()
    {
        var trail = new SceneObject("trail").AddComponent<LevelTrailCreator>();
        trail.CreatedStuffParent = trail.Transform;
        trail.UpdateMesh(Vector3.Zero, Vector3.UnitY, Vector3.UnitX);
        trail.UpdateMesh(new Vector3(0, 0, 2), Vector3.UnitY, Vector3.UnitX);
        trail.CreateMesh();
        // Two sections with the same direction leave nothing to draw, and no empty mesh is hung up
        // either.
        Assert.Empty(Children(trail));

        trail.UpdateMesh(new Vector3(0, 0, 4), Vector3.UnitY, new Vector3(1, 0, 0.1f));
        trail.UpdateMesh(new Vector3(0, 0, 4.5f), Vector3.UnitY, new Vector3(1, 0, 0.2f));
        trail.UpdateMesh(new Vector3(0, 0, 6), Vector3.UnitY, new Vector3(1, 0, 0.3f));
        trail.CreateMesh();
        // Four vertices are two sections with a left and a right edge, fewer than the calls that
        // were made.
        Assert.Equal(4, Assert.Single(Children(trail)).GetComponent<MeshRenderer>()!.Mesh!.Vertices.Length);
    }

    static List<Transform> Children(Component of) => [.. Enumerable.Range(0, of.Transform.ChildCount).Select(of.Transform.GetChild)];

    static SceneObject AddGround(string tag, Vector3 middle, Vector3 size, Quaternion? turn = null)
    {
        var ground = new SceneObject("ground") { Tag = tag };
        ground.Transform.SetPose(middle, turn ?? Quaternion.Identity);
        ground.AddComponent<BoxCollider>(c => c.Size = size);
        return ground;
    }

    /// <summary>
    /// With isOnFoot the origin is at the bottom of the box, so its place can be compared with the
    /// ground's height; otherwise the origin is in the middle.
    /// </summary>
    static Template Box(Vector3 size, bool isOnFoot = false) => new("Box", box =>
    {
        var mesh = new MeshBuilder();
        mesh.Box(size, 0, Poses.At(new Vector3(0, isOnFoot ? size.Y / 2 : 0, 0)));
        box.AddComponent<MeshRenderer>(r => r.Mesh = box.Own(mesh.ToMesh("Box")));
        box.AddComponent<Rigidbody>();
    });
}
