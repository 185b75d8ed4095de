using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>The machine's loudspeakers, by way of the window library.</summary>
public sealed unsafe class DeviceOutput : IAudioOutput
{
    /// <summary>What the library leaves of a stream in the middle, also of one in stereo.</summary>
    const float LevelInTheMiddle = 0.6875f;

    /// <summary>A device that has asked for no sound for so long is gone.</summary>
    static readonly TimeSpan _longestHalt = TimeSpan.FromSeconds(2);

    static readonly TimeSpan _longestClose = TimeSpan.FromSeconds(2);

    /// <summary>There is one device, and it calls a plain function.</summary>
    static VoiceMixer? _mixer;

    static long _lastFill;

    AudioStream _stream;
    Task _closing = Task.CompletedTask;

    public bool IsLost => _mixer is not null && Stopwatch.GetElapsedTime(Volatile.Read(ref _lastFill)) > _longestHalt;

    public bool Open()
    {
        // The library has room for one device only, and loses a file handle whenever it finds none.
        if (!_closing.IsCompleted || (OperatingSystem.IsLinux() && !HasSoundCard())) return false;

        HushDriver();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        return Raylib.IsAudioDeviceReady();
    }

    public void Play(VoiceMixer mixer)
    {
        (_mixer, _lastFill) = (mixer, Stopwatch.GetTimestamp());
        _stream = Raylib.LoadAudioStream(AudioClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.SetAudioStreamVolume(_stream, 1 / LevelInTheMiddle);
        Raylib.PlayAudioStream(_stream);
    }

    /// <summary>A driver whose device has died may never let go, and the game has to end all the same.</summary>
    public void Dispose()
    {
        _closing = Task.Run(Close);
        _closing.Wait(_longestClose);
    }

    void Close()
    {
        if (_mixer is not null) Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* sound, uint frames)
    {
        Volatile.Write(ref _lastFill, Stopwatch.GetTimestamp());
        _mixer!.Render(new Span<float>(sound, (int)frames * 2));
    }

    static bool HasSoundCard() => Directory.Exists("/dev/snd") && Directory.EnumerateFiles("/dev/snd", "pcm*p").Any();

    /// <summary>On Linux the sound driver's library prints dozens of lines by itself when there is no device.</summary>
    static void HushDriver()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var driver)
            && NativeLibrary.TryGetExport(driver, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }
}
