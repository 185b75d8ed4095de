/*
 * Builds one text out of three checks: the basic values of the ads config, the list of cores, and
 * a finished report on native ads that the caller hands in. Write collects the lines in order and
 * asks the core that matches the configured mediation for its own report. The signs ❌ and ⚠️ are
 * more than decoration: at the end Write searches the whole text for them to choose between a
 * warning at the top and an all-clear at the bottom.
 */
using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>Looks for what doesn't fit together in all settings of the advertising. Its readers speak Vietnamese.</summary>
static class AdsOverview
{
    public static string Write(AdsManager.StructAdsConfig ads, AdsCore?[]? cores, string nativeReport)
    {
        // The cast accepts any number. One without a name in the enum is printed as digits, and
        // CheckBasics reports it.
        var wanted = (AdCoreType)ads.typeMediation;
        // Drops empty slots of the list; a missing list counts as an empty one here, but gets its
        // own message below.
        var present = (cores ?? []).OfType<AdsCore>().ToList();
        var matching = present.FindAll(c => c.type == wanted);
        var text = new StringBuilder();
        Add("🧠 **Tổng quan AdsConfig:**");
        foreach (var line in CheckBasics(ads)) Add(line);
        // The null case has to come first, because without a list the number of matches is 0 as
        // well.
        Add((cores, matching.Count) switch
        {
            (null, _) => "⚠️ Không có ListAvailableAdCore nào được thiết lập.",
            (_, 0) => $"❌ Không tìm thấy AdsCore.Type = `{wanted}` trong ListAvailableAdCore.",
            _ => $"✅ Có AdsCore phù hợp: `{wanted}`.",
        });

        Add("\n🔍 **Kiểm tra logic của tất cả AdsCore:**");
        foreach (var group in present.GroupBy(static c => c.type).Where(static g => g.Count() > 1))
            Add($"❌ Có nhiều hơn 1 AdsCore với Type `{group.Key}`. Số lượng: {group.Count()}");
        // With several matches the first in the list speaks for all; with none the report stays
        // empty, and the count checked next keeps that from passing as "no errors".
        var report = matching.FirstOrDefault()?.DebugRecheckLogic() ?? "";
        if (matching.Count == 0) Add($"⚠️ AdsCore `{wanted}` chưa được khởi tạo (null).");
        else if (matching.Count > 1) Add($"\n⚠️ Có {matching.Count} AdsCore với Type `{wanted}`, chỉ lấy logic của phần tử đầu:\n{report}");
        else if (string.IsNullOrWhiteSpace(report)) Add($"✅ AdsCore `{wanted}` không có lỗi cấu hình.");
        else Add($"\n🔸 **AdsCore `{wanted}` báo lỗi:**\n{report}");

        Add("\n🔍 **Kiểm tra Native Admob**");
        text.Append(nativeReport);
        var all = text.ToString();
        // Covers nativeReport and the core's report too, so a single sign in either changes the
        // heading. The warning sign consists of two chars, hence the search for a string and not a
        // char.
        return all.Contains('❌') || all.Contains("⚠️", StringComparison.Ordinal)
            ? "🚨 Phát hiện một số lỗi hoặc cảnh báo trong cấu hình:\n\n" + all
            : all + "\n✅ Không có lỗi nào được phát hiện.\n";

        void Add(string line) => text.Append(line).Append('\n');
    }

    static IEnumerable<string> CheckBasics(AdsManager.StructAdsConfig ads)
    {
        yield return Enum.IsDefined((AdCoreType)ads.typeMediation)
            ? string.Create(CultureInfo.InvariantCulture, $"✅ TypeMediation = {ads.typeMediation}")
            : "❌ TypeMediation không hợp lệ. Giá trị phải trong khoảng [0..3].";

        // None of the checks in this block apply while interstitials are off.
        if (ads.interstitial is { isEnable: true } interstitial)
        {
            // Looks at places that are shown: a timeShow of -1 is an error, 2 a warning, and 3
            // passes.
            foreach (var place in (interstitial.posInfos ?? []).Where(static p => p.isShow))
                if (place.timeShow < 0) yield return $"❌ Interstitial `{place.pos}` có timeShow âm.";
                else if (place.timeShow < 3)
                    yield return string.Create(CultureInfo.InvariantCulture, $"⚠️ Interstitial `{place.pos}` có timeShow quá ngắn ({place.timeShow}s).");
            if (interstitial.minTimeInterstitialShow < 0) yield return "❌ minTimeInterstitialShow < 0.";
            if (interstitial.decreaseInterTPI < 0) yield return "❌ decreaseInterTPI < 0.";
            if (interstitial.breakAd is { isUse: true, breakTime: <= 0 }) yield return "❌ breakAd được bật nhưng breakTime không hợp lệ.";
        }
        if (!ads.rewarded.isEnable) yield return "⚠️ Rewarded Ads bị tắt.";
        if (ads.banner is { isEnable: true, isAutoShow: false }) yield return "⚠️ Banner bật nhưng isAutoShow = false.";
        if (ads.openApp is { isEnable: true, isShowWhenLaunch: false, isShowWhenResume: false })
            yield return "⚠️ Open App bật nhưng không cấu hình show khi launch/resume.";
        // Comparing with true also catches a missing or empty list: both mean that no place is
        // enabled.
        if (ads.mrec.isEnable && ads.mrec.posInfos?.Any(static p => p.isEnable) != true) yield return "⚠️ MREC bật nhưng không có pos nào được enable.";
        // Ends the whole sequence, so a check that doesn't concern native ads must go above this
        // line.
        if (!ads.native.isEnable) yield break;
        foreach (var place in ads.native.posInfos ?? [])
        {
            if (!place.isEnable) yield return $"⚠️ Native `{place.pos}` bị tắt trong khi Native bật.";
            if (place.reloadTime < 30) yield return $"⚠️ Native `{place.pos}` có reloadTime < 30s.";
        }
    }
}
