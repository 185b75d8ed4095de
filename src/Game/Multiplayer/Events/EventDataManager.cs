namespace Brackenride;

/// <summary>
/// Runs the weekly event: wins climb a ladder of prizes, losses cost lives, and whoever has none left falls back to his last checkpoint.
/// </summary>
public sealed partial class EventDataManager : Singleton<EventDataManager>
{
    /// <summary>The event is open once the player has come beyond this level on the map.</summary>
    public int UnlockLevel = 5;

    public EventRewardLadderRotation EventData = null!;

    /// <summary>This game is too old for the event that is on.</summary>
    public bool IsVersionTooOld;

    /// <summary>It's known where there are opponents.</summary>
    public bool IsInitialized;

    /// <summary>Lets the analytics hear who tries an event, and which prizes he takes.</summary>
    public bool GatherEventRealtimeData;

    /// <summary>A new event has begun, and the player hasn't looked at it yet.</summary>
    public bool newEventThisSession;

    /// <summary>The page shows the steps of another event.</summary>
    public bool shouldCreateNewOsv;

    readonly Listeners _gameWon = new();
    readonly Listeners _gameLost = new();
    readonly Listeners _rewardClaimed = new();
    readonly Listeners _freeContinue = new();

    public event Action GameWon { add => _gameWon.Add(value); remove => _gameWon.Remove(value); }

    public event Action GameLost { add => _gameLost.Add(value); remove => _gameLost.Remove(value); }

    public event Action RewardClaimed { add => _rewardClaimed.Add(value); remove => _rewardClaimed.Remove(value); }

    /// <summary>The lives are back.</summary>
    public event Action FreeContinue { add => _freeContinue.Add(value); remove => _freeContinue.Remove(value); }

    public bool IsEventUnlocked => UnlockLevel < LevelDataManager.Instance.GetHighestOpenLevelNumber();

    /// <summary>A copy: it counts once it is given back.</summary>
    static EventProgressData Progress { get => LocalDataManager.Instance.EventProgressData; set => LocalDataManager.Instance.EventProgressData = value; }

    public EventRewardLadderData GetCurrentEvent() => EventData.GetEventByID(Progress.ID);

    public bool GetShouldForceNewOSV()
    {
        var should = shouldCreateNewOsv;
        shouldCreateNewOsv = false;
        return should;
    }

    public bool CanPlayEvent() => Progress.CurrentLosses < GetCurrentEvent().lives;

    /// <summary>Every prize is taken.</summary>
    public bool IsEventCompleted() => Progress.PrizesClaimed is not { } claims || Array.TrueForAll(claims, static c => c != 0);

    /// <summary>One more win brings the grand prize.</summary>
    public bool IsFinalStep() => GetCurrentEvent().rewards.Count == Progress.CurrentWins + 1;

    public void OnEventRaceWon()
    {
        newEventThisSession = false;
        var progress = Progress;
        progress.CurrentWins++;
        progress.HighestWins = Math.Max(progress.HighestWins, progress.CurrentWins);
        Progress = progress;
        _gameWon.Raise();
    }

    public void OnEventRaceLost()
    {
        newEventThisSession = false;
        var (progress, current) = (Progress, GetCurrentEvent());
        // There is nothing to lose yet.
        if (progress.CurrentWins == 0 && current.ShowOnlyCurrentCheckpoint) return;
        progress.CurrentLosses++;
        if (progress.CurrentLosses >= current.lives) progress.CurrentWins = EventData.GetPreviousCheckpoint(progress.CurrentWins, progress.ID);
        Progress = progress;
        _gameLost.Raise();
    }

    /// <summary>Offers new lives to whoever has none left: for an ad, or once a day where there are no ads.</summary>
    public void OnFreeContinueClicked()
    {
        const string daily = "eventContinue";
        if (CallAdsManager.HasRewards)
            Offer("Watch an ad to get all your lives back?", new(isAd: true), () =>
                CallAdsManager.ShowRewardVideo(AdManager.GetPlacementName(AdManager.RewardedAdPlacement.EventContinue), RefillLives));
        else if (OncePerDay.IsOpen(daily))
            Offer("Once a day you get all your lives back. Do you want them now?", new("Continue"), () =>
            {
                OncePerDay.Close(daily);
                RefillLives();
            });
        else ConfirmableTemplateProvider.Tell("No lives left", "You get new lives tomorrow.");

        static void Offer(string question, Confirmable.ButtonArgs button, Action onYes) =>
            new Confirmable.Builder().SetTitleAndDescr("No lives left", question).SetRightButton(button).SetRightCallback(onYes).BuildAndOpen();
    }

    public void OnRewardAdWatched(AdManager.RewardedAdPlacement placement)
    {
        if (placement == AdManager.RewardedAdPlacement.EventContinue) RefillLives();
    }

    public void RefillLives()
    {
        var progress = Progress;
        progress.CurrentLosses = 0;
        Progress = progress;
        _freeContinue.Raise();
    }

    /// <summary>The prize has been paid.</summary>
    public void OnRewardClaimed(int index)
    {
        newEventThisSession = false;
        var progress = Progress;
        progress.PrizesClaimed![index] = 1;
        Progress = progress;
        TellAnalytics(("step", $"step_{index}"));
        _rewardClaimed.Raise();
    }

    protected override void OnEnable() => AdManager.Instance?.OnRewardedAdRewarded += OnRewardAdWatched;

    protected override void OnDisable() => AdManager.Instance?.OnRewardedAdRewarded -= OnRewardAdWatched;

    void TellAnalytics(params (string, object)[] details)
    {
        if (GatherEventRealtimeData) Analytics.Send("event_claim_data/" + GetCurrentEvent().GetEventNameWithoutSpace(), details);
    }
}
