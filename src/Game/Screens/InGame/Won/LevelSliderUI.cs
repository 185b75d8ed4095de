/*
 * Plays the experience of a won ride as a chain of routines in real time. StarCalculateExp stores
 * the data and starts Unfold, which opens the bar and hands over to Fill through CalculateExp.
 * Fill either ends below the requirement and folds the bar away, or calls OnLevelUp, empties the
 * bar, puts the next level's data in place and starts another round with what is left over. The
 * routines share _expData, so ShowStart, which takes the slider's range and the texts from it, has
 * to run after each change.
 */
using System.Globalization;

namespace Brackenride;

/// <summary>The player's level on the won page: it unfolds, fills with what the ride has brought, once for each level that he gains, and folds away.</summary>
public sealed class LevelSliderUI : Component
{
    /// <summary>The share of a movement after which the next one begins.</summary>
    const float Overlap = 0.7f;

    public Slider levelSlider = null!;
    public Text levelText = null!;

    /// <summary>What a new level pays.</summary>
    public CanvasGroup levelUpGemCanvasGroup = null!;
    public CanvasGroup ownCanvasGroup = null!;
    public ParticleSystem levelParticles = null!;
    public ParticleSystem[] levelUpParticles = [];

    /// <summary>Values over seconds.</summary>
    public AnimationCurve levelUpTextScaleCurve = AnimationCurve.Smooth((0, 1), (0.12f, 1.6f), (0.4f, 1));
    public AnimationCurve gemParentScaleCurve = AnimationCurve.Smooth((0, 0), (0.2f, 1.15f), (0.3f, 1));
    public AnimationCurve sliderAppearAnimationCurve = AnimationCurve.Smooth((0, 0), (0.24f, 1));
    public AnimationCurve levelParentAnimationCurve = AnimationCurve.Smooth((0, 0), (0.18f, 1.15f), (0.28f, 1));

    /// <summary>What stands on the bar, and the start number that shows the level.</summary>
    public Transform levelParent = null!, levelBackgrounParent = null!;
    public Vector4 levelUpFlashColor = Palette.Coral;

    /// <summary>What the player has, and what he needs.</summary>
    internal Text Amount = null!, Reward = null!;
    internal Sign NextLevel = null!;

    LevelExperienceManager.ExperienceData _expData = new(0, 1, 0, 1);
    /// <summary>
    /// The opening curves played backwards for Fold. OnCreate makes them, so it has to run before
    /// HideLevelBar.
    /// </summary>
    AnimationCurve _flippedSliderAppearAnimationCurve = null!, _flippedLevelParentAppearCurve = null!;

    /// <summary>
    /// Stops whatever is playing and leaves the bar at full height without width, the pose from
    /// which the default appear curve opens it.
    /// </summary>
    public void Hide()
    {
        StopAllRoutines();
        DisableParticles();
        Transform.LocalScale = Vector3.UnitY;
    }

    /// <summary>Shows the experience of a ride.</summary>
    public void StarCalculateExp(LevelExperienceManager.ExperienceData data)
    {
        // An earlier showing may still be filling or folding, and its routines would go on writing
        // the same scales and texts.
        StopAllRoutines();
        _expData = data;
        ownCanvasGroup.Alpha = 1;
        SetRewardAlpha(0);
        levelParent.LocalScale = Vector3.Zero;
        ShowStart();
        StartRoutine(Unfold());
    }

    /// <summary>
    /// Starts one round of filling from _expData. It leaves other routines running, because after a
    /// level-up ShowReward is still at work when Fill comes back here.
    /// </summary>
    public void CalculateExp()
    {
        ShowStart();
        StartRoutine(Fill());
    }

    /// <summary>
    /// Fill calls this when the bar is full. The data still describes the level just finished: with
    /// a startLevel of 4 the plate turns to 5, but the coins are looked up for 4.
    /// </summary>
    public void OnLevelUp(LevelExperienceManager.ExperienceData data)
    {
        foreach (var particles in levelUpParticles) particles.Play();
        SoundController.Instance?.PlayUpgradeSound();
        ShowLevel(data.startLevel + 1);
        Reward.Value = Helpers.GetGainString(Currency.Coins, PlayerLevelDataSO.GetCoinReward(data.startLevel));
        InGameUIController.Instance?.GetUI<InGameUI_Won>()?.OnGameStarGainFinished();
        StartRoutine(Scale(levelBackgrounParent, levelUpTextScaleCurve));
        StartRoutine(ShowReward());
    }

    public void HideLevelBar() => StartRoutine(Fold());

    public void DisableParticles() => levelParticles.Stop();

    protected override void OnCreate() =>
        (_flippedSliderAppearAnimationCurve, _flippedLevelParentAppearCurve) = (sliderAppearAnimationCurve.Reversed(), levelParentAnimationCurve.Reversed());

    void ShowStart()
    {
        (levelSlider.Min, levelSlider.Max) = (0, _expData.expReq);
        ShowExperience(_expData.startExp);
        ShowLevel(_expData.startLevel);
        levelParticles.Stop();
        levelParticles.Clear();
    }

    void ShowLevel(int level)
    {
        levelText.Value = Helpers.FormatTimeValue(level);
        NextLevel.Value = Helpers.FormatTimeValue(level + 1);
    }

