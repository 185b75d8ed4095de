namespace Brackenride.Engine;

/// <summary>A load or unload on its way. It can be waited for in a routine.</summary>
public sealed class SceneOperation
{
    readonly Scene? _leaving;
    readonly SceneOperation? _undone;

    internal SceneOperation(string name, SceneLoad mode) => (Name, Mode) = (name, mode);

    internal SceneOperation(Scene leaving) => (Name, _leaving) = (leaving.Name, leaving);

    internal SceneOperation(SceneOperation undone) => (Name, _undone) = (undone.Name, undone);

    public string Name { get; }

    /// <summary>Switched off, the scene is ready at 0.9 and waits there.</summary>
    public bool AllowActivation { get; set; } = true;

    public bool IsDone { get; private set; }

    public float Progress => IsDone ? 1 : 0.9f;

    /// <summary>The scene that was loaded, once it is.</summary>
    public Scene? Scene { get; internal set; }

    public event Action? Completed;

    internal SceneLoad Mode { get; }

    internal Scene? Leaving => _leaving ?? _undone?.Scene;

    internal void Finish()
    {
        IsDone = true;
        try { Completed?.Invoke(); }
        catch (Exception error) { Log.Exception(error, $"What follows scene '{Name}' failed"); }
    }
}
