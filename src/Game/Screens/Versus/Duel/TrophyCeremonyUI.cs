namespace Brackenride;

/// <summary>The trophies that a race has brought or cost.</summary>
public sealed class TrophyCeremonyUI : Component
{
    /// <summary>The cup beats as it fills, and the new total jumps once.</summary>
    const float CupBeat = 0.08f, TotalJump = 0.25f, BeatTime = 0.3f;

    /// <summary>With its sign.</summary>
    public Text trophyAmount = null!;

    /// <summary>What the player has now.</summary>
    public Text Total = null!;

    /// <summary>Bursts when all are counted.</summary>
    public SceneObject finalFlashParticleParent = null!;

    public Transform Cup = null!;

    /// <summary>Lies behind the cup, for a gain only.</summary>
    public SceneObject Light = null!;

    public Vector4 positiveColor = Palette.Gold, negativeColor = Palette.Coral, flashColor = Vector4.One;

    /// <summary>Seconds.</summary>
    public float duration = 2;

    Tween? _counting;

    public void AnimateTrophyChange(int delta)
    {
        _counting?.Cancel();
        finalFlashParticleParent.SetActive(false);
        Light.SetActive(delta > 0);
        trophyAmount.Color = delta < 0 ? negativeColor : positiveColor;
        var total = LocalDataManager.Instance.Trophies;
        Show(delta, total, 0);
        SceneObject.SetActive(true);
        _counting = Tweens.Value(0, 1, duration, share => Show(delta, total, share))
            .Ease(static t => EasingFunction.EaseOutQuad(0, 1, t)).InRealTime().Then(() => Finish(delta)).For(this);
    }

    public void Hide()
    {
        _counting?.Cancel();
        SceneObject.SetActive(false);
    }

    void Show(int delta, int total, float share)
    {
        var counted = (int)MathF.Round(delta * share);
        trophyAmount.Value = (delta < 0 ? "-" : "+") + Math.Abs(counted);
        Total.Value = Helpers.FormatAmount(total - delta + counted);
        // Nobody celebrates a loss.
        var beat = delta > 0 && share < 1 ? MathF.Abs(MathF.Sin(share * duration / BeatTime * MathF.PI)) : 0;
        Cup.LocalScale = new Vector3(1 + CupBeat * beat);
    }

    void Finish(int delta)
    {
        if (delta < 0) return;
        finalFlashParticleParent.SetActive(true);
        SoundController.Instance?.PlayRecieveRewardSound();
        var sign = Total.Transform.Parent!;
        Tweens.Value(0, 1, BeatTime, way => sign.LocalScale = new Vector3(1 + TotalJump * MathF.Sin(way * MathF.PI))).InRealTime().For(this);
    }
}
