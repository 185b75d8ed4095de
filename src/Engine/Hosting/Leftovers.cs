namespace Brackenride.Engine;

/// <summary>Levels, pictures and music leave hundreds of megabytes of scraps when they are made, which would stay for minutes.</summary>
public static class Leftovers
{
    const long WorthClearing = 32 << 20, WorthAHalt = 100 << 20;

    /// <summary>What had been allocated when they were last cleared away.</summary>
    static long _before;

    static long New => GC.GetTotalAllocatedBytes() - Volatile.Read(ref _before);

    /// <summary>Clears them away while the game goes on: a halt would be seen and heard.</summary>
    public static void ClearInPassing()
    {
        if (New < WorthClearing) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        Remember();
    }

    /// <summary>Clears them away to the last byte, behind the curtain.</summary>
    internal static void ClearAtOnce()
    {
        if (New < WorthAHalt) return;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Remember();
    }

    static void Remember() => Volatile.Write(ref _before, GC.GetTotalAllocatedBytes());
}
