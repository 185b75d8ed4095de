namespace Brackenride;

/// <summary>Introduces elements one after the other: each shows itself in the middle of the page and then goes to its place.</summary>
public sealed class AnimateBetweenParents : Component
{
    const float TitleFadeSeconds = 0.25f;
    const float SecondsBetween = 0.1f;

    /// <summary>By index: where an element is shown first, and where it belongs.</summary>
    public RectTransform[] animationStartParents = [], animationEndParents = [], transformsToMove = [];

    public CanvasGroup titleCg = null!;
    public AnimationParameters AnimationParams = new();

    readonly List<RectTransform> _shown = [];
    Routine? _routine;
    Tween? _fading;
    bool _isSkipped;

    public sealed record AnimationParameters
    {
        /// <summary>How far an element swells, as a share of its size, while it shows itself.</summary>
        public AnimationCurve appearEasingCurve { get; init; } = AnimationCurve.Smooth((0, -0.4f), (0.2f, 0.68f), (0.35f, 0.5f), (1, 0.5f));

        public AnimationCurve moveEasingCurve { get; init; } = AnimationCurve.EaseInOut(0, 0, 1, 1);

        /// <summary>Seconds; so is the next.</summary>
        public float startParentHoldTime { get; init; } = 1.1f;
        public float animateBetweenTime { get; init; } = 0.35f;
    }

    /// <summary>Introduces the elements that are switched on.</summary>
    public void RunAnimation()
    {
        _isSkipped = false;
        _shown.Clear();
        foreach (var element in transformsToMove)
        {
            if (element.SceneObject.IsSwitchedOn) _shown.Add(element);
            element.SceneObject.SetActive(false);
        }
        FadeTitle(1);
        _routine = CoroutineRunner.StopAndRun(_routine, Introduce());
    }

    /// <summary>The element that shows itself goes to its place; the others are there at once.</summary>
    public void SkipAnimation() => _isSkipped = true;

    protected override void OnDisable()
    {
        CoroutineRunner.Stop(_routine);
        Settle();
    }

    IEnumerator<Wait?> Introduce()
    {
        foreach (var element in _shown)
        {
            yield return Wait.RealSeconds(SecondsBetween);
            if (_isSkipped) break;

            var index = Array.IndexOf(transformsToMove, element);
            element.SetParent(animationStartParents[index], keepWorldPose: false);
            element.Fill();
            element.SceneObject.SetActive(true);
            for (var time = 0f; time < AnimationParams.startParentHoldTime && !_isSkipped; time += Time.Delta)
            {
                element.LocalScale = new Vector3(1 + AnimationParams.appearEasingCurve.Evaluate(time / AnimationParams.startParentHoldTime));
                yield return null;
            }

            element.SetParent(animationEndParents[index]);
            var (way, growth) = (element.AnchoredPosition, element.LocalScale.X - 1);
            for (var time = 0f; time < AnimationParams.animateBetweenTime; time += Time.Delta)
            {
                var left = 1 - AnimationParams.moveEasingCurve.Evaluate(time / AnimationParams.animateBetweenTime);
                (element.AnchoredPosition, element.LocalScale) = (way * left, new Vector3(1 + growth * left));
                yield return null;
            }
            (element.AnchoredPosition, element.LocalScale) = (Vector2.Zero, Vector3.One);
        }
        Settle();
    }

    void Settle()
    {
        FadeTitle(0);
        foreach (var element in _shown)
        {
            element.SetParent(animationEndParents[Array.IndexOf(transformsToMove, element)], keepWorldPose: false);
            element.Fill();
            element.LocalScale = Vector3.One;
            element.SceneObject.SetActive(true);
        }
        _shown.Clear();
    }

    void FadeTitle(float alpha)
    {
        _fading?.Cancel();
        _fading = Tweens.Value(titleCg.Alpha, alpha, TitleFadeSeconds, a => titleCg.Alpha = a).For(titleCg);
    }
}
