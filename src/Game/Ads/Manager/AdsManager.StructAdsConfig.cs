namespace Brackenride;

public sealed partial class AdsManager
{
    const string TemplatePos = "temp";

    /// <summary>What is allowed in advertising, named as it is sent. By default nothing is.</summary>
    public sealed class StructAdsConfig
    {
        /// <summary>The number of the ad core, see <see cref="AdCoreType"/>.</summary>
        public int typeMediation;

        public bool trackingRevByEvent;
        public InterstitialInfor interstitial = new();
        public RewardedInfor rewarded = new();
        public BannerInfor banner = new();
        public AppOpenInfor openApp = new();
        public MrecInfor mrec = new();
        public NativeInfor native = new();
        public OverlayInfo overlay = new();

        /// <summary>For whoever writes such settings: an example to begin with, which names one place for each kind of ad.</summary>
        public static StructAdsConfig CreateDefault() => new()
        {
            interstitial = InterstitialInfor.CreateDefault(),
            mrec = MrecInfor.CreateDefault(),
            native = NativeInfor.CreateDefault(),
            overlay = OverlayInfo.CreateDefault(),
        };
    }

    /// <summary>What holds for every kind of ad.</summary>
    public abstract class AdFormatInfor
    {
        public bool isEnable;
    }

    public sealed class InterstitialInfor : AdFormatInfor
    {
        /// <summary>Seconds between two full-screen ads at least.</summary>
        public float minTimeInterstitialShow;

        /// <summary>Seconds by which that time gets shorter with each ad that was shown.</summary>
        public float decreaseInterTPI;

        public PosInfo[]? posInfos;
        public BreakAdsFA? breakAd;

        public static InterstitialInfor CreateDefault() => new() { posInfos = [new() { pos = TemplatePos }] };

        public sealed class PosInfo
        {
            public string pos = "";
            public bool isShow = true;
            public float timeShow = 10;
        }
    }

    /// <summary>Ads that come by the clock. Times are in seconds.</summary>
    public sealed class BreakAdsFA
    {
        public bool isUse;
        public int notiTimeBeforeBreakAd;
        public int breakTime;
    }

    public sealed class RewardedInfor : AdFormatInfor;

    public sealed class BannerInfor : AdFormatInfor
    {
        public enum BannerPosition { TopCenter, BottomCenter }

        public bool isAutoShow;
        public BannerPosition pos = BannerPosition.BottomCenter;
        public bool collapsibleBanner;
    }

    /// <summary>Ads at the start of the game, and when the player comes back to it. Times are in seconds.</summary>
    public sealed class AppOpenInfor : AdFormatInfor
    {
        public bool isShowWhenLaunch;
        public bool isShowWhenResume;
        public bool ignoreFirstTimeLaunch;
        public float waitTimeMin;
        public float waitTimeOut;
        public float delayAfterResume;
    }

    public sealed class MrecInfor : AdFormatInfor
    {
        public PosInfo[]? posInfos;

        public static MrecInfor CreateDefault() => new() { posInfos = [new() { pos = TemplatePos }] };

        public sealed class PosInfo
        {
            public bool isEnable;
            public string pos = "";
        }
    }

    public sealed class NativeInfor : AdFormatInfor
    {
        public PosInfo[]? posInfos;

        public static NativeInfor CreateDefault() => new() { posInfos = [new() { pos = TemplatePos }] };

        public sealed class PosInfo
        {
            public bool isEnable;
            public string pos = "";
            public float reloadTime;
        }
    }

    public sealed class OverlayInfo : AdFormatInfor
    {
        public PosInfo[]? posInfos;

        public static OverlayInfo CreateDefault() => new() { posInfos = [new() { pos = TemplatePos }] };

        public sealed class PosInfo
        {
            public bool isEnable;
            public string pos = "";
        }
    }
}
