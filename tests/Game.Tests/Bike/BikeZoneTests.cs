namespace Brackenride.Tests;

/// <summary>
/// Checks zones that act on a bike standing inside them: one pushes it, the other carries it along.
/// The zones are placed at 0 before the bike spawns there, so it is inside from the start.
/// </summary>
public sealed class BikeZoneTests
{
    [Fact]
    public void Wind_pushes_the_whole_bike_however_many_of_its_parts_it_meets()
    {
        using var ride = TestRide.OnFlatGround();
        TestRide.Zone("Untagged", 0).AddComponent<AddForceZone>(static w => (w.ForceToBeAdded, w.ForceDirection) = (4, Vector3.UnitZ));
        ride.Spawn().Begin();

        ride.Run(0.5f);

        // Pushed once, 4 for 0.5 seconds gives a speed of 2, just under the bound; counted again
        // for a second part it would be about 4.
        Assert.InRange(ride.Bike.Velocity.Z, 1, 2.1f);
    }

    [Fact]
    public void What_carries_the_bike_leaves_it_its_speed_and_its_wheels()
    {
        using var ride = TestRide.OnFlatGround();
        var zone = TestRide.Zone("Untagged", 0);
        zone.AddComponent<MoveRbParent>();
        ride.Spawn().Begin();
        ride.Run(0.5f);
        var from = ride.Bike.Position.Z;

        for (var i = 0; i < 50; i++)
        {
            // Moved in small steps with a simulation step after each: 50 times 0.1 makes the 5
            // metres expected below.
            zone.Transform.Position += new Vector3(0, 0, 0.1f);
            ride.Run(Time.Step);
        }

        Assert.Equal(5, ride.Bike.Position.Z - from, 0.3f);
        // The bike was moved, not accelerated, so it must not fly off when the zone stops.
        Assert.InRange(ride.Bike.Velocity.Length(), 0, 0.3f);
        Assert.All(ride.Bike.Wheels, wheel => Assert.InRange(Vector3.Distance(wheel.Position, ride.Bike.Position), 0.5f, 1));
    }
}
