namespace Brackenride.Engine;

/// <summary>Shows a thing in fewer triangles, or not at all, when it is small on the screen.</summary>
public sealed class LodGroup : Component
{
    readonly List<Level> _levels = [];
    int _shown;

    /// <summary>One way to show the thing, as long as it fills at least that part of the screen's height.</summary>
    public readonly record struct Level(float ScreenHeight, Renderer[] Renderers);

    /// <summary>What counts as the thing's size, as its object sees it. Groups that must change together share one; by default it is what they show.</summary>
    public Bounds? Extent { get; set; }

    /// <summary>From the finest to the coarsest.</summary>
    public IReadOnlyList<Level> Levels => _levels;

    internal static List<LodGroup> All { get; } = [];

    public void SetLevels(params ReadOnlySpan<Level> levels)
    {
        Release();
        foreach (var level in levels)
        {
            foreach (var renderer in level.Renderers)
            {
                renderer.Lod = this;
                renderer.LodLevels |= 1 << _levels.Count;
            }
            _levels.Add(level);
        }
    }

    /// <summary>Picks the level for a view. A low picture quality makes do with coarser ones.</summary>
    internal void Choose(in View view, PictureQuality quality)
    {
        var height = view.HeightOf(WorldBounds()) * (quality == PictureQuality.Low ? 0.5f : 1);
        for (_shown = 0; _shown < _levels.Count; _shown++)
            if (height >= _levels[_shown].ScreenHeight) return;
    }

    internal bool Shows(int levels) => !IsActiveAndEnabled || (levels & 1 << _shown) != 0;

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable() => All.Remove(this);

    protected internal override void OnDestroy() => Release();

    Bounds WorldBounds()
    {
        if (Extent is { } extent) return extent.Transformed(Transform.LocalToWorld);
        Bounds? all = null;
        foreach (var level in _levels)
            foreach (var renderer in level.Renderers)
                if (renderer.Exists()) all = all?.Including(renderer.WorldBounds) ?? renderer.WorldBounds;
        return all ?? new Bounds(Transform.Position, Transform.Position);
    }

    void Release()
    {
        foreach (var level in _levels)
            foreach (var renderer in level.Renderers) (renderer.Lod, renderer.LodLevels) = (null, 0);
        _levels.Clear();
    }
}
