/*
 * Offers one exchange and asks before it is made. Init keeps the offer and lets an initializer on
 * the same object, if there is one, fill in the looks. OnClick reads reward and price from the
 * offer and opens a dialog.
 */
namespace Brackenride;

/// <summary>Money for other money.</summary>
public sealed class ShopItemUI_CurrencyExchange : ShopItemUI
{
    internal CurrencyExchangItemSO? currencyExchangeData { get; private set; }

    public override void Init(ShopItemData data)
    {
        if (Expect<CurrencyExchangeShopItemData>(data, "CurrencyExchangeShopItemUI: Data is not of type CurrencyExchangeShopItemData!") is not { } card) return;
        currencyExchangeData = card.CurrencyExchangItem;
        GetComponent<ShopItemUIInitializer>()?.Init(data);
    }

    public override void OnClick()
    {
        // Without an offer, as after data of the wrong kind, a click does nothing.
        if (currencyExchangeData is not { } offer) return;
        offer.GetRewardCurrencyAndAmount(out var currency, out var amount);
        offer.GetPrice(out var paidIn, out var price);
        // GiveRewards is only handed over here, and runs when the player confirms.
        new Confirmable.Builder().SetTitleAndDescr("Buy?", $"Do you want to buy {Helpers.FormatAmount(amount)} {currency}?").SetImage(offer.Illustration)
            .SetPrice(price, paidIn).SetRightButton(new(price, paidIn)).SetRightCallback(offer.GiveRewards)
            .BuildAndOpen();
    }
}
