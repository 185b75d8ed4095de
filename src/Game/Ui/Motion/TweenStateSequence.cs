namespace Brackenride;

/// <summary>Changes one thing about one part, step by step, once or for ever.</summary>
public sealed class TweenStateSequence
{
    readonly Tween?[] _ways = new Tween?[3];
    Vector3 _value;
    int _step = -1;

    public string Name = "type";
    public TweenAnimationType OwnType;
    public bool IsLooping;

    public Transform? ObjectToAnimate;
    public CanvasGroup? CanvasGroupToAnimate;
    public List<TweenStateStep> AnimationStates = [];
    public TweenStateAnimator? OwnAnimator;

    public bool isRunning { get; private set; }

    /// <summary>In the present step x, y and z each move by themselves.</summary>
    public bool IsStateSeperateAxises => _step >= 0 && _step < AnimationStates.Count && AnimationStates[_step].SeperateAxises;

    /// <summary>Begins with the first step, wherever it was.</summary>
    public void ResetAnimator()
    {
        ResetAnimatorIndex();
        OnStateCompleted();
    }

    /// <summary>Stops it where it is.</summary>
    public void ResetAnimatorIndex()
    {
        foreach (var way in _ways) way?.Cancel();
        (_step, isRunning) = (-1, false);
    }

    /// <summary>Goes on to the next step.</summary>
    public void OnStateCompleted()
    {
        isRunning = true;
        _step++;
        if (_step >= AnimationStates.Count)
        {
            if (!IsLooping)
            {
                OwnAnimator?.OnAnimatorStateFinished();
                // The animator may have started it anew.
                if (_step >= AnimationStates.Count) isRunning = false;
                return;
            }
            _step = 0;
        }
        if (AnimationStates.Count > 0) Start(AnimationStates[_step]);
    }

    public void AnimateOnUpdate()
    {
        if (!isRunning) return;
        var value = IsStateSeperateAxises || OwnType == TweenAnimationType.CanvasAlpha ? _value : new Vector3(_value.X);
        switch (OwnType)
        {
            case TweenAnimationType.Scale:
                ObjectToAnimate!.LocalScale = value;
                break;
            case TweenAnimationType.Position:
                ObjectToAnimate!.LocalPosition = value;
                break;
            case TweenAnimationType.Rotation:
                ObjectToAnimate!.LocalEulerAngles = value;
                break;
            case TweenAnimationType.CanvasAlpha:
                CanvasGroupToAnimate!.Alpha = value.X;
                break;
        }
    }

    /// <summary>The step that ends a phase would else stop just short of its end.</summary>
    void Arrive()
    {
        AnimateOnUpdate();
        OnStateCompleted();
    }

    void Start(TweenStateStep step)
    {
        _value = step.SeperateAxises ? step.StartVector : new Vector3(step.SingleValueStart);
        if (step.SeperateAxises)
        {
            _ways[1] = Way(step.StartVector.Y, step.EndVector.Y, step.CurveY, v => _value.Y = v);
            _ways[2] = Way(step.StartVector.Z, step.EndVector.Z, step.CurveZ, v => _value.Z = v);
        }
        // The last to be started, so that all have arrived when the next step begins.
        var (from, to) = step.SeperateAxises ? (step.StartVector.X, step.EndVector.X) : (step.SingleValueStart, step.SingleValueEnd);
        _ways[0] = Way(from, to, step.CurveX, v => _value.X = v).Then(Arrive);

        Tween Way(float start, float end, AnimationCurve? curve, Action<float> set)
        {
            var way = Tweens.Value(start, end, step.AnimationTime, set);
            if (OwnAnimator is { } animator) way.For(animator);
            return curve is null ? way : way.Ease(curve);
        }
    }
}
