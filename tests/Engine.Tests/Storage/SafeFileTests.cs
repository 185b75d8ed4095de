/*
 * Puts SafeFile through damage, a full disk and a file in use, on real files in a temporary
 * folder. Write and Read wrap it with a tiny format in which good content starts with a fixed
 * prefix, so a test damages a file simply by writing something else into it. The tests rely on the
 * files beside the main one: ".new" while writing, ".backup" for the previous content and
 * ".damaged1" for what couldn't be read.
 */
using System.Text;

namespace Brackenride.Engine.Tests;

public sealed class SafeFileTests : IDisposable
{
    readonly string _folder = Path.Combine(Path.GetTempPath(), "files-" + Guid.NewGuid());
    readonly string _path;
    readonly List<LogEntry> _log = [];

    public SafeFileTests()
    {
        _path = Path.Combine(_folder, "data", "progress");
        // Log.Written is static and would go on holding this instance, so Dispose has to take the
        // same handler off again.
        Log.Written += _log.Add;
    }

    public void Dispose()
    {
        Log.Written -= _log.Add;
        if (Directory.Exists(_folder)) Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_damaged_file_is_kept_aside_and_its_backup_read()
    {
        Write("one");
        // The second write turns "one" into the backup, which is what Read falls back to below.
        Write("two");
        File.WriteAllText(_path, "rubbish");

        Assert.Equal("one", Read());

        Assert.Equal("rubbish", File.ReadAllText(_path + ".damaged1"));
        Assert.Contains(_log, l => l.Level == LogLevel.Exception && l.Text.Contains(".damaged1"));

        // The backup is all there is now: it must outlive the next write.
        Write("three");
        File.WriteAllText(_path, "rubbish again");
        // The damaged file had been moved away, so writing "three" found no good predecessor to
        // make a backup of, and "one" stayed. The first damaged copy isn't overwritten by the
        // second either.
        Assert.Equal("one", Read());
        Assert.Equal("rubbish", File.ReadAllText(_path + ".damaged1"));
    }

    [Fact]
    public void When_nothing_can_be_read_everything_is_kept_aside()
    {
        Write("one");
        Write("two");
        File.WriteAllText(_path, "");
        File.WriteAllText(_path + ".backup", "rubbish");

        Assert.Null(Read());

        Assert.True(File.Exists(_path + ".damaged1"));
        Assert.True(File.Exists(_path + ".backup.damaged1"));
    }

    [Fact]
    public void A_save_from_a_read_only_medium_loses_that_mark_before_it_blocks_the_backup()
    {
        Write("one");
        File.SetAttributes(_path, FileAttributes.ReadOnly);

        // The read-only file becomes the backup here; with the mark still on it, a later write
        // could fail to replace it.
        Write("two");

        Assert.False(File.GetAttributes(_path + ".backup").HasFlag(FileAttributes.ReadOnly));
    }

    [Fact]
    public void A_full_disk_leaves_the_last_good_content()
    {
        // Only Linux is sure to have /dev/full, where a write fails for lack of space; elsewhere
        // the test ends without checking anything.
        if (!OperatingSystem.IsLinux()) return;
        Write("one");
        // Whatever is written there finds no space.
        File.CreateSymbolicLink(_path + ".new", "/dev/full");

        Assert.ThrowsAny<IOException>(() => Write("two"));

        Assert.Equal("one", Read());
        // The rest of the broken-off file would keep smaller ones from the last room.
        Assert.False(File.Exists(_path + ".new"));
        // This gets through only because the failed write took its link to the full device away.
        Write("three");
        Assert.Equal("three", Read());
    }

    [Fact]
    public void A_file_that_is_in_use_is_waited_for_and_never_taken_for_damaged()
    {
        Write("one");
        Write("two");
        using (new FileStream(_path, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            Assert.Contains(_path, Assert.ThrowsAny<IOException>(Read).Message);
            // Just the file and its backup: a locked file must not be moved aside as damaged.
            Assert.Equal(2, Directory.GetFiles(Path.GetDirectoryName(_path)!).Length);
        }

        var user = new FileStream(_path, FileMode.Open, FileAccess.ReadWrite, FileShare.None);
        // The lock goes after 200 ms on another thread, while Read is already waiting for it.
        using var end = new Timer(_ => user.Dispose(), null, 200, Timeout.Infinite);
        Assert.Equal("two", Read());
    }

    void Write(string text) => SafeFile.Write(_path, Encoding.UTF8.GetBytes("good " + text));

    string? Read() => SafeFile.Read(_path, Decode);

    /// <summary>
    /// Throwing is how a decoder tells SafeFile that the content is damaged.
    /// </summary>
    static string Decode(byte[] content)
    {
        var text = Encoding.UTF8.GetString(content);
        return text.StartsWith("good ", StringComparison.Ordinal) ? text[5..] : throw new FormatException("This is not good.");
    }
}
