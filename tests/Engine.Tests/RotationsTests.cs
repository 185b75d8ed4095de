/*
 * Pins down the conventions of Rotations: turn direction, order of axes, reading angles back and
 * looking along a vector.
 */
namespace Brackenride.Engine.Tests;

public class RotationsTests
{
    /// <summary>
    /// The last row fixes the order: pitch turns forward to -Y, where yaw can't move it. Yaw first
    /// would end at +X.
    /// </summary>
    [Theory]
    [InlineData(0, 90, 0, /* forward becomes */ 1, 0, 0)]
    [InlineData(90, 0, 0, 0, -1, 0)]
    [InlineData(0, 0, 90, 0, 0, 1)]
    [InlineData(90, 90, 0, 0, -1, 0)]
    public void Positive_turns_go_the_way_of_a_left_handed_world(float x, float y, float z, float fx, float fy, float fz) =>
        Assert.True(Vector3.Transform(Vector3.UnitZ, Rotations.Euler(x, y, z)).IsNearly(new Vector3(fx, fy, fz), 1e-4f));

    [Theory]
    [InlineData(10, 20, 30)]
    [InlineData(300, 200, 100)]
    [InlineData(-80, 0, 5)]
    [InlineData(90, 45, 0)]
    public void Euler_angles_read_back_give_the_same_rotation(float x, float y, float z)
    {
        var rotation = Rotations.Euler(x, y, z);
        var angles = Rotations.ToEuler(rotation);

        // Different angles can describe one rotation, as at a pitch of 90, so the rotations are
        // compared and not the numbers.
        Assert.True(Rotations.Angle(rotation, Rotations.Euler(angles)) < 0.1f);
        Assert.InRange(angles.X, 0, 360);
        Assert.InRange(angles.Y, 0, 360);
        Assert.InRange(angles.Z, 0, 360);
    }

    [Fact]
    public void Looking_keeps_the_forward_direction_and_never_fails()
    {
        var forward = new Vector3(1, 2, 3);
        Assert.True(Vector3.Transform(Vector3.UnitZ, Rotations.Look(forward)).IsNearly(Vector3.Normalize(forward), 1e-4f));
        // Straight up is parallel to the usual up vector, and zero has no direction at all; both
        // still need a valid result.
        Assert.True(Vector3.Transform(Vector3.UnitZ, Rotations.Look(Vector3.UnitY)).IsNearly(Vector3.UnitY, 1e-4f));
        Assert.Equal(Quaternion.Identity, Rotations.Look(Vector3.Zero));
    }
}
