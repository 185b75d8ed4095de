namespace Brackenride;

/// <summary>How the services are set up in this build: there is no advertising, and so nothing that needs an ad network.</summary>
static class ServiceSettings
{
    public static NetConfigsSO Create() => new()
    {
        SetupAdType = InitNetType.RemoteConfigs,
        IsMediationManually = true,
        adsConfigsAndroid = "{}",
        customConfigsAndroid = "{}",
    };
}
