using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Brackenride.Engine;

/// <summary>Keeps baked shade on disk beside the painted textures, under what it was baked from: only the first start pays for its rays.</summary>
sealed class ShadeCache : IDisposable
{
    const string FolderName = "shade";

    readonly IncrementalHash _key = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public static bool IsOn => TextureCache.Folder is not null;

    public void Include<T>(ReadOnlySpan<T> values) where T : unmanaged => _key.AppendData(MemoryMarshal.AsBytes(values));

    public float[] GetOrBake(int count, Func<float[]> bake)
    {
        var path = Path.Combine(TextureCache.Folder!, FolderName, Convert.ToHexString(_key.GetHashAndReset().AsSpan(0, 12)));
        try
        {
            if (File.Exists(path) && File.ReadAllBytes(path) is { } kept && kept.Length == count) return Array.ConvertAll(kept, static b => b / 255f);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"Kept shade could not be read and is baked anew: {error.Message}"); }

        var baked = bake();
        Write(path, Array.ConvertAll(baked, static v => (byte)(Math.Clamp(v, 0, 1) * 255 + 0.5f)));
        return baked;
    }

    public void Dispose() => _key.Dispose();

    static void Write(string path, byte[] shade)
    {
        var unfinished = $"{path}.{Environment.ProcessId}.part";
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            File.WriteAllBytes(unfinished, shade);
            File.Move(unfinished, path, overwrite: true);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { Log.Warning($"Baked shade could not be kept: {error.Message}"); }
    }
}
