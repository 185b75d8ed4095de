namespace Brackenride.Engine;

/// <summary>The game's shared dice. A seed makes them repeat, which tests and recorded runs rely on.</summary>
public static class Chance
{
    static Random _random = new();

    /// <summary>0 to 1, both included.</summary>
    public static float Value => _random.Next(0x1000001) / (float)0x1000000;

    public static void Seed(int seed) => _random = new Random(seed);

    /// <summary>The upper bound is never drawn; an empty range answers its lower bound.</summary>
    public static int Range(int from, int below) => below <= from ? from : _random.Next(from, below);

    /// <summary>Both ends can be drawn.</summary>
    public static float Range(float from, float to) => from + (to - from) * Value;
}
