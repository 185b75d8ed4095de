using System.Reflection;
using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>The game's typeface in its weights. Measures text the same with and without a window.</summary>
public static class Fonts
{
    const string Carrier = "Inter.dll";

    static readonly Lazy<Dictionary<string, SKTypeface>> _faces = new(Load);

    internal static SKTypeface Face(FontWeight weight) => _faces.Value[weight.ToString()];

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
