using System.Text.RegularExpressions;

namespace Brackenride;

/// <summary>What a player sends to somebody whom he wants for a friend: his id, and who asks.</summary>
static partial class FriendLink
{
    public static string Write(string playerId, string name) => $"brackenride://friend/{playerId}/{Uri.EscapeDataString(name)}";

    /// <summary>Finds one in what was pasted, be it with words around it. Anybody can have written it: the name is only a claim, and as foreign as all names.</summary>
    public static (string PlayerId, string Name)? Find(string text) =>
        Link.Match(text) is { Success: true } link ? (link.Groups["id"].Value, Uri.UnescapeDataString(link.Groups["name"].Value)) : null;

    [GeneratedRegex(@"brackenride://friend/(?<id>[a-fA-F0-9]{10,30})/(?<name>\S*)")]
    private static partial Regex Link { get; }
}
