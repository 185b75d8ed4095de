using System.IO.Compression;
using System.Reflection;
using System.Security.Cryptography;
using System.Text;

namespace Brackenride.Engine;

/// <summary>Keeps painted textures on disk, so that only the first start pays for painting them.</summary>
static class TextureCache
{
    /// <summary>Where nothing is kept, every texture is painted.</summary>
    public static CacheFolder Folder { get; set; } = new(null);

    /// <summary>The player's own folder for this build of the game: a changed painter never finds what it painted before.</summary>
    public static CacheFolder OpenFolder()
    {
        var game = Assembly.GetEntryAssembly() ?? typeof(TextureCache).Assembly;
        return CacheFolder.Open("Textures", Hash($"{typeof(TextureCache).Module.ModuleVersionId}{game.ManifestModule.ModuleVersionId}"));
    }

    public static Painting GetOrPaint(string name, int width, int height, Func<float, float, Texel> painter, float relief, bool wraps, bool withDetail)
    {
        // The painter may live in neither the engine nor the program that runs it.
        var file = Hash($"{name}|{width}|{height}|{relief:R}|{wraps}|{painter.Method.Module.ModuleVersionId}");
        if (Folder.Read(file, path => Read(path, width, height, withDetail)) is { } kept) return kept;

        var painted = TexturePainter.Paint(width, height, painter, relief, wraps);
        Folder.Write(file, path => Write(path, painted.Color, painted.Detail));
        return painted;
    }

    static string Hash(string key) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 12));

    static Painting? Read(string path, int width, int height, bool hasDetail)
    {
        if (!File.Exists(path)) return null;
        using var file = new BrotliStream(File.OpenRead(path), CompressionMode.Decompress);
        var color = new byte[width * height * 4];
        var detail = hasDetail ? new byte[width * height * 4] : [];
        try
        {
            file.ReadExactly(color);
            file.ReadExactly(detail);
        }
        catch (Exception error) when (error is InvalidDataException or InvalidOperationException or EndOfStreamException)
        {
            Log.Warning($"A kept texture is damaged and painted anew: {error.Message}");
            return null;
        }
        return new Painting(new PixelGrid(width, height, color), new PixelGrid(width, height, detail));
    }

    static void Write(string path, PixelGrid color, PixelGrid detail)
    {
        using var file = new BrotliStream(File.Create(path), CompressionLevel.Fastest);
        file.Write(color.Rgba);
        file.Write(detail.Rgba);
    }
}