    /// <summary>
    /// The text drops the fraction that the slider keeps: at 12.9 the bar stands at 12.9 and the
    /// text is made from 12.
    /// </summary>
    void ShowExperience(float experience)
    {
        levelSlider.SetSilently(experience);
        Amount.Value = string.Create(CultureInfo.InvariantCulture, $"{Helpers.FormatAmount((int)experience)} / {Helpers.FormatAmount(_expData.expReq)} XP");
    }

    /// <summary>
    /// With the default curves the signs start to grow after 0.7 × 0.24 = 0.168 seconds, while the
    /// bar is still widening, and CalculateExp follows 0.196 seconds later.
    /// </summary>
    IEnumerator<Wait?> Unfold()
    {
        var (bar, rest) = (sliderAppearAnimationCurve.Keys[^1].Time, levelParentAnimationCurve.Keys[^1].Time);
        StartRoutine(Scale(Transform, sliderAppearAnimationCurve, isFlat: true));
        yield return Wait.RealSeconds(Overlap * bar);
        StartRoutine(Scale(levelParent, levelParentAnimationCurve));
        yield return Wait.RealSeconds(Overlap * rest);
        CalculateExp();
    }

    IEnumerator<Wait?> Fill()
    {
        yield return Wait.RealSeconds(0.5f);
        levelParticles.Play();
        // With 80 at the start, 50 gained and 100 needed, end is 130: the bar runs evenly to 100,
        // the level rises and 30 is carried over. With 10 gained it slows down towards 90 and
        // folds two seconds later. Reaching exactly 100 counts as a new level, with 0 carried
        // over.
        var (start, end, needed) = (_expData.startExp, _expData.startExp + _expData.expGot, _expData.expReq);
        for (var time = 0f; time < 1; time += Time.RealDelta)
        {
            ShowExperience(end < needed ? EasingFunction.EaseOutQuad(start, end, time) : float.Lerp(start, needed, time));
            yield return null;
        }
        // The loop leaves off before time 1 is shown, so the exact end value is set here.
        ShowExperience(Math.Min(end, needed));
        DisableParticles();
        if (end < needed)
        {
            yield return Wait.RealSeconds(2);
            HideLevelBar();
            yield break;
        }

        OnLevelUp(_expData);
        yield return Wait.RealSeconds(0.7f);
        for (var time = 0f; time < 0.2f; time += Time.RealDelta)
        {
            // Max is still the old requirement here, so the bar drains from full; ShowStart sets
            // the new range in the next round.
            levelSlider.SetSilently(needed * (1 - time / 0.2f));
            yield return null;
        }
        _expData = LevelExperienceManager.Instance!.GetExperienceDataForLevel(_expData.startLevel + 1, 0, end - needed);
        CalculateExp();
    }

    /// <summary>
    /// Runs for about 2 seconds beside Fill. The next level-up comes about 2.4 seconds after this
    /// one (0.7 + 0.2 + 0.5 + 1), so the reward is gone by then; keep that in mind when changing
    /// either routine's times.
    /// </summary>
    IEnumerator<Wait?> ShowReward()
    {
        SetRewardAlpha(1);
        levelUpGemCanvasGroup.Transform.LocalScale = Vector3.Zero;
        for (var time = 0f; time < 1; time += Time.RealDelta)
        {
            levelText.Color = Vector4.Lerp(levelUpFlashColor, Skin.Ink, time);
            // The reward stays at size zero for half a second, then follows its curve: with the
            // default keys it is largest at 0.7 and settles at 0.8.
            levelUpGemCanvasGroup.Transform.LocalScale = new Vector3(time < 0.5f ? 0 : gemParentScaleCurve.Evaluate(time - 0.5f));
            yield return null;
        }
        levelText.Color = Skin.Ink;
        foreach (var particles in levelUpParticles) particles.Stop();
        yield return Wait.RealSeconds(0.5f);
        for (var time = 0f; time < 0.5f; time += Time.RealDelta)
        {
            SetRewardAlpha(1 - time * 2);
            yield return null;
        }
        // The fading loop ends just above zero, and SetRewardAlpha brings the amount back only at
        // exactly 0.
        SetRewardAlpha(0);
    }

    /// <summary>The reward takes the place of the amount.</summary>
    void SetRewardAlpha(float alpha)
    {
        levelUpGemCanvasGroup.Alpha = alpha;
        Amount.SceneObject.SetActive(alpha == 0);
    }

    IEnumerator<Wait?> Fold()
    {
        StartRoutine(Scale(levelParent, _flippedLevelParentAppearCurve));
        yield return Wait.RealSeconds(Overlap * _flippedLevelParentAppearCurve.Keys[^1].Time);
        StartRoutine(Scale(Transform, _flippedSliderAppearAnimationCurve, isFlat: true));
    }

    /// <param name="isFlat">Only its width changes.</param>
    static IEnumerator<Wait?> Scale(Transform part, AnimationCurve curve, bool isFlat = false)
    {
        // The last key's time is the length of the movement. The curve is evaluated there once
        // more after the loop, so the part ends on its final size whatever the frame rate.
        var length = curve.Keys[^1].Time;
        for (var time = 0f; time < length; time += Time.RealDelta)
        {
            Show(curve.Evaluate(time));
            yield return null;
        }
        Show(curve.Evaluate(length));

        void Show(float size) => part.LocalScale = new Vector3(size, isFlat ? 1 : size, 1);
    }
}
