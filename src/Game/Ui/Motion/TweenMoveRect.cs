namespace Brackenride;

/// <summary>An arrow that points at something: it comes and goes softly, and nods while it is there.</summary>
public sealed class TweenMoveRect : Component
{
    const float FadeTime = 0.3f;

    /// <summary>How it nods: the share of the way over time, there and back again.</summary>
    public AnimationCurve animationCurve = null!;

    public CanvasGroup canvasGroup = null!;

    /// <summary>The way, in shares of the parent's size.</summary>
    public Vector2 anchorDifferenceFromStar;

    Vector2 _anchorMin, _anchorMax;
    Tween? _nod, _fade;

    public void EnableArrow()
    {
        SceneObject.SetActive(true);
        Fade(0, 1);
    }

    public void DisableArrow() => Fade(1, 0).Then(() => SceneObject.SetActive(false));

    public void StartAnimating()
    {
        _nod?.Cancel();
        var seconds = animationCurve.Keys[^1].Time;
        _nod = Tweens.Value(0, seconds, seconds, t => Put(anchorDifferenceFromStar * animationCurve.Evaluate(t))).BackAndForth().Repeat(-1).For(this);
    }

    public void StopAnimation()
    {
        _nod?.Cancel();
        Put(Vector2.Zero);
    }

    protected override void OnCreate() => (_anchorMin, _anchorMax) = (this.Rect().AnchorMin, this.Rect().AnchorMax);

    protected override void OnEnable() => StartAnimating();

    protected override void OnDisable()
    {
        StopAnimation();
        _fade?.Cancel();
    }

    Tween Fade(float from, float to)
    {
        _fade?.Cancel();
        canvasGroup.Alpha = from;
        return _fade = Tweens.Value(from, to, FadeTime, alpha => canvasGroup.Alpha = alpha).For(this);
    }

    void Put(Vector2 way) => (this.Rect().AnchorMin, this.Rect().AnchorMax) = (_anchorMin + way, _anchorMax + way);
}
