/*
 * Checks that a level full of moving things allocates next to nothing while somebody rides, and
 * that spectators of both sexes get a body that can move. The first test fills a flat ride with
 * crowd, birds, decks and crates and measures memory; the second looks at a single spectator.
 */
namespace Brackenride.Tests;

public sealed class LivelyLevelTests
{
    [Fact]
    public void A_crowd_birds_moving_decks_and_loose_things_make_no_garbage_while_somebody_rides()
    {
        using var ride = TestRide.OnFlatGround();
        var holder = new SceneObject("Things").Transform;
        for (var i = 0; i < 20; i++) SpectatorTemplates.Add(holder, new Vector3(-5, 0, i), facing: 90);
        var course = new Course(TrackSupport.Trestles).SittingBirds().CirclingBirds(count: 4, along: 0).Flyer(Theme.Forest, number: 0, along: 0);
        for (var i = 0; i < 10; i++) course.Shuttle(travel: 4, seconds: 3).CratePile(ahead: 10, rows: 1);
        foreach (var (name, place, build) in course.Objects)
        {
            if (name == "Pit") continue;
            var made = new SceneObject(name, holder, active: false);
            // Out of the rider's way.
            made.Transform.Position = place + new Vector3(-30, 1, 0);
            build(made);
            made.SetActive(true);
        }
        ride.Spawn().Begin();
        ride.Hold(gas: true);
        // Gets start-up allocations out of the way, so that the measurement covers steady riding
        // only.
        ride.Run(4);

        var before = GC.GetAllocatedBytesForCurrentThread();
        ride.Run(2);
        // Two seconds divided by the step gives the number of frames, 100 at 0.02 s, so the limit
        // allows under 10,000 bytes in all. Only this thread's allocations are counted.
        var perFrame = (GC.GetAllocatedBytesForCurrentThread() - before) / (2 / Time.Step);
        Assert.True(perFrame < 100, $"{perFrame:0} bytes a frame");
    }

    [Theory]
    [InlineData(true, "Man")]
    [InlineData(false, "Woman")]
    public void Men_and_women_move_whatever_they_carry(bool isMale, string body)
    {
        using var host = new HeadlessHost();
        new SceneObject("run").AddComponent<LevelController>();
        var stand = new SceneObject("Stand", active: false);
        SpectatorTemplates.Add(stand.Transform, Vector3.Zero, facing: 0);
        // The stand is still inactive, so the search must include inactive objects. The sex has to
        // be set before the stand wakes, since the body is expected soon after.
        var spectator = stand.GetComponentInChildren<CrowdCharacter>(includeInactive: true)!;
        (spectator.UseRandomGender, spectator.IsMale) = (false, isMale);
        stand.SetActive(true);
        host.RunFrames(5);

        var seen = spectator.Transform.GetChild(0);
        Assert.Equal(body, seen.Name);
        Assert.NotNull(seen.SceneObject.GetComponent<Animator>());
    }
}
