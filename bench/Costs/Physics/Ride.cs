/*
 * Holds the riding and the level that EngineRide and BareRide share, so that both do the same work
 * and differ only in what carries it out. A derived class builds its world from Ground, Box and
 * Crate, then calls RideOn once in each physics step. RideOn reads Bike, casts through Ray and
 * answers through Push, or calls Restart at the end of the way.
 */
using System.Numerics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>A bike reduced to what costs time: two sprung wheels that feel the ground with a fan of rays, on a level of triangles and boxes.</summary>
abstract class Ride
{
    protected const float Radius = 0.3f, Travel = 0.5f, Speed = 14, End = 180;
    protected const int Boxes = 300, Crates = 10, Cells = 100;
    protected static readonly Vector3 Start = new(0, 2.5f, 5);
    /// <summary>
    /// In the bike's own frame: where each suspension begins, 0.7 ahead of the centre and 0.7
    /// behind it.
    /// </summary>
    protected static readonly Vector3[] Markers = [new(0, 0.12f, 0.7f), new(0, 0.12f, -0.7f)];

    readonly float[] _compression = new float[2];
    readonly Vector3[] _fan = new Vector3[12];

    /// <summary>
    /// Adds up over all laps; a restart doesn't set it back.
    /// </summary>
    public float Distance { get; private set; }

    protected abstract (Vector3 Position, Quaternion Rotation, Vector3 Velocity) Bike { get; }

    protected abstract bool Ray(Vector3 from, Vector3 direction, float length, out float distance, out Vector3 normal);

    /// <summary>
    /// Takes world coordinates. It's called up to four times in a step, so pushes have to add up
    /// rather than replace each other.
    /// </summary>
    protected abstract void Push(Vector3 force, Vector3 point);

    protected abstract void Restart();

    protected void RideOn()
    {
        var (position, rotation, velocity) = Bike;
        Distance += velocity.Z * Time.Step;
        // The ground reaches to z = 200, so the bike turns back before its edge; the height
        // catches one that fell off.
        if (position.Z > End || position.Y < -20)
        {
            Restart();
            return;
        }

        var up = Vector3.Transform(Vector3.UnitY, rotation);
        var right = Vector3.Transform(Vector3.UnitX, rotation);
        for (var i = 0; i < 2; i++)
        {
            var marker = position + Vector3.Transform(Markers[i], rotation);
            var squeeze = 0f;
            if (Ray(marker, -up, Travel + Radius, out var distance, out var normal))
            {
                // 0 with the suspension fully out, 1 with it fully pressed: a hit at 0.6 of 0.8
                // gives 0.25, and so a spring force of 1000.
                squeeze = 1 - distance / (Travel + Radius);
                // The second term damps by how fast the squeeze changes. Without the lower bound
                // of zero a quickly stretching spring would pull the bike to the ground.
                Push(normal * Math.Max(0, squeeze * 4000 + (squeeze - _compression[i]) / Time.Step * 400), marker);
                if (velocity.Z < Speed) Push(new Vector3(0, 0, 600), position);
            }
            _compression[i] = squeeze;

            var center = marker - up * 0.32f;
            for (var ray = 0; ray < _fan.Length; ray++)
            {
                // Twelve directions, 30 degrees apart, in the wheel's plane. Their hits go unused:
                // the rays are cast for the time they take, 2 × (1 + 12) = 26 in a step.
                _fan[ray] = Vector3.Transform(-up, Quaternion.CreateFromAxisAngle(right, ray * MathF.Tau / _fan.Length));
                Ray(center, _fan[ray], Radius + 0.01f, out _, out _);
            }
        }
    }

    /// <summary>
    /// Shared by Ground and Box, so that the planks across the way follow the hills.
    /// </summary>
    protected static float Height(float x, float z) => MathF.Sin(z * 0.25f) * 0.6f + MathF.Sin(x * 0.9f) * 0.1f;

    protected static (Vector3[] Vertices, int[] Triangles) Ground()
    {
        var vertices = new Vector3[(Cells + 1) * (Cells + 1)];
        // 101 × 101 points, one metre apart across and two along, with x from -50 to 50.
        for (var row = 0; row <= Cells; row++)
            for (var column = 0; column <= Cells; column++)
                vertices[row * (Cells + 1) + column] = new Vector3(column - Cells / 2, Height(column - Cells / 2, row * 2), row * 2);

        var triangles = new List<int>();
        for (var row = 0; row < Cells; row++)
            for (var column = 0; column < Cells; column++)
            {
                var at = row * (Cells + 1) + column;
                // Two triangles a cell, 20,000 in all. The first cell gives 0, 101, 102 and 0,
                // 102, 1; this order makes their normals point up.
                triangles.AddRange([at, at + Cells + 1, at + Cells + 2, at, at + Cells + 2, at + 1]);
            }
        return (vertices, [.. triangles]);
    }

    /// <summary>A road of planks beside the bike's way, and every tenth one across it.</summary>
    protected static (Vector3 Position, Vector3 Size) Box(int index) =>
        index % 10 == 0
            ? (new Vector3(0, Height(0, index * 0.6f) - 0.05f, index * 0.6f), new Vector3(3, 0.2f, 0.6f))
            : (new Vector3(3, 1.5f, index * 0.6f), new Vector3(1, 0.2f, 0.6f));

    /// <summary>
    /// Two stacks of five, by whole division: crate 7 hangs at height 3 + 2 × 0.8 = 4.6 and z = 22.
    /// </summary>
    protected static Vector3 Crate(int index) => new(-3, 3 + index % 5 * 0.8f, 20 + index / 5 * 2);
}
