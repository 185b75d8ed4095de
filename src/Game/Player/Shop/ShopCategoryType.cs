namespace Brackenride;

/// <summary>The shelves of the shop.</summary>
public enum ShopCategoryType { Default, Seasonal, SpecialOffer, Pack, Costume, Gems, Tickets, Coins, Head, Torso, Legs, Ads }
