namespace Brackenride;

/// <summary>Knows which event is on in which week. Weeks begin on Fridays.</summary>
public sealed class EventRewardLadderRotation
{
    public int LengthOfEventInDays = 7;

    /// <summary>They take turns, a week each.</summary>
    public List<EventRewardLadderData> EventsInRotation = [];

    /// <summary>All that players' files may name.</summary>
    public List<EventRewardLadderData> EventBank = [];

    /// <summary>Take the place of those whose turn it is.</summary>
    public List<ForceEvent> ForceEventsByDate = [];

    /// <summary>For whoever tries out what a week would be like: a day of it, and the event that he wants there.</summary>
    public DateTime createFrom = new(2025, 4, 4);
    public EventRewardLadderData? forcedEventToDate;

    /// <summary>Week 0 begins here.</summary>
    public DateTime firstFriday = new(2025, 1, 24);

    public sealed record ForceEvent
    {
        public int FridaysAfterIndex = -1;
        public required EventRewardLadderData ForcedEvent;
    }

    public int GetFridaysSinceFirstFriday(int cheatDayAddition, DateTime comparisonDate) =>
        (cheatDayAddition + (comparisonDate - firstFriday).Days) / LengthOfEventInDays;

    public EventRewardLadderData? GetCurrentEventByDate(int cheatDayAddition, DateTime comparisonDate, bool ignoreForced = false)
    {
        if (EventsInRotation is not { Count: > 0 })
        {
            Log.Error("No events in rotation!");
            return null;
        }
        var week = GetFridaysSinceFirstFriday(cheatDayAddition, FridayBefore(comparisonDate));
        if (!ignoreForced && ForceEventsByDate.Find(f => f.FridaysAfterIndex == week) is { } forced) return forced.ForcedEvent;
        // A clock can stand before the first week.
        var turn = week % EventsInRotation.Count;
        return EventsInRotation[turn < 0 ? turn + EventsInRotation.Count : turn];
    }

    /// <summary>What he has to add to the list of forced events; none as long as he wants none.</summary>
    public ForceEvent? GetForcedEventByDate() =>
        forcedEventToDate is null ? null : new() { FridaysAfterIndex = GetFridaysSinceFirstFriday(0, FridayBefore(createFrom)), ForcedEvent = forcedEventToDate };

    /// <summary>The first one for an id that isn't known.</summary>
    public EventRewardLadderData GetEventByID(int Id) => EventBank.Find(e => e.ID == Id) ?? EventBank[0];

    /// <summary>How many wins are left to whoever has lost all lives.</summary>
    public int GetPreviousCheckpoint(int wins, int eventID)
    {
        var steps = GetEventByID(eventID).rewards;
        for (; wins > 0; wins--)
            if (wins <= steps.Count && steps[wins - 1].IsCheckpoint) return wins;
        return 0;
    }

    static DateTime FridayBefore(DateTime date) => date.AddDays(-(((int)date.DayOfWeek + 2) % 7));
}
