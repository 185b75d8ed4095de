using System.Globalization;
using System.Text;

namespace Brackenride;

/// <summary>Which ad stands at which place for native ads. It sits beside the <see cref="AdsManager"/>.</summary>
public sealed class AdmobNativeConfigs : Component
{
    /// <summary>Whether there are such ads at all. Without them their text is neither fetched nor read.</summary>
    public bool IsAble;

    public static AdmobNativeConfigs? Ins { get => field.IfExists(); private set; }

    public Configs? configs { get; private set; }

    public void InitConfigs(string text) => configs = JsonTool.DeserializeObject<Configs>(text);

    /// <summary>Which ads a place has, and what is allowed there. Either may be missing.</summary>
    public (UnitInfo? Unit, AdsManager.NativeInfor.PosInfo? Place) GetNativeInfo(string pos) => configs is null
        ? default
        : (Array.Find(configs.unitInfos, u => u.pos == pos), Array.Find(AdsManager.Config.native.posInfos ?? [], p => p.pos == pos));

    /// <summary>What doesn't fit together, a line for each fault.</summary>
    public string DebugRecheckNativeConfigs()
    {
        if (configs is not { unitInfos: { Length: > 0 } units }) return "❌ Native Configs chưa được khởi tạo hoặc rỗng.\n";
        if (AdsManager.Config.native.posInfos is not { } places) return "❌ AdsConfig.Native.PosInfos không tồn tại.\n";
        var report = new StringBuilder();
        for (var i = 0; i < units.Length; i++)
        {
            var (unit, pos) = (units[i], units[i].pos == "" ? "(null)" : units[i].pos);
            var begin = string.Create(CultureInfo.InvariantCulture, $"❌ unitInfos[{i}] (pos = `{pos}`): ");
            AddIf(unit.idAllPrice == "",
                begin + (unit.isUseAllPrice ? "isUseAllPrice = true nhưng idAllPrice rỗng." : "isUseAllPrice = false nhưng thiếu idAllPrice."));
            AddIf(!unit.isUseAllPrice && unit.idMediumPrice == "", begin + "thiếu idMediumPrice.");
            AddIf(!unit.isUseAllPrice && unit.idHighPrice == "", begin + "thiếu idHighPrice.");
            AddIf(!Array.Exists(places, p => p.pos == pos), $"❌ Pos `{pos}` trong unitInfos không tồn tại trong AdsConfig.Native.PosInfos.");
        }
        foreach (var place in places)
            AddIf(!Array.Exists(units, u => u.pos == place.pos), $"❌ Pos `{place.pos}` trong AdsConfig không được cấu hình trong unitInfos.");
        return report.ToString();

        void AddIf(bool isWrong, string line)
        {
            if (isWrong) report.Append(line).Append('\n');
        }
    }

    protected override void OnCreate()
    {
        Ins ??= this;
        Statics.ResetWithHost(static () => Ins = null);
    }

    public sealed class Configs
    {
        public UnitInfo[] unitInfos = [];

        /// <summary>For whoever writes such settings: an example to begin with.</summary>
        public static Configs GetDefault() => new() { unitInfos = [new()] };
    }

    /// <summary>The ad units of one place: one for all prices, or one for each class of them.</summary>
    public sealed class UnitInfo
    {
        public string pos = "";
        public bool isUseAllPrice;
        public string idAllPrice = "";
        public string idMediumPrice = "";
        public string idHighPrice = "";

        public static UnitInfo CreateDefault() => new() { pos = "test", isUseAllPrice = true };
    }
}
