namespace Brackenride;

/// <summary>Who rode a drive, and in what clothes.</summary>
public sealed class PlayerProfileSimple
{
    public string? Name;

    /// <summary>A country code; may be empty.</summary>
    public string? Flag;

    public bool IsMale;

    /// <summary>The worn item of each slot.</summary>
    public int[]? Items;

    public PlayerProfileCompressed GetCompressed() => new() { N = Name, F = Flag, M = IsMale, I = Items };
}
