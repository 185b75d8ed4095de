/*
 * Plays through the ways to get things in the garage: bikes, upgrades and paint, helmets, the free
 * item of the day, riders brought by level or ad, and test drives. Each test builds its own
 * TestMenu and reaches the stored data through static instances, so it reads them while that menu
 * is alive. A test usually opens a page, lets some frames pass, acts by keys or by calls on the
 * page, and then compares what is shown with what is stored. Answer takes a popup from opening to
 * its acceptance.
 */
using State = Brackenride.MainMenuState;

namespace Brackenride.Tests;

/// <summary>Somebody who spends his coins in the garage.</summary>
public sealed class GarageShoppingTests
{
    static BikeDataManager Bikes => BikeDataManager.Instance;

    static LocalDataManager Player => LocalDataManager.Instance;

    /// <summary>
    /// Without stored items this gives 0, which is also the id of the helmet the player starts
    /// with, so both cases read the same.
    /// </summary>
    static int Worn => LocalDataManager.Instance.PlayerWornItems?[(int)ItemEquipmentSlot.Head] ?? 0;

    [Fact]
    public void Keys_alone_buy_a_bike_and_make_it_better()
    {
        using var game = new TestMenu();
        // The bike takes 2000 of these 3000, which leaves the 1000 asserted below and pays for the
        // upgrade.
        Player.SetCurrency(3000, Currency.Coins);
        game.Menu.SetMainMenuState(State.CustomizeBike);
        game.RunFrames(5);

        game.Press("rightArrow");
        Answer(game, "enter");
        Assert.Equal((Bike.Trial, 1000), (Bikes.GetCurrentBike(), Player.Coins));
        // The purchase raises a second popup. It has to be closed before the space key can reach
        // the page.
        Answer(game, null);

        game.Press("space");
        Assert.Equal(State.UpgradeBike, game.Menu.state);
        // The price is read from the upgrade table, where entry 0 leads from level 0 to level 1,
        // so the test doesn't depend on the amount as long as 1000 coins cover it.
        var price = Bikes.GetBikeUpgradeDataForBike(Bike.Trial).ListOfUpgrades[0].CointPrice;
        Answer(game, "enter");
        Assert.Equal((1, 1000 - price), (Bikes.GetUpgradeLevelForBike(Bike.Trial), Player.Coins));
        Assert.Equal(State.UpgradeBikeCeremony, game.Menu.state);

        // The ceremony gives way to the upgrade page without a key. Escape is pressed only after
        // that, because it is the upgrade page that must lead back to the bikes.
        game.RunUntil(() => game.Menu.state == State.UpgradeBike, seconds: 5);
        game.RunFrames(20);
        game.Press("escape");
        Assert.Equal(State.CustomizeBike, game.Menu.state);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_home_page_lets_the_player_take_another_of_his_bikes()
    {
        using var game = new TestMenu();
        var home = game.Menu.GarageUI!.GetComponent<GarageUI>()!;
        Assert.False(home.OwnBikes.BikeButtonScroll.IsActive);
        // A later version of the game knows one more.
        Player.PlayerBikes = [(int)Bike.DirtBike, 77, (int)Bike.Trial];
        // Going to another page and back enters the garage anew, so that its row is filled from
        // the bikes just given to the player.
        game.Menu.SetMainMenuState(State.CustomizeBike);
        game.Menu.SetMainMenuState(State.Garage);
        game.RunFrames(5);

        game.Press("rightArrow");
        // The first key may land on button 0, and then a second one is needed. Button 1 must be
        // Trial, as the bike taken below shows, so the unknown id 77 between the two known ones
        // may not get a button of its own.
        if (EventSystem.Selected == home.OwnBikes.BikeSelectButtons[0].SceneObject) game.Press("rightArrow");
        Assert.Equal(home.OwnBikes.BikeSelectButtons[1].SceneObject, EventSystem.Selected);
        game.Press("enter");

        Assert.Equal((Bike.Trial, Bikes.GetBikeDataForBike(Bike.Trial).Name, State.Garage), (Bikes.GetCurrentBike(), home.BikeName.Value, game.Menu.state));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_asks_for_a_bike_that_isnt_his_keeps_his_own()
    {
        using var game = new TestMenu();
        var row = game.Menu.GarageUI!.GetComponent<GarageUI>()!.OwnBikes;

        // Phantom isn't owned, so neither its id, nor its place in the row, nor equipping
        // afterwards may change the bike. ScrollToSelectedBike has to cope with whatever
        // GetIndexFromID answers for a bike that isn't in the row.
        row.SelectBikeWithID((int)Bike.Phantom);
        row.ScrollToSelectedBike(row.GetIndexFromID((int)Bike.Phantom));
        row.EquipCurrentBike();

        Assert.Equal((Bike.DirtBike, Bike.DirtBike), (row.CurrentBike, Bikes.GetCurrentBike()));
    }

    [Fact]
    public void A_bike_never_wears_the_paint_of_another_nor_what_was_only_looked_at()
    {
        using var game = new TestMenu();
        Bikes.UpgradeBikeUntilLevel(Bike.DirtBike, 11);
        game.Menu.SetMainMenuState(State.CustomizeBike);
        var page = game.Menu.CustomizeBikeUI!.GetComponent<BikeSelectionUI>()!;
        var first = page.CurrentSkinId;
        // This only looks at the next skin. After the paint of Phantom is refused, the bike must
        // be back at its first skin and not at the one looked at; that one stays only when it is
        // equipped by its own id.
        page.SelectNextSkin(isNext: true);
        var seen = page.CurrentSkinId;

        page.EquipSkinWithId(ItemDataManager.Instance.GetDefaultBikeItemForBike(Bike.Phantom));
        Assert.Equal(first, page.GetCurrentBikeSkinData().ItemId);
        page.EquipSkinWithId(seen);
        Assert.Equal(seen, page.GetCurrentBikeSkinData().ItemId);
    }

    [Fact]
    public void Whoever_is_cut_off_while_he_buys_has_either_the_money_or_the_bike()
    {
        using var game = new TestMenu();
        Player.SetCurrency(3000, Currency.Coins);
        game.Menu.SetMainMenuState(State.CustomizeBike);
        game.RunFrames(5);
        game.Press("rightArrow");
        game.Press("enter");
        game.RunUntil(static () => Scenes.FindAll<GenericPopupUI>().Exists(static p => p.CurrentState == GenericPopupUI.State.Opened), seconds: 2);

        var kept = new List<string>();
        // The key is set by hand instead of through Press, so that the saved file can be read
        // after each single frame. It is let go after the first one and thus counts as one press.
        InputSystem.Keyboard!["enter"] = 1;
        for (var i = 0; i < 20; i++)
        {
            game.RunFrames(1);
            InputSystem.Keyboard["enter"] = 0;
            kept.Add(OnDisk());
        }

        // Distinct keeps the order of first appearance, so the twenty readings must come down to
        // these two: all the money without a new bike, then 2000 coins less with both bikes. A
        // reading with 1000 coins and no bike, or with 3000 and both, would add another entry and
        // fail.
        Assert.Equal(["3000 coins, bikes ", "1000 coins, bikes [1,2]"], kept.Distinct());

        static string OnDisk()
        {
            // The file itself is decoded, not the values in memory, because only the file survives
            // when the game is cut off.
            var (keys, values) = TextTableFile.Decode("LocalDataManager+SerializableData", File.ReadAllBytes(LocalDataManager.FilePath));
            return $"{Value("Coins")} coins, bikes {Value("dghrghrfh")}";

            // For an absent key IndexOf gives -1, ElementAtOrDefault turns that into null, and the
            // text then holds nothing in its place, so a missing entry doesn't throw.
            string? Value(string key) => values.ElementAtOrDefault(Array.IndexOf(keys, key));
        }
    }

    [Fact]
    public void Each_rider_sees_his_own_helmet_among_those_that_he_can_wear()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);
        var wardrobe = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;

        var pictures = new List<string>();
        // Rider 0 comes first and last. Three different pictures among four, with the last equal
        // to the first, mean that 0, 1 and 3 each have their own and that coming back to a rider
        // brings his picture back.
        foreach (var rider in (int[])[0, 1, 3, 0])
        {
            wardrobe.characterButtons[rider].OnSelectChar();
            game.RunFrames(5);
            pictures.Add(wardrobe.List.SceneObject.GetComponentsInChildren<VisualItemUI>()[0].ItemImage.Sprite!.Texture.Name);
        }

        Assert.Equal((3, pictures[0]), (pictures.Distinct().Count(), pictures[3]));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Where_nothing_free_is_left_neither_wardrobe_nor_shop_speaks_of_it()
    {
        using var game = new TestMenu();
        var items = ItemDataManager.Instance;
        // Puts every item that is unlocked by an ad or is Rare into the inventory, for all slots,
        // so that none is left to be given away.
        foreach (var item in items.ItemDataAllSO.GetAllItemDatas().Where(static i => i.AdUnlockable || i.ItemRarity == ItemRarity.Rare))
            items.OnItemAddedToInventory(item.ItemId, item.EquipmentSlot);

        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);
        var wardrobe = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        Assert.False(wardrobe.FreeItemButton.SceneObject.IsActive);

        game.Menu.Shop!.OpenToCategory(ShopCategoryType.Default);
        game.RunFrames(20);
        Assert.DoesNotContain(game.Menu.Shop.SceneObject.GetComponentsInChildren<Text>(), static t => t.Value == "Free today");
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Keys_alone_buy_a_helmet_and_the_rider_wears_it_everywhere()
    {
        using var game = new TestMenu();
        // The helmet that is free on this day isn't among the first ones.
        Clock.Use(static () => new DateTime(2024, 6, 14));
        // A helmet for 250 leaves 50 of these coins, too few for the next one that is tried on at
        // the end.
        Player.SetCurrency(300, Currency.Coins);
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);

        game.Press("rightArrow");
        var wardrobe = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        // Moving through the list only tries a helmet on: latestItemId follows the selection,
        // while the stored one stays 0 until the question is answered.
        var wanted = wardrobe.latestItemId;
        Assert.NotEqual(0, wanted);
        Assert.Equal(0, Worn);
        Answer(game, "enter");
        Assert.Equal((wanted, 50), (Worn, Player.Coins));
        Answer(game, null);

        // What he has is put on without a question.
        game.Press("leftArrow");
        game.Press("enter");
        Assert.Equal((0, 50), (Worn, Player.Coins));

        // What is too dear can be tried on, and stays in the garage.
        game.Press("rightArrow");
        // The first step right returns to the helmet just bought, this one reaches a helmet that
        // 50 coins can't pay. Enter must then open no question at all.
        game.Press("rightArrow");
        game.Press("enter");
        game.RunFrames(20);
        Assert.False(PopupController.HasWindow);
        game.Menu.SetMainMenuState(State.Garage);
        Assert.Equal((0, 50), (Worn, Player.Coins));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_helmet_is_paid_once_however_fast_the_player_presses()
    {
        using var game = new TestMenu();
        Player.SetCurrency(1000, Currency.Coins);
        ItemConfirmable Ask() => new ItemConfirmable.ItemBuilder().SetItem(1, ItemEquipmentSlot.Head).SetPrice(250, Currency.Coins).BuildAndOpen();

        // Two questions for the same helmet are open at once, which gives three chances to pay:
        // the first press, a second press on the same question, and the other question. Only the
        // first may succeed, so 1000 - 250 = 750 coins remain and item 1 is owned once.
        var (first, second) = (Ask(), Ask());
        Assert.True(first.OnRightBClicked());
        Assert.False(first.OnRightBClicked());
        Assert.False(second.OnRightBClicked());

        Assert.Equal(750, Player.Coins);
        Assert.Equal([0, 1], ItemDataManager.Instance.GetOwnedItemListForSlot(ItemEquipmentSlot.Head));
    }

    [Fact]
    public void There_is_one_free_item_a_day_for_each_part_of_the_body()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);
        var page = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        // Kept before the clicks, because freeItemID becomes -1 as soon as the item is taken.
        var free = page.freeItemID;

