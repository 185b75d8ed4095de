using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>Who knows whom, and the news that players get.</summary>
static class Friends
{
    const int MostNews = 1000;

    /// <summary>What happened since the mark up to which the game has everything. Asking again gives the same again.</summary>
    public static string GetNews(Call call)
    {
        HouseFriends.Act(call);
        var rows = call.Db.Rows(
            $"select mark, kind, body from news where player = {call.Sender} and mark > {call.Number("since")} order by mark limit {MostNews}",
            static row => $$"""{"mark":{{row.GetInt64(0)}},"kind":"{{row.GetString(1)}}","body":{{row.GetString(2)}}}""");
        return $"[{string.Join(',', rows)}]";
    }

    public static string Add(Call call)
    {
        var friend = call.Text("friendId");
        if (friend == call.Sender || !Players.IsThere(call, friend)) throw new Refused(Refused.NotHere, "friendId is nobody");
        Join(call, friend);
        return "";
    }

    public static string Remove(Call call)
    {
        var friend = call.Text("friendId");
        Part(call, friend);
        call.Db.Run($"delete from challenges where (sender = {call.Sender} and receiver = {friend}) or (sender = {friend} and receiver = {call.Sender})");
        return "";
    }

    public static bool AreFriends(Call call, string friend) =>
        call.Db.Value<string>($"select friend from friends where player = {call.Sender} and friend = {friend}") is not null;

    /// <summary>Both hear of it, once.</summary>
    public static void Join(Call call, string friend)
    {
        foreach (var (player, other) in BothWays(call.Sender, friend))
            if (call.Db.Run($"insert into friends values ({player}, {other}) on conflict do nothing") == 1) call.Tell(player, "friend", new JsonObject { ["id"] = other });
    }

    /// <summary>Both hear of it, once.</summary>
    public static void Part(Call call, string friend)
    {
        foreach (var (player, other) in BothWays(call.Sender, friend))
            if (call.Db.Run($"delete from friends where player = {player} and friend = {other}") == 1) call.Tell(player, "unfriend", new JsonObject { ["id"] = other });
    }

    /// <summary>Always in the same order: two who do the same at once would otherwise wait for each other for ever.</summary>
    static (string Player, string Other)[] BothWays(string one, string two) =>
        string.CompareOrdinal(one, two) < 0 ? [(one, two), (two, one)] : [(two, one), (one, two)];
}
