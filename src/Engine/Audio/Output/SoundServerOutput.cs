using System.Diagnostics;
using System.Globalization;
using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Brackenride.Engine;

/// <summary>
/// The sound server of a Linux desktop. The window library knows it too, but never comes back from one that hangs or has died.
/// Here each connection stands alone and can be given up.
/// </summary>
public sealed unsafe partial class SoundServerOutput : IAudioOutput
{
    const string Library = "libpulse-simple.so.0";

    /// <summary>The library's numbers for a stream that plays, and for samples as the mixer makes them.</summary>
    const int Playback = 1, Floats = 5;

    const uint BytesPerFrame = 2 * sizeof(float);
    const int FramesAtATime = AudioClip.Rate / 100;

    /// <summary>What is on its way to the ear: enough for the halts of a busy machine, too little to lag behind the picture.</summary>
    const uint FramesAhead = AudioClip.Rate * 6 / 100;

    const uint ServersChoice = uint.MaxValue;

    /// <summary>After a longer halt of the server, nobody wants to hear what has been due meanwhile.</summary>
    static readonly TimeSpan _longestHalt = TimeSpan.FromSeconds(1);

    static readonly TimeSpan _longestEnd = TimeSpan.FromSeconds(0.2);

    /// <summary>Until it begins to play; then it belongs to the thread that feeds it.</summary>
    nint _connection;
    Thread? _feeder;
    volatile bool _shouldEnd;

    public bool IsLost => _feeder is { IsAlive: false };

    public bool Open()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad(Library, out _)) return false;

        var format = new SampleFormat { Kind = Floats, Rate = AudioClip.Rate, Channels = 2 };
        var buffer = new Buffering { Longest = ServersChoice, Wanted = FramesAhead * BytesPerFrame,
            FilledBeforeStart = ServersChoice, Least = ServersChoice, Recorded = ServersChoice };
        _connection = Connect(null, AppDomain.CurrentDomain.FriendlyName, Playback, null, "Game", format, 0, buffer, out _);
        if (_connection != 0) return true;
        CloseForgottenFiles();
        return false;
    }

    public void Play(VoiceMixer mixer)
    {
        _shouldEnd = false;
        var connection = _connection;
        _connection = 0;
        _feeder = new Thread(() => Feed(connection, mixer)) { Name = "Sound", IsBackground = true, Priority = ThreadPriority.AboveNormal };
        _feeder.Start();
    }

    public void Dispose()
    {
        _shouldEnd = true;
        _feeder?.Join(_longestEnd);
        _feeder = null;
        if (_connection != 0) Disconnect(_connection);
        _connection = 0;
    }

    void Feed(nint connection, VoiceMixer mixer)
    {
        var sound = new float[FramesAtATime * 2];
        var isHeard = true;
        while (isHeard && !_shouldEnd)
        {
            mixer.Render(sound);
            var start = Stopwatch.GetTimestamp();
            isHeard = Write(connection, sound, (nuint)sound.Length * sizeof(float), out _) >= 0;
            var halt = Stopwatch.GetElapsedTime(start);
            if (halt > _longestHalt) mixer.Skip((float)halt.TotalSeconds);
        }
        Disconnect(connection);
    }

    /// <summary>
    /// Whenever the library finds no server, it forgets to close the memory that it wanted to share with one.
    /// An evening of searching would use up all file handles.
    /// </summary>
    static void CloseForgottenFiles()
    {
        foreach (var file in new DirectoryInfo("/proc/self/fd").EnumerateFiles())
            if (file.LinkTarget?.StartsWith("/memfd:pulseaudio", StringComparison.Ordinal) == true)
                new SafeFileHandle(nint.Parse(file.Name, CultureInfo.InvariantCulture), ownsHandle: true).Dispose();
    }

    [LibraryImport(Library, EntryPoint = "pa_simple_new", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint Connect(string? server, string name, int direction, string? device,
        string stream, in SampleFormat format, nint channels, in Buffering buffer, out int error);

    [LibraryImport(Library, EntryPoint = "pa_simple_write")]
    private static partial int Write(nint connection, float[] sound, nuint bytes, out int error);

    [LibraryImport(Library, EntryPoint = "pa_simple_free")]
    private static partial void Disconnect(nint connection);

    struct SampleFormat
    {
        public int Kind;
        public uint Rate;
        public byte Channels;
    }

    /// <summary>In bytes.</summary>
    struct Buffering
    {
        public uint Longest, Wanted, FilledBeforeStart, Least, Recorded;
    }
}
