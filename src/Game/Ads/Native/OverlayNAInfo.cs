namespace Brackenride;

/// <summary>A native ad that lies over a part of the game for a while, named as it is sent.</summary>
public sealed class OverlayNAInfo
{
    public string groupName = "";
    public string[] pos = [];
    public string id = "";
    public string layout = "";

    /// <summary>How long it stays.</summary>
    public int closeableTime;

    public bool reloadAfterShow;

    public static OverlayNAInfo CreateDefault() => new() { pos = ["test"] };

    public FSNAInfo CreateFSNAInfo() =>
        new() { groupName = groupName, pos = pos, ids = [id], layout = layout, adTimes = [closeableTime], reloadAfterShow = reloadAfterShow };
}
