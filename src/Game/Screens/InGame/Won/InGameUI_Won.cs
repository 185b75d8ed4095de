namespace Brackenride;

/// <summary>Celebrates at the goal what the ride has won, and leads on. All of it was paid before.</summary>
public sealed partial class InGameUI_Won : InGameUI_Base
{
    public LevelSliderUI levelSliderUI = null!;

    /// <summary>Over it lies the ad that a page like this can have.</summary>
    public SceneObject mrecPos = null!;

    public RideResult Result = null!;
    public ChallengeOffer Challenge = null!;

    /// <summary>The last reward.</summary>
    int _amountOfStars, _amountOfCoins;

    public void SetRewardParametersAfterLevel(int coins, int stars) => (_amountOfCoins, _amountOfStars) = (coins, stars);

    public override void Enter()
    {
        SceneObject.SetActive(true);
        DeactiveAllBtn();
        var run = LevelController.Instance;
        var news = HasMenu && run is { GameState: GameState.GameOver, IsTournamentPractise: false } ? MapNews.Find(run.LevelID) : null;
        ShowNews(news);
        // One thing at a time: what is new on the map comes first.
        Challenge.Begin(canShine: news is null);
        NextButton.SetText(GenericButtonType.Default,
            NextLevel >= 0 ? "Next level" : !HasMenu ? "Restart" : run.IsTournamentPractise ? "Tournaments" : "Levels");
        MenuButton.SceneObject.SetActive(HasMenu);
        InputManager.Instance?.SwitchInputMap(InputManager.InputMapType.UI);
        levelSliderUI.Hide();
        if (run.IsTournamentPractise) SetRewardParametersAfterLevel(coins: 0, stars: 0);
        if (run.GameState == GameState.GameOver) Celebrate(run);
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

    static void TellAnalytics(int stars)
    {
        if (TrackingControl.instance is not { } tracking) return;
        tracking.SendBestLevel();
        tracking.SendLevelEndEvent("win");
        tracking.CurrentScreen = "win_screen";
        if (stars == 3) tracking.SendLevelCompletedEvent();
    }
}
