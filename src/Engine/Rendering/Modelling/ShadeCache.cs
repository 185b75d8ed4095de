using System.Runtime.InteropServices;
using System.Security.Cryptography;

namespace Brackenride.Engine;

/// <summary>Keeps baked shade on disk beside the painted textures, under what it was baked from: only the first start pays for its rays.</summary>
sealed class ShadeCache : IDisposable
{
    readonly IncrementalHash _key = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);

    public void Include<T>(ReadOnlySpan<T> values) where T : unmanaged => _key.AppendData(MemoryMarshal.AsBytes(values));

    public float[] GetOrBake(int count, Func<float[]> bake)
    {
        var file = $"shade {Convert.ToHexString(_key.GetHashAndReset().AsSpan(0, 12))}";
        if (TextureCache.Folder.Read(file, static path => File.Exists(path) ? File.ReadAllBytes(path) : null) is { } kept && kept.Length == count)
            return Array.ConvertAll(kept, static b => b / 255f);

        var baked = bake();
        TextureCache.Folder.Write(file, path => File.WriteAllBytes(path, Array.ConvertAll(baked, static v => (byte)(Math.Clamp(v, 0, 1) * 255 + 0.5f))));
        return baked;
    }

    public void Dispose() => _key.Dispose();
}
