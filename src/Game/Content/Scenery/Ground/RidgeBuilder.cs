namespace Brackenride;

/// <summary>The mountains on the horizon: four ranges that bend round the level, one behind the other, wherever the camera looks.</summary>
sealed class RidgeBuilder
{

    /// <summary>Where the foot of the mountains lies, below the last hills.</summary>
    const float Foot = -34;

    static readonly (float Distance, float Height)[] _ranges = [(285, 30), (390, 60), (540, 108), (730, 165)];

    /// <summary>How far the ranges reach round a straight level, in radians.</summary>
    const float Round = 3.9f;

    static readonly Vector3 _snow = Colors.Rgb(0xF4F8FF);

    readonly Country _country;
    readonly int _seed, _steps, _layers;
    readonly float _foot, _round, _heading;
    readonly Vector2 _half;

    public RidgeBuilder(Landscape land, Country country, int seed, bool isLow)
    {
        (_country, _seed) = (country, seed);
        (_steps, _layers) = isLow ? (120, 5) : (200, 7);
        var (least, most) = land.Route.Headings;
        _round = MathF.Min(Round + (most - least) / Vectors.DegreesPerRadian, MathF.Tau);
        _heading = (least + most) / 2;
        // Where a level leads far down, so does its sea, and the mountains would hang in the air above it.
        _foot = MathF.Min(Foot, land.SeaLevel - 1 ?? Foot);
        var map = land.Route.BoundsOf(land.Start, land.End);
        Middle = map.Center;
        // Seen from the level's mean direction.
        _half = land.Route.IsCurved ? new Vector2(MathF.Max(map.Size.X, map.Size.Z) / 2) : new Vector2(0, map.Size.Z / 2);
    }

    public int Count => _ranges.Length;

    /// <summary>What they bend round.</summary>
    public Vector3 Middle { get; }

    public Mesh Build(int range)
    {
        var color = Colors.Rgb(_country.Ridges[range]);
        var vertices = new Vector3[(_steps + 1) * (_layers + 1)];
        var colors = new Vector4[vertices.Length];
        for (var i = 0; i < vertices.Length; i++)
        {
            var place = vertices[i] = PointAt(range, i / (_layers + 1) / (float)_steps, i % (_layers + 1) / (float)_layers);
            var patch = Noise.Fractal(place.Z * 0.03f, place.Y * 0.06f, 3, seed: _seed + 51);
            var white = Noise.SmoothStep(-8, 8, place.Y + 30 * patch - _country.SnowLine);
            colors[i] = new Vector4(Vector3.Lerp(Vector3.Min(color * (1 + 0.25f * patch), Vector3.One), _snow, white), 1);
        }
        var triangles = new List<int>(_steps * _layers * 6);
        for (var i = 0; i < _steps; i++)
            for (var k = 0; k < _layers; k++)
            {
                var at = i * (_layers + 1) + k;
                triangles.AddRange([at, at + 1, at + _layers + 2, at, at + _layers + 2, at + _layers + 1]);
            }
        var mesh = new Mesh("Ridge") { Vertices = vertices, Colors = colors, Triangles = [.. triangles] };
        mesh.RecalculateNormals();
        return mesh;
    }

    /// <summary>A point of a range: so far along it, and so far up from its foot, 0 to 1 each.</summary>
    public Vector3 PointAt(int range, float along, float up)
    {
        var (distance, height) = _ranges[range];
        var (sin, cos) = MathF.SinCos((along - 0.5f) * _round);
        // Farther back towards its crest, with spurs that run down to the valley.
        float back = 1 + up * 0.16f, scale = 1 / distance;
        var foot = new Vector2(-cos * (distance + _half.X), Middle.Z + sin * (_half.Y + distance * 0.75f));
        // The ranges run out at their ends, where one could see past them.
        var crest = _foot + (CrestAt(range, foot * scale, height) * _country.Land.Mountains - 12 - _country.Land.MountainsSunk - _foot)
            * Noise.SmoothStep(0, 0.09f, MathF.Min(along, 1 - along));
        // Spurs run down aslant, or the slopes would look like curtains.
        var aslant = along * 20 + 1.4f * up * Noise.Gradient(along * 13, 0.5f, seed: _seed + range * 7 + 43);
        var spur = (range < 2 ? 0.06f : 0.04f) * Noise.Fractal(aslant, up * 2.2f, 2, seed: _seed + range * 7 + 41) * (1 - up * 0.4f);
        var place = new Vector3(foot.X * (back + spur), _foot + (crest - _foot) * up, foot.Y + (foot.Y - Middle.Z) * (back + spur - 1));
        return _heading == 0 ? place : Middle + (place - new Vector3(0, 0, Middle.Z)).Turned(_heading, Vector3.UnitY);
    }

    /// <summary>Wooded hills are round; the mountains behind them have sharp ridges.</summary>
    float CrestAt(int range, Vector2 place, float height)
    {
        var at = place * 2.1f + new Vector2(range * 31.7f);
        var swell = 0.55f + 0.35f * Noise.Fractal(at.X * 0.62f, at.Y * 0.62f, 3, seed: _seed + range + 35);
        return height * (range < 2
            ? swell + 0.22f * Noise.Fractal(at.X, at.Y, 4, seed: _seed + range + 31)
            : 0.26f + 1.25f * swell * Peaks(at, _seed + range + 31));
    }

    /// <summary>0 in the valleys, 1 on the highest tops.</summary>
    static float Peaks(Vector2 at, int seed)
    {
        var (sum, total, weight) = (0f, 0f, 1f);
        for (var octave = 0; octave < 5; octave++)
        {
            var ridge = 1 - 1.6f * MathF.Abs(Noise.Gradient(at.X, at.Y, seed: seed + octave));
            (sum, total) = (sum + weight * ridge * ridge, total + weight);
            (weight, at) = (weight * 0.42f, at * 2.1f);
        }
        return sum / total;
    }
}
