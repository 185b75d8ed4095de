namespace Brackenride;

/// <summary>How special an item is: it decides price, colours and place in lists.</summary>
public enum ItemRarity { Default, Common, Rare, Epic, Legendary }
