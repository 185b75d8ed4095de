namespace Brackenride;

// After a ride the player may send his drive to friends. The first challenge takes the drive to the race service; the others name its address there.
public static partial class FriendListManager
{
    /// <summary>Seconds that the recorder may take behind the goal.</summary>
    const float LongestWaitForDrive = 0.5f;

    const int IdLength = 20;

    /// <summary>Who is to be challenged with the next ride that is won.</summary>
    public static string autoSendInviteToID = "";

    static Track _track = new();

    static string ChallengeMessage => PlayerPrefsHelper.PlayerName + " challenged you!";

    public static ChallengeSendState GetChallengeSendState(string friendId)
    {
        if (_track.States.TryGetValue(friendId, out var state)) return state;
        Log.Error($"[FriendListManager] FriendId {friendId} not found in FriendListManager.challengeSendStates");
        return ChallengeSendState.NotSent;
    }

    /// <summary>A ride is over, and its drive can be sent.</summary>
    public static void ResetFirstTimeChallenging()
    {
        if (!HasFriends) return;
        _track = new Track();
        foreach (var friend in Friends)
            _track.States[friend.ID!] = GetHasChallengedThisTrack(friend.ID) || GetMaxChallengesReached(friend.ID)
                ? ChallengeSendState.Sent
                : ChallengeSendState.NotSent;
    }

    /// <summary>Sends him the drive that was just ridden.</summary>
    public static void ChallengeFriend(string friendId)
    {
        if (_track.States.TryGetValue(friendId, out var state) && state != ChallengeSendState.NotSent)
        {
            Log.Info($"[FriendListManager] State: {state}, do not challenge again");
            return;
        }
        if (GetHasChallengedThisTrack(friendId))
        {
            Log.Info("[FriendListManager] Has already sent challenge from this track, do not challenge again");
            return;
        }
        if (GetMaxChallengesReached(friendId))
        {
            Log.Info("[FriendListManager] Has reached max challenges, do not challenge");
            return;
        }
        _track.States[friendId] = ChallengeSendState.Sending;
        _sendingChallenge.Raise(friendId);
        if (TrackDataManager.Instance?.TrackData is not { } drive || !CanChallenge(drive.Time)) GiveUp(_track, friendId, TellIsTooSlow);
        else Send(_track, friendId, drive);
    }

    /// <summary>The player has chosen a friend, and now chooses a level.</summary>
    public static void OnFriendChallengedFromFriendList(string id) => autoSendInviteToID = id;

    public static void ResetAutoChallengeFriend() => autoSendInviteToID = "";

    public static string GetAutoChallengeFriendName() => GetFriendWithID(autoSendInviteToID)?.Profile?.Name ?? "";

    /// <summary>Whether somebody was chosen before the ride. He gets its drive as soon as it is recorded to its end.</summary>
    public static bool AutoChallengeFriend()
    {
        if (autoSendInviteToID == "") return false;
        if (GetFriendWithID(autoSendInviteToID) is null)
        {
            ResetAutoChallengeFriend();
            return false;
        }
        CoroutineRunner.Run(ChallengeWhenRecorded());
        return true;
    }

    /// <summary>Slow rides aren't recorded to their end.</summary>
    static void TellIsTooSlow() =>
        ConfirmableTemplateProvider.Tell("Too slow for a challenge", "Your ride took too long to be sent to a friend. Be faster next time!");

    static IEnumerator<Wait?> ChallengeWhenRecorded()
    {
        yield return null;
        for (var waited = 0f; TrackDataManager.Instance?.TrackData is null && waited < LongestWaitForDrive; waited += Time.RealDelta) yield return null;
        // The player may have left meanwhile, and thereby given it up.
        if (autoSendInviteToID == "") yield break;
        ChallengeFriend(autoSendInviteToID);
        ResetAutoChallengeFriend();
    }

    static void Send(Track track, string friendId, TrackData drive)
    {
        var challenge = new FriendlyChallenge
        {
            FriendId = friendId,
            LevelID = drive.LevelId,
            ChallengeGameTime = drive.Time,
            ChallengeMessage = ChallengeMessage,
            ChallengeStatus = Status.NotStarted,
            ChallengeTime = DateTime.Now,
        };
        challenge.GenerateID();
        challenge.ChallengeReplayAddress = track.ReplayAddress ??= KeepDrive(drive);
        Saved.Unsent.Add(challenge);
        SaveUnsent();
        Send(track, challenge, drive);
    }

    static void Send(Track track, FriendlyChallenge challenge, TrackData drive)
    {
        if (track.IsFirstTimeChallenging)
        {
            track.IsFirstTimeChallenging = false;
            FriendListFirebaseFunctions.ChallengeFriend(challenge, drive.GetCompressed(),
                () => OnDriveUploaded(track, challenge), () => OnUploadFailed(track, challenge), error =>
            {
                // That is between these two. The next one takes the drive along.
                track.IsFirstTimeChallenging = true;
                foreach (var other in track.TakeWaiting()) Send(track, other, drive);
                OnChallengeRefused(track, challenge, error);
            });
        }
        else if (!track.IsUploaded) track.Waiting.Add(challenge);
        else SendAddress(track, challenge);
    }

