using System.Globalization;

namespace Brackenride;

/// <summary>Celebrates at the goal what the ride has won, and leads on. All of it was paid before.</summary>
public sealed partial class InGameUI_Won : InGameUI_Base
{
    public SceneObject newPersonalBestObject = null!;
    public Text timeText = null!, personalBestText = null!, twoStarsTimeText = null!, threeStarsTimeText = null!;
    public LevelSliderUI levelSliderUI = null!;

    /// <summary>Over it lies the ad that a page like this can have.</summary>
    public SceneObject mrecPos = null!;

    /// <summary>Seconds in which the clock runs up to the time of the ride.</summary>
    public float timeRollSpeed = 2;

    readonly char[] _time = new char[48];
    float _finalTime, _timeLeft;
    bool _isRolling;

    /// <summary>The last reward.</summary>
    int _amountOfStars, _amountOfCoins;

    /// <summary>What the player reads of the level.</summary>
    internal Sign LevelNumber = null!;
    internal Text LevelName = null!;

    public void SetRewardParametersAfterLevel(int coins, int stars) => (_amountOfCoins, _amountOfStars) = (coins, stars);

    public override void Enter()
    {
        SceneObject.SetActive(true);
        DeactiveAllBtn();
        var run = LevelController.Instance;
        ShowNews(HasMenu && run is { GameState: GameState.GameOver, IsTournamentPractise: false } ? MapNews.Find(run.LevelID) : null);
        OfferChallenge();
        NextButton.SetText(GenericButtonType.Default,
            NextLevel >= 0 ? "Next level" : !HasMenu ? "Restart" : run.IsTournamentPractise ? "Tournaments" : "Levels");
        MenuButton.SceneObject.SetActive(HasMenu);
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
        levelSliderUI.Hide();
        gameWonExpGainedHandler.Clear();
        if (run.IsTournamentPractise) SetRewardParametersAfterLevel(coins: 0, stars: 0);
        if (run.GameState == GameState.GameOver) ShowResult(run);
        if (LevelAds.AreShown) CallAdsManager.ShowMREC(mrecPos, "win_level");
        CallAdsManager.HideBanner();
        TellAnalytics(run.GetStarsGot());
        ListenToKeys();
    }

    public override void Exit()
    {
        if (LevelAds.AreNext)
        {
            CallAdsManager.LoadInterByGroup("gameplay");
            CallAdsManager.LoadInterByGroup("break");
        }
        IgnoreKeys();
        EndChallenge();
        StopAllRoutines();
        StopShaking();
        CoinPlace.DestroyAllChildren();
        // The key that accepts goes back to the way on.
        NewsButton.SceneObject.SetActive(false);
        SceneObject.SetActive(false);
        if (isInit && LevelAds.AreShown) CallAdsManager.HideMREC();
    }

    /// <summary>Goes on with the next level of the map. After the last one the player chooses for himself.</summary>
    public override void LoadLevelWithCurrentIndex()
    {
        // A level that is on its way already would get the stars of this one.
        if (SceneController.Instance.isLoading) return;
        if (NextLevel is >= 0 and var next) SceneController.Instance.Ride(next);
        else if (HasMenu) controller.OnMenuButtonClicked(toMain: false);
        else OnForceRestart();
        LevelAds.Offer(ConstAds.Continue_click);
    }

    public void OnToLevelsClicked() => LoadLevelWithCurrentIndex();

    protected override void OnUpdate()
    {
        if (_isRolling) RollTime();
        Shake();
    }

    void ShowResult(LevelController run)
    {
        var (three, two) = run.TargetTimes;
        var time = _finalTime = run.GameTime;
        // The ride is saved only after this.
        var best = run.DEBUG_TESTAUSTILA ? time : LevelDataManager.Instance.GetBestLevelTime(run.LevelID);
        newPersonalBestObject.SetActive(time < best && !run.IsTournamentPractise);
        personalBestText.SceneObject.SetActive(time >= best);
        personalBestText.Value = "Personal best: " + Seconds(Math.Min(time, best), 2);
        (twoStarsTimeText.Value, threeStarsTimeText.Value) = (Target(two), Target(three));
        LevelNumber.SceneObject.SetActive(IsInCatalogue);
        if (IsInCatalogue) LevelNumber.Value = LevelDataManager.Instance.GetLevelCode(run.LevelID);
        LevelName.Value = LevelTitle;
        (_timeLeft, _isRolling) = (timeRollSpeed, true);
        ShowTime(0);
        ShowStars(run.GetStarsGot());
    }

    /// <summary>A rounded time could promise a star that isn't won by it.</summary>
    static string Target(float time) => Seconds(time, float.IsInteger(time) ? 0 : 1);

    static string Seconds(float time, int decimals) => Helpers.FormatRaceTime(time, decimals) + Helpers.GetStringInSmallerSizeByPercent(75, "s");

    void RollTime()
    {
        _timeLeft -= Time.RealDelta;
        _isRolling = _timeLeft > 0;
        ShowTime(_isRolling ? (1 - _timeLeft / timeRollSpeed) * _finalTime : _finalTime);
    }

    void ShowTime(float time)
    {
        _time.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"Time: {time:0.00}<size=75%>s</size>", out var length);
        timeText.Set(_time.AsSpan(0, length));
    }

    static void TellAnalytics(int stars)
    {
        if (TrackingControl.instance is not { } tracking) return;
        tracking.SendBestLevel();
        tracking.SendLevelEndEvent("win");
        tracking.CurrentScreen = "win_screen";
        if (stars == 3) tracking.SendLevelCompletedEvent();
    }
}
