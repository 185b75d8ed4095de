namespace Brackenride;

/// <summary>Moves every timer on, before anything else happens in a frame.</summary>
public static class TimerManager
{
    static readonly List<Timer> _timers = [];

    /// <summary>Timers start and stop others while they tick.</summary>
    static readonly List<Timer> _ticking = [];

    static bool _isInFrameLoop;

    public static void RegisterTimer(Timer timer)
    {
        InsertTimerSystemIntoPlayerLoop();
        // A timer that was paused is still here, and must not run at twice the speed when it starts again.
        if (!_timers.Contains(timer)) _timers.Add(timer);
    }

    public static void DeregisterTimer(Timer timer) => _timers.Remove(timer);

    /// <summary>Once is enough, and the first timer sees to it.</summary>
    public static void InsertTimerSystemIntoPlayerLoop()
    {
        if (_isInFrameLoop) return;
        _isInFrameLoop = true;
        FrameLoop.Add(FramePhase.Timers, UpdateTimers);
        Statics.ResetWithHost(static () =>
        {
            _timers.Clear();
            _ticking.Clear();
            _isInFrameLoop = false;
        });
    }

    static void UpdateTimers()
    {
        _ticking.Clear();
        _ticking.AddRange(_timers);
        foreach (var timer in _ticking) timer.Tick(Time.Delta);
    }
}
