/*
 * Tests the ground in two ways. Rides over hills, a ford and a shaft run on a Course through
 * TestRide, whose RunUntil calls back at each step to steer the gas and to record extremes. The
 * others build terrain, cut pits into a mesh or scatter props in a headless host and check
 * vertices, normals and places by number. Add makes the terrain for those that only need a height
 * for each row and column.
 */
using static Brackenride.TerrainCreator.HoleParameters;

namespace Brackenride.Tests;

public sealed class GroundTests
{
    [Fact]
    public void Hills_of_earth_lie_between_two_pieces_of_track_and_can_be_ridden()
    {
        var course = new Course(TrackSupport.Trestles).EarthHills(length: 40, hills: 2, height: 1.5f);
        var far = course.Here.Z;
        using var ride = TestRide.Over(course);
        ride.Spawn(z: course.Start.Z - 4).Begin();
        ride.Run(1.5f);

        // The highest point is followed during the ride because the bike is down on the track
        // again at the end. Anything below 1.5 would mean that it never came over a crest.
        var highest = 0f;
        ride.RunUntil(() =>
        {
            highest = Math.Max(highest, ride.Bike.Position.Y);
            ride.Hold(gas: ride.SpeedKMH < 25);
            return ride.Bike.Position.Z > far + 4;
        }, 15);

        Assert.True(ride.Bike.IsAlive && ride.Bike.Position.Z > far + 4, $"It ends at {ride.Bike.Position}.");
        Assert.InRange(highest, 1.5f, 3);
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void A_ford_takes_speed_away_and_the_bank_behind_it_can_be_climbed()
    {
        var course = new Course(TrackSupport.Trestles).Ford(length: 22);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: course.Start.Z - 4).Begin();
        // 18 m/s are 64.8 km/h. With the gas held all the way, a lowest speed of 30 to 45 shows
        // that the water slows the bike and yet lets it out again.
        ride.Push(new Vector3(0, 0, 18));
        ride.Hold(gas: true);

        var slowest = ride.SpeedKMH;
        ride.RunUntil(() =>
        {
            slowest = Math.Min(slowest, ride.SpeedKMH);
            return ride.Bike.Position.Z > course.Here.Z + 4;
        }, 8);

        Assert.True(ride.Bike.IsAlive && ride.Bike.Position.Z > course.Here.Z + 4, $"It ends at {ride.Bike.Position}.");
        Assert.InRange(slowest, 30, 45);
    }

    [Theory]
    [InlineData(3, false)]
    [InlineData(13, true)]
    public void A_shaft_swallows_those_who_creep_over_its_edge(float speed, bool isLeapt)
    {
        var course = new Course(TrackSupport.Trestles).Shaft(length: 5);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: course.Start.Z - 4).Begin();
        ride.Push(new Vector3(0, 0, speed));

        ride.RunUntil(() =>
        {
            // Speeds are given in metres per second and compared in km/h: 3 becomes 10.8 and 13
            // becomes 46.8. Gas only makes up for what is lost, so the bike reaches the edge at
            // about the speed of the case.
            ride.Hold(gas: ride.SpeedKMH < speed * 3.6f);
            return !ride.Bike.IsAlive || ride.Bike.Position.Z > course.Here.Z;
        }, 15);

