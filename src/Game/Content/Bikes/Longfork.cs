/*
 * Describes one bike of the game: how it looks, what it costs, its two sets of riding figures and
 * its four paints. The recipe builds each paint from LongforkLook, and a with block changes only
 * the parts it names, so an edit of the shared look reaches each paint that doesn't set that part
 * itself.
 */
namespace Brackenride;

static partial class Bikes
{
    /// <summary>
    /// Sunday Best, for example, replaces Main but keeps Light at 0xF3E9D2.
    /// </summary>
    static BikeLook LongforkLook => new()
    {
        Main = 0x1C6E5A, Light = 0xF3E9D2, Dark = 0x11261F, Accent = 0xE9B44C, Anodised = 0xD7DADF, Frame = 0xD7DADF, Rims = 0xD7DADF, Seat = 0x4A2E1C,
        Build = BikeBuild.Chopper, Pattern = LiveryPattern.Rays, Number = "58", Word = "LONG", Badge = "CRUISE",
    };

    /// <summary>Takes its time to turn, and then takes the whole straight.</summary>
    static BikeRecipe Longfork => new(Bike.Chopper, "Longfork")
    {
        Base = new(Acceleration: 1.75f, Rotation: 1.25f, TopSpeed: 1.95f, Brakes: 1.45f),
        Best = new(Acceleration: 2, Rotation: 1.65f, TopSpeed: 2, Brakes: 1.85f),
        Price = 55000,
        Voice = EngineVoice.Vee,
        Pitch = 0.8f,
        FirstUpgrade = 1600,
        TestDriveFromLevel = 24,
        Skins =
        [
            new(8, "Pine and Brass", LongforkLook),
            new(26, "Sunday Best", LongforkLook with { Main = 0x151515, Accent = 0xD7DADF, Pattern = LiveryPattern.Lines }, AtLevel: 4),
            new(27, "Campfire", LongforkLook with { Main = 0x8C2F0B, Accent = 0xFFB02E, Pattern = LiveryPattern.Slash }, AtLevel: 9),
            new(38, "Blue Ridge", LongforkLook with { Main = 0x2F5D8C, Accent = 0xF3E9D2, Seat = 0x22303C, Pattern = LiveryPattern.Chequers },
                AtLevel: 7, Flames: ExhaustFlames.Blue),
        ],
    };
}
