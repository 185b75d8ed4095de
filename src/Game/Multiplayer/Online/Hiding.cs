using Brackenride.Online;

namespace Brackenride;

/// <summary>Whoever has deleted his account shows nothing of himself until he races others again, or adds a friend.</summary>
static class Hiding
{
    const string Setting = "isHiding";

    public static bool IsOn => Preferences.HasKey(Setting);

    public static void Begin()
    {
        Preferences.SetInt(Setting, 1);
        Preferences.Save();
    }

    /// <summary>He wants to be found.</summary>
    public static void End() => Preferences.DeleteKey(Setting);

    /// <summary>Whether this request stays here.</summary>
    public static bool Holds(string function)
    {
        if (!IsOn) return false;
        var kind = RaceService.KindOf(function);
        if (kind.EndsHiding) End();
        return kind.ShowsPlayer;
    }
}
