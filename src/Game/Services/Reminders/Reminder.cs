namespace Brackenride;

/// <summary>A message that is due at a moment of the player's own time.</summary>
public sealed record Reminder(string Title, string Text, DateTime Due);
