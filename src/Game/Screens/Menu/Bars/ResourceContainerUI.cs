namespace Brackenride;

/// <summary>Counts one kind of money: it beats and changes colour while the amount runs up or down to what the player has now.</summary>
public sealed class ResourceContainerUI : Component
{
    const int Beats = 3;
    const float LargeBeat = 1.2f, SmallBeat = 0.8f;

    static readonly Vector4 _won = Vector4.One, _lost = new(1, 0, 0, 1);

    public Currency Currency;

    internal Sign sign = null!;

    /// <summary>Seconds.</summary>
    public float animDuration = 1;

    Routine? _counting;
    Tween? _beat, _tint;
    Vector4 _defaultColor;

    public int currentAmount { get; private set; }

    /// <param name="animDelay">Seconds until money that is on its way arrives.</param>
    public void SetAmount(int delta, int newTotal, bool animate, float animDelay)
    {
        currentAmount = newTotal;
        StopRoutine(_counting);
        if (animate && SceneObject.IsActive) _counting = StartRoutine(AnimateAmountChange(delta, animDelay));
        else SetAmountText(newTotal);
    }

    public void SetAmountText(int amount) => sign.Value = Helpers.FormatAmount(amount);

    /// <summary>The only answer to a press that the player can't pay for: he looks elsewhere, and has to notice.</summary>
    public void FlashNotEnough()
    {
        Pulse(LargeBeat);
        Tint(_lost);
    }

    public void CancelAnimation()
    {
        StopRoutine(_counting);
        SetAmountText(currentAmount);
    }

    protected override void OnCreate() => _defaultColor = sign.Label.Color;

    protected override void OnDisable()
    {
        _beat?.Cancel();
        _tint?.Cancel();
        Transform.LocalScale = Vector3.One;
        sign.Label.Color = _defaultColor;
    }

    IEnumerator<Wait?> AnimateAmountChange(int delta, float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        Pulse(delta >= 1 ? LargeBeat : SmallBeat);
        Tint(delta >= 1 ? _won : _lost);
        for (var time = Time.Delta; time < animDuration; time += Time.Delta)
        {
            SetAmountText((int)MathF.Round(float.Lerp(currentAmount - delta, currentAmount, time / animDuration)));
            yield return null;
        }
        SetAmountText(currentAmount);
    }

    void Pulse(float size)
    {
        _beat?.Cancel();
        _beat = Beat(1, size, scale => Transform.LocalScale = new Vector3(scale));
    }

    void Tint(Vector4 color)
    {
        _tint?.Cancel();
        _tint = Beat(0, 1, share => sign.Label.Color = Vector4.Lerp(_defaultColor, color, share));
    }

    /// <summary>There and back again.</summary>
    Tween Beat(float from, float to, Action<float> show) =>
        Tweens.Value(from, to, animDuration / Beats, show).Ease(static t => MathF.Sin(t * MathF.PI)).Repeat(Beats).For(this);
}
