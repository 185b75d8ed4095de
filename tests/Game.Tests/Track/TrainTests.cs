/*
 * Tests the train from laying its track to carrying a bike. Lay makes a train from a list of
 * pieces and lets each test change it before it is finished; the ride across the valley takes its
 * train from a course instead. Positions are then read from the cars, the rail meshes or the path
 * queries and compared with plain geometry. Pieces start at the origin and run along Z, which
 * makes the expected places easy to reckon.
 */
using Piece = Brackenride.TrainCreator.TrackPiece;

namespace Brackenride.Tests;

public sealed class TrainTests
{
    [Fact]
    public void A_goods_train_takes_the_bike_across_a_valley_and_waits_again_after_a_respawn()
    {
        var course = new Course(TrackSupport.Trestles).TrainRide(travel: 30);
        var (near, far) = (course.Start.Z, course.Here.Z);
        using var ride = TestRide.Over(course);
        var train = Scenes.FindAll<TrainCreator>().Single();
        var locomotive = train.TrainTransform.GetChild(0);
        // Taken before the bike appears; the train must still be here while nobody is aboard and
        // come back to exactly this place at the end.
        var waiting = locomotive.Position;
        ride.Spawn(z: near - 4).Begin();

        // The bike stands 4 m before the near edge, so time alone must not send the train off.
        ride.Run(1.5f);
        Assert.Equal(waiting, locomotive.Position);
        ride.Hold(gas: true);
        ride.RunUntil(() => ride.Bike.Position.Z > near + 3, 4);
        // The bike has to stop on the train, or it would roll on during the twelve seconds of the
        // crossing.
        ride.Hold(brake: true);
        ride.RunUntil(() => ride.Bike.Velocity.Z < 0.5f, 3);
        ride.Hold();
        ride.Run(12);
        Assert.InRange(locomotive.Position.Z, far - 0.4f, far);
        // At least 30 m from the near edge without any gas: the train has carried the bike the
        // whole way.
        Assert.InRange(ride.Bike.Position.Z, near + 30, far);

        ride.Hold(gas: true);
        ride.RunUntil(() => ride.Bike.Position.Z > far + 10, 6);
        Assert.InRange(ride.Bike.Position.Y, 0, 2);
        Assert.True(ride.Bike.IsAlive);
        // The bike's parent has to be a root of the scene. Still hanging under the train, the bike
        // would be moved by it.
        Assert.Null(ride.Bike.Transform.Parent!.Parent);

        train.OnCheckpoint();
        Assert.Equal(waiting, locomotive.Position);
        Assert.Empty(ride.Errors);
    }

    [Fact]
    public void Cars_follow_each_other_round_a_loop()
    {
        using var host = new HeadlessHost();
        var circle = new Piece { Type = Piece.PieceType.Circle, Radius = 20, Angle = 360 };
        // 72 km/h are 20 m/s, so twelve seconds cover at most 240 m, not quite two rounds of 125.7
        // m. That is enough to take the cars over the seam of the loop.
        var train = Lay([circle], static t => (t.Train.IsLooping, t.Train.VaunuCount, t.Train.StartSpot01, t.Train.MaxSpeedKMH) = (true, 4, 0.5f, 72));

        for (var second = 0; second < 12; second++)
        {
            host.RunFrames(50);
            for (var i = 0; i < 4; i++)
            {
                var car = train.TrainTransform.GetChild(i);
                // The circle bends towards positive X, which puts its centre one radius, 20 m,
                // beside the start.
                Assert.InRange(Vector3.Distance(car.Position, new Vector3(20, 0, 0)), 19.9f, 20.1f);
                if (i > 0) Assert.InRange(Vector3.Distance(car.Position, train.TrainTransform.GetChild(i - 1).Position), 2.3f, 2.7f);
            }
        }
    }

