namespace Brackenride;

// What other pages and controls may ask of this one. The game's own page goes other ways.
public sealed partial class BikeSelectionUI
{
    /// <summary>The model that the player sees; absent where there is no garage.</summary>
    public static BikeVisualController? GetCurrentBikeVisualController() => GarageBike.Instance?.Bike;

    /// <summary>The paint that the bike wears, whatever paint the player looks at.</summary>
    public SingleBikeItemData GetCurrentBikeSkinData() => ItemDataManager.Instance.GetWornSkinForBike(CurrentBike);

    public void SelectPreviousBike() => SelectNextBike(isNext: false);

    public void SelectPreviousSkin() => SelectNextSkin(isNext: false);

    /// <summary>Shows the bike in another of its paints.</summary>
    /// <param name="saveSkin">For good, if the paint is the player's.</param>
    public void EquipSkinWithId(int id, bool saveSkin = true)
    {
        SelectSkinWithId(id);
        if (saveSkin && CurrentSkinId == id) EquipPreviewedSkin();
    }

    /// <summary>Rides off on the bike that the player sees.</summary>
    public void OnContinueButtonPressed()
    {
        EquipCurrentBike();
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Levels);
    }

    /// <summary>From the bike to its rider.</summary>
    public static void BackToPreviouslySelectedUI() => MainMenuUI.Instance?.SetMainMenuState(MainMenuState.CustomizeCharacter);

    /// <summary>After the catalogue has changed.</summary>
    public void ReCreateAllBikeButtons()
    {
        foreach (var button in _buttons) button.SceneObject.DestroyNow();
        _buttons.Clear();
        CreateBikeSelectButtons();
        ShowBike();
        foreach (var button in _buttons) button.SetSelectedIfHighlighted();
        SetTestDriveButton();
    }

    /// <summary>Shows or hides the model.</summary>
    public static void ToggleBike(bool active) => GarageBike.Instance?.Bike?.SceneObject.SetActive(active);
}
