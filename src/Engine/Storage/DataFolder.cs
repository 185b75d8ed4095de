using System.Reflection;

namespace Brackenride.Engine;

/// <summary>Where the player's files lie on this machine.</summary>
public static class DataFolder
{
    static string? _path;
    static FileStream? _claim;

    /// <summary>Without a separator at its end. It is made by whoever writes into it first.</summary>
    public static string Path => _path ??= FindStandard();

    /// <summary>Keeps the files of the running game elsewhere; null leads back to the standard place.</summary>
    public static void Use(string? path)
    {
        _claim?.Dispose();
        _path = path is null ? null : System.IO.Path.TrimEndingDirectorySeparator(System.IO.Path.GetFullPath(path));
    }

    /// <summary>Keeps the files of the running game in a folder that goes with the answer: it starts as a new player and leaves no trace.</summary>
    public static IDisposable UseTemporary() => new TemporaryFolder();

    /// <summary>
    /// Keeps the player's files for this game until it ends. False when another game has them: each of the two would undo what the other saves.
    /// </summary>
    public static bool TryClaim()
    {
        var mark = System.IO.Path.Combine(Path, "in-use");
        try
        {
            Directory.CreateDirectory(Path);
            _claim = new FileStream(mark, FileMode.OpenOrCreate, FileAccess.Read, FileShare.None);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Where no file can be made, there is nothing to undo either.
            return error is UnauthorizedAccessException || !File.Exists(mark);
        }
    }

    static string FindStandard()
    {
        var name = Assembly.GetEntryAssembly()?.GetName().Name ?? "Game";
        // A bare machine names no place for user data, and then the game keeps it beside itself.
        var home = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        return home.Length > 0 ? System.IO.Path.Combine(home, name) : System.IO.Path.Combine(AppContext.BaseDirectory, "data");
    }

    sealed class TemporaryFolder : IDisposable
    {
        readonly string _path = Directory.CreateTempSubdirectory("game-").FullName;

        public TemporaryFolder() => Use(_path);

        public void Dispose()
        {
            Use(null);
            Directory.Delete(_path, recursive: true);
        }
    }
}
