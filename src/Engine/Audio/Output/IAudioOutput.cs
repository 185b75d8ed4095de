namespace Brackenride.Engine;

/// <summary>A way to the player's ears.</summary>
public interface IAudioOutput : IDisposable
{
    /// <summary>Whether something is there that can play now. Drivers may take very long to answer, so this is asked beside the game.</summary>
    bool Open() => true;

    /// <summary>Starts to fetch sound from the mixer, on a thread of its own.</summary>
    void Play(VoiceMixer mixer);

    /// <summary>What played the sound is gone, such as a headset that was unplugged. The output can be opened again after it was disposed of.</summary>
    bool IsLost => false;
}
