/*
 * Rides level 0 with nothing but the throttle, first at a limited speed and then flat out, and
 * compares the latter with a scripted fast rider. RideNoFasterThan does the riding and returns
 * when the run is over.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>What the first level asks of those who ride it.</summary>
public sealed class FirstRideTests
{
    const float LongestRide = 60;

    [Theory]
    [InlineData(30)]
    [InlineData(40)]
    [InlineData(50)]
    public void A_careful_beginner_gets_through_without_a_fall(float kilometresPerHour)
    {
        using var game = TestGame.Level(0);
        var bike = game.Bike;

        RideNoFasterThan(kilometresPerHour, game);

        // A bike that was replaced on the way would be another object, so the same one means no
        // fall.
        Assert.Same(bike, game.Bike);
    }

    [Fact]
    public void Whoever_only_holds_the_throttle_gets_through_but_loses_two_seconds_and_two_stars()
    {
        float fast;
        using (var game = TestGame.RiddenLevel(0, RiderStyle.Fast))
        {
            game.RunUntil(() => game.Run.GameState == GameState.GameOver, LongestRide);
            fast = game.Run.GameTime;
        }

        using var held = TestGame.Level(0);
        RideNoFasterThan(float.PositiveInfinity, held);

        Assert.True(held.Run.GameTime > fast + 2, $"{held.Run.GameTime:0.0} s against {fast:0.0} s");
        Assert.Equal(1, held.Run.GetStarsGot());
    }

    /// <summary>
    /// Decides anew at each check whether to hold the throttle: 3.6 turns m/s into km/h, so a limit
    /// of 30 lets go at about 8.3 m/s. An infinite limit holds it while the bike is alive.
    /// </summary>
    static void RideNoFasterThan(float kilometresPerHour, TestGame game) => game.RunUntil(() =>
    {
        if (game.Run.PlayerBike is { IsAlive: true } bike && bike.Velocity.Z * 3.6f < kilometresPerHour) game.Hold(InputType.moveGas);
        else game.Release(InputType.moveGas);
        return game.Run.GameState == GameState.GameOver;
    }, LongestRide);
}
