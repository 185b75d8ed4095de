using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>What the game knows about the machine that it runs on, and asks of it.</summary>
public static partial class Device
{
    static bool _keepsScreenOn;

    /// <summary>The same in every run; it gives nothing away about its owner.</summary>
    public static string UniqueId { get; } =
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{Environment.MachineName}/{Environment.UserName}")))[..32];

    /// <summary>The link by which the game was opened, if any.</summary>
    public static string? LaunchUrl => Array.Find(Environment.GetCommandLineArgs(), IsLink);

    /// <summary>The text that the player has copied, here or elsewhere.</summary>
    public static string Clipboard
    {
        get => Host.Current is { HasWindow: true } ? Raylib.GetClipboardText_() : field;
        set
        {
            field = value;
            if (Host.Current is { HasWindow: true }) Raylib.SetClipboardText(value);
        }
    } = "";

    /// <summary>Whether an argument is a link that opens the game. Addresses in the net mean something else.</summary>
    public static bool IsLink(string argument) =>
        argument.Contains("://", StringComparison.Ordinal) && !argument.StartsWith("http", StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// Says something before there is a window, or when there will be none. Without a terminal, only a box of the system reaches whoever has started the game.
    /// </summary>
    public static void Tell(string message, TextWriter terminal)
    {
        terminal.WriteLine(message);
        if (OperatingSystem.IsWindows() && GetConsoleWindow() == 0) ShowBox(0, message, AppDomain.CurrentDomain.FriendlyName, type: 0);
    }

    /// <summary>Shows a page in the player's browser. Without a window nobody is there to see it, and it is only logged.</summary>
    public static void OpenUrl(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
        {
            Log.Error($"'{url}' is no web page.");
            return;
        }
        Log.Info("Opening " + url);
        if (Host.Current is not { HasWindow: true }) return;
        try { Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception error) { Log.Exception(error, $"{url} could not be opened"); }
    }

    /// <summary>For Windows, whoever rides with a gamepad does nothing, and after some minutes it would turn his screen off.</summary>
    internal static void KeepScreenOn(bool isWanted)
    {
        const uint untilNextCall = 0x80000000, screen = 2;
        if (isWanted == _keepsScreenOn || !OperatingSystem.IsWindows()) return;
        _keepsScreenOn = isWanted;
        _ = SetThreadExecutionState(isWanted ? untilNextCall | screen : untilNextCall);
    }

    [LibraryImport("kernel32")]
    private static partial nint GetConsoleWindow();

    [LibraryImport("kernel32")]
    private static partial uint SetThreadExecutionState(uint wanted);

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowBox(nint owner, string text, string title, uint type);
}
