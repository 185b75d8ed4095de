using System.Globalization;

namespace Brackenride;

/// <summary>Stops and starts the clock of the ads that come by it, and shows that clock.</summary>
public sealed class BreakAdToggle : Component
{
    const float SecondsToRefresh = 0.5f;

    public Text text = null!;

    public void Callback_OnClick()
    {
        if (BreakAdsInterstitial.Ins is not { } breakAds) return;
        breakAds.IsPause = !breakAds.IsPause;
        Refresh();
    }

    protected override void OnEnable() => StartRoutine(DelayCallMaster.RepeatCall(SecondsToRefresh, Refresh, isUsingUnscaleTime: true));

    protected override void OnDisable() => StopAllRoutines();

    void Refresh()
    {
        if (BreakAdsInterstitial.Ins is { } breakAds)
            text.Value = string.Create(CultureInfo.InvariantCulture, $"Break Ad {(breakAds.IsPause ? "Off" : "On")}: {breakAds.Timer:0.0}s");
    }
}
