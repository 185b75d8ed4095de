namespace Brackenride.Engine;

/// <summary>A number on its way from one value to another. It takes its first step in the frame after it was started.</summary>
public sealed class Tween
{
    /// <summary>Seconds: frames that add up to the time but for rounding must not cost one more.</summary>
    const float Tolerance = 1e-4f;

    static int _lastId;

    readonly float _from, _to, _seconds;
    readonly Action<float>? _onUpdate;
    Func<float, float>? _ease;
    Action? _onEnd;
    EngineObject? _owner;
    float _time;
    int _passes = 1;
    bool _isInRealTime, _turnsBack, _isOnWayBack;

    internal Tween(float from, float to, float seconds, Action<float>? onUpdate) =>
        (_from, _to, _seconds, _onUpdate) = (from, to, Math.Max(0, seconds), onUpdate);

    /// <summary>For those who keep a number rather than the tween itself.</summary>
    public int Id { get; } = ++_lastId;

    public bool IsOver { get; private set; }

    /// <summary>Shapes the way: from a progress of 0 to 1 to the part of the way that is done.</summary>
    public Tween Ease(Func<float, float> ease)
    {
        _ease = ease;
        return this;
    }

    /// <summary>The curve is read from 0 to 1 whatever the tween's time.</summary>
    public Tween Ease(AnimationCurve curve) => Ease(curve.Evaluate);

    /// <summary>How often it runs in all; below zero it never ends.</summary>
    public Tween Repeat(int passes)
    {
        _passes = passes == 0 ? 1 : passes;
        return this;
    }

    /// <summary>Every second run leads back.</summary>
    public Tween BackAndForth()
    {
        _turnsBack = true;
        return this;
    }

    public Tween After(float seconds)
    {
        _time = -seconds;
        return this;
    }

    /// <summary>Runs on while the game is paused.</summary>
    public Tween InRealTime()
    {
        _isInRealTime = true;
        return this;
    }

    /// <summary>Runs once when it has come to its end.</summary>
    public Tween Then(Action onEnd)
    {
        _onEnd = onEnd;
        return this;
    }

    /// <summary>Ends it quietly together with what it moves.</summary>
    public Tween For(EngineObject owner)
    {
        _owner = owner;
        return this;
    }

    /// <summary>Ends it where it is, if wanted with what was to happen at its end.</summary>
    public void Cancel(bool withEnding = false)
    {
        if (IsOver) return;
        IsOver = true;
        if (withEnding) _onEnd?.Invoke();
    }

    internal bool IsFor(EngineObject owner) => _owner == owner;

    internal void Advance()
    {
        if (_owner is { IsDestroyed: true }) IsOver = true;
        if (IsOver) return;
        _time += _isInRealTime ? Time.RealDelta : Time.Delta;
        if (_time < 0) return;

        var isAtEnd = _time >= _seconds - Tolerance;
        var progress = isAtEnd ? 1 : _time / _seconds;
        if (_isOnWayBack) progress = 1 - progress;
        _onUpdate?.Invoke(_from + (_to - _from) * (_ease?.Invoke(progress) ?? progress));
        if (isAtEnd && !IsOver) EndPass();
    }

    void EndPass()
    {
        if (_passes == 1)
        {
            IsOver = true;
            _onEnd?.Invoke();
            return;
        }
        if (_passes > 0) _passes--;
        _time = Math.Max(0, _time - _seconds);
        _isOnWayBack = _turnsBack && !_isOnWayBack;
    }
}
