/*
 * Builds the calendar of weekly events, with their levels, lives and ladders of prizes. Outfit and
 * Holiday each lay out a fixed ladder from Step and Flag and hand it to Create, which makes the
 * event. The static tables hold the finished events, and CreateCalendar puts them into a rotation
 * and pins the holidays to their weeks. An event's prizes are therefore looked up once, when the
 * class is first used.
 */
namespace Brackenride;

/// <summary>The weekly events: four in turn, and now and then one for a holiday.</summary>
static class Events
{
    const int Lives = 3;

    /// <summary>Years for which the calendar knows its holidays.</summary>
    const int FirstYear = 2025, LastYear = 2099;

    /// <summary>
    /// Each outfit name must exist for legs, torso and head, spelt alike: Prizes.Piece searches
    /// with First, which throws when nothing fits. As this is a static initialiser, one wrong name
    /// would make the whole class unusable.
    /// </summary>
    static readonly EventRewardLadderData[] _inTurn =
    [
        Outfit(0, "Spring Tide", "Harbour Pilot", 0, 1, 3, 6, 10, 25),
        Outfit(1, "Harvest Cup", "Scarecrow", 85, 0, 3, 6, 8, 231),
        Outfit(2, "Scrap Derby", "Rivet", 85, 1, 4, 6, 7, 154),
        Outfit(3, "The White Mile", "Snow Goose", 0, 1, 2, 3, 8, 157),
    ];

    /// <summary>
    /// The day is a function of the year because Easter moves; the others return a fixed date.
    /// </summary>
    static readonly (EventRewardLadderData Event, Func<int, DateTime> Day)[] _holidays =
    [
        (Holiday(10, "Lantern Ride", 0, 1, 3, 6, 25, 27), static year => new(year, 1, 26)),
        (Holiday(11, "Two Up", 85, 0, 3, 6, 8, 227), static year => new(year, 2, 14)),
        (Holiday(12, "Egg Run", 85, 0, 1, 4, 7, 231), EasterWeekProvider.EasterSunday),
        (Holiday(13, "Pumpkin Night", 0, 1, 4, 7, 10, 233), static year => new(year, 10, 31)),
        (Holiday(14, "Twelve Bells", 0, 2, 3, 8, 157, 230), static year => new(year, 12, 25)),
    ];

    public static EventRewardLadderRotation CreateCalendar()
    {
        // The holidays go into the bank but not into the rotation, so here only a forced date
        // brings them up.
        var calendar = new EventRewardLadderRotation { EventsInRotation = [.. _inTurn], EventBank = [.. _inTurn, .. _holidays.Select(static h => h.Event)] };
        // Both end years count: 75 years with 5 holidays make 375 forced entries. Each date is
        // turned into a number of Fridays by the calendar itself, so the calendar has to exist
        // first.
        for (var year = FirstYear; year <= LastYear; year++)
            foreach (var (holiday, day) in _holidays)
                calendar.ForceEventsByDate.Add(new() { FridaysAfterIndex = calendar.GetFridaysSinceFirstFriday(0, day(year)), ForcedEvent = holiday });
        return calendar;
    }

    /// <summary>Two thirds of an outfit come with the flags, so that nearly everybody wants the rest.</summary>
    static EventRewardLadderData Outfit(int id, string name, string outfit, params int[] levels) => Create(id, name, levels,
    [
        Step(Prizes.Coins(2000)),
        Flag(Prizes.Piece(outfit, ItemEquipmentSlot.Legs)),
        Step(Prizes.Coins(2500)),
        Step(Prizes.Box(BoxRarity.Rare)),
        Step(Prizes.Coins(3500)),
        Flag(Prizes.Piece(outfit, ItemEquipmentSlot.Torso)),
        Step(Prizes.Coins(4500)),
        Step(Prizes.Box(BoxRarity.Epic)),
        Step(Prizes.Coins(6000)),
        Step(Prizes.Piece(outfit, ItemEquipmentSlot.Head)),
    ]);

    /// <summary>
    /// No outfit is needed here, since the prizes are coins and boxes. Steps 2, 4 and 6 of the 8
    /// are checkpoints, against 2 and 6 of 10 in Outfit.
    /// </summary>
    static EventRewardLadderData Holiday(int id, string name, params int[] levels) => Create(id, name, levels,
    [
        Step(Prizes.Coins(2000)),
        Flag(Prizes.Box(BoxRarity.Rare)),
        Step(Prizes.Coins(2000)),
        Flag(Prizes.Box(BoxRarity.Epic)),
        Step(Prizes.Coins(3000)),
        Flag(Prizes.Box(BoxRarity.Epic)),
        Step(Prizes.Coins(5000)),
        Step(Prizes.Box(BoxRarity.Legendary)),
    ]);

    static EventRewardLadderData Create(int id, string name, int[] levels, EventRewardStepData[] ladder) =>
        new() { ID = id, EventName = name, lives = Lives, Levels = levels, rewards = [.. ladder] };

    static EventRewardStepData Step(RewardData prize) => new() { Rewards = [prize] };

    static EventRewardStepData Flag(RewardData prize) => new() { Rewards = [prize], IsCheckpoint = true };
}
