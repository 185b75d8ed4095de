/*
 * Measures how a bike accelerates, flips, climbs, lands, brakes and jumps on plain decks, and
 * holds the figures against ranges. A test spawns a bike on a TestRide, presses buttons or sets a
 * speed, and reads either the seconds from RunUntil or an extreme collected in its condition.
 * RunUntil answers infinity when time runs out, so a bike that never reaches its mark fails
 * wherever the seconds are checked. The last test measures memory instead.
 */
namespace Brackenride.Tests;

/// <summary>What a rider feels, in figures. Bikes were tuned by riding; a change that bends one of these changes the whole game.</summary>
public sealed class RideTests
{
    [Theory]
    [InlineData(1, 5.2f, 120, 1.38f)]
    [InlineData(2, 4.2f, 210, 1.14f)]
    public void Upgrades_make_a_bike_quicker_faster_and_nimbler(float upgrade, float secondsTo100, float topSpeed, float secondsForFlip)
    {
        // The block closes this ride before the next is built, since Spawn picks the first bike in
        // the scene and would otherwise find this one.
        using (var ride = TestRide.OnFlatGround().Spawn(upgrade: upgrade).Begin())
        {
            ride.Run(1);
            ride.Hold(gas: true);
            Assert.InRange(ride.RunUntil(() => ride.SpeedKMH >= 100, 10), secondsTo100 - 0.3f, secondsTo100 + 0.3f);
            ride.Run(35);
            Assert.InRange(ride.SpeedKMH, topSpeed - 2, topSpeed + 2);
        }

        // No corners means no deck, so the bike turns in free air.
        using var jump = new TestRide().Spawn(height: 100, upgrade: upgrade).Begin();
        jump.Run(0.1f);
        jump.Hold(backward: true);
        var turned = 0f;
        var before = jump.Bike.Forward;
        var seconds = jump.RunUntil(() =>
        {
            // Small turns are summed because the angle between two directions never exceeds 180
            // degrees and could not show a full turn.
            turned += Vectors.Angle(before, jump.Bike.Forward);
            before = jump.Bike.Forward;
            return turned >= 360;
        }, 3);
        Assert.InRange(seconds, secondsForFlip - 0.1f, secondsForFlip + 0.1f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Full_gas_lifts_the_nose_but_throws_nobody_off_not_even_on_a_wall(float upgrade)
    {
        using var ride = new TestRide(new(-20, 0), new(30, 0), new(130, 100)).Spawn(upgrade: upgrade).Begin();
        ride.Run(1);
        ride.Hold(gas: true);
        var nose = 0f;
        // The nose is watched only up to 25 m, ahead of the wall that begins at 30 m, so the slope
        // has no part in the figure.
        ride.RunUntil(() => { nose = MathF.Max(nose, ride.NoseUp); return ride.Bike.Position.Z > 25; }, 10);
        Assert.InRange(nose, 10, 25);

        ride.Run(9);
        // The wall rises 100 m over 100 m, which is 45 degrees, so the nose may point from 5
        // degrees below the slope to 20 above it.
        Assert.InRange(ride.NoseUp, 40, 65);
        Assert.InRange(ride.SpeedKMH, 28, 45);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(60)]
    public void A_landing_from_three_metres_is_caught_softly(float speedKMH)
    {
        using var ride = TestRide.OnFlatGround().Spawn(height: 3).Begin();
        ride.Push(new Vector3(0, 0, speedKMH / 3.6f));
        ride.RunUntil(() => ride.Bike.AreBothWheelsOnGround, 2);
        // After touchdown the bike is thrown back up, and when its climb ends it is at the top of
        // the rebound, where the height is read.
        ride.RunUntil(() => ride.Bike.Velocity.Y > 0, 1);
        ride.RunUntil(() => ride.Bike.Velocity.Y <= 0, 1);

        Assert.InRange(ride.Bike.Position.Y - BikeTemplate.RestHeight, 0, 0.2f);
        Assert.True(ride.Bike.IsAlive);
    }

    [Theory]
    [InlineData(1, 100, 17)]
    [InlineData(2, 210, 35)]
    public void Braking_stops_the_bike_within_sight_and_keeps_its_tail_down(float upgrade, float speedKMH, float metres)
    {
        using var ride = TestRide.OnFlatGround().Spawn(upgrade: upgrade).Begin();
        ride.Run(1);
        ride.Push(new Vector3(0, 0, speedKMH / 3.6f));
        ride.Run(0.5f);
        ride.Hold(brake: true);
        var from = ride.Bike.Position.Z;
        var dive = 0f;

        // Negative degrees mean a nose below the horizon. As dive starts at 0 and only falls, the
        // limit that counts is -15.
        ride.RunUntil(() => { dive = MathF.Min(dive, ride.NoseUp); return ride.SpeedKMH < 5; }, 3);

        Assert.InRange(ride.Bike.Position.Z - from, 1, metres);
        Assert.InRange(dive, -15, 0);
    }

    [Fact]
    public void A_jump_comes_half_a_second_after_the_press_and_a_press_in_the_air_is_lost()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Run(1);
        ride.PressJump();
        // Still on the ground after 0.44 s and in the air after 0.64 s: the two checks enclose the
        // half second.
        ride.Run(0.44f);
        Assert.True(ride.Bike.AreBothWheelsOnGround);

        ride.Run(0.2f);
        Assert.False(ride.Bike.IsAnyWheelOnGround);
        var highest = 0f;
        // Waiting for a fall of 1 m/s makes sure that the top of the jump has been passed and is
        // in highest.
        ride.RunUntil(() => { highest = MathF.Max(highest, ride.Bike.Position.Y); return ride.Bike.Velocity.Y < -1; }, 1);
        Assert.InRange(highest - BikeTemplate.RestHeight, 1.1f, 1.5f);

        ride.Run(0.1f);
        ride.PressJump();
        ride.Run(2);
        Assert.InRange(ride.Bike.Position.Y, 0, 0.6f);
    }

    [Fact]
    public void Riding_and_landing_allocate_nothing()
    {
        using var ride = TestRide.OnFlatGround().Spawn().Begin();
        ride.Hold(gas: true);
        RideAndHop(); // the first contact with a deck makes room for more

        var before = GC.GetAllocatedBytesForCurrentThread();
        RideAndHop();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        // Called directly and never turned into a delegate, so the helper adds no closure of its
        // own to the bytes counted.
        void RideAndHop()
        {
            for (var i = 0; i < 4; i++)
            {
                ride.Push(new Vector3(0, 3 + 2 * i, 10));
                ride.Run(3);
            }
        }
    }
}
