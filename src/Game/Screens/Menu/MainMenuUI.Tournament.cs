namespace Brackenride;

// A tournament goes on wherever in the menu the player is.
public sealed partial class MainMenuUI
{
    /// <summary>Seconds by which a round may be late and still begin.</summary>
    const float MostDelay = 3;

    bool shouldStartGameTournament;
    float timeLeftNextRound;

    /// <param name="time">Seconds.</param>
    /// <param name="activate">Whether they begin to run.</param>
    public void SetTimeLeftTillNextRoundTo(float time, bool activate) => (timeLeftNextRound, shouldStartGameTournament) = (time, activate);

    /// <summary>-1 while nobody waits.</summary>
    public float GetTimeLeftTillNextRound() => shouldStartGameTournament ? timeLeftNextRound : -1;

    public void OpenFreeTicketPopUp() => new Confirmable.Builder()
        .SetTitleAndDescr("Daily free ticket", "You got a free ticket!").SetImage(Icons.Get("ticket"))
        .SetStyle(GenericPopupUI.Style.Reward)
        .SetRightButton(new("Start tournament", 8, GenericButtonType.HighlightAnimated)).SetRightCallback(SetMainMenuToTournamentState)
        .SetLeftButton(new("Close", 4, GenericButtonType.Neutral))
        .BuildAndOpen();

    /// <summary>Gives the player his ticket of the day, as soon as tournaments are open to him.</summary>
    /// <returns>Whether he was told in a window: he never is.</returns>
    public static bool TryToShownFreeTicketWindow()
    {
        if (TournamentSelectionUI.IsTournamentOpen() && TournamentManager.Instance is { } rules && rules.IsFreeTicketAvailable()) rules.GetFreeTicket();
        return false;
    }

    public void StartPVPWaitForOtherPlayer() => StartRoutine(WaitForOtherPlayer());

    protected override void OnUpdate()
    {
        if (!shouldStartGameTournament || !IsInTournament) return;
        if (timeLeftNextRound > 0)
        {
            timeLeftNextRound -= Time.RealDelta;
            return;
        }
        shouldStartGameTournament = false;
        if (timeLeftNextRound < -MostDelay) TournamentScreenUI.Instance?.OnTournamentLost(showAd: false);
        else TournamentScreenUI.Instance?.ForceStartTournamentOnTimeRanOut();
    }

    /// <summary>Nobody is taken out of a box or a friend's race.</summary>
    bool IsInTournament =>
        state == MainMenuState.Tournament || (state == MainMenuState.PvpScreen && PVPUI.Instance?.GetData() == TournamentScreenUI.Instance?.CurrentTrackData);

    static IEnumerator<Wait?> WaitForOtherPlayer()
    {
        yield return null;
        PVPUI.Instance?.OtherPlayerReady();
    }
}
