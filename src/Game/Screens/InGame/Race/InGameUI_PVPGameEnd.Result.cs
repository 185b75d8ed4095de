namespace Brackenride;

// The level's run has settled the race already. The page shows it, and takes both times on to the versus page.
public sealed partial class InGameUI_PVPGameEnd : ICancelHandler
{
    const string DidNotFinish = "DNF";
    const int SmallUnit = 75;

    /// <summary>Seconds until a tournament goes on by itself.</summary>
    public float timeToMoveOn = 5;

    GameResult result;
    float playerFinishedTime, moveOnTimeLeft;
    bool forceContinueAdterMoveOnTime;

    /// <summary>The opponent still rides.</summary>
    bool shouldCheckOpponentTime;

    string opponentTimeString = DidNotFinish, playerTimeString = "";

    static LevelController Run => LevelController.Instance;

    /// <summary>Friends have agreed on a time when the challenge was sent.</summary>
    static float? ChallengeTime => Run.IsFriendlyChallenge ? FriendListManager.CurrentChallenge?.GetOpponentFinishTime : null;

    static bool HasOpponentFinished => Run.Opponent is { IsFinished: true };

    public override void Init(InGameUIController owner)
    {
        base.Init(owner);
        continueButton.AddListener(OnContinuePressed);
    }

    public override void Enter()
    {
        result = Run.GameResult;
        var hasWon = result == GameResult.Victory;
        (gameResultText.Value, gameResultText.Color) = hasWon ? ("Victory", Palette.Gold) : ("Defeat", Palette.Cream);
        Light.SetActive(hasWon);
        Confetti.SetActive(hasWon);
        SetTimes();
        gameTimeText.Value = "Time: " + Helpers.FormatRaceTime(playerFinishedTime);
        // The coins for it are on the player's account already.
        LevelUp.Value = LevelExperienceManager.Instance is { } experience && experience.currentLevel > experience.LevelAtStartOfLevel ? $"Level {experience.currentLevel} reached!" : "";
        forceContinueAdterMoveOnTime = Run.IsTournament;
        moveOnTimeLeft = timeToMoveOn;
        autoContinueText.SceneObject.SetActive(forceContinueAdterMoveOnTime);
        SceneObject.SetActive(true);
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
        if (hasWon) SoundController.Instance?.PlayRecieveRewardSound();
        Run.PlayerBike?.GetComponentInChildren<RiderRig>()?.Feel(hasWon ? RaceMood.Won : RaceMood.Lost);
    }

    public override void Exit() => SceneObject.SetActive(false);

    /// <summary>There is only one way on.</summary>
    public bool OnCancel()
    {
        continueButton.Click();
        return true;
    }

    protected override void OnUpdate()
    {
        if (shouldCheckOpponentTime) FollowOpponent();
        if (!forceContinueAdterMoveOnTime) return;
        if (moveOnTimeLeft < 0)
        {
            moveOnTimeLeft = timeToMoveOn;
            OnContinuePressed();
            return;
        }
        moveOnTimeLeft -= Time.RealDelta;
        autoContinueText.Value = $"Auto continue in: {Math.Max(0, (int)moveOnTimeLeft)}{Helpers.GetStringInSmallerSizeByPercent(SmallUnit, "s")}";
    }

    static string Tell(float seconds) => Helpers.FormatRaceTime(seconds) + "s";

    void SetTimes()
    {
        playerNameHolder.SetNameAndFlag(LocalProfileProvider.GetSimple());
        opponentNameHolder.SetNameAndFlag(Run.VersusOpponentData?.Profile);
        playerNameHolder.SetTrophies(Run.IsRanked ? LocalDataManager.Instance.Trophies : -1);
        opponentNameHolder.SetTrophies(Run.IsRanked ? Run.VersusOpponentData?.Trophies ?? -1 : -1);
        playerFinishedTime = Run.GameTime;
        // Whoever has lost to a time that was agreed on may see his friend still ride, but has seen enough.
        var isDecided = HasOpponentFinished || result != GameResult.Victory;
        var opponentTime = isDecided ? ChallengeTime ?? Run.Opponent?.FinishTime ?? playerFinishedTime : playerFinishedTime + 1;
        shouldCheckOpponentTime = playerFinishedTime < opponentTime;
        playerTimeString = Tell(playerFinishedTime);
        opponentTimeString = shouldCheckOpponentTime ? DidNotFinish : Tell(opponentTime);
        playerNameHolder.SetTime(playerTimeString, enable: true);
        opponentNameHolder.SetTime(Tell(opponentTime), enable: true);
    }

    /// <summary>His clock runs on from the player's time until he is in.</summary>
    void FollowOpponent()
    {
        var time = Tell(playerFinishedTime + Run.GameFinishedTime);
        shouldCheckOpponentTime = !HasOpponentFinished;
        if (!shouldCheckOpponentTime) opponentTimeString = time = ChallengeTime is { } agreed ? Tell(agreed) : time;
        opponentNameHolder.Time.Value = time;
    }

    void OnContinuePressed()
    {
        // It goes on by itself too.
        if (!SceneObject.IsActive) return;
        if (PVPUI.Instance is { } versus)
        {
            versus.SetState(result == GameResult.Victory ? PVPUI.PVPUIState.Won : PVPUI.PVPUIState.Lost);
            versus.SetPlayerTimes(playerTimeString, ChallengeTime is { } agreed ? Helpers.FormatRaceTime(agreed) : opponentTimeString, enable: true);
        }
        // The week's event has a page of its own for that.
        if (!Run.IsEvent) MainMenuUI.Instance?.SetOpenStateAfterLevel(MainMenuState.PvpScreen);
        controller.OnMenuButtonClicked(toMain: true);
    }
}
