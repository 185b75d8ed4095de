/*
 * Gathers faults in the ad settings as lines of text that ToString returns. The checks share the
 * list of positions that the interstitial groups serve: CheckPositions fills it, directly or
 * through CheckGroups, and ComparePositions and CheckBreakAds read it. Those two must therefore
 * run after all groups were checked, or they report positions as unserved that a later group
 * serves.
 */
using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>Collects what doesn't fit together in the settings of an ad core and those of advertising, a line for each fault.</summary>
sealed class AdsReport(AdsManager.StructAdsConfig ads)
{
    /// <summary>
    /// Seconds. A break of 40 is reported and 41 passes; notices of 2 and 5 both pass.
    /// </summary>
    const int ShortestBreak = 41, ShortestNotice = 2, LongestNotice = 5;

    readonly StringBuilder _text = new();
    readonly List<string> _positions = [];

    public override string ToString() => _text.ToString();

    public void Add(string line) => _text.Append(line).Append('\n');

    public void CheckUnits(AdmobConfigs units)
    {
        Check(ads.openApp, units.admob_idAO, "AppOpen", "admob_idAO");
        Check(ads.rewarded, units.admob_idRW, "Rewarded", "admob_idRW");
        Check(ads.banner, units.admob_idBN, "Banner", "admob_idBN");
        Check(ads.mrec, units.admob_idMREC, "MREC", "admob_idMREC");

        void Check(AdsManager.AdFormatInfor format, string id, string name, string key)
        {
            // A format that is switched off may lack its ad unit.
            if (format.isEnable && id == "") Add($"❌ {name} bật nhưng thiếu {key}.");
        }
    }

    public void CheckGroups(string list, InterstitialInfo[] groups, string withoutId, string withoutPosition)
    {
        for (var i = 0; i < groups.Length; i++)
        {
            if (groups[i].id == "") Add($"❌ {list}[{i}] {withoutId}");
            CheckPositions(list, i, groups[i].pos, groups[i].reloadAfterShow, withoutPosition);
        }
    }

    /// <summary>Remembers which places of the game some group serves.</summary>
    public void CheckPositions(string list, int group, string[] positions, bool reloads, string withoutPosition)
    {
        if (positions.Length == 0) Add($"❌ {list}[{group}] {withoutPosition}");
        if (!reloads) Add($"⚠️ {list}[{group}] đang tắt reloadAfterShow.");
        // Except also drops repeats within the new positions: with "a" known, "a", "b", "b" adds
        // one "b". It copies the known ones into a set before the first result, so the list can
        // grow meanwhile.
        _positions.AddRange(positions.Except(_positions));
    }

    /// <summary>Places that no group serves, and groups for places that nobody knows.</summary>
    public void ComparePositions(string unserved, string unknown)
    {
        // No list of positions counts as an empty one, so every served position except the break
        // ad's is then unknown.
        var wanted = (ads.interstitial.posInfos ?? []).Select(static p => p.pos).ToList();
        foreach (var position in wanted.Where(p => !_positions.Contains(p))) Add($"❌ Pos `{position}{unserved}");
        // The position of break ads needs no entry among the wanted ones; CheckBreakAds looks
        // after it.
        foreach (var position in _positions.Except(wanted).Where(static p => p != AdsManager.BreakAdsPos)) Add($"⚠️ Pos `{position}{unknown}");
    }

    public void CheckBreakAds(string lists)
    {
        if (ads.interstitial.breakAd is not { isUse: true } breakAd) return;
        if (!_positions.Contains(AdsManager.BreakAdsPos)) Add($"❌ BreakAd.IsUse = true nhưng không có pos `{AdsManager.BreakAdsPos}` trong {lists}.");
        var (period, notice) = (breakAd.breakTime, breakAd.notiTimeBeforeBreakAd);
        // Stops after one line, because a period of 0 with a notice of 0 would otherwise fail the
        // three checks below as well.
        if (period < 1 || notice < 0)
        {
            Add("❌ BreakAd bật nhưng breakTime hoặc notiTime chưa được cấu hình hợp lệ.");
            return;
        }
        if (period < ShortestBreak) Add(string.Create(CultureInfo.InvariantCulture, $"❌ breakTime = {period}s quá thấp. Nên > 40s."));
        if (notice is < ShortestNotice or > LongestNotice)
            Add(string.Create(CultureInfo.InvariantCulture, $"⚠️ notiTimeBeforeBreakAd = {notice}s nên nằm trong khoảng 2–5s."));
        // Checked apart from the limits above: a period of 4 with a notice of 5 is too short and
        // also breaks this rule, though the notice itself is within its range.
        if (notice >= period) Add(string.Create(CultureInfo.InvariantCulture, $"❌ notiTime ({notice}s) phải < breakTime ({period}s)."));
    }
}
