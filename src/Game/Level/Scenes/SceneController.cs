namespace Brackenride;

/// <summary>
/// Loads, restarts and unloads levels: one at a time, on top of the base scenes. A level counts as ready when all its builders are done.
/// </summary>
public sealed class SceneController : Component
{
    /// <summary>Seconds. A builder that fails must not keep the player out of the level.</summary>
    const float LongestBuilderWait = 3;

    /// <summary>Seconds. The first start paints all surfaces; after that it's a matter of moments.</summary>
    const float LongestStageWait = 60;

    SceneOperation? _currentLevel;
    Routine? _loading;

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

    /// <summary>Call it before the run's mode is set: the unload in here resets the run.</summary>
    public void LoadLevel(int levelId)
    {
        if (isLoading) return;
        var number = levelId % LevelDataManager.SecondRoundLevelIndexOffset;
        // Friends may have newer levels.
        if (Levels.Find(number) is null)
        {
            Log.Error($"There is no level {number}.");
            return;
        }
        CurrentIndex = number;
        LoadScene(LevelScenes.NameOf(number));
        isLoading = true;
    }

    /// <summary>Builds the same level anew and starts again from the beginning.</summary>
    public void RestartGame()
    {
        if (_currentLevel is not { } level) return;
        LoadinStatus01 = 0;
        LevelController.Instance.ResetData();
        LoadScene(level.Name);
    }

    public void UnloadCurrentLevel()
    {
        if (_currentLevel is not { } level) return;
        Scenes.Undo(level);
        _currentLevel = null;
        LevelController.Instance.ResetData();
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null!);
        SceneObject.KeepAcrossLoads();
    }

    void LoadScene(string name)
    {
        IsReady = false;
        Curtain.IsDown = true;
        UnloadCurrentLevel();
        _currentLevel = Scenes.Load(name);
        StopRoutine(_loading);
        _loading = StartRoutine(FinishLoad(_currentLevel));
    }

    IEnumerator<Wait?> FinishLoad(SceneOperation load)
    {
        while (!load.IsDone)
        {
            LoadinStatus01 = load.Progress;
            yield return null;
        }
        isLoading = false;

        if (Scenes.FindFirst<LevelMetaData>() is { } metaData)
        {
            if (FaultInWay() is { } fault) CloseStart(fault);
            var builders = metaData.SceneObject.GetComponentsInChildren<ICreatable>();
            for (var waited = Time.Delta; !AreAllCreated(builders) && waited <= LongestBuilderWait; waited += Time.Delta) yield return null;
        }
        else if (_currentLevel == load)
        {
            Log.Error("No LevelMetaData found?!?!");
        }
        for (var stage = SetStage(); stage.MoveNext();) yield return null;
        IsReady = true;
        // The bike takes its place in the next frame, and is set up by itself.
        yield return null;
        for (var stage = SetStage(); stage.MoveNext();) yield return null;
        Curtain.IsDown = false;
    }

    /// <summary>Waits until what has just come in can be drawn.</summary>
    static IEnumerator<Wait?> SetStage()
    {
        Curtain.IsStageSet = false;
        for (var waited = 0f; !Curtain.IsStageSet && waited < LongestStageWait; waited += Time.RealDelta) yield return null;
    }

    /// <summary>Lays the level's path. What a recipe got wrong with it comes back as a sentence.</summary>
    static string? FaultInWay()
    {
        if (Scenes.FindFirst<StartSpot>() is null) return "It has no start spot.";
        if (Scenes.FindFirst<Goal>() is null) return "It has no goal.";
        if (LevelPath.Instance is not { } path) return "It has no path.";
        try { path.InitializePath(); }
        catch (Exception error) { return error.Message; }
        return !path.IsCurvedLevel && Vector3.Dot(path.LevelForward, path.StartForward) <= 0 ? "Its goal is not ahead of its start." : null;
    }

    /// <summary>A bike would fail in every frame of such a level, so none comes. The player can still leave it, or restart it once its recipe is mended.</summary>
    void CloseStart(string fault)
    {
        Log.Error($"Level {CurrentIndex} can't be ridden. {fault}");
        Scenes.FindFirst<StartSpot>()?.SceneObject.SetActive(false);
    }

    static bool AreAllCreated(List<ICreatable> builders)
    {
        foreach (var builder in builders)
            if (!builder.IsCreated) return false;
        return true;
    }
}
