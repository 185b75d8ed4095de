namespace Brackenride;

/// <summary>The build of a bike, as metres added to the standard one. All parts follow, painted sides and the rider's places included.</summary>
public sealed record BikeShape
{
    public float BarRise { get; init; }
    public float TailRise { get; init; }
    public float TailLength { get; init; }
    public float SeatDrop { get; init; }
    public float TankWidth { get; init; }

    /// <summary>Bends a point of the drawing. Wheels, engine and suspension stay where the physics wants them.</summary>
    public Vector3 Bend(Vector3 p)
    {
        var tail = Noise.SmoothStep(-0.45f, -1, p.Z) * Noise.SmoothStep(0.75f, 0.88f, p.Y);
        var saddle = Noise.SmoothStep(0.05f, -0.1f, p.Z) * Noise.SmoothStep(-0.7f, -0.5f, p.Z) * Noise.SmoothStep(0.84f, 0.95f, p.Y);
        var tank = Noise.SmoothStep(-0.15f, 0.05f, p.Z) * Noise.SmoothStep(0.42f, 0.3f, p.Z) * Noise.SmoothStep(0.6f, 0.75f, p.Y) * Noise.SmoothStep(1.05f, 0.95f, p.Y);
        var bar = Noise.SmoothStep(1.08f, 1.18f, p.Y);
        return p + new Vector3(
            tank * TankWidth * Math.Clamp(p.X / 0.1f, -1, 1),
            bar * BarRise + tail * TailRise - saddle * SeatDrop,
            -tail * TailLength);
    }
}
