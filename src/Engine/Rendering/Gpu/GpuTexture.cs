using Silk.NET.OpenGL;

namespace Brackenride.Engine;

/// <summary>Pixels in the graphics card's memory.</summary>
sealed unsafe class GpuTexture(uint id)
{
    // Nobody reads this slot, the surfaces' shadow maps included: a texture may be filled while others are already bound for drawing.
    const int FillingSlot = 13;

    public uint Id => id;

    public void Bind(int slot)
    {
        Gpu.Gl.ActiveTexture(TextureUnit.Texture0 + slot);
        Gpu.Gl.BindTexture(TextureTarget.Texture2D, id);
    }

    public void Free() => Gpu.Gl.DeleteTexture(id);

    /// <summary>An empty texture to draw into or to fill later.</summary>
    public static GpuTexture Empty(int width, int height, InternalFormat format)
    {
        var texture = New(TextureMinFilter.Linear, wraps: false);
        var isDepth = format is InternalFormat.DepthComponent24;
        Gpu.Gl.TexImage2D(TextureTarget.Texture2D, 0, format, (uint)width, (uint)height, 0,
            isDepth ? PixelFormat.DepthComponent : format == InternalFormat.R8 ? PixelFormat.Red : PixelFormat.Rgba,
            isDepth ? PixelType.UnsignedInt : PixelType.UnsignedByte, null);
        return texture;
    }

    /// <summary>From a picture and its smaller copies, which keep it calm in the distance.</summary>
    public static GpuTexture From(List<PixelGrid> pixels, bool wraps)
    {
        var texture = New(TextureMinFilter.LinearMipmapLinear, wraps);
        var level = 0;
        foreach (var smaller in pixels)
            Gpu.Gl.TexImage2D<byte>(TextureTarget.Texture2D, level++, InternalFormat.Rgba8, (uint)smaller.Width,
                (uint)smaller.Height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, smaller.Rgba);
        return texture;
    }

    /// <summary>Room for many small pictures with their smaller copies, which <see cref="Fill"/> puts in one by one.</summary>
    public static GpuTexture EmptyWithCopies(int width, int height, int levels)
    {
        var texture = New(TextureMinFilter.LinearMipmapLinear, wraps: false);
        Set(TextureParameterName.TextureMaxLevel, levels - 1);
        for (var level = 0; level < levels; level++)
            Gpu.Gl.TexImage2D(TextureTarget.Texture2D, level, InternalFormat.Rgba8, (uint)(width >> level),
                (uint)(height >> level), 0, PixelFormat.Rgba, PixelType.UnsignedByte, null);
        return texture;
    }

    public void Fill(int level, int x, int y, PixelGrid pixels)
    {
        Bind(FillingSlot);
        Gpu.Gl.TexSubImage2D<byte>(TextureTarget.Texture2D, level, x, y, (uint)pixels.Width,
            (uint)pixels.Height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels.Rgba);
    }

    /// <summary>Says how well it holds when it is seen aslant.</summary>
    public void Sharpen(float anisotropy)
    {
        const TextureParameterName sharpness = (TextureParameterName)0x84FE;
        Bind(FillingSlot);
        Set(TextureParameterName.TextureMinFilter, (int)(anisotropy > 0 ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.LinearMipmapNearest));
        Gpu.Gl.TexParameter(TextureTarget.Texture2D, sharpness, MathF.Max(1, anisotropy));
    }

    /// <summary>Becomes a copy of a finished picture, as large as that, with its smaller copies.</summary>
    public void CopyFrom(PictureTarget picture)
    {
        picture.BindForReading();
        Bind(FillingSlot);
        Gpu.Gl.CopyTexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, 0, 0, (uint)picture.Width, (uint)picture.Height, 0);
        Gpu.Gl.GenerateMipmap(TextureTarget.Texture2D);
    }

    public PixelGrid Read(int width, int height)
    {
        var rgba = new byte[width * height * 4];
        Bind(FillingSlot);
        fixed (byte* pixels = rgba) Gpu.Gl.GetTexImage(TextureTarget.Texture2D, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        return new PixelGrid(width, height, rgba);
    }

    static GpuTexture New(TextureMinFilter filter, bool wraps)
    {
        var texture = new GpuTexture(Gpu.Gl.GenTexture());
        texture.Bind(FillingSlot);
        var edge = (int)(wraps ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureMinFilter, (int)filter);
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        Set(TextureParameterName.TextureWrapS, edge);
        Set(TextureParameterName.TextureWrapT, edge);
        return texture;
    }

    static void Set(TextureParameterName name, int value) => Gpu.Gl.TexParameter(TextureTarget.Texture2D, name, value);
}
