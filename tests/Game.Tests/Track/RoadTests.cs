/*
 * Checks roads, which lay a surface along a PiecePath at heights taken from the ground or set by
 * hand. One test rides a bike over a road in a course, and the others build a Road in a bare scene
 * and read its RoadPoints and child meshes. Ground and path must be in place before Create, which
 * lays the points anew, while Refresh rebuilds the road from what is already set.
 */
namespace Brackenride.Tests;

public sealed class RoadTests
{
    [Fact]
    public void A_road_between_two_pieces_of_track_carries_the_bike()
    {
        var course = new Course(TrackSupport.Trestles).Road(length: 40, dip: 1.5f);
        // Read after Road was added, so Here is the end of the course with the road in it.
        var (near, far) = (course.Start.Z, course.Here.Z);
        using var ride = TestRide.Over(course);
        ride.Spawn(z: near - 4).Begin();
        ride.Run(1.5f);
        ride.Hold(gas: true);

        ride.RunUntil(() => ride.Bike.Position.Z > far + 4, 10);

        // The place is checked again, so a bike that is still short of the end when RunUntil stops
        // makes the test fail.
        Assert.True(ride.Bike.IsAlive && ride.Bike.Position.Z > far + 4, $"It ends at {ride.Bike.Position}.");
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void A_road_follows_its_path_over_the_ground_and_is_cut_into_pieces_that_meet()
    {
        using var host = new HeadlessHost();
        // The hill's top is at 5 and it reaches from z = 40 to 80. The ground's top is at 0.
        new SceneObject("hill") { Transform = { Position = new Vector3(0, 2.5f, 60) } }.AddComponent<BoxCollider>(static c => c.Size = new Vector3(20, 5, 40));
        new SceneObject("ground").AddComponent<BoxCollider>(static c => (c.Size, c.Center) = (new Vector3(500, 1, 500), new Vector3(0, -0.5f, 0)));
        var path = new SceneObject("path")
            .AddComponent<PiecePath>(static p => p.PathPieces = [new PathPiece { Length = 100 },
                new PathPiece { Type = PathPiece.PieceType.Circle, Radius = 50, Angle = 90 }]);
        path.Initialize();
        var road = new SceneObject("road").AddComponent<Road>(r => (r.Path, r.MeshOptimizationParams.SplitMeshSize, r.BankParams.TriCount) = (path, 60, 4));

        road.Create(createVertices: true);

        var heights = road.RoadPoints.ConvertAll(static p => p.Y);
        // The first point lies 40 before the hill, over ground at 0, and yet it is 2 to 3 high. So
        // heights are not simply copied from what lies right below each point.
        Assert.InRange(heights[0], 2, 3);
        Assert.InRange(heights.Max(), 4.5f, 5);
        // Points come in pairs, one for each edge, and the two edges are 6 apart.
        Assert.Equal(6, Vector3.Distance(road.RoadPoints[^1], road.RoadPoints[^2]), 2);
        var surfaces = road.SceneObject.GetComponentsInChildren<MeshRenderer>().Where(static r => r.Name.StartsWith("Road_")).ToArray();
        // The path is 100 + 50 * π / 2 = 178.5 long, so pieces of 60 make three.
        Assert.Equal(3, surfaces.Length);
        // The last vertex of one piece must occur in the next with exactly the same numbers, or a
        // crack could open between them.
        for (var i = 1; i < surfaces.Length; i++) Assert.Contains(surfaces[i - 1].Mesh!.Vertices[^1], surfaces[i].Mesh!.Vertices);
        Assert.All(road.SceneObject.GetComponentsInChildren<MeshRenderer>(), static r => r.Mesh!.AssertSound());
        Assert.All(surfaces, static r => Assert.All(r.Mesh!.Normals, static n => Assert.True(n.Y > 0.5f)));

        var seed = road.DONT_TOUCH_RoadCreationData.RoadBankSeed;
        // Refresh keeps the seed of the banks and gives the same heights, so a road does not
        // change when it is built again.
        road.Refresh();
        Assert.Equal(seed, road.DONT_TOUCH_RoadCreationData.RoadBankSeed);
        Assert.Equal(heights, road.RoadPoints.ConvertAll(static p => p.Y));
    }

    [Fact]
    public void A_road_takes_heights_by_hand_and_goes_along_when_it_is_moved()
    {
        using var host = new HeadlessHost();
        using var log = new LogRecorder();
        var road = new SceneObject("road").AddComponent<Road>();
        road.Path = road.SceneObject.AddComponent<PiecePath>(static p => p.PathPieces = [new PathPiece { Length = 100 }]);
        road.Create(createVertices: true);
        // There are no control points yet, so the height is 0 and the one error expected in this
        // test is logged.
        Assert.Equal(0, road.GetEasedY(0.5f));
        Assert.Equal("Control points and positions lists are invalid or mismatched!", Assert.Single(log.Errors));

        road.ControlPointsGap = 45;
        road.SetHeightManually();
        var points = road.Transform.Find("ManualHeightControlPoints")!;
        // The ten rows lie 100 / 9 = 11.11 apart. The fourth, at 44.4, is short of the gap of 45,
        // so the second control point stands at the fifth, 55.56.
        Assert.Equal([0, 55.56f], [.. Enumerable.Range(0, points.ChildCount).Select(i => MathF.Round(points.GetChild(i).Position.Z, 2))]);
        points.GetChild(1).Position += new Vector3(0, 8, 0);
        road.Transform.Position = new Vector3(30, 5, 0);
        road.Refresh();

        var heights = road.RoadPoints.Where(static (_, i) => i % 2 == 0).Select(static p => MathF.Round(p.Y, 2));
        // Between the control points the height eases in and out: a fifth of the way gives 2 *
        // 0.2² * 8 = 0.64, and three fifths give (1 - 2 * 0.4²) * 8 = 5.44. Beyond the last
        // control point it stays at 8.
        Assert.Equal([0, 0.64f, 2.56f, 5.44f, 7.36f, 8, 8, 8, 8, 8], heights);
        var surface = road.Transform.Find("Parent")!.GetChild(0).GetComponent<MeshRenderer>()!.WorldBounds;
        // The points kept their heights of 0 to 8, and the moved object carries the surface to 5
        // to 13 in the world, 3 to each side of x = 30.
        Assert.True(surface.Min.IsNearly(new Vector3(27, 5, 0), 0.01f) && surface.Max.IsNearly(new Vector3(33, 13, 100), 0.01f), $"{surface}");

        // Create starts afresh: the heights set by hand are dropped, and the points lie at the
        // road's present height.
        road.Create(createVertices: true);
        Assert.All(road.RoadPoints, static p => Assert.Equal(5, p.Y));
        Assert.False(road.UseManualHeightControlPoints);
    }

    [Fact]
    public void Height_points_stand_on_the_road_whichever_way_it_leads()
    {
        using var host = new HeadlessHost();
        var road = new SceneObject("road") { Transform = { Position = new Vector3(10, 0, 0), Rotation = Rotations.Euler(0, 90, 0) } }.AddComponent<Road>();
        road.Path = road.SceneObject.AddComponent<PiecePath>(static p => p.PathPieces = [new PathPiece { Length = 100 }]);
        road.Create(createVertices: true);
        road.SetHeightManually();
        var points = road.Transform.Find("ManualHeightControlPoints")!;
        // The road leads along X from 10, and six rows of 11.11 make 66.67, hence 76.67.
        Assert.True(points.GetChild(1).Position.IsNearly(new Vector3(76.67f, 0, 0), 0.01f), $"{points.GetChild(1).Position}");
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
