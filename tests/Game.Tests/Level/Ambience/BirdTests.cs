/*
 * Checks two kinds of birds: a sitting flock that flies off when the bike comes near, and a single
 * bird that circles along a path. The flock test needs a ride with a bike and a level that can
 * respawn; the circling bird needs only frames. Both judge by positions alone.
 */
namespace Brackenride.Tests;

public sealed class BirdTests
{
    [Fact]
    public void A_flock_takes_off_before_the_bike_and_sits_there_again_after_a_respawn()
    {
        using var ride = TestRide.OnFlatGround();
        // Stays inactive until the collider, the birds and the flock component are all there, so
        // that they wake together.
        var flock = new SceneObject("Flock", active: false);
        flock.AddComponent<BoxCollider>(static c => (c.IsTrigger, c.Size) = (true, new Vector3(4, 4, 4)));
        var birds = Enumerable.Range(0, 5).Select(i => new SceneObject($"Bird {i}", flock.Transform)).ToArray();
        foreach (var bird in birds)
        {
            bird.Transform.Position = new Vector3(0, 0, 20);
            bird.AddComponent<GullController>();
        }
        flock.AddComponent<GullFlock>();
        flock.SetActive(true);
        // Without a bike the flock must stay down. This rules out birds that take off by
        // themselves.
        ride.Run(0.5f);
        Assert.All(birds, static b => Assert.Equal(0, b.Transform.Position.Y));

        ride.Spawn().Begin();
        ride.Run(2);
        // The last one leaves after 0.7 s.
        Assert.All(birds, static b => Assert.True(b.Transform.Position.Y > 8, $"{b} is at {b.Transform.Position}"));

        // Respawning has to put the birds back on their exact places within a tenth of a second,
        // not let them fly home.
        LevelController.Instance.SetReplayCheckpoint();
        ride.Run(0.1f);
        Assert.All(birds, static b => Assert.Equal(new Vector3(0, 0, 20), b.Transform.Position));
    }

    [Fact]
    public void A_circling_bird_comes_by_all_of_its_places_again_and_again_with_its_beak_ahead()
    {
        using var host = new HeadlessHost();
        var path = new SceneObject("Path");
        Vector3[] places = [new(0, 5, 0), new(10, 5, 0), new(10, 5, 10), new(0, 5, 10)];
        foreach (var place in places) new SceneObject("Place", path.Transform).Transform.Position = place;
        var bird = new SceneObject("Bird").AddComponent<FlyingGull>(g => (g.PathParent, g.Speed) = (path.Transform, 10));
        var visits = new int[places.Length];
        // Holds the place the bird was at in the frame before, or -1 for none. At 0.2 a frame it
        // stays within 0.5 of a corner for several frames, which must count as one visit.
        for (var (i, near) = (0, -1); i < 400; i++)
        {
            var before = bird.Transform.Position;
            host.RunFrame();
            var now = Array.FindIndex(places, p => Vector3.Distance(p, bird.Transform.Position) < 0.5f);
            if (now >= 0 && now != near) visits[now]++;
            near = now;
            // Birds are modelled with their beak to the back.
            if (i > 1) Assert.True(Vector3.Dot(bird.Transform.Forward, bird.Transform.Position - before) <= 0);
        }
        // The square is 40 round, so at speed 10 a lap takes 4 s, and 400 frames of 0.02 s make
        // two laps. A place near the start can be met a third time.
        Assert.All(visits, static v => Assert.InRange(v, 2, 3));
    }
}
