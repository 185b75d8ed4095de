/*
 * Opens its product on a sample page and hands the page's events to the listener. Opening,
 * impression and payment are told after Show has returned, clicks and closing when the page raises
 * them.
 */
namespace Brackenride;

/// <summary>A sample ad that covers the game, once.</summary>
sealed class SampleFullScreenAd(AdKind kind, SampleProduct ad) : IFullScreenAd
{
    bool _wasShown;

    public AdResponse Response => SampleAdsSdk.Response;

    public bool CanShow => !_wasShown;

    public void Show(IFullScreenAdListener listener, Action<AdReward>? rewarded)
    {
        // The ad is spent even if no page opens, so CanShow stays false after a failure.
        _wasShown = true;
        if (SampleAdPage.Open(ad, kind == AdKind.Rewarded) is not { } page)
        {
            SampleAdsSdk.Later(() => listener.OnFailedToOpen(new AdError("Another ad is being shown")));
            return;
        }
        page.Clicked.Add(listener.OnClicked);
        page.Closed.Add(listener.OnClosed);
        // The reward hangs on Finished and not on Closed, so closing alone doesn't earn it.
        if (kind == AdKind.Rewarded) page.Finished.Add(() => rewarded?.Invoke(new AdReward("coins", 1)));
        SampleAdsSdk.Later(() =>
        {
            listener.OnOpened();
            listener.OnImpression();
            listener.OnPaid(SampleAdsSdk.LargeValue);
        });
    }

    public void Destroy() { }
}
