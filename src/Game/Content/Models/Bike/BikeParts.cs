namespace Brackenride;

/// <summary>
/// The visible parts of a bike, for whatever moves them or needs their places. Left is -x, the side away from the camera.
/// </summary>
public sealed class BikeParts
{
    internal BikeSurface Surface { get; init; } = null!;

    /// <summary>Frame, engine and bodywork: all that moves with the bike's body.</summary>
    public required Transform Body { get; init; }

    /// <summary>Their centre is the axle, which runs along local x.</summary>
    public required Transform FrontWheel { get; init; }

    public required Transform RearWheel { get; init; }

    /// <summary>The upper half of the fork with handlebar and mudguard. It turns about the steering head, its z runs down the fork.</summary>
    public required Transform FrontEnd { get; init; }

    /// <summary>The lower halves of the fork. They sit at the axle, their z runs up the fork.</summary>
    public required Transform ForkLowers { get; init; }

    /// <summary>It turns about the frame. At rest its axes are the body's.</summary>
    public required Transform SwingArm { get; init; }

    /// <summary>The arm itself, whose z runs to the rear axle.</summary>
    public required Transform SwingArmBeam { get; init; }

    /// <summary>The shock absorber with its spring. Its z runs from the frame to the swing arm; scaled along z it is pressed together.</summary>
    public required Transform Shock { get; init; }

    /// <summary>Its z points where the gases go.</summary>
    public required Transform ExhaustTip { get; init; }

    public required Transform Seat { get; init; }

    /// <summary>Degrees that its rider sits more upright than on a motocross bike.</summary>
    public float Upright { get; init; }

    public required Transform LeftGrip { get; init; }

    public required Transform RightGrip { get; init; }

    public required Transform LeftPeg { get; init; }

    public required Transform RightPeg { get; init; }
}
