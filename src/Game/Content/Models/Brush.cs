namespace Brackenride;

/// <summary>What the painters of bikes, helmets and clothes do all the time.</summary>
static class Brush
{
    /// <summary>Lays a colour over another one wherever the way inside from its edge is positive.</summary>
    /// <param name="softness">How far the edge runs out to either side; a little is needed, or it would look torn.</param>
    public static Vector3 Over(Vector3 below, Vector3 color, float inside, float softness = 0.0012f) =>
        Vector3.Lerp(below, color, Noise.SmoothStep(-softness, softness, inside));

    /// <summary>Whether a place of a texture lies in an area (x, y, width and height) or just beside it, and where in there: 0 to 1.</summary>
    public static bool IsWithin(Vector4 area, float margin, float u, float v, out float x, out float y)
    {
        x = (u - area.X) / area.Z;
        y = (v - area.Y) / area.W;
        return x > -margin && x < 1 + margin && y > -margin && y < 1 + margin;
    }
}
