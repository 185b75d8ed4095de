namespace Brackenride.Tests;

/// <summary>Somebody who presses whatever he finds, as fast as he can.</summary>
public sealed class MenuFuzzTests : IDisposable
{
    static readonly string[] _keys = ["enter", "enter", "enter", "escape", "leftArrow", "rightArrow", "upArrow", "downArrow"];

    public void Dispose() => HomeRaceServer.HasHouseRiders = true;

    [Theory]
    [InlineData(4)]
    [InlineData(2)]
    [InlineData(3)]
    public void Random_presses_break_nothing_and_open_each_chest_once(int seed)
    {
        // Whoever finds somebody to race is gone for long, and he is here for the chests.
        HomeRaceServer.HasHouseRiders = false;
        using var game = new TestMenu();
        LevelDataManager.Instance.UnlockAllLevels();
        var (random, notices) = (new Random(seed), new List<RewardNotice>());
        RewardData.Shown += notices.Add;

        for (var press = 0; press < 1500; press++)
        {
            var key = _keys[random.Next(_keys.Length)];
            if (key == "enter" && EventSystem.Selected?.Name is "Quit" or "Ride") key = "escape";
            game.Press(key);
            if (random.Next(4) == 0) game.RunFrames(random.Next(60));
            if (press % 60 == 0 && game.Menu.GetCurrentState() == MainMenuState.Garage) game.Menu.SetMainMenuState(MainMenuState.Levels);
        }
        RewardData.Shown -= notices.Add;

        var claimed = LevelProgressUnlocksSO.GetCurrentClaimedList().Count(static c => c.Value);
        Assert.True(claimed > 1, $"Only {claimed} chests were opened.");
        Assert.Equal(claimed, notices.Count + LocalDataManager.Instance.UnopenedBoxes.Length);
        Assert.Empty(game.Errors);
    }
}
