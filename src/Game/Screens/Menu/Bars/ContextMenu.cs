namespace Brackenride;

/// <summary>
/// What the key that declines does on the pages of the menu that have no use of their own for it: it leads home, and from there to the options.
/// </summary>
public sealed class ContextMenu : Component, ICancelHandler
{
    public static ContextMenu? Instance { get => field.IfExists(); private set; }

    static MainMenuUI Menu => MainMenuUI.Instance!;

    public static void DefaultBackCallback() => Menu.SetMainMenuState(MainMenuState.Garage);

    public bool OnCancel()
    {
        switch (Menu.GetCurrentState())
        {
            case MainMenuState.Garage:
                Menu.OpenOptions();
                return true;
            // These have a button for it.
            case MainMenuState.Levels or MainMenuState.Level_Challenge or MainMenuState.UpgradeBike or MainMenuState.UpgradeBikeCeremony
                or MainMenuState.BoxCeremony:
                return false;
            // One comes there from the posters.
            case MainMenuState.Ranked or MainMenuState.TournamentSelection:
                Menu.SetMainMenuToGameModeSelectionScreen();
                return true;
            default:
                DefaultBackCallback();
                return true;
        }
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }
}
