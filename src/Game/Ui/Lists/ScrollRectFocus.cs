namespace Brackenride;

/// <summary>Glides a scroll view to whatever should be in its middle.</summary>
public sealed class ScrollRectFocus : Component
{
    public ScrollView _scrollRectComponent = null!;
    public AnimationCurve scrollToGoalCurve = AnimationCurve.Smooth((0, 0), (1, 1));

    /// <summary>0 for lists that lie sideways, 1 for those that stand.</summary>
    public int ScrollAxis;

    float _duration = 0.25f;
    RectTransform? _target;
    float _from, _time;
    int _askedIn;

    public void SetScrollToGoalDuration(float seconds) => _duration = seconds;

    public void MoveToTargetRectTransform(RectTransform target)
    {
        (_target, _time, _askedIn) = (target, 0, Time.FrameCount);
        _scrollRectComponent.Stop();
    }

    public void ForceStopScrolling() => _target = null;

    protected override void OnUpdate()
    {
        // A list that has just opened is laid out at the end of this frame, and only then knows where anything is.
        if (_target.IfExists() is not { } target || _time >= _duration || Time.FrameCount == _askedIn) return;
        if (_time == 0) _from = _scrollRectComponent.GetCurrentScrollPosition(ScrollAxis);
        _time = Math.Min(_duration, _time + Time.Delta);
        _scrollRectComponent.ScrollToCenterUsingLerp(_from, scrollToGoalCurve.Evaluate(_time / _duration), target, ScrollAxis);
    }
}