    static void SendAddress(Track track, FriendlyChallenge challenge) => FriendListFirebaseFunctions.ChallengeFriend(
        challenge, track.ReplayAddress!, challenge.LevelID,
        () => OnChallengeSent(track, challenge), () => OnChallengeSendFailed(track, challenge), error => OnChallengeRefused(track, challenge, error));

    static void OnDriveUploaded(Track track, FriendlyChallenge first)
    {
        (track.ReplayAddress, track.IsUploaded) = (first.ChallengeReplayAddress, true);
        if (track.ReplayAddress.IsNullOrEmpty()) Log.Error("[ChallengeFriends] Replay address null???");
        foreach (var challenge in track.TakeWaiting()) SendAddress(track, challenge);
        OnChallengeSent(track, first);
    }

    /// <summary>The next try takes the drive along again.</summary>
    static void OnUploadFailed(Track track, FriendlyChallenge first)
    {
        track.IsFirstTimeChallenging = true;
        foreach (var challenge in track.TakeWaiting()) OnChallengeSendFailed(track, challenge);
        OnChallengeSendFailed(track, first);
    }

    static void OnChallengeSent(Track track, FriendlyChallenge challenge)
    {
        OpenSentChallenge(challenge);
        track.States[challenge.FriendId!] = ChallengeSendState.Sent;
        _challengeSent.Raise(challenge.FriendId!);
    }

    static void OnChallengeSendFailed(Track track, FriendlyChallenge challenge) =>
        GiveUp(track, challenge, static () => ConfirmableTemplateProvider.Tell("Failed to connect", "Failed to send the challenge drive"));

    static void OnChallengeRefused(Track track, FriendlyChallenge challenge, RaceError error)
    {
        if (!error.IsAboutStrangers) OnChallengeSendFailed(track, challenge);
        else if (GetFriendWithID(challenge.FriendId) is null) GiveUp(track, challenge, () => ChallengeAnswers.TellIsElsewhere(challenge.FriendId!));
        else
        {
            // It is open like those from another server, and moves along like them as soon as both have been on the same one.
            OpenSentChallenge(challenge);
            track.States[challenge.FriendId!] = ChallengeSendState.Sent;
            _challengeSendingFailed.Raise(challenge.FriendId!);
            ChallengeAnswers.TellIsElsewhere(challenge.FriendId!, " Your challenge waits until then.");
        }
    }

    static void GiveUp(Track track, FriendlyChallenge challenge, Action tell)
    {
        if (Saved.Unsent.Remove(challenge)) SaveUnsent();
        GiveUp(track, challenge.FriendId!, tell);
    }

    static void GiveUp(Track track, string friendId, Action tell)
    {
        tell();
        track.States[friendId] = ChallengeSendState.NotSent;
        _challengeSendingFailed.Raise(friendId);
    }

    /// <summary>From now on it waits for the friend's result, which may have come before the race service's answer.</summary>
    static void OpenSentChallenge(FriendlyChallenge challenge)
    {
        if (!Saved.Unsent.Remove(challenge)) return;
        Challenges.Add(challenge);
        SaveUnsent();
        SaveChallenges();
        SetReplays(challenge);
    }

    /// <summary>What was on its way when the game was closed goes out again; the race service knows by the id if it has it already.</summary>
    static void SendUnsentChallenges()
    {
        foreach (var challenge in Saved.Unsent.ToList())
        {
            if (GetFriendWithID(challenge.FriendId) is null) Saved.Unsent.Remove(challenge);
            else SendAgain(challenge);
        }
        SaveUnsent();
    }

    /// <summary>The player's friends may answer on the server on which he is now. Where they have answered already, he hears it here too.</summary>
    static void TakeChallengesAlong()
    {
        foreach (var challenge in Challenges.Where(IsAwaitingAnswer).ToList()) SendAgain(challenge);
    }

    static void SendAgain(FriendlyChallenge challenge)
    {
        var address = challenge.ChallengeReplayAddress ?? "";
        if (ReplayBank.Find(address) is { } drive) FriendListFirebaseFunctions.ChallengeFriend(challenge, drive.GetCompressed(), Open, null, Forget);
        else FriendListFirebaseFunctions.ChallengeFriend(challenge, address, challenge.LevelID, Open, null, Forget);

        void Open() => OpenSentChallenge(challenge);

        void Forget(RaceError error)
        {
            // A friend may still join this server. A drive that is lost, or that the service won't take, stays so.
            if (!error.IsAboutStrangers && Saved.Unsent.Remove(challenge)) SaveUnsent();
        }
    }

    /// <summary>The ride whose drive is sent. Answers that come after the next one has begun still belong to it.</summary>
    sealed class Track
    {
        /// <summary>By friend.</summary>
        public readonly Dictionary<string, ChallengeSendState> States = [];

        /// <summary>These go out as soon as the drive has its address.</summary>
        public readonly List<FriendlyChallenge> Waiting = [];

        public bool IsFirstTimeChallenging = true, IsUploaded;

        /// <summary>Under this the race service will have the drive.</summary>
        public string? ReplayAddress;

        public List<FriendlyChallenge> TakeWaiting()
        {
            List<FriendlyChallenge> waiting = [.. Waiting];
            Waiting.Clear();
            return waiting;
        }
    }
}
