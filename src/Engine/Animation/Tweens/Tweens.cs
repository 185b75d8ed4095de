namespace Brackenride.Engine;

/// <summary>Starts tweens and moves them on, first thing in each frame.</summary>
public static class Tweens
{
    static readonly List<Tween> _running = [];
    static bool _isInFrameLoop;

    public static Tween Value(float from, float to, float seconds, Action<float> onUpdate) => Start(new Tween(from, to, seconds, onUpdate));

    /// <summary>Calls once after a while.</summary>
    public static Tween Delay(float seconds, Action call) => Start(new Tween(0, 1, seconds, null).Then(call));

    /// <summary>Ends a tween where it is, if wanted with what was to happen at its end. No number at all stands for no tween.</summary>
    public static void Cancel(int? id, bool withEnding = false)
    {
        if (_running.Find(tween => tween.Id == id) is { } found) found.Cancel(withEnding);
    }

    /// <summary>Ends all that move one thing, where it is.</summary>
    public static void CancelAllFor(EngineObject owner)
    {
        foreach (var tween in _running)
            if (tween.IsFor(owner)) tween.Cancel();
    }

    /// <summary>Ends every one where it is, and every delay: nothing that was still to happen does.</summary>
    public static void CancelAll() => _running.ForEach(static t => t.Cancel());

    public static bool IsRunning(int? id) => _running.Exists(tween => tween.Id == id && !tween.IsOver);

    static Tween Start(Tween tween)
    {
        JoinFrameLoop();
        _running.Add(tween);
        return tween;
    }

    static void JoinFrameLoop()
    {
        if (_isInFrameLoop) return;
        _isInFrameLoop = true;
        FrameLoop.Add(FramePhase.Timers, Advance);
        Statics.ResetWithHost(static () =>
        {
            _running.Clear();
            _isInFrameLoop = false;
        });
    }

    static void Advance()
    {
        // Those that are started meanwhile wait for the next frame.
        var count = _running.Count;
        for (var i = 0; i < count; i++)
        {
            try { _running[i].Advance(); }
            catch (Exception error)
            {
                _running[i].Cancel();
                Log.Exception(error, "A tween failed");
            }
        }
        _running.RemoveAll(static t => t.IsOver);
    }
}
