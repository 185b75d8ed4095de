namespace Brackenride;

// What the page tells of the player's week, and what he can do here.
public sealed partial class EventScreenUI
{
    const float FadeTime = 0.5f;

    RewardLadderOSVController.WinData? sliderData;
    EventRewardLadderData? currentEvent;
    CountdownTimer? timer;
    Tween? lastStepFadeIn;
    Vector2 _screenBefore;
    bool _hasClaimed;

    static EventDataManager Manager => EventDataManager.Instance!;

    static EventProgressData Progress => LocalDataManager.Instance.EventProgress;

    /// <summary>Shows how far the player is by now.</summary>
    public void UpdateScreen()
    {
        var wins = Progress.CurrentWins + 1;
        UpdateLives();
        sliderData ??= new() { lastWins = wins };
        sliderData.currentWins = wins;
        if (sliderData.lastWins < wins) SoundController.Instance?.PlayRecieveRewardSound(0.7f, 0.7f);
        var current = Manager.GetCurrentEvent();
        // Another prize takes the stage.
        if (current != currentEvent) RenderTextureHandler.Instance?.DestroyCurrentRenderTexture();
        currentEvent = current;
        eventNameText.Value = current.EventName;
        rewardLadderOSVController.SetData(current, sliderData, includeGrandPrize: false, Manager.GetShouldForceNewOSV());
        sliderData.lastWins = wins;
        SetGrandPrize();
        eventCompleteParent.SetActive(Manager.IsEventCompleted());
        SetFinalStep();
        StartTimer();
    }

    public void UpdateLives()
    {
        var (current, losses) = (Manager.GetCurrentEvent(), Progress.CurrentLosses);
        eventLiveParent.SetActive(!current.ShowOnlyCurrentCheckpoint);
        eventLivesUI.SetLivesNode(current.lives - losses, current.lives);
        livesText.Value = $"LIVES: {Math.Max(0, current.lives - losses)}";
        UpdatePlayButton();
    }

    protected override void OnCreate()
    {
        playButton.AddListener(OnPlayClicked);
        claimGrandPrize.AddListener(OnGrandPrizeClaimed);
    }

    protected override void OnEnable()
    {
        if (EventDataManager.Instance is not { } events) return;
        // The menu may have been open over midnight.
        events.SetEventDataOnStart();
        RenderTextureHandler.Instance?.DestroyCurrentRenderTexture();
        UnlocksAfterScreen.SetActive(!events.IsEventUnlocked);
        UnlocksAfter.Value = ModeUnlocks.ConditionOf(events.UnlockLevel);
        playButton.IsInteractable = events.IsEventUnlocked;
        UpdateScreen();
        events.GameWon += UpdateScreen;
        events.GameLost += UpdateScreen;
        events.RewardClaimed += OnRewardClaimed;
        events.FreeContinue += UpdateLives;
        if (events.IsVersionTooOld) Ask("Update required", "Playing events requires a game update, do you want to update now?", Leave);
        else if (events.IsEventUnlocked) FindOpponents();
    }

    protected override void OnDisable()
    {
        timer?.Stop();
        _hasClaimed = false;
        if (EventDataManager.Instance is not { } events) return;
        events.GameWon -= UpdateScreen;
        events.GameLost -= UpdateScreen;
        events.RewardClaimed -= OnRewardClaimed;
        events.FreeContinue -= UpdateLives;
    }

    /// <summary>There is one stage for all prizes: it is free again when a window over the page has closed.</summary>
    protected override void OnUpdate()
    {
        if (currentEvent is null || PopupController.HasWindow) return;
        // What shows a prize gives the selection back when it has gone.
        if (_hasClaimed && EventSystem.Selected?.GetComponentInParent<EventScreenUI>() == this) LeadKeysOn();
        if (renderTextureParent.ChildCount > 0 && Screen.Size == _screenBefore) return;
        // The picture has as many points as its place, also when the window has grown.
        _screenBefore = Screen.Size;
        UiLayout.Now(this.Rect());
        RenderTextureHandler.Instance?.SetAccordingToRewardData(Outfit(currentEvent), renderTextureParent);
    }

    /// <summary>Whoever wins something to wear at last has the clothes that go with it by then.</summary>
    static IReadOnlyList<RewardData> Outfit(EventRewardLadderData week)
    {
        var prize = week.rewards[^1].Rewards;
        return prize[0].storeItemType == RewardData.Type.Character ? [.. week.rewards.SelectMany(static s => s.Rewards).Where(static r => r.storeItemType == RewardData.Type.Character)] : prize;
    }

