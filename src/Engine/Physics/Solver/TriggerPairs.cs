/*
 * Turns overlaps found during a physics step into enter, stay and exit calls. Begin opens a step,
 * Note stamps each overlapping pair with its number, and Report afterwards compares the stamps and
 * calls the hooks. A pair waits among the entering until Report moves it to those inside. Forget
 * may run from within a hook, so it empties pairs where they stand instead of shortening a list
 * that is being walked; a later Report gathers them for reuse.
 */
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.DataStructures;
using Jitter2.LinearMath;

namespace Brackenride.Engine;

/// <summary>Who is inside which trigger. The solver's search for neighbours feeds it; nothing is pushed.</summary>
sealed class TriggerPairs
{
    /// <summary>
    /// Keys hold the smaller InstanceId in the upper half, so pairs sort by that one first, then by
    /// the larger.
    /// </summary>
    static readonly Comparison<Pair> _byAge = static (a, b) => a.Key.CompareTo(b.Key);

    readonly Dictionary<long, Pair> _known = [];
    readonly List<Pair> _inside = [];
    readonly List<Pair> _entering = [];
    readonly Stack<Pair> _spare = new();
    int _step;

    /// <summary>
    /// A and B are emptied together, and null in them marks a pair that is over but still in a
    /// list.
    /// </summary>
    sealed class Pair
    {
        public long Key;
        public Collider? A, B;
        public int LastSeen;
    }

    public void Begin() => _step++;

    /// <summary>Called during the solver's step with two shapes that are near each other.</summary>
    public void Note(Collider a, RigidBodyShape shapeA, Collider b, RigidBodyShape shapeB)
    {
        // At least one of the two must have a body.
        if (a.Body is null && b.Body is null) return;

        var key = KeyOf(a, b);
        var isKnown = _known.TryGetValue(key, out var pair);
        // Colliders can have several shapes; one overlap per step is enough for the pair.
        if (isKnown && pair!.LastSeen == _step) return;
        // The cheap box test spares the exact one. A miss here changes nothing, as other shapes of
        // the same two may still overlap.
        if (JBoundingBox.Disjoint(shapeA.WorldBoundingBox, shapeB.WorldBoundingBox) || !Overlap(shapeA, shapeB)) return;

        if (!isKnown)
        {
            if (!_spare.TryPop(out pair)) pair = new Pair();
            (pair.Key, pair.A, pair.B) = (key, a, b);
            _known[key] = pair;
            _entering.Add(pair);
        }
        pair!.LastSeen = _step;
    }

    /// <summary>After the solver's step: who has left, who is still there, who has come.</summary>
    public void Report()
    {
        for (var i = 0; i < _inside.Count; i++)
        {
            var pair = _inside[i];
            // Emptied by Forget, perhaps by a hook earlier in this very loop.
            if (pair.A is not { } a || pair.B is not { } b) continue;
            if (pair.LastSeen == _step || IsStillInside(a, b)) Tell(pair, nameof(Component.OnTriggerStay), _hearStay, _stay);
            else
            {
                // Out of the table first, so that a later overlap counts as a new entry; the
                // colliders stay until both have been told.
                _known.Remove(pair.Key);
                Tell(pair, nameof(Component.OnTriggerExit), _hearAll, _exit);
                pair.A = pair.B = null;
            }
        }
        // Only now, since removing during the walk would shift the indices.
        DropEmpty();

        if (_entering.Count == 0) return;
        _entering.Sort(_byAge); // the search's own order says nothing
        _inside.AddRange(_entering);
        var count = _entering.Count;
        _entering.Clear();
        // The new ones sit at the end: with 5 inside and 2 new, this starts at 5. Each hears enter
        // and then stay in the same report.
        for (var i = _inside.Count - count; i < _inside.Count; i++)
        {
            Tell(_inside[i], nameof(Component.OnTriggerEnter), _hearAll, _enter);
            Tell(_inside[i], nameof(Component.OnTriggerStay), _hearStay, _stay);
        }
    }

