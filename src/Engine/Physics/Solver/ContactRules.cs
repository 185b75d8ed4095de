using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Decides who can touch whom, and how the two surfaces grip and bounce.</summary>
sealed class ContactRules(TriangleEdgeCollisionFilter edges) : IBroadPhaseFilter, INarrowPhaseFilter
{
    /// <summary>Slower impacts don't bounce, so that things come to rest.</summary>
    const float SlowestBounce = 1;

    static readonly int[] _layersMet = [.. Enumerable.Repeat(-1, 32)];

    public static void SetLayersMeet(int first, int second, bool meet)
    {
        if (meet)
        {
            _layersMet[first] |= 1 << second;
            _layersMet[second] |= 1 << first;
        }
        else
        {
            _layersMet[first] &= ~(1 << second);
            _layersMet[second] &= ~(1 << first);
        }
    }

    public static void Reset() => Array.Fill(_layersMet, -1);

    public static Collider ColliderOf(IDynamicTreeProxy proxy) => proxy is SolidShape solid ? solid.Collider : ((SolidTriangle)proxy).Collider;

    /// <summary>Things that stand still never meet each other, and a body never meets itself.</summary>
    public static bool CanEverMeet(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        var (first, second) = (((RigidBodyShape)a).RigidBody, ((RigidBodyShape)b).RigidBody);
        return first != second && (first.MotionType != MotionType.Static || second.MotionType != MotionType.Static);
    }

    /// <summary>Asked once a step for each pair of shapes that are near each other.</summary>
    public bool Filter(IDynamicTreeProxy proxyA, IDynamicTreeProxy proxyB)
    {
        var (a, b) = (ColliderOf(proxyA), ColliderOf(proxyB));
        if ((_layersMet[a.SceneObject.Layer] & 1 << b.SceneObject.Layer) == 0) return false;
        if (!a.IsTrigger && !b.IsTrigger) return !Joint.AreJoined(a.Body, b.Body);
        PhysicsWorld.Triggers.Note(a, (RigidBodyShape)proxyA, b, (RigidBodyShape)proxyB);
        return false;
    }

    /// <summary>Asked for each pair of shapes that touch or, for fast bodies, will touch within the step.</summary>
    public bool Filter(RigidBodyShape shapeA, RigidBodyShape shapeB, ref JVector pointA, ref JVector pointB, ref JVector normal, ref float penetration)
    {
        if (!edges.Filter(shapeA, shapeB, ref pointA, ref pointB, ref normal, ref penetration)) return false;

        var (a, b) = (ColliderOf(shapeA), ColliderOf(shapeB));
        if (a.ModifyContacts is null && b.ModifyContacts is null) return true;

        var pair = Judge(a, b, pointA, normal);
        if (PhysicsWorld.World.GetArbiter(shapeA.ShapeId, shapeB.ShapeId, out var arbiter))
        {
            ref var contact = ref arbiter.Handle.Data;
            contact.Friction = FrictionOf(pair);
            contact.Restitution = pair.Bounciness;
            if (pair.Ignore) contact.UsageMask = 0; // points of earlier steps would go on holding
            else if (pair.IgnoreSeparated) DropSeparated(ref contact, arbiter);
        }
        return !pair.Ignore;
    }

    /// <summary>Gives a new contact its surfaces. The library has computed the first impact's bounce by then, from its own values.</summary>
    public static void Begin(Arbiter arbiter)
    {
        ref var contact = ref arbiter.Handle.Data;
        if (FindCollider(arbiter.Body1, contact.Key.Key1) is not { } a || FindCollider(arbiter.Body2, contact.Key.Key2) is not { } b) return;

        var pair = Judge(a, b);
        contact.Friction = FrictionOf(pair);
        contact.Restitution = pair.Bounciness;
        if (pair.Bounciness <= 0) return;
        if ((contact.UsageMask & ContactData.MaskContact0) != 0) Bounce(ref contact.Contact0, arbiter, pair.Bounciness);
        if ((contact.UsageMask & ContactData.MaskContact1) != 0) Bounce(ref contact.Contact1, arbiter, pair.Bounciness);
        if ((contact.UsageMask & ContactData.MaskContact2) != 0) Bounce(ref contact.Contact2, arbiter, pair.Bounciness);
        if ((contact.UsageMask & ContactData.MaskContact3) != 0) Bounce(ref contact.Contact3, arbiter, pair.Bounciness);
    }

