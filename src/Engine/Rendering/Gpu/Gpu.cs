using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>The way to the graphics card, for as long as a window is open.</summary>
static unsafe partial class Gpu
{
    static readonly string[] _softwareNames = ["llvmpipe", "softpipe", "swiftshader", "software", "gdi generic", "basic render"];
    static readonly List<Action> _toFree = [];
    static GL? _gl;

    public static GL Gl => _gl!;

    /// <summary>Whether the processor draws because there is no graphics card.</summary>
    public static bool IsSoftware { get; private set; }

    /// <summary>How many draw calls and triangles the last frame took, shadows included.</summary>
    public static int DrawCalls, Triangles;

    public static void Open()
    {
        var library = NativeLibrary.Load(
            OperatingSystem.IsWindows() ? "opengl32" : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL" : "libGL.so.1");
        _gl = GL.GetApi(name => AddressOf(library, name));
        var renderer = _gl.GetStringS(StringName.Renderer);
        IsSoftware = Array.Exists(_softwareNames, name => renderer.Contains(name, StringComparison.OrdinalIgnoreCase));
        Log.Info($"Drawing with {renderer}, OpenGL {_gl.GetStringS(StringName.Version)}.");
    }

    public static void Close()
    {
        FreeWhatIsDue();
        _gl?.Dispose();
        _gl = null;
    }

    /// <summary>Objects can be destroyed at any time; their memory on the card goes when it is safe to call it.</summary>
    public static void FreeLater(Action free)
    {
        if (_gl is null) return;
        lock (_toFree) _toFree.Add(free);
    }

    public static void FreeWhatIsDue()
    {
        lock (_toFree)
        {
            foreach (var free in _toFree) free();
            _toFree.Clear();
        }
    }

    public static void DrawTriangles(int first, int count)
    {
        Gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(uint)));
        DrawCalls++;
        Triangles += count / 3;
    }

    /// <summary>Says which OpenGL errors have piled up; for those who work on the drawing.</summary>
    public static void LogErrors(string during)
    {
        for (var error = Gl.GetError(); error != GLEnum.NoError; error = Gl.GetError()) Log.Error($"OpenGL reports {error} during {during}.");
    }

    static nint AddressOf(nint library, string name)
    {
        // Windows keeps everything that is newer than version 1.1 behind a function of its own, with more than one way to say no.
        if (OperatingSystem.IsWindows() && GetProcAddress(name) is var address and not (0 or 1 or 2 or 3 or -1)) return address;
        return NativeLibrary.TryGetExport(library, name, out var found) ? found : 0;
    }

    [LibraryImport("opengl32", EntryPoint = "wglGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial nint GetProcAddress(string name);
}