    /// <summary>What is switched off or destroyed leaves without a word.</summary>
    public void Forget(Collider collider)
    {
        if (_known.Count == 0) return;
        Forget(_inside, collider);
        Forget(_entering, collider);
    }

    public void Clear()
    {
        _known.Clear();
        _inside.Clear();
        _entering.Clear();
    }

    static readonly Func<Callbacks, bool> _hearAll = static _ => true;
    /// <summary>
    /// Stay goes only to those whose callbacks include it; enter and exit use the filter that lets
    /// all through.
    /// </summary>
    static readonly Func<Callbacks, bool> _hearStay = static c => c.TriggerStay;
    static readonly Action<Component, Collider> _enter = static (c, other) => c.OnTriggerEnter(other);
    static readonly Action<Component, Collider> _stay = static (c, other) => c.OnTriggerStay(other);
    static readonly Action<Component, Collider> _exit = static (c, other) => c.OnTriggerExit(other);

    static void Tell(Pair pair, string hook, Func<Callbacks, bool> isWanted, Action<Component, Collider> call)
    {
        if (pair.A is { } a && pair.B is { } b) Hooks.Tell(a, b, hook, isWanted, call);

        // The first may have destroyed the second, or itself.
        if (pair.A is { } first && pair.B is { } second) Hooks.Tell(second, first, hook, isWanted, call);
    }

    void Forget(List<Pair> pairs, Collider collider)
    {
        for (var i = 0; i < pairs.Count; i++)
        {
            var pair = pairs[i];
            if (pair.A != collider && pair.B != collider) continue;
            _known.Remove(pair.Key);
            pair.A = pair.B = null;
        }
    }

    void DropEmpty()
    {
        var kept = 0;
        for (var i = 0; i < _inside.Count; i++)
        {
            if (_inside[i].A is null) _spare.Push(_inside[i]);
            else _inside[kept++] = _inside[i];
        }
        _inside.RemoveRange(kept, _inside.Count - kept);
    }

    /// <summary>
    /// The same key whichever comes first: 3 and 7 give 3 * 2^32 + 7 = 12884901895. The cast to
    /// uint keeps a negative id from flooding the upper half.
    /// </summary>
    static long KeyOf(Collider a, Collider b) =>
        a.InstanceId < b.InstanceId ? (long)a.InstanceId << 32 | (uint)b.InstanceId : (long)b.InstanceId << 32 | (uint)a.InstanceId;

    static bool Overlap(RigidBodyShape a, RigidBodyShape b)
    {
        ref var first = ref a.RigidBody.Data;
        ref var second = ref b.RigidBody.Data;
        return NarrowPhase.Overlap(a, b, first.Orientation, second.Orientation, first.Position, second.Position);
    }

    /// <summary>The solver stops naming pairs whose bodies sleep.</summary>
    static bool IsStillInside(Collider a, Collider b)
    {
        // A pair without a trigger is over, even if the two still touch.
        if (!a.IsTrigger && !b.IsTrigger) return false;
        // One tree query per shape, so the collider with fewer shapes does the asking.
        var (small, large) = a.Shapes.Length <= b.Shapes.Length ? (a, b) : (b, a);
        foreach (var shape in small.Shapes)
        {
            // Passed by reference, so that what Add finds can be read here afterwards.
            var search = new OverlapSearch(shape, large);
            PhysicsWorld.Tree.Query(ref search, shape.WorldBoundingBox);
            if (search.IsFound) return true;
        }
        return false;
    }

    struct OverlapSearch(RigidBodyShape shape, Collider other) : ISink<IDynamicTreeProxy>
    {
        public bool IsFound { get; private set; }

        public void Add(in IDynamicTreeProxy proxy)
        {
            // The tree compares boxes only, so the exact test still decides. After the first find
            // the rest is skipped.
            if (!IsFound && ContactRules.ColliderOf(proxy) == other) IsFound = Overlap(shape, (RigidBodyShape)proxy);
        }
    }
}
