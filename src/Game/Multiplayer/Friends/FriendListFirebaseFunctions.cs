namespace Brackenride;

/// <summary>What the game asks the race service about friends, and how the answers reach the player's lists.</summary>
public static class FriendListFirebaseFunctions
{
    /// <summary>As many as the service listens to.</summary>
    const int MostNamed = 1000;

    public static OrderedDictionary<string, object?> BaseParameters => RaceLink.BaseFields;

    public static void CallFunction(string name, OrderedDictionary<string, object?> parameters, Action? callback, Action? errorCallback) =>
        CallFunction(name, parameters, _ => callback?.Invoke(), errorCallback);

    public static void CallFunction(string name, OrderedDictionary<string, object?> parameters, Action<string>? callback, Action? errorCallback) =>
        Call(name, parameters, callback, _ => errorCallback?.Invoke());

    public static void AddFriend(string friendId, Action? callback, Action? errorCallback) =>
        CallFunction("addFriend", With(("friendId", friendId)), callback, errorCallback);

    /// <summary>Nobody can be found by an id that was mistyped.</summary>
    /// <param name="awayCallback">Called in place of the other when nobody can say whether it was.</param>
    public static void AddFriendIfThere(string friendId, Action? callback, Action? errorCallback, Action? awayCallback = null)
    {
        IsThere(friendId, isThere =>
        {
            if (isThere) Call("addFriend", With(("friendId", friendId)), _ => callback?.Invoke(), Fail);
            else errorCallback?.Invoke();
        }, Fail);

        void Fail(RaceError error) => (error.IsAway ? awayCallback ?? errorCallback : errorCallback)?.Invoke();
    }

    public static void RemoveUser(Action? callback, Action? errorCallback) => CallFunction("removeUser", BaseParameters, callback, errorCallback);

    /// <summary>Sends the drive along.</summary>
    /// <param name="refusedCallback">Called in place of the other when the service has heard it and says no.</param>
    public static void ChallengeFriend(
        FriendListManager.FriendlyChallenge challenge, TrackDataCompressed? drive,
        Action? callback, Action? errorCallback, Action<RaceError>? refusedCallback = null) =>
        Challenge(challenge, "replayData", Pack(drive), drive?.L ?? challenge.LevelID, callback, errorCallback, refusedCallback);

    /// <summary>For a drive that the race service has already.</summary>
    /// <param name="refusedCallback">Called in place of the other when the service has heard it and says no.</param>
    public static void ChallengeFriend(
        FriendListManager.FriendlyChallenge challenge, string replayAddress, int levelId,
        Action? callback, Action? errorCallback, Action<RaceError>? refusedCallback = null) =>
        Challenge(challenge, "replayKey", replayAddress, levelId, callback, errorCallback, refusedCallback);

    public static void ReportChallengeResult(FriendListManager.FriendlyChallenge challenge, bool didChallengedPersonWon,
        string message, TrackDataCompressed? drive, Action? callback, Action? errorCallback) =>
        CallFunction("reportChallengeResult", With(
            ("friendId", challenge.FriendId), ("challengeResult", didChallengedPersonWon),
            ("message", message), ("challengeId", challenge.ChallengeId), ("testi", "lol"),
            ("replayData", Pack(drive)), ("gameTime", FriendListManager.GetTime(drive))), address =>
            {
                challenge.ResultReplayAddress = address;
                callback?.Invoke();
            }, errorCallback);

    public static void RemoveFriend(string friendId, Action? callback, Action? errorCallback) =>
        CallFunction("removeFriend", With(("friendId", friendId)), callback, errorCallback);

    public static void RemoveOldResults(string friendId, string[] keysToRemove, Action? callback, Action? errorCallback) =>
        CallFunction("removeOldResults", With(("friendId", friendId), ("resultsToRemove", keysToRemove)), callback, errorCallback);

    public static void RemoveChallenges(string friendId, string[] keysToRemove, Action? callback, Action? errorCallback) =>
        CallFunction("removeChallenges", With(("friendId", friendId), ("challengesToRemove", keysToRemove)), callback, errorCallback);

    public static void AddProfile(PlayerProfileExtended profile, Action? callback, Action? errorCallback) =>
        CallFunction("addProfile", With(("profile", JsonHelpers.Serialize(profile))), callback, errorCallback);

