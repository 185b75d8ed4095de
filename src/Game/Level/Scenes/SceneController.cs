namespace Brackenride;

/// <summary>
/// Loads, restarts and unloads levels: one at a time, on top of the base scenes. A level counts as ready when all its builders are done.
/// </summary>
public sealed partial class SceneController : Component
{
    /// <summary>Seconds. A builder that fails must not keep the player out of the level, nor an ad that never comes.</summary>
    const float LongestBuilderWait = 3, LongestAdWait = 5;

    /// <summary>Seconds. The first start paints all surfaces; after that it's a matter of moments.</summary>
    const float LongestStageWait = 60;

    /// <summary>Seconds for which a restart shows the last picture: it seldom takes that long.</summary>
    const float PatienceAtRestart = 0.8f;

    SceneOperation? _currentLevel;
    Routine? _loading;
    RunPurpose _purpose = RunPurpose.Stars;

    public static SceneController Instance { get; private set; } = null!;

    /// <summary>A level that was asked for with <see cref="LoadLevel"/> is on its way.</summary>
    public bool isLoading { get; private set; }

    /// <summary>No level load is under way or waits for its builders.</summary>
    public bool IsReady { get; private set; }

    public bool AreCreatablesCreated => IsReady;

    /// <summary>What the loading screen's bar shows.</summary>
    public float LoadinStatus01 { get; private set; }

    /// <summary>A level is held, be it loaded or still on its way.</summary>
    public bool IsLevelLoaded => _currentLevel is not null;

    /// <summary>The number of the last level that was asked for; a second round counts as its first.</summary>
    public int CurrentIndex { get; private set; }

    /// <summary>Why nobody can ride the level that came last, for those who make it; null when somebody can.</summary>
    internal string? Fault { get; private set; }

    /// <param name="levelId">Of a second round it is another than the level's number.</param>
    /// <param name="purpose">Stars, if nothing else is said.</param>
    public void LoadLevel(int levelId, RunPurpose? purpose = null)
    {
        if (isLoading) return;
        var number = levelId % LevelDataManager.SecondRoundLevelIndexOffset;
        // Friends may have newer levels.
        if (Levels.Find(number) is null)
        {
            Log.Error($"There is no level {number}.");
            StartRoutine(GoBack());
            return;
        }
        CurrentIndex = number;
        LevelController.Instance.SetShadowDistanceQualitySettings(menu: false);
        _purpose = purpose ?? RunPurpose.Stars;
        LoadScene(LevelScenes.NameOf(number), levelId, patience: 0);
        isLoading = true;
    }

    /// <summary>Builds the same level anew and starts again from the beginning. While a level is on its way, that will do.</summary>
    public void RestartGame()
    {
        if (_currentLevel is not { } level || !IsReady) return;
        if (_purpose is { Mode: GameType.FriendlyChallenge, Drive: { } friend }) Race(GameType.FriendlyChallenge, friend);
        else LoadScene(level.Name, LevelController.Instance.LevelID, PatienceAtRestart);
    }

    /// <summary>A level that is still on its way never comes in.</summary>
    public void UnloadCurrentLevel()
    {
        if (_currentLevel is null) return;
        Drop();
        isLoading = false;
        IsReady = true;
        ToggleLoadingScreen(false);
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
        SceneObject.KeepAcrossLoads();
    }

    static void ToggleLoadingScreen(bool on) => LoadingScreenUI.Instance?.SceneObject.SetActive(on);

    void Drop()
    {
        if (_currentLevel is not { } level) return;
        StopRoutine(_loading);
        Scenes.Undo(level);
        _currentLevel = null;
        LevelController.Instance.ResetData();
    }

    /// <param name="levelId">What the player reads: a second round has a name of its own.</param>
    void LoadScene(string name, int levelId, float patience)
    {
        IsReady = false;
        Fault = null;
        LoadinStatus01 = StartOfBar;
        Drop();
        LevelController.Instance.Prepare(levelId, _purpose);
        var levels = LevelDataManager.Instance;
        LoadingScreenUI.Instance?.Announce(levels.DoesLevelExist(levelId) ? levels.GetLevelName(levelId) : "", patience);
        ToggleLoadingScreen(true);
        _currentLevel = Scenes.Load(name);
        _loading = StartRoutine(FinishLoad(_currentLevel));
    }

