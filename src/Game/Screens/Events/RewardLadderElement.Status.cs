using Status = Brackenride.RewardStepData.ElementStatus;

namespace Brackenride;

// What the player sees of a step, and how he takes its prize.
public sealed partial class RewardLadderElement
{
    const float LockTime = 0.25f, FadeTime = 0.2f;

    static readonly Vector4 _takenTint = new(0.42f, 0.48f, 0.62f, 1), _openKnot = Colors.Rgba(0x3A4C78), _openRim = Colors.Rgba(0x8193BC);

    /// <summary>How the flag of a checkpoint leaps up when it is reached, over the seconds.</summary>
    static readonly AnimationCurve _checkpointActivateCurve = AnimationCurve.Smooth((0, 0), (0.22f, 1.9f), (0.38f, 0.85f), (0.5f, 1));

    RewardStepData? _elementData;
    Tween? _unlocking;

    /// <summary>Its prize can be taken.</summary>
    internal bool IsReady { get; private set; }

    public override void SetContent(int index, object? data)
    {
        base.SetContent(index, data);
        if (data is not RewardStepData step) return;
        _elementData = step;
        UpdateElement();
    }

    /// <summary>Shows what has become of the step.</summary>
    public void UpdateElement()
    {
        if (_elementData is { } step) Show(step.GetRewardStatus(Index), step.GetFrameStatus(Index));
    }

    /// <summary>Until the line of wins arrives, it looks as it did before the last race.</summary>
    internal void HoldBack() => Show(Status.Locked, RewardStepData.FrameStatus.Half);

    /// <summary>Takes the prize, if it waits. What is drawn may be older than the last click.</summary>
    public override void OnClick()
    {
        if (_elementData?.GetRewardStatus(Index) == Status.Unclaimed) _elementData.OnRewardClaimed(Index);
    }

    /// <summary>The player has just come here: if it is a checkpoint, it opens before his eyes.</summary>
    public void UpdateCpAnimations()
    {
        if (_elementData?.EnableCheckpointMarker(Index) != true) return;
        SetIsCpActive(false);
        _unlocking?.Cancel();
        var sign = cpImage.Transform;
        var seconds = _checkpointActivateCurve.Keys[^1].Time;
        _unlocking = Tweens.Value(1, 0, LockTime, size => sign.LocalScale = new Vector3(size)).After(_elementData.UseCgForCheckpoint() ? FadeTime : 0).Then(() =>
        {
            SetIsCpActive(true);
            _unlocking = Tweens.Value(0, seconds, seconds, time => sign.LocalScale = new Vector3(_checkpointActivateCurve.Evaluate(time))).For(this);
            SoundController.Instance?.PlayCheckpointSound();
        }).For(this);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        // The card is what is chosen, not the step around it.
        ElementButton.IsReachedByKeys = false;
        claimButton.AddListener(OnClick);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        _unlocking?.Cancel();
        cpImage.Transform.LocalScale = Vector3.One;
    }

    void Show(Status status, RewardStepData.FrameStatus frame)
    {
        SetElementImage(_elementData!.Rewards[0], status);
        lockedParent.SetActive(status == Status.Locked);
        claimableParent.SetActive(status == Status.Unclaimed);
        claimedParent.SetActive(status == Status.Claimed);
        bgImage.Style = status == Status.Unclaimed ? LadderSteps.Ready : LadderSteps.Closed;
        IsReady = status == Status.Unclaimed;
        SetElementFrame(frame);
        UpdateCP();
    }

    void SetElementImage(RewardData reward, Status status)
    {
        if (reward.storeItemType == RewardData.Type.Character) _elementData!.SetRewardTexture(itemImage);
        else itemImage.Sprite = PrizePictures.Of(reward);
        itemImage.Color = status == Status.Claimed ? _takenTint : Vector4.One;
        Amount.Value = status == Status.Unclaimed ? "" : reward.storeItemType switch
        {
            RewardData.Type.Currency => Helpers.FormatAmount(reward.amount),
            RewardData.Type.Box => reward.boxRarity.ToString(),
            _ => reward.GetRewardName(),
        };
        Amount.Color = status == Status.Claimed ? Skin.Faint : Palette.Cream;
    }

    /// <summary>Knots are coral as far as the player has come; that of the next win has a coral rim.</summary>
    void SetElementFrame(RewardStepData.FrameStatus frame)
    {
        var ground = frame == RewardStepData.FrameStatus.Filled ? Palette.Coral : _openKnot;
        var rim = frame switch { RewardStepData.FrameStatus.Filled => Palette.Cream, RewardStepData.FrameStatus.Half => Palette.Coral, _ => _openRim };
        Knot.Style = Knot.Style with { Top = ground, Bottom = ground, BorderColor = rim };
    }

    void UpdateCP()
    {
        var isCheckpoint = _elementData!.EnableCheckpointMarker(Index);
        cpImage.SceneObject.SetActive(isCheckpoint);
        Wins.Value = isCheckpoint ? "" : Helpers.FormatTimeValue(Index + 1);
        SetIsCpActive(_elementData.GetIsCheckpointActive(Index));
    }

    void SetIsCpActive(bool active) => cpImage.Color = active ? Palette.Cream : Palette.Cream with { W = 0.6f };
}
