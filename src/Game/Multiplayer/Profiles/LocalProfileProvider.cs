namespace Brackenride;

/// <summary>Tells screens when the player's own name or level changes.</summary>
public static class LocalProfileProvider
{
    static readonly Listeners<string> _nameChanged = new();
    static readonly Listeners<int> _levelChanged = new();

    public static event Action<string> NameChanged { add => _nameChanged.Add(value); remove => _nameChanged.Remove(value); }

    public static event Action<int> LevelChanged { add => _levelChanged.Add(value); remove => _levelChanged.Remove(value); }

    internal static void RaiseNameChanged(string name) => _nameChanged.Raise(name);

    internal static void RaiseLevelChanged(int level) => _levelChanged.Raise(level);
}
