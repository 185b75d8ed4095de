namespace Brackenride.Tests;

public sealed class TiltTests
{
    [Theory]
    [InlineData(80, 90, 5, 10)]
    [InlineData(200, -90, 3, -10)]
    [InlineData(45, 90, 5, 5)]
    [InlineData(80, 90, 42.5f, 5)]
    [InlineData(10, 90, 5, 0)]
    [InlineData(80, 0.9f, 5, 0)]
    [InlineData(80, 90, 80, 0)]
    public void A_bend_asks_for_the_more_lean_the_faster_and_tighter_it_is(float speedKMH, float curveAngle, float radius, float lean)
    {
        using var host = new HeadlessHost();
        var tilt = new SceneObject("Bike", active: false).AddComponent<TiltBike>();

        Assert.Equal(lean, tilt.TargetAngle(speedKMH, curveAngle, radius), 0.01f);
    }

    [Fact]
    public void The_picture_leans_into_a_bend_while_the_bike_itself_stays_upright()
    {
        using var ride = TestRide.ThroughCurve(radius: 25);
        ride.Spawn().Begin();
        ride.Hold(gas: true);
        Assert.Equal(0, LeanToTheRight(), 0.01f);

        ride.RunUntil(() => ride.Bike.currentYRotation > 60, seconds: 15);
        Assert.InRange(LeanToTheRight(), 1, 10);
        Assert.Equal(0, ride.Bike.Transform.Right.Y, 0.01f);

        ride.Run(4);
        Assert.Equal(0, LeanToTheRight(), 0.3f);

        float LeanToTheRight()
        {
            var seen = ride.Bike.GetComponentInChildren<MeshRenderer>()!.Shift!.Matrix;
            return MathF.Asin(Vector3.Dot(Vector3.TransformNormal(ride.Bike.Transform.Up, seen), ride.Bike.Transform.Right)) * Vectors.DegreesPerRadian;
        }
    }
}
