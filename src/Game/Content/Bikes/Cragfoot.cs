namespace Brackenride;

static partial class Bikes
{
    static BikeLook CragfootLook => new()
    {
        Name = "cragfoot", Main = 0x3FA34D, Dark = 0x17301F, Accent = 0xF4D35E, Anodised = 0xB8BDC4, Seat = 0x20231F,
        Pattern = LiveryPattern.Lines, Number = "4", Word = "CRAG", Badge = "LIGHT",
        Build = BikeBuild.Trials, Shape = new() { SeatDrop = 0.06f, TailLength = -0.05f, TankWidth = -0.015f },
        HasHandGuards = false, HasRadiatorGuards = false,
    };

    /// <summary>Built for rocks: turns on the spot and stops at once, but runs out of breath on the flat.</summary>
    static BikeRecipe Cragfoot => new(Bike.Trial, "Cragfoot")
    {
        Base = new(Acceleration: 1.15f, Rotation: 1.3f, TopSpeed: 1, Brakes: 1.25f),
        Best = new(Acceleration: 1.6f, Rotation: 1.85f, TopSpeed: 1.35f, Brakes: 1.8f),
        Price = 2000,
        FirstUpgrade = 200,
        TestDriveFromLevel = 3,
        Skins =
        [
            new(1, "Moss", CragfootLook),
            new(12, "Slate", CragfootLook with { Name = "slate", Main = 0x5D6B78, Accent = 0x8FD3FF, Pattern = LiveryPattern.Slash, Number = "44" }, AtLevel: 4),
            new(13, "Heather", CragfootLook with { Name = "heather", Main = 0x8E4585, Dark = 0x2A1430, Accent = 0xF7C1E3, Pattern = LiveryPattern.Chequers, Number = "12" }, AtLevel: 9),
        ],
    };
}
