namespace Brackenride;

/// <summary>Reports have signs that the game's letters don't know. Pages show drawings in their place.</summary>
static class DebugSigns
{
    static readonly (string Sign, string Drawing)[] _signs =
    [
        ("❌", "<sprite name=Cross>"), ("✅", "<sprite name=Check>"), ("⚠️", "<color=#FFC23A>!</color>"),
        ("🔸", "-"), ("🔍 ", ""), ("🧠 ", ""), ("🚨 ", ""), ("🎬 ", ""), ("⏳ ", ""), ("**", ""),
    ];

    public static string Draw(string text) => _signs.Aggregate(text, static (drawn, sign) => drawn.Replace(sign.Sign, sign.Drawing, StringComparison.Ordinal));
}
