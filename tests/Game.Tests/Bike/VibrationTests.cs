/*
 * Checks that haptic pulses are thinned out and that the on/off choice is kept in the preferences,
 * with Hands counting the pulses that get through.
 */
namespace Brackenride.Tests;

public sealed class VibrationTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly Hands _hands = new();

    sealed class Hands : IHaptics
    {
        public bool IsOn { get; set; }

        public int Pulses { get; private set; }

        public void Impact() => Pulses++;
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// A frame lasts 0.02 s, so after four frames, or 0.08 s, the second pulse is dropped, while
    /// five reach 0.1 s and it is felt.
    /// </summary>
    [Theory]
    [InlineData(4, 1)]
    [InlineData(5, 2)] // a tenth of a second
    public void Pulses_that_follow_too_closely_are_dropped(int framesBetween, int felt)
    {
        var vibration = Create();
        _host.RunFrames(3);

        vibration.Vibrate();
        _host.RunFrames(framesBetween);
        vibration.Vibrate();

        Assert.Equal(felt, _hands.Pulses);
    }

    [Fact]
    public void The_switch_outlives_the_game()
    {
        Create().SetActive(false);
        Create().Vibrate();
        Assert.Equal((false, 0), (_hands.IsOn, _hands.Pulses));

        Create().SetActive(true);
        Create().Vibrate();
        Assert.Equal((true, 1), (_hands.IsOn, _hands.Pulses));

        // A stored 2 counts as off. The switch was on just before, so Init has to turn it off.
        Preferences.SetInt("vibration", 2);
        Create();
        Assert.False(_hands.IsOn);
    }

    VibrationManager Create()
    {
        var vibration = new VibrationManager(_hands);
        vibration.Init();
        return vibration;
    }
}
