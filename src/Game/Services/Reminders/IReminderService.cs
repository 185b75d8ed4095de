namespace Brackenride;

/// <summary>Brings messages to the player while the game is not running.</summary>
public interface IReminderService
{
    /// <summary>They come beside those that were set before.</summary>
    void Schedule(IReadOnlyList<Reminder> reminders);

    /// <summary>Takes back all that have yet to come.</summary>
    void CancelScheduled();

    /// <summary>Takes away what the player has already been shown.</summary>
    void CancelDisplayed();
}
