namespace Brackenride.Engine;

/// <summary>The sound of the running game: what plays, and where it goes.</summary>
public static class AudioSystem
{
    /// <summary>Seconds between two looks for a device that is missing.</summary>
    const double SearchPause = 5;

    /// <summary>How long the start of the game waits for drivers: nearly all answer within a tenth of that.</summary>
    static readonly TimeSpan _patience = TimeSpan.FromSeconds(1);

    static readonly Listeners _becameAudible = new();
    static IAudioOutput[] _outputs = [];
    static IAudioOutput? _output;
    static Task<IAudioOutput?>? _search;
    static double _nextSearch;

    /// <summary>Whether there is a device. Without one nobody needs to load or make sounds.</summary>
    public static bool IsAudible => _output is not null;

    /// <summary>Raised when a device turns up that wasn't there before, such as a headset.</summary>
    public static event Action BecameAudible { add => _becameAudible.Add(value); remove => _becameAudible.Remove(value); }

    /// <summary>Holds every sound where it is.</summary>
    public static bool IsPaused { get; set; }

    /// <summary>The game passes over moments that nobody sees: their bangs would all be heard at once. What hums or plays music goes on.</summary>
    internal static bool IsHurried { get; set; }

    internal static VoiceMixer Voices { get; private set; } = new();

    /// <summary>
    /// Sends the sound to the first of these outputs that can be opened. While there is none the game plays on silently, and looks again now and then.
    /// </summary>
    public static void Start(params IAudioOutput[] outputs)
    {
        Stop();
        Voices = new VoiceMixer();
        _outputs = outputs;
        FrameLoop.Add(FramePhase.Sound, Update);
        if (outputs.Length == 0) return;

        _search = LookAround(lost: null);
        _search.Wait(_patience);
        TakeWhatWasFound();
        if (!IsAudible) Log.Info("There is no sound device; the game plays on silently.");
    }

    public static void Stop()
    {
        FrameLoop.Remove(FramePhase.Sound, Update);
        // A driver that still hasn't answered doesn't hold up the game's end.
        _search?.ContinueWith(static search => search.Result?.Dispose(), TaskContinuationOptions.OnlyOnRanToCompletion);
        _search = null;
        _becameAudible.Clear();
        IsPaused = false;
        _output?.Dispose();
        (_output, _outputs) = (null, []);
        Voices.StopAll();
    }

    static void Update()
    {
        Voices.Tune();
        if (_output is { IsLost: true } lost)
        {
            Log.Info("The sound device is gone; the game plays on silently.");
            (_output, _search) = (null, LookAround(lost));
        }
        if (!IsAudible && _outputs.Length > 0) Search();
        if (!IsAudible) Voices.Skip(Time.RealDelta);
    }

    static void Search()
    {
        if (_search is null && Time.PreciseRealNow >= _nextSearch) _search = LookAround(lost: null);
        if (_search is not { IsCompleted: true }) return;

        TakeWhatWasFound();
        if (!IsAudible) return;
        Log.Info("A sound device has turned up.");
        _becameAudible.Raise();
    }

    /// <summary>On a thread of its own: drivers take their time to answer, and some never do.</summary>
    static Task<IAudioOutput?> LookAround(IAudioOutput? lost)
    {
        var outputs = _outputs;
        return Task.Factory.StartNew(() =>
        {
            lost?.Dispose();
            return Array.Find(outputs, static o => o.Open());
        }, TaskCreationOptions.LongRunning);
    }

    static void TakeWhatWasFound()
    {
        if (_search is not { IsCompleted: true } search) return;
        (_search, _nextSearch) = (null, Time.PreciseRealNow + SearchPause);
        _output = search.Result;
        _output?.Play(Voices);
    }
}
