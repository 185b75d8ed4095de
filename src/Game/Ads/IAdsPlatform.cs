namespace Brackenride;

/// <summary>Whoever brings ads to the game. Nothing in the game waits for it.</summary>
public interface IAdsPlatform
{
    bool BannerNAReady { get; }

    /// <summary>A group is loaded before its ads can be shown: "launch", "gameplay", "break".</summary>
    void InitInter(string group);

    void StopReloadFS(string group);

    void ShowInter(string position);

    /// <summary>False when there is none to watch; the reward is then not given.</summary>
    bool ShowRewardVideo(string position, Action rewarded);

    void InitBanner();

    void ShowBanner();

    void HideBanner();

    void InitBannerNA();

    void ShowBannerNA();

    void HideBannerNA();

    void DestroyBannerNA();

    void ShowMREC(SceneObject target);

    void HideMREC();
}
