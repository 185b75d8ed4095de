namespace Brackenride;

/// <summary>All levels of the game.</summary>
static partial class Levels
{
    // Described anew for whoever asks, so that a level can change while the game runs.
    public static LevelRecipe[] All =>
    [
        FirstGas, FirstRide, Ripples, SmallGaps, TheBend, Somersault, Skatepark, Stairway,
        SeeSaws, RoundTheSun, FallingBridge, HarbourLifts, TheSpiral, NightShift,
        Switchyard, PowderStore, GiantsTeeth, Blink, Canyon, ShuttleRun, TrialGarden, OffTheBoards, TheChase, Everything,
    ];

    /// <summary>Numbers and names, for those who look for one.</summary>
    public static string List
    {
        get
        {
            var names = LevelDataBaker.GetLevelDataFromJson().ToDictionary(static l => l.ID, static l => l.LevelName);
            return "Levels: " + string.Join(", ", All.Select(level => $"{level.Number} {names.GetValueOrDefault(level.Number, "(not in the catalogue)")}"));
        }
    }

    public static LevelRecipe? Find(int number) => Array.Find(All, level => level.Number == number);

    /// <summary>To be ridden. A file that began as a copy of another may still have its number.</summary>
    public static LevelRecipe Get(int number) => Array.FindAll(All, level => level.Number == number) switch
    {
        [var level] => level,
        var several => throw new InvalidOperationException($"{string.Join(" and ", several.Select(static l => l.File))} have the same number, {number}."),
    };
}
