namespace Brackenride;

/// <summary>Whoever has deleted his account shows nothing of himself until he races others again, or adds a friend.</summary>
static class Hiding
{
    const string Setting = "isHiding";

    /// <summary>These let others see him. News are among them: house riders befriend whoever asks.</summary>
    static readonly HashSet<string> _showing = ["addProfile", "updateLeaderboard", "saveOpponent", "news"];

    static readonly HashSet<string> _returning = ["getOpponent", "addFriend"];

    public static void Begin()
    {
        Preferences.SetInt(Setting, 1);
        Preferences.Save();
    }

    /// <summary>Whether this request stays here.</summary>
    public static bool Holds(string function)
    {
        if (!Preferences.HasKey(Setting)) return false;
        if (_returning.Contains(function)) Preferences.DeleteKey(Setting);
        return _showing.Contains(function);
    }
}
