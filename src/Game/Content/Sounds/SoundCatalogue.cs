/*
 * Lists each sound as a recipe of name, loudness and maker, and holds the rules by which the names
 * of takes and engine sounds are built. SoundLibrary turns both arrays into one dictionary of
 * clips, so a name may occur only once across them; a duplicate would throw there. The name is
 * also the stem of the cache file and the key that other code asks for, and Get throws for a name
 * that isn't here. Makers run when a sound has to be made anew, not when the lists are built.
 */
namespace Brackenride;

/// <summary>Every sound of the game. The loudness column is the mix: played at full volume, all files fit together.</summary>
public static class SoundCatalogue
{
    /// <summary>
    /// MusicShelf packs these pieces and empties those that don't play, while effects stay loaded,
    /// so the array decides how a sound is stored. Each song is composed inside its lambda, so
    /// nothing is mixed until the piece is recorded. The menu lies 3 dB below the rides, about 0.71
    /// of their amplitude.
    /// </summary>
    public static readonly SoundRecipe[] Music =
    [
        new("music-menu", -23, () => MenuMusic.Make().Mix()),
        new("music-forest", -20, () => ForestMusic.Make().Mix()),
        new("music-snow", -20, () => SnowMusic.Make().Mix()),
        new("music-city", -20, () => CityMusic.Make().Mix()),
        new("music-sea", -20, () => SeaMusic.Make().Mix()),
        new("music-town", -20, () => TownMusic.Make().Mix()),
        new("music-scrap", -20, () => ScrapMusic.Make().Mix()),
        new("music-mountain", -20, () => MountainMusic.Make().Mix()),
        new("music-evening", -20, () => EveningMusic.Make().Mix()),
    ];

    /// <summary>
    /// Missing effects are made on several threads at once, so no maker may count on another having
    /// run before it. Takes is called while this field is initialised; TakeCount can stand further
    /// down because it is a constant, whereas a static field there would still be 0 and give no
    /// takes.
    /// </summary>
    public static readonly SoundRecipe[] Effects =
    [
        .. Engine(EngineVoice.Single),
        .. Engine(EngineVoice.Vee),
        .. Engine(EngineVoice.Twin),

        new("roll-wood", -27, GroundSounds.RollWood),
        new("roll-dirt", -28, GroundSounds.RollDirt),
        new("roll-metal", -28, GroundSounds.RollMetal),
        .. Takes("land-wood-soft", -22, GroundSounds.LandWoodSoft),
        .. Takes("land-wood-hard", -17, GroundSounds.LandWoodHard),
        .. Takes("land-dirt-soft", -22, GroundSounds.LandDirtSoft),
        .. Takes("land-dirt-hard", -17, GroundSounds.LandDirtHard),
        .. Takes("land-metal-soft", -22, GroundSounds.LandMetalSoft),
        .. Takes("land-metal-hard", -17, GroundSounds.LandMetalHard),
        new("skid-hard", -24, GroundSounds.SkidHard),
        new("skid-dirt", -24, GroundSounds.SkidDirt),
        new("bike-leap", -21, ChassisSounds.Leap),

        new("rider-cheer-man", -18, RiderSounds.CheerMan),
        new("rider-cheer-woman", -18, RiderSounds.CheerWoman),
        new("rider-pain-man-1", -16, RiderSounds.PainMan),
        new("rider-pain-man-2", -16, RiderSounds.OuchMan),
        new("rider-pain-woman-1", -16, RiderSounds.PainWoman),
        new("rider-pain-woman-2", -16, RiderSounds.OuchWoman),

        new("checkpoint", -14, SignalSounds.Checkpoint),
        new("countdown", -18, SignalSounds.Countdown),
        new("countdown-go", -16, SignalSounds.CountdownGo),
        new("goal-fanfare", -14, SignalSounds.Fanfare),
        new("collectible", -15, PickupSounds.Collectible),
        new("coin", -19, PickupSounds.Coin),
        new("coins", -18, PickupSounds.Coins),
        new("gems", -18, PickupSounds.Gems),
        new("planks-break", -16, BreakageSounds.Planks),
        new("explosion", -13, BreakageSounds.Explosion),
        new("gun", -17, BreakageSounds.Gun),
        new("impact", -19, BreakageSounds.Impact),
        new("rockfall", -16, EarthSounds.Rockfall),
        new("geyser", -18, EarthSounds.Geyser),
        new("splash", -17, WaterSounds.Splash),
        new("train-horn", -18, TrainSounds.Horn),
        new("train-rolling", -21, TrainSounds.Rolling),
        new("train-passing", -18, TrainSounds.Passing),
        new("platform-start", -22, PlatformSounds.Start),
        new("platform-move", -26, PlatformSounds.Move),
        new("platform-stop", -21, PlatformSounds.Stop),
        new("chain", -25, PlaceSounds.Chain),
        new("wind", -32, PlaceSounds.Wind),
        new("wind-riding", -30, PlaceSounds.WindInRide),
        new("birds", -33, PlaceSounds.Birds),
        new("gulls", -32, BirdSounds.Gulls),
        new("wings", -21, BirdSounds.Wings),
        new("crowd-cheer", -20, PlaceSounds.Crowd),

        new("ui-click", -24, InterfaceSounds.Click),
        new("ui-confirm", -19, InterfaceSounds.Confirm),
        new("ui-back", -20, InterfaceSounds.Back),
        new("ui-denied", -19, InterfaceSounds.Denied),
        new("ui-popup-open", -21, InterfaceSounds.PopupOpen),
        new("ui-popup-close", -22, InterfaceSounds.PopupClose),
        new("ui-star-1", -18, InterfaceSounds.Star1),
        new("ui-star-2", -17, InterfaceSounds.Star2),
        new("ui-star-3", -16, InterfaceSounds.Star3),
        new("ui-count-tick", -26, InterfaceSounds.CountTick),
        new("ui-level-up", -15, InterfaceSounds.LevelUp),
        new("ui-box-thump", -18, InterfaceSounds.BoxThump),
        new("ui-whoosh", -21, InterfaceSounds.Whoosh),
        new("ui-reward", -16, InterfaceSounds.Reward),
        new("ui-upgrade", -17, InterfaceSounds.Upgrade),
    ];

