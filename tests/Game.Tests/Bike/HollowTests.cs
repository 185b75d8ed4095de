/*
 * Rides two levels of the game and a built step at speed, and measures stars, height over the deck
 * and the change of velocity from step to step. The measuring is done inside the condition that is
 * handed to RunUntil, so the condition both watches or steers the ride and says when it is over.
 */
using InputType = Brackenride.InputManager.InputType;

namespace Brackenride.Tests;

/// <summary>Fast bikes are pressed into the ground in loops, at the feet of ramps and on steps. What carries them there must not throw them anywhere.</summary>
public sealed class HollowTests
{
    const int FirstGas = 85, RoundTheSun = 8;

    [Fact]
    public void Holding_the_gas_is_enough_for_three_stars_in_the_first_level_even_for_restless_fingers()
    {
        for (var ride = 0; ride < 8; ride++)
        {
            using var game = TestGame.Level(FirstGas);
            var bike = game.Bike;
            // Ride 0 never lets go; rides 1 to 7 release the gas for 0.08 s at 3.3 s, 5.6 s and so
            // on up to 17.1 s.
            var rest = 1 + 2.3f * ride;

            game.RunUntil(() =>
            {
                var isResting = ride > 0 && game.Run.GameTime > rest && game.Run.GameTime < rest + 0.08f;
                (isResting ? (Action<InputType>)game.Release : game.Hold)(InputType.moveGas);
                return game.Run.GameState == GameState.GameOver;
            }, seconds: 60);

            Assert.True(game.Run.GetStarsGot() == 3 && game.Bike == bike, $"{game.Run.GameTime:0.0} s with a rest at {rest:0.0} s\n{game.Story}");
        }
    }

    [Theory]
    [InlineData(60)]
    [InlineData(80)]
    [InlineData(100)]
    public void A_step_of_thirty_centimetres_throws_no_fast_bike(float speedKMH)
    {
        const float step = 60, height = 0.3f;
        // Each start lies 20 cm further on, so the wheels meet the edge at another point between
        // two physics steps.
        for (var from = 0f; from < 1.5f; from += 0.2f)
        {
            using var ride = new TestRide(new(-20, 0), new(step, 0), new(step + 0.001f, height), new(400, height)).Spawn(z: from).Begin();
            ride.Run(0.5f);
            ride.Hold(gas: true);
            ride.Push(new Vector3(0, 0, speedKMH / 3.6f));
            var highest = 0f;
            // Below the step this comes to about -0.3, so highest stays 0 until the bike rises
            // above its rest height on the upper deck.
            ride.RunUntil(() => { highest = MathF.Max(highest,
                ride.Bike.Position.Y - height - BikeTemplate.RestHeight); return ride.Bike.Position.Z > step + 100; }, 10);

            Assert.True(ride.Bike.IsAlive);
            Assert.InRange(highest, 0, 0.5f);
        }
    }

    [Fact]
    public void Loops_are_ridden_without_a_knock()
    {
        const float overhead = 0, knock = 3;
        using var game = TestGame.RiddenLevel(RoundTheSun);
        var (before, hardest, secondsOverhead) = (game.Bike.Velocity, 0f, 0f);

        game.RunUntil(() =>
        {
            if (game.Bike.Up.Y < overhead)
            {
                secondsOverhead += Time.Step;
                hardest = MathF.Max(hardest, Vector3.Distance(game.Bike.Velocity, before));
            }
            // Kept up to date outside the branch too, so that a difference spans one step only,
            // even the first one overhead.
            before = game.Bike.Velocity;
            return game.Run.GameState == GameState.GameOver;
        }, seconds: 60);

        // Without the 2 seconds as a lower limit, a ride that never hung upside down would pass
        // with a hardest knock of 0.
        Assert.InRange(secondsOverhead, 2, 20);
        Assert.InRange(hardest, 0, knock);
    }
}
