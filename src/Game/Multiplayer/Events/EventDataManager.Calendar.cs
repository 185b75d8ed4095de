namespace Brackenride;

// The change from one week to another.
public sealed partial class EventDataManager
{
    /// <summary>More weeks than anybody's clock goes through by mistake.</summary>
    const int WeeksToRemember = 60;

    /// <summary>Days by which developers have moved the calendar on.</summary>
    int cheatDayAddition;

    public int GetFridaysSinceFirstFriday() => EventData.GetFridaysSinceFirstFriday(cheatDayAddition, Clock.Now);

    public EventRewardLadderData? GetCurrentEventByDate() => EventData.GetCurrentEventByDate(cheatDayAddition, Clock.Now);

    /// <summary>The one whose turn it is, be it that another one has taken its place.</summary>
    public int GetCurrentEventIDByDate() => EventData.GetCurrentEventByDate(cheatDayAddition, Clock.Now, ignoreForced: true)!.ID;

    public bool IsNewEventAvailable() => Progress is var progress && (progress.ID == -1 || progress.FridaysSince != GetFridaysSinceFirstFriday());

    /// <summary>On Fridays it's a whole week, less what has passed of the day.</summary>
    public TimeSpan GetTimeLeftTillNextEvent()
    {
        var now = Clock.Now;
        var days = (12 - (int)now.DayOfWeek) % 7;
        return now.Date.AddDays(days == 0 ? 7 : days) - now;
    }

    /// <summary>
    /// Begins this week's event if it hasn't yet. What was won before and not taken is paid, and goes into the file together with the new week.
    /// </summary>
    public void SetEventDataOnStart()
    {
        if (!IsNewEventAvailable())
        {
            FixPrizeData();
            return;
        }
        newEventThisSession = shouldCreateNewOsv = true;
        var week = GetFridaysSinceFirstFriday();
        var others = LocalDataManager.Instance.OtherEventWeeks;
        // A clock can go back. The week is then as the player left it, or its prizes could be won again.
        var known = others.Find(w => w.FridaysSince == week);
        others.RemoveAll(w => w.FridaysSince == week);
        var hasPaid = false;
        if (Progress is { ID: not -1 } last)
        {
            hasPaid = PayUnclaimed(last);
            others.Add(last);
            if (others.Count > WeeksToRemember) others.RemoveAt(0);
        }
        LocalDataManager.Instance.OtherEventWeeks = others;
        Progress = known ?? Begin(week);
        FixPrizeData();
        StartRoutine(AnnounceEvent(hasPaid));
    }

    /// <summary>Tells once that a new event is on. The game itself leaves it at a mark on "Event": nobody is led away from his levels.</summary>
    public bool TryToShowNewEventPopup()
    {
        if (!IsEventUnlocked || !newEventThisSession) return false;
        newEventThisSession = false;
        new Confirmable.Builder().SetTitleAndDescr("New Event Available", "New event with rewards available, try it now?")
            .SetRightCallback(static () => MainMenuUI.Instance?.SetMainMenuState(MainMenuState.Events))
            .BuildAndOpen();
        return true;
    }

    /// <summary>An event can have got more steps with a new version of the game.</summary>
    public void FixPrizeData()
    {
        var (progress, steps) = (Progress, GetCurrentEvent().rewards.Count);
        if (progress.PrizesClaimed?.Length >= steps) return;
        Array.Resize(ref progress.PrizesClaimed, steps);
        Progress = progress;
    }

    /// <summary>For developers: the same week from its beginning.</summary>
    public void ResetEvent()
    {
        Progress = new EventProgressData { ID = -1 };
        SetEventDataOnStart();
        _rewardClaimed.Raise();
    }

    /// <summary>For developers: next week's event, until the game is closed.</summary>
    public void CheatNewEvent()
    {
        cheatDayAddition += EventData.LengthOfEventInDays;
        SetEventDataOnStart();
    }

    protected override void OnStart()
    {
        // Nothing is won in the test mode.
        if (LevelController.Instance.DEBUG_TESTAUSTILA) return;
        SetEventDataOnStart();
        RefreshLevelAmounts();
    }

    EventProgressData Begin(int week)
    {
        var next = GetCurrentEventByDate()!;
        return new EventProgressData { ID = next.ID, FridaysSince = week, PrizesClaimed = new int[next.rewards.Count] };
    }

    /// <summary>Boxes are put aside: the player opens them himself.</summary>
    /// <returns>Whether there was anything to pay.</returns>
    bool PayUnclaimed(EventProgressData week)
    {
        var (steps, hasPaid) = (EventData.GetEventByID(week.ID).rewards, false);
        for (var i = 0; i < week.HighestWins && i < week.PrizesClaimed?.Length && i < steps.Count; i++)
        {
            if (week.PrizesClaimed[i] != 0) continue;
            week.PrizesClaimed[i] = 1;
            hasPaid = true;
            foreach (var reward in steps[i].Rewards)
            {
                if (reward.storeItemType == RewardData.Type.Box) BoxCeremonyManager.Keep(reward.boxRarity);
                else reward.GetReward(equip: false);
            }
        }
        return hasPaid;
    }

    IEnumerator<Wait?> AnnounceEvent(bool hasPaid)
    {
        while (MainMenuUI.Instance is null) yield return null;
        if (IsEventUnlocked) MainMenuUI.Instance.ShowSidebarNotification(true, MainMenuState.Events);
        if (hasPaid) NotificationCenterUI.Instance?.AddGeneralTextNotification("You got your prizes from the last event!");
    }
}
