using Brackenride.Online;

namespace Brackenride;

// Answering a friend's challenge, what comes of it, and watching both drives again.
public static partial class FriendListManager
{
    /// <summary>For the friend who has won, from whoever couldn't beat him.</summary>
    public const string DefeatMessage = "You win... This time";

    /// <summary>Fetches the friend's drive and brings the player to the versus page.</summary>
    /// <param name="lostCallback">As for <see cref="FriendListFirebaseFunctions.GetDrive"/>.</param>
    public static void StartChallengeUsingChallengeId(string? challengeId, Action? errorCallback, Action<bool>? lostCallback = null)
    {
        if (GetChallengeAgainstFriend(challengeId) is not { } challenge) return;
        CurrentChallenge = challenge;
        LevelController.Instance.SetFriendId(challenge.ChallengeId!);
        var place = MainMenuUI.Instance?.GetCurrentState();
        GetChallengeDrive(challenge, drive =>
        {
            // Whoever has gone elsewhere meanwhile isn't called back.
            if (CurrentChallenge == challenge && MainMenuUI.Instance?.GetCurrentState() == place) OnChallengeFetched(drive);
        }, errorCallback, lostCallback);
    }

    public static void GetChallengeDrive(string? challengeId, Action<TrackData> callback, Action? errorCallback) =>
        GetChallengeDrive(GetChallengeAgainstFriend(challengeId), callback, errorCallback);

    /// <param name="lostCallback">As for <see cref="FriendListFirebaseFunctions.GetDrive"/>.</param>
    public static void GetChallengeDrive(FriendlyChallenge? challenge, Action<TrackData> callback, Action? errorCallback, Action<bool>? lostCallback = null)
    {
        if (challenge is null)
        {
            Log.Error("no challenge found");
            errorCallback?.Invoke();
            return;
        }
        FriendListFirebaseFunctions.GetDrive(challenge.ChallengeReplayAddress, callback, errorCallback, lostCallback);
    }

    public static void OnChallengeFetched(TrackData drive)
    {
        if (LevelController.Instance.GameState != GameState.Null) return;
        if (CurrentChallenge is { } challenge)
        {
            (challenge.ChallengeStatus, challenge.ChallengeGameTime) = (Status.Started, drive.Time);
            SaveChallenges();
        }
        else Log.Error("started challenge, but challenge null");
        // The drive may have been long on its way.
        PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
        PVPUI.Instance?.SetData(drive, GameType.FriendlyChallenge);
        PVPUI.Instance?.SetState(PVPUI.PVPUIState.Greeting);
        MainMenuUI.Instance?.SetMainMenuToPVPState();
    }

    /// <summary>The race is over. The result stays here until the race service has it.</summary>
    public static void SetChallengeResult(string? challengeId, bool won, string message,
        TrackDataCompressed? replay, Action? callback = null, Action? errorCallback = null)
    {
        var time = GetTime(replay);
        if (won && replay is not null && time < MIN_CHALLENGE_REPLAY_TIME_SECONDS)
        {
            errorCallback?.Invoke();
            return;
        }
        if (GetChallengeAgainstFriend(challengeId) is not { ChallengeStatus: not Status.Finished } challenge)
        {
            Log.Error("trying to report challenge result, but no challenge found");
            errorCallback?.Invoke();
            return;
        }
        (challenge.ResultMessage, challenge.ChallengeStatus, challenge.Winner) = (message, Status.Finished, won ? Challenger.Me : Challenger.Friend);
        (challenge.ResultTime, challenge.ResultGameTime) = (DateTime.Now, time);
        if (time > MAX_CHALLENGE_REPLAY_TIME_MINUTES * 60) replay = null;
        challenge.ResultReplayAddress = replay is null ? "" : KeepDrive(replay.GetDecompressed());
        if (challenge.ResultReplayAddress == "") replay = null;
        SaveChallenges();
        Report(challenge, replay, callback, errorCallback);
    }

    /// <summary>Enters a race that is over into the history and counts it.</summary>
    /// <param name="received">The player rode last: he knows how it ended.</param>
    public static void AddNewFriendMatchHistoryData(FriendlyChallenge challenge, bool received)
    {
        Challenges.Remove(challenge);
        SaveChallenges();
        SentFriendlyMatchHistory.Insert(0, challenge);
        if (SentFriendlyMatchHistory.Count > LongestHistory) SentFriendlyMatchHistory.RemoveAt(SentFriendlyMatchHistory.Count - 1);
        SaveHistory();

        RaceScores.Add(challenge.FriendId!, won: challenge.Winner == Challenger.Me);

        if (!received) _onNewChallengeResult.Raise(challenge);
        _refreshFriends.Raise();
    }

    /// <summary>Lets the history know where both drives are.</summary>
    public static void SetReplays(FriendlyChallenge challenge)
    {
        var isKnown = false;
        foreach (var history in (ReadOnlySpan<List<FriendlyChallenge>>)[SentFriendlyMatchHistory, ReceivedFriendlyMatchHistoryData])
        {
            if (history.Find(c => c.ChallengeId == challenge.ChallengeId) is not { } entry) continue;
            (entry.ResultReplayAddress, entry.ChallengeReplayAddress, isKnown) = (challenge.ResultReplayAddress, challenge.ChallengeReplayAddress, true);
        }
        if (isKnown) SaveHistory();
    }

