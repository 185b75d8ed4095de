namespace Brackenride;

/// <summary>One level of a bike's upgrades.</summary>
/// <param name="CointPrice">Coins that lead from this level to the next.</param>
/// <param name="UnlockedSkinID">The skin that comes with this level, or -1.</param>
public sealed record BikeUpgrade(int CointPrice, int UnlockedSkinID = -1);
