namespace Brackenride;

/// <summary>The generation of the service that says what brought a player to the game.</summary>
public enum AdjustVersion { Adjust_v4, Adjust_v5 }
