namespace Brackenride.Engine;

/// <summary>For games that nobody hears: tests, and machines without a sound device.</summary>
public sealed class SilentOutput : IAudioOutput
{
    public bool Open(VoiceMixer mixer) => true;

    public void Dispose() { }
}
