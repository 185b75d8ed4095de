using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;

namespace Brackenride.Engine;

/// <summary>All that is solid: moves the bodies, tells who touches whom, and answers rays.</summary>
public static class PhysicsWorld
{
    public const int AllLayers = -1;

    static readonly List<Rigidbody> _bodies = [];
    static readonly List<Rigidbody> _movedBodies = [];
    static readonly List<Collider> _changedColliders = [];
    static readonly List<Joint> _untied = [];
    static readonly Predicate<Joint> _isTied = static joint =>
    {
        try { return joint.Settle(); }
        catch (Exception error)
        {
            Log.Exception(error, $"The {joint.GetType().Name} of '{joint.Name}' could not be tied");
            return true;
        }
    };
    static World? _world;
    static bool _isWarm;

    public static Vector3 Gravity
    {
        get;
        set
        {
            field = value;
            if (_world is null) return;
            _world.Gravity = value;
            foreach (var body in _bodies) body.Solver!.SetActivationState(true); // sleepers would take no notice
        }
    } = new(0, -9.81f, 0);

    internal static World World => _world ?? throw new InvalidOperationException("Nothing is solid before a host has started.");

    internal static TriggerPairs Triggers { get; } = new();

    internal static CollisionReports Collisions { get; } = new();

    /// <summary>Bodies that hang below another one and were carried along when that was placed.</summary>
    internal static List<Rigidbody> Dragged { get; } = [];

    internal static DynamicTree Tree => World.DynamicTree;

    /// <summary>The nearest solid hit. Solids in which the ray starts don't count.</summary>
    public static bool Raycast(Vector3 origin, Vector3 direction, float length, out RayHit hit, int layers = AllLayers, bool includeTriggers = false)
    {
        Settle();
        return Probe.Cast(origin, direction, length, out hit, layers, includeTriggers);
    }

    /// <summary>The nearest hit on every collider along the ray, in no particular order.</summary>
    public static void RaycastAll(Vector3 origin, Vector3 direction, float length, List<RayHit> hits, int layers = AllLayers, bool includeTriggers = false)
    {
        Settle();
        Probe.CastAll(origin, direction, length, hits, layers, includeTriggers);
    }

    public static void OverlapSphere(Vector3 center, float radius, List<Collider> found, int layers = AllLayers, bool includeTriggers = true)
    {
        Settle();
        Probe.FindInSphere(center, radius, found, layers, includeTriggers);
    }

    /// <summary>Lets two layers pass through each other without a word, or meet again. At first all meet.</summary>
    public static void SetLayersMeet(int first, int second, bool meet) => ContactRules.SetLayersMeet(first, second, meet);

    internal static void Start()
    {
        _world = CreateWorld();
        if (!_isWarm)
        {
            _isWarm = true;
            WarmUp.Run(Step);
            Clear();
            _world = CreateWorld();
        }
        FrameLoop.Add(FramePhase.Input, ShowTruth);
        FrameLoop.Add(FramePhase.Solver, Step);
        FrameLoop.Add(FramePhase.Timers, ShowBetweenSteps);
    }

    internal static void Stop()
    {
        FrameLoop.Remove(FramePhase.Input, ShowTruth);
        FrameLoop.Remove(FramePhase.Solver, Step);
        FrameLoop.Remove(FramePhase.Timers, ShowBetweenSteps);
        Clear();
        ContactRules.Reset();
        Gravity = new Vector3(0, -9.81f, 0);
    }

    internal static RigidBody Add(Rigidbody body)
    {
        _bodies.Add(body);
        var solver = World.CreateRigidBody();
        solver.Tag = body;
        solver.BeginCollide += ContactRules.Begin;
        return solver;
    }

    internal static RigidBody Add(Collider standing)
    {
        var solver = World.CreateRigidBody();
        solver.Tag = standing;
        solver.MotionType = MotionType.Static;
        return solver;
    }

    internal static void Remove(Rigidbody body)
    {
        _bodies.Remove(body);
        Remove(body.Solver!);
    }

    internal static void Remove(RigidBody body)
    {
        if (_world is not null) _world.Remove(body);
    }

    internal static void Enqueue(Rigidbody moved) => _movedBodies.Add(moved);

    internal static void Enqueue(Collider changed) => _changedColliders.Add(changed);

    internal static void Enqueue(Joint untied) => _untied.Add(untied);

    /// <summary>Renews a shape's box for the coming step, and its place in the tree only where it has outgrown that.</summary>
    internal static void Fit(RigidBodyShape shape)
    {
        shape.UpdateWorldBoundingBox(Time.Step);
        if (!Tree.Nodes[((IDynamicTreeProxy)shape).NodePtr].ExpandedBox.Contains(shape.WorldBoundingBox)) Tree.Update(shape, Time.Step);
    }

    /// <summary>Brings what the scene has changed since the last time into the solver.</summary>
    internal static void Settle()
    {
        if (_movedBodies.Count > 0)
        {
            for (var i = 0; i < _movedBodies.Count; i++) _movedBodies[i].Follow();
            _movedBodies.Clear();
        }
        if (_changedColliders.Count > 0)
        {
            for (var i = 0; i < _changedColliders.Count; i++)
            {
                // One broken mesh must not take the ground from under all others.
                try { _changedColliders[i].Settle(); }
                catch (Exception error)
                {
                    Log.Exception(error, $"The {_changedColliders[i].GetType().Name} of '{_changedColliders[i].Name}' could not be made solid");
                }
            }
            _changedColliders.Clear();
        }
    }

    static World CreateWorld()
    {
        var rules = new ContactRules(new TriangleEdgeCollisionFilter());
        var world = new World
        {
            Gravity = Gravity,
            SolveMode = SolveMode.Deterministic,
            SolverIterations = (12, 4),
            BroadPhaseFilter = rules,
            NarrowPhaseFilter = rules,
        };
        world.DynamicTree.Filter = ContactRules.CanEverMeet;
        return world;
    }

    static void Clear()
    {
        _world?.Dispose();
        _world = null;
        _bodies.Clear();
        _movedBodies.Clear();
        _changedColliders.Clear();
        _untied.Clear();
        Dragged.Clear();
        Triggers.Clear();
        Collisions.Clear();
    }

    static void Step()
    {
        Settle();
        if (_untied.Count > 0) _untied.RemoveAll(_isTied);
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].BeginStep();
        Triggers.Begin();
        World.Step(Time.Step, multiThread: false);
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].EndStep();

        // A body that hangs below another must not be carried by it: it has its own way to go.
        for (var i = 0; i < Dragged.Count; i++) Dragged[i].ShowStep();
        Dragged.Clear();
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].NoteStep();

        Triggers.Report();
        Collisions.Report(_bodies);
    }

    static void ShowTruth()
    {
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].ShowTruth();
        Dragged.Clear();
    }

    /// <summary>A screen shows other moments than those of the steps. Without one, nobody should see anything but the truth.</summary>
    static void ShowBetweenSteps()
    {
        if (Host.Current is not { HasWindow: true }) return;
        for (var i = 0; i < _bodies.Count; i++) _bodies[i].ShowBetweenSteps(FrameLoop.StepFraction);
        Dragged.Clear();
    }
}
