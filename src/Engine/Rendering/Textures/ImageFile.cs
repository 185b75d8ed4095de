using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>Reads pictures that weren't made by the game.</summary>
static class ImageFile
{
    /// <summary>Null when the content is no picture.</summary>
    public static PixelGrid? Decode(byte[] content)
    {
        using var data = SKData.CreateCopy(content);
        using var codec = SKCodec.Create(data);
        if (codec is null) return null;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var pixels = codec.GetPixels(info, out var rgba);
        return pixels == SKCodecResult.Success ? new PixelGrid(info.Width, info.Height, rgba) : null;
    }

    /// <summary>For photos: small files without transparency.</summary>
    public static unsafe byte[] Encode(PixelGrid photo, int quality)
    {
        var info = new SKImageInfo(photo.Width, photo.Height, SKColorType.Rgba8888, SKAlphaType.Opaque);
        fixed (byte* pixels = photo.Rgba)
        {
            using var image = SKImage.FromPixels(info, (nint)pixels);
            using var file = image.Encode(SKEncodedImageFormat.Jpeg, quality);
            return file.ToArray();
        }
    }
}
