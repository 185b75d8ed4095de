/*
 * Builds profiles of the player from the preferences, the player's data, the worn items and the
 * current bike, and passes on news of a changed name, flag or level. Each call of a Get method
 * makes a new profile, so one made earlier doesn't follow later changes. Nothing here notices a
 * change by itself: whoever changes a value has to call the matching Raise method, which reaches
 * the listeners that the event has collected.
 */
namespace Brackenride;

/// <summary>Describes the player to others, and tells screens when his name or level changes.</summary>
public static class LocalProfileProvider
{
    static readonly Listeners<string> _nameChanged = new();
    static readonly Listeners<string> _flagChanged = new();
    static readonly Listeners<int> _levelChanged = new();

    public static event Action<string> NameChanged { add => _nameChanged.Add(value); remove => _nameChanged.Remove(value); }

    public static event Action<string> FlagChanged { add => _flagChanged.Add(value); remove => _flagChanged.Remove(value); }

    public static event Action<int> LevelChanged { add => _levelChanged.Add(value); remove => _levelChanged.Remove(value); }

    /// <summary>Women ride too: either the chosen rider is one, or he was given her body.</summary>
    static bool IsMale =>
        !RiderTemplates.OwnLookOf(RiderTemplates.Chosen).Figure.IsFemale
        && LocalDataManager.Instance is not { SelectedBodyType: not (int)CharacterVisualController.CharacterBodyType.Male };

    /// <summary>
    /// Without player data or a code this is empty, so the profiles made from it have a text and
    /// not null.
    /// </summary>
    static string Flag => LocalDataManager.Instance?.CountryCode ?? "";

    /// <summary>
    /// The spread makes a new array, so a profile doesn't share the player's own list. Without a
    /// list of worn items the default character stands in.
    /// </summary>
    static int[] WornItems => [.. ItemDataManager.Instance?.PlayerWornItems ?? ItemDataManager.GetDefaultCharacter()];

    /// <summary>As his drives carry it.</summary>
    public static PlayerProfileSimple GetSimple() => new() { Name = PlayerPrefsHelper.PlayerName, Flag = Flag, IsMale = IsMale, Items = WornItems };

    /// <summary>Of somebody who was made up.</summary>
    public static PlayerProfileSimple GetSimpleRandom() => new()
    {
        Name = PlayerPrefsHelper.GetDefaultPlayerName(),
        Flag = "",
        IsMale = Chance.Range(0, 2) == 0,
        Items = ItemDataManager.Instance?.DEBUG_GetRandomCharacter() ?? ItemDataManager.GetDefaultCharacter(),
    };

    /// <summary>As friends see it.</summary>
    public static PlayerProfileExtended GetExtended()
    {
        // May be null. Then trophies and level are 0 and the scores "0"; RaceScores, which counts
        // them, needs the instance and mustn't be asked.
        var data = LocalDataManager.Instance;
        // This manager has to exist already, while the item and player data may still be absent.
        var bike = BikeDataManager.Instance.CurrentBike;
        return new PlayerProfileExtended
        {
            Name = PlayerPrefsHelper.PlayerName,
            Flag = Flag,
            IsMale = IsMale,
            Items = WornItems,
            Bike = (int)bike,
            BikeSkin = ItemDataManager.Instance?.GetWornSkinIdForBike(bike) ?? 0,
            Trophies = data?.Trophies ?? 0,
            Level = data?.PlayerLevel ?? 0,
            RankedWins = data is null ? "0" : RankedManager.GetRankedWins(),
            RankedLosses = data is null ? "0" : RankedManager.GetRankedLosses(),
        };
    }

    /// <summary>
    /// Only passes the name on; it stores nothing.
    /// </summary>
    internal static void RaiseNameChanged(string name) => _nameChanged.Raise(name);

    internal static void RaiseFlagChanged(string flag) => _flagChanged.Raise(flag);

    internal static void RaiseLevelChanged(int level) => _levelChanged.Raise(level);
}
