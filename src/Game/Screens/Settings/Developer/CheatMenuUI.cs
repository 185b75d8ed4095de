/*
 * Joins each developer button to one action and to a text that shows the state it changes. Wire
 * adds the listeners in OnCreate, and each press runs its action and then UpdateTexts, so that all
 * texts are read afresh. Much of the state lives elsewhere, in the HUD, level data and game data;
 * only visibility, the window index and the event count are kept here. Opening the menu also sets
 * WasOpened for other pages.
 */
namespace Brackenride;

/// <summary>Helps those who make the game: opens levels, hides the interface for pictures, and brings seasons out of their time.</summary>
public sealed class CheatMenuUI : Component, ICancelHandler
{
    /// <summary>The order number from which on all levels count as open.</summary>
    const int AllOpen = 900;

    /// <summary>
    /// DeveloperPage fills in the buttons and texts; OnCreate needs all the buttons, UpdateTexts
    /// all the texts.
    /// </summary>
    internal GenericButton fps = null!, unlockLevels = null!, hideUI = null!, tiltBike = null!, forceGamemodeEventButton = null!,
        forceEventButton = null!, openPopUp = null!, openRare = null!, openEpicBox = null!, openLegeBox = null!;
    internal Text fpst = null!, unlockLevelst = null!, hideUIt = null!, tiltBiket = null!,
        forceGamemodeEventButtont = null!, forceEventButtont = null!, popUpt = null!;

    /// <summary>Closes together with the panel when a box opens.</summary>
    internal SettingsWindowUI Window = null!;

    /// <summary>What <see cref="MainMenuUI.DEBUG_ForceOpenPopUp"/> opens, in turn.</summary>
    static readonly string[] _windows = ["free ticket", "ranked", "rating", "seasonal offer"];

    bool _isVisible = true;
    /// <summary>
    /// The index of the window opened last; -1 means none yet.
    /// </summary>
    int _popUpIndex = -1, _eventsPressed;

    /// <summary>Whoever has been here since the game began finds buttons for developers on other pages too.</summary>
    public static bool WasOpened { get; private set; }

    public bool OnCancel()
    {
        SceneObject.SetActive(false);
        return true;
    }

    protected override void OnCreate()
    {
        // A static value outlives the host, so it has to be cleared for the next one.
        Statics.ResetWithHost(static () => WasOpened = false);
        Wire(fps, static () => Hud?.CHEAT_ToggleFpsCounter());
        Wire(unlockLevels, ToggleLevels);
        // Without a HUD the argument isn't evaluated either, so _isVisible keeps its value and the
        // text stays true.
        Wire(hideUI, () => Hud?.CHEAT_HideElements(_isVisible = !_isVisible));
        Wire(tiltBike, static () => TiltBike.DEBUG_TiltBike ^= true);
        Wire(forceGamemodeEventButton, () =>
        {
            EventDataManager.Instance?.CheatNewEvent();
            _eventsPressed++;
        });
        Wire(forceEventButton, static () => GameData.Instance.ForcedSeasonalEvent = After(GameData.Instance.ForcedSeasonalEvent));
        // The index that comes back is where the next press goes on from.
        Wire(openPopUp, () => _popUpIndex = MainMenuUI.DEBUG_ForceOpenPopUp(_popUpIndex));
        foreach (var (button, rarity) in (ReadOnlySpan<(GenericButton, BoxRarity)>)[(openRare, BoxRarity.Rare),
            (openEpicBox, BoxRarity.Epic), (openLegeBox, BoxRarity.Legendary)])
            Wire(button, () => OnOpenBox(rarity));
    }

    protected override void OnEnable()
    {
        WasOpened = true;
        // Boxes need the main menu's ceremony screen; where there is none, as without a main menu,
        // their buttons are hidden.
        var hasBoxes = MainMenuUI.Instance?.HasScreen(MainMenuState.BoxCeremony) == true;
        foreach (var box in (ReadOnlySpan<GenericButton>)[openRare, openEpicBox, openLegeBox]) box.SceneObject.SetActive(hasBoxes);
        UpdateTexts();
    }

    /// <summary>
    /// Looked up at each use, since the menu can also be open where no ride is going on.
    /// </summary>
    static InGameUI_On? Hud => InGameUIController.Instance?.GetUI<InGameUI_On>();

    /// <summary>
    /// Steps by enum value and starts over after ValentinesDay, so a season numbered after that one
    /// would not be reached.
    /// </summary>
    static GlobalSettings.SeasonalEvent After(GlobalSettings.SeasonalEvent season) =>
        season == GlobalSettings.SeasonalEvent.ValentinesDay ? GlobalSettings.SeasonalEvent.None : season + 1;

    static void ToggleLevels()
    {
        var levels = LevelDataManager.Instance;
        // With the highest open level at 901 a press locks them again; at 900 or below it opens
        // all.
        if (levels.GetHighestOpenLevelNumber() > AllOpen) levels.ResetHighestUnlockedLevels();
        else levels.UnlockAllLevels();
    }

    void OnOpenBox(BoxRarity rarity)
    {
        BoxCeremonyManager.Instance?.StartCeremony(rarity);
        Window.CloseSettingsWindow();
    }

    void Wire(GenericButton button, Action press) => button.AddListener(() =>
    {
        // The action comes first, or the texts would show the state before the press.
        press();
        UpdateTexts();
    });

    void UpdateTexts()
    {
        fpst.Value = "Current: " + (Hud?.CHEAT_FPSCounterEnabled ?? false);
        unlockLevelst.Value = "Current highest level: " + LevelDataManager.Instance.GetHighestOpenLevelNumber();
        hideUIt.Value = "visible: " + _isVisible;
        tiltBiket.Value = TiltBike.DEBUG_TiltBike.ToString();
        forceGamemodeEventButtont.Value = "eventAdd: " + _eventsPressed;
        forceEventButtont.Value = GameData.Instance.ForcedSeasonalEvent.ToString();
        // The index must lie between -1 and 2 here: -1 names the first window, 2 the last of the
        // four.
        popUpt.Value = "Next: " + _windows[_popUpIndex + 1];
    }
}
