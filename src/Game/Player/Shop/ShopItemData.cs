namespace Brackenride;

/// <summary>What the card of a shop item is made from.</summary>
public abstract record ShopItemData;
