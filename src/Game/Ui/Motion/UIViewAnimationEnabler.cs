/*
 * Plays the entrance of a page's parts whenever the component is enabled, and that of a second set
 * on request. OnEnable calls Trigger, which either fires the Animators at once or starts routines
 * that bring parts in by turns; the two HideAndAppear methods choose likewise for the other
 * arrays. Each routine first hides its parts, then releases them in array order. OnDisable ends
 * whatever is still waiting.
 */
namespace Brackenride;

/// <summary>Lets the parts of a page come in when it opens, all at once or one after the other.</summary>
public sealed class UIViewAnimationEnabler : Component
{
    const string Appear = "Appear", Hide = "Hide";

    /// <summary>Come in with the page.</summary>
    public Animator[] NormalAnimators = [];
    public TweenStateAnimator[] TweenStateAnimators = [];

    /// <summary>Come in whenever somebody asks for it.</summary>
    public Animator[] OtherAnimators = [];
    public TweenStateAnimator[] OtherTweenStateAnimators = [];

    /// <summary>Real seconds between one part and the next; without any they come together.</summary>
    public float AnimationNormalAppearDelay = -1, AnimationOtherAppearDelay = -1;

    Routine? _normal, _other, _otherTweens;

    public void Trigger()
    {
        if (AnimationNormalAppearDelay <= 0)
        {
            FireAll(NormalAnimators, Appear);
            return;
        }
        // An earlier run would go on setting triggers on the same Animators beside the new one.
        StopRoutine(_normal);
        _normal = StartRoutine(AppearInTurn(NormalAnimators, AnimationNormalAppearDelay));
        StartRoutine(AppearInTurn(TweenStateAnimators, AnimationNormalAppearDelay));
    }

    public void HideAndAppearAnimators()
    {
        StopRoutine(_other);
        if (AnimationOtherAppearDelay > 0) _other = StartRoutine(AppearLater(OtherAnimators, AnimationOtherAppearDelay));
        else
            foreach (var part in OtherAnimators) part.IfExists()?.Play(Appear);
        HideAndAppearTweenStateAnimators();
    }

    /// <summary>
    /// Has its own routine field, so asking for these parts alone doesn't cut short the Animators'
    /// run.
    /// </summary>
    public void HideAndAppearTweenStateAnimators()
    {
        StopRoutine(_otherTweens);
        if (AnimationOtherAppearDelay > 0) _otherTweens = StartRoutine(AppearInTurn(OtherTweenStateAnimators, AnimationOtherAppearDelay));
        else
            foreach (var part in OtherTweenStateAnimators) part.IfExists()?.ChangeAnimationStateTo(TweenStatePhase.Appear);
    }

    protected override void OnEnable() => Trigger();

    protected override void OnDisable()
    {
        // The routines end before Hide is sent, so none that was waiting sets Appear after it.
        StopAllRoutines();
        FireAll(NormalAnimators, Hide);
    }

    static void FireAll(Animator[] parts, string trigger)
    {
        // Who is switched off hears no trigger.
        foreach (var part in parts) part.IfExists()?.SetTrigger(trigger);
    }

    /// <summary>Nobody waits for parts that aren't there.</summary>
    static IEnumerator<Wait?> AppearInTurn(Animator[] parts, float delay)
    {
        FireAll(parts, Hide);
        foreach (var part in parts)
        {
            // The wait follows a part that was shown, so one that is switched off costs no time:
            // with a delay of 0.2 and the second of three off, the third comes at 0.2 seconds.
            if (part.IfExists() is not { IsActiveAndEnabled: true } shown) continue;
            shown.SetTrigger(Appear);
            yield return Wait.RealSeconds(delay);
        }
    }

    /// <summary>
    /// Waits before each part, whether it exists or not: with a delay of 0.2 the first comes at
    /// 0.2, and a missing second still leaves the third at 0.6 seconds.
    /// </summary>
    static IEnumerator<Wait?> AppearLater(Animator[] parts, float delay)
    {
        FireAll(parts, Hide);
        foreach (var part in parts)
        {
            yield return Wait.RealSeconds(delay);
            part.IfExists()?.SetTrigger(Appear);
        }
    }

    static IEnumerator<Wait?> AppearInTurn(TweenStateAnimator[] parts, float delay)
    {
        // Changing the phase also cancels the tweens of the old one, so a half-done entrance
        // doesn't run on.
        foreach (var part in parts) part.IfExists()?.ChangeAnimationStateTo(TweenStatePhase.IdleHidden);
        foreach (var part in parts)
        {
            yield return Wait.RealSeconds(delay);
            // Asked only after the wait, so a part switched off meanwhile is passed over.
            if (part.IfExists() is { IsActiveAndEnabled: true } shown) shown.ChangeAnimationStateTo(TweenStatePhase.Appear);
        }
    }
}