        Assert.True(ride.Bike.IsAlive == isLeapt, $"It ends at {ride.Bike.Position}.");
        // The bike has to end within the five metres of the shaft, which begin ten metres after
        // the start of the course; an earlier end would be a crash on the way there.
        if (!isLeapt) Assert.InRange(ride.Bike.Position.Z - course.Start.Z, 10, 15);
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void The_pieces_of_a_terrain_cover_all_of_it_and_share_their_light()
    {
        using var host = new HeadlessHost();
        var terrain = Add(rows: 60, columns: 30, height: static (row, column) => 0.5f + 0.5f * MathF.Sin(row * 0.7f) * MathF.Cos(column));
        host.RunFrame();

        var pieces = terrain.SceneObject.GetComponentsInChildren<MeshRenderer>();
        Assert.True(terrain.IsCreated);
        // The number after the first underscore in the parent's name tells the pieces apart.
        // Ordinal order compares text, which is why 10 stands between 1 and 2.
        Assert.Equal(["0", "1", "10", "2", "3", "4", "5", "6", "7"],
            pieces.Select(static p => p.Transform.Parent!.Name.Split('_')[1]).Distinct().Order(StringComparer.Ordinal));
        Assert.True(pieces[0].WorldBounds.Center.Z > pieces[^1].WorldBounds.Center.Z, "The far edge comes first.");
        var normals = new Dictionary<Vector3, Vector3>();
        foreach (var mesh in pieces.Select(static p => p.Mesh!))
            for (var i = 0; i < mesh.Vertices.Length; i++)
                if (!normals.TryAdd(mesh.Vertices[i], mesh.Normals[i])) Assert.Equal(normals[mesh.Vertices[i]], mesh.Normals[i]);
        Assert.Equal(60 * 30, normals.Count);
        Assert.All(pieces, static p => Assert.Equal(Layers.Terrain, p.SceneObject.Layer));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 9)]
    [InlineData(2, 2)]
    public void A_terrain_without_enough_heights_is_refused_by_name(int rows, int columns)
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        Add(rows, columns, static (_, _) => 0);
        host.RunFrame();
        Assert.Contains("'Moor'", Assert.Single(log.Errors));
    }

    [Fact]
    public void Drawn_ground_is_taken_over_as_coarsely_as_it_is_to_be()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        // The terrain is hung below a level because the message about its scale names both
        // objects.
        var terrain = new SceneObject("Moor", new SceneObject("Level 7").AddComponent<LevelMetaData>().Transform).AddComponent<TerrainCreator>();
        // A slope to the right, with rock at its top.
        terrain.TerrainData = new TerrainCreator.TerrainDataParameters
        {
            Size = new Vector3(60, 40, 120), HeightMap = [.. Enumerable.Repeat<float[]>([0, 0.25f, 0.5f, 0.75f, 1], 9)],
            TextureMap = [[[0, 0]], [[0, 1]]],
        };
        terrain.Create();

        var vertices = terrain.SceneObject.GetComponentsInChildren<MeshRenderer>().SelectMany(static r => r.Mesh!.Vertices).ToArray();
        // The drawn map has 5 by 9 heights, the mesh one vertex for every ten metres: 60 / 10 by
        // 120 / 10.
        Assert.Equal(6 * 12, vertices.Distinct().Count());
        // Heights are shares of the 40 in Size.Y and rise evenly over the width of 60, so a vertex
        // at x = 30 lies at 20.
        Assert.All(vertices, static v => Assert.Equal(v.X * 40 / 60, v.Y, 3));
        // The two drawn texture columns are blended over the width: entry 49 of 0 to 99 has a
        // share of 0.495, which rounds to 0.5.
        Assert.Equal([0, 0.5f, 1], new[] { 0, 49, 99 }.Select(x => MathF.Round(terrain.TerrainParams.TextureMap[x][50][1], 1)));

        // A fixed seed makes the random heights the same in each run.
        Chance.Seed(1);
        terrain.RandomParams = [new() { MaxHeight = 10, Scale = 3 }, new() { MaxHeight = 2, Scale = 9 }];
        terrain.RandomizeTerrain();
        terrain.Create();
        var heights = terrain.TerrainParams.HeightMap.SelectMany(static row => row).Select(static height => height * 40).ToArray();
        // The two layers add up to 10 + 2 = 12 at most. The slope had a range of 40, so this also
        // shows that the drawn heights were replaced and not added to.
        Assert.InRange(heights.Max() - heights.Min(), 2, 12);

        terrain.Transform.LocalScale = new Vector3(2, 1, 1);
        // With a wrong scale baking logs the error and leaves no pieces behind. Once the scale is
        // right again, a plain frame is enough to build the terrain.
        terrain.OnBake();
        Assert.Equal("Terrain Creator has incorrect scale! Moor has scale: <2, 1, 1> in level: Level 7", Assert.Single(log.Errors));
        Assert.Equal(0, terrain.Transform.ChildCount);
        terrain.Transform.LocalScale = Vector3.One;
        host.RunFrame();
        Assert.True(terrain is { IsCreated: true, Transform.ChildCount: 1 });
    }

    /// <summary>Nine squares of ten metres, two triangles each.</summary>
    [Theory]
    [InlineData(10, 2, TriangleDeletionMethod.AllPointsMustBeInsideCollider, 6)]
    [InlineData(10, 2, TriangleDeletionMethod.AtLeastOnePointIsInsideCollider, 0)]
    [InlineData(15, 12, TriangleDeletionMethod.AllPointsMustBeInsideCollider, 16)]
    [InlineData(15, 12, TriangleDeletionMethod.AtLeastOnePointIsInsideCollider, 2)]
    [InlineData(15, 12, TriangleDeletionMethod.TriangleIsTouchingCollider, 4)]
    [InlineData(15, 80, TriangleDeletionMethod.TriangleIsTouchingCollider, 0)]
    public void A_marked_pit_takes_the_ground_above_it_away(float middle, float width, TriangleDeletionMethod method, int lost)
    {
        using var host = new HeadlessHost();
        var pit = new SceneObject("pit", active: false) { Transform = { Position = new Vector3(middle, 0, middle) } }
            .AddComponent<BoxCollider>(c => (c.Size, c.IsTrigger) = (new Vector3(width, 4, width * 0.9f), true));
        var ground = new Polyloom();
        // Each strip is joined to the next one, so the last at x = 30 must not add triangles of
        // its own.
        for (var x = 0; x <= 30; x += 10) ground.AddVertices([new(x, 0, 0), new(x, 0, 10), new(x, 0, 20), new(x, 0, 30)], dontAddTris: x == 30);

        // The list may contain null, and the pit counts although its object is inactive.
        ground.RemoveTrianglesInsideColliders([null, pit], method);

        Assert.Equal(18 - lost, ground.Tris.Count / 3);
        // Only triangles go; the vertices stay, so indices into them remain valid.
        Assert.Equal(16, ground.Vertices.Count);
    }

    [Fact]
    public void Litter_lies_on_the_ground_with_room_between_and_a_second_throw_replaces_the_first()
    {
        using var host = new HeadlessHost();
        new SceneObject("ground").AddComponent<BoxCollider>(static c => (c.Size, c.Center) = (new Vector3(60, 1, 60), new Vector3(0, -3.5f, 0)));
        var prop = new Template("Box", static box =>
        {
            box.AddComponent<BoxCollider>(static c => c.Size = new Vector3(0.4f));
            box.AddComponent<LevelItem>();
        });
        // The quarter turn lays the long side of the area along X: 5 - 6 to 5 + 6 in X and 5 - 2
        // to 5 + 2 in Z.
        var area = new SceneObject("area") { Transform = { Position = new Vector3(5, 0, 5), LocalRotation = Rotations.Euler(0, 90, 0) } };
        area.AddComponent<BoxCollider>(static c => (c.Size, c.IsTrigger) = (new Vector3(4, 1, 12), true));
        var scatter = area.AddComponent<PropScatter>(s => s.ScatterThese = prop);
        host.RunFrame();
        scatter.Scatter();
        host.RunFrames(2);

        var places = area.GetComponentsInChildren<LevelItem>().ConvertAll(static i => i.Transform.Position);
        // Props left over from an earlier throw would be children of the area without being in the
        // list, and the counts would differ.
        Assert.Equal(scatter.scatteredObjects.Count, places.Count);
        Assert.InRange(places.Count, 20, 60);
        // The top of the ground is at -3.5 + 0.5 = -3, and a prop of 0.4 resting on it has its
        // middle at -2.8.
        Assert.All(places, static p => Assert.True(p.X is >= -1 and <= 11 && p.Z is >= 3 and <= 7 && MathF.Abs(p.Y + 2.8f) < 0.01f, $"{p}"));
        for (var i = 0; i < places.Count; i++)
            for (var k = 0; k < i; k++) Assert.True(Vector3.Distance(places[i], places[k]) > 0.999f);
    }

    /// <summary>
    /// Builds a terrain with ten metres to each row and column and heights as shares of 20. The
    /// values are set while the component is being added, so they are there before the first frame.
    /// For two rows the coarse grid is set to 5, more than the heights there are.
    /// </summary>
    static TerrainCreator Add(int rows, int columns, Func<int, int, float> height) => new SceneObject("Moor").AddComponent<TerrainCreator>(t =>
    {
        t.TerrainParams.Size = new Vector3(columns * 10, 20, rows * 10);
        t.TerrainParams.HeightMap = [.. Enumerable.Range(0, rows).Select(row => Enumerable.Range(0, columns).Select(column => height(row, column)).ToArray())];
        if (rows == 2) t.MeshOptimizationParams.LowTerrainGridSize = 5;
    });
}
