/*
 * Describes a coin bike with four paints, read through Bikes.All. No paint has AtLevel 2, so the
 * entry for that upgrade carries skin -1; levels 4, 7 and 9 earn 20, 35 and 21. The tenth upgrade
 * costs 32 * 800 = 25600 coins.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Accent and Anodised share a value but are set apart: Hot Rod and Salt Flats change only
    /// Accent and keep 0xFF7A00 on Anodised, while Oil Slick names both.
    /// </summary>
    static BikeLook DraglineLook => new()
    {
        Main = 0x30343B, Light = 0xC9CED6, Dark = 0x121316, Accent = 0xFF7A00, Anodised = 0xFF7A00, Frame = 0x121316, Rims = 0x2A2D33, Seat = 0x121316,
        Build = BikeBuild.Dragster, Pattern = LiveryPattern.Lines, Number = "V", Word = "DRAG", Badge = "POWER",
    };

    /// <summary>All engine. It goes like nothing else, as long as it goes straight ahead.</summary>
    static BikeRecipe Dragline => new(Bike.VRod, "Dragline")
    {
        Base = new(Acceleration: 1.85f, Rotation: 1.05f, TopSpeed: 1.8f, Brakes: 1.15f),
        Best = new(Acceleration: 2, Rotation: 1.45f, TopSpeed: 2, Brakes: 1.6f),
        Price = 15000,
        Voice = EngineVoice.Vee,
        Pitch = 0.92f,
        FirstUpgrade = 800,
        TestDriveFromLevel = 15,
        Skins =
        [
            new(5, "Gunmetal", DraglineLook),
            new(20, "Hot Rod", DraglineLook with { Main = 0xB3121D, Accent = 0xFFC233, Pattern = LiveryPattern.Rays }, AtLevel: 4),
            new(21, "Salt Flats", DraglineLook with { Main = 0xE9E4D8, Light = 0x3C6E91, Accent = 0x3C6E91, Pattern = LiveryPattern.Slash },
                AtLevel: 9, Flames: ExhaustFlames.Blue),
            new(35, "Oil Slick", DraglineLook with { Main = 0x3B1D5E, Light = 0x49D6C4, Accent = 0x49D6C4, Anodised = 0x49D6C4, Pattern = LiveryPattern.Rays },
                AtLevel: 7, Flames: ExhaustFlames.Violet),
        ],
    };
}
