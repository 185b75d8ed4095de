namespace Brackenride.Engine;

/// <summary>The sound of the running game: what plays, and where it goes.</summary>
public static class AudioSystem
{
    /// <summary>Seconds between two looks for a device that was missing.</summary>
    const double SearchPause = 5;

    static readonly Listeners _becameAudible = new();
    static IAudioOutput _output = new SilentOutput();
    static IAudioOutput? _missing;
    static Task<bool>? _search;
    static double _nextSearch;

    /// <summary>Whether there is a device. Without one nobody needs to load or make sounds.</summary>
    public static bool IsAudible => _output is not SilentOutput;

    /// <summary>Raised when a device turns up that wasn't there at the start, such as a headset.</summary>
    public static event Action BecameAudible { add => _becameAudible.Add(value); remove => _becameAudible.Remove(value); }

    /// <summary>Holds every sound where it is.</summary>
    public static bool IsPaused
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            _output.Pause(value);
        }
    }

    internal static VoiceMixer Voices { get; private set; } = new();

    /// <summary>Sends the sound to an output. While that can't be opened the game plays on silently, and tries again now and then.</summary>
    public static void Start(IAudioOutput output)
    {
        Stop();
        Voices = new VoiceMixer();
        if (output.Open(Voices)) _output = output;
        else
        {
            Log.Info("There is no sound device; the game plays on silently.");
            _missing = output;
            _nextSearch = Time.PreciseRealNow + SearchPause;
        }
        FrameLoop.Add(FramePhase.Sound, Update);
    }

    public static void Stop()
    {
        FrameLoop.Remove(FramePhase.Sound, Update);
        if (_search is { Result: true }) _missing!.Dispose();
        (_search, _missing) = (null, null);
        _becameAudible.Clear();
        IsPaused = false;
        _output.Dispose();
        _output = new SilentOutput();
        Voices.StopAll();
    }

    static void Update()
    {
        Voices.Tune();
        if (_missing is not null) Search();
        if (!IsAudible && _search is null) Voices.Skip(Time.RealDelta);
    }

    /// <summary>Drivers take their time to answer, so they are asked beside the game.</summary>
    static void Search()
    {
        if (_search is null && Time.PreciseRealNow >= _nextSearch) _search = Task.Run(static () => _missing!.Open(Voices));
        if (_search is not { IsCompleted: true } search) return;

        _search = null;
        _nextSearch = Time.PreciseRealNow + SearchPause;
        if (!search.Result) return;
        (_output, _missing) = (_missing!, null);
        Log.Info("A sound device has turned up.");
        _becameAudible.Raise();
    }
}
