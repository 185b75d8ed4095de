namespace Brackenride;

/// <summary>Heights of a piece's deck and of the ground below it, and the most that they are apart.</summary>
readonly record struct TrackMeasures(float Lowest, float Highest, float Ground, float LongestLeg);
