namespace Brackenride;

/// <summary>What a recipe can put beside the track.</summary>
public enum PropKind { Bales, Tyres, Boulder, Fir, Tree, House, Lighthouse }
