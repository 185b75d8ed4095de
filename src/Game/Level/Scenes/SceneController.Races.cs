namespace Brackenride;

// From the menu into a race.
public sealed partial class SceneController
{
    /// <summary>Starts a race against a recorded drive. All of them begin here, whatever they are ridden for.</summary>
    public void Race(GameType mode, TrackData opponent)
    {
        if (isLoading) return;
        var menu = MainMenuUI.Instance;
        menu?.SetMainMenuState(MainMenuState.Null);
        menu?.SetOpenStateAfterLevel(mode switch
        {
            GameType.Ranked => MainMenuState.Ranked,
            GameType.Tournament => MainMenuState.Tournament,
            GameType.Event => MainMenuState.Events,
            _ => MainMenuState.PvpScreen,
        });
        LoadLevel(opponent.LevelId, new RunPurpose(mode, opponent));
        if (!isLoading) return;

        TrackingControl.instance?.SetLevel(opponent.LevelId);
        if (mode == GameType.Ranked) RankedManager.Instance.StartRankedRace(opponent.Trophies);
        TrackDataManager.Instance?.SetOpponentData(opponent);
        if (mode == GameType.Event) PVPUI.Instance?.SetData(opponent, mode);
        InGameUIController.Instance!.OnStartLevel();
    }
}
