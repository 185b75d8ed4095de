/*
 * Rides whole levels in a TestMenu, the complete game without a player, and checks what the menu
 * and its map make of the outcome. Tests get into a level through keys on the map or
 * SceneController.Ride, let Win bring the run to its goal, and leave through InGameUIController,
 * whose toMain flag picks the garage or the map. LevelDataManager, LocalDataManager and
 * LevelController are reached as shared instances, so each test opens its own game first and
 * changes the data only after that.
 */
namespace Brackenride.Tests;

/// <summary>From the garage over the map into a level and back, in the whole game.</summary>
public sealed class MapWayTests
{
    static LevelSelectionUI Map => MainMenuUI.Instance!.LevelSelection!;

    /// <summary>
    /// Windows that are closed but still hang under the controller are left out by root.IsActive,
    /// so an empty array means that nothing is open.
    /// </summary>
    static string[] Windows => [.. PopupController.Instance!.SceneObject.GetComponentsInChildren<GenericPopupUI>()
        .Where(static w => w.root.IsActive).Select(static w => w.titleText.Value)];

    [Fact]
    public void Keys_lead_into_a_level_and_the_map_shows_what_it_has_won()
    {
        using var game = new TestMenu();
        var levels = LevelDataManager.Instance;
        var (first, second) = (levels.GetIndexFromOrderNumber(0), levels.GetIndexFromOrderNumber(1));

        // From Ride the way goes left, from Home down, from anything else up. Nine presses are the
        // limit, so a broken path ends in the failed check of the menu state below and not in an
        // endless loop.
        for (var presses = 0; presses < 9 && EventSystem.Selected!.Name != "Levels"; presses++)
            game.Press(EventSystem.Selected.Name switch { "Ride" => "leftArrow", "Home" => "downArrow", _ => "upArrow" });
        game.Press("enter");
        Assert.Equal((MainMenuState.Levels, first), (game.Menu.GetCurrentState(), Map.IDofSelectedButton));
        game.Press("enter");
        Win(game, first);

        // With toMain false the player lands on the map, where the level after the one just won
        // must already be selected.
        InGameUIController.Instance!.OnMenuButtonClicked(toMain: false);
        game.RunFrames(5);
        Assert.Equal((MainMenuState.Levels, second), (game.Menu.GetCurrentState(), Map.IDofSelectedButton));
        // The lock is looked at only after 200 more frames, which leaves the map time to take it
        // off.
        game.RunFrames(200);
        Assert.False(Map.SceneObject.GetComponentsInChildren<LevelButton>().First(b => b.Index == second).IsLocked);

        game.Press("enter");
        game.RunUntil(() => LevelController.Instance.LevelID == second, seconds: 1);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_second_round_without_its_missions_opens_no_level_on_the_map()
    {
        const int ridden = LevelDataManager.SecondRoundLevelIndexOffset + 85, next = LevelDataManager.SecondRoundLevelIndexOffset;
        using var game = new TestMenu();
        LevelDataManager.Instance.SkipLevelWithID(237);
        // No chest calls him away.
        LocalDataManager.Instance.LevelProgressRewardsClaimed = MapRewards.All.LevelProgressUnlocks.ToDictionary(static u => u.RewardID, static _ => true);
        Map.SetSelectedIndex(ridden);
        SceneController.Instance.Ride(ridden);
        Win(game, ridden);
        // The goal was reached and the round still counts as lost, which is what the frames below
        // depend on: a victory would be a reason to open the next level.
        Assert.Equal(GameResult.Defeat, LevelController.Instance.GameResult);

        InGameUIController.Instance!.OnMenuButtonClicked(toMain: false);
        // Looks after each of the 60 frames and not just at the end, so a lock that fades for a
        // moment and comes back fails as well.
        for (var frame = 0; frame < 60; frame++)
        {
            game.RunFrames(1);
            Assert.Equal(1, Map.SceneObject.GetComponentsInChildren<LevelButton>().First(static b => b.Index == next).LockedCanvasGroup.Alpha);
        }
    }

    [Theory]
    [InlineData("Later", true)]
    [InlineData("Never", false)]
    public void Players_who_win_again_are_asked_for_a_rating(string answer, bool asksAgain)
    {
        using var game = new TestMenu();
        // Before a store page is set the request must be turned down.
        Assert.False(RateMePopupController.TryOpenRateMe());
        Helpers.StorePage = "https://store.example/";
        var levels = LevelDataManager.Instance;
        var level = levels.GetFirstLevelIndex();
        for (var win = 0; win < 3; win++)
        {
            SceneController.Instance.Ride(level);
            Win(game, level);
            game.RunFrames(60);
            // Only the second win (win == 1) asks. The first is too early, and the third stays
            // quiet after either answer.
            Assert.Equal(win == 1 ? ["Enjoying the ride?"] : [], Windows);
            if (win == 1)
            {
                PopupController.Instance!.SceneObject.GetComponentsInChildren<GenericButton>().First(b => b.Name == answer).Click();
                game.RunFrames(60);
                Assert.Empty(Windows);
            }
            InGameUIController.Instance!.OnMenuButtonClicked(toMain: true);
            game.RunFrames(5);
        }

        // 25 levels later.
        LocalDataManager.Instance.LevelStars = [.. Enumerable.Repeat(1, 30)];
        // The stars were written straight into the save, so the level data has to be loaded again
        // before it counts 30 finished levels.
        levels.ForceLoadLevelData();
        RateMePopupController.TryOpenRateMe();
        game.RunFrames(60);
        Assert.Equal(asksAgain ? 1 : 0, Windows.Length);
    }

    [Fact]
    public void Every_page_of_a_level_can_lead_on_to_the_next_one()
    {
        using var game = new TestMenu();
        var levels = LevelDataManager.Instance;
        SceneController.Instance.Ride(levels.GetIndexFromOrderNumber(0));
        game.RunUntil(static () => LevelController.Instance.PlayerBike is not null && !Curtain.IsDown, seconds: 20);

        // The second press comes while the level is on its way.
        for (var press = 0; press < 2; press++) InGameUIController.Instance!.GetUI<InGameUI_On>()!.LoadLevelWithCurrentIndex();

        Assert.Equal(levels.GetIndexFromOrderNumber(1), LevelController.Instance.LevelID);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Whoever_is_promised_a_chest_is_led_to_the_level_behind_it()
    {
        using var game = new TestMenu();
        game.Menu.SetMainMenuState(MainMenuState.Levels);
        game.RunFrames(60);
        var teaser = ChestMarker.AddTeaser(Map.Rect());
        teaser.SetReward(MapRewards.All.LevelProgressUnlocks[^1]);
        // UnlocksAfterLevel is one lower than the number the player reads: 49 would give "Beat
        // Level 50 to Unlock". The level buttons below are compared with the same raised number.
        var (view, number) = (Map.GetComponentInChildren<ScrollView>()!, MapRewards.All.LevelProgressUnlocks[^1].UnlocksAfterLevel + 1);
        Assert.Equal($"Beat Level {number} to Unlock", teaser.RequirementText.Value);

        teaser.GetComponent<Button>()!.Click();
        game.RunFrames(60);

        Assert.Contains(Map.GetAllLevelButtons(), b => b.usedLevelData!.OrderNumber == number
            && Helpers.IsPartiallyVisibleByDirection(b.Rect(), view.Rect(), isHorizontal: true));
    }

    /// <summary>
    /// Waits for the bike of this very level, since one from an earlier ride could still be there,
    /// and for the curtain to rise. Holding "w" sets the run going, and only a running game is told
    /// that its goal is reached. The key is let go at the end so that the next ride starts without
    /// it.
    /// </summary>
    static void Win(TestMenu game, int level)
    {
        game.RunUntil(() => LevelController.Instance is { PlayerBike: not null } run && run.LevelID == level && !Curtain.IsDown, seconds: 20);
        InputSystem.Keyboard!["w"] = 1;
        game.RunUntil(static () => LevelController.Instance.GameState == GameState.Running, seconds: 5);
        LevelController.Instance.SetGoalReached();
        InputSystem.Keyboard["w"] = 0;
    }
}
