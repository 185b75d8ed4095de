/*
 * Answers a ray against a capsule in its own space by solving two quadratics: first the endless
 * cylinder around y, then the sphere at one end. Lambda counts in lengths of the direction, which
 * need not be a unit vector.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>A capsule along y with an exact answer to rays; the library's own one approaches it step by step.</summary>
sealed class RodShape(float radius, float length) : CapsuleShape(radius, length)
{
    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        normal = JVector.Zero;
        lambda = 0;
        var half = Length / 2;
        var square = Radius * Radius;

        var nearest = new JVector(0, Math.Clamp(origin.Y, -half, half), 0);
        // A start inside counts as a hit at once, with lambda 0 and a zero normal.
        if ((origin - nearest).LengthSquared() < square) return true;

        // The side first; where the ray passes it beyond the ends, the round cap on that end decides.
        var a = direction.X * direction.X + direction.Z * direction.Z;
        var b = origin.X * direction.X + origin.Z * direction.Z;
        var c = origin.X * origin.X + origin.Z * origin.Z - square;
        // A nearly vertical ray has no usable side entry, so going up it meets the lower cap
        // first.
        var end = direction.Y > 0 ? -half : half;
        if (a > 1e-12f)
        {
            // Radius 0.5, from x = -3 along +x: a = 1, b = -3, c = 8.75, root = 0.25, distance =
            // 2.5.
            var root = b * b - a * c;
            if (root < 0) return false;
            var distance = (-b - MathF.Sqrt(root)) / a;
            var height = origin.Y + distance * direction.Y;
            if (MathF.Abs(height) <= half)
            {
                // The start is outside, so an entry behind it means the rod lies behind.
                if (distance < 0) return false;
                lambda = distance;
                normal = new JVector(origin.X + distance * direction.X, 0, origin.Z + distance * direction.Z) * (1 / Radius);
                return true;
            }
            end = height < 0 ? -half : half;
        }
        else if (c > 0) return false;

        var center = new JVector(0, end, 0);
        var way = origin - center;
        var speed = direction.LengthSquared();
        var towards = JVector.Dot(way, direction);
        var reach = towards * towards - speed * (way.LengthSquared() - square);
        if (reach < 0) return false;
        lambda = (-towards - MathF.Sqrt(reach)) / speed;
        if (lambda < 0) return false;
        normal = (way + lambda * direction) * (1 / Radius);
        return true;
    }
}
