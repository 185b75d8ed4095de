/*
 * Maps a Bike to its BikeLook through one private table, which is filled once before its first use
 * and only read after that. Whoever asks for the same bike gets the same instance. The look then
 * serves as part of the key under which BikeMeshes shares its meshes, and BikeSurface compares it
 * with the one already worn to tell whether there is anything to repaint. So an entry here decides
 * paint and meshes alike.
 */
namespace Brackenride;

/// <summary>The look of each bike as it is bought.</summary>
public static class BikeLooks
{
    /// <summary>
    /// An entry names only what differs from the defaults in BikeLook. The trial bike sets no
    /// Light, for instance, and keeps 0xF4F5F2; the dirt bike sets nothing but its name, and so
    /// gets number 27 and the word STUNT. Names must differ wherever looks do, because painted
    /// textures are kept under them. A second entry for the same bike would replace the first
    /// without an exception.
    /// </summary>
    static readonly Dictionary<Bike, BikeLook> _looks = new()
    {
        [Bike.DirtBike] = new BikeLook { Name = "dirt bike" },
        [Bike.Trial] = new BikeLook
        {
            Name = "trial", Main = 0xE8402F, Dark = 0x22252B, Accent = 0xF2B632, Anodised = 0xB9BEC6, Number = "11", Word = "CLIMB", Badge = "PURE",
            Pattern = LiveryPattern.Lines, HasHandGuards = false, HasNumberPlate = false, Shape = new BikeShape { SeatDrop = 0.035f, BarRise = 0.02f, TailLength = -0.06f },
        },
        [Bike.RoyalEnfield] = new BikeLook
        {
            Name = "roadster", Main = 0x2F6B4A, Light = 0xEFE6D0, Dark = 0x26302A, Accent = 0xC98B3A, Anodised = 0xC9A66B, Frame = 0x1E2420, Seat = 0x5A3B26, Number = "64", Word = "HERITAGE", Badge = "MOOR",
            Pattern = LiveryPattern.Lines, HasHandGuards = false, HasNumberPlate = false, Shape = new BikeShape { TankWidth = 0.025f, BarRise = -0.02f, TailRise = -0.03f },
        },
        [Bike.Monkey] = new BikeLook
        {
            Name = "little one", Main = 0xF6C21C, Dark = 0x2B2B2B, Accent = 0xE23D3D, Anodised = 0xD0D4DA, Seat = 0x2B2B2B, Number = "5", Word = "CHEEKY", Badge = "MINI",
            Pattern = LiveryPattern.Chequers, HasHandGuards = false, Shape = new BikeShape { BarRise = 0.06f, TailLength = -0.10f, TankWidth = 0.015f },
        },
        [Bike.Motocross] = new BikeLook
        {
            Name = "motocross", Main = 0x37B24D, Dark = 0x14231A, Accent = 0xF4F5F2, Anodised = 0x2F3136, Rims = 0x24262B, Number = "94", Word = "FULL GAS", Badge = "RACE", Pattern = LiveryPattern.Slash,
            Shape = new BikeShape { TailRise = 0.03f },
        },
        [Bike.VRod] = new BikeLook
        {
            Name = "muscle", Main = 0x3A3F4A, Light = 0xC9CDD4, Dark = 0x17191E, Accent = 0xE8622A, Anodised = 0x6B7079, Frame = 0x15171B, Rims = 0x2B2E34, Number = "1", Word = "THUNDER", Badge = "TORQUE",
            Pattern = LiveryPattern.Rays, HasHandGuards = false, Shape = new BikeShape { TankWidth = 0.035f, SeatDrop = 0.03f, TailRise = -0.02f },
        },
        [Bike.Phantom] = new BikeLook
        {
            Name = "phantom", Main = 0xE9ECF2, Light = 0xB7C4E0, Dark = 0x3A3357, Accent = 0x8B5CF6, Anodised = 0x8F95A8, Frame = 0x2A2640, Seat = 0x2A2640, Number = "13", Word = "PHANTOM", Badge = "MIST",
            Pattern = LiveryPattern.Rays, Shape = new BikeShape { TailRise = 0.05f, TailLength = 0.04f },
        },
        [Bike.Scythe] = new BikeLook
        {
            Name = "scythe", Main = 0x7A1F2B, Light = 0xE6DED2, Dark = 0x1A1114, Accent = 0xD6D9DE, Anodised = 0xA03A3A, Frame = 0x1A1114, Rims = 0x1F1C1E, Seat = 0x1A1114, Number = "66", Word = "HARVEST", Badge = "EDGE",
            Pattern = LiveryPattern.Slash, Shape = new BikeShape { TailRise = 0.07f, TailLength = 0.06f, BarRise = 0.01f },
        },
        [Bike.Chopper] = new BikeLook
        {
            Name = "chopper", Main = 0xD9541E, Light = 0xF3E3C3, Dark = 0x2A1A14, Accent = 0xF2B632, Anodised = 0xDADDE2, Frame = 0x2A1A14, Rims = 0xE3E6EA, Seat = 0x2A1A14, Number = "77", Word = "LONG ROAD", Badge = "EASY",
            Pattern = LiveryPattern.Rays, HasHandGuards = false, HasNumberPlate = false, Shape = new BikeShape { BarRise = 0.12f, SeatDrop = 0.05f, TankWidth = 0.02f, TailRise = -0.03f },
        },
        [Bike.Ombra] = new BikeLook
        {
            Name = "ombra", Main = 0x1B1E26, Light = 0x2E3442, Dark = 0x0E1016, Accent = 0x2DE0C8, Anodised = 0x2DE0C8, Frame = 0x0E1016, Rims = 0x16181D, Seat = 0x0E1016, Number = "0", Word = "OMBRA", Badge = "NIGHT",
            Pattern = LiveryPattern.Lines, Shape = new BikeShape { TailRise = 0.04f, TankWidth = 0.01f },
        },
    };

    /// <summary>
    /// A bike without an entry yields null from GetValueOrDefault and gets the dirt bike's look, so
    /// a new Bike value can be shown before its look is written. The dirt bike's own entry must
    /// stay: without it the fallback throws a KeyNotFoundException.
    /// </summary>
    public static BikeLook Of(Bike bike) => _looks.GetValueOrDefault(bike) ?? _looks[Bike.DirtBike];
}
