namespace Brackenride;

/// <summary>The native ad that stands in for rewarded ones, named as it is sent.</summary>
public sealed class RWNAInfo
{
    public bool isEnable;
    public string[] ids = [];
    public string layout = "";
    public int[] adTimes = [];

    public FSNAInfo CreateFSNAInfo() =>
        new() { groupName = "rewarded_native", pos = ["rewarded"], ids = ids, layout = layout, adTimes = adTimes, reloadAfterShow = true };
}
