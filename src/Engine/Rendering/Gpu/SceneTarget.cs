/*
 * Owns an off-screen framebuffer whose colour and depth live in renderbuffers, which shaders can't
 * read. Bind aims drawing at it, and CopyTo or CopyDepthTo then blits one of the two into a
 * PictureTarget. The size is fixed on construction, so another size takes a new object. Free
 * deletes all three GL objects, and nothing may be called after it.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Where the world is drawn: colour and depth, with several samples a pixel for smooth edges.</summary>
sealed class SceneTarget
{
    readonly uint _id, _color, _depth;

    public SceneTarget(int width, int height, InternalFormat format, int samples)
    {
        (Width, Height) = (width, height);
        _id = Gpu.Gl.GenFramebuffer();
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        // Attach works on whichever framebuffer is bound, so the bind above has to come first.
        _color = Attach(FramebufferAttachment.ColorAttachment0, format);
        _depth = Attach(FramebufferAttachment.DepthAttachment, InternalFormat.DepthComponent24);
        if (Gpu.Gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) != GLEnum.FramebufferComplete)
            throw new InvalidOperationException($"This graphics card can't draw a picture of {width} x {height} with {samples} samples.");

        uint Attach(FramebufferAttachment place, InternalFormat kind)
        {
            var buffer = Gpu.Gl.GenRenderbuffer();
            Gpu.Gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
            // 0 asks for plain storage, so a count of 1 or less turns multisampling off. Both
            // buffers need the same count, or the framebuffer is incomplete.
            Gpu.Gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, samples > 1 ? (uint)samples : 0, kind, (uint)width, (uint)height);
            Gpu.Gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
            return buffer;
        }
    }

    public int Width { get; }

    public int Height { get; }

    public void Bind()
    {
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        Gpu.Gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    /// <summary>Averages the samples into a picture that shaders can read.</summary>
    public void CopyTo(PictureTarget target) => Copy(target, ClearBufferMask.ColorBufferBit);

    public void CopyDepthTo(PictureTarget target) => Copy(target, ClearBufferMask.DepthBufferBit);

    void Copy(PictureTarget target, ClearBufferMask what)
    {
        Gpu.Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _id);
        target.BindForCopy();
        // GL takes depth only with Nearest, and several samples only between rectangles of equal
        // size.
        Gpu.Gl.BlitFramebuffer(0, 0, Width, Height, 0, 0, target.Width, target.Height, what, BlitFramebufferFilter.Nearest);
    }

    public void Free()
    {
        Gpu.Gl.DeleteFramebuffer(_id);
        Gpu.Gl.DeleteRenderbuffer(_color);
        Gpu.Gl.DeleteRenderbuffer(_depth);
    }
}
