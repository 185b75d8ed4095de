/*
 * Drives the whole game with random keys from a fixed seed and checks that no errors are logged.
 * One test stays in the menu and balances opened chests against what they gave; the other also
 * rides, moves the clock and must find its way back to the garage every 150 presses. Chance and
 * the local Random get the same seed, and Chance is seeded before the TestMenu is built, so a
 * failing run can be repeated.
 */
namespace Brackenride.Tests;

/// <summary>Somebody who presses whatever he finds, as fast as he can. The game's dice have his seed too, so that his way can be gone again.</summary>
public sealed class MenuFuzzTests : IDisposable
{
    /// <summary>
    /// Enter stands here three times, so it comes up in three of eight presses and the walk opens
    /// more than it leaves.
    /// </summary>
    static readonly string[] _keys = ["enter", "enter", "enter", "escape", "leftArrow", "rightArrow", "upArrow", "downArrow"];

    /// <summary>
    /// The flag is static and would otherwise stay off for the tests that follow.
    /// </summary>
    public void Dispose() => HomeRaceServer.HasHouseRiders = true;

    [Theory]
    [InlineData(4)]
    [InlineData(2)]
    [InlineData(3)]
    public void Random_presses_break_nothing_and_open_each_chest_once(int seed)
    {
        // Whoever finds somebody to race is gone for long, and he is here for the chests.
        HomeRaceServer.HasHouseRiders = false;
        Chance.Seed(seed);
        using var game = new TestMenu();
        LevelDataManager.Instance.UnlockAllLevels();
        var (random, notices) = (new Random(seed), new List<RewardNotice>());
        RewardData.Shown += notices.Add;

        for (var press = 0; press < 1500; press++)
        {
            var key = _keys[random.Next(_keys.Length)];
            // Enter on Quit or Ride would lead out of the menu, so it turns into escape.
            if (key == "enter" && EventSystem.Selected?.Name is "Quit" or "Ride") key = "escape";
            game.Press(key);
            if (random.Next(4) == 0) game.RunFrames(random.Next(60));
            // Brings a player who is idling in the garage back to the map with its chests, at most
            // 25 times in 1500 presses.
            if (press % 60 == 0 && game.Menu.GetCurrentState() == MainMenuState.Garage) game.Menu.SetMainMenuState(MainMenuState.Levels);
        }
        RewardData.Shown -= notices.Add;

        var claimed = LevelProgressUnlocksSO.GetCurrentClaimedList().Count(static c => c.Value);
        Assert.True(claimed > 1, $"Only {claimed} chests were opened.");
        // Each chest leaves either a notice or an unopened box. One opened twice would add a
        // second of these but still only one claimed entry, and the sums would differ. The check
        // before it rules out an empty match of 0 and 0.
        Assert.Equal(claimed, notices.Count + LocalDataManager.Instance.UnopenedBoxes.Length);
        Assert.True(game.Errors.Count == 0, string.Join('\n', game.Errors));
    }

    /// <summary>He rides, races, wins, leaves, closes notices and plays past midnight.</summary>
    [Theory]
    [InlineData(5)]
    [InlineData(15)]
    public void Wherever_random_presses_lead_the_way_home_is_open(int seed)
    {
        Chance.Seed(seed);
        using var game = new TestMenu();
        var (random, now, trail) = (new Random(seed), new DateTime(2026, 12, 24, 20, 0, 0), new List<string>());
        // The clock reads the variable anew at each call, so adding an hour below moves the game's
        // time. It starts at 20:00, and the fourth added hour reaches midnight.
        Clock.Use(() => now);
        LevelDataManager.Instance.UnlockAllLevels();
        LocalDataManager.Instance.UnopenedBoxes = [BoxRarity.Rare, BoxRarity.Rare];

        for (var press = 1; press <= 1200; press++)
        {
            // The cases are tried in order, and a roll whose condition fails falls on to the next
            // that fits. A 0 without friends closes a notice; a 4 outside a running level forces
            // the menu if the state is Null and otherwise presses a key. Rolls from 8 up, 32 of
            // 40, are always keys.
            switch (random.Next(40))
            {
                case 0 when FriendListManager.Friends is [var friend, ..]:
                    NotificationCenterUI.Instance!.AddNewFriendNotification(friend);
                    break;
                case < 3:
                    Scenes.FindFirst<NotificationTextUI>()?.closeButton.Click();
                    break;
                case 3:
                    now = now.AddHours(1);
                    break;
                case < 6 when LevelController.Instance.IsGameRunning:
                    LevelController.Instance.SetGoalReached();
                    break;
                case < 8 when game.Menu.state == MainMenuState.Null:
                    InGameUIController.Instance!.ForceMenu(toMain: true);
                    break;
                default:
                    Press(EventSystem.Selected?.Name == "Quit" ? "escape" : _keys[random.Next(_keys.Length)]);
                    break;
            }
            game.RunFrames(random.Next(20));
            if (press % 150 == 0) GoHome();
        }
        Assert.True(game.Errors.Count == 0, string.Join('\n', game.Errors));

        void GoHome()
        {
            // A window over the garage counts as not yet home. Every fourth step is enter (i = 3,
            // 7, 11), for windows that escape alone does not close.
            for (var i = 0; i < 150 && (game.Menu.state != MainMenuState.Garage || PopupController.HasWindow); i++)
            {
                if (game.Menu.state == MainMenuState.Null && PauseButtonsUI.Instance!.Sheet.IsActive) PauseButtonsUI.Instance.menuButton.Click();
                // Only who says that he wants to quit leaves a tournament.
                if (game.Menu.state == MainMenuState.Tournament && PopupController.HasWindow) Press("rightArrow");
                Press(i % 4 == 3 || game.Menu.state == MainMenuState.Tournament && PopupController.HasWindow ? "enter" : "escape");
                game.RunFrames(20);
            }
            Assert.True(game.Menu.state == MainMenuState.Garage, $"The way home is closed:\n{string.Join('\n', trail.TakeLast(200))}");
        }

        // Notes the state after the key has worked, so the trail in the failure message shows
        // where each press led.
        void Press(string key)
        {
            game.Press(key);
            trail.Add($"{key}: {game.Menu.state}, {LevelController.Instance.GameState}, {EventSystem.Selected?.Name} is selected");
        }
    }
}
