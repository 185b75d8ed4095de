using System.Globalization;

namespace Brackenride;

// The paints that upgrades bring.
public sealed partial class BikeUpgradeUI
{
    public Text BikeSkinName = null!, HideSkinText = null!;
    public GenericButton PreviousSkinButton = null!, NextSkinButton = null!;

    /// <summary>Paints the bike for good.</summary>
    public GenericButton equipButton = null!;

    void ShowSkin()
    {
        var (skin, isOwned) = (bikeCustomizationUI.CurrentSkin, bikeCustomizationUI.IsCurrentSkinOwned);
        BikeSkinName.Value = skin.DisplayName;
        HideSkinText.Value = string.Create(CultureInfo.InvariantCulture, $"Unlocks at level {bikeCustomizationUI.GetUnlockLevelForCurrentSkin()}");
        HideSkinText.SceneObject.SetActive(!isOwned);
        equipButton.SceneObject.SetActive(isOwned && skin != ItemDataManager.Instance.GetWornSkinForBike(Ridden));
    }

    void SelectNextSkin(bool isNext)
    {
        if (isUpgradeInProgress) return;
        bikeCustomizationUI.SelectNextSkin(isNext);
        ShowSkin();
    }

    /// <summary>The best that comes with a range of levels, if anything does.</summary>
    void ShowSkinOfLevels(int from, int to)
    {
        var upgrades = Bikes.GetBikeUpgradeDataForBike(Ridden).ListOfUpgrades;
        for (var level = Math.Min(to, upgrades.Count - 1); level >= from; level--)
        {
            if (upgrades[level].UnlockedSkinID < 0) continue;
            bikeCustomizationUI.SelectSkinWithId(upgrades[level].UnlockedSkinID);
            break;
        }
        ShowSkin();
    }

    void OnEquipPressed()
    {
        if (isUpgradeInProgress) return;
        bikeCustomizationUI.EquipPreviewedSkin();
        GarageBike.Instance?.Flash();
        ShowSkin();
        // The button is gone: keys go on with what it did.
        NextSkinButton.Select();
    }
}
