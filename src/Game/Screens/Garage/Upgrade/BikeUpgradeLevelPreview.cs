namespace Brackenride;

/// <summary>The row of all levels of a bike: how far it has come, and which levels bring a paint.</summary>
public sealed class BikeUpgradeLevelPreview : Component
{
    public RectTransform singleUpgradeParent = null!;
    public BikeUpgradeUI bikeUpgradeUI = null!;
    public ProgressBar Way = null!;

    readonly List<BikeUpgradePreviewSingle> _levels = [];

    static Bike Ridden => BikeDataManager.Instance.GetCurrentBike();

    static int Level => BikeDataManager.Instance.GetUpgradeLevelForBike(Ridden);

    /// <summary>Anew: each bike has its own levels.</summary>
    public void Build()
    {
        foreach (var old in _levels) old.SceneObject.Destroy();
        _levels.Clear();
        var upgrades = BikeDataManager.Instance.GetBikeUpgradeDataForBike(Ridden);
        for (var level = 0; level <= upgrades.LastLevel; level++)
        {
            var marker = UpgradePage.AddMarker(singleUpgradeParent, level / (float)upgrades.LastLevel, level + 1, SkinOf(upgrades.ListOfUpgrades[level]));
            marker.AddBikeUpgradeReference(bikeUpgradeUI, level);
            _levels.Add(marker);
        }
        ColorImagesAccordingToLevel(selectButton: true);
        Way.Share = Level / (float)upgrades.LastLevel;
    }

    /// <param name="selectButton">Lets keys go on with the next level.</param>
    public void ColorImagesAccordingToLevel(bool selectButton)
    {
        var now = Level;
        for (var i = 0; i < _levels.Count; i++)
        {
            var marker = _levels[i];
            marker.ColorConnectedImage(isReached: i <= now);
            marker.AnimateNextLevel(i == now + 1);
            marker.SetIsNavigationSelectable(i > now);
        }
        if (selectButton && now + 1 < _levels.Count) _levels[now + 1].SelectNavigationButton();
    }

    /// <summary>Lets the levels pulse that are looked at.</summary>
    public void ColorToPreviewColor(int from, int to)
    {
        for (var i = 0; i < _levels.Count; i++) _levels[i].AnimateNextLevel(i >= from && i < to);
    }

    protected override void OnEnable() => Build();

    static SingleBikeItemData? SkinOf(BikeUpgrade upgrade) =>
        upgrade.UnlockedSkinID < 0 ? null : ItemDataManager.Instance.GetBikeItemDataWithIdForSlot(upgrade.UnlockedSkinID, ItemEquipmentSlotBike.Skin);
}
