namespace Brackenride;

/// <summary>Jobs that each make one mesh of the scenery. They run side by side.</summary>
sealed class SceneryParts
{
    readonly List<Func<SceneryPart?>> _jobs = [];

    /// <param name="isStatic">Throws far shadows, and is drawn together with its neighbours.</param>
    /// <param name="leastHeight">The share of the screen's height below which it is left out, for what is too fine to be seen from afar.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false, float leastHeight = 0) =>
        _jobs.Add(() => make() is { Triangles.Length: > 0 } mesh ? new SceneryPart(mesh, material, castsShadow, isStatic, leastHeight) : null);

    public SceneryPart[] Make()
    {
        var parts = new SceneryPart?[_jobs.Count];
        Parallel.For(0, parts.Length, i => parts[i] = _jobs[i]());
        return [.. parts.OfType<SceneryPart>()];
    }
}
