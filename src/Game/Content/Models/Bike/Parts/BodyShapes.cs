namespace Brackenride;

/// <summary>The two kinds of shapes that clothe a bike: lofted bodies, and covers that bulge at its sides.</summary>
static class BodyShapes
{
    /// <summary>Rings of a panel from its middle to its rolled edge, and how far each is tucked in.</summary>
    static readonly (float Radius, float Tuck)[] PanelRings = [(0, 0), (0.3f, 0), (0.55f, 0), (0.75f, 0), (0.88f, 0), (0.955f, 0), (0.985f, 0.12f), (1, 1)];

    /// <summary>A hollow-looking body lofted through sections: place along the bike, half width, top, bottom.</summary>
    public static void Hull(this MeshBuilder mesh, float squareness, ReadOnlySpan<Vector4> sections)
    {
        var points = mesh.Segments(28, 10);
        var steps = mesh.Segments(3, 1);
        Span<Vector3> sizes = stackalloc Vector3[sections.Length];
        Span<Vector3> places = stackalloc Vector3[sections.Length];
        for (var i = 0; i < sections.Length; i++)
        {
            places[i] = new Vector3(0, (sections[i].Z + sections[i].W) / 2, sections[i].X);
            sizes[i] = new Vector3(sections[i].Y, (sections[i].Z - sections[i].W) / 2, 0);
        }
        var rings = new Vector3[(sections.Length - 1) * steps + 1][];
        for (var i = 0; i < rings.Length; i++)
        {
            var section = Math.Min(i / steps, sections.Length - 2);
            var share = i / (float)steps - section;
            var size = Vector3.Max(Paths.Between(sizes, section, share), new Vector3(0.004f));
            rings[i] = Outlines.Ring(Paths.Between(places, section, share), Vector3.UnitX, Vector3.UnitY, size.X, size.Y, points, squareness);
        }
        mesh.Loft(rings, 60);
    }

    /// <summary>A body in the bike's paint.</summary>
    public static void Cover(this MeshBuilder mesh, float squareness, ReadOnlySpan<Vector4> sections)
    {
        var mark = mesh.Count;
        mesh.Hull(squareness, sections);
        LiveryMap.Wear(mesh, mark);
    }

    /// <summary>
    /// A bulging cover on each side of the bike, star-shaped about its middle.
    /// The outline runs through (z, y), its distance from the bike's middle follows from there.
    /// </summary>
    public static void Panel(this MeshBuilder mesh, ReadOnlySpan<Vector2> corners, Vector2 middle, float bulge, float thickness, Func<Vector2, float> distance)
    {
        var mark = mesh.Count;
        var outline = Outlines.Rounded(corners, 0.035f, mesh.Segments(5, 1));
        for (var i = 0; i < outline.Length; i++)
        {
            Vector2 here = outline[i], next = outline[(i + 1) % outline.Length];
            for (var ring = 1; ring < PanelRings.Length; ring++)
            {
                // Cheap panels keep the middle, one ring and the edge.
                var inner = mesh.IsFine ? ring - 1 : ring == 3 ? 0 : ring == 5 ? 3 : ring == 7 ? 5 : -1;
                if (inner < 0) continue;
                if (inner == 0) mesh.Triangle(On(here, 0), On(here, ring), On(next, ring));
                else mesh.Quad(On(here, inner), On(here, ring), On(next, ring), On(next, inner));
            }
            mesh.Triangle(new(distance(middle) - thickness * 1.5f + bulge * 0.4f, middle.Y, middle.X), Back(next), Back(here));
        }
        mesh.FaceOutwards(mark);
        mesh.Smooth(mark, 55);
        mesh.MirrorAcrossX(mark);
        LiveryMap.Wear(mesh, mark);

        Vector3 On(Vector2 edge, int ring)
        {
            var (radius, tuck) = PanelRings[ring];
            var at = Vector2.Lerp(middle, edge, radius);
            return new Vector3(distance(at) + bulge * (1 - MathF.Pow(radius, 2.4f)) - thickness * tuck, at.Y, at.X);
        }

        Vector3 Back(Vector2 edge) => new(distance(edge) - thickness, edge.Y, edge.X);
    }

    /// <summary>A mudguard that follows its wheel, from degrees to degrees beyond the top: forwards, or backwards over a rear wheel.</summary>
    public static void Arc(this MeshBuilder mesh, Vector3 axle, float radius, float halfWidth, float from, float to, bool backwards = false) =>
        mesh.Sheet((u, v) =>
        {
            var across = (u - 0.5f) * 2;
            var (sin, cos) = MathF.SinCos((from + (to - from) * v) / Vectors.DegreesPerRadian);
            var end = MathF.Max(0.25f, OffRoadParts.RoundTip(MathF.Abs(v - 0.5f) * 2, 0.9f));
            var out_ = radius - 0.034f * across * across - 0.02f * MathF.Pow(across, 6);
            return axle + new Vector3(across * halfWidth * end, cos * out_, sin * out_ * (backwards ? -1 : 1));
        }, 12, 26, 0.005f, 50);
}
