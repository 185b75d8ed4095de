namespace Brackenride;

/// <summary>How one model of bike looks: its paint, its lettering and its build. A new bike is a new record.</summary>
public sealed record BikeLook
{
    /// <summary>Painted textures are kept under this name: bikes that look alike may share it, others must not.</summary>
    public string Name { get; init; } = "standard";

    public int Main { get; init; } = 0x0E86D8;
    public int Light { get; init; } = 0xF4F5F2;
    public int Dark { get; init; } = 0x16233C;
    public int Accent { get; init; } = 0xFF5630;

    /// <summary>Fork tubes, hubs and other small parts in coloured metal.</summary>
    public int Anodised { get; init; } = 0xE0A437;
    public int Frame { get; init; } = 0x2A3446;
    public int Rims { get; init; } = 0xD9DDE2;
    public int Seat { get; init; } = 0x1D2840;

    public LiveryPattern Pattern { get; init; }
    public string Number { get; init; } = "27";
    public string Word { get; init; } = "STUNT";
    public string Badge { get; init; } = "TRIAL";

    public BikeBuild Build { get; init; }
}
