namespace Brackenride;

/// <summary>What a button means to the player, from which its look and its key follow.</summary>
public enum GenericButtonType { Default = 0, Negative = 1, Neutral = 2, Currency = 3, Highlight = 4, HighlightAnimated = 5 }
