/*
 * Collects the ways to earn coins that are open at this moment and ranks them. Each finder asks
 * its manager and returns null when its way is closed; Open drops the nulls and sorts the rest by
 * Worth. Worth is an amount of coins for rides and ads, but a fixed rank for chest, event and
 * tournament. Each source carries the action that CoinSource.GiveRewards runs.
 */
namespace Brackenride;

/// <summary>Finds what pays a player best right now.</summary>
static class CoinSources
{
    static LevelDataManager Levels => LevelDataManager.Instance;

    /// <summary>The best one first.</summary>
    public static IShopItem[] Open()
    {
        CoinSource?[] all = [NextLevel(), StarsLeft(), MoneyBoxes(), NextChest(), Event(), Tournament(), FreeCoins()];
        // The sort is stable, so sources of equal worth keep the order of the array above.
        return [.. all.OfType<CoinSource>().OrderByDescending(static source => source.Worth)];
    }

    static CoinSource? NextLevel() => FirstLevel(static id => !Levels.IsLevelCompleted(id)) is { } level ? Ride(level, "New level", CoinsFor(level)) : null;

    /// <summary>
    /// A level without stars doesn't count here.
    /// </summary>
    static CoinSource? StarsLeft() =>
        FirstLevel(static id => Levels.GetStarsFromLevel(id) is 1 or 2) is { } level ? Ride(level, "Three stars", CoinsFor(level)) : null;

    static CoinSource? MoneyBoxes()
    {
        if (SecretCollectibleManager.Instance is not { } boxes || FirstLevel(id => Left(id) > 0) is not { } level) return null;
        // With 3 boxes left, the worth is three times the usual reward. The picture and IsPhoto
        // that Ride sets are replaced together, since a money box is no photo.
        var left = Left(level.ID);
        return Ride(level, left == 1 ? "Money box" : $"{left} money boxes", left * SecretCollectible.UsualReward) with
            { Picture = Pictures.MoneyBox, IsPhoto = false };

        int Left(int id) => boxes.GetTotalAmountOfSecretCollectiblsInLevel(id) - boxes.GetAmountOfSecretCollectiblesCollectedInLevel(id);
    }

    static CoinSource? NextChest()
    {
        var chest = MapRewards.All.LevelProgressUnlocks.FirstOrDefault(static c => !LevelProgressUnlocksSO.IsRewardClaimed(c));
        if (chest is null) return null;
        // With a chest after level 12 and level 10 as the highest open one, it is 2 levels away.
        // At 0 or below it is ready.
        var away = chest.UnlocksAfterLevel - Levels.GetHighestOpenLevelNumber();
        var line = away <= 0 ? "It waits on the map" : away == 1 ? "Behind the next level" : $"{away} levels away";
        // A waiting chest comes before everything else by int.MaxValue; one that is still away has
        // 0 and goes to the end.
        return new("Chest", line, "A prize", away <= 0 ? int.MaxValue : 0, ChestMarker.ChestOf(chest.Reward), static () => GoTo(MainMenuState.Levels));
    }

    static CoinSource? Event()
    {
        if (EventDataManager.Instance is not { IsEventUnlocked: true } events || !events.CanPlayEvent() || events.IsEventCompleted()) return null;
        var week = events.GetCurrentEvent();
        // Shows the first prize of the last reward step, so neither list may be empty.
        return new("Weekly event", week.EventName, "Prizes each win", 1500,
            PrizePictures.Of(week.rewards[^1].Rewards[0]), static () => GoTo(MainMenuState.Events));
    }

    static CoinSource? Tournament()
    {
        if (TournamentManager.Instance is not { } cups || !TournamentSelectionUI.IsTournamentOpen()) return null;
        // Looks at cups 0 and 1 and takes the first that is available and whose prize for today is
        // still to be won.
        for (var cup = 0; cup < 2; cup++)
            if (cups.IsTournamentAvailable(cup) && cups.IsDailyTournamentWinRewardAvailable(cup))
                return new("Tournament", cups.GetTournamentName(cup), "A box today", 1400, Pictures.Cup, static () => GoTo(MainMenuState.TournamentSelection));
        return null;
    }

    static CoinSource? FreeCoins() => CallAdsManager.HasRewards
        ? new("Free coins", "For an ad", Pays(MyShopController.Coins), MyShopController.Coins,
            Pictures.ManyCoins, static () => MainMenuUI.Instance?.GetTopBar.OpenOffer())
        : null;

    /// <summary>
    /// Reckons with three stars on the next finish and passes the stars already held, so the result
    /// is the most that this ride can pay.
    /// </summary>
    static int CoinsFor(LevelData level) => LevelDataManager.GetCoinsForFinish(level.IsBonusLevel, Levels.GetStarsFromLevel(level.ID), starsNow: 3);

    static CoinSource Ride(LevelData level, string title, int coins) =>
        new(title, level.LevelName, Pays(coins), coins, LevelPhotos.RiderOf(level), () => SceneController.Instance.Ride(level.ID)) { IsPhoto = true };

    static string Pays(int coins) => $"up to {Helpers.FormatAmount(coins)}";

    /// <summary>Of those that are open.</summary>
    static LevelData? FirstLevel(Func<int, bool> isWanted) =>
        Levels.GetLevelDataAccordingToFilter(LevelSelectFilter.NoFilter).FirstOrDefault(l => !Levels.IsLevelLocked(l.ID) && isWanted(l.ID));

    static void GoTo(MainMenuState place) => MainMenuUI.Instance?.SetMainMenuState(place);
}
