using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>
/// How much of the open sky reaches each point of a model, written into the vertices' alpha once, so that creases and undersides stay dark in any light.
/// </summary>
public static class Occlusion
{
    const float Lift = 0.004f;
    const float GoldenAngle = 2.39996f;

    /// <summary>Surfaces within reach (metres) darken a point; a floor height counts as a wide surface below.</summary>
    public static void BakeOcclusion(this MeshBuilder mesh, TriangleTree surroundings, float reach, int rays = 28, float strength = 1, float? floor = null)
    {
        var corners = mesh.From(0);
        var positions = new List<Vector3>(corners.Length / 4);
        var normals = new List<Vector3>(corners.Length / 4);
        var placeOf = new int[corners.Length];
        var known = new Dictionary<(int, int, int, int), int>(corners.Length / 4);
        for (var i = 0; i < corners.Length; i++)
        {
            ref var place = ref CollectionsMarshal.GetValueRefOrAddDefault(known, Key(corners[i]), out var exists);
            if (!exists)
            {
                place = positions.Count;
                positions.Add(corners[i].Position);
                normals.Add(corners[i].Normal);
            }
            placeOf[i] = place;
        }

        var open = Openness(CollectionsMarshal.AsSpan(positions), CollectionsMarshal.AsSpan(normals), surroundings, reach, rays, floor);
        for (var i = 0; i < corners.Length; i++)
            corners[i].Color = corners[i].Color with { W = Math.Clamp(1 - (1 - open[placeOf[i]]) * strength, 0, 1) };
    }

    /// <summary>For each point the share of light that gets there, 0 to 1.</summary>
    public static float[] Openness(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector3> normals,
        TriangleTree surroundings, float reach, int rays = 28, float? floor = null)
    {
        Vector3[] from = [.. positions], facing = [.. normals];
        using var cache = new ShadeCache();
        cache.Include<Vector3>(from);
        cache.Include<Vector3>(facing);
        cache.Include<float>([reach, rays, floor ?? float.NaN]);
        surroundings.Describe(cache);
        return cache.GetOrBake(from.Length, Bake);

        float[] Bake()
        {
            var open = new float[from.Length];
            Parallel.For(0, open.Length, i => open[i] = At(from[i], facing[i], i));
            return open;
        }

        float At(Vector3 position, Vector3 normal, int index)
        {
            var side = Vector3.Normalize(Vector3.Cross(normal, MathF.Abs(normal.Y) < 0.9f ? Vector3.UnitY : Vector3.UnitX));
            var other = Vector3.Cross(normal, side);
            var origin = position + normal * Lift;
            var turn = index * 0.61803398f % 1 * MathF.Tau;
            float sum = 0;
            for (var k = 0; k < rays; k++)
            {
                // Equal shares of the light that a matt surface takes, spread in a spiral.
                var share = (k + 0.5f) / rays;
                var (sin, cos) = MathF.SinCos(k * GoldenAngle + turn);
                var direction = Vector3.Normalize((side * cos + other * sin) * MathF.Sqrt(share) + normal * MathF.Sqrt(1 - share));
                var distance = surroundings.Distance(origin, direction, reach);
                if (floor is { } height && direction.Y < 0 && origin.Y >= height) distance = MathF.Min(distance, (height - origin.Y) / direction.Y);
                sum += distance / reach;
            }
            return sum / rays;
        }
    }

    /// <summary>Corners within a millimetre that look the same way share their result.</summary>
    static (int, int, int, int) Key(in ModelVertex v) =>
        ((int)MathF.Round(v.Position.X * 1000), (int)MathF.Round(v.Position.Y * 1000), (int)MathF.Round(v.Position.Z * 1000),
            (int)(v.Normal.X * 8 + 8) << 10 | (int)(v.Normal.Y * 8 + 8) << 5 | (int)(v.Normal.Z * 8 + 8));
}
