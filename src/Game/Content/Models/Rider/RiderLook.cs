namespace Brackenride;

/// <summary>How a rider looks, piece by piece: each piece can be worn with any other. A new outfit is a new record.</summary>
public sealed record RiderLook
{
    public HelmetLook Helmet { get; init; } = new();

    public JerseyLook Jersey { get; init; } = new();

    public TrousersLook Trousers { get; init; } = new();

    public RiderFigure Figure { get; init; } = new();

    public int Gloves { get; init; } = 0x22304C;
    public int GloveTrim { get; init; } = 0xF5F4F0;
    public int GloveCuff { get; init; } = 0xFF5A2E;

    public int Boots { get; init; } = 0x2A2E36;
    public int BootPlates { get; init; } = 0xF5F4F0;
    public int BootTrim { get; init; } = 0xFF5A2E;
}
