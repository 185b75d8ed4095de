namespace Brackenride;

// What the rider's tricks have brought so far.
public sealed partial class InGameUI_On
{
    /// <summary>Two: while one celebrates, the next tricks go to the other.</summary>
    public TrickNotificationUI[] trickNotificationUI = [];

    int _notificationIndex;
    TrickController? _tricks;

    /// <summary>One line of the tricks of a ride.</summary>
    public sealed class TrickPointData
    {
        /// <summary>Flips, or whole metres on one wheel.</summary>
        public int count;

        /// <summary>Experience, before the time of the ride is taken into account.</summary>
        public int points;
    }

    /// <summary>By <see cref="TrickTypesInUI"/>.</summary>
    List<TrickPointData> TrickPointsGainedThisGame { get; set; } = [new(), new(), new()];

    TrickNotificationUI CurrentNotification => trickNotificationUI[_notificationIndex];

    public void AddToTrickPointsThisGame(List<int> points, List<int> counts)
    {
        for (var i = 0; i < points.Count; i++)
        {
            TrickPointsGainedThisGame[i].points += points[i];
            TrickPointsGainedThisGame[i].count += counts[i];
        }
    }

    /// <summary>All tricks of the ride, those that are still in the air included, and the factor that its time gives them.</summary>
    public (List<TrickPointData>, float) GetGainedPointsDuringGame()
    {
        AddToTrickPointsThisGame(CurrentNotification.GetCurrentTrickPoints(), CurrentNotification.GetCurrentTrickCount());
        return (TrickPointsGainedThisGame, TrickNotificationUI.GetTimeModifier());
    }

    public void ResetGamePoints() => TrickPointsGainedThisGame = [new(), new(), new()];

    public void ResetTricksNotifs()
    {
        foreach (var notification in trickNotificationUI) notification.OnCelebrationFinished();
    }

    void ListenToTricks()
    {
        IgnoreTricks();
        _tricks = LevelController.Instance.PlayerBike?.TrickController;
        _tricks?.TrickDone += OnTrickDone;
        _tricks?.TrickEnded += OnTrickEnded;
    }

    void IgnoreTricks()
    {
        _tricks?.TrickDone -= OnTrickDone;
        _tricks?.TrickEnded -= OnTrickEnded;
        _tricks = null;
    }

    void OnGameFinished()
    {
        IgnoreTricks();
        // What was in the air at the goal has been counted there, and must not be counted again.
        if (LevelController.Instance.IsGoalReached) ResetTricksNotifs();
    }

    void OnTrickDone(float amount, TrickTypes type)
    {
        if (amount > 0) CurrentNotification.OnTrickAdded(amount, type);
    }

    void OnTrickEnded()
    {
        if (CurrentNotification.OnLanding()) _notificationIndex = 1 - _notificationIndex;
    }
}
