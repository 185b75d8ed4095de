/*
 * Drives an iterator from one yielded wait to the next: Advance runs it to its next yield and
 * stores the wait there, and Resume calls Advance once that wait is over. The iterator's end, an
 * exception or Stop sets IsOver, after which neither does anything.
 */
namespace Brackenride.Engine;

/// <summary>Work that spreads over frames; the handle to stop it or to wait for it.</summary>
public sealed class Routine
{
    readonly IEnumerator<Wait?> _steps;
    Wait _wait;
    int _lastFrame;

    internal Routine(Component owner, IEnumerator<Wait?> steps) => (Owner, _steps) = (owner, steps);

    public bool IsOver { get; private set; }

    internal Component Owner { get; }

    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        _steps.Dispose();
    }

    internal void Advance()
    {
        if (IsOver) return;
        _lastFrame = Time.FrameCount;
        try
        {
            if (_steps.MoveNext()) _wait = _steps.Current ?? Wait.Frame;
            else IsOver = true;
        }
        catch (Exception error)
        {
            IsOver = true;
            Log.Exception(error, $"A routine of '{Owner.Name}' failed");
        }
    }

    internal void Resume(bool atEndOfFrame)
    {
        if (IsOver || _wait.What == Wait.Kind.EndOfFrame != atEndOfFrame) return;
        // Wait.Frame counts as over at once, so without this a second call in the same frame would
        // run the routine again.
        if (!atEndOfFrame && _lastFrame == Time.FrameCount) return;
        if (_wait.IsOver) Advance();
    }
}
