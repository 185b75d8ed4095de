namespace Brackenride;

/// <summary>Dice whose throws depend on their seed alone, on every machine: a road that is built again gets the same banks again.</summary>
public sealed class DeterministicRandomNumberGenerator(long seed)
{
    const long Modulus = 1L << 32;
    const long Multiplier = 1664525;
    const long Increment = 1013904223;

    long _last = seed;

    public static long GenerateRandomSeed() => DateTime.Now.Ticks % Modulus;

    public long Next() => _last = (_last * Multiplier + Increment) % Modulus;

    /// <summary>Below the maximum; 0 sets none.</summary>
    public long Next(long maxValue) => maxValue == 0 ? Next() : Next() % maxValue;

    /// <summary>The maximum is never drawn.</summary>
    public int NextInt(int minValue, int maxValue)
    {
        if (minValue >= maxValue) throw EmptyRange();
        return (int)(minValue + Next() % ((long)maxValue - minValue));
    }

    public float NextFloat(float minValue = 0, float maxValue = 1)
    {
        if (minValue >= maxValue) throw EmptyRange();
        var part = Next() * 2.3283064e-10f;
        return (maxValue - minValue) * part + minValue;
    }

    static ArgumentException EmptyRange() => new("minValue must be less than maxValue");
}
