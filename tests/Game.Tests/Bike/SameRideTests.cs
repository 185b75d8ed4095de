/*
 * Demands exactly equal results from equal input, between two processes, between two rides in one
 * process and between frame rates. Ride plays a fixed script and returns the final state as text;
 * the other process is this same assembly, started with Argument and expected to print that text.
 * The frame rate tests call FrameLoop themselves, with frames of their own length, and compare
 * positions without any tolerance.
 */
using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Brackenride.Tests;

/// <summary>Opponents' drives are made ahead of time and must be possible everywhere.</summary>
public sealed class SameRideTests
{
    public const string Argument = "ride";

    [Fact]
    public void The_same_input_gives_the_same_ride_to_the_last_bit_in_every_process()
    {
        using var other = Process.Start(new ProcessStartInfo("dotnet", [typeof(SameRideTests).Assembly.Location, Argument]) { RedirectStandardOutput = true })!;
        var here = Ride();

        // ReadToEnd waits until the other process closes its output, and Trim takes off the line
        // end.
        Assert.Equal(here, other.StandardOutput.ReadToEnd().Trim());
        // A second ride here shows whether the first has left anything behind that changes the
        // next.
        Assert.Equal(here, Ride());
    }

    [Theory]
    [InlineData(25)]
    [InlineData(60)]
    [InlineData(144)]
    public void A_slow_picture_rides_no_differently_from_a_quick_one(int framesPerSecond)
    {
        Assert.Equal(PlaceAfterRideAt(50), PlaceAfterRideAt(framesPerSecond));

        // The step up in the middle is where a wheel's collider turns solid.
        static Vector3 PlaceAfterRideAt(int framesPerSecond)
        {
            using var ride = new TestRide(new(-20, 0), new(20, 0), new(30, 5), new(45, 5),
                new(45.01f, 5.45f), new(60, 5.45f), new(70, 0), new(300, 0)).Spawn().Begin();
            ride.Hold(gas: true);
            // The frames always add up to 8 seconds: 200 of them at 25 per second, 1152 at 144.
            for (var i = 0; i < framesPerSecond * 8; i++) FrameLoop.RunFrame(1f / framesPerSecond, draw: false);
            return ride.Bike.Position;
        }
    }

    [Theory]
    [InlineData(15)]
    [InlineData(144)]
    public void A_slow_picture_costs_no_speed_in_a_bend_and_no_height_in_a_jump(int framesPerSecond)
    {
        Assert.Equal(PlaceAfterBendAt(50), PlaceAfterBendAt(framesPerSecond));

        static Vector3 PlaceAfterBendAt(int framesPerSecond)
        {
            using var ride = TestRide.ThroughCurve(radius: 12).Spawn().Begin();
            ride.Hold(gas: true);
            for (var i = 0; i < framesPerSecond * 6; i++)
            {
                // The press falls on second 3 at every rate, which is frame 45 at 15 per second
                // and frame 432 at 144.
                if (i == framesPerSecond * 3) ride.PressJump();
                FrameLoop.RunFrame(1f / framesPerSecond, draw: false);
            }
            // The bend ends 12 m to the right, so this proves that the bike came through it and
            // that the comparison covers the whole curve.
            Assert.True(ride.Bike.Position.X > 12);
            return ride.Bike.Position;
        }
    }

    /// <summary>Rides over a ramp into a heap of boxes, and tells where everything has come to lie.</summary>
    public static string Ride()
    {
        Chance.Seed(1); // a rider who dies on the way leaves wheels that spin by chance
        using var ride = new TestRide(new(-20, 0), new(40, 0), new(52, 4), new(80, 0), new(200, 0)).Spawn().Begin();
        // Four layers of three boxes, each layer laid out diagonally. Box 7 has remainder 1 and
        // layer 2, so it starts at X 0, height 2.1 and Z 96.
        for (var i = 0; i < 12; i++) AddBox(new Vector3(0.2f * (i % 3 - 1), 0.5f + i / 3 * 0.8f, 95 + i % 3));

        ride.Hold(gas: true);
        ride.Run(3);
        ride.PressJump();
        ride.Hold(gas: true, backward: true);
        ride.Run(1.5f);
        ride.Hold(gas: true);
        ride.Run(3);
        ride.Hold(brake: true);
        ride.Run(3);

        var state = "";
        foreach (var body in Scenes.FindAll<Rigidbody>())
            foreach (var value in (Vector3[])[body.Transform.Position, body.Transform.Forward, body.Velocity, body.AngularVelocity])
                state += Convert.ToHexString(MemoryMarshal.AsBytes([value]));
        return $"{ride.Bike.Position} {state}";
    }

    static void AddBox(Vector3 place)
    {
        var box = new SceneObject("Box") { Layer = Layers.LooseObjects };
        box.Transform.Position = place;
        box.AddComponent<BoxCollider>(c => c.Size = new Vector3(0.7f));
        box.AddComponent<Rigidbody>(b => b.Mass = 5);
    }
}
