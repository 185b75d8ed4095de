namespace Brackenride;

/// <summary>A group of native full-screen ads, named as it is sent: which places of the game it serves, from which ad units, and how it looks.</summary>
public sealed class FSNAInfo
{
    public string groupName = "";
    public string[] pos = [];
    public string[] ids = [];
    public string layout = "";

    /// <summary>How long each ad stays.</summary>
    public int[] adTimes = [];

    public bool reloadAfterShow;

    public static FSNAInfo CreateDefault() => new() { pos = ["test"], ids = [""], adTimes = [5], reloadAfterShow = true };
}
