/*
 * Runs a tournament from joining it to the last race. StartNewTournament asks for the drive of the
 * first round and for the riders; when both have come, SetPlayerInfos lets the bracket fill, and
 * AdjustWaitingForPlayersIndexAtStartOfTournament counts the arrivals until the race can start. A
 * win raises currentRoundIndex and loads only the next drive, while a loss or the final win ends
 * in End. The two fetch states, awaitingPlayers and doServerReceivingOnEnable together decide
 * whether a round is ready, and _request keeps outdated answers out.
 */
namespace Brackenride;

// The rounds: who is awaited, whom the player races, and who goes on.
public sealed partial class TournamentScreenUI : ICancelHandler
{
    /// <summary>Seconds for which the others wait until the next round.</summary>
    const float TimeToNextRound = 60;

    /// <summary>Real seconds in which riders come. Some are there before the player.</summary>
    const float AtOnce = 0.02f, WayTime = 0.3f;
    static readonly (float Least, float Most) _joinTime = (0.05f, 1.5f);

    public TournamentState tournamentState;

    /// <summary>Which tournament it is.</summary>
    public int currentTournamentIndex;

    /// <summary>From 0; 3 once the final is won.</summary>
    public int currentRoundIndex;

    /// <summary>
    /// The track is fetched anew for each round, the profiles once for the tournament; a retry
    /// resets only what has failed.
    /// </summary>
    public ServerLoadState trackFetchState, profileFetchState;

    PlayerProfileSimple[]? currentTournamentProfiles;
    /// <summary>
    /// Slots of the current bracket that are still to be filled. SetPlayerInfos sets it to the size
    /// of the bracket, and the round can't be ready until it is back at 0.
    /// </summary>
    int awaitingPlayers;

    /// <summary>Riders or a drive came while the page was closed.</summary>
    bool doServerReceivingOnEnable;

    /// <summary>Answers to what was asked before it changed come too late.</summary>
    int _request;

    int _shownSeconds = -1;

    public enum TournamentState { NotStarted = 0, OnGoing = 1, Ended = 2 }

    public enum ServerLoadState { NotStarted = 0, Failed = 1, Successful = 2 }

    /// <summary>There with the menu, be it that nobody has seen the page yet.</summary>
    public static TournamentScreenUI? Instance => MainMenuUI.Instance?.TournamentScreen?.GetComponent<TournamentScreenUI>();

    /// <summary>The drive that the player races in this round.</summary>
    public TrackData? CurrentTrackData { get; private set; }

    static MainMenuUI Menu => MainMenuUI.Instance!;

    /// <summary>
    /// Index 3, after the final, falls to the top bracket too, so ShowRound still has slots to work
    /// on when the tournament is over.
    /// </summary>
    List<PlayerInfoUI> CurrentBracket => currentRoundIndex switch { 0 => PlayerInfoUIsLowerBracket, 1 => PlayerInfoUIsMiddleBracket, _ => PlayerInfoUIsTopBracket };

    /// <summary>
    /// The last condition matters when all data came while the page was closed: nobody has been
    /// counted yet, so awaitingPlayers is 0 although no rider has been shown.
    /// </summary>
    bool IsRoundReady => trackFetchState == ServerLoadState.Successful && profileFetchState == ServerLoadState.Successful && awaitingPlayers == 0 && !doServerReceivingOnEnable;

    public int GetCurrentTournamentIndex() => currentTournamentIndex;

    public int GetCurrentRoundIndex() => currentRoundIndex;

    public TrackData? GetTrackData() => CurrentTrackData;

    public TournamentState GetCurrentTournamentState() => tournamentState;

