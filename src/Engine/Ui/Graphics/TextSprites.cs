namespace Brackenride.Engine;

/// <summary>The small pictures that texts name inline, such as the coin beside a price.</summary>
public static class TextSprites
{
    static readonly Dictionary<string, Sprite> _sprites = [];

    public static void Register(string name, Sprite sprite)
    {
        if (_sprites.Count == 0) Statics.ResetWithHost(_sprites.Clear);
        _sprites[name] = sprite;
    }

    internal static Sprite? Find(ReadOnlySpan<char> name) =>
        _sprites.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(name, out var sprite) ? sprite : null;
}
