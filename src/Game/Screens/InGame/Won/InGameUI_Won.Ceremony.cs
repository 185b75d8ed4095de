namespace Brackenride;

// One thing after the other: stars, tricks, coins, experience. Each calls the next when it is done.
public sealed partial class InGameUI_Won
{
    public RectTransform shakeRect = null!;
    public GameWonStar[] starAnimators = [];
    public GameWonExpGainedHandler gameWonExpGainedHandler = null!;

    /// <summary>Seconds, and units to each side. Both grow with every star.</summary>
    public float shakeTime = 0.12f, shakeMaximumValue = 5;
    public float shakeModifierAdditionPerStar = 1, shakeLengthModifierAdditionPerStar = 0.5f;

    /// <summary>Seconds.</summary>
    public float timeAfterStarsStartAppearing = 1.5f;

    float _shakeTimeLeft, _currentShakeModifier, _currentShakeLengthModifier;
    int _starsGot, _starIndex;
    bool _isShaking;

    /// <summary>The scene beside the sheet, over which coins fly.</summary>
    internal RectTransform CoinPlace = null!;

    /// <summary>What the player has.</summary>
    internal Sign Coins = null!;

    public void StartNextStar()
    {
        if (_starIndex < starAnimators.Length && _starIndex < _starsGot)
        {
            var star = starAnimators[_starIndex];
            star.OwnAnim.SetTrigger(GameWonStar.AppearTrigger(_starIndex++));
            return;
        }
        StartCountingPoints();
        StartRewardCeremonyAfterLevel();
    }

    /// <summary>Something has hit the page.</summary>
    public void OnGameStarGainFinished()
    {
        (_shakeTimeLeft, _isShaking) = (shakeTime * _currentShakeLengthModifier, true);
        _currentShakeModifier += shakeModifierAdditionPerStar;
        _currentShakeLengthModifier += shakeLengthModifierAdditionPerStar;
    }

    public void StartCountingPoints()
    {
        // Practice wins nothing.
        if (LevelController.Instance.IsTournamentPractise) RevealButtons();
        else if (controller.GetUI<InGameUI_On>()?.GetGainedPointsDuringGame() is var (gained, modifier))
            gameWonExpGainedHandler.StartCountingTricks(gained, OnTricksCounted, modifier);
    }

    public void StartRewardCeremonyAfterLevel()
    {
        if (_amountOfCoins <= 0) return;
        ObjectPool.Instance?.ShowCurrencyReward(CoinPlace, Currency.Coins, _amountOfCoins,
            $"{_amountOfStars} Star Bonus", () => ShowCoins(_amountOfCoins), Coins.Transform);
    }

    void ShowStars(int count)
    {
        (_starsGot, _starIndex) = (count, 0);
        _currentShakeModifier = _currentShakeLengthModifier = 1;
        ShowCoins(arrived: 0);
        StartRoutine(BeginWithStars());
        foreach (var star in starAnimators) star.OwnAnim.SetTrigger("empty");
    }

    IEnumerator<Wait?> BeginWithStars()
    {
        yield return Wait.RealSeconds(timeAfterStarsStartAppearing);
        StartNextStar();
    }

    void OnTricksCounted()
    {
        RevealButtons();
        StartRoutine(AddStarExperience());
    }

    IEnumerator<Wait?> AddStarExperience()
    {
        Log.Info("Finish Add Star Exp");
        if (LevelExperienceManager.Instance is not { } experience) yield break;
        yield return Wait.RealSeconds(0.5f);
        for (var i = 0; i < _starsGot; i++)
        {
            starAnimators[i].StartExpParticles();
            yield return Wait.RealSeconds(0.3f);
            gameWonExpGainedHandler.AddExpToTotalExp(experience.experiencePerStar);
            yield return Wait.RealSeconds(0.4f);
        }
        levelSliderUI.StarCalculateExp(experience.GetBaseExperienceData());
    }

    /// <param name="arrived">Of those that the ride has won. All are paid already.</param>
    void ShowCoins(int arrived)
    {
        if (LocalDataManager.Instance.IfExists() is { } account) Coins.Value = Helpers.FormatAmount(account.Coins - _amountOfCoins + arrived);
    }

    void Shake()
    {
        if (!_isShaking) return;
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
