/*
 * An offer of coins or tickets for gems, which names its own card and data for the shelf. The
 * price is what the player pays, and rewardData is what he gets.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>Money that is sold for gems.</summary>
public sealed record CurrencyExchangItemSO(CurrencyExchangItemSO.Type type, int price, RewardData rewardData) : IShopItem
{
    public enum Type { GemToCoin, GemToTicket }

    public Sprite? Illustration => rewardData.GetRewardIcon();

    public bool IsInSeason() => false;

    public Func<RectTransform, ShopItemUI> GetPrefab() => ShopCards.Money;

    public ShopItemData GetItemData() => new CurrencyExchangeShopItemData(this);

    public string GetPrice(out Currency currency, out int amount)
    {
        // Both kinds cost gems; a number outside the enum throws instead of being priced in gems
        // too.
        if (!Enum.IsDefined(type)) throw new NotImplementedException();
        (currency, amount) = (Currency.Gems, price);
        return price.ToString(CultureInfo.InvariantCulture);
    }

    public void GetRewardCurrencyAndAmount(out Currency currency, out int amount) => (currency, amount) = (rewardData.currency, rewardData.amount);

    /// <summary>
    /// Only hands out the reward: no gems are taken in here.
    /// </summary>
    public void GiveRewards() => rewardData.GetReward(equip: true, showRewardEffect: false, giveReplacementReward: false);
}
