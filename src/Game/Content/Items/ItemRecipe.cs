namespace Brackenride;

/// <summary>Something to wear, as its designer describes it.</summary>
sealed record ItemRecipe(string Name, ItemRarity Rarity, Func<RiderLook, RiderLook> Wear)
{
    /// <summary>Coins; 0 for the usual price of its rarity.</summary>
    public int Price { get; init; }

    public int PriceInGems { get; init; }

    /// <summary>Can be had for watching an ad, on its day.</summary>
    public bool ForAnAd { get; init; }

    /// <summary>Is given for something special and never sold.</summary>
    public bool IsGift { get; init; }

    public (ItemUnlockRequirementType What, int HowMuch) Needs { get; init; } = (ItemUnlockRequirementType.NoRequirement, 0);

    public ItemEquipExclusivity For { get; init; }

    public ItemSize Size { get; init; }
}
