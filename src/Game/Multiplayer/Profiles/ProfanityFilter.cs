using System.Text.RegularExpressions;

namespace Brackenride;

/// <summary>Takes offensive words out of other players' names.</summary>
public static class ProfanityFilter
{
    static readonly Regex _offensive = new(
        string.Join('|', OffensiveWords.List.Replace("\n", "").Split(',').Select(Turn)),
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant);

    /// <summary>Each word becomes a star, also within a longer one.</summary>
    public static string GetProfanityFilteredName(string name) => _offensive.Replace(name, "*");

    static string Turn(string word) => string.Create(word.Length, word, static (letters, word) =>
    {
        for (var i = 0; i < letters.Length; i++)
            letters[i] = char.IsAsciiLetterLower(word[i]) ? (char)('a' + (word[i] - 'a' + 13) % 26) : word[i];
    });
}
