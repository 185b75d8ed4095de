namespace Brackenride;

/// <summary>A page of the interface that is there while a level is played. Its buttons call the operations below.</summary>
public abstract class InGameUI_Base : Component
{
    protected InGameUIController controller { get; private set; } = null!;

    /// <summary>False until the page was hidden for the first time.</summary>
    protected bool isInit { get; private set; }

    /// <summary>Deaths in a level after which nobody should have to go on with it.</summary>
    const int FallsBeforeSkip = 5;

    /// <summary>The test mode has none.</summary>
    protected static bool HasMenu => MainMenuUI.Instance is not null;

    /// <summary>The test mode can have others.</summary>
    internal static bool IsInCatalogue => LevelDataManager.Instance.Exists() && LevelDataManager.Instance.DoesLevelExist(LevelController.Instance.LevelID);

    /// <summary>What the player reads of the level: a second round has a name of its own.</summary>
    internal static string LevelTitle => IsInCatalogue
        ? LevelDataManager.Instance.GetLevelName(LevelController.Instance.LevelID)
        : LevelController.Instance.MetaData?.Name ?? "";

    /// <summary>-1 after the last level, and for whoever practises for a tournament.</summary>
    protected static int NextLevel => IsInCatalogue && !LevelController.Instance.IsTournamentPractise
        ? LevelDataManager.Instance.GetNextMainLevelIDfromID(LevelController.Instance.LevelID, LevelSelectFilter.NoFilter)
        : -1;

    /// <summary>
    /// The player may leave out the level that keeps the next one closed: for an ad whenever he likes, and without one when he is stuck.
    /// </summary>
    internal static bool CanSkipLevel => HasMenu && LevelController.Instance is { GameType: GameType.SinglePlayer, IsTournamentPractise: false } run
        && (CallAdsManager.HasRewards || run.FallsInLevel >= FallsBeforeSkip)
        && LevelDataManager.Instance is var levels && levels.DoesLevelExist(run.LevelID)
        && levels.GetLevelOrderNumber(run.LevelID) > levels.GetHighestOpenLevelNumber();

    public virtual void Init(InGameUIController owner)
    {
        controller = owner;
        Exit();
        isInit = true;
    }

    public virtual void OnRestartButtonClicked() => controller.OnRestartButtonClicked();

    public virtual void OnForceRestart()
    {
        controller.OnForceRestart();
        LevelAds.OfferAfterLoss(ConstAds.Replay);
        TrackingControl.instance?.play_type = "replay";
    }

    public virtual void OnCheckpointButtonClicked()
    {
        controller.OnCheckpointButtonClicked();
        LevelAds.OfferAfterLoss(ConstAds.checkpoint);
        TrackingControl.instance?.play_type = "check_point";
    }

    public virtual void OnMenuButtonClicked()
    {
        LevelAds.Offer(ConstAds.Menu);
        controller.OnMenuButtonClicked(toMain: true);
    }

    public virtual void OnForceMenuClicked()
    {
        LevelAds.Offer(ConstAds.Menu);
        controller.ForceMenu(toMain: true);
    }

    public virtual void OnContinueClicked()
    {
        LevelAds.Offer(ConstAds.Continue);
        controller.OnContinueClicked(resetTricksUI: false);
    }

    /// <summary>Goes on with the next level of the map, if there is one.</summary>
    public virtual void LoadLevelWithCurrentIndex()
    {
        if (NextLevel < 0 || SceneController.Instance.isLoading) return;
        SceneController.Instance.Ride(NextLevel);
        if (LevelAds.AreShown) CallAdsManager.ShowInter("level");
    }

    /// <summary>For the keys. They do nothing while a window lies over the page.</summary>
    protected virtual void RestartByKey()
    {
        if (!PopupController.HasWindow) OnForceRestart();
    }

    protected virtual void RespawnByKey()
    {
        if (!PopupController.HasWindow) OnCheckpointButtonClicked();
    }

    public abstract void Enter();

    public abstract void Exit();
}
