namespace Brackenride;

/// <summary>
/// Stands in for a service that isn't there: settings come from a file in the player's data folder, for whoever wants to try other values.
/// Its keys are those of <see cref="RemoteConfig"/>.
/// </summary>
public sealed class LocalSettings : IRemoteSettings
{
    public const string FileName = "remote-settings.json";

    IReadOnlyDictionary<string, string> _defaults = new Dictionary<string, string>();
    Dictionary<string, string> _fetched = [], _active = [];

    public void Check(Action<string> answer) => Later(() => answer(IRemoteSettings.Available));

    public void SetDefaults(IReadOnlyDictionary<string, string> texts) => _defaults = texts;

    public void Fetch(Action<SettingsFetch> answer)
    {
        var read = Read();
        if (read is not null) _fetched = read;
        Later(() => answer(new SettingsFetch(read is null ? SettingsFetch.Ending.Failed : SettingsFetch.Ending.Success, DateTime.UtcNow)));
    }

    public void Activate(Action answer)
    {
        _active = _fetched;
        Later(answer);
    }

    public string GetText(string key) => _active.TryGetValue(key, out var text) || _defaults.TryGetValue(key, out text) ? text : "";

    static void Later(Action answer) => Tweens.Delay(0, answer).InRealTime();

    /// <summary>Null when there is something wrong with the file.</summary>
    static Dictionary<string, string>? Read()
    {
        var path = Path.Combine(DataFolder.Path, FileName);
        if (!File.Exists(path)) return [];
        try
        {
            if (Json.ReadMembers(File.ReadAllText(path)) is { } texts) return texts;
            Log.Warning($"'{path}' is no JSON object, and is left out.");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"'{path}' can't be read: {error.Message}"); }
        return null;
    }
}
