/*
 * Fills two sets of cards with the conversions that the exchange offers, and turns a choice into a
 * purchase. A chosen card calls OnClick, which checks the balance and opens a dialog; only the
 * dialog's right button makes the purchase.
 */
namespace Brackenride;

/// <summary>Exchanges of one kind of money for another.</summary>
public sealed class ShopPageCurrencyUI : ShopPageUI
{
    internal ShopItemCurrencyConversionUI[] coinConversionItems = [], ticketConversionItems = [];
    internal CurrencyExchange currencyExchangeSO = null!;
    internal Sprite? coinConversionIcon, ticketConversionIcon;

    public override void OnOpen()
    {
        base.OnOpen();
        // Needs at least one coin card, as an empty array would throw here.
        coinConversionItems[0].buyButton.Select();
    }

    /// <summary>Pays and gives what was asked for, or nothing at all.</summary>
    public void OnClick((int Price, int Yield) pair, CurrencyExchange.Type type)
    {
        // Too little money ends it without a dialog.
        if (!currencyExchangeSO.CanAfford(type, pair.Price)) return;
        var isForCoins = type == CurrencyExchange.Type.GemToCoin;
        var description = isForCoins ? $"Buy {pair.Yield} coins?" : $"Buy {pair.Yield} {(pair.Yield > 1 ? "tickets" : "ticket")}?";
        new Confirmable.Builder().SetTitleAndDescr(isForCoins ? "Convert Gems" : "Convert Coins", description)
            .SetImage(isForCoins ? coinConversionIcon : ticketConversionIcon)
            .SetRightButton(new(pair.Price, isForCoins ? Currency.Gems : Currency.Coins)).SetRightCallback(() => currencyExchangeSO.Purchase(type, pair.Price))
            .BuildAndOpen();
    }

    protected override IEnumerator<Wait?> Init()
    {
        // This method is no iterator, so the cards are filled as soon as it is called, before the
        // base routine takes its first step.
        Fill(coinConversionItems, CurrencyExchange.Type.GemToCoin);
        Fill(ticketConversionItems, CurrencyExchange.Type.CoinToTicket);
        return base.Init();
    }

    void Fill(ShopItemCurrencyConversionUI[] cards, CurrencyExchange.Type type)
    {
        // Zip stops at the shorter side: with four cards and three conversions, the fourth card is
        // never filled.
        foreach (var (card, pair) in cards.Zip(currencyExchangeSO.GetConversions(type))) card.Init(pair, type, () => OnClick(pair, type));
    }
}