    public void StartNewTournament(int tournamentId)
    {
        // The last one has to be settled first.
        if (tournamentState != TournamentState.NotStarted) return;
        (tournamentState, currentTournamentIndex, currentRoundIndex, awaitingPlayers) = (TournamentState.OnGoing, tournamentId, 0, 0);
        foreach (var slot in (IEnumerable<PlayerInfoUI>)[.. PlayerInfoUIsLowerBracket, .. PlayerInfoUIsMiddleBracket, .. PlayerInfoUIsTopBracket])
        {
            slot.SetPlayerAsLost(false);
            slot.DisablePlayerUI();
        }
        foreach (var way in OwnWays) way.Alpha = 0;
        // Raised before the two loads, since each remembers the number it started with. Answers
        // meant for an earlier tournament then no longer match.
        _request++;
        LoadTournamentData();
        LoadPlayerProfiles();
        // The first slot of the lower bracket is the player's own; the loaded riders fill the
        // slots from 1 on.
        var own = PlayerInfoUIsLowerBracket[0];
        own.SetPlayerProfile(LocalProfileProvider.GetSimple());
        own.SetUIAccordingToCurrentProfile();
        own.EnablePlayerUI();
        ShowRound();
    }

    /// <summary>The player has won his race, and goes on.</summary>
    public void OnTournamentGameWon()
    {
        if (tournamentState != TournamentState.OnGoing) return;
        // Raised before End, which stores the index as the number of races won. Winning the final
        // turns 2 into 3, and that picks the last prize.
        currentRoundIndex++;
        if (currentRoundIndex < TournamentManager.RoundsPerTournament) LoadTournamentData();
        else End();
    }

    /// <summary>Called after that.</summary>
    public void SetTimeToNextRound()
    {
        // After a won final the tournament has already ended, so no countdown starts and an ad is
        // tried instead. This relies on OnTournamentGameWon having run first.
        if (tournamentState == TournamentState.OnGoing) Menu.SetTimeLeftTillNextRoundTo(TimeToNextRound, activate: true);
        else AdManager.Instance?.TryToShowInterstitial();
    }

    /// <summary>
    /// The round index stays as it is, so End keeps the wins so far: a loss in the second round,
    /// index 1, counts as one win.
    /// </summary>
    public void OnTournamentLost(bool showAd)
    {
        if (tournamentState != TournamentState.OnGoing) return;
        End();
        if (showAd) AdManager.Instance?.TryToShowInterstitial();
    }

    /// <summary>The others have waited long enough.</summary>
    public void ForceStartTournamentOnTimeRanOut()
    {
        // Without a complete round there is nothing to race, so running out of time has the same
        // effect as agreeing to quit.
        if (!IsRoundReady)
        {
            OnQuitTournamentAgreed();
            return;
        }
        // An open question would lie over the race.
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        MeetOpponent();
        PVPUI.Instance?.OnStartGamePressed();
    }

    /// <param name="add">One more is expected; else one has come.</param>
    public void AdjustWaitingForPlayersIndexAtStartOfTournament(bool add)
    {
        // With four slots the count goes 4, 3, 2, 1, 0, and only the step to 0 goes on.
        // MeetOpponent comes before ShowRound, because ShowRound reads the opponent's name from
        // the drive that MeetOpponent has just changed.
        awaitingPlayers += add ? 1 : -1;
        if (awaitingPlayers != 0) return;
        MeetOpponent();
        Menu.StartPVPWaitForOtherPlayer();
        ShowRound();
    }

    /// <summary>
    /// The quit button is shown only while the round is ready, so until then cancelling does
    /// nothing here, yet true is returned all the same.
    /// </summary>
    public bool OnCancel()
    {
        if (quitButton.SceneObject.IsActive) quitButton.Click();
        return true;
    }

    protected override void OnCreate()
    {
        continueButton.AddListener(OnContinuePressed);
        quitButton.AddListener(OnQuitTournamentPressed);
    }

    protected override void OnEnable()
    {
        SetEndOfTournament();
        PVPUI.Instance?.SetState(PVPUI.PVPUIState.Greeting);
        DailyReward.SetActive(TournamentManager.Instance?.IsDailyTournamentWinRewardAvailable(currentTournamentIndex) ?? true);
        ShowRound();
        // Catches up on answers that came while the page was closed. The first call clears the
        // flag and lets the riders in if both loads succeeded; the second asks about a retry if
        // one of them failed.
        if (!doServerReceivingOnEnable) return;
        SetReadyAfterReceivingAllData();
        CheckServerDataLoad();
    }

