namespace Brackenride;

/// <summary>What the wheels throw up in each kind of country.</summary>
public sealed class DustEffectSO(DustEffectParameters[] themeInfos)
{
    public DustEffectParameters[] ThemeInfos { get; } = themeInfos;

    /// <summary>A theme that isn't listed has no dust.</summary>
    public DustEffectParameters GetDustParameters(Theme theme)
    {
        foreach (var info in ThemeInfos)
            if (info.Theme == theme) return info;
        return default;
    }
}
