using System.Text.Json;

namespace Brackenride.Online;

/// <summary>What a player shows to others. Other games read it without asking, so nothing else gets in, and each value is of its kind.</summary>
sealed record Profile(string? Name, string? Flag, bool IsMale, int[]? Items, int Bike,
    int BikeSkin, int Trophies, int Level, string? RankedWins, string? RankedLosses)
{
    const int Slots = 6;
    const int LongestCount = 9;

    public string Write() => JsonSerializer.Serialize(this);

    public static Profile Read(string text)
    {
        try { return JsonSerializer.Deserialize<Profile>(text) ?? throw new Refused("profile is empty"); }
        catch (JsonException) { throw new Refused("profile is none"); }
    }

    /// <summary>As others may see it.</summary>
    public Profile Clean() => this with
    {
        Name = Call.Clean(Name ?? "", RaceService.LongestName),
        Flag = Call.CleanFlag(Flag ?? ""),
        Items = [.. (Items ?? []).Concat(new int[Slots]).Take(Slots)],
        RankedWins = Call.Clean(RankedWins ?? "", LongestCount),
        RankedLosses = Call.Clean(RankedLosses ?? "", LongestCount),
    };
}
