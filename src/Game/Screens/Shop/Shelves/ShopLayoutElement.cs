namespace Brackenride;

/// <summary>A card on a shelf of the shop, or the gap beside one. It is as wide as its kind asks for at its height.</summary>
public sealed class ShopLayoutElement : Component
{
    public enum Type { ItemSpacer, CategorySpacer, ItemLarge, ItemMedium, ItemSmall }

    public Type ElementType { get; private set; }

    /// <summary>It is as high as its shelf from now on: its width follows from that.</summary>
    public void SetType(Type type)
    {
        ElementType = type;
        var place = this.Rect();
        (place.AnchorMin, place.AnchorMax, place.SizeDelta) = (Vector2.Zero, Vector2.UnitY, Vector2.Zero);
    }

    public float GetWidth() => ShopSettingsProvider.GetLayoutSettings().GetWidth(ElementType) * GetHeight();

    public float GetHeight() => this.Rect().Size.Y;

    /// <summary>Takes its place from the shelf's left end on, as high as the shelf.</summary>
    public void Set(float x, float width)
    {
        var place = this.Rect();
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (Vector2.Zero, Vector2.UnitY, new Vector2(0.5f));
        (place.SizeDelta, place.AnchoredPosition) = (new Vector2(width, 0), new Vector2(x + width / 2, 0));
    }
}
