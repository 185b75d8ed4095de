/*
 * Lets a tournament race begin once the player has pressed start and the opponent is ready,
 * whichever comes first. After a result the same button leads back to the tournament menu instead.
 */
namespace Brackenride;

/// <summary>A round of a tournament. It begins when both riders are ready.</summary>
public sealed class PVPUITournament(PVPUI pvpUI, TrackData? data) : PVPUIHandlerBase(pvpUI, data)
{
    bool isOtherReady, startPressed;

    public override void OnEnable()
    {
        Present("Tournament", hasTrophies: false);
        pvpUI.HideOpponentLoading();
        pvpUI.ActivateBackButton(IsGreeting);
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
        // A ready signal after the player has gone back must not start the race.
        startPressed = false;
        Menu.OnTournamentButtonPressed();
    }

    void Start()
    {
        // Both marks are used up here, as is the pending one on the page, so another start needs
        // new ones.
        isOtherReady = startPressed = false;
        pvpUI.ClearPendingOtherPlayerReady();
        if (data is not null) SceneController.Instance.Race(GameType.Tournament, data);
    }
}
