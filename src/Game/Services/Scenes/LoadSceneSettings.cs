namespace Brackenride;

/// <summary>What <see cref="LoadSceneManager"/> shows while it loads.</summary>
/// <param name="OrderInLayer">How far on top it lies.</param>
public sealed record LoadSceneSettings(int OrderInLayer, Template LoadSceneAnimDefault)
{
    const string AssetName = "Load scene settings";

    /// <summary>Offers the settings under their name.</summary>
    public static void Register(Func<LoadSceneSettings> make) => Resources.Register(AssetName, make);

    /// <summary>Makes the loader before somebody needs it.</summary>
    public static void Preload() => _ = LoadSceneManager.Instance;

    public static LoadSceneSettings Load() => LoadSource.LoadObject<LoadSceneSettings>(AssetName) ?? new LoadSceneSettings(100, AnimLoadSceneDemo.Template);
}
