namespace Brackenride;

/// <summary>A group of interstitials, named as it is sent: which places of the game it serves, and from which ad unit.</summary>
public sealed class InterstitialInfo
{
    public string groupName = "";
    public string[] pos = [];
    public string id = "";
    public bool reloadAfterShow;

    public static InterstitialInfo CreateDefault() => new() { pos = ["test", "test1"] };
}
