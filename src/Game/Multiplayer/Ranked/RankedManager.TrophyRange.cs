namespace Brackenride;

// Opponents are found among riders with about as many trophies.
public sealed partial class RankedManager
{
    /// <summary>Drives that are kept of each level: few riders are at the top, and beginners meet the same levels most often.</summary>
    public static int NumberOfDrivesPerLevelPerNormalRange = 1, NumberOfDrivesPerLevelPerFinalRange = 3;

    static readonly TrophyRange[] _ranges = Enum.GetValues<TrophyRange>();

    /// <summary>The race service keeps each one's drives under its name.</summary>
    public enum TrophyRange { _0_1000, _1000_2000, _2000_3000, _3000_4000, _4000_ }

    public static TrophyRange GetRange(int trophies) => (TrophyRange)Math.Clamp(trophies / 1000, 0, _ranges.Length - 1);

    public static string GetRangeName(TrophyRange range) => range.ToString();

    public static string GetRangeName(int trophies) => GetRangeName(GetRange(trophies));

    public static TrophyRange GetPreviousRange(TrophyRange range) => (TrophyRange)Math.Clamp((int)range - 1, 0, (int)TrophyRange._3000_4000);

    public static int GetNumberOfDrivesPerLevelInRange(TrophyRange range) =>
        range is TrophyRange._0_1000 or TrophyRange._4000_ ? NumberOfDrivesPerLevelPerFinalRange : NumberOfDrivesPerLevelPerNormalRange;
}
