namespace Brackenride;

/// <summary>How fast the engine turns, as far as the ear is concerned: throttle and rear wheel pull it up, without them it falls back to idling.</summary>
sealed class EngineRevs
{
    const float LowestPull = 3000;
    const float PullPerSpeed = 205;
    const float CoastPerSpeed = 60;
    const float TopSpeed = 30;

    /// <summary>A wheel that spins in the air turns faster than the bike moves.</summary>
    const float FreeWheel = 1.4f;

    const float SecondsToRise = 0.22f;
    const float SecondsToFall = 0.45f;

    public float Rpm { get; private set; } = EngineSounds.IdleRpm;

    public float IdlePitch => Math.Clamp(Rpm / EngineSounds.IdleRpm, 0.8f, 1.8f);

    public float GasPitch => Math.Clamp(Rpm / EngineSounds.PullRpm, 0.5f, 2);

    public void Follow(bool hasGas, float speed, bool isWheelFree)
    {
        var wheel = Math.Min(isWheelFree && hasGas ? speed * FreeWheel : speed, TopSpeed);
        var wanted = hasGas ? LowestPull + PullPerSpeed * wheel : EngineSounds.IdleRpm + CoastPerSpeed * wheel;
        Rpm += (wanted - Rpm) * (1 - MathF.Exp(-Time.Delta / (hasGas ? SecondsToRise : SecondsToFall)));
    }
}
