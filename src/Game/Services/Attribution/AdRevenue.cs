namespace Brackenride;

/// <summary>What one ad has earned, and where it was shown.</summary>
public readonly record struct AdRevenue(string Source, double Amount, string Currency, string Network, string Unit, string Placement);
