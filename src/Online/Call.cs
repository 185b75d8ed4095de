using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Brackenride.Online;

/// <summary>One request of one game: who asks, what it sent, and the database.</summary>
/// <param name="drive">The one that came with it, if any.</param>
sealed class Call(Store store, Db db, string sender, JsonElement fields, Drive? drive, long now)
{
    const int LongestFlag = 8;

    const int LongestMessage = 100;

    public Store Store => store;

    public Db Db => db;

    public string Sender => sender;

    public Drive? Drive => drive;

    /// <summary>Unix seconds.</summary>
    public long Now => now;

    public bool Has(string name) => fields.TryGetProperty(name, out _);

    public string Text(string name, int longest = 64) =>
        fields.TryGetProperty(name, out var field) ? Text(name, field, longest) : throw new Refused($"{name} is missing");

    public List<string> Texts(string name, int most) => List(name, most, field => Text(name, field, 64));

    public List<long> Numbers(string name, int most) => List(name, most, field => Number(name, field));

    public string Message => Clean(Text("message", 1000), LongestMessage);

    /// <summary>A text that other players will read, without what could break their screens.</summary>
    public static string Clean(string text, int longest) => string.Concat(text.Where((c, i) => CanBeShown(c, i == 0 ? ' ' : text[i - 1])).Take(longest));

    /// <summary>Letters name a flag. House riders have more in theirs, so that nobody takes them for people, or people for them.</summary>
    public static string CleanFlag(string text) => string.Concat(text.TakeWhile(char.IsAsciiLetter).Take(LongestFlag));

    public long Number(string name) => fields.TryGetProperty(name, out var field) ? Number(name, field) : throw new Refused($"{name} is missing");

    public bool Truth(string name) =>
        fields.TryGetProperty(name, out var field) && field.ValueKind is JsonValueKind.True or JsonValueKind.False
            ? field.GetBoolean()
            : throw new Refused($"{name} is neither true nor false");

    public float Seconds(string name) =>
        fields.TryGetProperty(name, out var field) && field.ValueKind == JsonValueKind.Number
            && field.TryGetSingle(out var number) && number is >= 0 and < 100_000
            ? number
            : throw new Refused($"{name} is no time");

    /// <summary>For a function that mostly reads: what it changes now and then is stored when this returns.</summary>
    public void Write(Action<Call> work) => store.Write(db =>
    {
        work(new Call(store, db, sender, fields, drive, now));
        return true;
    });

    /// <summary>
    /// Adds to what a player will hear; house riders need no news. The player's row stays locked until the end, so that marks appear in order.
    /// </summary>
    public void Tell(string player, string kind, JsonObject body)
    {
        // Marks grow with time, so that a game which has been elsewhere, or whose server began anew, misses nothing.
        var least = NewsMark.At(now);
        var mark = db.Value<long>(
            $"update players set news = case when news < {least} then {least} else news + 1 end where id = {player} and visit >= 0 returning news");
        if (mark > 0) db.Run($"insert into news values ({player}, {mark}, {kind}, {body.ToJsonString()})");
    }

    static bool CanBeShown(char c, char before) => c is not ('<' or '>') && char.GetUnicodeCategory(c) switch
    {
        UnicodeCategory.Control or UnicodeCategory.Surrogate or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned
            or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator or UnicodeCategory.EnclosingMark => false,
        // Signs of direction turn the rest of a line round.
        UnicodeCategory.Format => false,
        // A letter has one accent. More of them climb over the lines above.
        UnicodeCategory.NonSpacingMark => char.IsLetter(before),
        _ => true,
    };

    List<T> List<T>(string name, int most, Func<JsonElement, T> read) =>
        fields.TryGetProperty(name, out var field) && field.ValueKind == JsonValueKind.Array && field.GetArrayLength() <= most
            ? [.. field.EnumerateArray().Select(read)]
            : throw new Refused($"{name} is no list, or too long");

    static string Text(string name, JsonElement field, int longest)
    {
        if (field.ValueKind != JsonValueKind.String) throw new Refused($"{name} is no text");
        var text = field.GetString()!;
        // PostgreSQL can't store the null character, so no text may bring it.
        return text.Length > longest ? throw new Refused($"{name} is too long")
            : text.Contains('\0') ? throw new Refused($"{name} is no text")
            : text;
    }

    static long Number(string name, JsonElement field) =>
        field.ValueKind == JsonValueKind.Number && field.TryGetInt64(out var number) ? number : throw new Refused($"{name} is no number");
}
