/*
 * Turns the four events of BreakAdsInterstitial into one countdown in real time, drawn as a bar
 * and a text. A notice or a resume starts it through DisplayTime, while a new period or a pause
 * ends it through StopDisplay. Creation lets the clock of the ads run and destruction halts it
 * again.
 */
namespace Brackenride;

/// <summary>Tells the player on a page that an ad will come in a moment. Ads come by the clock only while there is such a notice.</summary>
public sealed class BreakAdsUI : Component
{
    public SceneObject content = null!;

    /// <summary>Gets empty with the time that is left.</summary>
    public ProgressBar _fillCountDown = null!;

    public Text _timeTxt = null!;

    Routine? _countdown;

    protected override void OnCreate()
    {
        BreakAdsInterstitial.OnBreakAdsFAComing.Add(OnBreakAdsFAComing);
        BreakAdsInterstitial.OnStartCountdown.Add(StopDisplay);
        BreakAdsInterstitial.OnPause.Add(StopDisplay);
        BreakAdsInterstitial.OnResume.Add(OnBreakAdsResume);
        // Set after the listeners are added, because the setter raises OnResume at once: a notice
        // given before then shows up here with the seconds that are left.
        BreakAdsInterstitial.Ins?.IsPause = false;
    }

    protected override void OnDestroy()
    {
        BreakAdsInterstitial.OnBreakAdsFAComing.Remove(OnBreakAdsFAComing);
        BreakAdsInterstitial.OnStartCountdown.Remove(StopDisplay);
        BreakAdsInterstitial.OnPause.Remove(StopDisplay);
        BreakAdsInterstitial.OnResume.Remove(OnBreakAdsResume);
        BreakAdsInterstitial.Ins?.IsPause = true;
    }

    void OnBreakAdsFAComing(int seconds) => DisplayTime(seconds);

    void OnBreakAdsResume(bool isResume, float seconds)
    {
        if (isResume) DisplayTime(seconds);
    }

    void DisplayTime(float seconds)
    {
        StopRoutine(_countdown);
        _countdown = StartRoutine(Count(seconds));
    }

    void StopDisplay()
    {
        StopRoutine(_countdown);
        CommonHelper.HideObject(content);
    }

    IEnumerator<Wait?> Count(float seconds)
    {
        CommonHelper.ShowObject(content);
        for (var end = Time.RealNow + seconds; Time.RealNow < end;)
        {
            var left = end - Time.RealNow;
            // With 5 seconds in all and 2.5 left, the share is 0.5 and the text gets 2. Zero
            // seconds never enter the loop, so nothing is divided by zero.
            _fillCountDown.Share = left / seconds;
            _timeTxt.Value = Helpers.FormatTimeValue((int)left);
            yield return null;
        }
        CommonHelper.HideObject(content);
    }
}
