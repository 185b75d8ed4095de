namespace Brackenride;

/// <summary>The colours in which exhausts spit fire.</summary>
public enum ExhaustFlames { Orange, Blue, Green, Violet, Rose }
