/*
 * Writes the whole setup of NetConfigsSO into one text, section by section, and only reads the
 * fields. Three local functions share the one StringBuilder: Section and Cores put their lines in
 * through it or through Lines, while Shown and Preview make null, empty and long texts readable.
 */
using System.Globalization;
using System.Text;

namespace Brackenride;

public sealed partial class NetConfigsSO
{
    const string Frame = "═══════════════════════════════";
    const int PreviewLength = 200;

    /// <summary>All that is set, for those who look into the advertising.</summary>
    public string ReportAllInfo_Manual()
    {
        var report = new StringBuilder();
        Lines(Frame, "         NET CONFIGS REPORT    ", Frame);
        Section("Meta", ("Asset Name", AssetName), ("Hide Flags", "None"));
        Section("Adjust", ("Adjust Version", adjustVersion));
        Section("General / Debug", ("Firebase Debuggable", firebaseDebuggable), ("Setup Ad Type", SetupAdType),
            ("Break Ads Ignore TimeScale", breakAdsIgnoreTimeScale), ("Use Collap By Default", isUseCollapByDefault));
        Section("Mediation Flags", ("Is Mediation Manually", IsMediationManually), ("Is Init AO Manually", IsInitAOManually),
            ("Is Init AR Manually", IsInitARManually), ("Is Init FA Manually", IsInitFAManually),
            ("Is Init RW Manually", IsInitRWManually), ("Is Init BN Manually", IsInitBNManually), ("Is Init MREC Manually", IsInitMRECManually));
        // These texts can be long, so they are cut by Preview, whereas the ad core values below
        // are written in full.
        Section("Remote Configs (Raw Defaults)", ("Ads Configs (Android)", Preview(adsConfigsAndroid)), ("Ads Configs (iOS)", Preview(adsConfigsIOS)),
            ("Custom Configs (Android)", Preview(customConfigsAndroid)), ("Custom Configs (iOS)", Preview(customConfigsIOS)));
        Section("AdCore Configs (Android)");
        Cores(adCoreConfigsAndroid, "  ");
        Section("AdCore Configs (iOS)");
        Cores(adCoreConfigsIOS, "  ");
        // Read through the properties instead of the fields, to show what callers of the defaults
        // get. Those properties return the Android values, so this part repeats them.
        Section("Computed Properties (Cross-check)", ("AdsConfigsDefault (by platform)", Preview(AdsConfigsDefault)),
            ("CustomConfigsDefault (by platform)", Preview(CustomConfigsDefault)));
        Lines(" - AdCoreConfigsDefault (by platform):");
        Cores(AdCoreConfigsDefault, "    ");
        Lines("", Frame, "         END OF REPORT         ", Frame);
        return report.ToString();

        void Lines(params ReadOnlySpan<string> lines)
        {
            foreach (var line in lines) report.AppendLine(line);
        }

        void Section(string title, params ReadOnlySpan<(string Name, object Value)> values)
        {
            Lines("", ">>> " + title);
            foreach (var (name, value) in values) report.AppendLine(CultureInfo.InvariantCulture, $" - {name}: {value}");
        }

        void Cores(AdCoreConfigs? configs, string indent)
        {
            // The core configs stay null unless a build sets them, so this is an ordinary case and
            // gets a line of its own.
            if (configs is null)
            {
                Lines(indent + "- (null AdCoreConfigs)");
                return;
            }
            // Goes through the enum itself, so a new AdCoreType gets its line without a change
            // here, as long as the indexer of AdCoreConfigs can answer for it. AdmobNative is a
            // property of its own and is added by hand.
            foreach (var type in Enum.GetValues<AdCoreType>()) Lines($"{indent}- AdConfig{type}: {Shown(configs[type])}");
            Lines($"{indent}- AdmobNative: {Shown(configs.AdmobNative)}");
        }
    }

    static string Shown(string? text) => text switch { null => "(null)", "" => "(empty)", _ => text };

    /// <summary>
    /// A text of 200 characters is shown whole; one of 201 gives its first 200 and then "…
    /// (len=201)". Null fails the pattern and so reaches Shown, as does an empty text.
    /// </summary>
    static string Preview(string? text) => text is { Length: > PreviewLength } ? $"{text[..PreviewLength]} … (len={text.Length})" : Shown(text);
}
