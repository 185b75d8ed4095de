namespace Brackenride;

/// <summary>Brings messages to the player while the game is not running.</summary>
public interface IReminderService
{
    /// <summary>They take the place of those that have yet to come.</summary>
    void Schedule(IReadOnlyList<Reminder> reminders);

    /// <summary>Takes away what the player has already been shown.</summary>
    void CancelDisplayed();
}
