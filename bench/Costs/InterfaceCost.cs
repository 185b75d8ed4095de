using System.Diagnostics;
using Brackenride.Engine;

namespace Brackenride.Bench;

/// <summary>
/// What the interface costs in each frame of a page that stands still:
/// keys and pointer, layout, and drawing. Without a graphics card that's nearly all the card's work.
/// </summary>
sealed class InterfaceCost
{
    const int Frames = 100;

    static readonly FramePhase[] _phases = [FramePhase.Input, FramePhase.Layout, FramePhase.Draw];

    readonly long[] _times = new long[_phases.Length];
    long _began, _garbageBefore, _garbage;
    int _phase;

    /// <summary>To be made before the first canvas: the interface's own systems then run between its two looks at the clock.</summary>
    public InterfaceCost()
    {
        foreach (var phase in _phases) FrameLoop.Add(phase, Begin);
    }

    public void Print(WindowHost host)
    {
        foreach (var phase in _phases) FrameLoop.Add(phase, End);
        for (var i = 0; i < 2 * Frames; i++)
        {
            // The first half lets the compiler come to an end.
            if (i == Frames) (_garbage, _times[0], _times[1], _times[2]) = (0, 0, 0, 0);
            host.RunFrame(Time.Step);
        }
        foreach (var phase in _phases) FrameLoop.Remove(phase, End);
        Console.WriteLine($"  standing still: {Microseconds(0):0} µs for pointer and keys, {Microseconds(1):0} for layout, "
            + $"{Microseconds(2):0} for drawing, {_garbage / Frames} bytes of garbage a frame");
    }

    double Microseconds(int phase) => _times[phase] * 1e6 / Stopwatch.Frequency / Frames;

    void Begin()
    {
        _garbageBefore = GC.GetAllocatedBytesForCurrentThread();
        _began = Stopwatch.GetTimestamp();
    }

    void End()
    {
        _times[_phase] += Stopwatch.GetTimestamp() - _began;
        _garbage += GC.GetAllocatedBytesForCurrentThread() - _garbageBefore;
        _phase = (_phase + 1) % _phases.Length;
    }
}