    protected override void OnUpdate()
    {
        if (MainMenuUI.Instance is not { } menu) return;
        var seconds = menu.GetTimeLeftTillNextRound();
        TimeLeftObject.SetActive(seconds >= 0);
        // The text is written only when the whole second changes: 59.9 and 59.1 both give 59s. The
        // initial -1 equals no shown second, so the first one is written.
        if (seconds >= 0 && (int)seconds != _shownSeconds) TimeLeft.Value = $"{_shownSeconds = (int)seconds}s";
    }

    void LoadTournamentData()
    {
        foreach (var slot in CurrentBracket) slot.SetPlayerToWaitState();
        trackFetchState = ServerLoadState.NotStarted;
        // The round is remembered besides the request, because a win moves on to the next round
        // without raising _request.
        var (request, round) = (_request, currentRoundIndex);
        TournamentManager.Instance!.GetTournamentDrive(currentTournamentIndex, round, drive =>
        {
            if (request == _request && round == currentRoundIndex) OnTournamentDataLoaded(drive);
        }, () =>
        {
            if (request == _request && round == currentRoundIndex) OnTournamentDataFetchFailed();
        });
    }

    void LoadPlayerProfiles()
    {
        profileFetchState = ServerLoadState.NotStarted;
        var request = _request;
        TournamentManager.Instance!.GetProfiles(riders =>
        {
            if (request == _request) OnPlayerProfilesReceived(riders);
        }, () =>
        {
            if (request == _request) ProfileFetchFailed();
        });
    }

    void OnTournamentDataLoaded(TrackData drive)
    {
        (CurrentTrackData, trackFetchState) = (drive, ServerLoadState.Successful);
        // Both calls are needed. If the riders are there too, the first lets them in; if their
        // fetch has failed already, the second opens the question that was held back until both
        // had answered.
        SetReadyAfterReceivingAllData();
        CheckServerDataLoad();
    }

    void OnTournamentDataFetchFailed()
    {
        trackFetchState = ServerLoadState.Failed;
        CheckServerDataLoad();
    }

    void OnPlayerProfilesReceived(PlayerProfileSimple[] riders)
    {
        (currentTournamentProfiles, profileFetchState) = (riders, ServerLoadState.Successful);
        // Slot i gets rider i - 1, as slot 0 is the player's. Surplus riders are ignored, and with
        // too few the last slots get no new profile.
        for (var i = 1; i < PlayerInfoUIsLowerBracket.Count && i <= riders.Length; i++) PlayerInfoUIsLowerBracket[i].SetPlayerProfile(riders[i - 1]);
        SetReadyAfterReceivingAllData();
        CheckServerDataLoad();
    }

    void ProfileFetchFailed()
    {
        profileFetchState = ServerLoadState.Failed;
        CheckServerDataLoad();
    }

    /// <summary>The riders come before the player's eyes.</summary>
    void SetReadyAfterReceivingAllData()
    {
        // Set afresh at each call: on a closed page it puts the work off until OnEnable, on an
        // open one it clears an earlier delay.
        doServerReceivingOnEnable = !IsActiveAndEnabled;
        if (doServerReceivingOnEnable || trackFetchState != ServerLoadState.Successful || profileFetchState != ServerLoadState.Successful) return;
        SetPlayerInfos();
    }

