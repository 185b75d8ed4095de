namespace Brackenride;

/// <summary>The texts that configure the ad cores, by <see cref="AdCoreType"/>, and the native ads.</summary>
public sealed record AdCoreConfigs(string? AdConfigCore0, string? AdConfigCore1, string? AdConfigCore2, string? AdConfigCore3, string? AdmobNative)
{
    public string? this[AdCoreType type] => type switch
    {
        AdCoreType.Core0 => AdConfigCore0,
        AdCoreType.Core1 => AdConfigCore1,
        AdCoreType.Core2 => AdConfigCore2,
        AdCoreType.Core3 => AdConfigCore3,
        _ => "",
    };
}