        page.FreeItemButton.Click();
        // The second click finds nothing more to take, and must leave both the inventory and the
        // worn helmet as they are.
        page.FreeItemButton.Click();

        Assert.Equal((free, free, -1), (Worn, page.latestItemId, page.freeItemID));
        Assert.Equal([0, free], ItemDataManager.Instance.GetOwnedItemListForSlot(ItemEquipmentSlot.Head));
        // Closing the news gives the list its selection back.
        Answer(game, null);
        game.RunFrames(30);
        Assert.Equal((free, false), (page.latestItemId, PopupController.HasWindow));
        Assert.Equal(ItemDataManager.Instance.GetItemDataWithIdForSlot(free, ItemEquipmentSlot.Head).ItemName, page.ItemInfoBox.NameText.Value);
        // The free item is counted for each slot by itself: after the one for the head is gone,
        // another part of the body still offers its own.
        page.Parts.Parts[1].Click();
        Assert.True(page.freeItemID > 0);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void The_free_item_costs_nothing_in_the_list_either_and_midnight_brings_the_next_one()
    {
        using var game = new TestMenu();
        // One minute before midnight. The clock reads this variable each time it is asked, so
        // changing it later moves the time of the running game.
        var now = new DateTime(2026, 5, 4, 23, 59, 0);
        Clock.Use(() => now);
        Player.SetCurrency(300, Currency.Coins);
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);
        var page = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        var free = page.freeItemID;

