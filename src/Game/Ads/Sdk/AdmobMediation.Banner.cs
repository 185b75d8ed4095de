namespace Brackenride;

public sealed partial class AdmobMediation
{
    readonly BannerControl _banner;

    /// <summary>Shows the banner as soon as it can.</summary>
    public bool BN_IsAutoShow { get; set; }

    /// <summary>Asks for banners that begin large.</summary>
    public bool isCollapsibleBanner { get; set; }

    public bool IsBNReady => _banner.IsLoaded;

    public bool IsHidingBanner => _banner.IsHiding;

    public void InitializeBNAds()
    {
        if (!_banner.Initialize()) return;
        CreateBannerView();
        if (BN_IsAutoShow) ShowBannerAd();
    }

    public void CreateBannerView() => _banner.Create();

    public void ShowBannerAd() => _banner.Show(isCollapsibleBanner);

    public void HiddenBanner() => _banner.Hide();

    public void DestroyBnAd() => _banner.Destroy();

    /// <summary>A strip at the bottom of the screen.</summary>
    sealed class BannerControl(string id) : AdViewControl(AdKind.Banner, "banner", id)
    {
        static readonly Dictionary<string, string> _collapsible = new() { ["collapsible"] = "bottom" };

        bool _isCollapsible;

        protected override IReadOnlyDictionary<string, string> Extras => _isCollapsible ? _collapsible : base.Extras;

        public void Create() => Create(AdPosition.Bottom);

        /// <summary>Where one is shown already, a new ad takes its place.</summary>
        public void Show(bool isCollapsible)
        {
            if (ShowHidden()) return;
            if (View is null) Create();
            _isCollapsible = isCollapsible;
            Load();
        }
    }
}
