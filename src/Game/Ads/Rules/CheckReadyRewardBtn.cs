namespace Brackenride;

/// <summary>Lets a button look different while there is no ad to watch for it.</summary>
public sealed class CheckReadyRewardBtn : Component
{
    /// <summary>Seconds of real time from one look to the next.</summary>
    public float refreshTime = 0.5f;

    /// <summary>Writes each change into the log.</summary>
    public bool debuggable;

    public Listeners onReadyAds { get; } = new();

    public Listeners onNotReadyAds { get; } = new();

    protected override void OnEnable() => StartRoutine(Watch());

    protected override void OnDisable() => StopAllRoutines();

    IEnumerator<Wait?> Watch()
    {
        for (var isReady = AdsManager.IsRewardedReady; ; isReady = !isReady)
        {
            if (debuggable) Log.Info(isReady ? "On ready RW" : "On not ready RW");
            (isReady ? onReadyAds : onNotReadyAds).Raise();
            do yield return Wait.RealSeconds(refreshTime);
            while (AdsManager.IsRewardedReady == isReady);
        }
    }
}
