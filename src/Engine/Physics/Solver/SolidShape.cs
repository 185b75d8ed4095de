/*
 * Wraps a core shape and gives it a place within its body. Queries are carried into the core's
 * space by the inverse turn, answered there, and carried back by turn and offset. Place sets the
 * pose that the other methods read, and an unmoved shape hands its queries straight to the core.
 */
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>A convex shape that knows its collider and where it sits in the body that carries it.</summary>
sealed class SolidShape(Collider collider, RigidBodyShape core) : RigidBodyShape
{
    JVector _offset;
    JQuaternion _turn = JQuaternion.Identity;
    bool _isPlain = true;

    public Collider Collider { get; } = collider;

    /// <summary>False when it was there already.</summary>
    public bool Place(Vector3 offset, Quaternion turn)
    {
        // A quaternion and its negative are the same turn, hence the absolute value. A skipped
        // change is not stored, so slow drift adds up against the old pose until it counts.
        if (((Vector3)_offset).IsNearly(offset) && MathF.Abs(Quaternion.Dot(_turn, turn)) > 0.9999999f) return false;
        _offset = offset;
        _turn = turn;
        // Exact on purpose: even a tiny offset must take the long way, or it would be lost.
        _isPlain = offset == Vector3.Zero && turn == Quaternion.Identity;
        return true;
    }

    public override void SupportMap(in JVector direction, out JVector result)
    {
        if (_isPlain)
        {
            core.SupportMap(direction, out result);
            return;
        }
        core.SupportMap(JVector.ConjugatedTransform(direction, _turn), out var inner);
        result = JVector.Transform(inner, _turn) + _offset;
    }

    public override void GetCenter(out JVector point)
    {
        core.GetCenter(out point);
        if (!_isPlain) point = JVector.Transform(point, _turn) + _offset;
    }

    public override void CalculateBoundingBox(in JQuaternion orientation, in JVector position, out JBoundingBox box)
    {
        if (_isPlain) core.CalculateBoundingBox(orientation, position, out box);
        else core.CalculateBoundingBox(orientation * _turn, position + JVector.Transform(_offset, orientation), out box);
    }

    public override bool LocalRayCast(in JVector origin, in JVector direction, out JVector normal, out float lambda)
    {
        if (_isPlain) return core.LocalRayCast(origin, direction, out normal, out lambda);

        var isHit = core.LocalRayCast(
            JVector.ConjugatedTransform(origin - _offset, _turn), JVector.ConjugatedTransform(direction, _turn), out var inner, out lambda);
        // Only the normal needs turning back; a rigid move leaves lambda as it is.
        normal = JVector.Transform(inner, _turn);
        return isHit;
    }

    /// <summary>About the origin of the body, whose axes it uses.</summary>
    public override void CalculateMassInertia(out JSymmetricMatrix inertia, out JVector com, out float mass) =>
        new TransformedShape(core, _offset, JMatrix.CreateFromQuaternion(_turn)).CalculateMassInertia(out inertia, out com, out mass);
}
