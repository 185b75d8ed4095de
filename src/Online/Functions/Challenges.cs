/*
 * Each challenge is one row, open while its answer is null and answered once that is set, until
 * somebody deletes it. Send and ReportResult read the request and keep any drive that came with
 * it, then hand over to Challenge and Answer, which write the row and tell the other player
 * through Call.Tell. What already stands in the row decides what a repeated request does, so
 * asking again brings no second row and no second news.
 */
using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>Races between friends, each riding when they have time.</summary>
static class Challenges
{
    const int MostAtOnce = 200;

    public static string Send(Call call)
    {
        var (friend, id, message) = (call.Text("friendId"), call.Text("challengeId"), call.Message);
        if (!Friends.AreFriends(call, friend)) throw new Refused(Refused.NotFriends, "friendId is no friend");
        if (call.Drive is { } drive)
        {
            Drives.Keep(call.Db, drive, call.Sender, call.Now);
            Challenge(call, id, call.Sender, friend, drive.Address, drive.Level, drive.Time, message);
            return drive.Address;
        }

        var address = call.Text("replayKey");
        var known = call.Db.Rows($"select level, time from drives where id = {address}", static row => (Level: row.GetInt64(0), Time: row.GetInt64(1)));
        if (known is not [var (level, time)]) throw new Refused(Refused.NotHere, "there is no such drive");
        Challenge(call, id, call.Sender, friend, address, level, time, message);
        return address;
    }

    /// <summary>A game that missed the answer sends the same again: that changes nothing.</summary>
    public static void Challenge(Call call, string id, string sender, string receiver, string drive, long level, long time, string message)
    {
        // Run gives the number of rows written: 1 for a new id, 0 for one that is already there.
        // News goes out only for 1.
        var isNew = call.Db.Run($"""
            insert into challenges values ({id}, {sender}, {receiver}, {drive}, {call.Now}, {HouseFriends.AnswerTime(call, receiver)}, null)
            on conflict do nothing
            """) == 1;
        if (isNew)
        {
            // The drive counts milliseconds, the news seconds: 83450 becomes 83.45.
            call.Tell(receiver, "challenge",
                new JsonObject { ["id"] = id, ["friend"] = sender, ["level"] = level, ["drive"] = drive, ["time"] = time / 1000f, ["message"] = message });
        }
        else if (call.Db.Value<string>($"select id from challenges where id = {id} and sender = {sender} and receiver = {receiver}") is null)
        {
            // Only the same id between other players ends here. Between the same two it passes
            // quietly, and what was stored first stays, even if the drive or message differs now.
            throw new Refused(409, "challengeId is taken");
        }
    }

    public static string ReportResult(Call call)
    {
        var (id, won, time, message) = (call.Text("challengeId"), call.Truth("challengeResult"), call.Seconds("gameTime"), call.Message);
        // Locked, so that of two reports at once one wins.
        if (call.Db.Run($"update challenges set made = made where id = {id} and receiver = {call.Sender}") == 0)
            throw new Refused(Refused.NotHere, "challengeId is unknown");
        // Must follow the lock: a report that waited there finds the first one's answer here, and
        // returns it without keeping a drive or telling the sender again.
        if (call.Db.Value<string>($"select answer from challenges where id = {id}") is { } answer) return answer;

        var drive = call.Drive is { } sent ? Drives.Keep(call.Db, sent, call.Sender, call.Now) : "";
        Answer(call, id, won, drive, time, message);
        return drive;
    }

    public static void Answer(Call call, string id, bool won, string drive, float time, string message)
    {
        // The row must exist, since it names the player to tell. ReportResult has made sure of
        // that with its lock.
        var sender = call.Db.Value<string>($"update challenges set answer = {drive}, due = null where id = {id} returning sender")!;
        call.Tell(sender, "result", new JsonObject { ["id"] = id, ["won"] = won, ["drive"] = drive, ["time"] = time, ["message"] = message });
    }

    public static string Remove(Call call) => Remove(call, "challengesToRemove");

    public static string RemoveOldResults(Call call) => Remove(call, "resultsToRemove");

    static string Remove(Call call, string field)
    {
        var (me, friend) = (call.Sender, call.Text("friendId"));
        // In one order, so that two calls that remove the same challenges don't each hold a row
        // for which the other waits.
        foreach (var id in call.Texts(field, MostAtOnce).Order(StringComparer.Ordinal))
        {
            // Whoever has sent it may send another one.
            if (call.Db.Run($"delete from challenges where id = {id} and sender = {friend} and receiver = {me} and answer is null") == 1)
                call.Tell(friend, "dismissed", new JsonObject { ["id"] = id });
            // Takes what the first delete left, without telling anybody: answered challenges, and
            // those that this player sent himself.
            call.Db.Run($"delete from challenges where id = {id} and ((sender = {me} and receiver = {friend}) or (sender = {friend} and receiver = {me}))");
        }
        return "";
    }
}
