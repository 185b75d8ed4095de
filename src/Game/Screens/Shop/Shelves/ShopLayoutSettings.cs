namespace Brackenride;

/// <summary>How wide the cards of the shop are.</summary>
public sealed record ShopLayoutSettings(IReadOnlyList<ShopLayoutSettings.LayoutElementMap> widths)
{
    /// <param name="WidthMultiplier">Of the element's own height.</param>
    public sealed record LayoutElementMap(ShopLayoutElement.Type Type, float WidthMultiplier);

    public float GetWidth(ShopLayoutElement.Type type) => widths.First(w => w.Type == type).WidthMultiplier;
}
