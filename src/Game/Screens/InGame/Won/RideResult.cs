using System.Globalization;

namespace Brackenride;

/// <summary>
/// Shows what a won ride was worth: the clock runs up to its time, its stars come down one by one and shake the page, and its tricks are counted.
/// <see cref="ResultSheet"/> lays it out.
/// </summary>
public sealed class RideResult : Component
{
    public SceneObject newPersonalBestObject = null!;
    public Text timeText = null!, personalBestText = null!, twoStarsTimeText = null!, threeStarsTimeText = null!;
    public GameWonStar[] starAnimators = [];
    public GameWonExpGainedHandler gameWonExpGainedHandler = null!;

    /// <summary>Seconds in which the clock runs up to the time of the ride.</summary>
    public float timeRollSpeed = 2;

    /// <summary>Seconds.</summary>
    public float timeAfterStarsStartAppearing = 1.5f;

    /// <summary>What trembles when a star comes down.</summary>
    public RectTransform shakeRect = null!;

    /// <summary>Seconds, and units to each side. Both grow with every star.</summary>
    public float shakeTime = 0.12f, shakeMaximumValue = 5;
    public float shakeModifierAdditionPerStar = 1, shakeLengthModifierAdditionPerStar = 0.5f;

    readonly char[] _time = new char[48];
    Action? _afterStars;
    float _finalTime, _timeLeft, _shakeTimeLeft, _currentShakeModifier, _currentShakeLengthModifier;
    int _starsGot, _starIndex;
    bool _isRolling, _isShaking;

    /// <summary>What the player reads of the level.</summary>
    internal Sign LevelNumber = null!;
    internal Text LevelName = null!;

    /// <summary>Stands behind every time.</summary>
    internal string Unit = Helpers.GetStringInSmallerSizeByPercent(75, "s");

    /// <summary>Lets the next star come down, or goes on after the last one.</summary>
    public void StartNextStar()
    {
        if (_starIndex < starAnimators.Length && _starIndex < _starsGot)
        {
            var star = starAnimators[_starIndex];
            star.OwnAnim.SetTrigger(GameWonStar.AppearTrigger(_starIndex++));
        }
        else _afterStars?.Invoke();
    }

    /// <summary>Something has hit the page.</summary>
    public void OnGameStarGainFinished()
    {
        (_shakeTimeLeft, _isShaking) = (shakeTime * _currentShakeLengthModifier, true);
        _currentShakeModifier += shakeModifierAdditionPerStar;
        _currentShakeLengthModifier += shakeLengthModifierAdditionPerStar;
    }

    /// <summary>Begins with the clock and the stars.</summary>
    internal void Show(LevelController run, Action? afterStars)
    {
        ShowLevel(run);
        ShowTimes(run);
        gameWonExpGainedHandler.Clear();
        (_afterStars, _starsGot, _starIndex) = (afterStars, run.GetStarsGot(), 0);
        _currentShakeModifier = _currentShakeLengthModifier = 1;
        StartRoutine(BeginWithStars());
        foreach (var star in starAnimators) star.OwnAnim.SetTrigger("empty");
    }

    internal void CountTricks(Action? finished)
    {
        if (InGameUIController.Instance?.GetUI<InGameUI_On>()?.GetGainedPointsDuringGame() is var (gained, modifier))
            gameWonExpGainedHandler.StartCountingTricks(gained, finished, modifier);
    }

    protected override void OnUpdate()
    {
        if (_isRolling) RollTime();
        if (_isShaking) Shake();
    }

    protected override void OnDisable() => StopShaking();

    void ShowLevel(LevelController run)
    {
        var isInCatalogue = InGameUI_Base.IsInCatalogue;
        LevelNumber.SceneObject.SetActive(isInCatalogue);
        if (isInCatalogue) LevelNumber.Value = LevelDataManager.Instance.GetLevelCode(run.LevelID);
        LevelName.Value = InGameUI_Base.LevelTitle;
    }

    void ShowTimes(LevelController run)
    {
        var (three, two) = run.TargetTimes;
        var time = _finalTime = run.GameTime;
        var best = run.DEBUG_TESTAUSTILA ? time : LevelDataManager.Instance.GetBestLevelTime(run.LevelID);
        // The ride is saved only after its own page has opened. Whoever tells of it later finds it to be the best already.
        var isNewBest = run.WasNewRecord || time < best && !run.IsTournamentPractise;
        newPersonalBestObject.SetActive(isNewBest);
        personalBestText.SceneObject.SetActive(!isNewBest && time >= best);
        personalBestText.Value = "Personal best: " + Seconds(Math.Min(time, best), 2);
        (twoStarsTimeText.Value, threeStarsTimeText.Value) = (Target(two), Target(three));
        (_timeLeft, _isRolling) = (timeRollSpeed, true);
        ShowTime(0);
    }

    /// <summary>A rounded time could promise a star that isn't won by it.</summary>
    string Target(float time) => Seconds(time, float.IsInteger(time) ? 0 : 1);

    string Seconds(float time, int decimals) => Helpers.FormatRaceTime(time, decimals) + Unit;

    void RollTime()
    {
        _timeLeft -= Time.RealDelta;
        _isRolling = _timeLeft > 0;
        ShowTime(_isRolling ? (1 - _timeLeft / timeRollSpeed) * _finalTime : _finalTime);
    }

    void ShowTime(float time)
    {
        _time.AsSpan().TryWrite(CultureInfo.InvariantCulture, $"Time: {time:0.00}{Unit}", out var length);
        timeText.Set(_time.AsSpan(0, length));
    }

    IEnumerator<Wait?> BeginWithStars()
    {
        yield return Wait.RealSeconds(timeAfterStarsStartAppearing);
        StartNextStar();
    }

    void Shake()
    {
        _shakeTimeLeft -= Time.RealDelta;
        if (_shakeTimeLeft < 0) StopShaking();
        else
            shakeRect.AnchoredPosition = new Vector2(Chance.Range(-shakeMaximumValue, shakeMaximumValue),
                Chance.Range(-shakeMaximumValue, shakeMaximumValue)) * _currentShakeModifier;
    }

    void StopShaking()
    {
        _isShaking = false;
        shakeRect.AnchoredPosition = Vector2.Zero;
    }
}
