/*
 * Subtracts each frame's time while running, then raises the end and stops.
 */
namespace Brackenride;

/// <summary>Counts down with game time and ends at zero.</summary>
public sealed class CountdownTimer : Timer
{
    public CountdownTimer(TimeSpan duration) : base(duration) { }

    public CountdownTimer(TimeSpan duration, TimeSpan updateInterval) : base(duration, updateInterval) { }

    public CountdownTimer(TimeSpan duration, TimeSpan updateInterval, ITimerFormatter formatter) : base(duration, updateInterval, formatter) { }

    public bool IsFinished => Time <= TimeSpan.Zero;

    public void Reset() => Time = InitialTime;

    public void Reset(TimeSpan newTime) => Time = InitialTime = newTime;

    public override void Tick(float deltaTime)
    {
        if (IsRunning)
        {
            if (!IsFinished) Time -= WholeMilliseconds(deltaTime);
            if (IsFinished) OnTimerEnd();
        }
        // Comes last so that updates report the time after this frame's step, even on the frame
        // that ends it.
        base.Tick(deltaTime);
    }

    /// <summary>
    /// Rounds to the nearest millisecond, halves away from zero: 0.0166 s becomes 17 ms.
    /// </summary>
    static TimeSpan WholeMilliseconds(float seconds) => new((long)(seconds * 1000.0 + Math.CopySign(0.5, seconds)) * TimeSpan.TicksPerMillisecond);
}