        // The list passes its normal price of 250, yet all 300 coins must remain, because this is
        // the free item of the day.
        page.OnSpecificItemClicked(free, 250, Currency.Coins);
        page.OnBuyOrEquipPressed();
        Assert.Equal((free, 300), (Worn, Player.Coins));
        Answer(game, null);
        Assert.False(page.FreeItemButton.SceneObject.IsActive);

        // 23:59 and two minutes make 00:01 of the next day. The page stays open, so it has to
        // notice the new day by itself within these frames and offer a different item.
        now = now.AddMinutes(2);
        game.RunFrames(60);
        Assert.True(page.FreeItemButton.SceneObject.IsActive && page.freeItemID > 0 && page.freeItemID != free);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_locked_rider_is_only_looked_at_until_the_players_level_brings_him()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        var page = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        // Pressed twice, so that a repeated press on a locked rider isn't taken for a choice
        // either: he is seen, but rider 0 stays chosen.
        Press(2);
        Press(2);
        Assert.Equal((2, 0), (Seen(), Chosen()));
        Assert.Equal((true, "XP level 4"),
            (page.ItemInfoBox.LockedButton.SceneObject.IsActive, page.ItemInfoBox.LockedButton.SceneObject.GetComponentsInChildren<Text>()[0].Value));
        // Leaving the page must bring the chosen rider back into the picture.
        game.Menu.SetMainMenuState(State.Garage);
        Assert.Equal(0, Seen());

