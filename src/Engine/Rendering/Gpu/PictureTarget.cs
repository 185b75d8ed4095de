/*
 * Pairs a framebuffer with the texture it draws into, and owns both. A depth format makes the
 * texture the depth attachment, any other the colour attachment. Bind directs drawing here, and
 * afterwards the texture can be bound for shaders to read.
 */
using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>A picture that is drawn into instead of the window, and read afterwards.</summary>
sealed class PictureTarget
{
    readonly uint _id;

    public PictureTarget(int width, int height, InternalFormat format)
    {
        (Width, Height) = (width, height);
        Texture = GpuTexture.Empty(width, height, format);
        _id = Gpu.Gl.GenFramebuffer();
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        var isDepth = format == InternalFormat.DepthComponent24;
        Gpu.Gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, isDepth ? FramebufferAttachment.DepthAttachment : FramebufferAttachment.ColorAttachment0,
            TextureTarget.Texture2D, Texture.Id, 0);
        // Without a colour image, colour drawing and reading are switched off, since older OpenGL
        // otherwise counts the framebuffer as incomplete. The setting belongs to the framebuffer
        // bound above.
        if (isDepth)
        {
            Gpu.Gl.DrawBuffer(DrawBufferMode.None);
            Gpu.Gl.ReadBuffer(ReadBufferMode.None);
        }
    }

    public int Width { get; }

    public int Height { get; }

    public GpuTexture Texture { get; }

    /// <summary>A map of the sun's view, which shaders ask whether the sun sees a point.</summary>
    public static PictureTarget ForShadows(int size)
    {
        var target = new PictureTarget(size, size, InternalFormat.DepthComponent24);
        target.Texture.Bind(0);
        // Lookups now compare instead of returning depth: a point passes if its depth is at most
        // the stored one.
        Gpu.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareMode, (int)TextureCompareMode.CompareRefToTexture);
        Gpu.Gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureCompareFunc, (int)DepthFunction.Lequal);
        return target;
    }

    /// <summary>From now on everything is drawn here.</summary>
    public void Bind()
    {
        Gpu.Gl.BindFramebuffer(FramebufferTarget.Framebuffer, _id);
        // The viewport isn't part of the framebuffer, so it has to follow each change of target.
        Gpu.Gl.Viewport(0, 0, (uint)Width, (uint)Height);
    }

    /// <summary>
    /// Changes only the source of reads and copies; drawing still goes where it went.
    /// </summary>
    public void BindForReading() => Gpu.Gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, _id);

    public void BindForCopy() => Gpu.Gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, _id);

    public void Free()
    {
        Gpu.Gl.DeleteFramebuffer(_id);
        Texture.Free();
    }
}
