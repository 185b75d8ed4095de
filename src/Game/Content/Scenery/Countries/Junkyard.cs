/*
 * Piles up the junkyard in bands. Containers and stacked cars stand at 9.5 to 12, loose wrecks at
 * 13 to 18, scrap heaps from 18, halls from 48 and chimneys from 90. In front of the track lie two
 * more bands, with people in a row that reaches into both. The property only describes all this;
 * Of hands it out for Theme.Junkyard, and each read gives a separate Country.
 */
namespace Brackenride;

static partial class Countries
{
    /// <summary>Mountains of scrap and stacks of containers in a dusty evening.</summary>
    static Country Junkyard => new(new Atmosphere
    {
        SunDirection = new Vector3(0.66f, 0.44f, 0.50f), SunColor = Colors.Rgb(0xFFCB8C), SunStrength = 1.62f,
        AmbientSky = Colors.Rgb(0xA9B4D6), AmbientHorizon = Colors.Rgb(0xF0C8A0), AmbientGround = Colors.Rgb(0x9A7C58),
        SkyZenith = Colors.Rgb(0x5A86B8), SkyMiddle = Colors.Rgb(0xC0C4C4), SkyHorizon = Colors.Rgb(0xF8CC94),
        CloudLit = Colors.Rgb(0xFFE2BC), CloudDark = Colors.Rgb(0xB2A6B4),
        FogColor = Colors.Rgb(0xE0C4A0), FogDensity = 0.0040f, FogLimit = 0.90f, WaterColor = Colors.Rgb(0x5C8C84), DirtTint = Colors.Rgb(0xE8CCB0),
    })
    {
        // Scrap heaps come twice: at 18 to 38 with a Size of 0.8 to 1.5, and at 50 to 150 with 1.5
        // to 3, where Room goes up from 5.5 to 9 to match. Whoever raises a Size should look at
        // Room in the same way. In front, pieces with a Room of 2.1 keep to -8.4 to -5.2 and those
        // with 1 to -4.6 to -2.5, so the bulky things stay farther from the track than the small
        // ones.
        Land = new() { Depth = 2, Unevenness = 2, Rise = 0.5f, Hills = 10, HillsUnevenness = 14, HasLakes = false, Mountains = 0.6f },
        Soil = Soil.Earth, Paths = Soil.Asphalt,
        Grass = [0xC4C0C0, 0xD2C8C0, 0xB4B0B0],
        Leaves = [0x9A9440, 0xB89A40, 0x86883C], Firs = [0x9A9440],
        OtherTrees = TreeKind.Dead,
        Ridges = [0xA88E64, 0xAE9A80, 0xB8A698, 0xC8B4A8],
        LeafyShare = 0.5f, Woods = 0.08f, FarWoods = 0.07f, Bushes = 0.25f, GrassGrowth = 0.05f, FlowerGrowth = 0, Boulders = 0.2f, Fence = FenceKind.None,
        House = Hall.Build,
        Track = new(Wood: 0xE6D6C0, Steel: 0xD9752E, Boards: 0x5F7D4E) { Deck = RampData.RampMaterial.Steel },
        Trackside = [TyreStack.Pile, CargoPile.BuildDrums, Car.BuildWreck],
        Rows =
        [
            new(ScrapCrane.Build) { Behind = (21, 25), Every = 90, Turn = 20, Room = 6 },
            new(Container.Build) { Behind = (10, 12), Every = 16, Share = 0.6f, Turn = 12, Room = 3.5f, Variants = 8 },
            new(Car.BuildStack) { Behind = (9.5f, 12), Every = 11, Turn = 20, Room = 2.6f, Variants = 5 },
            new(ScrapHeap.Build) { Behind = (18, 38), Every = 13, Turn = 180, Room = 5.5f, Variants = 4, Size = (0.8f, 1.5f) },
            new(Hall.Build) { Behind = (48, 80), Every = 40, Turn = 20, Room = 11 },
            new(Chimney.Build) { Behind = (90, 170), Every = 75, Room = 5 },
            new(ScrapHeap.Build) { Behind = (50, 150), Every = 16, Turn = 180, Room = 9, Size = (1.5f, 3) },
            new(Car.BuildWreck, ScrapHeap.BuildScattered, CargoPile.BuildDrums) { Behind = (13, 18), Every = 7, Turn = 90, Room = 2.3f, Variants = 6 },
            // In front of the track lies what has been pressed, and what has fallen off.
            new(Car.BuildFlat, ScrapHeap.BuildScattered, TyreStack.Pile, CargoPile.BuildDrums)
                { Behind = (-8.4f, -5.2f), Every = 6.2f, Share = 0.95f, Turn = 30, Room = 2.1f, Variants = 5 },
            new(ScrapHeap.BuildScattered, TyreStack.Pile, Herds.BuildDog)
                { Behind = (-4.6f, -2.5f), Every = 5, Share = 0.85f, Turn = 180, Room = 1, Variants = 5 },
            new(Person.BuildWalkers, Person.Build) { Behind = (-9, -3.6f), Every = 9, Turn = 30, Room = 0.5f, Variants = 9, IsExtra = true },
        ],
    };
}
