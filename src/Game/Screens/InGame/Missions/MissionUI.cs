/*
 * Shows one mission as text, bar, icon and colour. SetMission must come first, as it clears what
 * the last level left; then counts arrive through one of the two UpdateMission methods, whole
 * numbers for flips and fractions for metres. Reaching the target latches _isCompleted, after
 * which further counts are ignored. SetGameFailed and SetFinalState change only how the outcome is
 * coloured and marked, not whether the mission is done.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>One mission of a second round: what to do, how much of it is done, and in the end whether that was enough.</summary>
public sealed class MissionUI : Component
{
    public Text MissionNameText = null!, MissionStatusText = null!;
    public Image MissionIconImage = null!;
    public Slider FillImage = null!;
    public SceneObject WinMark = null!, FailMark = null!;
    public Vector4 WinColor = Palette.Gold, FailColor = Skin.Red, NeutralColor = Palette.Cream;

    /// <summary>All that takes the colour of how it went.</summary>
    public Graphic[] ChangeColorImages = [];

    public float AnimateFillTime = 0.6f;
    public EasingFunction.Ease AnimateFillEasing = EasingFunction.Ease.EaseInOutQuad;

    /// <summary>
    /// Reused for the metres, so that a text written in every frame needs no new string.
    /// </summary>
    readonly char[] _status = new char[24];
    bool _isCompleted, _isGameFailed;

    /// <summary>The last count that was shown; -1 before the first.</summary>
    int _prevValue;

    Tween? _filling;

    public void SetMission(Sprite icon, string name)
    {
        _filling?.Cancel();
        (MissionIconImage.Sprite, MissionNameText.Value) = (icon, name);
        // The widget is used again for other missions and levels, so both flags must fall here, or
        // UpdateMission would ignore the new counts.
        _isCompleted = _isGameFailed = false;
        _prevValue = -1;
        WinMark.SetActive(false);
        FailMark.SetActive(false);
        MissionIconImage.SceneObject.SetActive(true);
        SetFill(0);
        SetColor(NeutralColor);
    }

    /// <summary>
    /// Shows a count without checking whether it completes the mission; UpdateMission does that.
    /// maxValue is a divisor and must not be 0, which the controller ensures by listing only flips
    /// that are wanted.
    /// </summary>
    public void SetUpIntMission(int value, int maxValue)
    {
        AnimateFill((float)_prevValue / maxValue, (float)value / maxValue);
        _prevValue = value;
        MissionStatusText.Value = string.Create(CultureInfo.InvariantCulture, $"{value}/{maxValue}");
        MissionStatusText.GetComponent<Animator>()?.Play("Pop");
    }

    /// <summary>Flips so far.</summary>
    public void UpdateMission(int value, int maxValue)
    {
        // An unchanged count would otherwise restart the bar and pop the text again.
        if (value == _prevValue || _isCompleted) return;
        SetUpIntMission(value, maxValue);
        if (value >= maxValue) SetCompleted();
    }

    /// <summary>Metres so far. It comes in every frame.</summary>
    public void UpdateMission(float value, float maxValue)
    {
        if (_isCompleted) return;
        var isDone = value >= maxValue;
        // A whole target is written without decimals: 12.34 of 50 gives "12.3/50", and 50.2 gives
        // "50/50". A target of 12.5 keeps one decimal, and 13 metres read "12.5/12.5".
        var isWhole = maxValue == MathF.Truncate(maxValue);
        int length;
        if (isWhole && isDone) _status.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"{maxValue:F0}/{maxValue:F0}", out length);
        else if (isWhole) _status.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"{value:F1}/{maxValue:F0}", out length);
        else _status.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"{Math.Min(value, maxValue):F1}/{maxValue:F1}", out length);
        MissionStatusText.Set(_status.AsSpan(0, length));
        SetFill(value / maxValue);
        if (isDone) SetCompleted();
    }

    public void SetCompleted()
    {
        _isCompleted = true;
        // A mission met after the time ran out still gets its tick, but not the winning colour.
        SetColor(_isGameFailed ? NeutralColor : WinColor);
        MissionIconImage.SceneObject.SetActive(false);
        WinMark.SetActive(true);
    }

    /// <summary>The time is up: whatever is done now wins nothing.</summary>
    public void SetGameFailed()
    {
        _isGameFailed = true;
        SetColor(NeutralColor);
    }

    /// <summary>The run is over.</summary>
    public void SetFinalState()
    {
        _isGameFailed = LevelController.Instance.GameResult == GameResult.Defeat;
        if (!_isCompleted) FailMark.SetActive(true);
        // Three outcomes: not done is red, done in a lost run is neutral, done otherwise is gold.
        SetColor(!_isCompleted ? FailColor : _isGameFailed ? NeutralColor : WinColor);
    }

    public void SetFill(float fill01) => FillImage.SetSilently(fill01);

    void SetColor(Vector4 color)
    {
        foreach (var part in ChangeColorImages) part.Color = color;
    }

    void AnimateFill(float from, float to)
    {
        // Two tweens at once would both write to the same bar.
        _filling?.Cancel();
        _filling = Tweens.Value(from, to, AnimateFillTime, SetFill).Ease(t => EasingFunction.Ease01(AnimateFillEasing, t)).For(this);
    }
}
