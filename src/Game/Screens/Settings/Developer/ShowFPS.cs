using System.Globalization;

namespace Brackenride;

/// <summary>Says how many pictures a second the player sees, now and on average since it was switched on.</summary>
public sealed class ShowFPS : Component
{
    /// <summary>The share of each new frame in the smoothed time.</summary>
    const float Smoothing = 0.1f;

    public Text Label = null!;

    readonly char[] _line = new char[40];
    float deltaTime, currentFPS, averageFps;
    int cumulativeFpsCount;

    public static ShowFPS? Instance { get => field.IfExists(); private set; }

    public float AvgFPS => averageFps;

    public void ResetAvgFPS() => (deltaTime, currentFPS, cumulativeFpsCount, averageFps) = (0, 0, 0, 0);

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnEnable() => ResetAvgFPS();

    protected override void OnUpdate()
    {
        deltaTime += (Time.RealDelta - deltaTime) * Smoothing;
        currentFPS = 1 / Math.Max(deltaTime, 1e-6f);
        cumulativeFpsCount++;
        averageFps += (currentFPS - averageFps) / cumulativeFpsCount;
        _line.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"({currentFPS:0.} fps, {averageFps:0.} avg fps)", out var length);
        Label.Set(_line.AsSpan(0, length));
    }
}
