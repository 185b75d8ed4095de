/*
 * Sets a tube across the track at each place that the build's row gives. Build draws the tube, a
 * ring near each of its ends, a post down from each ring and, where there is a place before, a
 * beam back to the same ring there. AddTube makes tubes and rings alike, as one mesh for the side
 * and one for both caps.
 */
namespace Brackenride;

/// <summary>Tubes across the track, each in two rings on posts.</summary>
static class Tubes
{
    public static void Build(StandBuild build, SupportStandCreator.CylinderParameters tube, Material? material)
    {
        var (measures, right, up, ring) = (build.Measures, build.Right, build.Up, tube.RibbonWidth);
        foreach (var (top, before) in build.Row())
        {
            AddTube(build, tube, top, tube.Radius * tube.Radius, measures.Width / 2 + tube.OusideRibbonAmount,
                material ?? build.Material, measures.AddCollider);
            foreach (var side in (ReadOnlySpan<float>)[1, -1])
            {
                var rest = top + right * (side * measures.Width / 2);
                // The tube's radius scales the ring too: at 0.7 with a ribbon of 0.2 the tube
                // measures 0.7 * 0.7 = 0.49 and the ring 0.9 * 0.7 = 0.63, so it stands out by
                // 0.14.
                AddTube(build, tube, rest, (tube.Radius + ring) * tube.Radius, ring / 2, build.Material, isSolid: false);
                build.Beam(rest, rest - up * measures.Length, right, ring);
                if (before is { } last) build.Beam(rest, last + right * (side * measures.Width / 2), up, ring, hasEnds: true);
            }
        }
    }

    static void AddTube(StandBuild build, SupportStandCreator.CylinderParameters tube,
        Vector3 middle, float radius, float halfLength, Material? material, bool isSolid)
    {
        var (side, caps) = (new Polyloom { Material = material }, new Polyloom { Material = material });
        // The last point lies on the first, so four points make three sides, the fewest that
        // enclose anything.
        var (count, axis, scale) = (Math.Max(4, tube.NumberOfSides), build.Right * halfLength, tube.UvScale);
        foreach (var end in (ReadOnlySpan<float>)[1, -1])
        {
            var first = side.Vertices.Count;
            var hub = caps.AddVertex(middle + axis * end, Vector2.Zero);
            for (var i = 0; i < count; i++)
            {
                var angle = i * 360f / (count - 1);
                var point = middle + axis * end - build.Up.Turned(angle, build.Right) * radius;
                var (sin, cos) = MathF.SinCos(angle / Vectors.DegreesPerRadian);
                // The doubled point lets the texture end at the full circumference instead of
                // running back to 0 across the last side.
                side.AddVertex(point, new Vector2(i * MathF.Tau * radius / (count - 1), end > 0 ? 0 : 2 * halfLength) * scale);
                var corner = caps.AddVertex(point, new Vector2(sin, -cos) * (radius * scale));
                if (i == 0) continue;

                if (end > 0) caps.AddTriangle(corner - 1, corner, hub);
                else caps.AddTriangle(corner, corner - 1, hub);
                // The side needs both ends: the right one filled points 0 to count - 1, and the
                // left one begins at first.
                if (end > 0) continue;
                side.AddTriangle(i - 1, first + i - 1, i);
                side.AddTriangle(i, first + i - 1, first + i);
            }
        }
        var mesh = side.CreateMesh(build.Stand, "Cylinder");
        if (isSolid) side.MeshObject!.AddComponent<MeshCollider>(c => c.Mesh = mesh);
        caps.CreateMesh(build.Stand, "Cylinder2");
    }
}
