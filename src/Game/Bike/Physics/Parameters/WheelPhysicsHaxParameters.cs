namespace Brackenride;

/// <summary>Lets a wheel's suspension push nearer to the middle of the bike, so that it turns the bike less.</summary>
// The file has a longer name because the bike's record differs from this one in two capitals only, and not every file system minds them.
public sealed class PhysicsHaxParameters
{
    public bool UseCustomForcePosition;

    /// <summary>Misnamed long ago: the push moves only while the other wheel is on the ground.</summary>
    public bool UseCustomForceOnlyIfOtherWheelIsNotGrounded;
    public float ForcePosition01;
}
