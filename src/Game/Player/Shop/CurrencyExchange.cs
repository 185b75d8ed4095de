/*
 * Holds the prices for two conversions, gems to coins and coins to tickets, and works out what
 * each yields. GetConversions pairs prices with yields, CanAfford asks ahead, and Purchase passes
 * on to the method that moves the balances in LocalDataManager. The yields listed and the yields
 * paid are calculated separately with the same rates, so a change to one formula has to be made in
 * both places.
 */
namespace Brackenride;

/// <summary>The conversions of one currency into another that the shop offers, and their rates.</summary>
public sealed record CurrencyExchange(IReadOnlyList<int> GemToCoinConversionsPrices, IReadOnlyList<int> CoinToTicketConversionsPrices)
{
    public enum Type { GemToCoin, CoinToTicket }

    public int GemToCoinConversionRate { get; init; } = LocalDataManager.CoinsPerGem;

    /// <summary>Coins for one ticket.</summary>
    public int CoinToTicketConversionRate { get; init; } = LocalDataManager.CoinsPerTicket;

    public IReadOnlyList<int> GetAllPricesForCoinExchange() => GemToCoinConversionsPrices;

    public List<int> GetAllPossibleYieldsFromCoinExchange() => [.. GemToCoinConversionsPrices.Select(gems => gems * GemToCoinConversionRate)];

    public IReadOnlyList<int> GetAllPricesForTicketExchange() => CoinToTicketConversionsPrices;

    /// <summary>
    /// Whole-number division drops the remainder: at a rate of 100, a price of 250 yields 2
    /// tickets.
    /// </summary>
    public List<int> GetAllPossibleYieldsFromTicketExchange() => [.. CoinToTicketConversionsPrices.Select(coins => coins / CoinToTicketConversionRate)];

    /// <summary>
    /// Zip pairs by position, which holds because the yields are made from the same list in the
    /// same order. An unknown type gives an empty list here, while CanAfford and Purchase throw.
    /// </summary>
    public List<(int Price, int Yield)> GetConversions(Type type) => type switch
    {
        Type.GemToCoin => [.. GetAllPricesForCoinExchange().Zip(GetAllPossibleYieldsFromCoinExchange())],
        Type.CoinToTicket => [.. GetAllPricesForTicketExchange().Zip(GetAllPossibleYieldsFromTicketExchange())],
        _ => [],
    };

    public bool CanAfford(Type type, int price) => type switch
    {
        Type.GemToCoin => LocalDataManager.CanAfford(Currency.Gems, price),
        Type.CoinToTicket => LocalDataManager.CanAfford(Currency.Coins, price),
        _ => throw new NotImplementedException(),
    };

    /// <summary>Answers whether the player had enough.</summary>
    public bool Purchase(Type type, int price) => type switch
    {
        Type.GemToCoin => BuyCoinsWithGems(price),
        Type.CoinToTicket => BuyTicketsWithCoins(price),
        _ => throw new NotImplementedException(),
    };

    /// <summary>Asks for gems of earlier versions of the game, which alone are still counted as such.</summary>
    public bool BuyCoinsWithGems(int gems)
    {
        var data = LocalDataManager.Instance;
        // Checked before anything moves, so a refusal leaves both balances as they were. Having
        // exactly the price is enough.
        if (data.Gems < gems) return false;
        Log.Info("[CurrencyExchange] BuyCoinsWithGems");
        data.ModifyCurrency(-gems, Currency.Gems);
        // At a rate of 100, 5 gems become 500 coins.
        data.ModifyCurrency(gems * GemToCoinConversionRate, Currency.Coins);
        return true;
    }

    public bool BuyTicketsWithCoins(int coins)
    {
        var data = LocalDataManager.Instance;
        if (data.Coins < coins) return false;
        Log.Info("[CurrencyExchange] BuyTicketsWithCoins");
        data.ModifyCurrency(-coins, Currency.Coins);
        data.ModifyCurrency(coins / CoinToTicketConversionRate, Currency.Tickets);
        return true;
    }

    /// <summary>Shows all conversions in the log, for whoever sets prices and rates.</summary>
    public void EDITOR_Test()
    {
        Log.Error($"{List(Type.GemToCoin)}________________________________----------------\n{List(Type.CoinToTicket)}");

        string List(Type type) => string.Concat(GetConversions(type).Select(static c => $"{c.Price} -> {c.Yield}\n"));
    }
}
