namespace Brackenride;

/// <summary>One shelf of the shop: its name, and a card for each thing on it.</summary>
public sealed class ShopCategoryUI : Component
{
    public readonly record struct Args(ShopCategoryType Type, string Name, IReadOnlyList<IShopItem> Items, ShopCategoryLayoutGroup.Settings LayoutSettings);

    internal Text title = null!;
    internal ShopCategoryLayoutGroup layoutGroup = null!;

    public ShopCategoryType Type { get; private set; }

    public bool Init(Args args)
    {
        (title.Value, Type) = (args.Name, args.Type);
        foreach (var item in args.Items) layoutGroup.Container.AddCard(item);
        layoutGroup.Init(args.LayoutSettings);
        layoutGroup.Refresh();
        return true;
    }

    /// <summary>What the player has by now leaves the shelf; false when that was all.</summary>
    internal bool RemoveSold()
    {
        var cards = SceneObject.GetComponentsInChildren<ShopItemUI_SingleItem>(includeInactive: true);
        var left = cards.Count;
        foreach (var card in cards)
        {
            if (!ItemDataManager.Instance.DoesPlayerOwnTheItem(card.Data.ItemId, card.Data.EquipmentSlot)) continue;
            card.SceneObject.DestroyNow();
            left--;
        }
        if (left < cards.Count) layoutGroup.Refresh();
        return left > 0 || cards.Count == 0;
    }
}
