namespace Brackenride;

/// <summary>
/// The drives that riders leave for each other at the race service. Each kind of race has a pool of its own, with a few places for each level.
/// </summary>
static class OpponentPool
{
    /// <summary>Brings the drive that has this place. Exactly one of the two follows.</summary>
    public static void Find(string pool, int level, int place, Action<TrackData> onFound, Action onNobody)
    {
        var fields = RaceLink.BaseFields;
        (fields["pool"], fields["level"], fields["slot"]) = (pool, level, place);
        // Riders with a newer game may have others.
        fields["bikes"] = (int)Enum.GetValues<Bike>().Max();
        RaceLink.Ask("getOpponent", fields, answer =>
        {
            if (DriveText.Read(answer) is { } drive) onFound(drive);
            else onNobody();
        }, error =>
        {
            Warn($"No opponent from '{pool}'", error);
            onNobody();
        });
    }

    /// <summary>Gives a place to a drive of the player, for others to race.</summary>
    public static void Leave(string pool, int place, TrackData drive, Action onTaken)
    {
        var fields = RaceLink.BaseFields;
        (fields["pool"], fields["slot"], fields["replayData"]) = (pool, place, DriveText.Write(drive));
        RaceLink.Ask("saveOpponent", fields, _ => onTaken(), error => Warn($"The drive wasn't taken for '{pool}'", error));
    }

    /// <summary>Brings the number of drives by pool and level. Exactly one of the two follows.</summary>
    public static void Count(IEnumerable<string> pools, Action<Dictionary<string, Dictionary<int, int>>> onCounted, Action? onError = null)
    {
        var fields = RaceLink.BaseFields;
        fields["pools"] = pools.ToArray();
        RaceLink.Ask("getDriveCounts", fields, answer =>
        {
            if (JsonHelpers.DeserializeObject<Dictionary<string, Dictionary<int, int>>>(answer) is { } counts) onCounted(counts);
            else onError?.Invoke();
        }, error =>
        {
            Warn("Nobody knows where opponents are", error);
            onError?.Invoke();
        });
    }

    /// <summary>Tells how many drives a level has now, and hears the same of all levels in its pool. Exactly one of the two follows.</summary>
    /// <param name="function">Ranked races and events have one each.</param>
    public static void Update(string function, OrderedDictionary<string, object?> fields, Action<Dictionary<int, int>> onCounted, Action? onError) =>
        RaceLink.Ask(function, fields, digits =>
        {
            if (ReadCounts(digits) is { } counts) onCounted(counts);
            else onError?.Invoke();
        }, error =>
        {
            Warn("Nobody knows where opponents are", error);
            onError?.Invoke();
        });

    /// <summary>A digit for each level, by its number. Anything else is refused whole.</summary>
    public static Dictionary<int, int>? ReadCounts(string digits) =>
        digits.All(char.IsAsciiDigit) ? digits.Select(static (digit, level) => (level, digit - '0')).Where(static l => l.Item2 > 0).ToDictionary() : null;

    /// <summary>Nobody wants to race himself: his own drive comes under another name.</summary>
    /// <returns>Whether it was his.</returns>
    public static bool Disguise(TrackData drive)
    {
        if (drive.Profile is { } rider && rider.Name != PlayerPrefsHelper.PlayerName) return false;
        drive.Profile = LocalProfileProvider.GetSimpleRandom();
        drive.Profile.Flag = GameData.Instance.DEBUG_EDITOR_ONLY_GetRandomFlag();
        return true;
    }

    /// <summary>A page that is looked at alone has nobody to ask, and that's as it should be.</summary>
    static void Warn(string what, RaceError error)
    {
        if (RaceLink.Current is not null) Log.Warning($"{what}: {error}");
    }
}
