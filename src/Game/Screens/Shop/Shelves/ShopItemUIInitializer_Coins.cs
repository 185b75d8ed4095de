/*
 * Fills a coin card's amount, price and picture from its exchange offer; other data is logged and
 * leaves the card as it was.
 */
namespace Brackenride;

/// <summary>Shows how much money there is to be had, and a heap of it.</summary>
public sealed class ShopItemUIInitializer_Coins : ShopItemUIInitializer
{
    internal Text titleLabel = null!, priceLabel = null!;
    internal Image illustration = null!;

    public override void Init(ShopItemData data)
    {
        if (data is not CurrencyExchangeShopItemData { CurrencyExchangItem: var offer })
        {
            Log.Error("ShopItemUIInitializer_Coins: Data is not of type CurrencyExchangItemData!");
            return;
        }
        offer.GetRewardCurrencyAndAmount(out _, out var amount);
        (titleLabel.Value, priceLabel.Value, illustration.Sprite) = (Helpers.FormatAmount(amount), offer.GetPrice(out _, out _), offer.Illustration);
    }
}
