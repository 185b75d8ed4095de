using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Brings the pieces of the interface to the graphics card, many at a time.</summary>
sealed class CanvasProgram(Func<GpuTexture?> makeFrost)
{
    readonly ShaderProgram _program = new ShaderProgram("canvas.vert", "canvas.frag")
        .WithTexture("picture", 0).WithTexture("glyphs", 1).WithTexture("frost", 2);

    /// <summary>A processor that draws by itself tries every kind of piece for every pixel. Pictures that fill the window need only one.</summary>
    readonly ShaderProgram _plainPictures = new ShaderProgram("canvas.vert", "canvas.frag", "PLAIN_PICTURES").WithTexture("picture", 0);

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

        // Each piece says itself where it ends.
        for (var side = 0; side < 4; side++) gl.Enable(EnableCap.ClipDistance0 + side);

        var program = ArePlainPictures(quads) ? _plainPictures : _program;
        program.Use();
        program.Set("screen", new Vector3(Screen.Size, _frost is null ? 0 : 1));
        image?.Bind(0);
        Glyphs.Bind(1);
        _frost?.Bind(2);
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

        for (var side = 0; side < 4; side++) gl.Disable(EnableCap.ClipDistance0 + side);
        gl.Disable(EnableCap.Blend);
    }

    static bool ArePlainPictures(ReadOnlySpan<CanvasQuad> quads)
    {
        foreach (ref readonly var quad in quads)
            if (quad.Shape != new Vector4(0, 0, 0, (float)QuadKind.Image) || quad.BorderColor != 0) return false;
        return true;
    }
}
