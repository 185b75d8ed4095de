/*
 * Takes the frozen parts out of velocities and of the axes a body may move along, by setting
 * single components to zero. Moves are cut along the world's axes, while a spin must first be
 * turned into the body's own.
 */
using Jitter2.Dynamics;

namespace Brackenride.Engine;

/// <summary>What is left of a motion when some of a body's axes are frozen: places along the world's axes, turns about the body's own.</summary>
static class Freezing
{
    public static bool Has(this BodyFreeze frozen, BodyFreeze axis) => (frozen & axis) != 0;

    /// <summary>
    /// Turning stays allowed here whatever is frozen; frozen turns are taken out by LeaveOfTurn.
    /// </summary>
    public static MotionAxes AllowedMotion(this BodyFreeze frozen) =>
        MotionAxes.Angular
        | (frozen.Has(BodyFreeze.PositionX) ? 0 : MotionAxes.LinearX)
        | (frozen.Has(BodyFreeze.PositionY) ? 0 : MotionAxes.LinearY)
        | (frozen.Has(BodyFreeze.PositionZ) ? 0 : MotionAxes.LinearZ);

    public static Vector3 LeaveOfMove(this BodyFreeze frozen, Vector3 velocity) => new(
        frozen.Has(BodyFreeze.PositionX) ? 0 : velocity.X,
        frozen.Has(BodyFreeze.PositionY) ? 0 : velocity.Y,
        frozen.Has(BodyFreeze.PositionZ) ? 0 : velocity.Z);

    /// <summary>
    /// Into the body's axes, cut there, and back again. With no turn frozen the spin is returned
    /// untouched, without rounding.
    /// </summary>
    public static Vector3 LeaveOfTurn(this BodyFreeze frozen, Vector3 spin, Quaternion rotation) =>
        frozen.Has(BodyFreeze.Rotation) ? Vector3.Transform(frozen.LeaveOfOwnTurn(Vector3.Transform(spin, Quaternion.Inverse(rotation))), rotation) : spin;

    public static Vector3 LeaveOfOwnTurn(this BodyFreeze frozen, Vector3 aboutOwnAxes) => new(
        frozen.Has(BodyFreeze.RotationX) ? 0 : aboutOwnAxes.X,
        frozen.Has(BodyFreeze.RotationY) ? 0 : aboutOwnAxes.Y,
        frozen.Has(BodyFreeze.RotationZ) ? 0 : aboutOwnAxes.Z);
}
