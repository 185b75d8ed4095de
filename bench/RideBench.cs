using System.Diagnostics;
using System.Globalization;
using Brackenride.Engine;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;

namespace Brackenride.Bench;

/// <summary>
/// What a frame of the real game costs without a picture, while the scripted rider rides the first level,
/// against what the solver takes in the same frame by itself and for the same rays. The median leaves out the frames in which the rider thinks ahead.
/// </summary>
static class RideBench
{
    const int Frames = 2000;

    static readonly DynamicTree.RayCastFilterPre _standsStill = static proxy => ((RigidBodyShape)proxy).RigidBody.MotionType == MotionType.Static;
    static readonly DynamicTree.RayCastFilterPost _startsOutside = static hit => hit.Normal != JVector.Zero;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("bench").FullName;
        try
        {
            using var host = new HeadlessHost(folder);
            GameStart.PlayLevel(0, RiderStyle.Safe);
            host.RunFrames(1500);

            var rays = Probe.Journal = new(1000);
            var (whole, bare) = (new double[Frames], new double[Frames]);
            var count = 0;
            for (var i = 0; i < Frames; i++)
            {
                rays.Clear();
                var start = Stopwatch.GetTimestamp();
                host.RunFrame();
                whole[i] = Stopwatch.GetElapsedTime(start).TotalMicroseconds;

                foreach (var milliseconds in PhysicsWorld.World.DebugTimings) bare[i] += milliseconds * 1000;
                start = Stopwatch.GetTimestamp();
                foreach (var (origin, direction, length) in rays)
                    PhysicsWorld.Tree.RayCast(origin, direction, length, _standsStill, _startsOutside, out _, out _, out _);
                bare[i] += Stopwatch.GetElapsedTime(start).TotalMicroseconds;
                count += rays.Count;
            }
            Probe.Journal = null;

            Array.Sort(whole);
            Array.Sort(bare);
            var (frame, solver) = (whole[Frames / 2], bare[Frames / 2]);
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"ride without picture {frame,6:0.0} us   solver and its {count / (double)Frames:0} rays alone {solver,7:0.0} us   ratio {frame / solver:0.00} (at most 1.4, and 250 us)"));
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }
}
