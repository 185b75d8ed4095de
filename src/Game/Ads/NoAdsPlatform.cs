/*
 * Fulfils the ad calls without any ad: showing and hiding do nothing, and the native banner is
 * never ready.
 */
namespace Brackenride;

/// <summary>A game without ads: what others earn by watching one is simply given.</summary>
public sealed class NoAdsPlatform : IAdsPlatform
{
    public bool BannerNAReady => false;

    public void InitInter(string group) { }

    public void StopReloadFS(string group) { }

    public void ShowInter(string position) { }

    public bool ShowRewardVideo(string position, Action rewarded)
    {
        // Runs before the method returns, so the reward is already given when the caller sees
        // true.
        rewarded();
        return true;
    }

    public void InitBanner() { }

    public void ShowBanner() { }

    public void HideBanner() { }

    public void InitBannerNA() { }

    public void ShowBannerNA() { }

    public void HideBannerNA() { }

    public void DestroyBannerNA() { }

    public void ShowMREC(SceneObject target) { }

    public void HideMREC() { }
}
