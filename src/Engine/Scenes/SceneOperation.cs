namespace Brackenride.Engine;

/// <summary>A load or unload on its way. It can be waited for in a routine.</summary>
public sealed class SceneOperation
{
    /// <summary>A recipe that never ends must not keep the game from ending.</summary>
    static readonly TimeSpan _longestWait = TimeSpan.FromSeconds(2);

    readonly Scene? _leaving;
    readonly SceneOperation? _undone;
    SceneBuild? _build;
    bool _isUnwanted;

    internal SceneOperation(string name, SceneLoad mode) => (Name, Mode) = (name, mode);

    internal SceneOperation(Scene leaving) => (Name, _leaving) = (leaving.Name, leaving);

    internal SceneOperation(SceneOperation undone)
    {
        (Name, _undone) = (undone.Name, undone);
        undone.GiveUp();
    }

    public string Name { get; }

    /// <summary>Switched off, the scene is made and then waits, asleep, at a progress of 0.9.</summary>
    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; private set; }

    /// <summary>The scene could not be made, and nothing has come in.</summary>
    public bool HasFailed => Failure is not null;

    /// <summary>Why it could not be made, if it couldn't.</summary>
    public Exception? Failure => _build?.Failure;

    /// <summary>Up to 0.9 while the scene is made, and 1 when it is in.</summary>
    public float Progress => IsDone ? 1 : 0.9f * (_build?.Share ?? 0);

    /// <summary>The scene that was loaded, once it is.</summary>
    public Scene? Scene { get; private set; }

    public event Action? Completed;

    internal SceneLoad Mode { get; }

    internal bool IsUnload => _leaving is not null || _undone is not null;

    /// <summary>Goes on as far as it can at this moment; true when there is nothing left to do.</summary>
    internal bool Advance()
    {
        if (IsUnload) Scenes.Remove(_leaving ?? _undone!.Scene);
        else if (_isUnwanted && _build is null) return true;
        else
        {
            _build ??= Scenes.StartBuild(Name);
            if (!_build.IsOver || (!AllowActivation && !_isUnwanted)) return false;
            if (_isUnwanted || HasFailed) _build.Discard();
            else Scenes.LetIn(Scene = _build.Scene, Mode);
        }
        return true;
    }

    internal void Finish()
    {
        IsDone = true;
        try { Completed?.Invoke(); }
        catch (Exception error) { Log.Exception(error, $"What follows scene '{Name}' failed"); }
    }

    /// <summary>A load that has yet to bring its scene in won't.</summary>
    internal void GiveUp()
    {
        if (IsDone) return;
        _isUnwanted = true;
        _build?.GiveUp();
    }

    /// <summary>For the end of the game, which doesn't wait for its turn.</summary>
    internal void Abandon()
    {
        GiveUp();
        if (IsDone || _build is null) return;
        if (_build.Wait(_longestWait)) _build.Discard();
        else Log.Error($"Scene '{Name}' was still being made when the game ended.");
    }
}
