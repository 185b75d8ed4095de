namespace Brackenride;

/// <summary>Brings a part of a page in and out, and gives it life while it is there, by plain sequences of values.</summary>
public sealed class TweenStateAnimator : Component
{
    /// <summary>
    /// For each phase what happens in it.
    /// One that isn't a loop ends <see cref="TweenStatePhase.Appear"/> and <see cref="TweenStatePhase.Disappear"/> when it ends.
    /// </summary>
    public List<TweenStateSequence> ListOfAnimationSequences = [], ListOfHiddenAnimationSequences = [],
        ListOfAppearAnimationSequences = [], ListOfDisappeaAnimationSequences = [];

    /// <summary>Starts the present phase over in the next frame.</summary>
    public bool reset;

    /// <summary>Whether it begins by itself, as something that is there.</summary>
    public bool StartsAtStart;

    public TweenStatePhase CurrentState;

    public void ChangeAnimationStateTo(TweenStatePhase phase)
    {
        foreach (var sequence in GetCorrectListToAnimateFrom()) sequence.ResetAnimatorIndex();
        CurrentState = phase;
        Restart();
    }

    public void OnAnimatorStateFinished()
    {
        if (CurrentState == TweenStatePhase.Appear) ChangeAnimationStateTo(TweenStatePhase.Idle);
        else if (CurrentState == TweenStatePhase.Disappear) ChangeAnimationStateTo(TweenStatePhase.IdleHidden);
    }

    public List<TweenStateSequence> GetCorrectListToAnimateFrom()
    {
        switch (CurrentState)
        {
            case TweenStatePhase.Idle: return ListOfAnimationSequences;
            case TweenStatePhase.IdleHidden: return ListOfHiddenAnimationSequences;
            case TweenStatePhase.Appear: return ListOfAppearAnimationSequences;
            case TweenStatePhase.Disappear: return ListOfDisappeaAnimationSequences;
            default:
                Log.Error("UNSUPPORTED TYPE: " + CurrentState);
                return [];
        }
    }

    protected override void OnCreate()
    {
        foreach (var sequence in (ReadOnlySpan<TweenStateSequence>)[.. ListOfAnimationSequences, .. ListOfHiddenAnimationSequences,
            .. ListOfAppearAnimationSequences, .. ListOfDisappeaAnimationSequences])
            sequence.OwnAnimator = this;
    }

    protected override void OnStart()
    {
        if (!StartsAtStart) return;
        foreach (var sequence in ListOfAnimationSequences) sequence.OnStateCompleted();
    }

    protected override void OnUpdate()
    {
        foreach (var sequence in GetCorrectListToAnimateFrom()) sequence.AnimateOnUpdate();
        if (!reset) return;
        reset = false;
        Restart();
    }

    void Restart()
    {
        // The first that ends at once would change the phase, and the others have no part in the new one.
        var phase = CurrentState;
        foreach (var sequence in GetCorrectListToAnimateFrom())
            if (CurrentState == phase) sequence.ResetAnimator();
    }
}
