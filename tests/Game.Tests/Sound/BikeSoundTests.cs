/*
 * Rides a bike over flat ground and listens to it by reading its audio sources: which loops play,
 * how loud and at what pitch. The constructor builds the sound manager, puts the bike on its
 * wheels and lets it settle for three seconds. It then collects the sources once, and since these
 * are the live components, each test sees their present state. Tests set the speed directly with
 * Push and the keys with Hold, then run a stretch of time before they look.
 */
namespace Brackenride.Tests;

public sealed class BikeSoundTests : IDisposable
{
    readonly TestRide _ride = TestRide.OnFlatGround();
    readonly List<AudioSource> _sources = [];

    public BikeSoundTests()
    {
        SoundTemplates.Manager.Instantiate();
        _ride.Spawn().Begin();
        _ride.Run(3);
        _ride.Bike.SceneObject.GetComponents(_sources);
    }

    public void Dispose() => _ride.Dispose();

    [Fact]
    public void The_engine_idles_pulls_on_the_ground_and_revs_up_in_the_air()
    {
        Assert.Equal(["engine-idle"], Engine);

        // Keys stay as they are until the next Hold, so the gas is still on during the flight
        // below. That is what makes the engine rev up there, and Hold without arguments lets go of
        // it.
        _ride.Hold(gas: true);
        _ride.Run(1);
        Assert.StartsWith("engine-pull", Assert.Single(Engine));

        _ride.Push(new Vector3(0, 12, 10));
        _ride.Run(1);
        Assert.Equal(["engine-limiter"], Engine);

        _ride.Hold();
        _ride.Run(0.2f);
        Assert.Equal(["engine-idle"], Engine);
    }

    [Fact]
    public void A_throttle_that_is_only_tapped_fades_back_from_where_it_was()
    {
        _ride.Hold(gas: true);
        // Short enough to stop in the middle of the crossfade, so that the way back starts from a
        // volume that is neither 0 nor 1.
        _ride.Run(0.12f);
        var reached = Volume("engine-pull");
        Assert.InRange(reached, 0.3f, 0.6f);

        _ride.Hold();
        _ride.Run(0.04f);

        // A fade that began anew from full volume would jump by more than 0.1 here. The two
        // volumes must also add up to 1, so that the engine gets neither a gap nor a bump.
        Assert.InRange(Volume("engine-pull"), reached - 0.1f, reached + 0.1f);
        Assert.Equal(1, Volume("engine-pull") + Volume("engine-idle"), 0.001f);
    }

    [Fact]
    public void The_engine_is_heard_turning_faster_with_the_wheel()
    {
        _ride.Hold(gas: true);
        _ride.Run(1);
        var slow = Source("engine-pull").Pitch;

        _ride.Push(new Vector3(0, 0, 25));
        _ride.Run(0.5f);

        Assert.True(Source("engine-pull").Pitch > slow * 1.3f);
    }

    [Fact]
    public void An_engine_that_takes_off_goes_on_from_the_speed_it_had()
    {
        _ride.Push(new Vector3(0, 0, 15));
        _ride.Hold(gas: true);
        _ride.Run(1);
        _ride.Push(new Vector3(0, 5, 15));
        // Looks in the middle of the change from one loop to the other, while both can be heard.
        _ride.Run(0.16f);

        var (pulling, revving) = (Source("engine-pull"), Source("engine-limiter"));
        Assert.InRange(pulling.Volume, 0.2f, 0.8f);
        // The loops turn at different speeds at pitch 1, so equal pitches would sound wrong. Pitch
        // times the loop's own speed is what must agree, here to within 1 rpm.
        Assert.Equal(pulling.Pitch * EngineSounds.PullRpm, revving.Pitch * EngineSounds.LimiterRpm, 1f);
        Assert.InRange(revving.Pitch, 0.65f, 0.95f);
    }

    [Fact]
    public void Tyres_roll_on_the_ground_louder_with_speed_and_fall_silent_in_the_air()
    {
        _ride.Push(new Vector3(0, 0, 4));
        _ride.Run(0.1f);
        var slow = Volume("roll-wood");
        _ride.Push(new Vector3(0, 0, 9));
        _ride.Run(0.1f);
        // The second volume is read here, after the faster push. The slow one must be audible, yet
        // at least 0.1 below it.
        Assert.InRange(slow, 0.1f, Volume("roll-wood") - 0.1f);

        _ride.Push(new Vector3(0, 12, 9));
        _ride.Run(0.5f);
        Assert.Equal(0, Volume("roll-wood"));
    }

    [Fact]
    public void A_braked_wheel_skids_but_not_when_the_brake_backs_the_bike_up()
    {
        _ride.Hold(brake: true);
        _ride.Push(new Vector3(0, 0, 8));
        _ride.Run(0.1f);
        Assert.True(Volume("skid") > 0.5f);

        // The brake is still held, but the bike now rolls backwards. There the same key drives it,
        // so no wheel is locked.
        _ride.Push(new Vector3(0, 0, -8));
        _ride.Run(0.1f);
        Assert.Equal(0, Volume("skid"));
    }

    [Fact]
    public void The_fork_answers_the_jump_key_before_the_bike_does()
    {
        // One second of silence in one channel. It gives the clip a known length, so the source is
        // still playing when the test looks 0.06 s later.
        SoundLibrary.Get("bike-leap").Fill(new AudioSamples(new short[AudioClip.Rate], 1));

        _ride.PressJump();
        _ride.Run(0.06f);

        Assert.True(_ride.Bike.IsAnyWheelOnGround);
        Assert.True(_sources.Exists(s => s is { IsPlaying: true, Clip.Name: "bike-leap" }));
    }

    [Fact]
    public void Deep_falls_land_hard()
    {
        _ride.Push(new Vector3(0, 5, 5));
        _ride.Run(1.5f);
        // Both checks belong before the higher jump, because HasPlayed also finds sounds that
        // ended long ago.
        Assert.True(HasPlayed("land-wood-soft"));
        Assert.False(HasPlayed("land-wood-hard"));

        _ride.Push(new Vector3(0, 12, 5));
        _ride.Run(4);
        Assert.True(HasPlayed("land-wood-hard"));
    }

    [Fact]
    public void After_a_death_the_engine_idles_whatever_the_hand_does()
    {
        _ride.Hold(gas: true);
        _ride.Run(1);

        // The gas is still held and stays so, which would keep the engine pulling if the bike were
        // alive.
        _ride.Bike.SetBikeExploded();
        _ride.Run(1);

        Assert.Equal(["engine-idle"], Engine);
    }

    /// <summary>The engine's loops that can be heard.</summary>
    string[] Engine =>
        [.. _sources.Where(s => s is { IsPlaying: true, Loop: true, Volume: > 0 } && s.Clip!.Name.StartsWith("engine")).Select(s => s.Clip!.Name)];

    /// <summary>
    /// Looks at the clip a source holds, playing or not, so a sound counts after its end until
    /// another one takes its source.
    /// </summary>
    bool HasPlayed(string name) => _sources.Exists(s => s.Clip?.Name.StartsWith(name) == true);

    /// <summary>
    /// Only loops, and by the start of the name, since a clip may have more behind it. Throws when
    /// no source has such a clip, so a silent loop must still hold its clip to be measured.
    /// </summary>
    AudioSource Source(string name) => _sources.First(s => s.Loop && s.Clip?.Name.StartsWith(name) == true);

    float Volume(string name) => Source(name).Volume;
}
