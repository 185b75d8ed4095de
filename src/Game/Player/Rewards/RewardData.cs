namespace Brackenride;

/// <summary>Something that a player receives: a bike, an item, money, an upgrade, a surprise or a box.</summary>
public sealed partial record RewardData
{
    const int MostGemsForOwnedBike = 50;
    const int MostForOwnedItem = 5000;

    /// <summary>Seconds until displays follow, so that the player sees first what was won.</summary>
    const float EffectDelay = 0.8f;

    static readonly Listeners<RewardNotice> _shown = new();

    public enum Type { Bike, BikeItem, Character, Currency, BikeUpgrade, RandomItem, Box }

    /// <summary>A reward was granted that the player should be shown.</summary>
    public static event Action<RewardNotice> Shown { add => _shown.Add(value); remove => _shown.Remove(value); }

    public required Type storeItemType { get; init; }

    /// <summary>A rider item or a paint job.</summary>
    public int id { get; init; }

    public Bike bike { get; init; }

    public ItemEquipmentSlot equipSlot { get; init; }

    public Currency currency { get; init; }

    public ItemRarity rarity { get; init; }

    /// <summary>Money, or the level that a bike is raised to.</summary>
    public int amount { get; init; }

    /// <summary>With more than <see cref="amount"/> the money is drawn; this much is never reached.</summary>
    public int amountMax { get; init; }

    public BoxRarity boxRarity { get; init; }

    /// <summary>The player has it already, and would get money instead.</summary>
    public bool IsOwned => Replacement() is not null;

    /// <summary>Gives it to the player.</summary>
    /// <param name="equip">Whether a bike is ridden at once.</param>
    /// <param name="giveReplacementReward">Pays for what the player has already.</param>
    public void GetReward(bool equip = true, bool showRewardEffect = false, bool giveReplacementReward = false)
    {
        var delay = showRewardEffect ? EffectDelay : 0;
        if (storeItemType == Type.Box)
        {
            // Away from the menu there is nobody to open it with care.
            if (BoxCeremonyManager.Instance is { } boxes) boxes.StartCeremony(boxRarity);
            else RewardBoxes.Contents[(int)boxRarity].GetChestReward();
        }
        else if (giveReplacementReward && Replacement() is { } instead)
        {
            LocalDataManager.Instance.ModifyCurrency(instead.Amount, instead.Currency, storeItemType == Type.Bike ? delay : 0);
            if (showRewardEffect) ShowRewardEffect(instead.Amount, isReplacementReward: true, instead.Currency);
        }
        else if (Settle() is { } reward)
        {
            reward.Grant(equip, delay);
            if (showRewardEffect) reward.ShowRewardEffect(reward.amount, isReplacementReward: false, reward.currency);
        }
    }

    /// <summary>Tells whoever shows rewards to the player.</summary>
    public void ShowRewardEffect(int currencyAmount, bool isReplacementReward, Currency givenCurrency)
    {
        if (isReplacementReward || storeItemType is Type.Bike or Type.Character or Type.RandomItem or Type.Currency)
            _shown.Raise(new RewardNotice(this, currencyAmount, givenCurrency, isReplacementReward));
        else
            Log.Error("No effect for: " + storeItemType);
    }

    /// <summary>Settles all that chance decides, so that what is shown is what will be granted.</summary>
    public RewardData GetDataCopyIfNecessary()
    {
        if (Settle() is { } reward) return reward;
        var (price, priceCurrency) = PriceOfItem();
        return this with { storeItemType = Type.Currency, currency = priceCurrency, amount = price, amountMax = price };
    }

    public string GetRewardPreviewContainerName() => storeItemType switch
    {
        Type.Bike => BikeName,
        Type.BikeItem => Paint.DisplayName + " paintjob",
        Type.Character => GetSingleItemData()!.ItemName,
        Type.Currency => $"{amount} {currency}",
        Type.BikeUpgrade => $"Bike upgraded to level {amount}",
        Type.RandomItem => "A random item",
        Type.Box => $"{boxRarity} box",
        _ => throw new NotImplementedException(),
    };

