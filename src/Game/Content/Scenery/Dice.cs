namespace Brackenride;

/// <summary>Dice of their own for each part of the scenery: the parts are made at the same time, and a level always looks the same.</summary>
sealed class Dice(int seed)
{
    readonly Random _random = new(seed);

    /// <summary>0 to 1.</summary>
    public float Next() => _random.NextSingle();

    public float Next(float from, float to) => from + (to - from) * _random.NextSingle();

    public T Pick<T>(T[] choices) => choices[_random.Next(choices.Length)];

    /// <summary>A turn about the upright axis, in radians.</summary>
    public float Turn() => _random.NextSingle() * MathF.Tau;
}
