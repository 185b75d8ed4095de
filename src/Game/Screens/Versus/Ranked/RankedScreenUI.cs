/*
 * Shows the player's ranked standing and last race, and starts the search for an opponent.
 * Enabling it refreshes the texts and rebuilds the one-row list of the last race. The play button
 * opens the versus page without data and asks RankedManager for a drive. Whichever callback
 * answers must first pass IsWaiting, which compares the number taken at the click with _search and
 * looks at the state of both pages. A failed search offers a retry, which runs the same click
 * handler again.
 */
namespace Brackenride;

/// <summary>The home of ranked races. <see cref="RankedPage"/> lays it out.</summary>
public sealed class RankedScreenUI : Component
{
    public GenericButton playButton = null!, matchHistoryButton = null!;
    public Text localTrophies = null!, rankedWins = null!, rankedLosses = null!;
    public Text PlayerName = null!;
    public Image PlayerFlag = null!, PlayerPicture = null!;

    public RankedScreenLeaderboardUI Leaderboard = null!;

    /// <summary>Has room for the last race only.</summary>
    public OSVLayoutModule LastMatch = null!;

    /// <summary>
    /// Disposed and made anew whenever the page is enabled, so that a race driven meanwhile shows
    /// up.
    /// </summary>
    OSVEngine? _lastMatch;

    /// <summary>Goes up with each search: the answer to an earlier one comes too late.</summary>
    int _search;

    static RankedManager Ranked => RankedManager.Instance;

    static MainMenuUI Menu => MainMenuUI.Instance!;

    public void SetTexts()
    {
        (localTrophies.Value, rankedWins.Value, rankedLosses.Value) =
            (Helpers.FormatAmount(LocalDataManager.Instance.Trophies), RankedManager.GetRankedWins(), RankedManager.GetRankedLosses());
        PlayerPicture.Sprite = RankedPage.PictureOf(RiderTemplates.LookOf(RiderTemplates.Chosen));
    }

    public void OnPlayClicked()
    {
        Log.Info("[RankedScreenUI] Get Ranked TrackData");
        // The number is taken before the request, and both callbacks capture it. If a first click
        // gets 1 and a second gets 2, the answer to 1 finds _search at 2 and is dropped.
        var (search, versus) = (++_search, PVPUI.Instance!);
        // The old drive has to go first: IsWaiting wants GetData() to be null, so a drive left
        // from an earlier race would make the new answer be ignored.
        versus.SetData(null, GameType.Ranked);
        versus.SetState(PVPUI.PVPUIState.Greeting);
        Menu.SetMainMenuToPVPState();
        Ranked.GetRankedDrive(drive =>
        {
            if (!IsWaiting(search)) return;
            Log.Info("[RankedScreenUI] Ranked TrackData got, open PVP UI");
            versus.SetData(drive, GameType.Ranked);
        }, () =>
        {
            if (IsWaiting(search)) OfferRetry();
        });
    }

    /// <summary>
    /// The content gets its data once it has been created. Without a PopupController nothing opens.
    /// </summary>
    public void OnMatchHistoryClicked() => PopupController.Instance?.EnqueueRequest(new OpenCustomContentRequest(
        CustomContentType.MatchHistory, OnContentCreated: static content => (content as MatchHistoryContentUI)?.SetData(Ranked.MatchHistoryData)));

    protected override void OnCreate()
    {
        playButton.AddListener(OnPlayClicked);
        matchHistoryButton.AddListener(OnMatchHistoryClicked);
    }

    protected override void OnEnable()
    {
        SetTexts();
        var history = Ranked.MatchHistoryData;
        matchHistoryButton.SceneObject.SetActive(history.Count > 0);
        _lastMatch?.Dispose();
        // The count is 0 or 1, so a longer history still shows just its entry at index 0.
        _lastMatch = new OSVEngine(LastMatch, Math.Min(1, history.Count), RankRows.Match, i => history[i]);
    }

    /// <summary>Whoever has turned back meanwhile, or searches again, isn't disturbed.</summary>
    bool IsWaiting(int search) => search == _search && Menu.GetCurrentState() == MainMenuState.PvpScreen
        && PVPUI.Instance is { CurrentState: PVPUI.PVPUIState.Greeting } versus && versus.GetData() is null;

    /// <summary>
    /// Retrying goes through OnPlayClicked and so takes a new search number. Declining and closing
    /// both lead back to the ranked page.
    /// </summary>
    void OfferRetry()
    {
        Log.Warning("[RankedScreenUI] Error fetching ranked opponent drive");
        new Confirmable.Builder()
            .SetTitleAndDescr("Failed to connect", "Failed to find an opponent, try again?\n If the problem persists, try restarting the game")
            .SetRightButton(new("Retry")).SetRightCallback(OnPlayClicked)
            .SetLeftCallback(Menu.SetMainMenuToRankedState).SetCloseCallback(Menu.SetMainMenuToRankedState)
            .BuildAndOpen();
    }
}
