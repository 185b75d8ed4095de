namespace Brackenride;

/// <summary>Fields between straight lines, such as farmers lay out. Each has one crop, in rows that run the one way or the other.</summary>
static class Fields
{
    /// <summary>Metres behind the track where the first ones begin.</summary>
    const float Nearest = 13, Width = 26, Length = 44;

    /// <summary>Rows of crops are so far apart that one sees them across a valley.</summary>
    const float RowSpacing = 2.2f;

    /// <summary>The share of the fields that lie fallow.</summary>
    const float Fallow = 0.22f;

    /// <summary>How near the edge of its field a place lies (0 on the edge), and the field's own value.</summary>
    public static (float Edge, float Id) At(float x, float z, int seed)
    {
        float across = (-x - Nearest) / Width, column = MathF.Floor(across);
        // Each row of fields is cut at other places. The ground's net has a line every four metres.
        var along = (z + 4 * MathF.Floor(11 * Noise.Hash((int)column, 3, seed))) / Length;
        var row = MathF.Floor(along);
        var edge = MathF.Min(MathF.Min(across - column, column + 1 - across) * Width, MathF.Min(along - row, row + 1 - along) * Length);
        return (edge / Length * 1.6f, Noise.Hash((int)column, (int)row, seed));
    }

    /// <summary>Takes the faces of tilled land out of the ground's net, and makes them anew with their crops.</summary>
    public static Mesh Till(Mesh ground, int[] crops, Func<Vector3, bool> isTillable, int seed)
    {
        List<int> rest = [];
        List<Vector3> vertices = [], normals = [];
        List<Vector2> uv = [];
        List<Vector4> colors = [];
        List<int> triangles = [];
        var faces = ground.Triangles;
        for (var i = 0; i < faces.Length; i += 6)
        {
            ReadOnlySpan<int> corners = [faces[i], faces[i + 1], faces[i + 2], faces[i + 5]];
            var middle = (ground.Vertices[corners[0]] + ground.Vertices[corners[2]]) / 2;
            var id = At(middle.X, middle.Z, seed).Id;
            if (id < Fallow || !isTillable(middle))
            {
                rest.AddRange(faces.AsSpan(i, 6));
                continue;
            }
            var (first, share) = (vertices.Count, (id - Fallow) / (1 - Fallow) * crops.Length);
            var color = Colors.Rgb(crops[Math.Min((int)share, crops.Length - 1)]);
            foreach (var corner in corners)
            {
                var place = ground.Vertices[corner];
                vertices.Add(place);
                normals.Add(ground.Normals[corner]);
                colors.Add(new Vector4(color, ground.Colors[corner].W));
                uv.Add((share * 7 % 1 < 0.7f ? new Vector2(place.Z, place.X) : new Vector2(place.X, place.Z)) / (2 * RowSpacing));
            }
            triangles.AddRange([first, first + 1, first + 2, first, first + 2, first + 3]);
        }
        ground.Triangles = [.. rest];
        return new Mesh("Fields") { Vertices = [.. vertices], Normals = [.. normals], Uv = [.. uv], Colors = [.. colors], Triangles = [.. triangles] };
    }
}
