namespace Brackenride.Engine;

/// <summary>Meshes, materials, textures and the like that are made when they are first needed, and shared from then on until the game ends.</summary>
public sealed class SharedAssets<TKey, TAsset> where TKey : notnull where TAsset : class
{
    readonly Dictionary<TKey, TAsset> _made = [];

    public TAsset Get(TKey key, Func<TAsset> make)
    {
        if (_made.TryGetValue(key, out var known) && known is not EngineObject { IsDestroyed: true }) return known;

        if (_made.Count == 0) Statics.ResetWithHost(_made.Clear);
        return _made[key] = make();
    }
}
