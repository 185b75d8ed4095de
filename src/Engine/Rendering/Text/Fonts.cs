using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>The game's typeface in its weights. Measures text the same with and without a window.</summary>
public static class Fonts
{
    const string Carrier = "Inter.dll";

    /// <summary>What display letters gain on each side by their thicker ink, for a size of 1.</summary>
    internal const float DisplayInk = 0.042f;

    const float DisplaySpacing = 0.025f;

    static readonly ConcurrentDictionary<int, float> _advances = [];
    static readonly Lazy<Dictionary<string, SKTypeface>> _faces = new(Load);

    /// <summary>The height of a line of text of size 1: from above accents to below descenders.</summary>
    public const float LineHeight = Ascent + 0.2412f;

    /// <summary>From the top of a line to the line on which letters stand.</summary>
    public const float Ascent = 0.96875f;

    /// <summary>How far a line of text reaches.</summary>
    /// <param name="spacing">Added after each letter but the last.</param>
    public static float Measure(ReadOnlySpan<char> text, FontWeight weight, float size, float spacing = 0)
    {
        float width = 0;
        var letters = 0;
        foreach (var letter in text.EnumerateRunes())
        {
            width += Advance(letter, weight);
            letters++;
        }
        return width * size + spacing * Math.Max(0, letters - 1);
    }

    /// <summary>How far a letter of size 1 moves the next one on.</summary>
    public static float Advance(Rune letter, FontWeight weight)
    {
        var key = letter.Value << 4 | (int)weight;
        if (_advances.TryGetValue(key, out var advance)) return advance;
        using var font = new SKFont(FaceFor(weight, letter), 1000) { Hinting = SKFontHinting.None, Subpixel = true };
        return _advances[key] = font.MeasureText(letter.ToString()) / 1000 + (weight == FontWeight.Display ? DisplaySpacing : 0);
    }

    internal static SKTypeface Face(FontWeight weight) => _faces.Value[(weight == FontWeight.Display ? FontWeight.Bold : weight).ToString()];

    /// <summary>The game's own face, or one of the system's for letters that it lacks.</summary>
    internal static SKTypeface FaceFor(FontWeight weight, Rune letter)
    {
        var own = Face(weight);
        using var font = new SKFont(own);
        return font.ContainsGlyph(letter.Value) ? own : SKFontManager.Default.MatchCharacter(letter.Value) ?? own;
    }

    /// <summary>
    /// The package that brings the typeface keeps its files in one resource: the length of a table of contents, its version,
    /// the number of entries, then for each its name, offset and size.
    /// </summary>
    static Dictionary<string, SKTypeface> Load()
    {
        using var carrier = typeof(Fonts).Assembly.GetManifestResourceStream(Carrier)!;
        using var resource = Assembly.Load(ReadAll(carrier)).GetManifestResourceStream("!AvaloniaResources")!;
        var all = ReadAll(resource);
        using var reader = new BinaryReader(new MemoryStream(all));

        var faces = new Dictionary<string, SKTypeface>();
        var start = 4 + reader.ReadInt32();
        reader.ReadInt32();
        for (var left = reader.ReadInt32(); left > 0; left--)
        {
            var name = reader.ReadString();
            int offset = reader.ReadInt32(), size = reader.ReadInt32();
            if (!name.EndsWith(".ttf")) continue;
            using var data = SKData.CreateCopy(all.AsSpan(start + offset, size));
            faces[name[(name.IndexOf('-') + 1)..^4]] = SKTypeface.FromData(data);
        }
        return faces;
    }

    static byte[] ReadAll(Stream stream)
    {
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}
