namespace Brackenride.Engine;

/// <summary>The sound of the running game: what plays, and where it goes.</summary>
public static class AudioSystem
{
    static IAudioOutput _output = new SilentOutput();

    /// <summary>Whether there is a device. Without one nobody needs to load or make sounds.</summary>
    public static bool IsAudible => _output is not SilentOutput;

    internal static VoiceMixer Voices { get; private set; } = new();

    /// <summary>Sends the sound to an output, or nowhere when it can't be opened: the game plays on silently.</summary>
    public static void Start(IAudioOutput output)
    {
        Stop();
        Voices = new VoiceMixer();
        if (output.Open(Voices)) _output = output;
        FrameLoop.Add(FramePhase.Sound, Update);
    }

    public static void Stop()
    {
        FrameLoop.Remove(FramePhase.Sound, Update);
        _output.Dispose();
        _output = new SilentOutput();
        Voices.StopAll();
    }

    static void Update()
    {
        Voices.Tune();
        if (!IsAudible) Voices.Skip(Time.RealDelta);
    }
}
