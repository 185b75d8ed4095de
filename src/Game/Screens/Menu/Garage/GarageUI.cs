using System.Globalization;

namespace Brackenride;

/// <summary>The menu's home: the player's bike in the garage, and the way into his next level.</summary>
public sealed class GarageUI : Component
{
    /// <summary>The next level, as its card shows it.</summary>
    internal Sign LevelCode = null!;
    internal Text LevelName = null!, MoneyBoxes = null!;

    /// <summary>A second round has no money boxes.</summary>
    internal SceneObject BoxCount = null!;
    internal Image LevelPhoto = null!;
    internal StarRow Stars = null!;

    internal Text BikeName = null!;
    internal Sign BikeLevel = null!;

    /// <summary>The first level that was neither won nor left out. After the last one it is where the player was.</summary>
    static int NextLevel
    {
        get
        {
            var (levels, last) = (LevelDataManager.Instance, PlayerPrefsHelper.LastLevelOpened);
            if (levels.GetIndexFromOrderNumber(levels.GetHighestOpenLevelNumber() + 1) is >= 0 and var next) return next;
            return levels.DoesLevelExist(last) ? last : levels.GetFirstLevelIndex();
        }
    }

    public void Ride() => SceneController.Instance.Ride(NextLevel);

    internal BikeSelectionSlider OwnBikes = null!;

    protected override void OnCreate() => BikeDataManager.Instance?.OnNewBikeEquipped += ShowBike;

    protected override void OnEnable()
    {
        ShowLevel(NextLevel);
        ShowBike();
    }

    void ShowLevel(int id)
    {
        var levels = LevelDataManager.Instance;
        (LevelCode.Value, LevelName.Value, Stars.Count) = (levels.GetLevelCode(id), levels.GetLevelName(id), levels.GetStarsFromLevel(id));
        LevelPhoto.Sprite = LevelPhotos.Of(levels.GetLevelData(id));
        if (SecretCollectibleManager.Instance is not { } boxes) return;
        var total = boxes.GetTotalAmountOfSecretCollectiblsInLevel(id);
        BoxCount.SetActive(total > 0);
        MoneyBoxes.Value = $"{boxes.GetAmountOfSecretCollectiblesCollectedInLevel(id)}/{total}";
    }

    void ShowBike()
    {
        if (BikeDataManager.Instance is not { } bikes) return;
        var bike = bikes.GetCurrentBike();
        BikeName.Value = bikes.GetBikeDataForBike(bike).Name;
        BikeLevel.Value = string.Create(CultureInfo.InvariantCulture, $"LVL {bikes.GetUpgradeLevelForBike(bike) + 1}");
    }
}
