/*
 * Checks that ads, remote settings and attribution neither delay the start of the game nor
 * allocate once they run. CountFrames plays a start in a host of its own and returns the frame at
 * which the player can act. UseServices puts in fakes that hand each answer to one given action,
 * which decides whether and when it arrives.
 */
namespace Brackenride.Tests;

public sealed class ServicesAtStartTests
{
    /// <summary>Neither a new player on his way to the first level nor another on his way into the garage.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Nobody_waits_for_a_service_that_is_silent_slow_or_broken(bool isNewPlayer)
    {
        // The start without any of the fakes is the measure. The counts below must match it to the
        // frame, so even one frame of waiting fails.
        var expected = CountFrames(static () => { });

        // Three tempers of a service: one drops its answers, one gives them after a delay in real
        // time, and one gives them at once, inside the call that asked.
        Assert.Equal(expected, CountFrames(static () => UseServices(static _ => { })));
        Assert.Equal(expected, CountFrames(static () => UseServices(static answer => Tweens.Delay(3, answer).InRealTime())));
        Assert.Equal(expected, CountFrames(static () => UseServices(static answer => answer())));

        int CountFrames(Action useServices)
        {
            using var host = new HeadlessHost();
            PlayerPrefsHelper.IsFirstStart = isNewPlayer;
            useServices();
            GameStart.Play();
            // A new player has arrived when his bike is in the level, another when the menu shows
            // the garage; for both the curtain must be up.
            Assert.True(host.RunUntil(() => !Curtain.IsDown && (isNewPlayer
                ? LevelController.Instance.PlayerBike is not null
                : MainMenuUI.Instance?.GetCurrentState() == MainMenuState.Garage), seconds: 20));
            var frames = Time.FrameCount;
            // Nothing may have left the game paused or slowed.
            Assert.Equal(1, TimeScale.Current);
            // UseServices turns this static switch on, and it must not reach into later starts.
            SampleAds.AreWanted = false;
            return frames;
        }
    }

    [Fact]
    public void Once_they_have_started_the_services_cost_no_memory()
    {
        using var host = new HeadlessHost();
        GameServices.Create();
        // Lets the services finish starting, so that what they allocate once isn't counted.
        host.RunFrames(500);

        // Counts this thread alone, so tests running beside it don't matter. The limit is zero
        // bytes over 500 frames, so a single small object fails it.
        var before = GC.GetAllocatedBytesForCurrentThread();
        host.RunFrames(500);

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    static void UseServices(Action<Action> when)
    {
        SampleAds.AreWanted = true;
        RemoteConfig.Service = new Broken(when);
        AdjustManager.Service = new Broken(when);
        AdmobMediation.Sdk = new ScriptedNetwork { HasAds = false, Answers = when };
    }

    /// <summary>Answers when it is told to, and never with anything of use.</summary>
    sealed class Broken(Action<Action> when) : IRemoteSettings, IAttribution
    {
        public void Check(Action<string> answer) => when(() => answer(IRemoteSettings.Available));

        public void SetDefaults(IReadOnlyDictionary<string, string> texts) { }

        public void Fetch(Action<SettingsFetch> answer) => when(() => answer(new SettingsFetch(SettingsFetch.Ending.Failed)));

        public void Activate(Action answer) => when(answer);

        /// <summary>
        /// Not valid JSON, so whoever reads the settings must also cope with a text that can't be
        /// parsed.
        /// </summary>
        public string GetText(string key) => "{ broken";

        public void IsEnabled(Action<bool> answer) => when(() => answer(false));

        public void GetAttribution(Action<AdjustAttribution> answer) { }

        public void TrackAdRevenue(AdRevenue revenue) { }
    }
}
