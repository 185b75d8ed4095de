namespace Brackenride;

/// <summary>The shelves of the shop in the order in which they are shown.</summary>
public sealed record ShopCatalogue(IReadOnlyList<CategoryItemMap> allItems)
{
    /// <summary>Between two shelves.</summary>
    public int CategorySpacing { get; init; } = 100;

    public int CategoryCount => allItems.Count;

    public CategoryItemMap? GetCategory(ShopCategoryType type)
    {
        foreach (var category in allItems)
            if (category.Type == type) return category;
        return null;
    }

    public CategoryItemMap GetCategory(int index) => allItems[index];
}
