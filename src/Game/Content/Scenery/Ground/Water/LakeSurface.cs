namespace Brackenride;

/// <summary>The water of a lake: a flat sheet, a little wider than the hollow that holds it.</summary>
static class LakeSurface
{
    public static Mesh Build(Lake lake)
    {
        var water = new MeshBuilder();
        Vector2[] shore = [.. lake.Shore()];
        for (var i = 0; i < shore.Length; i++) water.Triangle(lake.Center, At(shore[(i + 1) % shore.Length]), At(shore[i]));
        water.Smooth(0);
        // Seen from the track, the far shore stands above the water and is mirrored in it; the near one is not.
        foreach (ref var corner in water.From(0))
            corner.Color = corner.Color with { W = corner.Position == lake.Center ? 1 : Noise.SmoothStep(-0.5f, 0.5f, lake.TowardsTrack(corner.Position)) };
        return water.ToMesh("Lake");

        Vector3 At(Vector2 place) => new(place.X, lake.Center.Y, place.Y);
    }
}
