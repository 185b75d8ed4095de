/*
 * Starts the game as a process of its own and checks its exit code and what it prints. Start takes
 * the display variables out of the environment and points the data directory at a temporary
 * folder, so the tests can provoke a missing display or a locked save file. Dispose deletes that
 * folder.
 */
using System.Diagnostics;

namespace Brackenride.Tests;

public sealed class ProgramTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("program").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("--quality ultra", 2, "ultra")]
    [InlineData("--level 999", 2, "999")]
    [InlineData("--page nowhere", 2, "kit")]
    [InlineData("--level 0", 3, "display")]
    [InlineData("--level 0", 5, LocalDataManager.FileName)]
    public void The_program_says_in_one_line_why_it_can_not_start(string arguments, int exitCode, string reason)
    {
        // Only there can a display be taken away, and the data lie elsewhere.
        if (exitCode > 2 && !OperatingSystem.IsLinux()) return;
        var data = Directory.CreateDirectory(Path.Combine(_folder, "Brackenride")).FullName;
        // Keeps the file open with no sharing until the test ends, so the program can not open it.
        // In the other cases this is null, which using skips.
        using var otherUser = exitCode == 5 ? new FileStream(data + LocalDataManager.FileName, FileMode.Create, FileAccess.Write, FileShare.None) : null;

        using var program = Start(arguments);
        // Read to the end before waiting: a program that fills the pipe would stop there, and
        // WaitForExit would not return.
        var errors = program.StandardError.ReadToEnd();
        program.WaitForExit();

        Assert.Equal(exitCode, program.ExitCode);
        // Trim takes off the last line break, which would otherwise count as a second, empty line.
        Assert.Contains(reason, Assert.Single(errors.Trim().Split('\n')));
    }

    [Fact]
    public void Help_is_no_error()
    {
        using var program = Start("--help");

        Assert.Contains("--level", program.StandardOutput.ReadToEnd());
        program.WaitForExit();
        Assert.Equal(0, program.ExitCode);
    }

    Process Start(string arguments)
    {
        // Arguments are split at each space, so "--level 0" becomes two of them and no single
        // value may contain a space.
        var start = new ProcessStartInfo("dotnet", [typeof(GameOptions).Assembly.Location, .. arguments.Split(' ')])
            { RedirectStandardError = true, RedirectStandardOutput = true };
        start.Environment.Remove("DISPLAY");
        start.Environment.Remove("WAYLAND_DISPLAY");
        start.Environment["XDG_DATA_HOME"] = _folder;
        return Process.Start(start)!;
    }
}
