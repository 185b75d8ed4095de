namespace Brackenride.Engine;

/// <summary>The game's clocks.</summary>
public static class Time
{
    /// <summary>Seconds of one physics step. Every force in the game is tuned to it.</summary>
    public const float Step = 0.02f;

    /// <summary>No frame counts for more than this, however long it took.</summary>
    public const float LongestFrame = 1 / 3f;

    static float _frameDelta;

    /// <summary>Seconds of game time since the last frame; inside a physics step, the length of the step.</summary>
    public static float Delta => IsInPhysicsStep ? Step : _frameDelta;

    /// <summary>Seconds since the last frame whatever the time scale.</summary>
    public static float RealDelta { get; private set; }

    /// <summary>Game time since the start: it slows down and stands still with the time scale.</summary>
    public static float Now => (float)PreciseNow;

    public static float RealNow => (float)PreciseRealNow;

    public static double PreciseNow { get; private set; }

    public static double PreciseRealNow { get; private set; }

    public static int FrameCount { get; private set; }

    public static bool IsInPhysicsStep { get; internal set; }

    internal static int StepCount { get; private set; }

    internal static void Advance(float seconds)
    {
        FrameCount++;
        RealDelta = Math.Min(seconds, LongestFrame);
        _frameDelta = RealDelta * TimeScale.Current;
        PreciseRealNow += RealDelta;
        PreciseNow += _frameDelta;
    }

    internal static void BeginStep()
    {
        IsInPhysicsStep = true;
        StepCount++;
    }

    internal static void Reset()
    {
        FrameCount = StepCount = 0;
        PreciseNow = PreciseRealNow = 0;
        RealDelta = _frameDelta = 0;
        IsInPhysicsStep = false;
    }
}
