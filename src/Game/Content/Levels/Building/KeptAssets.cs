using System.Reflection.Metadata;

[assembly: MetadataUpdateHandler(typeof(Brackenride.KeptAssets))]

namespace Brackenride;

/// <summary>What was made for the level that was played last. It outlives the level, so that a restart takes no longer than the track needs.</summary>
static class KeptAssets
{
    static readonly Dictionary<string, (object Asset, Action ClearAway)> _made = [];
    static LevelRecipe? _level;

    /// <summary>Clears away what belongs to other levels.</summary>
    public static void KeepFor(LevelRecipe level)
    {
        if (_level == level) return;
        Forget();
        _level = level;
    }

    public static T Get<T>(string name, Func<T> make) where T : EngineObject => Get(name, make, static made => made.DestroyNow());

    /// <param name="name">Two things of one name must be the same: only the first is made.</param>
    public static T Get<T>(string name, Func<T> make, Action<T> clearAway) where T : notnull
    {
        if (_made.TryGetValue(name, out var known)) return (T)known.Asset;

        if (_made.Count == 0) Statics.ResetWithHost(Forget);
        var asset = make();
        _made[name] = (asset, () => clearAway(asset));
        return asset;
    }

    /// <summary>Called by <c>dotnet watch</c> when the code of a level or of its scenery has changed.</summary>
    public static void UpdateApplication(Type[]? _) => _level = null;

    static void Forget()
    {
        foreach (var (_, clearAway) in _made.Values) clearAway();
        _made.Clear();
        _level = null;
    }
}
