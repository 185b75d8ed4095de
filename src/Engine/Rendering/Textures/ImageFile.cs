using SkiaSharp;

namespace Brackenride.Engine;

/// <summary>Reads pictures that weren't made by the game, and writes those that were.</summary>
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

    /// <summary>PNG: nothing is lost.</summary>
    /// <param name="isOpaque">The fourth bytes mean nothing, as in what the window shows.</param>
    public static byte[] Encode(PixelGrid picture, bool isOpaque = false) =>
        Encode(picture, isOpaque ? SKAlphaType.Opaque : SKAlphaType.Unpremul, SKEncodedImageFormat.Png, quality: 100);

    /// <summary>JPEG: small files without transparency.</summary>
    public static byte[] EncodePhoto(PixelGrid photo, int quality) => Encode(photo, SKAlphaType.Opaque, SKEncodedImageFormat.Jpeg, quality);

    static unsafe byte[] Encode(PixelGrid picture, SKAlphaType alpha, SKEncodedImageFormat format, int quality)
    {
        var info = new SKImageInfo(picture.Width, picture.Height, SKColorType.Rgba8888, alpha);
        fixed (byte* pixels = picture.Rgba)
        {
            using var image = SKImage.FromPixels(info, (nint)pixels);
            using var file = image.Encode(format, quality);
            return file.ToArray();
        }
    }
}