    /// <summary>How often a sound is made that is heard many times in a minute.</summary>
    public const int TakeCount = 3;

    /// <summary>
    /// Takes count from 1: "land-wood-soft" becomes "land-wood-soft-1" to "land-wood-soft-3".
    /// GetTakes builds its names here too, so both sides stay in step. The rider-pain names only
    /// look like takes: there are two of each, and GetTakes would throw at the third.
    /// </summary>
    public static string NameOfTake(string name, int take) => $"{name}-{take}";

    /// <summary>The name of one of an engine's sounds.</summary>
    public static string NameOfEngine(EngineVoice voice, string sound) =>
        voice == EngineVoice.Single ? $"engine-{sound}" : $"engine-{voice.ToString().ToLowerInvariant()}-{sound}";

    /// <summary>
    /// The three pulls, which a bike gets together as its gas clips, share one loudness, 3.5 dB
    /// above idle.
    /// </summary>
    static SoundRecipe[] Engine(EngineVoice voice)
    {
        // One instance serves all the makers below, and they may run at the same time, so anything
        // they changed in it would be shared between threads.
        var engine = new EngineSounds(voice);
        return
        [
            new(NameOfEngine(voice, "idle"), -27, engine.Idle),
            new(NameOfEngine(voice, "pull-round"), -23.5, engine.PullRound),
            new(NameOfEngine(voice, "pull-bark"), -23.5, engine.PullBark),
            new(NameOfEngine(voice, "pull-growl"), -23.5, engine.PullGrowl),
            new(NameOfEngine(voice, "limiter"), -25, engine.Limiter),
            new(NameOfEngine(voice, "into-limiter"), -25, engine.IntoLimiter),
            new(NameOfEngine(voice, "release"), -25, engine.Release),
            new(NameOfEngine(voice, "start"), -21, engine.Start),
        ];
    }

    /// <summary>
    /// The take's number goes into the name and, as its argument, into the maker, so it is what
    /// tells one take from the next. Each lambda keeps its own number.
    /// </summary>
    static IEnumerable<SoundRecipe> Takes(string name, double lufs, Func<uint, Tape> make) =>
        Enumerable.Range(1, TakeCount).Select(take => new SoundRecipe(NameOfTake(name, take), lufs, () => make((uint)take)));
}
