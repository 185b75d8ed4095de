namespace Brackenride.Engine;

/// <summary>Shows a thing in fewer triangles, or not at all, when it is small on the screen.</summary>
public sealed class LodGroup : Component
{
    readonly List<Level> _levels = [];

    /// <summary>One way to show the thing, as long as it fills at least that part of the screen's height.</summary>
    public readonly record struct Level(float ScreenHeight, Renderer[] Renderers);

    /// <summary>From the finest to the coarsest.</summary>
    public IReadOnlyList<Level> Levels => _levels;

    public void SetLevels(params ReadOnlySpan<Level> levels)
    {
        _levels.Clear();
        foreach (var level in levels) _levels.Add(level);
    }
}
