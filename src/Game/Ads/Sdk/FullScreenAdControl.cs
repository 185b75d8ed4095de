namespace Brackenride;

/// <summary>Keeps one ad unit ready to cover the game: it loads an ad, shows it, and loads the next one.</summary>
public abstract class FullScreenAdControl(AdKind kind, string id) : IFullScreenAdListener
{
    readonly AdReport _report = new(kind, id);
    IFullScreenAd? _ad;
    RetryDelay _retry;

    /// <summary>It has begun to load, once for the whole run.</summary>
    public bool isInit { get; private set; }

    public bool IsReady => _ad is { CanShow: true };

    protected string Id => id;

    protected virtual bool IsComplete => id != "";

    protected virtual bool ReloadsAfterShow => true;

    /// <summary>Without an ad unit nothing ever loads.</summary>
    public void Initialize()
    {
        if (isInit || !IsComplete) return;
        isInit = true;
        Load();
        Log.Info($"{kind.Tag} {InitializedText}");
    }

    public void Load()
    {
        _ad?.Destroy();
        _ad = null;
        AdmobMediation.Sdk.Load(kind, id, OnAnswered);
        _report.Requested();
    }

    /// <summary>Whoever calls it has asked before whether there is an ad.</summary>
    public virtual void Show()
    {
        TF_Event.Common.FS_OnOpen.Raise();
        _ad?.Show(this, OnRewarded);
    }

    public void OnPaid(AdValue value) => _report.Paid(value);

    public void OnImpression() => _report.Impression();

    public void OnClicked() => _report.Clicked();

    public void OnOpened() => _report.Opened();

    public void OnClosed()
    {
        OnHidden();
        AdsManager.Ins?.LastTimeFSAd = Time.RealNow;
        _report.Closed();
        TF_Event.Common.FS_OnClose.Raise();
        if (ReloadsAfterShow) Load();
    }

    public virtual void OnFailedToOpen(AdError error)
    {
        _report.FailedToOpen(error);
        if (ReloadsAfterShow) Load();
    }

    protected abstract string InitializedText { get; }

    /// <summary>The ad no longer covers the game.</summary>
    protected virtual void OnHidden() { }

    protected virtual void OnRewarded(AdReward reward) { }

    void OnAnswered(IFullScreenAd? ad, AdError? error)
    {
        if (ad is null)
        {
            AdsManager.Ins?.StartRoutine(DelayCallMaster.WaitAndDoIE(_retry.Next(), Load));
            _report.LoadFailed(error ?? new AdError("No ad"));
            return;
        }
        _ad?.Destroy();
        _ad = ad;
        _report.Loaded(ad.Response);
    }
}
