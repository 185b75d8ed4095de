namespace Brackenride;

/// <summary>What the versus page does in one kind of race. A fresh one comes with each opening of the page.</summary>
public abstract class PVPUIHandlerBase(PVPUI pvpUI, TrackData? data)
{
    protected PVPUI pvpUI { get; } = pvpUI;

    /// <summary>The opponent's drive; none while he is looked for.</summary>
    protected TrackData? data { get; private set; } = data;

    protected static MainMenuUI Menu => MainMenuUI.Instance!;

    protected bool IsGreeting => pvpUI.CurrentState == PVPUI.PVPUIState.Greeting;

    public virtual void SetData(TrackData? drive) => data = drive;

    /// <summary>Puts everything on the page in its place.</summary>
    public abstract void OnEnable();

    public abstract void WaitForOtherPlayer();

    public abstract void OnOtherPlayerReady();

    public abstract void OnStartPressed();

    public abstract void OnBackPressed();

    /// <summary>What all races have in common.</summary>
    protected void Present(string title, bool hasTrophies)
    {
        var (state, isGreeting) = (pvpUI.CurrentState, IsGreeting);
        var hasWon = state == PVPUI.PVPUIState.Won;
        pvpUI.SetTitle(title);
        pvpUI.SetNamesAndFlags();
        pvpUI.SetTrophies(hasTrophies);
        pvpUI.ActivateEndResult(!isGreeting);
        pvpUI.ActivateGreetingObject(isGreeting);
        pvpUI.ActivatePlayerConfetti(hasWon);
        pvpUI.ActivateOpponentConfetti(state == PVPUI.PVPUIState.Lost);
        pvpUI.SetGameResultText(hasWon ? "VICTORY" : "DEFEAT", hasWon ? pvpUI.VictoryColor : pvpUI.DefeatColor, "");
        pvpUI.ActivateVSHolder(isGreeting && data is not null);
        pvpUI.SetStake(isGreeting && hasTrophies);
        pvpUI.SpawnBikes();
        pvpUI.SetPlayButtonText();
        if (isGreeting) pvpUI.SetPlayerTimes("", "", enable: false);
        pvpUI.DisableAutoContinueTime();
        pvpUI.SetBikeSelection(isGreeting);
        pvpUI.HideTrophyCeremony();
    }
}
