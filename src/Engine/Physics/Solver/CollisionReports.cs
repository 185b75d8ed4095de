/*
 * Turns the solver's contacts into enter and stay calls for the components that listen. Report
 * gathers the touches of the bodies it is given into one list, sorts it so that the touches of one
 * pair of colliders lie side by side, and tells both sides of each pair once, with the points of
 * all its touches. Two sets of pair keys change places in each report, which is how a new pair is
 * told from a lasting one. A single Collision is refilled for each telling, so a listener must
 * copy what it wants to keep.
 */
using Jitter2.Dynamics;

namespace Brackenride.Engine;

/// <summary>Tells the components that listen what their colliders touch, with the points.</summary>
sealed class CollisionReports
{
    /// <summary>
    /// The pair comes first because Report finds its groups as runs of equal keys; the shape ids
    /// then settle the order inside a run.
    /// </summary>
    static readonly Comparison<Touch> _byAge = static (a, b) =>
        a.Pair != b.Pair ? a.Pair.CompareTo(b.Pair) : a.First != b.First ? a.First.CompareTo(b.First) : a.Second.CompareTo(b.Second);
    static readonly Func<Callbacks, bool> _listens = static c => c.Collision;
    static readonly Action<Component, Collision> _enter = static (c, collision) => c.OnCollisionEnter(collision);
    static readonly Action<Component, Collision> _stay = static (c, collision) => c.OnCollisionStay(collision);

    readonly List<Touch> _touches = [];
    readonly Collision _collision = new();
    HashSet<long> _touching = [];
    HashSet<long> _touchedBefore = [];

    struct Touch
    {
        /// <summary>
        /// The first collider's id fills the upper half and the second's the lower: ids 3 and 7
        /// give 3 * 2^32 + 7.
        /// </summary>
        public long Pair;
        public ulong First, Second;
        public Collider A, B;
        public Arbiter Arbiter;
    }

    public void Report(List<Rigidbody> bodies)
    {
        for (var i = 0; i < bodies.Count; i++) Gather(bodies[i]);

        (_touching, _touchedBefore) = (_touchedBefore, _touching);
        // Emptied even when nothing touches, so that a pair which parts for one report counts as
        // new when it meets again.
        _touching.Clear();
        if (_touches.Count == 0) return;

        _touches.Sort(_byAge); // a set names its members in another order in every process
        for (int from = 0, to; from < _touches.Count; from = to)
        {
            var touch = _touches[from];
            // Finds the end of the run: with pairs 5, 5, 9 the first round covers 0 to 2 and the
            // second 2 to 3.
            for (to = from + 1; to < _touches.Count && _touches[to].Pair == touch.Pair; to++) { }
            _touching.Add(touch.Pair);
            var isNew = !_touchedBefore.Contains(touch.Pair);
            Tell(touch.A, touch.B, isNew, from, to);
            Tell(touch.B, touch.A, isNew, from, to);
        }
        _touches.Clear();
        (_collision.Own, _collision.Other) = (null!, null!); // through them a level that is over would stay in memory
    }

    public void Forget(Collider collider)
    {
        for (var i = 0; i < _touches.Count; i++)
        {
            if (_touches[i].A != collider && _touches[i].B != collider) continue;
            // The entry stays in its place without its arbiter, since a listener may cause this
            // while Report walks the list by index. Tell stops at such an entry.
            _touches[i] = _touches[i] with { Arbiter = null! };
        }
    }

    public void Clear()
    {
        _touches.Clear();
        _touching.Clear();
        _touchedBefore.Clear();
    }

    void Gather(Rigidbody body)
    {
        // What a kinematic body shares with a dynamic one is gathered from the dynamic one's side.
        if (body.IsKinematic) return;
        var solver = body.Solver!;
        var isHeard = body.AnyHears(_listens);
        foreach (var arbiter in solver.Contacts)
        {
            // Two bodies share the contact; the first one reports it.
            if (arbiter.Body1 != solver && arbiter.Body1.MotionType == MotionType.Dynamic) continue;
            // One listening side is enough to keep the touch; Tell asks again for each side by
            // itself.
            if (!isHeard && !IsHeardBy(arbiter.Body1 == solver ? arbiter.Body2 : arbiter.Body1)) continue;

            var key = arbiter.Handle.Data.Key;
            if (ContactRules.FindCollider(arbiter.Body1, key.Key1) is not { } a || ContactRules.FindCollider(arbiter.Body2, key.Key2) is not { } b) continue;
            _touches.Add(new Touch
                { Pair = (long)a.InstanceId << 32 | (uint)b.InstanceId, First = key.Key1, Second = key.Key2, A = a, B = b, Arbiter = arbiter });
        }
    }

    static bool IsHeardBy(RigidBody other) =>
        other.Tag is Collider standing ? Hooks.Any(standing.SceneObject, _listens) : ((Rigidbody)other.Tag!).AnyHears(_listens);

    void Tell(Collider own, Collider other, bool isNew, int from, int to)
    {
        if (!Hooks.Any(own, _listens)) return;
        _collision.Own = own;
        _collision.Other = other;
        _collision.ContactCount = 0;
        _collision.Impulse = Vector3.Zero;
        for (var i = from; i < to; i++)
        {
            if (_touches[i].Arbiter is not { } arbiter) return; // somebody who was told earlier has removed one of the two
            ref var contact = ref arbiter.Handle.Data;
            // The solver's normal points from the first body to the second. Turned round for the
            // first, it points towards the listener on both sides.
            var sign = _touches[i].A == own ? -1 : 1;

            // The points that the solver worked with: some have parted again by now.
            var used = contact.UsageMask >> 4 | contact.UsageMask;
            if ((used & ContactData.MaskContact0) != 0) Add(contact.Contact0, arbiter, sign);
            if ((used & ContactData.MaskContact1) != 0) Add(contact.Contact1, arbiter, sign);
            if ((used & ContactData.MaskContact2) != 0) Add(contact.Contact2, arbiter, sign);
            if ((used & ContactData.MaskContact3) != 0) Add(contact.Contact3, arbiter, sign);
        }
        if (_collision.ContactCount == 0) return;
        // A new pair hears enter and then stay in the same report.
        if (isNew) Hooks.Tell(own, _collision, nameof(Component.OnCollisionEnter), _listens, _enter);
        Hooks.Tell(own, _collision, nameof(Component.OnCollisionStay), _listens, _stay);
    }

    void Add(in ContactData.Contact point, Arbiter arbiter, int sign)
    {
        var normal = (Vector3)point.Normal * sign;
        _collision.Impulse += normal * point.Impulse;
        // Checked after the impulse is added: points beyond the array's length lose their place in
        // the list but still count in the sum.
        if (_collision.ContactCount == _collision.Contacts.Length) return;
        var place = arbiter.Body2.Data.Position + point.RelativePosition2;
        _collision.Contacts[_collision.ContactCount++] = new Contact(place, normal);
    }
}
