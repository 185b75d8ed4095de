using System.Globalization;

namespace Brackenride;

/// <summary>Says at the goal how long the ride took and what it has won. All of that was paid before.</summary>
public sealed class InGameUI_Won : InGameUI_Base
{
    public Text TimeText = null!, CoinsText = null!;
    public Image[] Stars = [];
    public SceneObject NextButton = null!;

    int _amountOfCoins;

    /// <summary>The last reward, which is shown when the page opens.</summary>
    public void SetRewardParametersAfterLevel(int coins, int stars) => _amountOfCoins = coins;

    /// <summary>-1 after the last level. The test mode knows only one.</summary>
    static int NextLevel => LevelController.Instance is { DEBUG_TESTAUSTILA: false, LevelID: var id }
        ? LevelDataManager.Instance.GetNextMainLevelIDfromID(id, LevelSelectFilter.NoFilter)
        : -1;

    public override void Enter()
    {
        SceneObject.SetActive(true);
        InputManager.Instance?.Restart += OnForceRestart;
        TimeText.Value = Helpers.FormatRaceTime(LevelController.Instance.GameTime) + " s";
        CoinsText.Value = _amountOfCoins > 0 ? string.Create(CultureInfo.InvariantCulture, $"+{_amountOfCoins} <sprite name=Coin>") : "";
        NextButton.SetActive(NextLevel >= 0);
        var stars = LevelController.Instance.GetStarsGot();
        for (var i = 0; i < Stars.Length; i++) Stars[i].Sprite = Icons.Get(i < stars ? "star" : "star-empty");
        TellAnalytics(stars);
    }

    static void TellAnalytics(int stars)
    {
        if (TrackingControl.instance is not { } tracking) return;
        tracking.SendBestLevel();
        tracking.SendLevelEndEvent("win");
        tracking.CurrentScreen = "win_screen";
        if (stars == 3) tracking.SendLevelCompletedEvent();
    }

    /// <summary>Goes on with the next level of the map.</summary>
    public void LoadLevelWithCurrentIndex()
    {
        // A level that is on its way already would get the stars of this one.
        if (NextLevel is not (>= 0 and var next) || SceneController.Instance.isLoading) return;
        SceneController.Instance.LoadLevel(next);
        LevelController.Instance.SetLevelIndex(next);
        controller.OnStartLevel();
    }

    public override void Exit()
    {
        InputManager.Instance?.Restart -= OnForceRestart;
        SceneObject.SetActive(false);
    }
}
