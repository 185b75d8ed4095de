namespace Brackenride.Engine;

/// <summary>Where the mixed sound goes.</summary>
public interface IAudioOutput : IDisposable
{
    /// <summary>Starts to fetch sound from the mixer, on a thread of its own; false when there is nothing that could play it.</summary>
    bool Open(VoiceMixer mixer);

    /// <summary>Stops fetching sound for a while.</summary>
    void Pause(bool isPaused) { }
}
