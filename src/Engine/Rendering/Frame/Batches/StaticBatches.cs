namespace Brackenride.Engine;

/// <summary>Sorts static renderers into batches and notices when one of them changes after all.</summary>
sealed class StaticBatches(VertexPacker packer)
{
    readonly Dictionary<BatchKey, StaticBatch> _byKey = [];

    public List<StaticBatch> All { get; } = [];

    public void Follow(MeshRenderer renderer)
    {
        if (!renderer.HasChangedSinceBatched()) return;
        renderer.LeaveBatches();
        if (renderer.Mesh.IfExists() is not { } mesh) return;
        for (var i = 0; i < mesh.SubMeshCount; i++)
        {
            if (renderer.MaterialOf(i) is not { } material) continue;
            var key = BatchKey.Of(renderer, material);
            if (!_byKey.TryGetValue(key, out var batch))
            {
                _byKey[key] = batch = new StaticBatch(key);
                All.Add(batch);
            }
            batch.Add(renderer, i);
            renderer.Batches.Add(batch);
        }
    }

    /// <summary>Merges those that are due as long as there is time; answers whether none is left.</summary>
    public bool Settle(Func<bool> isTimeLeft)
    {
        var isDone = true;
        for (var i = All.Count - 1; i >= 0; i--)
        {
            var batch = All[i];
            if (batch.Parts.Count > 0)
            {
                isDone &= batch.Merged is not null || (isTimeLeft() && batch.TryMerge(packer));
                continue;
            }
            _byKey.Remove(batch.Key);
            All.RemoveAt(i);
        }
        return isDone;
    }
}
