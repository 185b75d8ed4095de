namespace Brackenride.Engine;

/// <summary>Neighbouring things of one material that stand still and are drawn in one go.</summary>
sealed class StaticBatch(BatchKey key)
{
    /// <summary>Frames without a change after which the parts are merged; until then each is drawn alone.</summary>
    const int FramesToSettle = 3;

    int _changedAt;
    Bounds? _bounds;

    public BatchKey Key => key;

    public List<(MeshRenderer Renderer, int SubMesh)> Parts { get; } = [];

    public GpuMesh? Merged { get; private set; }

    public Bounds Bounds => _bounds ??= FindBounds();

    /// <summary>Goes up with every change to any batch, and when one is merged: lists of what to draw are then out of date.</summary>
    public static int Version { get; private set; }

    public void Add(MeshRenderer renderer, int subMesh)
    {
        Parts.Add((renderer, subMesh));
        Change();
    }

    public void Remove(MeshRenderer renderer)
    {
        for (var i = Parts.Count - 1; i >= 0; i--)
            if (Parts[i].Renderer == renderer) Parts.RemoveAt(i);
        Change();
    }

    /// <summary>Merges the parts, unless they have yet to settle.</summary>
    public bool TryMerge(VertexPacker packer)
    {
        if (key.Alone is { } mesh)
        {
            mesh.OnCard(packer);
            return true;
        }
        if (Time.FrameCount - _changedAt < FramesToSettle) return false;
        packer.Clear();
        foreach (var (renderer, subMesh) in Parts)
        {
            packer.Add(renderer.Mesh!, subMesh, renderer.Transform.LocalToWorld);
            renderer.Mesh!.FreeCopy();
        }
        Merged = new GpuMesh();
        Merged.Upload(packer.Vertices, packer.Indices);
        Version++;
        return true;
    }

    void Change()
    {
        _changedAt = Time.FrameCount;
        if (Merged is { } merged) Gpu.FreeLater(merged.Free);
        Merged = null;
        _bounds = null;
        Version++;
    }

    Bounds FindBounds()
    {
        var bounds = Parts[0].Renderer.WorldBounds;
        foreach (var (renderer, _) in Parts) bounds = bounds.Including(renderer.WorldBounds);
        return bounds;
    }
}
