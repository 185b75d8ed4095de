namespace Brackenride;

/// <summary>What keeps a bike rideable where plain mechanics would throw the rider off.</summary>
public sealed class PhysicsHAXParameters
{
    /// <summary>Radians per second at most while a wheel is on the ground.</summary>
    public float MaxAngularVelocityOnGround = 1.5f;
    public float MaxAngularVelocityOnGroundFlipping = 1.5f;

    /// <summary>Holds the front wheel down under full gas.</summary>
    public float AntiWheelieTorque = 200;

    /// <summary>How far the engine's push moves towards the middle of the bike when the rear wheel climbs steeply.</summary>
    public float WheelieHelper01 = 0.8f;
}