    public static void GetProfile(string playerId, Action<PlayerProfileExtended>? callback, Action? errorCallback) =>
        CallFunction("getProfile", new OrderedDictionary<string, object?> { ["version"] = "PROD", ["playerId"] = playerId }, answer =>
        {
            if (JsonHelpers.DeserializeObject<PlayerProfileExtended>(answer) is not { } profile)
            {
                errorCallback?.Invoke();
                return;
            }
            FriendListManager.OnFriendProfileUpdated(profile, playerId);
            callback?.Invoke(profile);
        }, errorCallback);

    /// <summary>For developers: lets the race service throw away what nobody can want any more, as it does by itself once a day.</summary>
    public static void Testi() => CallFunction("clearOldReplaysDaily", new OrderedDictionary<string, object?>(), static () => Log.Error("DONE AND DONE"), null);

    /// <summary>What was fetched once is kept.</summary>
    /// <param name="lostCallback">Called in place of the other when asking again won't help.
    /// Says whether the service has the drive: then it takes a newer game.</param>
    public static void GetDrive(string? address, Action<TrackData> callback, Action? errorCallback, Action<bool>? lostCallback = null)
    {
        if (ReplayBank.Find(address ?? "") is { } kept)
        {
            callback(kept);
            return;
        }
        Call("getDrive", With(("address", address)), answer =>
        {
            if (DriveText.Read(answer) is not { } drive)
            {
                Lose(isThere: true);
                return;
            }
            ReplayBank.SaveReplayToLocalData(drive, address!);
            callback(drive);
        }, error =>
        {
            if (error.IsNotHere) Lose(isThere: false);
            else errorCallback?.Invoke();
        });

        void Lose(bool isThere)
        {
            if (lostCallback is null) errorCallback?.Invoke();
            else lostCallback(isThere);
        }
    }

    internal static void IsThere(string playerId, Action<bool> callback, Action<RaceError> onError) =>
        Call("doesPlayerExist", With(("friendId", playerId)), answer => callback(answer == "true"), onError);

    /// <param name="since">The mark of the last entry that the player has.</param>
    /// <param name="wonLevels">House riders befriend those who can ride, and challenge them there.</param>
    /// <param name="friends">The service may be another one than yesterday, or have lost its data.</param>
    internal static void GetNews(long since, int[] wonLevels, IEnumerable<string> friends, Action<FriendListManager.News[]> callback, Action errorCallback) =>
        CallFunction("news", With(("since", since), ("wonLevels", wonLevels), ("friends", friends.Take(MostNamed).ToArray())), answer =>
        {
            if (JsonHelpers.DeserializeObject<FriendListManager.News[]>(answer) is { } news) callback(news);
            else errorCallback();
        }, errorCallback);

    static void Challenge(
        FriendListManager.FriendlyChallenge challenge, string driveField, string drive, int levelId,
        Action? callback, Action? errorCallback, Action<RaceError>? refusedCallback)
    {
        var fields = With(
            ("friendId", challenge.FriendId), (driveField, drive), ("message", challenge.ChallengeMessage),
            ("challengeId", challenge.ChallengeId), ("testi", "lol"), ("levelId", levelId));
        Send(error =>
        {
            // It has yet to hear that the two are friends. Whoever asks for news tells it.
            if (error.IsAboutStrangers) FriendListManager.AskForNews(() => Send(Fail));
            else Fail(error);
        });

        void Send(Action<RaceError> onError) => Call("challengeFriend", fields, address =>
        {
            challenge.ChallengeReplayAddress = address;
            callback?.Invoke();
        }, onError);

        void Fail(RaceError error)
        {
            if (error.IsAway || refusedCallback is null) errorCallback?.Invoke();
            else refusedCallback(error);
        }
    }

    static void Call(string name, OrderedDictionary<string, object?> parameters, Action<string>? callback, Action<RaceError> onError) =>
        RaceLink.Ask(name, parameters, answer => callback?.Invoke(answer), error =>
        {
            Log.Info($"[FriendListFirebaseFunctions] {name}: {error}");
            onError(error);
        });

    static string Pack(TrackDataCompressed? drive) => drive is null ? "" : StringCompression.Compress(drive);

    static OrderedDictionary<string, object?> With(params ReadOnlySpan<(string Name, object? Value)> fields)
    {
        var all = BaseParameters;
        foreach (var (name, value) in fields) all[name] = value;
        return all;
    }
}
