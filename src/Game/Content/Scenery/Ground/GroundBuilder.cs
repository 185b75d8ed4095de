namespace Brackenride;

/// <summary>Turns the lie of the land into meshes: fine along the track, coarse where it is far away.</summary>
/// <param name="isLow">For pictures that can afford less, and have no shadows: the track's is put into the ground.</param>
sealed class GroundBuilder(Landscape land, Country country, bool isLow)
{
    const float CoarseStep = 4;

    /// <summary>As far beside the track as its shadow falls the net stays narrow.</summary>
    const float ShadowReach = 3.2f, Narrow = 0.7f;

    /// <summary>Edges hang down this far, so that nobody sees through the seam between fine and coarse ground.</summary>
    const float Skirt = 0.8f;

    readonly float _fineStep = isLow ? 1.6f : land.Route.IsCurved ? 1.2f : 0.8f;

    /// <summary>How far the ground goes on beyond the ends of the track: finely, and at all.</summary>
    const float FineBeyond = 32, Beyond = 224;
    const float ChunkLength = 32;

    /// <summary>Metres from the track up to which the ground is fine where a level turns.</summary>
    const float FineReach = 11;

    public void AddTo(SceneryParts parts, SceneryMaterials materials)
    {
        foreach (var chunk in land.Route.IsCurved ? Tiles() : Strips())
            parts.Add(() =>
            {
                var ground = chunk();
                return country.Fields.Length == 0 || ground.Triangles.Length == 0
                    ? [(materials.Ground, ground)]
                    : [(materials.Ground, ground), (materials.Crops, land.Till(ground, country.Fields))];
            }, castsShadow: false);
    }

    IEnumerable<Func<Mesh>> Strips()
    {
        var fine = Columns(-14, 11, x => isLow && MathF.Abs(x) > ShadowReach ? 2 : Narrow);
        var far = Columns(-280, -14, static x => 2.5f + 0.045f * -(x + 14));
        var front = Columns(11, 90, static x => 2 + 0.15f * x);
        float start = MathF.Floor((land.Start - FineBeyond) / ChunkLength) * ChunkLength,
            end = MathF.Ceiling((land.End + FineBeyond) / ChunkLength) * ChunkLength;
        for (var z = start; z < end; z += ChunkLength)
        {
            var from = z;
            yield return () => Chunk(fine, from, from + ChunkLength, _fineStep);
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

    /// <summary>Squares of the map, cut into quarters again and again towards the track.</summary>
    IEnumerable<Func<Mesh>> Tiles()
    {
        const float largest = 96;
        var map = land.Route.BoundsOf(land.Start, land.End);
        for (var x = map.Min.X - Beyond; x < map.Max.X + Beyond; x += largest)
            for (var z = map.Min.Z - Beyond; z < map.Max.Z + Beyond; z += largest)
                foreach (var tile in Tiles(x, z, largest)) yield return tile;
    }

    IEnumerable<Func<Mesh>> Tiles(float x, float z, float size)
    {
        const float smallest = 12;
        var half = size / 2;
        if (!land.IsInSight(x + half, z + half, size)) yield break;

        var isFine = land.Find(x + half, z + half).Away < FineReach + size * 0.5f;
        if (!isFine || size == smallest)
        {
            var step = isFine ? _fineStep : MathF.Max(2, size / 16);
            yield return () => Chunk(Columns(x, x + size, _ => step), z, z + size, step);
            yield break;
        }
        for (var quarter = 0; quarter < 4; quarter++)
            foreach (var tile in Tiles(x + half * (quarter % 2), z + half * (quarter / 2), half)) yield return tile;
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
                var height = land.HeightAt(x, z);
                var place = land.Find(x, z);
                var normal = land.NormalAt(x, z, 0.3f + place.Away * 0.02f);
                var (dirt, rock) = land.BareAt(x, z, height, normal);
                vertices[at] = new Vector3(x, isSkirt ? height - Skirt : height, z);
                normals[at] = normal;
                colors[at] = new Vector4(land.GrassTint(country, x, z), OpennessAt(place));
                surface[at] = new Vector4(dirt, rock, 0, 0);
            }
        // What lies under water is never seen.
        if (vertices.Max(static place => place.Y) < land.SeaLevel) return new Mesh("Sea bed");
        return new Mesh("Ground") { Vertices = vertices, Normals = normals, Colors = colors, Surface = surface, Triangles = GridFaces.Of(width, depth) };
    }

    /// <summary>Less of the sky is seen from below the track, the lower it is.</summary>
    float OpennessAt(in BesideTrack place)
    {
        var clearance = land.TrackAbove(place.Along);
        if (clearance < 0) return 1;
        var width = 1.3f + 0.35f * clearance;
        var openness = 1 - 0.75f / (1 + 0.3f * clearance) * MathF.Exp(-place.Aside * place.Aside / (width * width));
        // Lamps throw no shadows, or they would shine through the track.
        var isNight = country.Air.Darkness == 1;
        if (!isLow && !isNight) return openness;
        var sun = country.Air.SunDirection;
        var fromMiddle = isNight
            ? TrackLamps.PassesTrackAt(place.Aside, clearance)
            : place.Aside + clearance * Vector3.Dot(sun, land.Route.RightAt(place.Along)) / sun.Y;
        return openness * (1 - (isNight ? 0.5f : 0.75f) * Noise.SmoothStep(1.6f, 0.7f, MathF.Abs(fromMiddle)));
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
