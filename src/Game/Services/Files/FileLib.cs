namespace Brackenride;

/// <summary>Files of the services in the player's data folder, named by their path in there.</summary>
public static partial class FileLib
{
    /// <summary>A PNG file of the whole picture, of which the sprite may show a part.</summary>
    public static byte[] ConvertSpriteToBytes(Sprite sp) => sp.Texture.ToPngFile();

    /// <summary>Null when the content is neither PNG nor JPEG.</summary>
    public static Sprite? ConvertBytesToSprite(byte[] content) => Texture.FromImageFile("Picture", content) is { } texture ? new Sprite(texture) : null;

    public static string ConvertShortPathToFullPath(string shortPath) => $"{DataFolder.Path}/{shortPath}";

    public static void SaveFileOnDisk(string shortPath, byte[] content) => SafeFile.Write(ConvertShortPathToFullPath(shortPath), content);

    public static Task SaveFileOnDiskAsync(string shortPath, byte[] content) => Task.Run(() => SaveFileOnDisk(shortPath, content));

    /// <summary>Null when there is no such file.</summary>
    public static byte[]? LoadFileOnDisk(string shortPath) => SafeFile.ReadBytes(ConvertShortPathToFullPath(shortPath));

    /// <summary>Null when there is no such file.</summary>
    public static Task<byte[]>? LoadFileOnDiskAsync(string shortPath) =>
        ConvertShortPathToFullPath(shortPath) is var path && File.Exists(path) ? File.ReadAllBytesAsync(path) : null;
}
