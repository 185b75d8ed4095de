namespace Brackenride;

// The goal, what a finish wins, and the road that every result takes.
public sealed partial class LevelController
{
    /// <summary>What a single-player finish wins is paid and kept; races, practice and the test mode have rules of their own.</summary>
    bool CountsForProgress =>
        !DEBUG_TESTAUSTILA && GameType == GameType.SinglePlayer && !IsTournamentPractise && LevelDataManager.Instance?.DoesLevelExist(LevelID) == true;

    /// <summary>The living bike has ridden into the goal.</summary>
    public void SetGoalReached()
    {
        if (GameState != GameState.Running) return;

        IsGoalReached = true;
        var result = ResultAtGoal();
        // Whatever fails while the finish is paid, the run is over: a second pass through the goal would pay again.
        try
        {
            if (CountsForProgress) RewardFinish();
            if (IsVersusLevel) LevelExperienceManager.Instance?.VersusLevelFinished(result == GameResult.Victory);
        }
        finally { SetGameOver(result); }
    }

    /// <summary>Seconds for three stars and for two.</summary>
    internal (float Three, float Two) TargetTimes => MetaData is not { } level ? default
        : IsSecondRoundLevel ? (level.Missions.ThreeStarTime, level.Missions.TwoStarTime)
        : (level.TargetTimeFor3Stars, level.TargetTimeFor2Stars);

    /// <summary>1 to 3, by the race clock. Who gets there at all earns one.</summary>
    public int GetStarsGot()
    {
        var (three, two) = TargetTimes;
        return GameTime <= three ? 3 : GameTime <= two ? 2 : 1;
    }

    void RewardFinish()
    {
        var levels = LevelDataManager.Instance;
        var stars = GetStarsGot();
        var next = levels.GetNextMainLevelIDfromID(LevelID, LevelSelectFilter.NoFilter);
        var map = MainMenuUI.Instance?.LevelSelection;
        // A second round without its missions keeps no stars: each try would count as the first finish, which pays more and opens the next level on the map.
        var starsBefore = AreMissionsCompletedIfAny ? levels.GetStarsFromLevel(LevelID) : stars;
        if (stars > starsBefore) map?.HighLightGainedStarsOnNextOpen(next, revealLevel: starsBefore == 0);
        if (next >= 0 && AreMissionsCompletedIfAny)
        {
            PlayerPrefsHelper.LastLevelOpened = next;
            map?.SetSelectedIndex(next);
        }
        levels.GiveLevelRewardToPlayer_Steam(levels.GetIsBonusLevel(LevelID), starsBefore, stars);
        LevelExperienceManager.Instance?.LevelFinishedWithStars(stars);
    }

    GameResult ResultAtGoal()
    {
        var hasWon = GameType switch
        {
            GameType.FriendlyChallenge => FriendListManager.CurrentChallenge?.GetOpponentFinishTime > GameTime,
            GameType.SinglePlayer => AreMissionsCompletedIfAny,
            _ => Ghost is not { IsFinished: true } && AreMissionsCompletedIfAny,
        };
        return hasWon ? GameResult.Victory : GameResult.Defeat;
    }

    bool AreMissionsCompletedIfAny => !IsSecondRoundLevel || AreMissionsCompleted;

    void SetGameOver(GameResult result)
    {
        if (IsGoalReached) GameState = GameState.GameOver;
        // Whoever keeps the score may fail: the player sees how his race ended all the same.
        try { if (IsGoalReached) ReportRace(isWon: result == GameResult.Victory); }
        finally { End(result); }
    }

    void End(GameResult result)
    {
        GameResult = LatestGameResult = result;
        if (result == GameResult.Defeat) _falls = (LevelID, FallsInLevel + 1);
        try
        {
            _onGameFinished.Raise();
            ShowResult();
        }
        finally
        {
            // The pages compare the ride with what was saved before it, and must not cost the player his stars if one of them fails.
            SaveGameData();
        }
    }

    void ShowResult()
    {
        // A second round allows one life.
        if (IsGoalReached || IsSecondRoundLevel)
        {
            InGameUIController.Instance?.ShowResult();
            if (GameResult == GameResult.Victory && CountsForProgress) RateMePopupController.TryOpenRateMe();
            return;
        }
        StopDeathRoutine();
        _deathRoutine = StartRoutine(RespawnAfterDeath());
    }

    void SaveGameData()
    {
        if (GameResult != GameResult.Victory || !CountsForProgress) return;

        var levels = LevelDataManager.Instance;
        var stars = GetStarsGot();
        if (levels.GetStarsFromLevel(LevelID) < stars) levels.SetStarsFromLevel(LevelID, stars);
        if (levels.GetBestLevelTime(LevelID) <= GameTime) return;
        levels.SetNewBestLevelTime(LevelID, GameTime);
        WasNewRecord = true;
    }
}
