/*
 * Checks what reaching the goal pays and saves in each kind of run: normal, practice, test mode,
 * second round and race. Each test gets a game from Ride, changes the run before the goal if it
 * needs to, lets the scripted rider finish or calls SetGoalReached itself, and then compares the
 * run's result with the local save.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>What a ridden level is worth, from the start to the save.</summary>
public sealed class FinishTests
{
    static LocalDataManager Saved => LocalDataManager.Instance;

    [Fact]
    public void A_finish_wins_stars_coins_and_experience_once_whatever_happens_at_the_goal()
    {
        using var game = Ride();
        // Somebody who listens fails, and the goal's second gate is ridden through as well.
        game.Run.OnGameFinished += static () => throw new InvalidOperationException("on purpose");
        game.RideToGoal();
        // A second arrival, which must not pay again; the sums below allow for one payment.
        game.Run.SetGoalReached();
        game.RunFor(1);

        var (stars, time) = (game.Run.GetStarsGot(), game.Run.GameTime);
        Assert.Equal(stars, Saved.LevelStars[0]);
        Assert.Equal(time, Saved.LevelTimes[0]);
        // The finish pays 500 and the stars add to it: three stars make 500 + 500 = 1000, one star
        // 600.
        Assert.Equal(500 + new[] { 0, 100, 250, 500 }[stars], Saved.Coins);
        // Each star gives 250. The rest depends on the ride, so it gets a wide margin here, and
        // the next line checks the exact sum.
        Assert.InRange(Saved.PlayerExperience, stars * 250, stars * 250 + 10000);
        Assert.Equal(LevelExperienceManager.Instance!.TotalExpGainedDuringLevel, Saved.PlayerExperience);
        Assert.True(game.Run.WasNewRecord);
        // The win must also have opened the next level.
        Assert.False(LevelDataManager.Instance.IsLevelLocked(LevelDataManager.Instance.GetNextMainLevelIDfromID(0, LevelSelectFilter.NoFilter)));
    }

    [Fact]
    public void A_finish_that_fails_half_way_is_over_and_pays_no_second_time()
    {
        using var game = Ride();
        game.RunUntil(() => game.Run.IsGameRunning, seconds: 5);
        // Somewhere behind the coins.
        LevelExperienceManager.Instance!.PlayerLevelDataSO = null!;

        for (var pass = 0; pass < 3; pass++)
        {
            try { game.Run.SetGoalReached(); }
            catch (NullReferenceException) when (pass == 0) { }
        }

        // 500 for the finish and 500 for three stars, paid once in spite of three calls.
        Assert.Equal(1000, Saved.Coins);
        Assert.Equal((GameState.GameOver, 3), (game.Run.GameState, Saved.LevelStars[0]));
    }

    [Fact]
    public void Enter_leads_from_a_won_level_to_the_next()
    {
        using var game = Ride();
        game.RideToGoal();
        game.RunFor(0.5f);
        var next = LevelDataManager.Instance.GetNextMainLevelIDfromID(0, LevelSelectFilter.NoFilter);

        // Whoever is in a hurry doesn't wait for the end of the celebration.
        game.Press(InputType.accept);
        game.RunFor(0.5f);
        // The first press came during the celebration; this one leads on.
        game.Press(InputType.accept);
        Assert.Equal(next, game.Run.LevelID);

        // The level's number changes with the key press, but the bike takes a moment to appear.
        game.RunUntil(() => game.Run.PlayerBike is { IsAlive: true }, seconds: 2);
        Assert.Equal(next, game.Run.MetaData!.UniqueLevelID_DONT_TOUCH);
        Assert.True(InGameUIController.Instance!.GetUI<InGameUI_On>()!.SceneObject.IsActive);
    }

    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Practice_and_the_test_mode_win_nothing(bool isPractice, bool isTestMode)
    {
        using var game = Ride();
        // Ride has switched this off, so the test sets it again after the restart.
        game.Run.DEBUG_TESTAUSTILA = isTestMode;
        if (isPractice) game.Run.SetIsTournamentPractise();
        game.RideToGoal();

        Assert.Equal(GameResult.Victory, game.Run.GameResult);
        Assert.Equal((0, 0, 0), (Saved.Coins, Saved.PlayerExperience, Saved.LevelStars.Length));
    }

    [Fact]
    public void A_second_round_with_missions_left_pays_coins_but_no_stars()
    {
        using var game = Ride();
        // The offset alone is the second round of level 0.
        game.Run.SetLevelIndex(LevelDataManager.SecondRoundLevelIndexOffset);
        game.RideToGoal();

        // The rider gets to the goal, but open missions still make it a defeat.
        Assert.Equal(GameResult.Defeat, game.Run.GameResult);
        Assert.InRange(Saved.Coins, 100, 500);
        Assert.Empty(Saved.LevelStarsSecondRound);
        // Whoever never gets them done may leave the level out one day.
        Assert.True(game.Run.FallsInLevel > 0);
    }

    /// <summary>
    /// Winning a race gives 1000 experience and losing one 500, plus what the ride itself earns.
    /// </summary>
    [Theory]
    [InlineData(true, 500)]
    [InlineData(false, 1000)]
    public void A_race_is_lost_to_an_opponent_who_was_there_before(bool wasThere, int experience)
    {
        using var game = Ride();
        game.Run.GameType = GameType.Ranked;
        // Set before the goal, since the result depends on whether the opponent has finished by
        // then.
        game.Run.SetGhost(new Opponent { IsFinished = wasThere });
        game.RideToGoal();

        Assert.Equal(wasThere ? GameResult.Defeat : GameResult.Victory, game.Run.GameResult);
        Assert.InRange(LevelExperienceManager.Instance!.TotalExpGainedDuringLevel, experience, experience + 10000);
        Assert.Equal((0, 0), (Saved.Coins, Saved.LevelStars.Length));
    }

    /// <summary>A level as players meet it, with the scripted rider in the saddle.</summary>
    static TestGame Ride()
    {
        var game = TestGame.RiddenLevel(0);
        game.Run.DEBUG_TESTAUSTILA = false;
        // Restarts once the test mode is off, so that the whole run counts. The bike is gone for a
        // moment, hence the wait.
        game.Press(InputType.restart);
        game.RunUntil(() => game.Run.PlayerBike is not null, seconds: 1);
        return game;
    }

    /// <summary>
    /// An opponent without a body: IsFinished is the one thing the tests set. The events drop their
    /// listeners and never fire, and Rigidbody is null, so a race must finish without using it.
    /// </summary>
    sealed class Opponent : IGhostBike
    {
        public event Action OnGhostDied { add { } remove { } }

        public event Action OnBikeDestroyed { add { } remove { } }

        public Rigidbody Rigidbody => null!;

        public float YRotation => 0;

        public bool IsReplayGhost => false;

        public bool IsFinished { get; set; }

        public void SetFinished() => IsFinished = true;

        public void SetBodyCollision(Collider other) { }

        public void SetDeathAfterFinished() { }
    }
}
