using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Brackenride.Engine;

/// <summary>The machine's loudspeakers.</summary>
public sealed unsafe class DeviceOutput : IAudioOutput
{
    /// <summary>There is one device, and it calls a plain function.</summary>
    static VoiceMixer? _mixer;

    AudioStream _stream;

    public bool Open(VoiceMixer mixer)
    {
        Raylib.InitAudioDevice();
        if (!Raylib.IsAudioDeviceReady()) return false;

        _mixer = mixer;
        _stream = Raylib.LoadAudioStream(AudioClip.Rate, 32, 2);
        Raylib.SetAudioStreamCallback(_stream, &Fill);
        Raylib.PlayAudioStream(_stream);
        return true;
    }

    public void Dispose()
    {
        if (_mixer is null) return;
        Raylib.UnloadAudioStream(_stream);
        Raylib.CloseAudioDevice();
        _mixer = null;
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Fill(void* sound, uint frames) => _mixer!.Render(new Span<float>(sound, (int)frames * 2));
}
