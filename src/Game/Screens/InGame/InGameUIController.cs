namespace Brackenride;

/// <summary>Shows one page at a time while a level is played, and carries out what several pages offer: start, respawn, restart.</summary>
public sealed class InGameUIController : Singleton<InGameUIController>
{
    readonly Dictionary<Type, InGameUI_Base> _pageMap = [];
    InGameUI_Base? _currentPage;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var page in SceneObject.GetComponentsInChildren<InGameUI_Base>(includeInactive: true))
        {
            _pageMap[page.GetType()] = page;
            page.Init(this);
        }
    }

    protected override void OnStart()
    {
        if (LevelController.Instance.GameState != GameState.Null) OnStartLevel();
        else HideAll();
    }

    /// <summary>Leaves the current page and enters another; the current one is left and entered anew.</summary>
    public void Switch<T>() where T : InGameUI_Base
    {
        if (GetUI<T>() is not { } page) return;
        _currentPage?.Exit();
        _currentPage = page;
        page.Enter();
    }

    public T? GetUI<T>() where T : InGameUI_Base
    {
        if (_pageMap.TryGetValue(typeof(T), out var page)) return (T)page;
        Log.Error($"Page {typeof(T).Name} not found in pageMap");
        return null;
    }

    public void HideAll()
    {
        foreach (var page in _pageMap.Values) page.Exit();
    }

    /// <summary>The run is over: each way to play has a page of its own for that.</summary>
    public void ShowResult()
    {
        var run = LevelController.Instance;
        if (run.IsVersusLevel) Switch<InGameUI_PVPGameEnd>();
        else if (run.GameResult == GameResult.Victory) Switch<InGameUI_Won>();
        else Switch<InGameUI_V2Lost>();
    }

    public void OnStartLevel() => OnContinueClicked(resetTricksUI: true);

    public void OnCheckpointButtonClicked()
    {
        LevelController.Instance.SetCheckpointButtonClicked();
        OnContinueClicked(resetTricksUI: true);
    }

    /// <summary>Asks first when something would be lost.</summary>
    public void OnRestartButtonClicked()
    {
        if (LevelController.Instance is { IsCheckpointReached: true, IsGoalReached: false })
            ConfirmableTemplateProvider.YesNo("Restart level?", "Are you sure you want to restart the level?", OnForceRestart, null, closeIsNo: true);
        else OnForceRestart();
    }

    public void OnForceRestart()
    {
        // The question may have been answered after the level was left.
        if (!SceneController.Instance.IsLevelLoaded) return;
        if (!LevelController.Instance.CanBeginAnew)
        {
            OnCheckpointButtonClicked();
            return;
        }
        SceneController.Instance.RestartGame();
        OnStartLevel();
    }

    /// <summary>Leaves the level.</summary>
    /// <param name="toMain">To the garage rather than to the level map.</param>
    public void OnMenuButtonClicked(bool toMain)
    {
        HideAll();
        GoToMenu(toMain);
    }

    /// <summary>For an ad, the player may leave out a level that is too hard for him.</summary>
    public void OnSkipLevelClicked() => CallAdsManager.ShowRewardVideo("skip", static () =>
    {
        TrackingControl.instance?.SendSkipLevelEvent();
        SkipLevelAdHandler.OnSkipLevelAdWatched();
    });

    public void ForceMenu(bool toMain) => GoToMenu(toMain);

    void GoToMenu(bool toMain)
    {
        var run = LevelController.Instance;
        if (run is { IsFriendlyChallenge: true, IsGoalReached: false }) GiveUpChallenge(run);
        run.GiveUp();
        if (!run.IsTournament) BikeDataManager.Instance?.EndTestDrive();
        SceneController.Instance.UnloadCurrentLevel();
        run.ResetData();
        FriendListManager.ResetAutoChallengeFriend();
        // The menu shows what a race that was left has cost.
        RankedManager.Instance?.Initialize();
        MainMenuUI.Instance?.OpenMainMenu(toMain);
        TournamentManager.Instance?.Initialize();
        HideAll();
    }

    public void OnContinueClicked(bool resetTricksUI)
    {
        if (resetTricksUI) GetUI<InGameUI_On>()?.ResetTricksNotifs();
        GetUI<InGameUI_On>()?.IsResumed = !resetTricksUI;
        Switch<InGameUI_On>();
    }

    /// <summary>Whoever leaves a friend's race has lost it.</summary>
    static void GiveUpChallenge(LevelController run)
    {
        FriendListManager.SetChallengeResult(run.LatestChallengeFriendId, won: false, FriendListManager.DefeatMessage, replay: null);
        PVPUI.Instance?.SetState(PVPUI.PVPUIState.Lost);
        PVPUI.Instance?.SetPlayerTimes("DNF", Helpers.FormatRaceTime(FriendListManager.CurrentChallenge?.GetOpponentFinishTime ?? 0), enable: true);
        MainMenuUI.Instance?.SetOpenStateAfterLevel(MainMenuState.PvpScreen);
    }
}
