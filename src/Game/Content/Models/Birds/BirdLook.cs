namespace Brackenride;

/// <summary>What a kind of bird looks like. Colours are sRGB; a size of 1 is that of a gull.</summary>
sealed record BirdLook(string Name, int Back, int Belly, int Head, int Tips, int Beak, float Size)
{
    static readonly BirdLook _gull = new("Gull", 0xAEB9C4, 0xF8F7F2, 0xF8F7F2, 0x2A2E36, 0xF2A92C, 1);
    static readonly BirdLook _crow = new("Crow", 0x2C2F3A, 0x33374A, 0x242732, 0x1C1E28, 0x45464E, 0.9f);
    static readonly BirdLook _pigeon = new("Pigeon", 0x8A97A8, 0x9DA8B6, 0x56708A, 0x3E4858, 0x6E5A5A, 0.72f);
    static readonly BirdLook _jay = new("Jay", 0xB5825E, 0xE0B48E, 0xC8936A, 0x2F7CC8, 0x2E2A2A, 0.7f);
    static readonly BirdLook _heron = new("Heron", 0x8FA0B4, 0xE6E9EC, 0xF2F3F2, 0x3A4454, 0xE8B040, 1.35f);

    static readonly BirdLook _buzzard = new("Buzzard", 0x7A5638, 0xC9A06E, 0x6A4A30, 0x3A2A20, 0xE0B040, 1.3f);

    /// <summary>Those that circle over a country. They are high up, and drawn larger than they are.</summary>
    public static BirdLook InAirOf(Theme theme) => Larger(Of(theme) is var look && look == _jay ? _buzzard : look);

    /// <summary>Those that sit about in a country.</summary>
    public static BirdLook Of(Theme theme) => theme switch
    {
        Theme.Ocean or Theme.Island or Theme.CityBeach or Theme.Mediterranean => _gull,
        Theme.City or Theme.OldTown => _pigeon,
        Theme.Winter or Theme.Mountain or Theme.Junkyard => _crow,
        Theme.Swamp => _heron,
        _ => _jay,
    };

    static BirdLook Larger(BirdLook look) => look with { Size = look.Size * 1.7f };
}
