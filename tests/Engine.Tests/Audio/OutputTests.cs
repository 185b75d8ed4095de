/*
 * Checks how AudioSystem finds an output, changes over to another and copes with one that hangs.
 * Headset plays the device: a test plugs it in or out through a flag, and can make Open block on
 * an event. Changes needn't show in the very next frame, so the tests run frames through RunUntil
 * until the state they wait for appears or time is up.
 */
using System.Diagnostics;

namespace Brackenride.Engine.Tests;

public sealed class OutputTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Headset _headset = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_headset_that_is_plugged_in_during_the_game_is_heard()
    {
        AudioSystem.Start(_headset);
        var calls = 0;
        AudioSystem.BecameAudible += () => calls++;
        // A long stretch without any device must neither fail nor end the search, or plugging in
        // later would go unnoticed.
        _host.RunFrames(1000);
        Assert.False(AudioSystem.IsAudible);

        _headset.IsPluggedIn = true;
        RunUntil(static () => AudioSystem.IsAudible);

        Assert.Equal((true, 1), (AudioSystem.IsAudible, calls));
    }

    [Fact]
    public void When_the_headset_is_unplugged_the_sound_goes_on_in_the_loudspeakers()
    {
        var loudspeakers = new Headset();
        _headset.IsPluggedIn = true;
        AudioSystem.Start(_headset, loudspeakers);
        Assert.True(_headset.IsPlaying);

        // IsLost turns true with this, and the second output can be opened as soon as its own flag
        // is set.
        _headset.IsPluggedIn = false;
        loudspeakers.IsPluggedIn = true;
        RunUntil(() => loudspeakers.IsPlaying);

        Assert.Equal((false, true), (_headset.IsPlaying, loudspeakers.IsPlaying));
    }

    [Fact]
    public void A_driver_that_never_answers_holds_up_neither_start_nor_end()
    {
        var clock = Stopwatch.StartNew();
        using var answer = new ManualResetEventSlim();
        // Open blocks on this event until Set is called at the end, so start, frames and stop all
        // have to get by without its answer.
        _headset.Answer = answer;

        AudioSystem.Start(_headset);
        _host.RunFrames(10);
        AudioSystem.Stop();

        Assert.InRange(clock.Elapsed.TotalSeconds, 0, 3);
        answer.Set();
    }

    /// <summary>
    /// Gives up quietly after ten seconds; the assertion that follows is what reports the failure.
    /// </summary>
    void RunUntil(Func<bool> condition) => SpinWait.SpinUntil(() =>
    {
        _host.RunFrame();
        return condition();
    }, TimeSpan.FromSeconds(10));

    sealed class Headset : IAudioOutput
    {
        public volatile bool IsPluggedIn;

        public ManualResetEventSlim? Answer;

        public bool IsPlaying { get; private set; }

        public bool IsLost => !IsPluggedIn;

        public bool Open()
        {
            Answer?.Wait();
            return IsPluggedIn;
        }

        public void Play(VoiceMixer mixer) => IsPlaying = true;

        public void Dispose() => IsPlaying = false;
    }
}
