namespace Brackenride;

/// <summary>Shows the player what he has won, to be turned and looked at, and lets him use it at once.</summary>
public class WorldImageContent : BaseCustomContent
{
    public GenericButton equipButton = null!, okButton = null!;

    /// <summary>In which the prize is seen and turned.</summary>
    public RectTransform rotationTarget = null!;

    internal Text NameText = null!;

    IReadOnlyList<RewardData> _rewards = [];
    Vector2 _screenBefore;

    public void SetData(IReadOnlyList<RewardData> rewards)
    {
        _rewards = rewards;
        NameText.Value = string.Join(" + ", rewards.Select(static r => r.GetRewardName()).Distinct());
        equipButton.SceneObject.SetActive(rewards[0].storeItemType != RewardData.Type.Box);
        ShowPrize();
    }

    public override void OnShowAnimationComplete() => (equipButton.SceneObject.IsActive ? equipButton : okButton).Select();

    protected override void OnCreate()
    {
        equipButton.AddListener(OnEquipClicked);
        okButton.AddListener(CloseFromContent);
    }

    /// <summary>The picture has as many points as its place, also when the window has grown.</summary>
    protected override void OnUpdate()
    {
        if (_rewards is not [] && Screen.Size != _screenBefore) ShowPrize();
    }

    void ShowPrize()
    {
        _screenBefore = Screen.Size;
        RenderTextureHandler.Instance?.SetAccordingToRewardData(_rewards, rotationTarget);
    }

    void OnEquipClicked()
    {
        foreach (var reward in _rewards)
        {
            if (reward.storeItemType is RewardData.Type.Bike or RewardData.Type.BikeItem) BikeDataManager.Instance?.SetCurrentBike(reward.bike);
            if (reward.storeItemType == RewardData.Type.BikeItem)
            {
                ItemDataManager.Instance?.SetWornBikeItemToSlot(reward.id, reward.bike);
                ItemDataManager.Instance?.SaveWornBikeItems();
            }
            else if (reward.storeItemType != RewardData.Type.Bike) ItemDataManager.Instance?.Wear(reward.id, reward.equipSlot);
        }
        CloseFromContent();
    }
}
