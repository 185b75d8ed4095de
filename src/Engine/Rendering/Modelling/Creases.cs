using System.Runtime.InteropServices;

namespace Brackenride.Engine;

/// <summary>Smooth shading for swept and stacked shapes: what bends gently looks round, edges stay edges.</summary>
public static class Creases
{
    /// <summary>
    /// Normals by smoothing angle. Triangles that share a vertex but meet more sharply than that get copies of it, so the mesh may grow.
    /// </summary>
    public static void RecalculateNormals(this Mesh mesh, float smoothing)
    {
        var triangles = mesh.Triangles;
        var vertices = new List<Vector3>(mesh.Vertices);
        var normals = new List<Vector3>(new Vector3[vertices.Count]);
        // The copies that a vertex got, as a chain, and the vertex that each copy stands for.
        var next = new List<int>();
        var origin = new List<int>();
        for (var i = 0; i < vertices.Count; i++)
        {
            next.Add(-1);
            origin.Add(i);
        }

        var limit = MathF.Cos(smoothing / Vectors.DegreesPerRadian);
        var split = new int[triangles.Length];
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            var a = vertices[triangles[i]];
            var face = Vector3.Cross(vertices[triangles[i + 1]] - a, vertices[triangles[i + 2]] - a);
            for (var corner = i; corner < i + 3; corner++) split[corner] = Join(triangles[corner], face);
        }

        var directions = CollectionsMarshal.AsSpan(normals);
        foreach (ref var normal in directions)
        {
            var length = normal.Length();
            normal = length > 1e-12f ? normal / length : Vector3.UnitY;
        }

        mesh.Vertices = [.. vertices];
        mesh.Normals = [.. normals];
        mesh.Uv = Follow(mesh.Uv);
        mesh.Uv2 = Follow(mesh.Uv2);
        mesh.Colors = Follow(mesh.Colors);
        mesh.Triangles = split;

        int Join(int vertex, Vector3 face)
        {
            var at = vertex;
            while (true)
            {
                var sum = normals[at];
                if (sum == Vector3.Zero || Vector3.Dot(sum, face) >= limit * MathF.Sqrt(sum.LengthSquared() * face.LengthSquared()))
                {
                    normals[at] = sum + face;
                    return at;
                }
                if (next[at] < 0) break;
                at = next[at];
            }
            next[at] = vertices.Count;
            next.Add(-1);
            origin.Add(vertex);
            vertices.Add(vertices[vertex]);
            normals.Add(face);
            return vertices.Count - 1;
        }

        T[] Follow<T>(T[] values)
        {
            if (values.Length == 0) return values;
            var all = new T[origin.Count];
            for (var i = 0; i < all.Length; i++) all[i] = values[origin[i]];
            return all;
        }
    }
}
