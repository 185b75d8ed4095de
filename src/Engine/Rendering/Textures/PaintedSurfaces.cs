namespace Brackenride.Engine;

/// <summary>
/// A painted texture stays with the graphics card for as long as anything in the game wears it, be it shown or hidden.
/// Whoever wears it again later finds its pixels on disk. So it is with photos, which only pages show.
/// </summary>
public static class PaintedSurfaces
{
    static readonly HashSet<Texture> _onCard = [];

    /// <summary>Takes those from the card that nothing wears or shows any more.</summary>
    public static void PutAwayUnworn()
    {
        lock (_onCard)
        {
            if (_onCard.Count == 0) return;
            var worn = FindWorn();
            foreach (var texture in _onCard)
                if (!worn.Contains(texture) && !texture.IsShown) texture.LeaveCard();
            _onCard.RemoveWhere(static texture => !texture.IsOnCard);
        }
    }

    /// <summary>Photos come from the thread that packed them.</summary>
    internal static void Add(Texture texture)
    {
        lock (_onCard)
        {
            if (_onCard.Count == 0) Statics.ResetWithHost(_onCard.Clear);
            _onCard.Add(texture);
        }
    }

    internal static HashSet<Texture> FindWorn() =>
        [.. Scenes.FindAll<Renderer>(includeInactive: true).SelectMany(static r => r.Materials)
            .Distinct().SelectMany(static m => m.IfExists()?.Textures ?? [])];
}
