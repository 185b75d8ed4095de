/*
 * Chooses one of three pictures per currency by fixed thresholds. Gem pictures are fetched with
 * the provider; coin pictures wait for their first read and are then kept, unless one is set.
 */
namespace Brackenride;

public sealed partial class GameData
{
    /// <summary>Pictures of money: the more it is, the larger the heap.</summary>
    public sealed class CurrencySpriteProvider
    {
        public Sprite smallGemStack = Icons.Get("gems-few"), mediumGemStack = Icons.Get("gems-some"), bigGemStack = Icons.Get("gems-many");

        // Photographed when they are first wanted.
        public Sprite smallCoinStack { get => field ??= Pictures.FewCoins; set; }

        public Sprite mediumCoinStack { get => field ??= Pictures.SomeCoins; set; }

        public Sprite bigCoinStack { get => field ??= Pictures.ManyCoins; set; }

        /// <summary>
        /// The first fitting arm wins, so order matters: 5 gems give the medium stack, 6 the big
        /// one; 999 coins give the medium one, 1000 the big one.
        /// </summary>
        public Sprite GetCurrencySprite(int amount, Currency currency) => (currency, amount) switch
        {
            (Currency.Gems, < 3) => smallGemStack,
            (Currency.Gems, < 6) => mediumGemStack,
            (Currency.Gems, _) => bigGemStack,
            (Currency.Coins, >= 1000) => bigCoinStack,
            (Currency.Coins, >= 100) => mediumCoinStack,
            _ => smallCoinStack,
        };
    }
}
