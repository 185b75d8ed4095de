namespace Brackenride;

/// <summary>A service that knows settings which may have changed since the game was built. It answers later, on the game's own thread.</summary>
public interface IRemoteSettings
{
    const string Available = "Available";

    /// <summary>Says whether the service can be used: <see cref="Available"/>, or what stands in the way.</summary>
    void Check(Action<string> answer);

    /// <summary>What holds as long as nothing else is known.</summary>
    void SetDefaults(IReadOnlyDictionary<string, string> texts);

    void Fetch(Action<SettingsFetch> answer);

    /// <summary>Lets what was fetched hold.</summary>
    void Activate(Action answer);

    /// <summary>Empty when nobody knows the key.</summary>
    string GetText(string key);
}
