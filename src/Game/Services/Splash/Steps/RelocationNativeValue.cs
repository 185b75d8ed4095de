namespace Brackenride;

/// <summary>All of them, as they are sent.</summary>
public sealed class RelocationNativeValue
{
    public List<RelocationNativeConfig> config = [];

    public static RelocationNativeValue CreateDefault() => new() { config = [new() { id = 0, adsPosition = "temp" }, new() { id = 1, adsPosition = "temp" }] };
}
