namespace Brackenride;

/// <summary>A page of the interface that is there while a level is played. Its buttons call the operations below.</summary>
public abstract class InGameUI_Base : Component
{
    protected InGameUIController controller { get; private set; } = null!;

    /// <summary>False until the page was hidden for the first time.</summary>
    protected bool isInit { get; private set; }

    /// <summary>The test mode has none.</summary>
    protected static bool HasMenu => MainMenuUI.Instance is not null;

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

    /// <summary>For the keys. They do nothing while a window lies over the page.</summary>
    protected void RestartByKey()
    {
        if (!PopupController.HasWindow) OnForceRestart();
    }

    protected void RespawnByKey()
    {
        if (!PopupController.HasWindow) OnCheckpointButtonClicked();
    }

    public abstract void Enter();

    public abstract void Exit();
}
