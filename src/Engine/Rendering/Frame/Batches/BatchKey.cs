namespace Brackenride.Engine;

/// <summary>What the parts of a batch have in common. A mesh that is only drawn is a batch by itself: its arrays go, so it can't be merged.</summary>
readonly record struct BatchKey(Material Material, Mesh? Alone, LodGroup? Lod, int LodLevels, int CellX, int CellZ,
    int Layer, PictureQuality From, int SortingOrder, bool CastsShadow, bool ReceivesShadow, bool HasSurface)
{
    /// <summary>Metres: large enough to save draw calls, small enough to leave out what is off the screen.</summary>
    const float CellSize = 32;

    public static BatchKey Of(MeshRenderer renderer, Material material)
    {
        var center = renderer.WorldBounds.Center;
        var alone = renderer.Mesh!.IsOnlyDrawn ? renderer.Mesh : null;
        return new BatchKey(material, alone, renderer.Lod, renderer.LodLevels, (int)MathF.Floor(center.X / CellSize), (int)MathF.Floor(center.Z / CellSize),
            renderer.SceneObject.Layer, renderer.ShownFrom, renderer.SortingOrder, renderer.CastsShadow, renderer.ReceivesShadow, renderer.Mesh.HasSurface);
    }
}