    void CheckServerDataLoad()
    {
        // Waits until both fetches have answered, so that two failures lead to one question and
        // not to two.
        if (tournamentState != TournamentState.OnGoing || trackFetchState == ServerLoadState.NotStarted || profileFetchState == ServerLoadState.NotStarted) return;
        if (trackFetchState != ServerLoadState.Failed && profileFetchState != ServerLoadState.Failed) return;
        doServerReceivingOnEnable = !IsActiveAndEnabled;
        if (doServerReceivingOnEnable) return;
        new Confirmable.Builder()
            .SetTitleAndDescr("Failed to connect", "Failed to join the tournament, would you like to retry")
            .SetRightButton(new("Retry", 4)).SetRightCallback(() =>
            {
                if (profileFetchState == ServerLoadState.Failed) LoadPlayerProfiles();
                if (trackFetchState == ServerLoadState.Failed) LoadTournamentData();
            })
            .SetLeftButton(new("Quit", 4)).SetLeftCallback(OnQuitTournamentAgreed).SetCloseCallback(OnQuitTournamentAgreed)
            .BuildAndOpen();
    }

    void SetPlayerInfos()
    {
        if (currentTournamentProfiles is not { Length: > 0 }) return;
        // The first round fills in the profiles of the whole lower bracket. Later rounds fade in
        // the player's way there, round index 1 using way 0, unless it is visible already.
        if (currentRoundIndex == 0)
            foreach (var slot in PlayerInfoUIsLowerBracket) slot.SetUIAccordingToCurrentProfile();
        else if (OwnWays[currentRoundIndex - 1] is { Alpha: 0 } way) Tweens.Value(0, 1, WayTime, alpha => way.Alpha = alpha).InRealTime().For(way);
        // Set before the slots are started, so that the arrivals have a number to count down from.
        awaitingPlayers = CurrentBracket.Count;
        ShowRound();
        // In later rounds the chance of being there already grows as time passes: with 60 seconds
        // left it is 20 / -25 + 1 = 0.2, with 52.5 it is 0.5, and from 40 down it is 1 or more. In
        // the first round nobody but the player is there at once.
        var timeLeft = Menu.GetTimeLeftTillNextRound();
        for (var i = 0; i < CurrentBracket.Count; i++)
        {
            // The less time is left, the more of them have come already.
            var isThere = currentRoundIndex != 0 && (timeLeft - 40) / -25 + 1 > Helpers.RandomFloat01;
            CurrentBracket[i].SetPlayerUI(i == 0 ? 0 : isThere ? AtOnce : Chance.Range(_joinTime.Least, _joinTime.Most));
        }
    }

    /// <summary>The drive is ridden by whom the bracket shows. Others may have been on the versus page since.</summary>
    void MeetOpponent()
    {
        // The profile is overwritten in the drive itself, so ShowRound and the versus page name
        // the same rider as the bracket. If either is missing the drive stays as it is, and the
        // page gets whatever there is, even null.
        if (CurrentTrackData is { } drive && CurrentBracket[0].GetOpponentProfile() is { } opponent) drive.Profile = opponent;
        PVPUI.Instance?.SetData(CurrentTrackData, GameType.Tournament);
    }

    void ShowRound()
    {
        // The round is capped for display, because the index is one past the last round once the
        // final is won: index 1 shows 2/3, and index 3 still shows 3/3.
        var (isReady, round) = (IsRoundReady && tournamentState == TournamentState.OnGoing, Math.Min(currentRoundIndex, TournamentManager.RoundsPerTournament - 1));
        continueButton.IsInteractable = isReady;
        quitButton.SceneObject.SetActive(isReady);
        LookingForPlayers.SetActive(!isReady && tournamentState == TournamentState.OnGoing);
        Round.Value = $"Round {round + 1}/{TournamentManager.RoundsPerTournament}";
        Opponent.Value = isReady ? $"against {CurrentTrackData?.Profile?.Name.ShownName()}" : "";
        CurrentBracket[0].OpponentInfo!.NextMark.SetActive(isReady);
    }

    void OnContinuePressed()
    {
        if (awaitingPlayers > 0) return;
        if (CurrentTrackData is null)
        {
            Log.Error("NO TRACK DATA?");
            return;
        }
        // The versus page has to hold this round's drive before the menu switches to it.
        MeetOpponent();
        // He has said so before, but a race that couldn't begin has used that up.
        PVPUI.Instance?.OtherPlayerReady();
        Menu.SetMainMenuToPVPState();
    }
}
