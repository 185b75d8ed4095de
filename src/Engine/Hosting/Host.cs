namespace Brackenride.Engine;

/// <summary>Carries one game from its start to its end. Only one can be there at a time.</summary>
public abstract class Host : IDisposable
{
    static readonly Listeners<bool> _foregroundChanged = new();
    static Host? _current;

    readonly int _thread = Environment.CurrentManagedThreadId;
    bool _isWindowWatched = true;

    protected Host(IInputSource? input = null)
    {
        if (_current is not null) throw new InvalidOperationException("Another game is still running in this process.");
        _current = this;
        InputSystem.Start(input);
        PhysicsWorld.Start();
        AudioSystem.Start();
    }

    /// <summary>Says whether the player is there: his window has lost the focus or was minimised, or he is back. Time for a pause page.</summary>
    public static event Action<bool> ForegroundChanged { add => _foregroundChanged.Add(value); remove => _foregroundChanged.Remove(value); }

    public bool IsInForeground { get; private set; } = true;

    /// <summary>Something that is no part of the game lies over all of it: for the game, the player has left.</summary>
    public bool IsCovered
    {
        get;
        set
        {
            field = value;
            FollowForeground();
        }
    }

    /// <summary>Whether there is a window to draw in.</summary>
    public abstract bool HasWindow { get; }

    public static Host? Current => _current;

    /// <summary>Whether the caller is on the one thread that may touch the game's objects.</summary>
    public static bool IsMainThread => _current?._thread == Environment.CurrentManagedThreadId;

    public bool ShouldQuit { get; private set; }

    /// <summary>Why the game had to end, for whoever has started it; null after a normal end.</summary>
    public string? Failure { get; private set; }

    /// <summary>Asks for a normal end after this frame.</summary>
    public void Quit() => ShouldQuit = true;

    /// <summary>The same for a game that can't go on.</summary>
    public void Fail(string why)
    {
        Failure = why;
        Quit();
    }

    /// <summary>
    /// Lets the game run by whole steps until then, without sounds and with no more pictures than it takes to show that it's alive.
    /// A later wish takes the place of an earlier one. Without a window the game always hurries.
    /// </summary>
    public virtual void HurryUntil(Func<bool> isThere) { }

    /// <summary>What a window does by itself; for those who play without one.</summary>
    public void SetForeground(bool isInForeground)
    {
        _isWindowWatched = isInForeground;
        FollowForeground();
    }

    void FollowForeground()
    {
        var isInForeground = _isWindowWatched && !IsCovered;
        if (IsInForeground == isInForeground) return;
        IsInForeground = isInForeground;
        _foregroundChanged.Raise(isInForeground);
    }

    public virtual void Dispose()
    {
        if (_current != this) return;
        // Whoever closes the game leaves it too.
        SetForeground(false);
        FrameLoop.Quit();
        Scenes.Reset();
        Routines.Reset();
        PhysicsWorld.Stop();
        AudioSystem.Stop();
        InputSystem.Stop();
        FrameLoop.Reset();
        Statics.Reset();
        Resources.Reset();
        TimeScale.Reset();
        Time.Reset();
        _foregroundChanged.Clear();
        _current = null;
        GC.SuppressFinalize(this);
    }
}
