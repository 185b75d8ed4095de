namespace Brackenride;

/// <summary>One bike as its designer describes it.</summary>
public sealed record BikeRecipe(Bike Type, string Name)
{
    /// <summary>As it is bought, from 1.0 for the low end of a bike's tuning to 2.0 for the high end.</summary>
    public required Tuning Base { get; init; }

    /// <summary>With all upgrades.</summary>
    public required Tuning Best { get; init; }

    public int Price { get; init; }

    public Currency Currency { get; init; } = Currency.Coins;

    /// <summary>Coins for the first upgrade; those that follow cost more and more.</summary>
    public required int FirstUpgrade { get; init; }

    /// <summary>The level from which the bike could be tried out; -1 means never. No page offers that yet.</summary>
    public int TestDriveFromLevel { get; init; } = -1;

    public EngineVoice Voice { get; init; }

    /// <summary>How much higher its engine speaks than others of its kind.</summary>
    public float Pitch { get; init; } = 1;

    /// <summary>The first is the paint that the bike comes with.</summary>
    public required SkinRecipe[] Skins { get; init; }

    public readonly record struct Tuning(float Acceleration, float Rotation, float TopSpeed, float Brakes);
}
