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
        return Folder().Read(FileOf(name), Read) is { } file ? _photos[name] = new Sprite(Texture.FromImageFile(name, Width, Height, file)) : null;
    }

    /// <param name="photo">Drawn by a camera.</param>
    public static void Keep(string name, Texture photo)
    {
        _photos[name] = new Sprite(photo);
        var folder = Folder();
        photo.ToImageFile().ContinueWith(file =>
        {
            photo.KeepPacked(file.Result);
            folder.Write(FileOf(name), path => File.WriteAllBytes(path, file.Result));
        }, TaskContinuationOptions.OnlyOnRanToCompletion);
    }

    /// <summary>What is cut off or no photo at all counts as missing, and is taken anew.</summary>
    static byte[]? Read(string path)
    {
        if (!File.Exists(path)) return null;
        ReadOnlySpan<byte> first = [0xFF, 0xD8], last = [0xFF, 0xD9];
        var file = File.ReadAllBytes(path);
        return file.AsSpan().StartsWith(first) && file.AsSpan().EndsWith(last) ? file : null;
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
