using System.Globalization;

namespace Brackenride;

/// <summary>Something that a rider can wear.</summary>
public sealed record SingleItemData : IShopItem
{
    static readonly int[] _coinsPerUnit = [1, 1, LocalDataManager.CoinsPerGem, LocalDataManager.CoinsPerTicket];

    public required string ItemName { get; init; }

    /// <summary>Its place in the list of its slot.</summary>
    public required int ItemId { get; init; }

    public required ItemEquipmentSlot EquipmentSlot { get; init; }

    /// <summary>What putting it on does to a rider's looks.</summary>
    public required Func<RiderLook, RiderLook> Wear { get; init; }

    /// <summary>The thing by itself, to stand on a shelf or a podium.</summary>
    public Template ItemPrefab => EmptyClothes.Create(this);

    public ItemRarity ItemRarity { get; init; }

    /// <summary>Indexed by <see cref="Currency"/>: the first amount above zero is the price.</summary>
    public int[] ItemPrice { get; init; } = [];

    /// <summary>Indexed by <see cref="ItemUnlockRequirementType"/>: the first amount above zero must be reached.</summary>
    public int[] UnlockRequirements { get; init; } = [];

    public ItemEquipExclusivity ItemExclusivity { get; init; }

    public ItemSize ItemSize { get; init; }

    /// <summary>Can be the free item of a day.</summary>
    public bool AdUnlockable { get; init; }

    /// <summary>Neither sold nor drawn: only given.</summary>
    public bool IsExclusive { get; init; }

    public Currency GetCurrency() => Currency.Coins;

    /// <summary>In coins; -1 for an item that has no price.</summary>
    public int GetPrice() => GetOwnPrice() is (> 0 and var amount, var currency) ? amount * _coinsPerUnit[(int)currency] : -1;

    /// <summary>The price as it is stored; coins and -1 for an item that has none.</summary>
    public (int Amount, Currency Currency) GetOwnPrice()
    {
        var index = Array.FindIndex(ItemPrice, static amount => amount > 0);
        return index < 0 ? (-1, Currency.Coins) : (ItemPrice[index], (Currency)index);
    }

    public string GetPrice(out Currency currency, out int amount)
    {
        (currency, amount) = (GetCurrency(), GetPrice());
        return Helpers.GetPriceString(currency, amount);
    }

    /// <summary>Some things are cut for one body only.</summary>
    public bool Fits(bool isFemale) => ItemExclusivity != (isFemale ? ItemEquipExclusivity.MaleOnly : ItemEquipExclusivity.FemaleOnly);

    public bool IsInSeason() => false;

    public Func<RectTransform, ShopItemUI> GetPrefab() => ShopCards.Clothes;

    public ShopItemData GetItemData() => new SingleItemShopItemData(this);

    /// <summary>The screen that sells it also lets the player put it on.</summary>
    public void GiveRewards() { }

    public bool IsItemLocked()
    {
        var type = ItemDataManager.GetRequirementTypeForItem(UnlockRequirements);
        return type != ItemUnlockRequirementType.NoRequirement && ItemDataManager.IsItemLockedForPlayer(RequirementAmount(), type);
    }

    public int RequirementAmount() => ItemDataManager.GetRequirementForItem(UnlockRequirements);

    /// <summary>Whether money can buy it now.</summary>
    public bool IsForSale() => !IsExclusive && !IsItemLocked() && GetPrice() > 0;

    /// <summary>What the player has to reach before he can have it.</summary>
    public string GetRequirementText() => DescribeRequirement().Text;

    /// <summary>The same in a few letters, for tiles.</summary>
    public string GetRequirementMark() => DescribeRequirement().Mark;

    /// <summary>The worn item sorts first, then owned ones, then those that can be had, then the locked ones; each group by rarity.</summary>
    public string GetOrderByString(List<int> ownedIds, ItemEquipmentSlot slot)
    {
        var isWorn = ItemDataManager.Instance?.GetItemIdOfCurrentlyWornItemInSlot(slot) == ItemId;
        var isOwned = ownedIds.Contains(ItemId);
        var locked = !isOwned && IsItemLocked() ? string.Create(CultureInfo.InvariantCulture, $"1_{RequirementAmount():0000}") : "0_0";
        return string.Create(CultureInfo.InvariantCulture, $"{(isWorn ? 0 : 1)}_{(isOwned ? 0 : 1)}_{locked}_{(int)ItemRarity}_{ItemId}");
    }

    /// <summary>The name under which the item's picture is kept.</summary>
    public string GetSpriteID() => string.Create(CultureInfo.InvariantCulture, $"{EquipmentSlot}-{ItemId}");

    /// <summary>Null for items that have no picture.</summary>
    public Sprite? GetSavedTexture => RunTimeSpriteHandler.Instance?.GetSavedTexture(this);

    public void SetItemTextureToRawImage(Image image, Sprite defaultTexture) => image.Sprite = GetSavedTexture ?? defaultTexture;

    (string Text, string Mark) DescribeRequirement()
    {
        var needed = RequirementAmount();
        var found = SecretCollectibleManager.Instance?.SecretCollectiblesCollected ?? 0;
        return ItemDataManager.GetRequirementTypeForItem(UnlockRequirements) switch
        {
            ItemUnlockRequirementType.ExperienceLevel => ($"XP level {needed}", $"LVL {needed}"),
            ItemUnlockRequirementType.HiddenCollectibles => ($"{found}/{needed} money boxes", $"{found}/{needed}"),
            // Players count levels from 1.
            _ => ($"Win level {needed + 1}", $"Level {needed + 1}"),
        };
    }
}
