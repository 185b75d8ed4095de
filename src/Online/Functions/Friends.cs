using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>Who knows whom, and the news that players get.</summary>
static class Friends
{
    const int MostNews = 1000, MostFriends = 1000;

    /// <summary>What happened since the mark up to which the game has everything. Asking again gives the same again.</summary>
    public static string GetNews(Call call)
    {
        var since = call.Number("since");
        // Whoever has heard more than there is, from a clock that went wrong or before the data were lost, would never hear anything again.
        if (since > call.Db.Value<long>($"select news from players where id = {call.Sender}")) since = 0;
        if (call.Has("friends")) Recognise(call, since);
        HouseFriends.Act(call);
        // What is open here he may have answered on the server from which he comes. His game says so once it hears of it again.
        var first = call.Has("hasMoved") ? 0 : since;
        // A game that meets this service at another address hears all from the beginning. Who has gone since, and what was answered, is no news.
        var rows = call.Db.Rows($"""
            select case when mark > {since} then mark else {since} end, kind, body from news
            where player = {call.Sender} and mark > {first} and (mark > {since} or kind = 'challenge')
            and (kind <> 'friend' or exists (select 1 from friends where friends.player = news.player and body like '%' || friend || '%'))
            and (kind <> 'challenge' or exists (
                select 1 from challenges where receiver = news.player and answer is null and body like '%' || challenges.id || '%'))
            order by mark limit {MostNews}
            """, static row => $$"""{"mark":{{row.GetInt64(0)}},"kind":"{{row.GetString(1)}}","body":{{row.GetString(2)}}}""");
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

    /// <summary>Each has named the other.</summary>
    public static bool AreFriends(Call call, string friend) =>
        call.Db.Value<long>(
            $"select count(*) from friends where (player = {call.Sender} and friend = {friend}) or (player = {friend} and friend = {call.Sender})") == 2;

    /// <summary>Both hear of it, once.</summary>
    public static void Join(Call call, string friend)
    {
        if (AreFriends(call, friend)) return;
        foreach (var (player, other) in BothWays(call.Sender, friend))
        {
            call.Db.Run($"insert into friends values ({player}, {other}) on conflict do nothing");
            call.Tell(player, "friend", new JsonObject { ["id"] = other });
        }
    }

    /// <summary>Both hear of it, once.</summary>
    public static void Part(Call call, string friend)
    {
        foreach (var (player, other) in BothWays(call.Sender, friend))
            if (call.Db.Run($"delete from friends where player = {player} and friend = {other}") == 1)
                call.Tell(player, "unfriend", new JsonObject { ["id"] = other });
    }

    /// <summary>
    /// Who became friends elsewhere, or before this service lost its data, are friends here as soon as the games of both have named the other.
    /// Nobody becomes a friend by saying so alone. But whoever has left a friend elsewhere has left him here too, and may add him again.
    /// </summary>
    /// <param name="since">Up to there the game has heard everything; 0 when it begins anew.</param>
    static void Recognise(Call call, long since)
    {
        var named = call.Texts("friends", MostFriends);
        var known = call.Db.Rows($"select friend from friends where player = {call.Sender}", static row => row.GetString(0));
        var found = named.Except(known).Where(f => f != call.Sender).Take(MostFriends - known.Count).ToList();
        var left = since == 0 || named.Count == MostFriends ? [] : known.Except(named).ToList();
        if (found.Count + left.Count == 0) return;
        // The game doesn't know yet what stands in the news that it is about to get.
        var news = call.Db.Rows($"select kind, body from news where player = {call.Sender} and mark > {since}",
            static row => (Kind: row.GetString(0), Body: row.GetString(1)));
        found.RemoveAll(friend => IsNews("unfriend", friend));
        left.RemoveAll(friend => IsNews("friend", friend));
        if (found.Count + left.Count == 0) return;
        call.Write(writing =>
        {
            found.ForEach(friend => Name(writing, friend));
            left.ForEach(friend => Part(writing, friend));
        });

        bool IsNews(string kind, string friend) => news.Exists(n => n.Kind == kind && n.Body.Contains(friend));
    }

    static void Name(Call call, string friend)
    {
        // Locked, so that of two who name each other at once the second sees what the first did.
        foreach (var (player, _) in BothWays(call.Sender, friend)) call.Db.Run($"update players set news = news where id = {player}");
        var isNamedBack = HouseFriends.IsOne(call, friend)
            || call.Db.Value<string>($"select friend from friends where player = {friend} and friend = {call.Sender}") is not null;
        if (isNamedBack) Join(call, friend);
        else call.Db.Run($"insert into friends values ({call.Sender}, {friend}) on conflict do nothing");
    }

    /// <summary>Always in the same order: two who do the same at once would otherwise wait for each other for ever.</summary>
    static (string Player, string Other)[] BothWays(string one, string two) =>
        string.CompareOrdinal(one, two) < 0 ? [(one, two), (two, one)] : [(two, one), (one, two)];
}
