/*
 * Opens the menu state behind each poster and veils the modes that aren't unlocked. Ranked takes a
 * detour: the click starts a check of the trophy ranges, and one of two callbacks ends it, going
 * on to the ranked menu or offering a retry. _isConnecting joins these steps; it blocks a second
 * click and lets a callback pass only while a check is awaited.
 */
namespace Brackenride;

// Where each poster leads, and which of them are still locked.
public sealed partial class GameModeSelectionUI
{
    /// <summary>Levels are counted from 1 for players, and the one after the last that counts is open too.</summary>
    const int ShownLevel = 2;

    bool _isConnecting;

    public void SetGameModeLockedStatus()
    {
        Lock(rankedLock, rankedUnlockLevel, !RankedManager.Instance.IsRankedUnlocked, RankedManager.Instance.RankedUnlockLevel);
        // A missing manager counts as locked, and its level falls back to 0, which reads as level
        // 2.
        Lock(tournamentLock, tournamentUnlockLevel, !IsTournamentOpen, TournamentManager.Instance?.TournamentUnlockLevel ?? 0);
        Lock(eventLock, eventsUnlockLevel, EventDataManager.Instance is not { IsEventUnlocked: true }, EventDataManager.Instance?.UnlockLevel ?? 0);
        Lock(friendLock, friendsUnlockLevel, !FriendListManager.IsFriendListUnlocked, FriendListManager.FriendsUnlockLevel);
    }

    public void OnTournamentClicked() => MainMenuUI.Instance!.SetMainMenuToTournamentState();

    /// <summary>First it has to be known where there are opponents.</summary>
    public void OnRankedClicked()
    {
        if (_isConnecting || !RankedManager.Instance.IsRankedUnlocked) return;
        _isConnecting = true;
        ShowRankedNews();
        RankedManager.Instance.CheckTrophyRangesOnFirebase(OnPlayfabLogInSuccess, OnPlayfabLogInFailed);
    }

    public void OnRaceFriendsPressed() => MainMenuUI.Instance!.SetMainMenuToFriendsState();

    public void OnEventsPressed() => MainMenuUI.Instance!.SetMainMenuState(MainMenuState.Events);

    public void OnPlayfabLogInSuccess()
    {
        if (EndConnecting()) MainMenuUI.Instance!.SetMainMenuToRankedState();
    }

    public void OnPlayfabLogInFailed()
    {
        if (!EndConnecting()) return;
        new Confirmable.Builder()
            .SetTitleAndDescr("Failed to connect", "Failed to conncet to the server, do you want to try again?")
            .SetRightButton(new("Retry")).SetRightCallback(ForcePlayfabLogin)
            .SetLeftButton(new("Cancel"))
            .BuildAndOpen();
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
        // A check begun before the page was left no longer counts, so the player can click again.
        _isConnecting = false;
        // When this check holds, locks, news and the name window stay as they were.
        if (RankedManager.IsLockedForGameModeLockedbyVersion(static () => MainMenuUI.Instance!.OpenBikeCustomization())) return;
        SetGameModeLockedStatus();
        ShowRankedNews();
        nameChangeWindow.SetActive(PlayerNames.IsMissing && (RankedManager.Instance.IsRankedUnlocked || IsTournamentOpen));
    }

    /// <summary>
    /// The level has to be passed, not just reached: with an unlock level of 3, a highest open
    /// level of 4 is needed.
    /// </summary>
    static bool IsTournamentOpen => TournamentManager.Instance is { } tournaments && tournaments.TournamentUnlockLevel < LevelDataManager.Instance.GetHighestOpenLevelNumber();

    static void Lock(SceneObject veil, Text from, bool isLocked, int unlockLevel)
    {
        veil.SetActive(isLocked);
        // An unlock level of 3 reads as level 5.
        from.Value = $"Unlocks after level {unlockLevel + ShownLevel}";
    }

    /// <returns>Whether the player is still here to hear it.</returns>
    bool EndConnecting()
    {
        // Read before it is cleared, for the answer counts only if a check was running and the
        // page is still active.
        var wasConnecting = _isConnecting;
        _isConnecting = false;
        if (!wasConnecting || !IsActiveAndEnabled) return false;
        ShowRankedNews();
        return true;
    }

    void ShowRankedNews() => RankedNews.Value = _isConnecting ? "Connecting ..." : $"{Helpers.FormatAmount(LocalDataManager.Instance.Trophies)} trophies";
}
