using System.Text.RegularExpressions;
using Brackenride.Online;

namespace Brackenride;

/// <summary>What the player calls himself, wherever he types it.</summary>
static class PlayerNames
{
    /// <summary>Whoever has a name that was made up is asked for one of his own, once.</summary>
    const string AskedKey = "hasChosenName";

    const string Forbidden = @"[^\w\-\+]";

    /// <summary>Whether the player has never said how he wants to be called. Drives need a name, and may have brought one.</summary>
    public static bool IsMissing => !PlayerPrefsHelper.GetBool(AskedKey);

    /// <summary>Whether it has only letters and digits that every keyboard has.</summary>
    public static bool IsPlain(string? name) => Regex.IsMatch(name ?? "", @"^[a-zA-Z0-9]*\z");

    public static void Filter(TextField field, Text forbidden) =>
        Helpers.RemoveForbiddenCharactersUsingRegex(Forbidden, field, RaceService.LongestName, forbidden);

    /// <summary>Nobody is nameless: an empty field gets the old name back.</summary>
    public static void Store(TextField field)
    {
        var name = field.Value;
        if (string.IsNullOrWhiteSpace(name)) field.SetSilently(name = PlayerPrefsHelper.PlayerName);
        PlayerPrefsHelper.SetBool(AskedKey, true);
        if (name == PlayerPrefsHelper.PlayerName) return;
        PlayerPrefsHelper.PlayerName = name;
        PlayerPrefsHelper.HasSetName = true;
        RankedManager.Instance?.UpdatePlayerName(name);
    }
}
