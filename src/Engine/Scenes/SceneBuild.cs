namespace Brackenride.Engine;

/// <summary>
/// The making of a scene. It can go on beside the game, on a thread of its own, because nothing in the scene is alive until it is let in:
/// whatever its recipe makes has its own data only, and meets the rest of the game in <see cref="Component.OnCreate"/>.
/// </summary>
sealed class SceneBuild(string name, int buildIndex, Action recipe)
{
    [ThreadStatic]
    static SceneBuild? _current;

    readonly Scene _scene = new(name, buildIndex, awake: false);
    volatile bool _isUnwanted;
    volatile float _share;
    Task? _work;

    /// <summary>What the calling thread makes just now.</summary>
    public static SceneBuild? Current => _current;

    /// <summary>Where new objects go. Whoever makes some for a scene that nobody wants any more is stopped here.</summary>
    public Scene Scene => _isUnwanted ? throw new OperationCanceledException() : _scene;

    /// <summary>How much is done, 0 to 1, as far as the recipe tells.</summary>
    public float Share { get => _work is { IsCompleted: true } ? 1 : _share; set => _share = _isUnwanted ? throw new OperationCanceledException() : value; }

    public bool IsOver => _work!.IsCompleted;

    /// <summary>Why it could not be made, if it couldn't.</summary>
    public Exception? Failure { get; private set; }

    public SceneBuild Start(bool aside)
    {
        if (aside)
        {
            _work = Task.Factory.StartNew(Run, TaskCreationOptions.LongRunning);
            return this;
        }
        Run();
        _work = Task.CompletedTask;
        return this;
    }

    public void GiveUp() => _isUnwanted = true;

    /// <summary>False when it takes longer.</summary>
    public bool Wait(TimeSpan longest) => _work!.Wait(longest);

    /// <summary>Clears away what was made.</summary>
    public void Discard() => _scene.Unload();

    void Run()
    {
        _current = this;
        try { recipe(); }
        catch (OperationCanceledException) when (_isUnwanted) { }
        catch (Exception error)
        {
            Failure = error;
            Log.Exception(error, $"Scene '{name}' could not be built");
        }
        finally { _current = null; }
    }
}
