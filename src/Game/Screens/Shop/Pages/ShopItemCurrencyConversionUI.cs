/*
 * Shows one exchange and passes a choice on to whoever filled the card, without paying or checking
 * anything itself. Init has to come first, since it sets the callback; a press on the button and a
 * click on the card both end there.
 */
namespace Brackenride;

/// <summary>The card of one exchange: what one gets, and a button with the price.</summary>
public sealed class ShopItemCurrencyConversionUI : Component, IPointerClickHandler
{
    internal Text titleLabel = null!;
    internal GenericButton buyButton = null!;

    Action? onClick;

    public void Init((int Price, int Yield) pair, CurrencyExchange.Type type, Action callback)
    {
        // The type settles both sides: gems buy coins, and otherwise coins buy tickets.
        var isForCoins = type == CurrencyExchange.Type.GemToCoin;
        onClick = callback;
        titleLabel.Value = Helpers.GetGainString(isForCoins ? Currency.Coins : Currency.Tickets, pair.Yield);
        buyButton.SetPrice(isForCoins ? Currency.Gems : Currency.Coins, pair.Price);
    }

    public void OnBuy()
    {
        Log.Info("[ShopItemCurrencyConversionUI] OnBuy");
        onClick?.Invoke();
    }

    void IPointerClickHandler.OnPointerClick(PointerEvent pointer)
    {
        Log.Info("OnPointerClick");
        onClick?.Invoke();
    }

    protected override void OnCreate() => buyButton.AddListener(OnBuy);
}
