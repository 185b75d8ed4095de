namespace Brackenride;

/// <summary>A sample ad that covers the game. The game stands still behind it, as if the player had left.</summary>
sealed class SampleFullScreenAd(AdKind kind, SampleProduct ad) : IFullScreenAd
{
    const long Micros = 12_000;

    static SampleFullScreenAd? _shown;

    bool _wasShown;

    public AdResponse Response => SampleAdsSdk.Response;

    public bool CanShow => !_wasShown;

    public void Show(IFullScreenAdListener listener, Action<AdReward>? rewarded)
    {
        _wasShown = true;
        if (_shown is not null)
        {
            Later(() => listener.OnFailedToOpen(new AdError("Another ad is being shown")));
            return;
        }
        _shown = this;
        Statics.ResetWithHost(static () => _shown = null);
        Cover(true);
        var page = SampleAdPage.Open(ad, kind == AdKind.Rewarded);
        page.Clicked.Add(listener.OnClicked);
        page.Finished.Add(() =>
        {
            if (kind == AdKind.Rewarded) rewarded?.Invoke(new AdReward("coins", 1));
        });
        page.Closed.Add(() =>
        {
            _shown = null;
            Cover(false);
            listener.OnClosed();
        });
        Later(() =>
        {
            listener.OnOpened();
            listener.OnImpression();
            listener.OnPaid(new AdValue(Micros, "USD"));
        });
    }

    public void Destroy() { }

    void Cover(bool isCovered)
    {
        TimeScale.Set(this, isCovered ? 0 : 1);
        Host.Current!.IsCovered = isCovered;
    }

    static void Later(Action call) => Tweens.Delay(0, call).InRealTime();
}
