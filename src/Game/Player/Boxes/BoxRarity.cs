namespace Brackenride;

/// <summary>How good a reward box is.</summary>
public enum BoxRarity { Rare, Epic, Legendary }
