namespace Brackenride.Tests;

public sealed class RoadTests
{
    [Fact]
    public void A_road_between_two_pieces_of_track_carries_the_bike()
    {
        var course = new Course(TrackSupport.Trestles).Road(length: 40, dip: 1.5f);
        var (near, far) = (course.Start.Z, course.Here.Z);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: near - 4).Begin();
        ride.Run(1.5f);
        ride.Hold(gas: true);

        ride.RunUntil(() => ride.Bike.Position.Z > far + 4, 10);

        Assert.True(ride.Bike.IsAlive && ride.Bike.Position.Z > far + 4, $"It ends at {ride.Bike.Position}.");
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void A_road_follows_its_path_over_the_ground_and_is_cut_into_pieces_that_meet()
    {
        using var host = new HeadlessHost();
        new SceneObject("hill") { Transform = { Position = new Vector3(0, 2.5f, 60) } }.AddComponent<BoxCollider>(static c => c.Size = new Vector3(20, 5, 40));
        new SceneObject("ground").AddComponent<BoxCollider>(static c => (c.Size, c.Center) = (new Vector3(500, 1, 500), new Vector3(0, -0.5f, 0)));
        var path = new SceneObject("path")
            .AddComponent<PiecePath>(static p => p.PathPieces = [new PathPiece { Length = 100 },
                new PathPiece { Type = PathPiece.PieceType.Circle, Radius = 50, Angle = 90 }]);
        path.Initialize();
        var road = new SceneObject("road").AddComponent<Road>(r => (r.Path, r.MeshOptimizationParams.SplitMeshSize, r.BankParams.TriCount) = (path, 60, 4));

        road.Create(createVertices: true);

        var heights = road.RoadPoints.ConvertAll(static p => p.Y);
        Assert.InRange(heights[0], 2, 3);
        Assert.InRange(heights.Max(), 4.5f, 5);
        Assert.Equal(6, Vector3.Distance(road.RoadPoints[^1], road.RoadPoints[^2]), 2);
        var surfaces = road.SceneObject.GetComponentsInChildren<MeshRenderer>().Where(static r => r.Name.StartsWith("Road_")).ToArray();
        Assert.Equal(3, surfaces.Length);
        for (var i = 1; i < surfaces.Length; i++) Assert.Contains(surfaces[i - 1].Mesh!.Vertices[^1], surfaces[i].Mesh!.Vertices);
        Assert.All(road.SceneObject.GetComponentsInChildren<MeshRenderer>(), static r => r.Mesh!.AssertSound());
        Assert.All(surfaces, static r => Assert.All(r.Mesh!.Normals, static n => Assert.True(n.Y > 0.5f)));

        var seed = road.DONT_TOUCH_RoadCreationData.RoadBankSeed;
        road.Refresh();
        Assert.Equal(seed, road.DONT_TOUCH_RoadCreationData.RoadBankSeed);
        Assert.Equal(heights, road.RoadPoints.ConvertAll(static p => p.Y));
    }

    [Fact]
    public void A_road_without_a_path_says_so()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        new SceneObject("Lost lane").AddComponent<Road>().Create(createVertices: true);
        Assert.Contains("'Lost lane'", Assert.Single(log.Errors));
    }
}
