namespace Brackenride;

/// <summary>What gives one engine its voice.</summary>
public sealed record EngineTrim
{
    /// <summary>Metres from the valve to the silencer: a longer one speaks lower.</summary>
    public double Header { get; init; } = 0.85;

    /// <summary>How much wider the silencer is than the pipe: a wider one swallows more.</summary>
    public double SilencerWidth { get; init; } = 3.2;

    /// <summary>Above this the silencer's packing swallows the sound.</summary>
    public double PackingHz { get; init; } = 3500;

    /// <summary>How far strong waves catch up with weak ones and grow steep fronts: the bark at full throttle.</summary>
    public double Rasp { get; init; } = 0.5;

    public double Intake { get; init; } = 0.5;
    public double Mechanics { get; init; } = 0.25;

    /// <summary>How much one bang differs from the next.</summary>
    public double Roughness { get; init; } = 0.08;
}
