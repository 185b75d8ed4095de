namespace Brackenride;

/// <summary>A <see cref="PlayerProfileSimple"/> under short names, as drives carry it. Names and order of the fields belong to the format.</summary>
public sealed class PlayerProfileCompressed
{
    public string? N;
    public string? F;
    public bool M;
    public int[]? I;

    public PlayerProfileSimple GetDecompressed() => new() { Name = N, Flag = F, IsMale = M, Items = I };
}
