namespace Brackenride;

// One thing after the other: stars, tricks, coins, experience. Each calls the next when it is done.
public sealed partial class InGameUI_Won
{
    /// <summary>The scene beside the sheet, over which coins fly.</summary>
    internal RectTransform CoinPlace = null!;

    /// <summary>What the player has.</summary>
    internal Sign Coins = null!;

    public void StartNextStar() => Result.StartNextStar();

    /// <summary>Something has hit the page.</summary>
    public void OnGameStarGainFinished() => Result.OnGameStarGainFinished();

    public void StartCountingPoints()
    {
        // Practice wins nothing.
        if (LevelController.Instance.IsTournamentPractise) RevealButtons();
        else Result.CountTricks(OnTricksCounted);
    }

    public void StartRewardCeremonyAfterLevel()
    {
        if (_amountOfCoins <= 0) return;
        ObjectPool.Instance?.ShowCurrencyReward(CoinPlace, Currency.Coins, _amountOfCoins,
            $"{_amountOfStars} Star Bonus", () => ShowCoins(_amountOfCoins), Coins.Transform);
    }

    void Celebrate(LevelController run)
    {
        ShowCoins(arrived: 0);
        Result.Show(run, afterStars: () =>
        {
            StartCountingPoints();
            StartRewardCeremonyAfterLevel();
        });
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
        for (var i = 0; i < LevelController.Instance.GetStarsGot(); i++)
        {
            Result.starAnimators[i].StartExpParticles();
            yield return Wait.RealSeconds(0.3f);
            Result.gameWonExpGainedHandler.AddExpToTotalExp(experience.experiencePerStar);
            yield return Wait.RealSeconds(0.4f);
        }
        levelSliderUI.StarCalculateExp(experience.GetBaseExperienceData());
    }

    /// <param name="arrived">Of those that the ride has won. All are paid already.</param>
    void ShowCoins(int arrived)
    {
        if (LocalDataManager.Instance.IfExists() is { } account) Coins.Value = Helpers.FormatAmount(account.Coins - _amountOfCoins + arrived);
    }
}
