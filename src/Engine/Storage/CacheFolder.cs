namespace Brackenride.Engine;

/// <summary>Files that the game can make again at any time, such as sounds and textures: made once for each version, found at the next start.</summary>
public sealed class CacheFolder
{
    /// <summary>How long another version's files are kept after its last start: it may still be running.</summary>
    static readonly TimeSpan _keptFor = TimeSpan.FromHours(3);

    readonly string? _path;

    /// <summary>Bytes that stay free on the disk: what the player earns and sets can't be made again.</summary>
    internal long RoomForOthers { get; init; } = 200 << 20;

    public CacheFolder(string? path) => _path = path;

    /// <summary>The player's own folder for one kind of files. What other versions left there is cleared away after a while.</summary>
    public static CacheFolder Open(string kind, string version)
    {
        try
        {
            var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);

            // A bare machine may name no such folder.
            if (home.Length == 0) home = Path.GetTempPath();
            return Open(new DirectoryInfo(Path.Combine(home, "Brackenride", "Cache", kind)), version);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The {kind} can't be kept for the next start: {error.Message}");
            return new CacheFolder(null);
        }
    }

    internal static CacheFolder Open(DirectoryInfo all, string version)
    {
        var current = all.CreateSubdirectory(version);
        current.LastWriteTimeUtc = DateTime.UtcNow;
        foreach (var other in all.GetDirectories())
            if (DateTime.UtcNow - other.LastWriteTimeUtc > _keptFor) Clear(other);
        return new CacheFolder(current.FullName);
    }

    public bool Has(string name) => _path is not null && File.Exists(Path.Combine(_path, name));

    /// <summary>Reads a file. Null when it is missing, or when the reader can't make sense of it.</summary>
    public T? Read<T>(string name, Func<string, T?> read) where T : class
    {
        if (_path is null) return null;
        try { return read(Path.Combine(_path, name)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return null; }
    }

    /// <summary>Writes a file beside its place and then moves it there, so that a broken-off start leaves no half file.</summary>
    public void Write(string name, Action<string> write)
    {
        if (_path is null) return;
        var path = Path.Combine(_path, name);
        var draft = $"{path}.{Guid.NewGuid():N}";
        try
        {
            // Whoever clears up the disk may take the whole folder while the game runs.
            Directory.CreateDirectory(_path);
            if (FreeRoom(_path) < RoomForOthers) return;
            write(draft);
            File.Move(draft, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Two may have made the same at once: Windows lets only one of them put it there.
            if (!File.Exists(path)) Log.Warning($"'{name}' can't be kept for the next start: {error.Message}");
            Drop(draft);
        }
    }

    static long FreeRoom(string path)
    {
        var place = OperatingSystem.IsWindows() ? Path.GetPathRoot(path)! : path;
        // Windows doesn't say it of folders on other machines.
        return place.StartsWith(@"\\", StringComparison.Ordinal) ? long.MaxValue : new DriveInfo(place).AvailableFreeSpace;
    }

    static void Clear(DirectoryInfo old)
    {
        try { old.Delete(recursive: true); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Another game may have been faster, or somebody looks into it. There is a next start.
            Log.Info($"'{old}' can't be cleared away: {error.Message}");
        }
    }

    static void Drop(string draft)
    {
        try { File.Delete(draft); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Info($"'{draft}' stays behind: {error.Message}"); }
    }
}
