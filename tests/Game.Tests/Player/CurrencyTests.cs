/*
 * Checks that gems and tickets are turned into coins wherever they are paid in or compared, since
 * coins are the one balance. Each test has its own LocalDataManager and records the changes it
 * announces. Limits are tested too: negative balances, sums beyond an int and no currency at all.
 */
namespace Brackenride.Tests;

public sealed class CurrencyTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<LocalDataManager.CurrencyChangeArgs> _changes = [];
    readonly LocalDataManager _data;

    public CurrencyTests()
    {
        _data = new SceneObject("data").AddComponent<LocalDataManager>();
        LocalDataManager.CurrencyChanged += _changes.Add;
    }

    public void Dispose()
    {
        // The event is static and would keep this list alive after the test. A new delegate for
        // the same list and method equals the old one, so this removes it.
        LocalDataManager.CurrencyChanged -= _changes.Add;
        _host.Dispose();
    }

    [Theory]
    [InlineData(Currency.Coins, -30, -30)]
    [InlineData(Currency.Gems, 5, 500)]
    [InlineData(Currency.Tickets, 1, 200)]
    public void Every_currency_is_paid_into_the_one_balance_of_coins(Currency currency, int amount, int coins)
    {
        _data.ModifyCurrency(amount, currency, 0.5f);

        Assert.Equal(coins, _data.Coins);
        // Sum and balance are the same number because the purse was empty.
        Assert.Equal([new(Currency.Coins, coins, coins, 0.5f)], _changes);
    }

    /// <summary>
    /// 42,949,673 gems are 4,294,967,300 coins. In 32 bits that would wrap round to 4, which 300
    /// coins could pay.
    /// </summary>
    [Theory]
    [InlineData(299, Currency.Gems, 3, false)]
    [InlineData(300, Currency.Gems, 3, true)]
    [InlineData(300, Currency.Tickets, 2, false)]
    [InlineData(-10, Currency.Coins, 0, true)]
    // So dear that its price in coins doesn't fit into a balance.
    [InlineData(300, Currency.Gems, 42_949_673, false)]
    public void Prices_are_compared_in_coins(int balance, Currency currency, int price, bool canAfford)
    {
        _data.ModifyCurrency(balance, Currency.Coins);
        Assert.Equal(canAfford, LocalDataManager.CanAfford(currency, price));
    }

    [Fact]
    public void A_full_purse_stays_full()
    {
        _data.SetCurrency(int.MaxValue, Currency.Coins);
        // These gems are worth 3 billion coins, more than an int holds, so the sum has to stop at
        // the maximum instead of turning negative.
        _data.ModifyCurrency(30_000_000, Currency.Gems);

        Assert.Equal(int.MaxValue, _data.Coins);
    }

    [Fact]
    public void No_currency_at_all_changes_nothing_and_is_logged()
    {
        using var log = new LogRecorder();
        _data.ModifyCurrency(5, Currency.None);
        Assert.True(log.Has("Unsupported currency in ModifyCurrency: None"));
        Assert.Empty(_changes);
        Assert.Throws<NotImplementedException>(() => LocalDataManager.CanAfford(Currency.None, 1));
    }
}
