/*
 * Checks the pictures that GameData hands out for countries and amounts of money, and that the
 * first registry stays the instance.
 */
namespace Brackenride.Tests;

public sealed class GameDataTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly GameData _data = new SceneObject("Game data").AddComponent<GameData>();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Upper case finds the same flag, and an unknown or missing country gets the racing flag
    /// instead of null.
    /// </summary>
    [Theory]
    [InlineData("FI", "fi")]
    [InlineData("se", "se")]
    [InlineData("atlantis", "racing")]
    [InlineData("", "racing")]
    [InlineData(null, "racing")]
    public void Every_rider_has_a_flag(string? country, string flag) => Assert.Equal(flag, _data.GetFlagSprite(country).Name);

    /// <summary>
    /// 100 and 1000 coins already belong to the larger heap. Tickets show the smallest coin heap
    /// even at 1000.
    /// </summary>
    [Theory]
    [InlineData(Currency.Coins, 99, "coins-few")]
    [InlineData(Currency.Coins, 100, "coins-some")]
    [InlineData(Currency.Coins, 1000, "coins-many")]
    [InlineData(Currency.Gems, 2, "gems-few")]
    [InlineData(Currency.Gems, 5, "gems-some")]
    [InlineData(Currency.Gems, 6, "gems-many")]
    [InlineData(Currency.Tickets, 1000, "coins-few")]
    public void The_more_money_the_larger_its_heap(Currency currency, int amount, string picture) =>
        Assert.Equal(picture, _data.CurrencySprites.GetCurrencySprite(amount, currency).Name);

    [Fact]
    public void A_second_registry_neither_replaces_the_first_nor_leaves()
    {
        var second = new SceneObject("Game data").AddComponent<GameData>();
        // A frame passes so that a pending removal of the second registry would have taken effect.
        _host.RunFrame();

        Assert.Same(_data, GameData.Instance);
        Assert.False(second.IsDestroyed);
    }
}
