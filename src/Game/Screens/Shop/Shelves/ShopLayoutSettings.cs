namespace Brackenride;

/// <summary>How wide the cards of the shop are.</summary>
public sealed record ShopLayoutSettings(IReadOnlyList<ShopLayoutSettings.LayoutElementMap> widths)
{
    /// <param name="WidthMultiplier">Of the element's own height.</param>
    public sealed record LayoutElementMap(ShopLayoutElement.Type Type, float WidthMultiplier);

    public IReadOnlyList<LayoutElementMap> widths { get; } = Checked(widths);

    public float GetWidth(ShopLayoutElement.Type type) => widths.First(w => w.Type == type).WidthMultiplier;

    /// <summary>A kind without a width would be missed only when somebody puts such a card on a shelf.</summary>
    static IReadOnlyList<LayoutElementMap> Checked(IReadOnlyList<LayoutElementMap> widths)
    {
        var kinds = Enum.GetValues<ShopLayoutElement.Type>().Length;
        if (widths.Count > 0 && widths.Count != kinds) Log.Error($"Widths count doesn't match enum count! Should include {kinds} elements!");
        return widths;
    }
}
