/*
 * Checks how settings from a remote service, the last run and the build are put together in
 * customConfig. Start writes a settings file, starts a host on the test's folder, puts in services
 * where a test gives them and runs ten frames, in which the settings are fetched. The tests then
 * read the outcome from RemoteConfigControl, AdjustManager and the log.
 */
namespace Brackenride.Tests;

public sealed class RemoteConfigTests : IDisposable
{
    /// <summary>
    /// Shared by the hosts of one test, so that a later one finds what an earlier one has kept.
    /// Each host is disposed within its test, before the folder is deleted.
    /// </summary>
    readonly string _folder = Directory.CreateTempSubdirectory("remote").FullName;
    readonly LogRecorder _log = new();

    public void Dispose()
    {
        _log.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Settings_from_afar_hold_from_then_on_and_a_broken_one_changes_only_itself()
    {
        // Four cases in one: 50 is taken, "many" is no number and leaves 3, 99999999999 is too
        // large for an int and leaves 2, and the unknown name is passed over without a warning.
        using (Start(
            """{ "custom_config": { "startCoin": 50, "ads_level": "many", "adsLevelLose": 99999999999, "levelJSonName": "Levels_Test", "unknown": [] } }"""))
        {
            var config = RemoteConfigControl.customConfig;
            Assert.Equal((50, 3, 2, "Levels_Test"), (config.startCoin, config.ads_level, config.adsLevelLose, config.levelJSonName));
            // The warnings put the setting's name in single quotes, so the second piece of the
            // split is that name.
            Assert.Equal(["ads_level", "adsLevelLose"], _log.Lines.Where(static l => l.Level == LogLevel.Warning).Select(static l => l.Text.Split('\'')[1]));
        }

        // Without an answer the last run's settings hold, and with one that has nothing to say those of the build.
        using (Start("no settings")) Assert.Equal(50, RemoteConfigControl.customConfig.startCoin);
        using (Start("{}")) Assert.Equal(0, RemoteConfigControl.customConfig.startCoin);
    }

    [Fact]
    public void A_service_that_can_not_be_used_leaves_the_defaults_and_the_game_goes_on()
    {
        // Any answer to Check but IRemoteSettings.Available means that the service can't be used.
        // The text of the answer ends up in the log.
        using var host = Start("{}", new NoService());

        Assert.Equal((false, 3), (RemoteConfig.Ins!.isDataFetched, RemoteConfigControl.customConfig.ads_level));
        Assert.True(_log.Has("Could not resolve all Firebase dependencies: Missing"));
    }

    /// <summary>
    /// The network decides which block counts: Google takes 7 from custom_config_google, Mintegral
    /// 9 from custom_config_mtg, and a player of no network keeps the 1 of custom_config.
    /// </summary>
    [Theory]
    [InlineData("Google Ads ACI", "google", 0, 7)]
    [InlineData("Mintegral", "mintegral", 2, 9)]
    [InlineData("Organic", "organic", -1, 1)]
    public void Players_of_an_ad_network_get_its_settings(string network, string name, int source, int coins)
    {
        var told = "";
        // Keeps the name as it stands when the event is raised. Comparing it with the final one
        // shows that listeners don't hear too early.
        Action hear = () => told = AdjustManager.Ins!.NetworkName;
        AdjustManager.OnNetworkReady += hear;
        using var host =
            Start("""{ "custom_config": { "startCoin": 1 }, "custom_config_google": { "startCoin": 7 }, "custom_config_mtg": { "startCoin": 9 } }""",
                attribution: new Network(network), start: InitNetType.MMP);

        // The event is static and would hold on to this handler after the test.
        AdjustManager.OnNetworkReady -= hear;

        Assert.StartsWith(name, told);
        Assert.Equal((told, source, coins),
            (AdjustManager.Ins!.NetworkName, AdjustManager.Ins.UserSourceOrder, RemoteConfigControl.customConfig.startCoin));
    }

    HeadlessHost Start(string file, IRemoteSettings? service = null, IAttribution? attribution = null, InitNetType start = InitNetType.RemoteConfigs)
    {
        File.WriteAllText(Path.Combine(_folder, LocalSettings.FileName), file);
        var host = new HeadlessHost(_folder);
        GameServices.Create();
        // The services are changed after Create but before the first frame, so that the frames
        // below already work with them.
        if (service is not null) RemoteConfig.Service = service;
        if (attribution is not null) AdjustManager.Service = attribution;
        NetConfigsSO.Ins.SetupAdType = start;
        host.RunFrames(10);
        return host;
    }

    sealed class NoService : IRemoteSettings
    {
        public void Check(Action<string> answer) => answer("Missing");

        public void SetDefaults(IReadOnlyDictionary<string, string> texts) { }

        public void Fetch(Action<SettingsFetch> answer) { }

        public void Activate(Action answer) { }

        public string GetText(string key) => "";
    }

    sealed class Network(string name) : IAttribution
    {
        public void IsEnabled(Action<bool> answer) => answer(true);

        public void GetAttribution(Action<AdjustAttribution> answer) => answer(new AdjustAttribution(name));

        public void TrackAdRevenue(AdRevenue revenue) { }
    }
}
