using System.Diagnostics;
using System.Numerics;
using Brackenride.Engine;
using static Brackenride.Bench.Figures;

namespace Brackenride.Bench;

/// <summary>
/// What the physics layer costs on top of the library: the same simple bike rides over the same level, once through the engine and once on the bare solver.
/// Both run in turns, so that the ratio holds on any machine.
/// </summary>
static class PhysicsBench
{
    const int Rounds = 30, StepsPerRound = 200;

    public static void Run()
    {
        using var host = new HeadlessHost();
        var engine = new EngineRide();
        using var bare = new BareRide();
        for (var i = 0; i < 2000; i++)
        {
            host.RunFrame();
            bare.Step();
        }

        Action stepOfEngine = host.RunFrame, stepOfBare = bare.Step;
        var (ofEngine, ofBare) = (new double[Rounds], new double[Rounds]);
        var allocated = GC.GetAllocatedBytesForCurrentThread();
        for (var round = 0; round < Rounds; round++)
        {
            ofEngine[round] = Measure(stepOfEngine);
            ofBare[round] = Measure(stepOfBare);
        }
        allocated = GC.GetAllocatedBytesForCurrentThread() - allocated;

        var (step, solver) = (Median(ofEngine), Median(ofBare));
        Console.WriteLine($"physics step        {step,7:0.0} us   bare solver with the same rays {solver,7:0.0} us   ratio {step / solver:0.00}");
        Console.WriteLine(
            $"  ridden            {engine.Distance:0} m and {bare.Distance:0} m; {allocated / (double)(Rounds * StepsPerRound):0.0} bytes allocated per step");
    }

    static double Measure(Action step)
    {
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < StepsPerRound; i++) step();
        return Stopwatch.GetElapsedTime(start).TotalMicroseconds / StepsPerRound;
    }
}
