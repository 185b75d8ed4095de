namespace Brackenride;

/// <summary>The interface's own drawings, by the name of their file.</summary>
public static class Icons
{
    /// <summary>Pixels: enough for the largest place on a large screen.</summary>
    const int Size = 192;

    static readonly Dictionary<string, Sprite> _sprites = [];

    public static Sprite Get(string name)
    {
        if (_sprites.TryGetValue(name, out var sprite)) return sprite;
        if (_sprites.Count == 0) Statics.ResetWithHost(_sprites.Clear);
        return _sprites[name] = new Sprite(Texture.FromSvg(name, ContentFiles.ReadText($"Icons/{name}.svg"), Size, Size));
    }
}
