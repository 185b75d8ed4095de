namespace Brackenride;

/// <summary>Why the player has left the game for a moment. Whoever comes back from one of these isn't met with an ad.</summary>
public enum EOAAction { NONE = 0, RATE = 1, ATT = 3, NOTIFICATION = 4 }
