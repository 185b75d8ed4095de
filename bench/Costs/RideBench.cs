using System.Diagnostics;
using System.Numerics;
using Brackenride.Engine;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using static Brackenride.Bench.Figures;

namespace Brackenride.Bench;

/// <summary>
/// What a physics step of the real game costs, from the wheels' rays to the last trigger call, while the scripted rider rides the first level,
/// against what the solver takes in the same step by itself and for the same rays.
/// </summary>
static class RideBench
{
    const int Frames = 2000;

    static readonly DynamicTree.RayCastFilterPre _standsStill = static proxy => ((RigidBodyShape)proxy).RigidBody.MotionType == MotionType.Static;
    static readonly DynamicTree.RayCastFilterPost _startsOutside = static hit => hit.Normal != JVector.Zero;

    public static void Run()
    {
        using var host = new HeadlessHost();
        GameStart.PlayLevel(0, RiderStyle.Safe);
        host.RunFrames(1500);

        // Whoever joins a phase last has the last turn in it.
        long begun = 0, ended = 0;
        var rays = new List<(Vector3 Origin, Vector3 Direction, float Length)>(1000);
        FrameLoop.Add(FramePhase.Input, () =>
        {
            Probe.Journal = rays;
            begun = Stopwatch.GetTimestamp();
        });
        FrameLoop.Add(FramePhase.Solver, () =>
        {
            ended = Stopwatch.GetTimestamp();
            Probe.Journal = null;
        });

        var (frames, steps, bare) = (new double[Frames], new double[Frames], new double[Frames]);
        var count = 0;
        for (var i = 0; i < Frames; i++)
        {
            rays.Clear();
            var start = Stopwatch.GetTimestamp();
            host.RunFrame();
            frames[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            steps[i] = Stopwatch.GetElapsedTime(begun, ended).TotalMicroseconds;

            bare[i] = SolverAlone(rays);
            count += rays.Count;
        }
        var (frame, step, solver) = (Median(frames), Median(steps), Median(bare));
        Console.WriteLine($"step of a ride      {step,7:0.0} us   solver and its {count / (double)Frames:0} rays "
            + $"alone     {solver,7:0.0} us   ratio {step / solver:0.00} (at most 1.4, and 250 us)");
        Console.WriteLine($"  whole frame       {frame:0.0} us without its picture");
    }

    /// <summary>What the library by itself takes for the last step, and for its rays once more.</summary>
    static double SolverAlone(List<(Vector3 Origin, Vector3 Direction, float Length)> rays)
    {
        var microseconds = 0.0;
        foreach (var milliseconds in PhysicsWorld.World.DebugTimings) microseconds += milliseconds * 1000;
        var start = Stopwatch.GetTimestamp();
        foreach (var (origin, direction, length) in rays)
            PhysicsWorld.Tree.RayCast(origin, direction, length, _standsStill, _startsOutside, out _, out _, out _);
        return microseconds + Stopwatch.GetElapsedTime(start).TotalMicroseconds;
    }
}
