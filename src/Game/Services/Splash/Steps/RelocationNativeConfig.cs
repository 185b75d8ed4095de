namespace Brackenride;

/// <summary>Whether an ad that lies within a page has moved to another place.</summary>
public sealed class RelocationNativeConfig
{
    public int id;
    public string adsPosition = "";
    public bool active;
}
