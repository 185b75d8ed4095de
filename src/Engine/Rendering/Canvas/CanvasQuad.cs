using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>One piece of the interface as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct CanvasQuad
{
    /// <summary>Where the piece's own axes point in the picture.</summary>
    public Vector4 Axes;

    /// <summary>Its centre in the picture, and half its own size.</summary>
    public Vector4 Place;

    public Vector4 Uv;

    /// <summary>Radius, border, softness, kind.</summary>
    public Vector4 Shape;

    /// <summary>Left, top, right and bottom of what may be seen of it, in pixels.</summary>
    public Vector4 Clip;

    public uint Top, Bottom, BorderColor;

    const int Size = 92;

    /// <summary>Describes the layout to the vertex array that is bound: one of these for each quad.</summary>
    public static unsafe void Describe()
    {
        for (uint i = 0; i < 5; i++) Attribute(i, VertexAttribPointerType.Float, (int)i * 16);
        for (uint i = 5; i < 8; i++) Attribute(i, VertexAttribPointerType.UnsignedByte, 80 + (int)(i - 5) * 4);

        static void Attribute(uint index, VertexAttribPointerType type, int offset)
        {
            Gpu.Gl.EnableVertexAttribArray(index);
            Gpu.Gl.VertexAttribPointer(index, 4, type, type == VertexAttribPointerType.UnsignedByte, Size, (void*)offset);
            Gpu.Gl.VertexAttribDivisor(index, 1);
        }
    }
}