    [Fact]
    public void Rails_have_no_gap_from_the_first_piece_to_the_last_and_keep_to_their_heights()
    {
        using var host = new HeadlessHost();
        var train = Lay([new Piece { Length = 20 }, new Piece { Length = 33 },
            new Piece { Type = Piece.PieceType.Circle, Radius = 12, Angle = -90 }], static t =>
        {
            t.CreateBalls();
            // Lifts each ball by 10 cm more than the one before, the one with index 10 by 1 m, so
            // the rails have a climb to follow.
            for (var i = 0; i < t.BallTransform.ChildCount; i++) t.BallTransform.GetChild(i).Position += Vector3.UnitY * i * 0.1f;
        });

        var rails = train.CreatedStuffTransform.SceneObject.GetComponentsInChildren<MeshRenderer>().Where(static r => r.Name == "LeftTrack").ToArray();
        Assert.Equal(4, rails.Length);
        // The last vertex of a rail must occur in the next one with the very same coordinates;
        // being merely close would leave a slit.
        for (var i = 1; i < rails.Length; i++) Assert.Contains(rails[i - 1].Mesh!.Vertices[^1], rails[i].Mesh!.Vertices);
        Assert.All(rails, static r => r.Mesh!.AssertSound());
        Assert.InRange(rails[0].WorldBounds.Min.Z, -0.01f, 0.01f);
        Assert.InRange(rails[^1].WorldBounds.Max.Y, 3.2f, 3.8f);
    }

    [Fact]
    public void A_railway_comes_down_to_the_ground_and_tells_places_along_it()
    {
        using var host = new HeadlessHost();
        // The box is 2 m high around y = -6, so its top is at -5 and the railway is expected 0.2 m
        // above it.
        new SceneObject("ground") { Transform = { Position = new Vector3(0, -6, 0) } }.AddComponent<BoxCollider>(static c => c.Size = new Vector3(100, 2, 200));
        // Hangs over the line from z = 5.5 to 14.5. If it weren't on the ignore list, rays from
        // above could take it for the ground.
        var roof = new SceneObject("roof") { Transform = { Position = new Vector3(0, 9, 10) } };
        roof.AddComponent<BoxCollider>(static c => c.Size = new Vector3(9, 1, 9));
        var train = Lay([new Piece { Length = 15 }, new Piece { Length = 25 }], t => t.RaycastGroundIgnoreObjects = [roof]);
        train.RaycastGround();
        // Builds the railway again after the balls have come down, since the places below are
        // expected at the new height.
        train.Create();

        AssertNear(new Vector3(0, -4.8f, 20), train.GetPathPosition(0.5f));
        // The line is 15 + 25 = 40 m long, so 1.5 lies 20 m past its end and goes on straight.
        AssertNear(new Vector3(0, -4.8f, 60), train.GetPathPosition(1.5f));
        AssertNear(new Vector3(0, -4.8f, 20), train.GetCatmullRomPosition(0.5f));
        // The place is 3 m beside the track; the index belongs to the nearest point on it, at z =
        // 12.
        var signal = train.GetPathIndexFromPosition(new Vector3(3, 0, 12));
        AssertNear(new Vector3(0, -4.8f, 12), train.GetPathIndexPosition(signal));
        AssertNear(new Vector3(0, -4.8f, 17), train.GetPathIndexPosition(train.GetDeltaPathIndex(signal, 5)));
        AssertNear(new Vector3(0, -4.8f, 5), train.GetPathIndexPosition(train.GetDeltaPathIndex(signal, -7)));
        // 13 m back from z = 12 would be before the start, so the index stops at 0.
        Assert.Equal(0, train.GetDeltaPathIndex(signal, -13));
        Assert.True(roof.IsActive);

        static void AssertNear(Vector3 expected, Vector3 place) => Assert.True(place.IsNearly(expected, 0.01f), $"{place} instead of {expected}");
    }

    [Fact]
    public void A_railway_that_cannot_be_built_says_which_it_is_and_lets_the_level_load()
    {
        using var host = new HeadlessHost();
        // Has to listen before the train is made, because the error may come while it is being
        // laid.
        using var log = new LogRecorder();

        var train = Lay([new Piece { Length = 0 }], static _ => { });
        host.RunFrames(5);

        // Counts as created in spite of the error, so whoever waits for the train doesn't wait for
        // ever.
        Assert.True(train.IsCreated);
        Assert.Contains(log.Errors, static e => e.Contains("'Harbour line'"));
    }

    /// <summary>
    /// Sets the data first, then makes the balls that depend on the pieces, and calls setUp last so
    /// that it can override values or move balls. The rails test reads the meshes right after this
    /// returns, without a frame between.
    /// </summary>
    static TrainCreator Lay(List<Piece> pieces, Action<TrainCreator> setUp) => new SceneObject("Harbour line").AddComponent<TrainCreator>(t =>
    {
        (t.TrainDataTemplate, t.Path.TrackPieces, t.Train.TrainType) = (RailwayStock.Data, pieces, TrainData.TrainType.RollerCoaster);
        t.CreateBalls();
        setUp(t);
    });
}
