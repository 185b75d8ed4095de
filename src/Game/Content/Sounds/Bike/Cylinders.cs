namespace Brackenride;

/// <summary>All cylinders of an engine, each with a pipe of its own.</summary>
public sealed class Cylinders
{
    /// <summary>The share of the cycle by which the second cylinder of a V fires early.</summary>
    const double Unevenness = 0.4375;

    /// <summary>Two engines at once are louder than they sound.</summary>
    const double SecondShare = 0.8;

    readonly SingleCylinder _first;
    readonly SingleCylinder? _second;
    readonly double _ahead;

    public Cylinders(EngineVoice voice, EngineTrim trim, uint seed)
    {
        if (voice == EngineVoice.Vee) trim = trim with { Header = trim.Header * 1.35, PackingHz = trim.PackingHz * 0.8 };
        else if (voice == EngineVoice.Twin) trim = trim with { Header = trim.Header * 0.8, Rasp = trim.Rasp * 1.2 };
        _first = new SingleCylinder(trim, seed);
        if (voice == EngineVoice.Single) return;
        _ahead = voice == EngineVoice.Vee ? Unevenness : 0.5;
        _second = new SingleCylinder(trim, seed + 500);
        _second.Rewind(_ahead);
    }

    public void Rewind()
    {
        _first.Rewind();
        _second?.Rewind(_ahead);
    }

    public void Backfire(double strength) => _first.Backfire(strength);

    public double Run(double rpm, double load, bool spark = true) => _first.Run(rpm, load, spark) + SecondShare * (_second?.Run(rpm, load, spark) ?? 0);
}
