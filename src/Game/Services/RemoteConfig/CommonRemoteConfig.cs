namespace Brackenride;

/// <summary>Reads the settings of the services once they have arrived.</summary>
public sealed class CommonRemoteConfig : SingletonMono<CommonRemoteConfig>
{
    public const string Key = "common_config";

    public CommonRemoteConfig() => _dontDestroyOnLoad = true;

    /// <summary>The defaults as long as nothing else has arrived.</summary>
    public CommonConfig commonConfig { get; private set; } = CommonConfig.CreateDefault();

    public bool fetchComplete { get; private set; }

    protected override void OnStart() => StartRoutine(Read());

    IEnumerator<Wait?> Read()
    {
        yield return Wait.Until(static () => RemoteConfig.Ins is { isDataFetched: true });
        var config = CommonConfig.CreateDefault();
        if (Json.Fill(RemoteConfig.Service.GetText(Key), config)) (commonConfig, fetchComplete) = (config, true);
        else Log.Warning("The services' settings from afar are no JSON object, and are left out.");
    }
}
