namespace Brackenride;

/// <summary>What the network says that a watched ad is worth. The game has its own opinion.</summary>
public sealed record AdReward(string Type, double Amount);
