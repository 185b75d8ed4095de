namespace Brackenride;

/// <summary>Through this the game asks for opponents, friends, challenges and the leaderboard.</summary>
public static class RaceLink
{
    /// <summary>In the player's preferences.</summary>
    public const string ServerSetting = "server";

    const int UsualPort = 5080;

    /// <summary>Absent until the game has opened it, and in the test mode.</summary>
    public static IRaceLink? Current
    {
        get;
        set
        {
            Statics.ResetWithHost(Close);
            field = value;
        }
    }

    /// <summary>Where friends race each other. Without it the setting <see cref="ServerSetting"/> says so, or the game answers itself.</summary>
    public static Uri? Server { get; set; }

    /// <summary>How others find this player: 20 capital hex characters.</summary>
    public static string PlayerId { get; set; } = "";

    /// <summary>The fields that nearly all requests begin with.</summary>
    public static OrderedDictionary<string, object?> BaseFields => new() { ["version"] = "PROD", ["ownId"] = PlayerId };

    /// <summary>Opens the way to the service. It costs next to nothing: the service itself wakes up when it is first asked.</summary>
    public static void Open()
    {
        var server = Server ?? ReadAddress(Preferences.GetString(ServerSetting));
        var connection = new SceneObject("Race service").AddComponent<RaceConnection>(c => c.Server = server);
        connection.SceneObject.KeepAcrossLoads();
        Current = connection;
    }

    /// <summary>Without a link it is as if nobody had answered.</summary>
    public static void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<RaceError> onError)
    {
        if (Current is { } link) link.Ask(function, fields, onAnswer, onError);
        else CoroutineRunner.Run(FailLater(onError));
    }

    /// <summary>Friends tell each other addresses in short: a machine's name will do. Null when it is none.</summary>
    public static Uri? ReadAddress(string? text)
    {
        if (string.IsNullOrWhiteSpace(text)) return null;
        var isShort = !text.Contains("://", StringComparison.Ordinal);
        if (!Uri.TryCreate(isShort ? $"http://{text}" : text, UriKind.Absolute, out var address) || address.Scheme is not ("http" or "https")) return null;
        if (isShort && address.IsDefaultPort) address = new UriBuilder(address) { Port = UsualPort }.Uri;
        return address.AbsoluteUri.EndsWith('/') ? address : new Uri(address.AbsoluteUri + '/');
    }

    static void Close()
    {
        Current = null;
        PlayerId = "";
    }

    static IEnumerator<Wait?> FailLater(Action<RaceError> onError)
    {
        yield return null;
        onError(new RaceError(0, "The race service can't be reached."));
    }
}
