namespace Brackenride.Engine;

/// <summary>Chance that falls the same way at every start, so that a sound is the same file on every machine.</summary>
public sealed class SoundDice(uint seed)
{
    uint _state = seed * 2654435761u + 0x9E3779B9u | 1;

    /// <summary>White noise: evenly spread from -1 to 1.</summary>
    public float Noise()
    {
        _state ^= _state << 13;
        _state ^= _state >> 17;
        _state ^= _state << 5;
        return (int)_state * (1f / int.MaxValue);
    }

    public double Between(double low, double high) => low + (high - low) * (Noise() * 0.5 + 0.5);

    /// <summary>A factor around 1, as likely to divide as to multiply.</summary>
    public double Around(double spread) => Math.Exp(Noise() * spread);

    public bool Chance(double probability) => Between(0, 1) < probability;
}
