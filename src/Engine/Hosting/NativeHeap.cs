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
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out var set))
            _ = ((delegate* unmanaged<int, int, int>)set)(LargeBlockSetting, LargeBlock);
    }
}
