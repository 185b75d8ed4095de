/*
 * Opens the level map on a made-up career, with a number of levels of which the first few are
 * finished, and checks selection, input, rewards, chests and filters. `TestMap` prepares the
 * career, opens and closes the map and sends keys and clicks; `Seen` gives the button of a level,
 * or null if it has none at the moment. Level numbers start at 0, so with n finished the next one
 * is number n. Stars, coins and selected levels live in shared managers, so what a test sets there
 * before `Open` decides what the map shows.
 */
namespace Brackenride.Tests;

public sealed class MapTests
{
    [Theory]
    [InlineData(1, 0)]
    [InlineData(3, 1)]
    [InlineData(24, 0)]
    [InlineData(24, 23)]
    [InlineData(24, 24)]
    [InlineData(90, 60)]
    public void The_map_opens_at_the_level_that_is_next(int levels, int finished)
    {
        using var game = new TestMap(levels, finished);
        // A chest that still waits would open its window and keep levels from being started, so
        // tests that aren't about chests claim them first.
        game.ClaimChests();

        game.Open();

        // With all levels finished there is no next one and the last is chosen: 24 of 24 gives 23,
        // while 23 of 24 gives 23 as the level still to do.
        var next = Math.Min(finished, levels - 1);
        Assert.Equal(next, game.Map.IDofSelectedButton);
        Assert.False(game.Seen(next)!.IsLocked);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void Keys_lead_through_all_open_levels_and_no_further()
    {
        using var game = new TestMap(levels: 40, finished: 26);
        game.ClaimChests();
        game.Open();

        // The map opens at 26, so the first step left gives 25. Each level must also have its
        // button by then, which means the map has scrolled along.
        for (var id = 25; id >= 0; id--)
        {
            game.Press("leftArrow");
            Assert.Equal(id, game.Map.IDofSelectedButton);
            Assert.NotNull(game.Seen(id));
        }
        // Thirty steps are more than the 26 there are, so the last ones push against the first
        // locked level and must change nothing.
        for (var id = 0; id < 30; id++) game.Press("rightArrow");

        Assert.Equal(26, game.Map.IDofSelectedButton);
    }

    [Theory]
    [InlineData("enter", 3)]
    [InlineData("leftArrow leftArrow leftArrow enter", 0)]
    [InlineData("dpad/left dpad/left dpad/left buttonSouth", 0)]
    public void Keys_and_pad_start_the_chosen_level(string keys, int level)
    {
        using var game = new TestMap(levels: 5, finished: 3);
        game.ClaimChests();
        game.Open();

        foreach (var key in keys.Split(' ')) game.Press(key);

        // The chosen level is also remembered as the last one opened, which is where the map looks
        // later.
        Assert.Equal((level, level), (LevelController.Instance.LevelID, PlayerPrefsHelper.LastLevelOpened));
        Assert.True(SceneController.Instance.IsLevelLoaded || SceneController.Instance.isLoading);
    }

    [Fact]
    public void A_click_starts_open_levels_and_a_pull_none()
    {
        using var game = new TestMap(levels: 5, finished: 2);
        game.Open();

        // With two finished, level 2 is the open one and 3 is locked. The pull on level 0 moves 60
        // units before letting go and so counts as a drag. Only the plain click below may load
        // anything.
        game.Click(3);
        game.Click(0, pull: 60);
        Assert.False(SceneController.Instance.isLoading);
        game.Click(0);

        Assert.True(SceneController.Instance.isLoading);
        Assert.Equal(0, LevelController.Instance.LevelID);
    }

    /// <summary>The last level has no next one, and an early one is far from what is next.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(4)]
    [InlineData(29)]
    public void What_a_ride_has_won_is_shown_and_the_map_is_free_again(int ridden)
    {
        using var game = new TestMap(levels: 30, finished: ridden);
        game.ClaimChests();
        // Negative for level 29, the last of 30, so everything about the next level is skipped for
        // it.
        var next = TestMap.Levels.GetNextMainLevelIDfromID(ridden, LevelSelectFilter.NoFilter);
        LevelController.Instance.SetLevelIndex(ridden);
        // Told to the map before the stars are stored, while the level still has its old count.
        game.Map.HighLightGainedStarsOnNextOpen(next, revealLevel: true);
        TestMap.Levels.SetStarsFromLevel(ridden, 3);
        if (next >= 0) game.Map.IDofSelectedButton = next;

        game.Open();
        // The map first shows the state before the ride, with no stars and the next level locked,
        // although the stars are already stored. The three seconds then play the change.
        Assert.Equal(0, game.Seen(ridden)!.StarParent.Count);
        Assert.True(next < 0 || game.Seen(next)!.IsLocked);
        game.RunFor(3);

        Assert.Equal(3, game.Seen(ridden)!.StarParent.Count);
        Assert.True(next < 0 || !game.Seen(next)!.IsLocked);
        Assert.False(game.Map.ShouldOpenNewUnlock);
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void An_arrow_points_at_the_first_bonus_level_for_a_while()
    {
        using var game = new TestMap(levels: 30, finished: 4);
        game.ClaimChests();
        LevelController.Instance.SetLevelIndex(4);
        game.Map.HighLightGainedStarsOnNextOpen(5, revealLevel: true);
        TestMap.Levels.SetStarsFromLevel(4, 1);
        game.Open();
        game.RunFor(2);

        var arrow = game.Seen(1004)!.GetComponentInChildren<HighlightPointer>()!;
        var places = new HashSet<float>();
        // One step at a time, so that the highest and lowest point of the swing are both caught;
        // the distance between them shows that the arrow moves.
        for (var i = 0; i < 20; i++)
        {
            game.RunFor(Time.Step);
            places.Add(arrow.Transform.LocalPosition.Y);
        }
        Assert.InRange(places.Max() - places.Min(), 5, 10.1f);
        Assert.Equal(1, arrow.GetComponent<CanvasGroup>()!.Alpha);

        game.RunFor(6);
        // The arrow goes away by itself, with no key pressed.
        Assert.Null(game.Seen(1004)!.GetComponentInChildren<HighlightPointer>());
    }

    [Fact]
    public void One_level_at_a_time_wears_the_ring_of_choice()
    {
        using var game = new TestMap(levels: 5, finished: 2);
        game.Open();
        game.RunFor(1);
        Assert.Equal([2], Ringed());

        // Pointing is enough to move the choice; no click is needed.
        game.PointAt(1);
        game.RunFor(1);
        Assert.Equal([1], Ringed());

        // Counts a ring as visible above 0.1, so one that is still fading out a little isn't taken
        // for a second choice. Levels without a button are left out.
        int[] Ringed() => [.. Enumerable.Range(0, 5).Where(id => game.Seen(id) is { Ring.Alpha: > 0.1f })];
    }

    [Theory]
    [InlineData(3, 2)]
    [InlineData(1004, 0)]
    public void Only_the_stars_that_are_new_fall_in(int ridden, int before)
    {
        using var game = new TestMap(levels: 30, finished: 5);
        game.ClaimChests();
        LevelController.Instance.SetLevelIndex(ridden);
        game.Map.HighLightGainedStarsOnNextOpen(5, revealLevel: false);
        TestMap.Levels.SetStarsFromLevel(ridden, 3);

        game.Open();
        // Level 3 was finished with 2 stars, so these stand there from the start and one falls in.
        // Bonus level 1004 had none, so all three fall.
        Assert.Equal((before, false), (game.Seen(ridden)!.StarParent.Count, game.Seen(ridden)!.IsLocked));
        game.RunFor(1.5f);

        Assert.Equal(3, game.Seen(ridden)!.StarParent.Count);
    }

    [Fact]
    public void A_chest_waits_for_the_player_and_is_his_once()
    {
        using var game = new TestMap(levels: 8, finished: 3);
        var coins = LocalDataManager.Instance.Coins;
        game.Open();
        game.RunFor(0.5f);
        Assert.True(game.Map.ShouldOpenNewUnlock);
        // Closed before the window has come up, so the chest is still unclaimed and must be
        // offered again at the next opening.
        game.Close();
        game.Open();
        game.RunFor(3);
        Assert.Equal("Chest Unlocked", game.Window!.titleText.Value);

        game.Window.OnMiddleClicked();
        game.Window.OnCloseClicked();
        game.RunFor(2);
        // The map is opened a third time to see whether the claimed chest comes back; 1500 coins
        // in all means that it was paid once.
        game.Close();
        game.Open();
        game.RunFor(3);

        Assert.Equal(coins + 1500, LocalDataManager.Instance.Coins);
        Assert.False(game.Map.ShouldOpenNewUnlock);
    }

    [Fact]
    public void Chests_that_wait_open_one_after_the_other_and_keep_the_way_closed_until_then()
    {
        using var game = new TestMap(levels: 12, finished: 6);
        game.Open();
        // Enter would start the selected level, but two chests are still waiting, so it does
        // nothing.
        game.Press("enter");
        Assert.False(SceneController.Instance.isLoading);
        game.RunFor(2);
        Assert.Contains("level 3!", game.Window!.descriptionText.Value);

        game.Window.OnMiddleClicked();
        game.RunFor(1.5f);
        // The coins are on their way.
        Assert.Null(game.Window);
        // The second chest waits for the coins of the first to land, so its window comes only now.
        game.RunFor(5);

        Assert.Contains("level 5!", game.Window!.descriptionText.Value);
    }

    [Fact]
    public void The_map_can_show_only_levels_that_have_something_left()
    {
        using var game = new TestMap(levels: 30, finished: 8);
        game.ClaimChests();
        foreach (var id in (int[])[0, 1, 2, 5]) TestMap.Levels.SetStarsFromLevel(id, 3);
        // Also before the map was ever open.
        game.Map.ChangeFilter(LevelSelectFilter.LevelCompletion);
        game.Open();
        // Levels 0 to 7 are finished and drop out. Locked ones stay in: 9 is listed although only
        // 8 is open.
        Assert.Equal([8, 9], Shown().Take(2));

        game.Map.ChangeFilter(LevelSelectFilter.LevelStars);
        // Here only levels with three stars drop out, so 0, 1, 2 and 5 are missing. The choice
        // moves to 3, the first one left.
        Assert.Equal([3, 4, 6, 7, 8, 9], Shown().Take(6));
        Assert.Equal(3, game.Map.IDofSelectedButton);
        game.Press("rightArrow");
        game.Press("rightArrow");
        // Two steps lead from 3 over 4 to 6, since the hidden 5 is no stop on the way.
        Assert.Equal(6, game.Map.IDofSelectedButton);
        game.Close();
        game.Open();
        Assert.Equal(6, game.Map.IDofSelectedButton);

        foreach (var level in TestMap.Levels.NormalLevels) TestMap.Levels.SetStarsFromLevel(level.ID, 3);
        game.Map.ChangeFilter(LevelSelectFilter.LevelStars);
        // With nothing left to show, the map has to bear an empty list and come back from it when
        // the filter goes.
        Assert.Empty(Shown());
        game.Map.ChangeFilter(LevelSelectFilter.NoFilter);
        game.RunFor(0.1f);

        // Of the 30 levels only the first 20 have a button here, so the map makes them for a
        // stretch of itself and not for all.
        Assert.Equal(Enumerable.Range(0, 20), Shown());
        Assert.Empty(game.Errors);

        IEnumerable<int> Shown() => game.Map.GetAllLevelButtons().Select(static b => b.Index);
    }

    [Theory]
    [InlineData(LevelSelectFilter.LevelStars, true, 4)]
    [InlineData(LevelSelectFilter.LevelStars, false, 1)]
    [InlineData(LevelSelectFilter.LevelCompletion, true, 8)]
    [InlineData(LevelSelectFilter.LevelCompletion, false, 2)]
    public void Steps_lead_to_the_next_open_level_that_has_something_left(LevelSelectFilter filter, bool isNext, int level)
    {
        using var game = new TestMap(levels: 30, finished: 8);
        game.ClaimChests();
        TestMap.Levels.SetStarsFromLevel(3, 3);
        // The steps start from level 2. Forward by stars skips 3, which has all three, and gives
        // 4; backward gives 1. Forward by completion gives 8, the first unfinished one; backward
        // there is none, so the choice stays at 2.
        PlayerPrefsHelper.LastLevelOpened = 2;
        game.Open();

        game.Map.SelectNextLevelWithFilter(filter, isNext);

        Assert.Equal(level, game.Map.IDofSelectedButton);
    }

    [Fact]
    public void Levels_step_back_and_come_forward_again()
    {
        using var game = new TestMap(levels: 10, finished: 6);
        game.ClaimChests();
        game.Open();
        var (level, bonus) = (game.Seen(4)!, game.Seen(1004)!);

        game.Map.MinimizeAllBonusLevels();
        // Bonus level 1004 belongs to level 4, so that one steps back and its neighbour 5 keeps
        // its size.
        game.Map.MinimizeNormalLevelOnBonusLevelClicked(1004);
        game.RunFor(0.5f);
        Assert.Equal((true, true, false), (level.IsMinimized, bonus.IsMinimized, game.Seen(5)!.IsMinimized));
        Assert.True(level.Transform.LocalScale.X < 0.8f && bonus.Transform.LocalScale.X < 0.8f);
        game.Map.MaximizeAllNormalLevels();
        game.RunFor(0.5f);

        // Only normal levels were called forward, so the bonus level stays small.
        Assert.Equal((false, true, 1), (level.IsMinimized, bonus.IsMinimized, level.Transform.LocalScale.X));
    }

    [Fact]
    public void Pulling_the_map_makes_no_garbage()
    {
        using var game = new TestMap(levels: 60, finished: 59);
        game.ClaimChests();
        game.Open();
        var view = game.Map.GetComponentInChildren<ScrollView>()!;
        // One trip there and back first, so that whatever is made once on the way is already there
        // when the measuring begins.
        Scroll(3000);
        Scroll(-3000);

        // Counts only what this thread allocates, so the frames have to run on the test's own
        // thread for the result to mean anything.
        var before = GC.GetAllocatedBytesForCurrentThread();
        Scroll(3000);

        // The difference is taken before the assertion runs, so what that allocates isn't counted.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Scroll(float speed)
        {
            view.Velocity = new Vector2(speed, 0);
            game.RunFor(1);
        }
    }
}
