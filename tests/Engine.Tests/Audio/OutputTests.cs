namespace Brackenride.Engine.Tests;

public sealed class OutputTests : IDisposable
{
    readonly HeadlessHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_headset_that_is_plugged_in_during_the_game_is_heard()
    {
        var headset = new Headset();
        AudioSystem.Start(headset);
        var calls = 0;
        AudioSystem.BecameAudible += () => calls++;
        _host.RunFrames(1000);
        Assert.False(AudioSystem.IsAudible);

        headset.IsPluggedIn = true;
        SpinWait.SpinUntil(() =>
        {
            _host.RunFrame();
            return AudioSystem.IsAudible;
        }, TimeSpan.FromSeconds(10));

        Assert.Equal((true, 1), (AudioSystem.IsAudible, calls));
    }

    sealed class Headset : IAudioOutput
    {
        public volatile bool IsPluggedIn;

        public bool Open(VoiceMixer mixer) => IsPluggedIn;

        public void Dispose() { }
    }
}
