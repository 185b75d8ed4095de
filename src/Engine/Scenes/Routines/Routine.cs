namespace Brackenride.Engine;

/// <summary>Work that spreads over frames; the handle to stop it or to wait for it.</summary>
public sealed class Routine
{
    readonly IEnumerator<Wait?> _steps;
    Wait _wait;
    int _lastFrame;
    bool _isRunning;

    internal Routine(Component owner, IEnumerator<Wait?> steps) => (Owner, _steps) = (owner, steps);

    public bool IsOver { get; private set; }

    internal Component Owner { get; }

    public void Stop()
    {
        if (IsOver) return;
        IsOver = true;
        // One that stops itself cleans up when it has come to its next wait.
        if (!_isRunning) CleanUp();
    }

    internal void Resume(Wait.Turn turn)
    {
        if (IsOver || _wait.GoesOnIn != turn) return;
        if (turn == Wait.Turn.Frame && _lastFrame == Time.FrameCount) return;
        Advance();
    }

    /// <summary>Runs on to the next wait, unless the present one still holds.</summary>
    internal void Advance()
    {
        _isRunning = true;
        try
        {
            if (!_wait.IsOver) return;
            _lastFrame = Time.FrameCount;
            if (_steps.MoveNext()) _wait = _steps.Current ?? Wait.Frame;
            else IsOver = true;
        }
        catch (Exception error)
        {
            IsOver = true;
            Log.Exception(error, $"A routine of '{Owner.Name}' failed");
        }
        finally
        {
            _isRunning = false;
            if (IsOver) CleanUp();
        }
    }

    void CleanUp()
    {
        try { _steps.Dispose(); }
        catch (Exception error) { Log.Exception(error, $"A routine of '{Owner.Name}' could not clean up"); }
    }
}
