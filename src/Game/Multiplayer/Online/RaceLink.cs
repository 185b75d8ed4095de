namespace Brackenride;

/// <summary>Through this the game asks for opponents, friends, challenges and the leaderboard.</summary>
public static class RaceLink
{
    /// <summary>Absent until the game has opened it, and in the test mode.</summary>
    public static IRaceLink? Current { get; set; }

    /// <summary>How others find this player: 20 capital hex characters.</summary>
    public static string PlayerId { get; set; } = "";

    /// <summary>The fields that nearly all requests begin with.</summary>
    public static OrderedDictionary<string, object?> BaseFields => new() { ["version"] = "PROD", ["ownId"] = PlayerId };

    /// <summary>Opens the way to the service. It costs next to nothing: the service itself wakes up when it is first asked.</summary>
    public static void Open()
    {
        Statics.ResetWithHost(Close);
        var connection = new SceneObject("Race service").AddComponent<RaceConnection>();
        connection.SceneObject.KeepAcrossLoads();
        Current = connection;
        PlayerId = connection.Player.PlayerId;
    }

    /// <summary>Without a link it is as if nobody had answered.</summary>
    public static void Ask(string function, OrderedDictionary<string, object?> fields, Action<string> onAnswer, Action<string> onError)
    {
        if (Current is { } link) link.Ask(function, fields, onAnswer, onError);
        else CoroutineRunner.Run(FailLater(onError));
    }

    static void Close()
    {
        Current = null;
        PlayerId = "";
    }

    static IEnumerator<Wait?> FailLater(Action<string> onError)
    {
        yield return null;
        onError("The race service can't be reached.");
    }
}