    public string GetRewardName() => storeItemType switch
    {
        Type.Bike => BikeName,
        Type.BikeItem => Paint.DisplayName,
        Type.Character => GetSingleItemData()!.ItemName,
        Type.Currency => $"{amount} {currency}!",
        Type.Box => $"{boxRarity} box",
        _ => throw new NotImplementedException("GetRewardName type not supported for: " + storeItemType),
    };

    /// <summary>Null for what is worn or painted: that has no picture but its own. All boxes show the plainest.</summary>
    public Sprite? GetRewardIcon() => storeItemType switch
    {
        Type.Bike or Type.BikeUpgrade => BikeDataManager.Instance.GetBikeDataForBike(bike).BikeSprite,
        Type.Currency => GameData.Instance?.CurrencySprites.GetCurrencySprite(amount, currency),
        Type.Box => BoxCeremonyManager.GetBoxSpritePerRarity(BoxRarity.Rare),
        _ => null,
    };

    /// <summary>The item to wear, if it is one.</summary>
    public SingleItemData? GetSingleItemData() => storeItemType == Type.Character ? ItemDataManager.Instance.GetItemDataWithIdForSlot(id, equipSlot) : null;

    string BikeName => BikeDataManager.Instance.GetBikeDataForBike(bike).Name;

    SingleBikeItemData Paint => ItemDataManager.Instance.GetBikeItemDataWithIdForSlot(id, ItemEquipmentSlotBike.Skin);

    /// <summary>Null when there is no item left to draw.</summary>
    RewardData? Settle()
    {
        switch (storeItemType)
        {
            case Type.Currency:
                var drawn = Chance.Range(amount, amountMax);
                return this with { amount = drawn, amountMax = drawn };
            case Type.RandomItem:
                return ItemDataManager.Instance.GetRandonUnOwnedItemWithRarity(rarity) is { } item
                    ? this with { storeItemType = Type.Character, id = item.ItemId, equipSlot = item.EquipmentSlot }
                    : null;
            default:
                return this;
        }
    }

    /// <summary>The money for what the player has already; null for what is new.</summary>
    (int Amount, Currency Currency)? Replacement()
    {
        switch (storeItemType)
        {
            case Type.Bike when BikeDataManager.Instance.IsBikeOpen(bike):
                return (Math.Min(BikeDataManager.Instance.GetBikeDataForBike(bike).Price, MostGemsForOwnedBike), Currency.Gems);
            case Type.Character when ItemDataManager.Instance.DoesPlayerOwnTheItem(id, equipSlot):
                // Items that are never sold have no price, and must not cost anything here.
                var item = GetSingleItemData()!;
                return (Math.Clamp(item.GetPrice(), 0, MostForOwnedItem), item.GetCurrency());
            case Type.RandomItem when ItemDataManager.Instance.GetRandonUnOwnedItemWithRarity(rarity) is null:
                return PriceOfItem();
            default:
                return null;
        }
    }

    (int Amount, Currency Currency) PriceOfItem()
    {
        var (price, priceCurrency) = ItemDataManager.GetPriceForRarity(rarity);
        return (Math.Min(price, MostForOwnedItem), priceCurrency);
    }

    void Grant(bool equip, float delay)
    {
        switch (storeItemType)
        {
            case Type.Bike:
                BikeDataManager.Instance.UnlockBike(bike);
                if (equip) BikeDataManager.Instance.SetCurrentBike(bike);
                break;
            case Type.BikeItem:
                ItemDataManager.Instance.OnItemAddedToInventory(id);
                if (equip) BikeDataManager.Instance.SetCurrentBike(Paint.Bike);
                break;
            case Type.Character:
                ItemDataManager.Instance.OnItemAddedToInventory(id, equipSlot);
                break;
            case Type.Currency:
                LocalDataManager.Instance.ModifyCurrency(amount, currency, delay);
                break;
            case Type.BikeUpgrade:
                BikeDataManager.Instance.UpgradeBikeUntilLevel(bike, amount);
                break;
        }
    }
}
