namespace Brackenride;

/// <summary>Views that the game has taken of its own places. They are kept for the next starts of the same version.</summary>
static class PhotoAlbum
{
    public const int Width = 640, Height = 360;

    static readonly Dictionary<string, Sprite> _photos = [];
    static CacheFolder? _folder;

    /// <summary>Null when there is none yet.</summary>
    public static Sprite? Find(string name)
    {
        if (_photos.TryGetValue(name, out var photo)) return photo;
        if (Host.Current is not { HasWindow: true }) return null;
        var path = Folder().Read(FileOf(name), static path => IsWhole(path) ? path : null);
        return path is null ? null : _photos[name] = new Sprite(Texture.FromImageFile(name, Width, Height, path));
    }

    /// <param name="photo">Drawn by a camera.</param>
    public static void Keep(string name, Texture photo)
    {
        _photos[name] = new Sprite(photo);
        var folder = Folder();
        photo.ToImageFile().ContinueWith(file => folder.Write(FileOf(name), path => File.WriteAllBytes(path, file.Result)), TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    /// <summary>What is cut off or no photo at all counts as missing, and is taken anew.</summary>
    static bool IsWhole(string path)
    {
        ReadOnlySpan<byte> first = [0xFF, 0xD8], last = [0xFF, 0xD9];
        Span<byte> ends = stackalloc byte[4];
        using var file = File.OpenRead(path);
        if (file.Length < ends.Length) return false;
        file.ReadExactly(ends[..2]);
        file.Seek(-2, SeekOrigin.End);
        file.ReadExactly(ends[2..]);
        return ends.StartsWith(first) && ends.EndsWith(last);
    }

    static CacheFolder Folder()
    {
        if (_folder is not null) return _folder;
        Statics.ResetWithHost(static () =>
        {
            _photos.Clear();
            _folder = null;
        });
        return _folder = CacheFolder.Open("Photos", typeof(PhotoAlbum).Module.ModuleVersionId.ToString("N"));
    }

    static string FileOf(string name) => name + ".jpg";
}
