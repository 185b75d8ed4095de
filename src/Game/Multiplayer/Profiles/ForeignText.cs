using System.Globalization;
using System.Text;
using Brackenride.Online;

namespace Brackenride;

/// <summary>What other players wrote may only be shown after it has been here, alone or within a text of ours.</summary>
public static class ForeignText
{
    /// <summary>Marks over and under one letter: more would grow out of the line.</summary>
    const int MostMarks = 1;

    /// <summary>
    /// A name that can't change the page: it is short and stands on one line, nothing in it is a tag, and nothing turns the direction of reading.
    /// </summary>
    public static string ShownName(this string? name)
    {
        var shown = new StringBuilder();
        var (letters, marks, hasBlank) = (0, 0, false);
        // Letters with their marks first become one sign wherever there is one.
        foreach (var sign in Composed(name ?? "").EnumerateRunes())
        {
            switch (Rune.GetUnicodeCategory(sign))
            {
                case UnicodeCategory.NonSpacingMark or UnicodeCategory.SpacingCombiningMark or UnicodeCategory.EnclosingMark:
                    if (letters > 0 && !hasBlank && marks++ < MostMarks) shown.Append(sign);
                    continue;
                case UnicodeCategory.Control or UnicodeCategory.SpaceSeparator or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator:
                    hasBlank = letters > 0;
                    continue;
                case UnicodeCategory.Format or UnicodeCategory.Surrogate or UnicodeCategory.PrivateUse or UnicodeCategory.OtherNotAssigned:
                    continue;
            }
            var room = hasBlank ? 2 : 1;
            if (letters + room > RaceService.LongestName) break;
            if (hasBlank) shown.Append(' ');
            // The signs that tags begin and end with have quiet relatives.
            shown.Append(sign.Value switch { '<' => "\u2039", '>' => "\u203A", _ => sign.ToString() });
            (letters, marks, hasBlank) = (letters + room, 0, false);
        }
        return letters > 0 ? shown.ToString() : "Player";
    }

    /// <summary>Half a sign, as only a damaged text has it, can't be put together.</summary>
    static string Composed(string text) => string.Concat(text.EnumerateRunes()).Normalize(NormalizationForm.FormC);
}
