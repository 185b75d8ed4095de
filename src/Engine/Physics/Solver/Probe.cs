/*
 * Answers rays and sphere questions from the physics world's tree. Each question first puts its
 * layers and its wish for triggers into static fields, where the tree's callbacks read them
 * through IsWanted. Cast lets the tree find the nearest hit, CastAll collects hits by refusing
 * each one, and FindInSphere tests the shapes that the tree finds in a box around the sphere.
 */
using Jitter2.Collision;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Rays and other questions about what is where. One is asked at a time, so that their wishes can wait in fields and nothing is allocated.</summary>
static class Probe
{
    static readonly DynamicTree.RayCastFilterPre _isWanted = IsWanted;
    /// <summary>
    /// A zero normal marks a ray that starts inside the shape; such a hit is refused and the search
    /// goes on behind it.
    /// </summary>
    static readonly DynamicTree.RayCastFilterPost _startsOutside = static hit => hit.Normal != JVector.Zero;
    static readonly DynamicTree.RayCastFilterPost _collect = Collect;
    static int _layers;
    static bool _includeTriggers;
    static List<RayHit>? _hits;
    static Vector3 _origin, _direction;

    /// <summary>Notes each ray, for those who want to know what a ride asks.</summary>
    public static List<(Vector3 Origin, Vector3 Direction, float Length)>? Journal { get; set; }

    public static bool Cast(Vector3 origin, Vector3 direction, float length, out RayHit hit, int layers, bool includeTriggers)
    {
        (_layers, _includeTriggers) = (layers, includeTriggers);
        // With a direction of length one, the distance along the ray is in the world's units. A
        // zero direction hits nothing.
        direction = Unit(direction);
        Journal?.Add((origin, direction, length));
        if (direction == Vector3.Zero
            || !PhysicsWorld.Tree.RayCast(origin, direction, length, _isWanted, _startsOutside, out var proxy, out var normal, out var distance))
        {
            hit = default;
            return false;
        }
        hit = new RayHit(ContactRules.ColliderOf(proxy!), origin + direction * distance, normal, distance);
        return true;
    }

    /// <summary>
    /// The list is emptied first and then filled in the order in which the tree finds the hits, not
    /// by distance.
    /// </summary>
    public static void CastAll(Vector3 origin, Vector3 direction, float length, List<RayHit> hits, int layers, bool includeTriggers)
    {
        hits.Clear();
        (_layers, _includeTriggers, _hits, _origin, _direction) = (layers, includeTriggers, hits, origin, Unit(direction));
        if (_direction != Vector3.Zero) PhysicsWorld.Tree.RayCast(origin, _direction, length, _isWanted, _collect, out _, out _, out _);
        // Lets go of the caller's list, which the static field would otherwise keep alive.
        _hits = null;
    }

    public static void FindInSphere(Vector3 center, float radius, List<Collider> found, int layers, bool includeTriggers)
    {
        found.Clear();
        (_layers, _includeTriggers) = (layers, includeTriggers);
        var reach = new Vector3(radius);
        var sink = new SphereSink(center, radius, found);
        PhysicsWorld.Tree.Query(ref sink, new JBoundingBox(center - reach, center + reach));
    }

    /// <summary>
    /// A direction that is near enough to length one is kept to the last bit instead of being
    /// rounded again.
    /// </summary>
    static Vector3 Unit(Vector3 direction) => MathF.Abs(direction.LengthSquared() - 1) < 1e-6f ? direction : direction.Normalised();

    static bool IsWanted(IDynamicTreeProxy proxy)
    {
        var collider = ContactRules.ColliderOf(proxy);
        // Each bit of the mask stands for a layer: a mask of 5 lets layers 0 and 2 through.
        return (_layers & 1 << collider.SceneObject.Layer) != 0 && (_includeTriggers || !collider.IsTrigger);
    }

    /// <summary>Notes the hit and refuses it, so that the search goes on.</summary>
    static bool Collect(DynamicTree.RayCastResult result)
    {
        if (result.Normal == JVector.Zero) return false;
        var hit = new RayHit(ContactRules.ColliderOf(result.Entity!), _origin + _direction * result.Lambda, result.Normal, result.Lambda);
        for (var i = 0; i < _hits!.Count; i++)
        {
            // A collider can have many shapes but gets one entry, its nearest: hits at 4, 2 and 3
            // leave 2.
            if (_hits[i].Collider != hit.Collider) continue;
            if (hit.Distance < _hits[i].Distance) _hits[i] = hit;
            return false;
        }
        _hits.Add(hit);
        return false;
    }

    readonly struct SphereSink(Vector3 center, float radius, List<Collider> found) : ISink<IDynamicTreeProxy>
    {
        public void Add(in IDynamicTreeProxy proxy)
        {
            if (!IsWanted(proxy)) return;
            var collider = ContactRules.ColliderOf(proxy);
            // Another shape of the same collider has overlapped already, so the costlier test
            // below is spared.
            if (found.Contains(collider)) return;
            var shape = (Jitter2.Collision.Shapes.RigidBodyShape)proxy;
            ref var pose = ref shape.RigidBody.Data;
            // The tree only compares boxes, and a shape near a corner of the box can still miss
            // the sphere. The shape is tested at its body's present pose.
            if (NarrowPhase.Overlap(SupportPrimitives.CreateSphere(radius), shape, JQuaternion.Identity, pose.Orientation, center, pose.Position))
                found.Add(collider);
        }
    }
}
