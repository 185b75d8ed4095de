namespace Brackenride;

/// <summary>
/// Where the parts of a bike find their paint: the livery is painted as both sides of the bike, seen from the side, one above the other,
/// with a strip for plates and badges below. So lettering reads rightly from either side.
/// </summary>
static class LiveryMap
{
    public const float Left = -1.15f, Width = 2.3f;
    public const float Top = 1.27f, Height = 1.02f;

    /// <summary>Shares of the texture's height.</summary>
    public const float SideHeight = 0.35f;
    public const float BadgesFrom = 0.71f;

    /// <summary>x, y, width and height of the places in the strip.</summary>
    public static readonly Vector4 NumberPlate = new(0.70f, 0.72f, 0.20f, 0.27f);
    public static readonly Vector4 HandGuard = new(0.92f, 0.72f, 0.07f, 0.27f);
    public static readonly Vector4 Silencer = new(0.01f, 0.72f, 0.24f, 0.10f);

    /// <summary>Projects a shape's paint from its two sides. What hangs down behind other parts can take its paint from higher up.</summary>
    public static void Wear(MeshBuilder mesh, int mark, float raise = 0)
    {
        var corners = mesh.From(mark);
        for (var i = 0; i < corners.Length; i += 3)
        {
            // Faces choose their side as a whole, so that none stretches over both.
            var isFarSide = corners[i].Position.X + corners[i + 1].Position.X + corners[i + 2].Position.X < 0;
            for (var k = i; k < i + 3; k++) corners[k].Uv = At(corners[k].Position + Vector3.UnitY * raise, isFarSide);
        }
    }

    static Vector2 At(Vector3 p, bool isFarSide) =>
        new((p.Z - Left) / Width, Math.Clamp((Top - p.Y) / Height, 0.003f, 0.997f) * SideHeight + (isFarSide ? SideHeight : 0));
}
