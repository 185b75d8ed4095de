/*
 * Gives typed access to small settings that Preferences keeps under string keys. Nothing is cached
 * here, so each read asks Preferences again. The key strings, not the property names, tie a
 * setting to its stored value: change a key and players fall back to the default.
 * LocalDataManager.ClearData empties Preferences, after which flags that default to true, such as
 * IsFirstStart, are true again.
 */
namespace Brackenride;

/// <summary>The player's settings and name, and what has been shown once. Unlike progress they belong to this machine.</summary>
public static class PlayerPrefsHelper
{
    /// <summary>The level that a new player starts with when there is no list of levels yet.</summary>
    const int FirstLevelId = 85;

    public static bool IsFirstStart { get => GetBool("firstStart", true); set => SetBool("firstStart", value); }

    public static bool IsRankedModeUnlockedShown { get => GetBool("IsRankedModeUnlockedShown"); set => SetBool("IsRankedModeUnlockedShown", value); }

    public static bool UseShadows { get => GetBool("highShadows", true); set => SetBool("highShadows", value); }

    /// <summary>
    /// Tells a stored choice from the default: UseShadows answers true both when it was switched on
    /// and when nothing was ever set.
    /// </summary>
    public static bool IsUseShadowsSet => Preferences.HasKey("highShadows");

    public static bool IsGDPRShown { get => GetBool("gdprshown"); set => SetBool("gdprshown", value); }

    public static bool PlayerHasAccessedAccountSettings { get => GetBool("apina2"); set => SetBool("apina2", value); }

    public static bool PlayerHasEmail { get => GetBool("emailLogin"); set => SetBool("emailLogin", value); }

    public static bool PlayerHasUnlinkedEmailManually { get => GetBool("emailLoginUnlink"); set => SetBool("emailLoginUnlink", value); }

    public static bool PlayerHasAccessedSettings { get => GetBool("PlayerHasAccessedSettings"); set => SetBool("PlayerHasAccessedSettings", value); }

    /// <summary>
    /// The fallback is worked out at each read and not stored: without a LevelDataManager it is 85,
    /// later the manager's first level, until a level is set.
    /// </summary>
    public static int LastLevelOpened { get => GetInt("lastLevel", LevelDataManager.Instance?.GetFirstLevelIndex() ?? FirstLevelId); set =>
        SetInt("lastLevel", value); }

    public static bool UseGhosts { get => GetBool("useKummitus"); set => SetBool("useKummitus", value); }

    public static bool HasSetName { get => GetBool("hasSetName"); set => SetBool("hasSetName", value); }

    public static bool HasAddedFriends { get => GetBool("hasAddedFriends"); set => SetBool("hasAddedFriends", value); }

    public static bool NotificationsEnabled { get => GetBool("NotificationsEnabled", true); set => SetBool("NotificationsEnabled", value); }

    public static bool HasSetProfile { get => GetBool("HasSetProfile"); set => SetBool("HasSetProfile", value); }

    public static bool HasHighlightedChallengeButton { get => GetBool("HasHighlightedChallengeButton"); set =>
        SetBool("HasHighlightedChallengeButton", value); }

    public static int MusicVolume { get => GetInt("MusicVolume", 50); set => SetInt("MusicVolume", value); }

    public static bool UseVsync { get => GetBool("UseVsync"); set => SetBool("UseVsync", value); }

    public static bool UseFullscreen { get => GetBool("UseFullscreen", true); set => SetBool("UseFullscreen", value); }

    /// <summary>
    /// Stored as the number of the enum member, so reordering Bike would change what players ride.
    /// The cast back isn't checked against the members.
    /// </summary>
    public static Bike CurrentBike { get => (Bike)GetInt("currentBike", (int)Bike.DirtBike); set => SetInt("currentBike", (int)value); }

    /// <summary>A player who has no name yet gets one when it is first asked for, and keeps it.</summary>
    public static string PlayerName
    {
        get
        {
            if (HasSetName) return GetString("PlayerName");
            var name = GetDefaultPlayerName();
            // Written directly rather than through the setter, so making up a name raises no name
            // change. The flag follows the name, and from then on reads return the stored one
            // instead of drawing another.
            SetString("PlayerName", name);
            HasSetName = true;
            return name;
        }
        set
        {
            SetString("PlayerName", value);
            LocalProfileProvider.RaiseNameChanged(value);
        }
    }

    /// <summary>Names of the replays that are kept here. Absent or an error when the setting is damaged.</summary>
    public static List<string>? ReplayBankFiles
    {
        get => StringCompression.Decompress(GetString("aofjaiofjai"), new List<string>());
        set => SetString("aofjaiofjai", StringCompression.Compress(JsonHelpers.Serialize(value)));
    }

    public static int ReplayBankSaveIndex { get => GetInt("cijcaoiwjc"); set => SetInt("cijcaoiwjc", value); }

    public static string PlayerEmail { get => GetString("PlayerEmail"); set => SetString("PlayerEmail", value); }

    /// <summary>
    /// Draws a new number at each call, and two players can draw the same one, so the result can't
    /// identify anyone.
    /// </summary>
    public static string GetDefaultPlayerName() => "Player" + Chance.Range(999, 10000);

    public static int GetInt(string key, int defaultValue = 0) => Preferences.GetInt(key, defaultValue);

    public static void SetInt(string key, int value) => Preferences.SetInt(key, value);

    public static string GetString(string key, string defaultValue = "") => Preferences.GetString(key, defaultValue);

    public static void SetString(string key, string value) => Preferences.SetString(key, value);

    /// <summary>
    /// Flags are stored as 1 or 0. The default goes the same way: true becomes 1, which an absent
    /// key then answers. Any other stored number reads as false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue = false) => Preferences.GetInt(key, defaultValue ? 1 : 0) == 1;

    public static void SetBool(string key, bool value) => Preferences.SetInt(key, value ? 1 : 0);
}
