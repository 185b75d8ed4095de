namespace Brackenride;

/// <summary>How a plan would end. Times are seconds from now, infinite for what doesn't happen.</summary>
record struct RideForecast(float Cost, float Risk, bool Crashes, float TakeOffTime, float End);
