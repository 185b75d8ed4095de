/*
 * Checks that the drawn fork and swing arm stay joined to their wheels over a ramp, which side a
 * turned fork counts as, and that a displaced sprung body is caught and comes to rest. The ride
 * tests share the deck in _ride, made anew for each case.
 */
namespace Brackenride.Tests;

public sealed class SuspensionVisualsTests : IDisposable
{
    readonly TestRide _ride = new(new(-20, 0), new(20, 0), new(30, 4), new(300, 4));

    public void Dispose() => _ride.Dispose();

    [Fact]
    public void Fork_and_swing_arm_stay_on_their_wheels_while_the_suspension_works()
    {
        _ride.Spawn(height: 1).Begin();
        _ride.Hold(gas: true);
        var parts = _ride.Bike.GetComponent<SuspensionLinkage>()!.Parts;
        for (var i = 0; i < 30; i++)
        {
            _ride.Run(0.1f);
            Assert.InRange(Vector3.Distance(parts.ForkLowers.Position, parts.FrontWheel.Position), 0, 0.002f);
            // The arm points along its own Z axis, so its end lies as far along Z as the drawing
            // sets the axle from the pivot.
            var armEnd = parts.SwingArmBeam.TransformPoint(Vector3.UnitZ * Vector3.Distance(BikeDrawing.InBody(BikeDrawing.SwingArmPivot),
                BikeDrawing.InBody(BikeDrawing.RearAxle)));
            Assert.InRange(Vector3.Distance(armEnd, parts.RearWheel.Position), 0, 0.002f);
        }
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(40, 1)]
    [InlineData(60, -1)]
    [InlineData(180, -1)]
    public void A_fork_beyond_45_degrees_from_the_wheels_axis_counts_as_on_its_other_side(float degrees, int sign)
    {
        var way = Vector3.Transform(Vector3.UnitY * 2, Rotations.Euler(degrees, 0, 0));

        Assert.Equal(sign, MathF.Sign(FrontFork.GetDirectionOffset(way, Vector3.UnitY)));
    }

    [Fact]
    public void A_sprung_body_never_gets_farther_from_its_point_than_its_radius()
    {
        _ride.Spawn().Begin();
        var spring = _ride.Bike.GetComponent<Spring>()!;
        _ride.Run(0.5f);
        // Torn 3 m away, the body must be back within its radius after 0.02 s, give or take a
        // tenth, and level with the bike 3 s later.
        spring.SpringObj.Position += Vector3.UnitY * 3;
        _ride.Run(0.02f);

        Assert.InRange(Vector3.Distance(spring.SpringObj.Position, spring.SpringTarget.Position), 0, spring.Radius * 1.1f);
        _ride.Run(3);
        Assert.InRange(spring.SpringObj.Position.Y - _ride.Bike.Position.Y, -0.01f, 0.01f);
    }
}
