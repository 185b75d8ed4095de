/*
 * Fills the mode tiles each time the page is enabled and sends the player on from a click.
 * OnEnable draws the posters, then stops if the version check holds; otherwise it sets the locks
 * and the news, and may ask for a name or try the ranked announcement. Ranked goes through a check
 * of trophy ranges first, with _isConnecting as the mark that one is running: OnRankedClicked sets
 * it, EndConnecting clears it for both callbacks, and ShowRankedNews reads it.
 */
namespace Brackenride;

/// <summary>The ways to race against others. <see cref="ModesPage"/> lays them out.</summary>
public sealed class GameModeSelectionUI : Component
{
    /// <summary>
    /// Tournament ids run from 0 to one below this, so 0 and 1 are asked for the news.
    /// </summary>
    const int Tournaments = 2;

    public GenericButton tournamentButton = null!, rankedButton = null!, friendsButton = null!, eventButton = null!;

    /// <summary>Asks for a name where the player has none yet.</summary>
    public SceneObject nameChangeWindow = null!;

    /// <summary>Each lies over its tile and darkens it.</summary>
    public SceneObject tournamentLock = null!, rankedLock = null!, friendLock = null!, eventLock = null!;

    /// <summary>From which level on a tile is open.</summary>
    public Text tournamentUnlockLevel = null!, rankedUnlockLevel = null!, friendsUnlockLevel = null!, eventsUnlockLevel = null!;

    /// <summary>The player stands on the first two himself.</summary>
    public Image TournamentPoster = null!, RankedPoster = null!, FriendsPoster = null!;

    /// <summary>What is going on there now, in few words.</summary>
    public Text TournamentNews = null!, RankedNews = null!, FriendsNews = null!, EventNews = null!;

    bool _isConnecting;

    public void SetGameModeLockedStatus()
    {
        Lock(rankedButton, rankedLock, rankedUnlockLevel, !RankedManager.Instance.IsRankedUnlocked, RankedManager.Instance.RankedUnlockLevel);
        // Without a manager the level falls back to 0, and the tile reads level 2.
        Lock(tournamentButton, tournamentLock, tournamentUnlockLevel, !TournamentSelectionUI.IsTournamentOpen(),
            TournamentManager.Instance?.TournamentUnlockLevel ?? 0);
        Lock(eventButton, eventLock, eventsUnlockLevel, EventDataManager.Instance is not { IsEventUnlocked: true },
            EventDataManager.Instance?.UnlockLevel ?? 0);
        Lock(friendsButton, friendLock, friendsUnlockLevel, !FriendListManager.IsFriendListUnlocked, FriendListManager.FriendsUnlockLevel);
    }

    public void OnTournamentClicked() => MainMenuUI.Instance!.SetMainMenuToTournamentState();

    /// <summary>First it has to be known where there are opponents.</summary>
    public void OnRankedClicked()
    {
        // ForcePlayfabLogin comes through here too, so a retry is held to the same two conditions
        // as a click.
        if (_isConnecting || !RankedManager.Instance.IsRankedUnlocked) return;
        _isConnecting = true;
        ShowRankedNews();
        RankedManager.Instance.CheckTrophyRangesOnFirebase(OnPlayfabLogInSuccess, OnPlayfabLogInFailed);
    }

    public void OnRaceFriendsPressed() => MainMenuUI.Instance!.SetMainMenuToFriendsState();

    public void OnEventsPressed() => MainMenuUI.Instance!.SetMainMenuState(MainMenuState.Events);

    public void OnPlayfabLogInSuccess()
    {
        // The menu changes only if the player is still on the page, so a late answer can't pull
        // him away from another.
        if (EndConnecting()) MainMenuUI.Instance!.SetMainMenuToRankedState();
    }

    public void OnPlayfabLogInFailed()
    {
        if (!EndConnecting()) return;
        ConfirmableTemplateProvider.Retry("Failed to connect", "Failed to conncet to the server, do you want to try again?", ForcePlayfabLogin);
    }

    public void ForcePlayfabLogin() => OnRankedClicked();

