namespace Brackenride;

/// <summary>Pictures of money: the more it is, the larger the heap.</summary>
public static class CurrencySpriteProvider
{
    public static Sprite GetCurrencySprite(int amount, Currency currency) => Icons.Get((currency, amount) switch
    {
        (Currency.Gems, < 3) => "gems-few",
        (Currency.Gems, < 6) => "gems-some",
        (Currency.Gems, _) => "gems-many",
        (Currency.Coins, >= 1000) => "coins-many",
        (Currency.Coins, >= 100) => "coins-some",
        _ => "coins-few",
    });
}