    IEnumerator<Wait?> FinishLoad(SceneOperation load)
    {
        for (var waited = 0f; !load.IsDone; waited += Time.RealDelta)
        {
            load.AllowActivation = AdManager.Instance is not { IsTryingToShowInterstitial: true } || waited > LongestAdWait;
            LoadinStatus01 = StartOfBar + (1 - StartOfBar) * load.Progress;
            yield return null;
        }
        isLoading = false;
        Fault = load.Failure?.Message ?? FindFault();
        // What kept it from being built has been logged already.
        if (Fault is not null && !load.HasFailed) Log.Error($"Level {CurrentIndex} can't be ridden. {Fault}");
        if (Fault is null)
        {
            var builders = Scenes.FindFirst<LevelMetaData>()!.SceneObject.GetComponentsInChildren<ICreatable>();
            for (var waited = Time.RealDelta; !AreAllCreated(builders) && waited <= LongestBuilderWait; waited += Time.RealDelta) yield return null;
            for (var stage = SetStage(); stage.MoveNext();) yield return null;
        }
        IsBoundForFirstLevel = false;
        IsReady = true;
        if (Fault is not null) CloseStart();
        if (!IsLevelLoaded) yield break;

        // The bike takes its place in the next frame, and is set up by itself. An opponent follows it.
        yield return null;
        var opponent = LevelController.Instance.IsVersusLevel ? Scenes.FindFirst<GhostBikeController>() : null;
        for (var waited = 0f; opponent is { IsComing: true } && waited <= LongestBuilderWait; waited += Time.RealDelta) yield return null;
        for (var stage = SetStage(); stage.MoveNext();) yield return null;
        ToggleLoadingScreen(false);
        if (Fault is null) Log.Info("The level is ready.");
    }

    /// <summary>Waits until what has just come in can be drawn.</summary>
    static IEnumerator<Wait?> SetStage()
    {
        Curtain.IsStageSet = false;
        for (var waited = 0f; !Curtain.IsStageSet && waited < LongestStageWait; waited += Time.RealDelta) yield return null;
    }

    /// <summary>Lays the level's path. What a recipe got wrong comes back as a sentence.</summary>
    static string? FindFault()
    {
        if (Scenes.FindFirst<LevelMetaData>() is null) return "No LevelMetaData found?!?!";
        if (Scenes.FindFirst<StartSpot>() is null) return "It has no start spot.";
        if (Scenes.FindFirst<Goal>() is null) return "It has no goal.";
        if (LevelPath.Instance is not { } path) return "It has no path.";
        try { path.InitializePath(); }
        catch (Exception error) { return error.Message; }
        return !path.IsCurvedLevel && Vector3.Dot(path.LevelForward, path.StartForward) <= 0 ? "Its goal is not ahead of its start." : null;
    }

    /// <summary>
    /// A bike would fail in every frame of such a level, so none comes, and the player is back where he can choose another.
    /// Whoever makes levels stays, to restart it once its recipe is mended.
    /// </summary>
    static void CloseStart()
    {
        RankedManager.Instance?.CallOffRace();
        if (LevelController.Instance.DEBUG_TESTAUSTILA) Scenes.FindFirst<StartSpot>()?.SceneObject.SetActive(false);
        else InGameUIController.Instance?.OnMenuButtonClicked(toMain: false);
    }

    /// <summary>Whoever has asked for a level that isn't there goes on as if it came.</summary>
    IEnumerator<Wait?> GoBack()
    {
        yield return null;
        if (!IsLevelLoaded) InGameUIController.Instance?.OnMenuButtonClicked(toMain: false);
    }

    static bool AreAllCreated(List<ICreatable> builders)
    {
        foreach (var builder in builders)
            if (!builder.IsCreated) return false;
        return true;
    }
}
