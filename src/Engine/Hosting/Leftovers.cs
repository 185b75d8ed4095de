namespace Brackenride.Engine;

/// <summary>Levels, pictures and music leave hundreds of megabytes of scraps when they are made, which would stay for minutes.</summary>
public static class Leftovers
{
    const long WorthClearing = 32 << 20, WorthAHalt = 64 << 20;

    static readonly TimeSpan _patience = TimeSpan.FromSeconds(0.3);

    /// <summary>What had been allocated when they were last cleared away.</summary>
    static long _allocated, _allocatedAtHalt;

    /// <summary>Clears them away to the last byte. The game stands still for a frame or less: not for rides.</summary>
    public static void ClearAtOnce()
    {
        if (!IsWorth(WorthAHalt, ref _allocatedAtHalt)) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        NativeHeap.GiveBackSmallBlocks();
    }

    /// <summary>Clears away most of them while the game goes on.</summary>
    public static void ClearInPassing()
    {
        if (IsWorth(WorthClearing, ref _allocated)) GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    /// <summary>The same for work whose scraps would pile up sooner: it goes on when they are gone, or after a while.</summary>
    public static void AwaitClearing()
    {
        var last = GC.GetGCMemoryInfo(GCKind.Background).Index;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        SpinWait.SpinUntil(() => GC.GetGCMemoryInfo(GCKind.Background).Index != last, _patience);
    }

    static bool IsWorth(long amount, ref long before)
    {
        var now = GC.GetTotalAllocatedBytes();
        if (now - Volatile.Read(ref before) < amount) return false;
        Volatile.Write(ref before, now);
        return true;
    }
}
