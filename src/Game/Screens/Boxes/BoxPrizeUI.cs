namespace Brackenride;

/// <summary>What was in a box, as large as it deserves.</summary>
public sealed class BoxPrizeUI : Component
{
    static readonly AnimationCurve _appear = AnimationCurve.Smooth((0, 0), (0.22f, 1.12f), (0.34f, 0.97f), (0.45f, 1));
    static readonly AnimationCurve _pulse = AnimationCurve.Smooth((0, 1), (0.6f, 1.04f), (1.2f, 1));

    /// <summary>Seconds.</summary>
    const float RiseTime = 0.55f;

    public Image itemImage = null!;

    /// <summary>All of it.</summary>
    public Transform scaleParent = null!;

    /// <summary>Units from below which it comes up out of its box.</summary>
    public float Rise;

    Tween? _scaling;
    float? _height;

    public void Show(RewardData reward)
    {
        itemImage.Sprite = PrizePictures.Of(reward);
        SceneObject.SetActive(true);
        var place = this.Rect();
        var height = _height ??= place.AnchoredPosition.Y;
        if (Rise > 0) Tweens.Value(-Rise, 0, RiseTime, below => place.AnchoredPosition = place.AnchoredPosition with { Y = height + below })
            .Ease(EasingFunction.Ease.EaseOutBack).For(this);
        Scale(_appear, passes: 1).Then(SetAnimations);
    }

    /// <summary>It wants to be taken.</summary>
    public void SetAnimations() => Scale(_pulse, passes: -1);

    protected override void OnDisable() => _scaling?.Cancel();

    Tween Scale(AnimationCurve curve, int passes)
    {
        _scaling?.Cancel();
        var seconds = curve.Keys[^1].Time;
        return _scaling = Tweens.Value(0, seconds, seconds, time => scaleParent.LocalScale = new Vector3(curve.Evaluate(time))).Repeat(passes);
    }
}