    static void Ask(string title, string question, Action onYes) => ConfirmableTemplateProvider.YesNo(title, question, onYes, Leave, closeIsNo: true);

    static void Leave() => MainMenuUI.Instance?.SetMainMenuState(MainMenuState.CustomizeBike);

    void OnRewardClaimed()
    {
        UpdateScreen();
        _hasClaimed = true;
    }

    /// <summary>A prize that was taken has nothing more to give: the next one waits, or the next race.</summary>
    void LeadKeysOn()
    {
        _hasClaimed = false;
        (rewardLadderOSVController.FirstWaiting ?? GetComponent<FocusScope>()!.First)?.Select();
    }

    void FindOpponents() => EventDataManager.RefreshLevelAmounts(errorCallback: () =>
    {
        if (IsActiveAndEnabled && !Manager.IsInitialized) Ask("Connection error", "Error connecting the server, do you want to try again?", FindOpponents);
    });

    void SetGrandPrize()
    {
        var (progress, current) = (Progress, currentEvent!);
        var (wins, steps) = (progress.CurrentWins, current.rewards.Count);
        winsCountText.Value = $"{wins}/{steps}";
        winsCountSlider.Share = wins / (float)steps;
        grandPrizeText.Value = current.GrandPrizeName != "" ? current.GrandPrizeName : current.rewards[^1].Rewards[0].GetRewardName();
        playButton.SceneObject.SetActive(wins < steps);
        claimGrandPrize.SceneObject.SetActive(current.rewards[^1].GetRewardStatus(steps - 1) == RewardStepData.ElementStatus.Unclaimed);
        GetComponent<FocusScope>()!.First = claimGrandPrize.SceneObject.IsActive ? claimGrandPrize : playButton;
    }

    void SetFinalStep()
    {
        lastStepFadeIn?.Cancel();
        finalStepCg.Alpha = 0;
        finalStepCg.SceneObject.SetActive(Manager.IsFinalStep());
        if (Manager.IsFinalStep()) lastStepFadeIn = Tweens.Value(0, 1, FadeTime, alpha => finalStepCg.Alpha = alpha).For(this);
    }

    void StartTimer()
    {
        timer?.Stop();
        timer = new CountdownTimer(Manager.GetTimeLeftTillNextEvent(), TimeSpan.FromSeconds(1));
        timer.TimerUpdateString += OnUpdateTimeLeft;
        timer.Start();
        OnUpdateTimeLeft(new TimerFormatter_DynamicDaysHoursMinutesSeconds().Format(timer.Time));
    }

    void OnUpdateTimeLeft(string timeLeft)
    {
        TimeLeft.Value = timeLeft;
        // By the calendar rather than by the countdown, which sleeps when the machine does.
        if (!Manager.IsNewEventAvailable()) return;
        Manager.SetEventDataOnStart();
        UpdateScreen();
    }

    void UpdatePlayButton() => playButton.SetText(playButton.type, Manager.CanPlayEvent() || !CallAdsManager.HasRewards ? "Continue" : Helpers.GetIconString(IconNames.Ad) + " Continue");

    void OnPlayClicked()
    {
        if (!Manager.CanPlayEvent())
        {
            Manager.OnFreeContinueClicked();
            return;
        }
        playButton.SceneObject.SetActive(false);
        Manager.GetEventReplay(opponent =>
        {
            playButton.SceneObject.SetActive(true);
            // Whoever has gone elsewhere meanwhile doesn't want to race any more.
            if (IsActiveAndEnabled) SceneController.Instance.Race(GameType.Event, opponent);
        }, () =>
        {
            playButton.SceneObject.SetActive(true);
            if (IsActiveAndEnabled) ConfirmableTemplateProvider.SingleButton("Failed to connect", "Failed to connect, check your connection", "Ok", GenericButtonType.Default, null);
        });
    }

    /// <summary>The prize turns on its stage, and can be worn at once. A box opens as all boxes do.</summary>
    void OnGrandPrizeClaimed()
    {
        var step = currentEvent!.rewards[^1];
        var isNew = step.Rewards[0].storeItemType != RewardData.Type.Box && !step.Rewards[0].IsOwned;
        if (step.Claim(currentEvent.rewards.Count - 1, showsEffect: !isNew) && isNew) WorldImageWindow.Open("Grand Prize", step.Rewards);
    }
}
