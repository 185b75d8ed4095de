namespace Brackenride;

/// <summary>What the game asks the race service about friends, and how the answers reach the player's lists.</summary>
public static class FriendListFirebaseFunctions
{
    public static OrderedDictionary<string, object?> BaseParameters => RaceLink.BaseFields;

    public static void CallFunction(string name, OrderedDictionary<string, object?> parameters, Action? callback, Action? errorCallback) =>
        CallFunction(name, parameters, _ => callback?.Invoke(), errorCallback);

    public static void CallFunction(string name, OrderedDictionary<string, object?> parameters, Action<string>? callback, Action? errorCallback) =>
        RaceLink.Ask(name, parameters, answer => callback?.Invoke(answer), error =>
        {
            Log.Info($"[FriendListFirebaseFunctions] {name}: {error}");
            errorCallback?.Invoke();
        });

    public static void AddFriend(string friendId, Action? callback, Action? errorCallback) => CallFunction("addFriend", With(("friendId", friendId)), callback, errorCallback);

    /// <summary>Nobody can be found by an id that was mistyped.</summary>
    public static void AddFriendIfThere(string friendId, Action? callback, Action? errorCallback) => CallFunction("doesPlayerExist", With(("friendId", friendId)), answer =>
    {
        if (answer == "true") AddFriend(friendId, callback, errorCallback);
        else errorCallback?.Invoke();
    }, errorCallback);

    public static void RemoveUser(Action? callback, Action? errorCallback) => CallFunction("removeUser", BaseParameters, callback, errorCallback);

    /// <summary>Sends the drive along.</summary>
    public static void ChallengeFriend(FriendListManager.FriendlyChallenge challenge, TrackDataCompressed? drive, Action? callback, Action? errorCallback) =>
        Challenge(challenge, "replayData", Pack(drive), drive?.L ?? challenge.LevelID, callback, errorCallback);

    /// <summary>For a drive that the race service has already.</summary>
    public static void ChallengeFriend(FriendListManager.FriendlyChallenge challenge, string replayAddress, int levelId, Action? callback, Action? errorCallback) =>
        Challenge(challenge, "replayKey", replayAddress, levelId, callback, errorCallback);

    public static void ReportChallengeResult(FriendListManager.FriendlyChallenge challenge, bool didChallengedPersonWon, string message, TrackDataCompressed? drive, Action? callback, Action? errorCallback) =>
        CallFunction("reportChallengeResult", With(
            ("friendId", challenge.FriendId), ("challengeResult", didChallengedPersonWon), ("message", message), ("challengeId", challenge.ChallengeId), ("testi", "lol"),
            ("replayData", Pack(drive)), ("gameTime", FriendListManager.GetTime(drive))), address =>
            {
                challenge.ResultReplayAddress = address;
                callback?.Invoke();
            }, errorCallback);

    public static void RemoveFriend(string friendId, Action? callback, Action? errorCallback) => CallFunction("removeFriend", With(("friendId", friendId)), callback, errorCallback);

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

    /// <summary>What was fetched once is kept.</summary>
    public static void GetDrive(string? address, Action<TrackData> callback, Action? errorCallback)
    {
        if (ReplayBank.Find(address ?? "") is { } kept)
        {
            callback(kept);
            return;
        }
        CallFunction("getDrive", With(("address", address)), answer =>
        {
            if (DriveText.Read(answer) is not { } drive)
            {
                errorCallback?.Invoke();
                return;
            }
            ReplayBank.SaveReplayToLocalData(drive, address!);
            callback(drive);
        }, errorCallback);
    }

    /// <param name="since">The mark of the last entry that the player has.</param>
    /// <param name="wonLevels">House riders befriend those who can ride, and challenge them there.</param>
    internal static void GetNews(long since, int[] wonLevels, Action<FriendListManager.News[]> callback, Action errorCallback) =>
        CallFunction("news", With(("since", since), ("wonLevels", wonLevels)), answer =>
        {
            if (JsonHelpers.DeserializeObject<FriendListManager.News[]>(answer) is { } news) callback(news);
            else errorCallback();
        }, errorCallback);

    static void Challenge(FriendListManager.FriendlyChallenge challenge, string driveField, string drive, int levelId, Action? callback, Action? errorCallback) =>
        CallFunction("challengeFriend", With(
            ("friendId", challenge.FriendId), (driveField, drive), ("message", challenge.ChallengeMessage), ("challengeId", challenge.ChallengeId), ("testi", "lol"), ("levelId", levelId)),
            address =>
            {
                challenge.ChallengeReplayAddress = address;
                callback?.Invoke();
            }, errorCallback);

    static string Pack(TrackDataCompressed? drive) => drive is null ? "" : StringCompression.Compress(drive);

    static OrderedDictionary<string, object?> With(params ReadOnlySpan<(string Name, object? Value)> fields)
    {
        var all = BaseParameters;
        foreach (var (name, value) in fields) all[name] = value;
        return all;
    }
}
