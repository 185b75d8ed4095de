namespace Brackenride;

/// <summary>Jobs that each make one mesh of the scenery. They run side by side.</summary>
sealed class SceneryParts
{
    readonly List<(Func<Mesh?> Make, Func<Mesh, SceneryPart> Finish)> _jobs = [];

    /// <param name="isStatic">Throws far shadows, and is drawn together with its neighbours.</param>
    /// <param name="leastHeight">The share of the screen's height below which it is left out, for what is too fine to be seen from afar.</param>
    public void Add(Material material, Func<Mesh?> make, bool castsShadow, bool isStatic = false, float leastHeight = 0) =>
        _jobs.Add((make, mesh => new SceneryPart(mesh, material, castsShadow, isStatic, leastHeight)));

    public SceneryPart[] Make()
    {
        var parts = new SceneryPart?[_jobs.Count];
        Parallel.For(0, parts.Length, i =>
        {
            if (_jobs[i].Make() is { Triangles.Length: > 0 } mesh) parts[i] = _jobs[i].Finish(mesh);
        });
        return [.. parts.OfType<SceneryPart>()];
    }
}
