namespace Brackenride;

/// <summary>One bike as the garage knows it.</summary>
public sealed record BikeDataSO
{
    public required Bike BikeType { get; init; }

    public int id => (int)BikeType;

    public required string Name { get; init; }

    public Currency CurrencyUsedToUnlock { get; init; } = Currency.Coins;

    public int Price { get; init; }

    /// <summary>Indexed by <see cref="BikeStats"/>, as are the next: the bike as it is bought.</summary>
    public required float[] BaseStats { get; init; }

    /// <summary>The bike with all upgrades.</summary>
    public required float[] MaxStats { get; init; }

    public required Template BikePrefab { get; init; }

    /// <summary>In the paint in which it is bought.</summary>
    public Sprite BikeSprite => Pictures.Of(Bikes.StandardLook(BikeType));

    public required BikeUpgrades BikeUpgrades { get; init; }

    public int GetCoinPrice() => CurrencyUsedToUnlock == Currency.Gems ? Price * LocalDataManager.CoinsPerGem : Price;
}
