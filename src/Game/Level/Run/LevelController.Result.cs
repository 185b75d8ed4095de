namespace Brackenride;

// The goal, and the road that every result takes.
public sealed partial class LevelController
{
    /// <summary>The living bike has ridden into the goal.</summary>
    public void SetGoalReached()
    {
        if (GameState != GameState.Running) return;
        IsGoalReached = true;
        SetGameOver(ResultAtGoal());
    }

    /// <summary>1 to 3, by the race clock. Who gets there at all earns one.</summary>
    public int GetStarsGot()
    {
        var (three, two) = TargetTimes();
        return GameTime <= three ? 3 : GameTime <= two ? 2 : 1;
    }

    (float Three, float Two) TargetTimes()
    {
        if (MetaData is not { } metaData) return default;
        return IsSecondRoundLevel
            ? (metaData.Missions.ThreeStarTime, metaData.Missions.TwoStarTime)
            : (metaData.TargetTimeFor3Stars, metaData.TargetTimeFor2Stars);
    }

    GameResult ResultAtGoal() => IsSecondRoundLevel && !AreMissionsCompleted ? GameResult.Defeat : GameResult.Victory;

    void SetGameOver(GameResult result)
    {
        if (IsGoalReached) GameState = GameState.GameOver;
        GameResult = LatestGameResult = result;
        _onGameFinished.Raise();
        // A second round allows one life.
        if (!IsGoalReached && !IsSecondRoundLevel)
        {
            StopDeathRoutine();
            _deathRoutine = StartRoutine(RespawnAfterDeath());
        }
    }
}
