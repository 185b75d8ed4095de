/*
 * Plays through boxes, chests and offers of coins in the running menu, with key presses and frames
 * as a player would. A box that is not opened stays in LocalDataManager.UnopenedBoxes and brings
 * up the BoxCeremony page when the menu is next free. Tests about leaving the game open TestMenu
 * several times on the same folder, and each game has to be disposed before the next one reads
 * what it saved. RewardData.Shown tells what was handed out.
 */
namespace Brackenride.Tests;

/// <summary>Boxes in the whole game, from the map's chest to what was in them.</summary>
public sealed class BoxWayTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("boxes-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData(MainMenuState.Garage)]
    [InlineData(MainMenuState.Levels)]
    public void Whoever_leaves_the_game_over_a_box_finds_it_again_and_opens_it_once(MainMenuState place)
    {
        using (var game = TestMenu.Open(_folder))
        {
            game.Menu.SetMainMenuState(place);
            new RewardData { storeItemType = RewardData.Type.Box, boxRarity = BoxRarity.Legendary }.GetReward();
            game.RunFrames(40);
            game.Press("enter");
            game.RunFrames(60);
            // The game ends here with the ceremony on screen and the box still closed, so only the
            // save can bring it back.
            Assert.Equal(MainMenuState.BoxCeremony, game.Menu.GetCurrentState());
        }

        var notices = new List<RewardNotice>();
        // The same folder is opened again, and this time the menu is expected to start with the
        // waiting box.
        using (var game = TestMenu.Open(_folder, MainMenuState.BoxCeremony))
        {
            RewardData.Shown += notices.Add;
            // As fast as anybody can.
            for (var i = 0; i < 100 && notices.Count == 0; i++) game.Press("enter");
            // The event is static and would keep the list beyond this test. Removing works
            // although notices.Add is written anew, since delegates with the same target and
            // method are equal.
            RewardData.Shown -= notices.Add;
            // After a restart the way leads to the garage, even if the box was won over the map.
            Assert.Equal(MainMenuState.Garage, game.Menu.GetCurrentState());
            Assert.Empty(game.Errors);
        }

        Assert.Single(notices);
        // A third start reads the save once more, which shows that the opening was stored and not
        // just known in memory.
        using (var game = TestMenu.Open(_folder)) Assert.Empty(LocalDataManager.Instance.UnopenedBoxes);
    }

    [Fact]
    public void A_box_that_only_a_later_version_knows_waits_for_it_behind_the_others()
    {
        const BoxRarity unknown = (BoxRarity)7;
        // The unknown box comes first in the list, so it would block the known one if boxes were
        // opened strictly in order.
        using (var game = TestMenu.Open(_folder)) LocalDataManager.Instance.UnopenedBoxes = [unknown, BoxRarity.Epic];

        using (var game = TestMenu.Open(_folder, MainMenuState.BoxCeremony))
        {
            // Ends as soon as the ceremony is left. The unknown box has to stay in the list
            // without holding the player there, or all 300 presses would be used up.
            for (var i = 0; i < 300 && game.Menu.GetCurrentState() == MainMenuState.BoxCeremony; i++) game.Press("enter");
            Assert.Equal([unknown], LocalDataManager.Instance.UnopenedBoxes);
            Assert.Empty(game.Errors);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_is_taken_away_from_a_box_keeps_it_or_what_he_has_seen_in_it(bool isOpen)
    {
        using var game = new TestMenu();
        var notices = new List<RewardNotice>();
        RewardData.Shown += notices.Add;
        BoxCeremonyManager.Instance!.StartCeremony(BoxRarity.Legendary);
        game.RunFrames(60);
        if (isOpen) game.Press("enter");
        game.RunFrames(60);

        game.Menu.SetMainMenuToFriendsState();
        // Counts boxes left and rewards shown once the page has changed. A closed box is still
        // there and has given nothing; an opened one is gone, and its reward has been handed out
        // although nobody finished the ceremony.
        Assert.Equal(isOpen ? (0, 1) : (1, 0), (LocalDataManager.Instance.UnopenedBoxes.Length, notices.Count));
        game.Menu.OpenMainMenu(toMain: true);
        game.RunFrames(5);
        Assert.Equal(isOpen ? MainMenuState.Garage : MainMenuState.BoxCeremony, game.Menu.GetCurrentState());
        game.RunFrames(60);
        // For the box that was opened before, the reward has already been counted, so this loop
        // does not press anything.
        for (var i = 0; i < 100 && notices.Count == 0; i++) game.Press("enter");

        Assert.Single(notices);
        Assert.Empty(LocalDataManager.Instance.UnopenedBoxes);
        Assert.Empty(game.Errors);
        RewardData.Shown -= notices.Add;
    }

    [Fact]
    public void Chests_wait_while_the_player_looks_for_a_level_to_challenge_a_friend()
    {
        using var game = new TestMenu();
        LevelDataManager.Instance.UnlockAllLevels();
        game.Menu.SetMainMenuState(MainMenuState.Level_Challenge);
        game.RunFrames(200);
        // After 200 frames, with all levels unlocked, no window may be open and no chest claimed.
        // The normal map then has to bring one up within five seconds.
        Assert.Equal((false, 0), (PopupController.HasWindow, LevelProgressUnlocksSO.GetCurrentClaimedList().Count));

        game.Menu.SetMainMenuState(MainMenuState.Levels);
        game.RunUntil(static () => PopupController.HasWindow, seconds: 5);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_box_that_is_won_on_a_ride_waits_for_the_menu()
    {
        using var game = new TestMenu();
        SceneController.Instance.Ride(LevelDataManager.Instance.GetFirstLevelIndex());
        game.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 10);

        new RewardData { storeItemType = RewardData.Type.Box, boxRarity = BoxRarity.Rare }.GetReward();
        game.RunFrames(2);
        // No menu page is open during a ride, so the box can only be stored for now.
        Assert.Equal(MainMenuState.Null, game.Menu.GetCurrentState());
        InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);

        // Leaving the ride goes straight to the ceremony, with the garage noted as the page to
        // return to.
        Assert.Equal((MainMenuState.BoxCeremony, MainMenuState.Garage), (game.Menu.GetCurrentState(), game.Menu.previouslyOpenedUI));
    }

    [Fact]
    public void A_chest_with_clothes_opens_when_it_has_landed_and_lies_over_any_page()
    {
        using var game = new TestMenu();
        game.Menu.OpenRewardChest(1, setId: 7, (int)ItemEquipmentSlot.Head);
        var chest = game.Menu.RewardScreenUI;

        game.Press("enter");
        // This press comes while the chest is still falling and must not open it. The same key
        // works after 60 frames.
        Assert.Equal(RewardScreenUI.RewardScreenStates.ShowChest, chest.currentState);
        game.RunFrames(60);
        game.Press("enter");
        game.RunFrames(60);
        Assert.Equal((RewardScreenUI.RewardScreenStates.RewardsIdle, "Comet"), (chest.currentState, chest.ItemName.Value));
        game.Press("enter");

        // The menu's state is still the garage: the chest lies over the page and is no page
        // itself, so closing it needs no way back.
        Assert.Equal((false, MainMenuState.Garage), (chest.SceneObject.IsActive, game.Menu.GetCurrentState()));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Free_coins_come_once_for_each_offer_and_only_where_ads_pay_for_them()
    {
        using var game = new TestMenu();
        var coins = LocalDataManager.Instance.Coins;
        game.Menu.GetTopBar.openCoinsShopButton.Click();
        // The button for coins opens the shop and not the offer, so the offer is opened directly
        // further down.
        Assert.Equal((true, false), (game.Menu.Shop!.IsOpen, game.Menu.GetTopBar.Offer.SceneObject.IsActive));
        game.Menu.Shop.Close();
        game.Menu.GetTopBar.OpenOffer();
        game.RunFrames(20);

        for (var i = 0; i < 10; i++) game.Press("enter");
        // Ten presses on one offer pay once. Only after 100 more frames does another press pay
        // again, hence twice the coins at the end.
        Assert.Equal(coins + MyShopController.Coins, LocalDataManager.Instance.Coins);
        game.RunFrames(100);
        game.Press("enter");
        game.Press("escape");

        Assert.Equal(coins + 2 * MyShopController.Coins, LocalDataManager.Instance.Coins);
        Assert.Equal("Ride", EventSystem.Selected!.Name);
    }
}
