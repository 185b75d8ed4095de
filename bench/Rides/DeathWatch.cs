using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>Hears what kills the rider, until it is disposed of.</summary>
sealed class DeathWatch : IDisposable
{
    readonly Action<string> _onDeath;

    public DeathWatch(Action<string> onDeath)
    {
        _onDeath = onDeath;
        Log.Written += Hear;
    }

    public void Dispose() => Log.Written -= Hear;

    void Hear(LogEntry entry)
    {
        if (entry.Text.StartsWith("The rider died", StringComparison.Ordinal)) _onDeath(entry.Text);
    }
}