    /// <summary>Takes it back to where it came from, unanswered.</summary>
    public static void DismissChallenge(FriendlyChallenge challenge, Action? callback, Action? errorCallback) =>
        FriendListFirebaseFunctions.RemoveChallenges(challenge.FriendId!, [challenge.ChallengeId!], () =>
        {
            Challenges.Remove(challenge);
            SaveChallenges();
            _refreshFriends.Raise();
            callback?.Invoke();
        }, errorCallback);

    /// <summary>The player won't ride it, whoever offers it again.</summary>
    internal static void KeepAway(FriendlyChallenge challenge)
    {
        Saved.Dismissed.Add(challenge);
        SaveDismissed();
    }

    /// <summary>Shows both drives of a race that is over, side by side.</summary>
    /// <param name="lostCallback">As for <see cref="FriendListFirebaseFunctions.GetDrive"/>.</param>
    public static void WatchChallengeReplay(FriendlyChallenge? challenge, Action? errorCallback, Action<bool>? lostCallback = null)
    {
        if (challenge is not { IsReplayable: true })
        {
            Log.Error(challenge is null ? "no challenge found" : "Challenge is not replayable!!");
            errorCallback?.Invoke();
            return;
        }
        var place = MainMenuUI.Instance?.GetCurrentState();
        GetChallengeDrive(challenge, first => FriendListFirebaseFunctions.GetDrive(challenge.ResultReplayAddress, second =>
        {
            // Whoever has gone elsewhere meanwhile isn't called back.
            if (MainMenuUI.Instance?.GetCurrentState() != place) return;
            PopupController.Instance?.EnqueueRequest(new CloseAllRequest());
            if (challenge.WhoChallenged == Challenger.Me) StartReplay(challenge, first, second);
            else StartReplay(challenge, second, first);
        }, errorCallback, lostCallback), errorCallback, lostCallback);
    }

    static void StartReplay(FriendlyChallenge challenge, TrackData own, TrackData friends)
    {
        if (LevelController.Instance.GameState != GameState.Null) return;
        MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Null);
        MainMenuUI.Instance?.SetOpenStateAfterLevel(MainMenuState.Friends);
        SceneController.Instance.LoadLevel(challenge.LevelID, new RunPurpose(GameType.Repaly, own, friends));
        InGameUIController.Instance?.Switch<InGameUI_Replay>();
    }

    /// <summary>For lists that were damaged: nothing is being raced any more, nothing is there twice.</summary>
    public static void CleanChallengeList()
    {
        foreach (var challenge in Challenges.Where(static c => c.ChallengeStatus == Status.Started).ToList())
        {
            if (challenge.WhoChallenged == Challenger.Friend) SetChallengeResult(challenge.ChallengeId, false, "", null);
            else
            {
                challenge.ChallengeStatus = Status.NotStarted;
                Log.Error("wtf are you doing?");
            }
        }
        var rest = Challenges.DistinctBy(static c => c.ChallengeId).ToList();
        if (rest.Count > LongestHistory) rest = [.. rest.OrderByDescending(static c => c.ChallengeId, StringComparer.Ordinal).Take(LongestHistory)];
        Challenges.Clear();
        Challenges.AddRange(rest);
    }

    /// <summary>What the player has ridden stays here as well: it may have to be sent again, and to be watched.</summary>
    /// <returns>The address that it will have; empty when the race service wouldn't take it.</returns>
    static string KeepDrive(TrackData drive)
    {
        try
        {
            var address = RaceService.AddressOf(DriveText.Write(drive));
            if (!ReplayBank.Has(address)) ReplayBank.SaveReplayToLocalData(drive, address);
            return address;
        }
        catch (Refused refused)
        {
            Log.Warning($"This drive can't be sent to friends: {refused.Message}");
            return "";
        }
    }

    static void Report(FriendlyChallenge challenge, TrackDataCompressed? replay, Action? callback, Action? errorCallback) =>
        FriendListFirebaseFunctions.ReportChallengeResult(challenge, challenge.Winner == Challenger.Me, challenge.ResultMessage ?? "", replay, () =>
        {
            // His friend may be one no more.
            if (!Challenges.Contains(challenge)) return;
            SetReplays(challenge);
            AddNewFriendMatchHistoryData(challenge, received: true);
            callback?.Invoke();
        }, errorCallback);

    /// <summary>Of results that the race service hadn't confirmed when the game was closed.</summary>
    static void SendUnsentResults()
    {
        foreach (var challenge in Challenges.Where(static c => c is { WhoChallenged: Challenger.Friend, ChallengeStatus: Status.Finished }).ToList())
            ReportAgain(challenge);
    }

    static void ReportAgain(FriendlyChallenge challenge) =>
        Report(challenge, ReplayBank.Find(challenge.ResultReplayAddress ?? "")?.GetCompressed(), null, null);

    /// <summary>The race service has forgotten them too: nobody will answer any more.</summary>
    static void ForgetOldChallenges()
    {
        var first = DateTime.Now.AddDays(-RaceService.DaysKept);
        if (Challenges.RemoveAll(c => IsAwaitingAnswer(c) && c.ChallengeTime < first) > 0) SaveChallenges();
        if (Saved.Unsent.RemoveAll(c => c.ChallengeTime < first) > 0) SaveUnsent();
        if (Saved.Dismissed.RemoveAll(c => c.ChallengeTime < first) > 0) SaveDismissed();
    }

    static bool IsAwaitingAnswer(FriendlyChallenge challenge) => challenge is { WhoChallenged: Challenger.Me, ChallengeStatus: not Status.Finished };
}
