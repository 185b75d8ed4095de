using System.Security.Cryptography;
using System.Text;

namespace Brackenride;

/// <summary>Brings the ads of a network: asks the player's consent, starts the network's library once, and keeps an ad of each kind at hand.</summary>
public sealed partial class AdmobMediation
{
    /// <summary>Seconds for which the game waits at most for the question whether the player agrees.</summary>
    const float LongestConsent = 2;

    static bool _isStarted;

    bool _isInit;
    Action? _onComplete;

    public AdmobMediation(InterstitialInfo[] faInfos, string idRW, string idBN, string idAO, string idMrec)
    {
        Log.Info("Admob Mediation Init");
        Ins = this;
        Statics.ResetWithHost(static () => (Ins, IsInitComplete, _isStarted) = (null, false, false));
        _listFA = Array.ConvertAll(faInfos, static info => new InterstitialControl(info));
        (_rewarded, _appOpen, _banner, _mrec) = (new(idRW), new(idAO), new(idBN), new(idMrec));
    }

    public static IAdsSdk Sdk
    {
        get;
        set
        {
            field = value;
            Statics.ResetWithHost(static () => Sdk = new SampleAdsSdk());
        }
    } = new SampleAdsSdk();

    public static AdmobMediation? Ins { get; private set; }

    /// <summary>The network's library says that it has done what it could to start.</summary>
    public static bool IsInitComplete { get; private set; }

    /// <summary>The device under the name by which the network knows those that are for trying out.</summary>
    public static string GetDeviceId()
    {
        try { return Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(AndroidRuntime.Current.GetSecureSetting("android_id")))); }
        catch (Exception error)
        {
            Log.Error("[AdMob] Failed to get device ID: " + error.Message);
            return "UNKNOWN";
        }
    }

    /// <summary>Calls back once, as soon as ads can be loaded, or as soon as it is known that the player doesn't want them.</summary>
    public void InitMediation(Action onComplete)
    {
        if (IsInitComplete || _isInit) return;
        (_isInit, _onComplete) = (true, onComplete);
        if (TF_SETUP.Ins is { UseAdmobTestID: true })
        {
            Log.Info("[AdMob] Your test device ID: " + GetDeviceId());
            Sdk.UseTestDevices(GetDeviceId(), "SIMULATOR");
        }
        var consent = new GoogleMobileAdsConsentController(Sdk.Consent);
        // Who has agreed in an earlier run needn't wait for the question.
        if (consent.CanRequestAds) Start();
        Log.Info("[Admob Mediation] Google Mobile Ads gathering consent.");
        TimeScale.Set(this, 0);
        Tweens.Delay(LongestConsent, () => TimeScale.Release(this)).InRealTime();
        consent.GatherConsent(error =>
        {
            if (error is null) Log.Info("[Admob Mediation] Google Mobile Ads consent updated: " + Sdk.Consent.Status);
            else Log.Error("[Admob Mediation] Failed to gather consent with error: " + error);
            TimeScale.Release(this);
            if (consent.CanRequestAds) Start();
            else Complete();
        });
    }

    void Start()
    {
        if (_isStarted) return;
        _isStarted = true;
        Log.Info("[Admob Mediation] Google Mobile Ads Initializing.");
        Sdk.Initialize(networks =>
        {
            IsInitComplete = true;
            Complete();
            if (networks is null)
            {
                Log.Error("[Admob Mediation] Google Mobile Ads initialization failed.");
                _isStarted = false;
                return;
            }
            foreach (var (name, state) in networks) Log.Info($"[Admob Mediation] Adapter {name} is {state}");
            Log.Info("[Admob Mediation] Google Mobile Ads initialization complete.");
        });
    }

    void Complete()
    {
        var complete = _onComplete;
        _onComplete = null;
        complete?.Invoke();
    }
}
