namespace Brackenride;

/// <summary>What brought the player to the game, as far as it is known.</summary>
public sealed record AdjustAttribution(string? Network, string? Campaign = null, string? Creative = null, double? CostAmount = null)
{
    public string? TrackerToken { get; init; }
    public string? TrackerName { get; init; }
    public string? Adgroup { get; init; }
    public string? ClickLabel { get; init; }
    public string? CostType { get; init; }
    public string? CostCurrency { get; init; }
    public string? FbInstallReferrer { get; init; }
}
