namespace Brackenride.Engine;

/// <summary>One grain of dust on its way.</summary>
struct Particle
{
    public Vector3 Position, Velocity;
    public Vector4 Color;
    public float Age, Lifetime, Size, Angle, Spin;
}
