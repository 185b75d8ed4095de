namespace Brackenride;

// The goal, and the road that every result takes.
public sealed partial class LevelController
{
    /// <summary>The living bike has ridden into the goal.</summary>
    public void SetGoalReached()
    {
        if (GameState != GameState.Running) return;
        IsGoalReached = true;
        SetGameOver(!IsSecondRoundLevel || AreMissionsCompleted ? GameResult.Victory : GameResult.Defeat);
    }

    void SetGameOver(GameResult result)
    {
        if (IsGoalReached) GameState = GameState.GameOver;
        GameResult = LatestGameResult = result;
        _onGameFinished.Raise();
    }
}
