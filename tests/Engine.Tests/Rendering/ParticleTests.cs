/*
 * Checks how many particles live and where they are after a given number of frames, each 0.02
 * seconds long. Where the place matters, a single particle without a speed of its own is used, so
 * the centre of the bounds is its position.
 */
namespace Brackenride.Engine.Tests;

public sealed class ParticleTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Dust_comes_at_its_rate_and_settles_after_its_life()
    {
        var dust = new SceneObject("dust").AddComponent<ParticleSystem>(p =>
        {
            p.EmissionRate = 50;
            p.Lifetime = (0.5f, 0.5f);
        });

        _host.RunFrames(100);
        // 50 a second, each living half a second, make 25 at a time. The 100 frames are 2 seconds,
        // long enough to reach that balance.
        Assert.InRange(dust.ParticleCount, 24, 26);

        dust.EmissionRate = 0;
        // 0.6 seconds, just longer than the life of the last particle.
        _host.RunFrames(30);
        Assert.Equal(0, dust.ParticleCount);
    }

    [Fact]
    public void An_effect_that_is_switched_off_and_on_begins_anew()
    {
        var flash = new SceneObject("flash").AddComponent<ParticleSystem>(p =>
        {
            (p.EmissionRate, p.Burst, p.Loops, p.Duration, p.Lifetime) = (0, 7, false, 0.1f, (0.2f, 0.2f));
        });
        // 0.3 seconds outlast both the duration of 0.1 and the particles' life of 0.2.
        _host.RunFrames(15);
        Assert.Equal((0, false), (flash.ParticleCount, flash.IsPlaying));

        flash.SceneObject.SetActive(false);
        flash.SceneObject.SetActive(true);

        // No frame has run since, so the burst must come with the switching on itself.
        Assert.Equal((7, true), (flash.ParticleCount, flash.IsPlaying));
    }

    [Fact]
    public void Dust_in_the_air_stays_behind_when_the_bike_rides_on()
    {
        var bike = new SceneObject("bike");
        var dust = bike.AddComponent<ParticleSystem>(p => (p.EmissionRate, p.Burst, p.Lifetime, p.StartSpeed) = (0, 1, (9, 9), (0, 0)));

        // The one particle was thrown at the origin when the component was added; it must not move
        // along with its object.
        bike.Transform.Position = new Vector3(0, 0, 30);
        _host.RunFrame();

        Assert.InRange(dust.WorldBounds.Center.Z, -0.5f, 0.5f);
    }

    [Fact]
    public void Dust_takes_along_the_speed_of_what_threw_it_until_the_air_has_stopped_it()
    {
        var dust = new SceneObject("dust").AddComponent<ParticleSystem>(p =>
        {
            (p.EmissionRate, p.Burst, p.Lifetime, p.StartSpeed, p.Drag) = (0, 1, (9, 9), (0, 0), 2);
            p.CarriedVelocity = new Vector3(0, 0, 10);
        });

        _host.RunFrames(50);
        // With drag 2 the way is 10 / 2 * (1 - e^(-2t)): about 4.3 after one second, and never
        // more than 5 however long it flies.
        Assert.InRange(dust.WorldBounds.Center.Z, 4, 4.6f);
        _host.RunFrames(200);
        Assert.InRange(dust.WorldBounds.Center.Z, 4.7f, 5);
    }
}
