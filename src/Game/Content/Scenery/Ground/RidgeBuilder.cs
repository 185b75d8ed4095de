namespace Brackenride;

/// <summary>The mountains on the horizon: four ranges that bend round the level, one behind the other.</summary>
sealed class RidgeBuilder(Country country, SceneryTheme theme, int seed)
{
    const int Steps = 150, Layers = 9;

    /// <summary>Where the foot of the mountains lies, below the last hills.</summary>
    const float Foot = -34;

    static readonly (float Distance, float Height)[] _ranges = [(285, 30), (390, 60), (540, 108), (730, 165)];

    public int Count => _ranges.Length;

    public Mesh Build(int range)
    {
        var color = Colors.Rgb(theme.Ridges[range]);
        var vertices = new Vector3[(Steps + 1) * (Layers + 1)];
        var colors = new Vector4[vertices.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            var place = vertices[i] = PointAt(range, i / (Layers + 1) / (float)Steps, i % (Layers + 1) / (float)Layers);
            var patch = Noise.Fractal(place.Z * 0.03f, place.Y * 0.06f, 3, seed: seed + 51);
            colors[i] = new Vector4(Vector3.Min(color * (1 + 0.25f * patch), Vector3.One), 1);
        }
        var triangles = new List<int>(Steps * Layers * 6);
        for (var i = 0; i < Steps; i++)
            for (var k = 0; k < Layers; k++)
            {
                var at = i * (Layers + 1) + k;
                triangles.AddRange([at, at + 1, at + Layers + 2, at, at + Layers + 2, at + Layers + 1]);
            }
        var mesh = new Mesh("Ridge") { Vertices = vertices, Colors = colors, Triangles = [.. triangles] };
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>A point of a range: so far along it, and so far up from its foot, 0 to 1 each.</summary>
    public Vector3 PointAt(int range, float along, float up)
    {
        var (distance, height) = _ranges[range];
        var (sin, cos) = MathF.SinCos((along - 0.5f) * 3.9f);
        var half = (country.End - country.Start) / 2;
        // Farther back towards its crest, with spurs that run down to the valley.
        float back = 1 + up * 0.16f, scale = 1 / distance;
        var foot = new Vector2(-cos * distance, (country.Start + country.End) / 2 + sin * (half + distance * 0.75f));
        var crest = CrestAt(range, foot * scale, height);
        var spur = 0.06f * Noise.Fractal(along * 34, up * 2.5f, 4, seed: seed + range * 7 + 41) * (1 - up * 0.4f);
        return new Vector3(foot.X * (back + spur), Foot + (crest - Foot) * up, foot.Y + (foot.Y - (country.Start + country.End) / 2) * (back + spur - 1));
    }

    float CrestAt(int range, Vector2 place, float height)
    {
        var at = place * 2.1f + new Vector2(range * 31.7f);
        var peaks = 1 - 1.9f * MathF.Abs(Noise.Fractal(at.X, at.Y, 5, seed: seed + range + 31));
        var swell = 0.55f + 0.35f * Noise.Fractal(at.X * 0.62f, at.Y * 0.62f, 3, seed: seed + range + 35);
        return height * (range < 2 ? swell + 0.22f * peaks : 0.30f + 0.62f * MathF.Max(0, peaks) * (0.6f + 0.6f * swell)) - 12;
    }
}
