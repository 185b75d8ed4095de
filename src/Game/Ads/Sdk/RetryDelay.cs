namespace Brackenride;

/// <summary>How long to wait before an ad is asked for again: twice as long after each failure, up to about a minute.</summary>
struct RetryDelay
{
    const int MostDoublings = 6;

    int _failures;

    /// <summary>Seconds.</summary>
    public float Next() => MathF.Pow(2, Math.Min(MostDoublings, ++_failures));

    public void Reset() => _failures = 0;
}
