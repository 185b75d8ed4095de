/*
 * Plays from the first start, with a scripted rider and a few keys, until the levels, chests and
 * boxes on the way are done. The main loop asks IsRiding at each turn: during a ride it hands over
 * to Ride, otherwise it presses enter. Place is the measure of progress, and if it stays the same
 * for too long the test fails with the last thirty places. What _ridden, _leftOut and _boxes have
 * gathered is compared with the game's own data at the end.
 */
namespace Brackenride.Tests;

/// <summary>Somebody who begins with the game, rides as people do, and otherwise presses the button that is chosen already.</summary>
public sealed class NewPlayerTests : IDisposable
{
    const int LastLevel = 21;

    /// <summary>Frames between two looks at a ride, and for which nothing may change away from one.</summary>
    const int Look = 50, LongestWait = 1500;

    /// <summary>Seconds of one run, and falls in a level, after which he has had enough of it.</summary>
    const float LongestRide = 300;
    const int MostFalls = 12;

    readonly HeadlessHost _host = new();
    readonly LogRecorder _log = new();
    readonly HashSet<int> _ridden = [];
    readonly List<int> _leftOut = [];
    int _boxes, _pause;

    static LevelController Run => LevelController.Instance;

    /// <summary>
    /// The "or" belongs to the pattern, so the raised curtain and the menu state Null are needed
    /// for both game states.
    /// </summary>
    static bool IsRiding =>
        !Curtain.IsDown && MainMenuUI.Instance is { state: MainMenuState.Null } && Run.GameState is GameState.NotStarted or GameState.Running;

    /// <summary>
    /// Read from left to right: a reward is asked for only once level 20 is open, one before
    /// LastLevel.
    /// </summary>
    static bool HasAll => LevelDataManager.Instance.GetHighestOpenLevelNumber() >= LastLevel - 1
        && MapRewards.All.GetAndClaimUnlockedRewardIfExists() is null && LocalDataManager.Instance.UnopenedBoxes is [];

    static string Place =>
        $"{MainMenuUI.Instance!.state}, level {Run.LevelID} {Run.GameState}, "
            + $"{LevelProgressUnlocksSO.GetCurrentClaimedList().Count} chests, {EventSystem.Selected?.Name} is chosen";

    public void Dispose()
    {
        _host.Dispose();
        _log.Dispose();
    }

    /// <param name="framesBetweenPresses">One is in a hurry, the other looks at everything first.</param>
    /// <param name="hopelessLevel">He falls there whatever he does.</param>
    [Theory]
    [InlineData(10, -1)]
    [InlineData(150, 10)]
    public void He_meets_every_chest_box_and_bonus_level_on_his_way_and_is_never_stuck(int framesBetweenPresses, int hopelessLevel)
    {
        _pause = framesBetweenPresses;
        GameStart.Play();
        Assert.True(_host.RunUntil(static () => LevelController.Instance is { PlayerBike: not null } && !Curtain.IsDown, seconds: 20));
        BoxCeremonyManager.Instance!.CeremonyClose += () => _boxes++;
        var hands = new SceneObject("Hands").AddComponent<ScriptedRider>(static r => r.Style = RiderStyle.Safe.Other(3) with { Reaction = 0.1f });
        hands.SceneObject.KeepAcrossLoads();

        var story = new List<string>();
        // Press runs exactly _pause frames, so waited counts the frames since Place last changed:
        // at 10 a press the 150th press without a change fails, at 150 the tenth.
        for (var waited = 0; !HasAll; waited += _pause)
        {
            if (IsRiding)
            {
                Ride(hands, hopelessLevel);
                waited = 0;
            }
            else Press("enter");
            if (story.LastOrDefault() != Place) (waited, story) = (0, [.. story, Place]);
            Assert.True(waited < LongestWait, $"Stuck: {string.Join('\n', story.TakeLast(30))}");
        }

        var levels = LevelDataManager.Instance;
        var onTheWay = levels.Levels.Where(static l => l.OrderNumber < LastLevel).Select(static l => l.ID).ToArray();
        Assert.Empty(onTheWay.Except(_ridden));
        // With -1 the list can't hold the level, with 10 it must have been skipped. Other skipped
        // levels do not fail the test.
        Assert.Equal(hopelessLevel >= 0, _leftOut.Contains(hopelessLevel));
        Assert.Equal(MapRewards.All.LevelProgressUnlocks.Count, LevelProgressUnlocksSO.GetCurrentClaimedList().Count);
        Assert.Equal(MapRewards.All.LevelProgressUnlocks.Count(static u => u.Reward.storeItemType == RewardData.Type.Box), _boxes);
        Assert.Empty(_log.Errors);
    }

    void Ride(ScriptedRider hands, int hopelessLevel)
    {
        _ridden.Add(Run.LevelID);
        _host.RunFrames(Look);
        // The ride may have ended during those frames; the main loop then decides anew.
        if (!IsRiding) return;
        if (Run.LevelID == hopelessLevel && Run.PlayerBike is { IsAlive: true } bike) bike.SetBikeExploded();
        // Below both limits the ride goes on, and the main loop comes back for another look.
        if (Run.GameTime < LongestRide && Run.FallsInLevel < MostFalls) return;

        _leftOut.Add(Run.LevelID);
        // The scripted rider rests while the pause menu is worked, and must be on again for the
        // next level.
        hands.Enabled = false;
        Press("escape");
        var skip = InGameUIController.Instance!.GetUI<InGameUI_Pause>()!.SkipButton;
        Assert.True(skip.IsActive);
        skip.GetComponentInChildren<GenericButton>()!.Click();
        hands.Enabled = true;
    }

    void Press(string key)
    {
        // Two frames down and the rest up, so _pause must not be below 2.
        InputSystem.Keyboard![key] = 1;
        _host.RunFrames(2);
        InputSystem.Keyboard[key] = 0;
        _host.RunFrames(_pause - 2);
    }
}
