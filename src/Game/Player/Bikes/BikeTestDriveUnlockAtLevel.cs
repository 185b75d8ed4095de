namespace Brackenride;

/// <summary>From which level on each bike can be tried out.</summary>
/// <param name="TestDriveUnlockedAt">By the bike's number.</param>
public sealed record BikeTestDriveUnlockAtLevel(IReadOnlyList<BikeTestDriveUnlockAtLevel.BikeTestDriveLevel> TestDriveUnlockedAt)
{
    /// <param name="UnlockAtLevel">-1 means never.</param>
    public sealed record BikeTestDriveLevel(Bike BikeType, int UnlockAtLevel);

    public int GetBikeTestDriveLevel(Bike bike) => TestDriveUnlockedAt[(int)bike].UnlockAtLevel;
}
