using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>The machine's loudspeakers.</summary>
public sealed unsafe class DeviceOutput : IAudioOutput
{
    /// <summary>What the library leaves of a stream in the middle, also of one in stereo.</summary>
    const float LevelInTheMiddle = 0.6875f;

    static readonly TimeSpan _longestClose = TimeSpan.FromSeconds(2);

    /// <summary>There is one device, and it calls a plain function.</summary>
    static VoiceMixer? _mixer;

    AudioStream _stream;

    public bool Open(VoiceMixer mixer)
    {
        HushDriver();
        Raylib.SetTraceLogLevel(TraceLogLevel.None);
        Raylib.InitAudioDevice();
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        if (!Raylib.IsAudioDeviceReady()) return false;

        _mixer = mixer;
        _stream = Raylib.LoadAudioStream(AudioClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.SetAudioStreamVolume(_stream, 1 / LevelInTheMiddle);
        Raylib.PlayAudioStream(_stream);
        return true;
    }

    public void Pause(bool isPaused)
    {
        if (isPaused) Raylib.PauseAudioStream(_stream);
        else Raylib.ResumeAudioStream(_stream);
    }

    public void Dispose()
    {
        // A driver whose sound server has died doesn't let go any more, and the game has to end all the same.
        if (_mixer is not null) Task.Run(Close).Wait(_longestClose);
    }

    void Close()
    {
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* sound, uint frames) => _mixer!.Render(new Span<float>(sound, (int)frames * 2));

    /// <summary>On Linux the sound driver's library prints dozens of lines by itself when there is no device.</summary>
    static void HushDriver()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libasound.so.2", out var driver) && NativeLibrary.TryGetExport(driver, "snd_lib_error_set_handler", out var setHandler))
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<void>, int>)setHandler)(&Ignore);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Ignore() { }
}
