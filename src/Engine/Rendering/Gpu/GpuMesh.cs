/*
 * Keeps one mesh in a vertex array with a vertex and an index buffer. Upload may be called again
 * with new data, and Bind must come before the draw call that reads it.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Triangles in the graphics card's memory.</summary>
sealed unsafe class GpuMesh
{
    readonly uint _array, _vertices, _indices;
    int _vertexRoom, _indexRoom;

    public GpuMesh()
    {
        _array = Gpu.Gl.GenVertexArray();
        _vertices = Gpu.Gl.GenBuffer();
        _indices = Gpu.Gl.GenBuffer();
        // The vertex array comes first because it records the index buffer and the vertex layout
        // that are set while it is bound.
        Gpu.Gl.BindVertexArray(_array);
        Gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        Gpu.Gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, _indices);
        Vertex.Describe();
    }

    public int IndexCount { get; private set; }

    public void Upload(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<uint> indices)
    {
        IndexCount = indices.Length;
        Gpu.Gl.BindVertexArray(_array);
        // The vertex array doesn't bring back this binding, while the index buffer returns with
        // it.
        Gpu.Gl.BindBuffer(BufferTargetARB.ArrayBuffer, _vertices);
        Write(BufferTargetARB.ArrayBuffer, vertices, ref _vertexRoom);
        Write(BufferTargetARB.ElementArrayBuffer, indices, ref _indexRoom);
    }

    public void Bind() => Gpu.Gl.BindVertexArray(_array);

    public void Free()
    {
        Gpu.Gl.DeleteVertexArray(_array);
        Gpu.Gl.DeleteBuffer(_vertices);
        Gpu.Gl.DeleteBuffer(_indices);
    }

    /// <summary>A mesh that changes every frame keeps its room; asking for fresh memory each time spares the wait for the last frame's drawing.</summary>
    static void Write<T>(BufferTargetARB target, ReadOnlySpan<T> data, ref int room) where T : unmanaged
    {
        // Room counts elements, not bytes, and never shrinks. After 100 elements, 60 get fresh
        // memory for 100 and fill its start, while 150 raise the room and go up in one call.
        var usage = room == 0 ? BufferUsageARB.StaticDraw : BufferUsageARB.StreamDraw;
        room = Math.Max(room, data.Length);
        if (room == data.Length) Gpu.Gl.BufferData(target, data, usage);
        else
        {
            Gpu.Gl.BufferData(target, (nuint)(room * sizeof(T)), null, usage);
            Gpu.Gl.BufferSubData(target, 0, data);
        }
    }
}