    protected override void OnCreate()
    {
        tournamentButton.AddListener(OnTournamentClicked);
        rankedButton.AddListener(OnRankedClicked);
        friendsButton.AddListener(OnRaceFriendsPressed);
        eventButton.AddListener(OnEventsPressed);
    }

    protected override void OnEnable()
    {
        // Leaving the page during a check would otherwise keep the ranked tile dead until the
        // answer came.
        _isConnecting = false;
        // While the game loads, all pages open once, and nobody looks.
        if (!Curtain.IsDown) ShowPosters();
        // Posters come before this; when it holds, the locks, news and windows after it stay as
        // they were.
        if (RankedManager.IsLockedForGameModeLockedbyVersion(static () => MainMenuUI.Instance!.OpenBikeCustomization())) return;
        SetGameModeLockedStatus();
        ShowNews();
        nameChangeWindow.SetActive(PlayerNames.IsMissing && (RankedManager.Instance.IsRankedUnlocked || TournamentSelectionUI.IsTournamentOpen()));
        // One window at a time.
        if (!Curtain.IsDown && !nameChangeWindow.IsSwitchedOn) RankedManager.Instance.TryShowRankedModeUnlockedPopUp();
    }

    void ShowPosters()
    {
        // The player's look and the skin worn on his current bike are read anew at each drawing,
        // so the posters follow a change.
        var (player, bike) = (RiderTemplates.LookOf(RiderTemplates.Chosen),
            ItemDataManager.Instance.GetWornSkinForBike(BikeDataManager.Instance.CurrentBike).Look);
        TournamentPoster.Sprite = RacePosters.Tournament(player, Rivals.Halvard.Look, Rivals.Pell.Look);
        RankedPoster.Sprite = RacePosters.Ranked(player, bike, Rivals.Ilka);
        FriendsPoster.Sprite = RacePosters.Friends(Rivals.Odalys.Look, Rivals.Sorrel.Look);
    }

    static void Lock(GenericButton poster, SceneObject veil, Text from, bool isLocked, int unlockLevel)
    {
        veil.SetActive(isLocked);
        // A locked tile is switched off as well as veiled, for three of the click handlers don't
        // check the lock themselves.
        poster.IsInteractable = !isLocked;
        from.Value = ModeUnlocks.ConditionOf(unlockLevel);
    }

    /// <returns>Whether the player is still here to hear it.</returns>
    bool EndConnecting()
    {
        var wasConnecting = _isConnecting;
        _isConnecting = false;
        if (!wasConnecting || !IsActiveAndEnabled) return false;
        ShowRankedNews();
        return true;
    }

    void ShowNews()
    {
        ShowRankedNews();
        // A missing manager gives null, which is not true, so it counts as none open.
        var open = Enumerable.Range(0, Tournaments).Count(static id => TournamentManager.Instance?.IsTournamentAvailable(id) == true);
        TournamentNews.Value = open == 0 ? "None open now" : $"{open} open today";
        var waiting = FriendListManager.Friends.Count(static f => FriendListManager.HasChallengeAgainstFriend(f.ID));
        // Challenges come before the number of friends: with 2 of 5 friends challenging, it reads
        // 2 challenges.
        FriendsNews.Value = waiting > 0 ? CountOf(waiting, "challenge")
            : FriendListManager.HasFriends ? CountOf(FriendListManager.Friends.Count, "friend")
            : "Invite a friend";
        // With no time known the text stays as it is; 50 minutes read as 0h 50min, and 26 hours as
        // 1d 2h.
        if (EventDataManager.Instance?.GetTimeLeftTillNextEvent() is { } left)
            EventNews.Value = left.Days > 0 ? $"{left.Days}d {left.Hours}h left" : $"{left.Hours}h {left.Minutes}min left";
    }

    static string CountOf(int count, string what) => count == 1 ? $"1 {what}" : $"{count} {what}s";

    void ShowRankedNews() => RankedNews.Value = _isConnecting ? "Connecting ..." : $"{Helpers.FormatAmount(LocalDataManager.Instance.Trophies)} trophies";
}
