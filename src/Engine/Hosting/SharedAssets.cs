namespace Brackenride.Engine;

/// <summary>
/// Meshes, materials, textures and the like that are made when they are first needed, and shared from then on until the game ends.
/// Scenes that are made beside the game ask for them too.
/// </summary>
public sealed class SharedAssets<TKey, TAsset> where TKey : notnull where TAsset : class
{
    readonly Dictionary<TKey, Lazy<TAsset>> _made = [];

    public TAsset Get(TKey key, Func<TAsset> make)
    {
        Lazy<TAsset>? asset;
        lock (_made)
        {
            if (!_made.TryGetValue(key, out asset) || asset is { IsValueCreated: true, Value: EngineObject { IsDestroyed: true } })
            {
                if (_made.Count == 0) Statics.ResetWithHost(_made.Clear);
                _made[key] = asset = new Lazy<TAsset>(make);
            }
        }
        // Whoever needs the same one waits for it; others don't.
        return asset.Value;
    }
}
