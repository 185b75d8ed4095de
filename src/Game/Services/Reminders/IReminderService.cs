namespace Brackenride;

/// <summary>Brings a message to the player while the game is not running.</summary>
public interface IReminderService
{
    void Schedule(Reminder reminder);

    /// <summary>Takes back what has yet to come.</summary>
    void CancelScheduled();

    /// <summary>Takes away what the player has already been shown.</summary>
    void CancelDisplayed();
}
