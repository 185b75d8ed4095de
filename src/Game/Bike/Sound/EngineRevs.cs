namespace Brackenride;

/// <summary>
/// How fast the engine turns, as far as the ear is concerned: throttle and rear wheel pull it up, a wheel in the air lets it run to its limit,
/// and without throttle it falls back to idling.
/// </summary>
sealed class EngineRevs
{
    const float LowestPull = 3000;
    const float PullPerSpeed = 180;
    const float CoastPerSpeed = 60;
    const float TopSpeed = 30;

    const float SecondsToRise = 0.22f;
    const float SecondsToFlare = 0.16f;
    const float SecondsToFall = 0.45f;

    public float Rpm { get; private set; } = EngineSounds.IdleRpm;

    public float IdlePitch => Math.Clamp(Rpm / EngineSounds.IdleRpm, 0.8f, 1.8f);

    public float GasPitch => Math.Clamp(Rpm / EngineSounds.PullRpm, 0.5f, 2);

    public float LimiterPitch => Math.Clamp(Rpm / EngineSounds.LimiterRpm, 0.6f, 1);

    /// <summary>The speed in metres per second is that of the bike.</summary>
    public void Follow(bool hasGas, float speed, bool runsFree)
    {
        var wheel = Math.Min(speed, TopSpeed);
        var (wanted, seconds) = runsFree ? (EngineSounds.LimiterRpm, SecondsToFlare)
            : hasGas ? (LowestPull + PullPerSpeed * wheel, SecondsToRise)
            : (EngineSounds.IdleRpm + CoastPerSpeed * wheel, SecondsToFall);
        Rpm += (wanted - Rpm) * (1 - MathF.Exp(-Time.Delta / seconds));
    }
}
