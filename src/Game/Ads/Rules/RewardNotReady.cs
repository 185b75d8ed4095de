namespace Brackenride;

/// <summary>Tells the player that there is no ad to watch just now.</summary>
public sealed class RewardNotReady : Component, ICancelHandler
{
    public Transform content = null!;

    /// <summary>All of the notice, with what darkens the page.</summary>
    public SceneObject parent = null!;

    public void Hide()
    {
        AudioController.Instance?.PlayClickSound();
        CommonHelper.HideObject(parent);
    }

    public bool OnCancel()
    {
        if (!parent.IsActive) return false;
        Hide();
        return true;
    }

    protected override void OnCreate() => CallAdsManager.rewardNotReadyAction += Show;

    void Show()
    {
        CommonHelper.ShowObject(parent);
        AnimationCommon.ScaleInPopup(content);
    }
}
