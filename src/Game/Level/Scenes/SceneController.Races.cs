namespace Brackenride;

// From the menu into a race.
public sealed partial class SceneController
{
    /// <summary>Starts a race against a recorded drive. All of them begin here, whatever they are ridden for.</summary>
    public void Race(GameType mode, TrackData opponent)
    {
        if (isLoading) return;
        var (menu, run) = (MainMenuUI.Instance, LevelController.Instance);
        menu?.SetMainMenuState(MainMenuState.Null);
        menu?.SetOpenStateAfterLevel(mode switch
        {
            GameType.Ranked => MainMenuState.Ranked,
            GameType.Tournament => MainMenuState.Tournament,
            GameType.Event => MainMenuState.Events,
            _ => MainMenuState.PvpScreen,
        });
        LoadLevel(opponent.LevelId);
        if (!isLoading) return;

        // The load has reset the run.
        TrackingControl.instance?.SetLevel(opponent.LevelId);
        switch (mode)
        {
            case GameType.Ranked:
                run.SetRanked(opponent);
                RankedManager.Instance.StartRankedRace(opponent.Trophies);
                break;
            case GameType.Tournament:
                run.SetTournament(opponent);
                break;
            case GameType.Event:
                run.SetEvent(opponent);
                break;
            case GameType.FriendlyChallenge:
                run.SetFriendlyChallenge(opponent);
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(mode), mode, "Nobody races in this mode.");
        }
        TrackDataManager.Instance?.SetOpponentData(opponent);
        run.SetLevelIndex(opponent.LevelId);
        if (mode == GameType.Event) PVPUI.Instance?.SetData(opponent, mode);
        InGameUIController.Instance!.OnStartLevel();
    }
}
