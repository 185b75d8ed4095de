namespace Brackenride;

/// <summary>The races that open on the way through the levels. The way to new ones wears a mark until the player has been there.</summary>
static class ModeUnlocks
{
    static readonly (string Name, MainMenuState Place, Func<bool> IsOpen)[] _modes =
    [
        ("Ranked", MainMenuState.GameModeSelection, static () => RankedManager.Instance.IsRankedUnlocked),
        ("Tournaments", MainMenuState.GameModeSelection, TournamentSelectionUI.IsTournamentOpen),
        ("Events", MainMenuState.Events, static () => EventDataManager.Instance is { IsEventUnlocked: true }),
    ];

    /// <param name="level">That has to be behind the player. Players count from 1, and the one after the last that counts is open too.</param>
    public static string ConditionOf(int level) => $"Unlocks after level {level + 2}";

    public static void Announce(MainMenuUI menu)
    {
        foreach (var (name, place, isOpen) in _modes)
            if (isOpen() && !PlayerPrefsHelper.GetBool(KeyOf(name))) menu.ShowSidebarNotification(true, place);
    }

    /// <summary>The player is there, by whatever way.</summary>
    public static void Visit(MainMenuState visited)
    {
        foreach (var (name, place, isOpen) in _modes)
            if (place == visited && isOpen()) PlayerPrefsHelper.SetBool(KeyOf(name), true);
    }

    static string KeyOf(string name) => "hasSeen" + name;
}
