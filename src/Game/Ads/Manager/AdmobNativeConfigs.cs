namespace Brackenride;

/// <summary>Which ad stands at which place for native ads. It sits beside the <see cref="AdsManager"/>.</summary>
public sealed class AdmobNativeConfigs : Component
{
    /// <summary>Whether there are such ads at all. Without them their text is neither fetched nor read.</summary>
    public bool IsAble;

    public static AdmobNativeConfigs? Ins { get => field.IfExists(); private set; }

    public Configs? configs { get; private set; }

    public void InitConfigs(string text) => configs = JsonTool.DeserializeObject<Configs>(text);

    protected override void OnCreate()
    {
        Ins ??= this;
        Statics.ResetWithHost(static () => Ins = null);
    }

    public sealed class Configs
    {
        public UnitInfo[] unitInfos = [];
    }

    /// <summary>The ad units of one place: one for all prices, or one for each class of them.</summary>
    public sealed class UnitInfo
    {
        public string pos = "";
        public bool isUseAllPrice;
        public string idAllPrice = "";
        public string idMediumPrice = "";
        public string idHighPrice = "";
    }
}
