namespace Brackenride;

/// <summary>From which level on each bike can be tried out.</summary>
/// <param name="TestDriveUnlockedAt">By the bike's number.</param>
public sealed record BikeTestDriveUnlockAtLevel(IReadOnlyList<BikeTestDriveUnlockAtLevel.BikeTestDriveLevel> TestDriveUnlockedAt)
{
    /// <param name="UnlockAtLevel">-1 means never.</param>
    public sealed record BikeTestDriveLevel(Bike BikeType, int UnlockAtLevel);

    public int GetBikeTestDriveLevel(Bike bike) => TestDriveUnlockedAt[(int)bike].UnlockAtLevel;

    /// <summary>Draws one of the bikes that can be tried out by now, out of those that came last.</summary>
    public Bike GetHighestAvailableTestDrives(int top = 4)
    {
        var progress = LevelDataManager.Instance.GetHighestOpenLevelNumber();
        var latest = TestDriveUnlockedAt.Where(drive => drive.UnlockAtLevel >= 0 && drive.UnlockAtLevel < progress)
            .OrderBy(static drive => drive.UnlockAtLevel).TakeLast(top).ToArray();
        return latest.Length > 0 ? latest.GetRandomElement()!.BikeType : Bike.Trial;
    }
}
