namespace Brackenride.Engine;

/// <summary>
/// A painted texture stays with the graphics card for as long as anything in the game wears it, be it shown or hidden.
/// Whoever wears it again later finds its pixels on disk.
/// </summary>
public static class PaintedSurfaces
{
    static readonly HashSet<Texture> _onCard = [];

    /// <summary>Takes those from the card that nothing wears any more.</summary>
    public static void PutAwayUnworn()
    {
        if (_onCard.Count == 0) return;
        var worn = FindWorn();
        foreach (var texture in _onCard)
            if (!worn.Contains(texture)) texture.LeaveCard();
        _onCard.IntersectWith(worn);
    }

    internal static void Add(Texture texture)
    {
        if (_onCard.Count == 0) Statics.ResetWithHost(_onCard.Clear);
        _onCard.Add(texture);
    }

    internal static HashSet<Texture> FindWorn() =>
        [.. Scenes.FindAll<Renderer>(includeInactive: true).SelectMany(static r => r.Materials).Distinct().SelectMany(static m => m.IfExists()?.Textures ?? [])];
}
