namespace Brackenride;

/// <summary>A time that is left, for labels that show it.</summary>
/// <param name="updateInterval">How far the time moves between two updates; none come at zero or below.</param>
public abstract class Timer(TimeSpan duration, TimeSpan updateInterval, ITimerFormatter formatter)
{
    static readonly TimeSpan _noUpdates = TimeSpan.FromSeconds(-1);

    readonly Listeners _timerStart = new();
    readonly Listeners _timerStop = new();
    readonly Listeners _timerEnd = new();
    readonly Listeners<TimeSpan> _timerUpdate = new();
    readonly Listeners<string> _timerUpdateString = new();

    TimeSpan _lastUpdate;

    protected Timer(TimeSpan duration) : this(duration, _noUpdates) { }

    protected Timer(TimeSpan duration, TimeSpan updateInterval) : this(duration, updateInterval, new TimerFormatter_DynamicDaysHoursMinutesSeconds()) { }

    public event Action TimerStart { add => _timerStart.Add(value); remove => _timerStart.Remove(value); }

    public event Action TimerStop { add => _timerStop.Add(value); remove => _timerStop.Remove(value); }

    public event Action TimerEnd { add => _timerEnd.Add(value); remove => _timerEnd.Remove(value); }

    public event Action<TimeSpan> TimerUpdate { add => _timerUpdate.Add(value); remove => _timerUpdate.Remove(value); }

    /// <summary>The same with the time as a label shows it.</summary>
    public event Action<string> TimerUpdateString { add => _timerUpdateString.Add(value); remove => _timerUpdateString.Remove(value); }

    public TimeSpan Time { get; set; }

    public bool IsRunning { get; protected set; }

    /// <summary>The part of the time that is left.</summary>
    public float Progress => (float)Time.TotalSeconds / (float)InitialTime.TotalSeconds;

    protected TimeSpan InitialTime { get; set; } = duration;

    /// <summary>A timer that runs already only begins its time anew.</summary>
    public void Start()
    {
        Time = InitialTime;
        if (IsRunning) return;
        IsRunning = true;
        TimerManager.RegisterTimer(this);
        _timerStart.Raise();
    }

    public void Stop()
    {
        if (!IsRunning) return;
        IsRunning = false;
        TimerManager.DeregisterTimer(this);
        _timerStop.Raise();
    }

    public void Pause() => IsRunning = false;

    /// <summary>Goes on after a pause; a timer that was stopped has to be started.</summary>
    public void Resume() => IsRunning = true;

    public void RemoveAllListeners()
    {
        _timerStart.Clear();
        _timerStop.Clear();
        _timerEnd.Clear();
        _timerUpdate.Clear();
        _timerUpdateString.Clear();
    }

    public virtual void Tick(float deltaTime)
    {
        if (updateInterval <= TimeSpan.Zero || (_lastUpdate - Time).Duration() <= updateInterval) return;
        _timerUpdate.Raise(Time);
        if (_timerUpdateString.Any) _timerUpdateString.Raise(formatter.Format(Time));
        _lastUpdate = Time;
    }

    protected void OnTimerEnd()
    {
        _timerEnd.Raise();
        Stop();
    }
}
