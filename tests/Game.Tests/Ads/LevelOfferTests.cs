/*
 * Plays through the offers around a level: leaving it out after an ad or after enough falls, and
 * the extra reward at its end. TestMenu runs the whole game, so a test waits with RunUntil for a
 * bike or a menu state before it goes on. Two ways to ads are covered, AdManager, where the test
 * itself reports the reward, and the newer calls behind the pause page. The last test needs only a
 * host and an AdManager.
 */
namespace Brackenride.Tests;

public sealed class LevelOfferTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_watches_an_ad_leaves_out_the_level_and_finds_the_next_one_open(bool isFirstGeneration)
    {
        using var menu = new TestMenu();
        var levels = LevelDataManager.Instance;
        var first = levels.GetFirstLevelIndex();
        var next = levels.GetNextMainLevelIDfromID(first, LevelSelectFilter.NoFilter);
        // The next level has to start out locked, or finding it open at the end would prove
        // nothing.
        Assert.True(levels.IsLevelLocked(next));
        SceneController.Instance.Ride(first);
        // The ride is ready only when there is a bike and the curtain has gone up.
        menu.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 20);

        if (isFirstGeneration)
        {
            // Accepting before AdManager is initialised must not open the level. Only the second
            // try, with the reward reported after it, may do so.
            SkipLevelAdHandler.OnLevelSkipLevelAccepted();
            Assert.True(levels.IsLevelLocked(next));
            AdManager.Instance!.IsInitialized = true;
            SkipLevelAdHandler.OnLevelSkipLevelAccepted();
            AdManager.Instance.OnVideoRewardedMainThread();
        }
        else InGameUIController.Instance!.OnSkipLevelClicked();
        menu.RunUntil(() => menu.Menu.GetCurrentState() == MainMenuState.Garage, seconds: 5);

        // The level must be open and also be the one selected in the menu.
        Assert.Equal((next, false), (menu.Menu.LevelSelection!.IDofSelectedButton, levels.IsLevelLocked(next)));
        Assert.Empty(menu.Errors);
    }

    [Fact]
    public void Without_ads_a_level_can_be_left_out_by_whoever_has_fallen_often_enough_in_it()
    {
        using var menu = new TestMenu();
        var first = LevelDataManager.Instance.GetFirstLevelIndex();
        SceneController.Instance.Ride(first);
        menu.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 20);
        var pause = InGameUIController.Instance!.GetUI<InGameUI_Pause>()!;

        // The button stays hidden after 0 to 4 falls and appears after the fifth. The last round
        // breaks off with the pause page open, as the press on the button below needs it.
        for (var falls = 0; falls <= 5; falls++)
        {
            menu.Press("escape");
            Assert.Equal(falls == 5, pause.SkipButton.IsActive);
            if (falls == 5) break;
            menu.Press("escape");
            LevelController.Instance.PlayerBike!.SetBikeExploded();
            // Waits for a living bike after the crash, since the next round opens the pause page
            // during a ride.
            menu.RunUntil(static () => LevelController.Instance.PlayerBike is { IsAlive: true } && !Curtain.IsDown, seconds: 10);
        }
        pause.OnSkipPressed();
        menu.RunFrames(10);

        Assert.Equal(MainMenuState.Garage, menu.Menu.GetCurrentState());
        Assert.Equal(LevelDataManager.Instance.GetLevelName(LevelDataManager.Instance.GetNextMainLevelIDfromID(first, LevelSelectFilter.NoFilter)),
            menu.Menu.GarageUI!.GetComponent<GarageUI>()!.LevelName.Value);
        Assert.Empty(menu.Errors);
    }

    [Fact]
    public void Only_the_level_that_keeps_the_next_one_closed_can_be_left_out()
    {
        using var menu = new TestMenu();
        AdsManager.ignoreReward = false;
        var levels = LevelDataManager.Instance;
        // One star each on the first nine levels makes the one at index 9 the first without any,
        // and so the one that holds back the next.
        foreach (var level in levels.NormalLevels.Take(9)) levels.SetStarsFromLevel(level.ID, 1);

        Assert.True(CanSkip(levels.NormalLevels[9], RunPurpose.Stars));
        Assert.False(CanSkip(levels.Levels.First(static l => l.IsBonusLevel), RunPurpose.Stars));
        // This level lies further on and is ridden for practice, so it is not what keeps the next
        // one closed.
        Assert.False(CanSkip(levels.NormalLevels[15], RunPurpose.Practice));

        static bool CanSkip(LevelData level, RunPurpose purpose)
        {
            // CanSkipLevel takes no arguments and goes by the level being ridden, so that has to
            // be prepared first.
            LevelController.Instance.Prepare(level.ID, purpose);
            return InGameUI_Base.CanSkipLevel;
        }
    }

    [Fact]
    public void The_extra_reward_of_a_level_is_paid_for_its_own_ad_alone()
    {
        using var menu = new TestMenu();
        var (ads, offer) = (AdManager.Instance!, new SceneObject("offer"));
        ads.IsInitialized = true;
        using var handler = new LevelEndRewardAdHandler(offer.Transform, offer, null, offer.Transform, gemAmount: 3, coinAmount: 150);
        var before = LocalDataManager.Instance.Coins;

        // The handler hears of this reward too, but it belongs to another placement and must not
        // be paid out here.
        Watch(AdManager.RewardedAdPlacement.TestDrive);
        Assert.Equal(before, LocalDataManager.Instance.Coins);
        Watch(AdManager.RewardedAdPlacement.LevelEndReward);

        // The gems are paid as coins at CoinsPerGem each, on top of the 150, and the offer
        // disappears.
        Assert.Equal((before + 3 * LocalDataManager.CoinsPerGem + 150, false), (LocalDataManager.Instance.Coins, offer.IsActive));

        void Watch(AdManager.RewardedAdPlacement placement)
        {
            // The report of a reward does not say what it is for; that is known only from the
            // placement asked for just before.
            ads.TryToShowRewardedAd(placement);
            ads.OnVideoRewardedMainThread();
        }
    }

    [Fact]
    public void The_first_ads_keep_their_distance_and_never_come_more_than_ten_times()
    {
        using var host = new HeadlessHost();
        var ads = new SceneObject("ads").AddComponent<AdManager>();
        Assert.False(ads.ShouldShowInterstitialAd());

        ads.IsInitialized = true;
        var shown = 0;
        for (var minute = 0; minute < 40; minute++)
        {
            // Asked before the ad is shown, because showing it changes the answer.
            if (ads.ShouldShowInterstitialAd()) shown++;
            ads.TryToShowInterstitial();
            // At 50 frames a second this is one minute.
            host.RunFrames(60 * 50);
        }

        // Every three minutes: two and a half are too soon.
        Assert.Equal(10, shown);
        // A name that is not known gives None and does not throw.
        Assert.Equal((AdManager.RewardedAdPlacement.Ticket, AdManager.RewardedAdPlacement.None),
            (AdManager.GetPlacementFromName("tournament_ticket"), AdManager.GetPlacementFromName("nothing")));
    }
}
