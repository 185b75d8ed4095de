/*
 * Holds a tournament race back until the player has pressed start and the opponent has reported
 * ready, in whichever order these come. A result is booked in the bracket when the page first
 * opens with it, and the continue button then leads back to the tournament menu.
 */
namespace Brackenride;

/// <summary>A round of a tournament. It begins when both riders are ready.</summary>
public sealed class PVPUITournament(PVPUI pvpUI, TrackData? data) : PVPUIHandlerBase(pvpUI, data)
{
    bool isOtherReady, startPressed;

    static TournamentScreenUI? Bracket => TournamentScreenUI.Instance;

    public override void OnEnable()
    {
        // The index counts from 0, so index 1 reads as round 2; without a bracket it reads as
        // round 1.
        Present($"Round {(Bracket?.currentRoundIndex ?? 0) + 1}/{TournamentManager.RoundsPerTournament}", hasTrophies: false);
        pvpUI.HideOpponentLoading();
        pvpUI.continueButton.IsInteractable = true;
        pvpUI.ActivateBackButton(IsGreeting);
        if (IsGreeting) return;
        // TakeResult clears its mark, so opening the page again with the same win doesn't advance
        // the bracket twice.
        var (hasWon, isNew) = (pvpUI.CurrentState == PVPUI.PVPUIState.Won, pvpUI.TakeResult());
        if (isNew && hasWon)
        {
            Bracket?.OnTournamentGameWon();
            Bracket?.SetTimeToNextRound();
        }
        else if (isNew) Bracket?.OnTournamentLost(showAd: false);
        if (hasWon) pvpUI.EnableAndResetAutoContinueTime();
    }

    public override void WaitForOtherPlayer() => isOtherReady = false;

    public override void OnOtherPlayerReady()
    {
        isOtherReady = true;
        if (startPressed) Start();
    }

    public override void OnStartPressed()
    {
        if (!IsGreeting)
        {
            AdManager.Instance?.TryToShowInterstitial();
            Menu.OnTournamentButtonPressed();
        }
        else if (isOtherReady || pvpUI.IsPendingOtherPlayerReady()) Start();
        else
        {
            startPressed = true;
            pvpUI.SetWaitingForOtherPlayerAnim();
        }
    }

    public override void OnBackPressed()
    {
        startPressed = false;
        Menu.OnTournamentButtonPressed();
    }

    void Start()
    {
        // Cleared before the race, so a second ready signal can't start it again.
        isOtherReady = startPressed = false;
        pvpUI.ClearPendingOtherPlayerReady();
        Menu.SetTimeLeftTillNextRoundTo(0, activate: false);
        if (data is null) return;
        Bracket?.KeepResult();
        SceneController.Instance.Race(GameType.Tournament, data);
    }
}
