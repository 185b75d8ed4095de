using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Brings the pieces of the interface to the graphics card, many at a time.</summary>
sealed class CanvasProgram(Func<GpuTexture?> makeFrost)
{
    readonly ShaderProgram _program = new ShaderProgram("canvas.vert", "canvas.frag").WithTexture("picture", 0).WithTexture("glyphs", 1).WithTexture("frost", 2).WithTexture("small", 3);
    readonly uint _buffer = Gpu.Gl.GenBuffer();
    uint _array;
    GpuTexture? _frost;
    bool _hasAskedForFrost;

    public GlyphAtlas Glyphs { get; } = new();

    public PictureSheet Pictures { get; } = new();

    /// <summary>The first piece of glass in a picture has what is behind it blurred.</summary>
    public void NeedFrost()
    {
        if (_hasAskedForFrost) return;
        _hasAskedForFrost = true;
        _frost = makeFrost();
    }

    public void ForgetFrost() => (_frost, _hasAskedForFrost) = (null, false);

    public void Draw(ReadOnlySpan<CanvasQuad> quads, GpuTexture? image)
    {
        var gl = Gpu.Gl;
        gl.Disable(EnableCap.DepthTest);
        gl.Disable(EnableCap.CullFace);
        gl.Enable(EnableCap.Blend);
        gl.BlendFunc(BlendingFactor.SrcAlpha, BlendingFactor.OneMinusSrcAlpha);

        _program.Use();
        _program.Set("screen", new Vector3(Screen.Size, _frost is null ? 0 : 1));
        image?.Bind(0);
        Glyphs.Bind(1);
        _frost?.Bind(2);
        Pictures.Texture.Bind(3);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, _buffer);
        if (_array == 0)
        {
            _array = gl.GenVertexArray();
            gl.BindVertexArray(_array);
            CanvasQuad.Describe();
        }
        gl.BindVertexArray(_array);
        gl.BufferData(BufferTargetARB.ArrayBuffer, quads, BufferUsageARB.StreamDraw);
        gl.DrawArraysInstanced(PrimitiveType.TriangleStrip, 0, 4, (uint)quads.Length);
        Gpu.DrawCalls++;

        gl.Disable(EnableCap.Blend);
    }
}
