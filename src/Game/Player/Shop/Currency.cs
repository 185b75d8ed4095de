namespace Brackenride;

/// <summary>What prices and rewards are given in. All of it is paid from and into one balance of coins.</summary>
public enum Currency { None, Coins, Gems, Tickets }
