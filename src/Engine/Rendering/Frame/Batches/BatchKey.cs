namespace Brackenride.Engine;

/// <summary>What the parts of a batch have in common.</summary>
readonly record struct BatchKey(Material Material, LodGroup? Lod, int LodLevels, int CellX, int CellZ, int Layer, PictureQuality From, int SortingOrder, bool CastsShadow, bool ReceivesShadow, bool HasSurface)
{
    /// <summary>Metres: large enough to save draw calls, small enough to leave out what is off the screen.</summary>
    const float CellSize = 32;

    public static BatchKey Of(MeshRenderer renderer, Material material)
    {
        var center = renderer.WorldBounds.Center;
        return new BatchKey(material, renderer.Lod, renderer.LodLevels, (int)MathF.Floor(center.X / CellSize), (int)MathF.Floor(center.Z / CellSize),
            renderer.SceneObject.Layer, renderer.ShownFrom, renderer.SortingOrder, renderer.CastsShadow, renderer.ReceivesShadow, renderer.Mesh!.HasSurface);
    }
}
