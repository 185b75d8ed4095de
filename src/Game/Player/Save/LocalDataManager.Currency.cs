namespace Brackenride;

// Prices and rewards come in three currencies, but there is only one balance: all is converted into coins.
public sealed partial class LocalDataManager
{
    public const int CoinsPerGem = 100;
    public const int CoinsPerTicket = 200;

    static readonly Listeners<CurrencyChangeArgs> _currencyChanged = new();

    /// <summary>What displays of the balance need to follow a change.</summary>
    /// <param name="animDelay">Seconds that a display waits before it animates the change.</param>
    public readonly record struct CurrencyChangeArgs(Currency Currency, int delta, int newTotal, float animDelay);

    public static event Action<CurrencyChangeArgs> CurrencyChanged { add => _currencyChanged.Add(value); remove => _currencyChanged.Remove(value); }

    /// <param name="flashNoResource">The player hears and sees that he has too little.</param>
    public static bool CanAfford(Currency currency, int price, bool flashNoResource = false)
    {
        if (price <= 0) return true;
        if (currency == Currency.None) throw new NotImplementedException("Currency.None is not a currency :-) Check your enum!");
        if (InCoins(currency) is not { } value) throw new NotImplementedException();
        if (Instance.Coins >= (long)price * value) return true;
        if (flashNoResource)
        {
            SoundController.Instance?.PlayUiSound(UiSound.Denied);
            // All money is counted in coins.
            MainMenuUI.Instance?.NotEnoughResourceFlash(Currency.Coins);
        }
        return false;
    }

    /// <summary>The balance may go below zero: whoever spends asks <see cref="CanAfford"/> first.</summary>
    public void ModifyCurrency(int delta, Currency currency, float animDelay = 0)
    {
        if (InCoins(currency) is not { } value)
        {
            Log.Error("Unsupported currency in ModifyCurrency: " + currency);
            return;
        }
        var before = Coins;
        var after = Bounded(before + (long)delta * value);
        SetBalance(after, after - before, animDelay);
        if (currency == Currency.Coins) TrackingControl.instance?.SendUserCoin(Coins);
    }

    /// <summary>Turns tickets of earlier versions of the game into coins.</summary>
    public void ExchangeTicketsToCoins()
    {
        if (TournamentTickets <= 0) return;
        ModifyCurrency(TournamentTickets * CoinsPerTicket, Currency.Coins);
        TournamentTickets = 0;
    }

    public void SetCurrency(int amount, Currency currency)
    {
        if (InCoins(currency) is not { } value) return;
        var coins = Bounded((long)amount * value);
        SetBalance(coins, coins, 0);
    }

    static int? InCoins(Currency currency) => currency switch
    {
        Currency.Coins => 1,
        Currency.Gems => CoinsPerGem,
        Currency.Tickets => CoinsPerTicket,
        _ => null,
    };

    /// <summary>A purse that is full stays full.</summary>
    static int Bounded(long coins) => (int)Math.Clamp(coins, int.MinValue, int.MaxValue);

    void SetBalance(int coins, int delta, float animDelay)
    {
        Coins = coins;
        _currencyChanged.Raise(new CurrencyChangeArgs(Currency.Coins, delta, coins, animDelay));
    }
}
