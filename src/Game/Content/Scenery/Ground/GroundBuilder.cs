namespace Brackenride;

/// <summary>Turns the lie of the land into meshes: fine along the track, coarse where it is far away.</summary>
/// <param name="paintsShadow">Puts the track's shadow into the ground, for pictures that have no other.</param>
sealed class GroundBuilder(Country country, SceneryTheme theme, bool paintsShadow)
{
    const float FineStep = 0.8f, CoarseStep = 4;

    /// <summary>Edges hang down this far, so that nobody sees through the seam between fine and coarse ground.</summary>
    const float Skirt = 0.8f;

    /// <summary>How far the ground goes on beyond the ends of the track: finely, and at all.</summary>
    const float FineBeyond = 32, Beyond = 224;
    const float ChunkLength = 32;

    /// <summary>The strips that the ground is made of, as jobs that can run at once.</summary>
    public IEnumerable<Func<Mesh>> Chunks()
    {
        var fine = Columns(-14, 11, static _ => 0.7f);
        var far = Columns(-280, -14, static x => 2.5f + 0.045f * -(x + 14));
        var front = Columns(11, 90, static x => 2 + 0.15f * x);
        float start = MathF.Floor((country.Start - FineBeyond) / ChunkLength) * ChunkLength, end = MathF.Ceiling((country.End + FineBeyond) / ChunkLength) * ChunkLength;
        for (var z = start; z < end; z += ChunkLength)
        {
            var from = z;
            yield return () => Chunk(fine, from, from + ChunkLength, FineStep);
        }
        for (var z = start - Beyond; z < end + Beyond; z += 4 * ChunkLength)
        {
            var from = z;
            var to = MathF.Min(end + Beyond, from + 4 * ChunkLength);
            yield return () => Chunk(far, from, to, CoarseStep);
            yield return () => Chunk(front, from, to, 2 * CoarseStep);
        }
        yield return () => Chunk(Columns(-14, 11, static _ => 2.5f), start - Beyond, start, CoarseStep);
        yield return () => Chunk(Columns(-14, 11, static _ => 2.5f), end, end + Beyond, CoarseStep);
    }

    Mesh Chunk(float[] columns, float from, float to, float step)
    {
        var rows = (int)MathF.Round((to - from) / step) + 1;
        // One more all round, for the skirt.
        int width = columns.Length + 2, depth = rows + 2;
        var count = width * depth;
        var (vertices, normals, colors, surface) = (new Vector3[count], new Vector3[count], new Vector4[count], new Vector4[count]);
        for (var row = 0; row < depth; row++)
            for (var column = 0; column < width; column++)
            {
                var at = row * width + column;
                float x = columns[Math.Clamp(column - 1, 0, columns.Length - 1)], z = from + Math.Clamp(row - 1, 0, rows - 1) * step;
                var isSkirt = row == 0 || column == 0 || row == depth - 1 || column == width - 1;
                var height = country.HeightAt(x, z);
                var normal = country.NormalAt(x, z, 0.3f + MathF.Abs(x) * 0.02f);
                var (dirt, rock) = country.BareAt(x, z, height, normal);
                vertices[at] = new Vector3(x, isSkirt ? height - Skirt : height, z);
                normals[at] = normal;
                colors[at] = new Vector4(country.GrassTint(theme, x, z), OpennessAt(x, z));
                surface[at] = new Vector4(dirt, rock, 0, 0);
            }
        return new Mesh("Ground") { Vertices = vertices, Normals = normals, Colors = colors, Surface = surface, Triangles = GridFaces.Of(width, depth) };
    }

    /// <summary>Less of the sky is seen from below the track, the lower it is.</summary>
    float OpennessAt(float x, float z)
    {
        var clearance = country.TrackAbove(z);
        if (clearance < 0) return 1;
        var width = 1.3f + 0.35f * clearance;
        var openness = 1 - 0.75f / (1 + 0.3f * clearance) * MathF.Exp(-x * x / (width * width));
        if (!paintsShadow) return openness;
        var sun = theme.Air.SunDirection;
        var fromMiddle = MathF.Abs(x + clearance * sun.X / sun.Y);
        return openness * (1 - 0.75f * Noise.SmoothStep(1.6f, 0.7f, fromMiddle));
    }

    static float[] Columns(float from, float to, Func<float, float> stepAt)
    {
        var columns = new List<float>();
        // Fine steps lie next to the track on either side.
        if (from < 0 && to <= 0)
        {
            for (var x = to; x > from; x -= stepAt(x)) columns.Add(x);
            columns.Add(from);
            columns.Reverse();
        }
        else
        {
            for (var x = from; x < to; x += stepAt(x)) columns.Add(x);
            columns.Add(to);
        }
        return [.. columns];
    }
}
