namespace Brackenride;

// Brings the menu up to date, for whoever has changed what it shows without its pages.
public sealed partial class MainMenuUI
{
    /// <summary>Another save has taken the place of the old one.</summary>
    public void FullyRefreshUI()
    {
        PlayerData.ReadAnew();
        if (BikeDataManager.Instance is { } bikes) bikes.SetCurrentBike(bikes.GetCurrentBike());
        CharacterMoveMenu.Instance?.BackToSaveCharacter();
        resourcesUI.UpdateAllUICurrencies();
        if (state == MainMenuState.Null) return;
        // Pages look at everything anew when they open.
        _screen?.SetActive(false);
        SetMainMenuStateBackToPrevious();
    }

    /// <summary>Whoever has turned the picture elsewhere gives the page its own back.</summary>
    public void SetMainMenuStateBackToPrevious() => SetMainMenuState(state);

    /// <summary>The garage shows the bike that is ridden, whatever was looked at before.</summary>
    public void RefreshSelectedBikeOnGarageOpened(MainMenuState opened)
    {
        if (opened == MainMenuState.Garage) GarageBike.Instance?.Refresh();
    }

    /// <summary>Brings back what the page of upgrades hides during its ceremony.</summary>
    public void EnableBikeUpgradeUI() => UpgradeBikeWindow?.GetComponent<BikeUpgradeUI>()?.SetActivityOfDisableCeremonyObjects(true);

    /// <summary>Takes the chests along the level map that the player has passed.</summary>
    /// <param name="getReward">Else they only count as taken.</param>
    public void ClaimAllUnclaimedLeveLProgressionRewards(bool getReward)
    {
        MapRewards.All.ClaimAllRewardsThatAreUnClaimed(getReward);
        LevelSelection?.UpdateAllRewards();
    }
}
