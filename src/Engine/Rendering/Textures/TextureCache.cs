using System.IO.Compression;
using System.Security.Cryptography;
using System.Text;

namespace Brackenride.Engine;

/// <summary>Keeps painted textures on disk, so that only the first start pays for painting them. Whatever goes wrong with the files, the texture is painted.</summary>
public static class TextureCache
{
    /// <summary>Null keeps nothing.</summary>
    public static string? Folder { get; set; }

    internal static (PixelGrid Color, PixelGrid Detail) GetOrPaint(string name, int width, int height, Func<float, float, Texel> painter, float relief, bool wraps)
    {
        // Every build of the painter's code has an id of its own: a changed painter never finds what it painted before.
        var build = painter.Method.Module.ModuleVersionId;
        var path = Folder is null ? null : Path.Combine(Folder, $"{build:N}", FileName($"{name}|{width}|{height}|{relief:R}|{wraps}"));
        if (path is not null && Read(path, width, height, relief > 0) is { } kept) return kept;

        var painted = TexturePainter.Paint(width, height, painter, relief, wraps);
        if (path is not null) Write(path, painted.Color, painted.Detail);
        return painted;
    }

    /// <summary>Forgets what other builds painted, once they haven't been played for a while.</summary>
    public static void RemoveOld(TimeSpan age)
    {
        if (Folder is null || !Directory.Exists(Folder)) return;
        try
        {
            foreach (var build in Directory.EnumerateDirectories(Folder))
                if (DateTime.UtcNow - Directory.GetLastWriteTimeUtc(build) > age) Directory.Delete(build, recursive: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"Old textures could not be removed: {error.Message}"); }
    }

    static string FileName(string key) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(key)).AsSpan(0, 12));

    static (PixelGrid, PixelGrid)? Read(string path, int width, int height, bool hasDetail)
    {
        try
        {
            if (!File.Exists(path)) return null;
            using var file = new BrotliStream(File.OpenRead(path), CompressionMode.Decompress);
            var color = new byte[width * height * 4];
            var detail = hasDetail ? new byte[width * height * 4] : [];
            file.ReadExactly(color);
            file.ReadExactly(detail);
            return (new PixelGrid(width, height, color), new PixelGrid(width, height, detail));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or InvalidDataException or InvalidOperationException)
        {
            Log.Warning($"A kept texture could not be read and is painted anew: {error.Message}");
            return null;
        }
    }

    static void Write(string path, PixelGrid color, PixelGrid detail)
    {
        var unfinished = $"{path}.{Environment.ProcessId}.part";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            using (var file = new BrotliStream(File.Create(unfinished), CompressionLevel.Fastest))
            {
                file.Write(color.Rgba);
                file.Write(detail.Rgba);
            }
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"A texture could not be kept: {error.Message}"); }
    }
}
