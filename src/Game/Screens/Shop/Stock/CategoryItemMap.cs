namespace Brackenride;

/// <summary>One shelf of the shop.</summary>
public sealed record CategoryItemMap(ShopCategoryType Type, string Name)
{
    /// <summary>What lies on shelves that hold nothing to wear.</summary>
    public NestedArray<CurrencyExchangItemSO> CurrencyExchangItems { get; init; } = new();

    /// <summary>For shelves that choose anew each time the shop opens.</summary>
    public Func<IShopItem[]>? Choice { get; init; }

    public ShopCategoryLayoutGroup.Settings Settings { get; init; } = new();

    /// <summary>Clothes are there as long as the player doesn't have them. Null when there is nothing to show at all.</summary>
    public IShopItem[]? GetItems()
    {
        if (Choice is not null) return Choice();
        if (Helpers.IsEquipmentSlot(Type))
            return [.. ItemDataManager.Instance.GetSlotItemsSortedByRarityWithoutOwned(Helpers.ShopCategoryTypeToItemEquipmentSlot(Type))];
        return Type == ShopCategoryType.Seasonal || CurrencyExchangItems.Array.Length == 0 ? null : CurrencyExchangItems.Array;
    }

    /// <summary>Whether whoever fills the shelf has to say which money it sells.</summary>
    public bool ShowCCItemList() => Type is ShopCategoryType.Tickets or ShopCategoryType.Coins;

    public ShopCategoryUI CreateUI(RectTransform parent)
    {
        var row = parent.AddShelf($"~{Type}_Category", this);
        row.Init(new(Type, Name, GetItems() ?? [], Settings));
        return row;
    }
}