    /// <summary>Ends the contacts that a collider has made.</summary>
    public static void Drop(Collider collider, RigidBody? holder)
    {
        if (holder is null) return;
        foreach (var arbiter in holder.Contacts)
        {
            if (!IsOf(collider, holder, arbiter)) continue;
            arbiter.Handle.Data.UsageMask = 0;
            Wake(arbiter);
        }
    }

    /// <summary>Applies a changed material to the contacts that a collider has made.</summary>
    public static void Refresh(Collider collider, RigidBody? holder)
    {
        if (holder is null) return;
        foreach (var arbiter in holder.Contacts)
        {
            if (!IsOf(collider, holder, arbiter)) continue;
            Begin(arbiter);
            Wake(arbiter);
        }
    }

    public static Collider? FindCollider(RigidBody body, ulong shapeId) => body.Tag as Collider ?? ((Rigidbody)body.Tag!).FindCollider(shapeId);

    static bool IsOf(Collider collider, RigidBody holder, Arbiter arbiter)
    {
        var key = arbiter.Handle.Data.Key;
        return FindCollider(holder, arbiter.Body1 == holder ? key.Key1 : key.Key2) == collider;
    }

    /// <summary>Whoever sleeps on a floor must notice that it lets go.</summary>
    static void Wake(Arbiter arbiter)
    {
        arbiter.Body1.SetActivationState(true);
        arbiter.Body2.SetActivationState(true);
    }

    static ContactPair Judge(Collider a, Collider b, Vector3 point = default, Vector3 normal = default)
    {
        var (first, second) = (a.Material ?? PhysicsMaterial.Plain, b.Material ?? PhysicsMaterial.Plain);
        var pair = new ContactPair
        {
            Own = a,
            Other = b,
            Point = point,
            Normal = -normal,
            StaticFriction = (first.StaticFriction + second.StaticFriction) / 2,
            DynamicFriction = (first.DynamicFriction + second.DynamicFriction) / 2,
            Bounciness = (first.Bounciness + second.Bounciness) / 2,
        };
        Modify(a, ref pair);
        (pair.Own, pair.Other, pair.Normal) = (b, a, -pair.Normal);
        Modify(b, ref pair);
        return pair;
    }

    /// <summary>A failure must not leave the solver in the middle of its step.</summary>
    static void Modify(Collider own, ref ContactPair pair)
    {
        if (own.ModifyContacts is not { } modify) return;
        try { modify(ref pair); }
        catch (Exception error) { Log.Exception(error, $"Changing the contacts of '{own.Name}' failed"); }
    }

    /// <summary>The solver knows one friction for each contact.</summary>
    static float FrictionOf(in ContactPair pair) => Math.Max(0, (pair.StaticFriction + pair.DynamicFriction) / 2);

    /// <summary>The library keeps points for a while after they have parted, and a fast wheel stumbles over those.</summary>
    static void DropSeparated(ref ContactData contact, Arbiter arbiter)
    {
        var apart = arbiter.Body1.Data.Position - arbiter.Body2.Data.Position;
        if (IsSeparated(contact.Contact0, apart)) contact.UsageMask &= ~ContactData.MaskContact0;
        if (IsSeparated(contact.Contact1, apart)) contact.UsageMask &= ~ContactData.MaskContact1;
        if (IsSeparated(contact.Contact2, apart)) contact.UsageMask &= ~ContactData.MaskContact2;
        if (IsSeparated(contact.Contact3, apart)) contact.UsageMask &= ~ContactData.MaskContact3;

        static bool IsSeparated(in ContactData.Contact point, in JVector apart) =>
            JVector.Dot(apart + point.RelativePosition1 - point.RelativePosition2, point.Normal) < 0;
    }

    static void Bounce(ref ContactData.Contact contact, Arbiter arbiter, float bounciness)
    {
        ref var first = ref arbiter.Body1.Data;
        ref var second = ref arbiter.Body2.Data;
        var approach = JVector.Dot(
            second.Velocity + second.AngularVelocity % contact.RelativePosition2 - first.Velocity - first.AngularVelocity % contact.RelativePosition1,
            contact.Normal);
        contact.Bias = approach < -SlowestBounce ? -bounciness * approach : 0;
    }
}
