namespace Brackenride.Tests;

/// <summary>The game's services with advertising, and an ad network that does what the test says.</summary>
sealed class TestAds : IDisposable
{
    readonly HeadlessHost _host;
    readonly LogRecorder _log = new();

    /// <param name="settings">Changes what is allowed before the game starts.</param>
    /// <param name="units">The ad units of the hybrid core.</param>
    public TestAds(Action<AdsManager.StructAdsConfig>? settings = null, IAdsSdk? network = null,
        AdCoreType core = AdCoreType.Core0, string? units = null, IAndroidRuntime? device = null)
    {
        _host = new HeadlessHost();
        SampleAds.AreWanted = true;
        MainThreadDispatcher.Bootstrap();
        GameServices.Create();
        AdmobMediation.Sdk = network ?? Network;
        if (device is not null) AndroidRuntime.Current = device;
        if (units is not null) NetConfigsSO.Ins.adCoreConfigsAndroid = NetConfigsSO.Ins.adCoreConfigsAndroid! with { AdConfigCore3 = units };
        var ads = Json.Read<AdsManager.StructAdsConfig>(NetConfigsSO.Ins.adsConfigsAndroid)!;
        ads.typeMediation = (int)core;
        settings?.Invoke(ads);
        NetConfigsSO.Ins.adsConfigsAndroid = Json.Write(ads);
        Run(0.2f);
    }

    public ScriptedNetwork Network { get; } = new();

    public LogRecorder Log => _log;

    /// <summary>What the network was asked to do with the ads beside the game since the last time.</summary>
    public string TakeWishes()
    {
        Run(0.1f);
        var wishes = string.Join(", ", Network.Wishes);
        Network.Wishes.Clear();
        return wishes;
    }

    public void Run(float seconds) => _host.RunFrames((int)MathF.Ceiling(seconds / Time.Step));

    public void Dispose()
    {
        SampleAds.AreWanted = false;
        _host.Dispose();
        _log.Dispose();
    }
}
