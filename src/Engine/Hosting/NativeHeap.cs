using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>The memory that native libraries ask for, such as a graphics driver for textures and meshes.</summary>
static unsafe class NativeHeap
{
    const int LargeBlockSetting = -3;
    const int LargeBlock = 256 << 10;

    /// <summary>
    /// Linux's C library keeps large blocks that were freed for later, in ever more pieces: every restart of a level cost megabytes.
    /// With a fixed limit it gives them back.
    /// </summary>
    public static void GiveBackLargeBlocks()
    {
        if (Find("mallopt") is var set and not 0) _ = ((delegate* unmanaged<int, int, int>)set)(LargeBlockSetting, LargeBlock);
    }

    /// <summary>Small blocks that were freed are given back only when somebody asks for it. It takes two milliseconds.</summary>
    public static void GiveBackSmallBlocks()
    {
        if (Find("malloc_trim") is var trim and not 0) _ = ((delegate* unmanaged<nuint, int>)trim)(0);
    }

    static nint Find(string function) =>
        OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found)
            ? found
            : 0;
}
