/*
 * Checks how flips and metres on one wheel are counted and what they pay in coins and points. The
 * flip test turns the bike by hand and listens to OnFlip. The tests of the notes feed tricks to
 * the first note of the page with OnTrickAdded and then call OnLanding, which closes the
 * collection, so the order of these calls matters.
 */
using static Brackenride.TrickTypes;

namespace Brackenride.Tests;

public sealed class TrickTests
{
    /// <summary>
    /// Each number is a nose angle to turn to, one after another. A turn to 275 is not yet a flip,
    /// one to 300 is. Going to -330 and back to 0 counts twice, and the second flip is number 2
    /// although its direction differs.
    /// </summary>
    [Theory]
    [InlineData("300", "back 1")]
    [InlineData("660", "back 1, back 2")]
    [InlineData("-330", "front 1")]
    [InlineData("-330 0", "front 1, back 2")]
    [InlineData("80 0", "")]
    [InlineData("-100 -30 0", "")]
    [InlineData("275", "")]
    public void A_flip_goes_over_the_top_and_comes_back_to_nearly_level(string noseUp, string flips)
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        var seen = new List<string>();
        LevelController.Instance.OnFlip += (isBackflip, degree) => seen.Add($"{(isBackflip ? "back" : "front")} {degree}");
        var angle = 0f;
        foreach (var to in noseUp.Split(' ').Select(float.Parse))
        {
            while (angle != to)
            {
                // The last step is cut to what remains, so angle meets the target exactly and the
                // loop ends: 275 takes 27 steps of 10 and one of 5.
                angle += Math.Clamp(to - angle, -10, 10);
                // Put back at 60 m before every step, the bike never lands, which keeps all turns
                // within one jump.
                ride.Bike.Place(new Vector3(0, 60, 0), Rotations.Euler(-angle, 0, 0));
                ride.Run(Time.Step);
            }
        }

        Assert.Equal(flips, string.Join(", ", seen));
    }

    /// <summary>
    /// Three flips pay 15 coins and four pay 20, which ten do not exceed; 0 and 11 pay nothing.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(3, 15)]
    [InlineData(4, 20)]
    [InlineData(10, 20)]
    [InlineData(11, 0)]
    public void The_more_flips_in_a_jump_the_more_coins(int degree, int coins) => Assert.Equal(coins, TrickController.GetCoinRewardFromFlip(degree));

    [Fact]
    public void Metres_on_the_rear_wheel_outlive_the_bike_that_rode_them()
    {
        using var game = TestGame.Level(0);
        game.Hold(InputManager.InputType.moveGas);
        game.RunUntil(() => game.Run.WheelieDistance > 0.5f, seconds: 10);
        var before = game.Run.WheelieDistance;

        game.Run.SetCheckpointButtonClicked();
        Assert.Equal(before, game.Run.WheelieDistance, 0.001f);
        game.Release(InputManager.InputType.moveGas);
        game.RunFor(0.5f);
        // A count begun anew would lie below the old figure; the half metre above it leaves room
        // for rolling on without gas.
        Assert.InRange(game.Run.WheelieDistance, before, before + 0.5f);
    }

    /// <summary>
    /// Metres are shown as 12.50 but counted as 12, so with one flip the count is 13. The text puts
    /// the front flip first although it was added last.
    /// </summary>
    [Theory]
    [InlineData("1 X BACKFLIP ", 20, 1, BACKFLIP)]
    [InlineData("1 X FRONTFLIP 1 X BACKFLIP ", 60, 2, BACKFLIP, FRONTFLIP)]
    [InlineData("1 X FRONTFLIP 12.50m WHEELIE ", 48, 13, WHEELIE, FRONTFLIP)]
    [InlineData("12.50m STOPPIE ", 25, 12, STOPPIE)]
    public void Every_kind_of_trick_raises_the_worth_of_all(string text, int points, int count, params TrickTypes[] tricks)
    {
        using var game = TestGame.Level(0);
        var page = InGameUIController.Instance!.GetUI<InGameUI_On>()!;
        var note = page.trickNotificationUI[0];

        foreach (var trick in tricks)
        {
            // The first metres on one wheel don't count yet.
            if (trick is WHEELIE or STOPPIE) note.OnTrickAdded(9, trick);
            // Metres add up, 9 + 3.5 = 12.50, while a flip given the same 3.5 is still shown as
            // one.
            note.OnTrickAdded(3.5f, trick);
        }
        Assert.True(note.OnLanding());
        // A second landing without new tricks has nothing to pay out.
        Assert.False(note.OnLanding());

        Assert.Equal((text, $"+ {points} EXP"), (note.TrickText.Value, note.rewardText.Value));
        var (gained, _) = page.GetGainedPointsDuringGame();
        Assert.Equal((points, count), (gained[^1].points, gained[^1].count));
        game.RunFor(2);
        Assert.False(note.SceneObject.IsActive);
    }

    [Fact]
    public void A_pause_in_the_middle_of_a_ceremony_costs_no_later_tricks()
    {
        using var game = TestGame.Level(0);
        var page = InGameUIController.Instance!.GetUI<InGameUI_On>()!;
        var note = page.trickNotificationUI[0];
        note.OnTrickAdded(1, BACKFLIP);
        note.OnLanding();
        game.RunFor(0.5f);

        // Switched off half a second after the landing; the celebration flag must still be cleared
        // once the page has been back for 2 seconds.
        page.SceneObject.SetActive(false);
        game.RunFor(1);
        page.SceneObject.SetActive(true);
        game.RunFor(2);
        Assert.False(note.isCelebrating);
    }

    /// <summary>
    /// The factor is 5 up to the three-star time, 3 at about 1.83 times that time and 1 at three
    /// times.
    /// </summary>
    [Theory]
    [InlineData(0.9f, 5)]
    [InlineData(1, 5)]
    [InlineData(1 + 1 / 1.2f, 3)]
    [InlineData(3, 1)]
    public void Fast_rides_make_tricks_worth_more(float shareOfBestTime, float factor)
    {
        using var game = TestGame.Level(0);
        game.Run.OverrideGameTime(LevelDataManager.Instance.GetTargetTimeFor3Stars(0) * shareOfBestTime);

        Assert.Equal(factor, TrickNotificationUI.GetTimeModifier(), 0.001f);
    }
}
