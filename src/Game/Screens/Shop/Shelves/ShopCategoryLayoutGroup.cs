namespace Brackenride;

/// <summary>Puts the cards of a shelf in order, and makes the shelf as wide as they need.</summary>
public abstract class ShopCategoryLayoutGroup : Component
{
    /// <summary>Of the shelf: the rest is left to its name.</summary>
    const float ShareOfCards = 0.9f;

    /// <param name="Spacing">Units between cards.</param>
    public sealed record Settings(float Spacing = 10, int RowCount = 1);

    /// <summary>Holds the cards.</summary>
    internal RectTransform container = null!;

    public RectTransform Container => container;

    protected Settings settings { get; private set; } = new();

    /// <summary>Before the first card.</summary>
    protected static float CategorySpacing => ShopController.Instance?.Catalogue.CategorySpacing ?? 0;

    public void Init(Settings settings) => this.settings = settings;

    public void SetSize(float width)
    {
        this.Rect().Sized(width);
        (container.AnchorMin, container.AnchorMax) = (Vector2.Zero, new Vector2(1, ShareOfCards));
        container.OffsetMin = container.OffsetMax = Vector2.Zero;
    }

    public abstract void Refresh();
}
