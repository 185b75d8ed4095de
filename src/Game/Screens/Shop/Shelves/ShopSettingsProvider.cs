namespace Brackenride;

/// <summary>Hands the one set of widths to all shelves of the shop.</summary>
public static class ShopSettingsProvider
{
    static ShopLayoutSettings? _layoutSettings;

    public static ShopLayoutSettings GetLayoutSettings() => _layoutSettings ??= Shop.CreateLayoutSettings();
}
