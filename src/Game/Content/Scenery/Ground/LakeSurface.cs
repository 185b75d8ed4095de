namespace Brackenride;

/// <summary>The water of a lake: a flat sheet, a little wider than the hollow that holds it.</summary>
static class LakeSurface
{
    public static Mesh Build(Lake lake)
    {
        var reach = new Vector3(lake.Reach.X, 0, lake.Reach.Y) * 1.5f;
        var water = new MeshBuilder();
        water.Quad(lake.Center - reach, lake.Center + reach with { X = -reach.X }, lake.Center + reach, lake.Center + reach with { Z = -reach.Z });
        water.Smooth(0);
        return water.ToMesh("Lake");
    }
}
