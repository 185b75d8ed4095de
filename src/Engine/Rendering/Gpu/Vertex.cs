using System.Runtime.InteropServices;
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>A corner of a triangle as the graphics card keeps it.</summary>
[StructLayout(LayoutKind.Sequential)]
struct Vertex
{
    public Vector3 Position;
    public Vector2 Uv;
    public Vector3 Normal;
    public uint Color;
    public uint Surface;

    public const int Size = 40;

    /// <summary>What a mesh without roughness and the like counts as: (1, 1, 0, 0).</summary>
    public const uint PlainSurface = 0x0000FFFF;

    /// <summary>Describes the layout to the vertex array that is bound.</summary>
    public static unsafe void Describe()
    {
        Attribute(0, 3, VertexAttribPointerType.Float, 0);
        Attribute(1, 2, VertexAttribPointerType.Float, 12);
        Attribute(2, 3, VertexAttribPointerType.Float, 20);
        Attribute(3, 4, VertexAttribPointerType.UnsignedByte, 32);
        Attribute(4, 4, VertexAttribPointerType.UnsignedByte, 36);

        static void Attribute(uint index, int count, VertexAttribPointerType type, int offset)
        {
            Gpu.Gl.EnableVertexAttribArray(index);
            Gpu.Gl.VertexAttribPointer(index, count, type, type == VertexAttribPointerType.UnsignedByte, Size, (void*)offset);
        }
    }
}