        // Level 5 is past the level 4 named on the lock of rider 2, but not enough for riders 3
        // and 4. The page is entered again before the locks are read.
        Player.PlayerLevel = 5;
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        Assert.Equal([false, false, false, true, true], page.characterButtons.Select(static r => r.isLock));
        Press(2);
        game.Menu.SetMainMenuState(State.Garage);
        Assert.Equal((2, 2), (Seen(), Chosen()));
        Assert.Empty(game.Errors);

        void Press(int rider) => page.characterButtons[rider].OnClick();
    }

    [Fact]
    public void Where_ads_pay_one_brings_a_rider_and_he_stays_when_there_are_none_any_more()
    {
        using var game = new TestMenu();
        Player.PlayerLevel = 5;
        AdsManager.ignoreReward = false;
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        var page = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;
        page.characterButtons[4].OnClick();
        Assert.Equal((4, 0, true), (Seen(), Chosen(), page.ItemInfoBox.btUnlock.SceneObject.IsActive));

        // The flag changes before the unlocking and stays so while the page is left and entered
        // again, and rider 4 must remain his all the same. Rider 3 is still locked at level 5, so
        // only the one who was asked for has been opened.
        AdsManager.ignoreReward = true;
        page.ItemInfoBox.OnAdsUnlock();
        game.Menu.SetMainMenuState(State.Garage);
        game.Menu.SetMainMenuState(State.CustomizeCharacter);

        Assert.Equal((4, 4), (Seen(), Chosen()));
        Assert.Equal([false, false, false, true, false], page.characterButtons.Select(static r => r.isLock));
    }

    [Fact]
    public void Nobody_can_buy_what_only_a_locked_rider_could_wear()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeCharacter);
        game.RunFrames(20);
        var page = game.Menu.CustomizePlayerUI!.GetComponent<CustomizePlayerUI>()!;

        page.characterButtons[2].OnClick();
        game.RunFrames(20);

        // The elements serve only to count the rows; the place of each is the index into the data
        // of the list. An empty list would pass the last check without testing anything, hence
        // NotEmpty.
        var offered = page.List.SceneObject.GetComponentsInChildren<CharacterItemElementUI>().Select((_, place) => page.List.GetData(place)).ToList();
        Assert.NotEmpty(offered);
        Assert.All(offered, static i => Assert.True(i.Fits(isFemale: false), i.ItemName));
    }

    [Fact]
    public void Whoever_has_earned_a_test_drive_chooses_where_he_rides()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeBike);
        // Ads are declared ready and the reward is reported by hand, so no video has to run.
        // Phantom then becomes the current bike without being bought.
        AdManager.Instance!.IsInitialized = true;
        Bikes.TryToShowTestDriveAd(Bike.Phantom);
        AdManager.Instance.OnVideoRewardedMainThread();

        Assert.Equal((State.Levels, Bike.Phantom), (game.Menu.state, Bikes.CurrentBike));
        Assert.Equal($"Unlocked test drive for {Bikes.GetBikeDataForBike(Bike.Phantom).Name}!", Scenes.FindFirst<GenericPopupUI>()!.Confirmable!.Description);
        Answer(game, null);
        Assert.False(PopupController.HasWindow);
        Assert.Empty(game.Errors);
    }

    [Theory]
    [InlineData(false, false, "Connection issue", "No Ad Available for Test Drive")]
    [InlineData(true, false, "Test Drive Locked", "Test Drive Unlocks At\nLevel 3")]
    [InlineData(true, true, "Test Drive", "")]
    public void Whoever_asks_for_a_test_drive_hears_what_it_waits_for(bool hasAds, bool isOn, string told, string caption)
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(State.CustomizeBike);
        var page = game.Menu.CustomizeBikeUI!.GetComponent<BikeSelectionUI>()!;
        page.testDriveButton = page.Rect().Push("", Skin.Secondary);
        // Here a test drive has been earned before: the reward is reported, its popup is closed,
        // and the bike page is opened again, because the reward leads to the levels.
        if (isOn)
        {
            AdManager.Instance!.IsInitialized = true;
            Bikes.TryToShowTestDriveAd(Bike.Phantom);
            AdManager.Instance.OnVideoRewardedMainThread();
            PopupController.Instance!.EnqueueRequest(new CloseAllRequest());
            game.RunFrames(30);
            game.Menu.SetMainMenuState(State.CustomizeBike);
        }
        // The manager has to be gone before SetTestDriveButton is called, since that call picks
        // the caption.
        if (!hasAds) AdManager.Instance!.DestroyNow();
        page.SelectBikeWithID((int)Bike.Trial, onDisable: false, isClick: false);

        page.SetTestDriveButton();
        page.OnTestDrivePressed();
        game.RunFrames(20);

        // The button ends up inactive in all three cases; only its caption and the title of the
        // popup tell them apart.
        Assert.Equal((caption, false), (page.testDriveButton.text!.Value, page.testDriveButton.SceneObject.IsActive));
        Assert.Equal(told, Scenes.FindFirst<GenericPopupUI>()!.Confirmable!.Title);
    }

    /// <summary>
    /// Seen follows the rider on show, Chosen the one who is kept. The tests compare both, because
    /// looking at a locked rider may change only the first.
    /// </summary>
    static int Seen() => CharacterMoveMenu.Instance!.selectIndex;

    static int Chosen() => RiderTemplates.Chosen;

    /// <summary>Opens a question with a key, and says yes to it. Without a key it is open already.</summary>
    static void Answer(TestMenu game, string? key)
    {
        if (key is not null) game.Press(key);
        // Enter is pressed only once a popup has reached Opened, not while it is still on its way.
        // The frames afterwards let the answer take effect before the caller goes on.
        game.RunUntil(static () => Scenes.FindAll<GenericPopupUI>().Exists(static p => p.CurrentState == GenericPopupUI.State.Opened), seconds: 2);
        game.Press("enter");
        game.RunFrames(15);
    }
}
