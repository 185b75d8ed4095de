using System.Diagnostics;

namespace Brackenride.Engine;

/// <summary>
/// Files that the player can't afford to lose. Whatever happens while one is written, the file or its backup holds the last good content.
/// </summary>
public static class SafeFile
{
    const string NewEnding = ".new";
    const string BackupEnding = ".backup";
    const string DamagedEnding = ".damaged";

    /// <summary>How long virus scanners, backups and the like may hold a file that is wanted.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(1);

    /// <param name="keepsBackup">False where the old content has nothing to do with the new one.</param>
    /// <exception cref="IOException">The content could not be written; what was there before still is.</exception>
    public static void Write(string path, ReadOnlySpan<byte> content, bool keepsBackup = true)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        var fresh = path + NewEnding;
        try
        {
            using var file = new FileStream(fresh, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
            file.Write(content);
            file.Flush(flushToDisk: true);
        }
        catch (Exception)
        {
            // The part that was written may have taken the last room on the disk, which smaller files still need.
            File.Delete(fresh);
            throw;
        }

        // Between these two moves there is only the backup, and reading finds it.
        if (keepsBackup && File.Exists(path)) Move(path, path + BackupEnding);
        Move(fresh, path);
    }

    /// <summary>
    /// Decodes the file, or else its backup. What can't be decoded is logged and kept under another name, where no later write reaches it.
    /// Null when there is nothing good to read.
    /// </summary>
    /// <exception cref="IOException">There is a file, but nobody can say what is in it now.
    /// Whoever went on without it would lose it at the next write.</exception>
    public static T? Read<T>(string path, Func<byte[], T> decode) where T : class
    {
        if (Decode(path, decode) is { } content) return content;
        if (Decode(path + BackupEnding, decode) is not { } older) return null;
        Log.Warning($"'{path}' was read from its backup.");
        return older;
    }

    /// <summary>Null when there is no such file.</summary>
    /// <exception cref="IOException">Something keeps the file from being read.</exception>
    public static byte[]? ReadBytes(string path)
    {
        for (var waited = Stopwatch.StartNew(); ; Thread.Sleep(20))
        {
            try { return File.ReadAllBytes(path); }
            catch (Exception error) when (error is FileNotFoundException or DirectoryNotFoundException) { return null; }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                if (waited.Elapsed > _patience) throw new IOException($"'{path}' can't be read: {error.Message}", error);
            }
        }
    }

    /// <summary>For content that is about to be replaced although somebody may still want it. The copy lies where no write reaches it.</summary>
    public static void KeepCopy(string path)
    {
        try { File.Copy(path, NameAside(path)); }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Error($"'{path}' can't be copied: {error.Message}"); }
    }

    static void Move(string from, string to)
    {
        for (var waited = Stopwatch.StartNew(); ; Thread.Sleep(20))
        {
            try
            {
                MakeWritable(from);
                MakeWritable(to);
                File.Move(from, to, overwrite: true);
                return;
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException && waited.Elapsed < _patience) { }
        }
    }

    /// <summary>What was copied from a read-only medium keeps that mark, and Windows replaces no file that has it.</summary>
    static void MakeWritable(string path)
    {
        if (File.Exists(path) && File.GetAttributes(path) is var marks && marks.HasFlag(FileAttributes.ReadOnly))
            File.SetAttributes(path, marks & ~FileAttributes.ReadOnly);
    }

    static T? Decode<T>(string path, Func<byte[], T> decode) where T : class
    {
        if (ReadBytes(path) is not { } content) return null;
        try { return decode(content); }
        catch (Exception error)
        {
            Log.Exception(error, $"'{path}' is damaged. {KeepAside(path)}");
            return null;
        }
    }

    static string KeepAside(string path)
    {
        var aside = NameAside(path);
        try
        {
            File.Move(path, aside);
            return $"It is kept as '{aside}'";
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return $"It can't be moved aside either ({error.Message})";
        }
    }

    static string NameAside(string path)
    {
        var number = 1;
        while (File.Exists(path + DamagedEnding + number)) number++;
        return path + DamagedEnding + number;
    }
}
