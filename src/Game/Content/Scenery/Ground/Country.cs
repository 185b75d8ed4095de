namespace Brackenride;

/// <summary>
/// The lie of the land: a meadow along the track, a valley with lakes behind it, and hills beyond. Everything that stands on the ground asks here.
/// </summary>
sealed class Country
{
    /// <summary>How far the meadow reaches behind the track before it falls away.</summary>
    const float MeadowEdge = -9.5f;
    const float ValleyFoot = -46, ValleyDepth = 15;

    /// <summary>Where the track's legs stand, the ground keeps to their line.</summary>
    const float Footing = 1.7f;
    const float LakeSpacing = 250;

    readonly GroundLine _line;
    readonly float[] _lie, _track;
    readonly int _seed;

    public Country(GroundLine line, IReadOnlyList<Deck> decks, int seed)
    {
        (_line, Start, End, _seed) = (line, decks[0].Start.Z, decks[^1].End.Z, seed * 131);
        _lie = new float[(int)((End - Start) / 4) + 2];
        for (var i = 0; i < _lie.Length; i++)
            for (var k = -9; k <= 9; k++) _lie[i] += line.At(Start + i * 4 + k * 6) / 19;
        _track = new float[(int)(End - Start) + 1];
        Array.Fill(_track, float.NegativeInfinity);
        foreach (var deck in decks)
        {
            var profile = deck.Profile;
            for (var i = (int)MathF.Ceiling(deck.Start.Z - Start); i < _track.Length && Start + i <= deck.End.Z; i++)
                _track[i] = deck.Start.Y + profile.Evaluate(Start + i - deck.Start.Z);
        }
        Lakes = [.. Enumerable.Range(0, (int)MathF.Ceiling((End - Start) / LakeSpacing)).Select(LakeNumber)];
    }

    /// <summary>Where the track begins and ends.</summary>
    public float Start { get; }

    public float End { get; }

    public Lake[] Lakes { get; }

    /// <summary>The footpath that winds along behind the track.</summary>
    public float PathAt(float z) => -4.4f + 1.4f * MathF.Sin(z * 0.16f + 0.6f + _seed) + 0.6f * MathF.Sin(z * 0.37f);

    /// <summary>How far a place is from the middle of the footpath, or of the lane in front of the track, on which all the timber came.</summary>
    public float FromPaths(float x, float z) =>
        MathF.Min(MathF.Abs(x - PathAt(z)), MathF.Abs(x - 5.4f - 1.1f * MathF.Sin(z * 0.11f + _seed) - 0.5f * MathF.Sin(z * 0.29f)));

    public float HeightAt(float x, float z)
    {
        var ground = LandAt(x, z);
        foreach (var lake in Lakes) ground = lake.Hollow(ground, x, z);
        return ground;
    }

    /// <summary>The height as it would be without lakes.</summary>
    float LandAt(float x, float z)
    {
        var aside = MathF.Abs(x);
        var falls = Noise.SmoothStep(MeadowEdge, ValleyFoot, x + 1.6f * Noise.Gradient(z * 0.09f, 3.3f, seed: _seed));
        var ground = _line.At(z);
        var lie = LieAt(z);
        // On the camera's side nothing may rise in front of the bike.
        if (x > 0) lie = MathF.Min(lie, ground);
        ground += (lie - ground) * Noise.SmoothStep(3, 25, aside);

        // The meadow rises a little, or the track would hide it.
        ground += Noise.SmoothStep(-2.2f, -6.5f, x) * (1 - falls) * (0.95f + 0.5f * Noise.Gradient(z * 0.05f, 8.1f, seed: _seed));
        ground += 0.3f * Noise.Fractal(x * 0.11f + 9, z * 0.11f, 3, seed: _seed) * Noise.SmoothStep(Footing, 4.5f, aside);
        ground += 0.05f * Noise.Fractal(x * 0.6f, z * 0.6f, 2, seed: _seed) * Noise.SmoothStep(Footing, 2.4f, aside);
        ground -= Noise.SmoothStep(6, 14, x);

        ground -= falls * (ValleyDepth - 3.6f * Noise.Fractal(x * 0.03f, z * 0.03f, 4, seed: _seed + 5));
        var beyond = MathF.Max(0, MathF.Max(Start - 60 - z, z - End - 60));
        var away = MathF.Sqrt(beyond * beyond + MathF.Min(x, 0) * MathF.Min(x, 0));
        ground += Noise.SmoothStep(115, 230, away) * (18 + 26 * Noise.Fractal(x * 0.012f, z * 0.012f, 4, seed: _seed + 7));
        return ground;
    }

    public Vector3 NormalAt(float x, float z, float reach = 0.4f) => Vector3.Normalize(new Vector3(
        HeightAt(x - reach, z) - HeightAt(x + reach, z), 2 * reach, HeightAt(x, z - reach) - HeightAt(x, z + reach)));

    /// <summary>The ground's own tint, for what grows out of it.</summary>
    public Vector3 GrassTint(SceneryTheme theme, float x, float z)
    {
        var broad = Noise.Fractal(x * 0.05f + 3, z * 0.05f, 3, seed: _seed + 11);
        var tint = Vector3.Lerp(Colors.Rgb(theme.Grass[0]), Colors.Rgb(theme.Grass[1]), Math.Clamp(0.5f + broad * 1.1f, 0, 1));
        tint = Vector3.Lerp(tint, Colors.Rgb(theme.Grass[2]), Noise.SmoothStep(0.12f, 0.45f, PatchAt(x, z)));
        if (x > ValleyFoot + 6) return tint;

        // Down in the valley lie fields, each in its own state of growth.
        var (_, _, growth) = FieldAt(x, z);
        return tint * Vector3.Lerp(new Vector3(0.80f, 0.93f, 0.78f), new Vector3(1.16f, 1.03f, 0.86f), growth);
    }

    /// <summary>-1 to 1, from one step to the next: where earth shows through and flowers gather.</summary>
    public float PatchAt(float x, float z) => Noise.Fractal(x * 0.3f, z * 0.3f, 2, seed: _seed + 13);

    /// <summary>How near the edge of its field a place lies (0 on the edge), and the field's own value.</summary>
    public (float Edge, float Size, float Growth) FieldAt(float x, float z)
    {
        var bend = 0.25f * Noise.Gradient(x * 0.02f, z * 0.02f, seed: _seed + 15);
        var (nearest, second, id) = Noise.Cells(x * 0.022f + bend, z * 0.013f - bend, seed: _seed + 17);
        return (second - nearest, nearest, id);
    }

    /// <summary>Shares of bare earth and of rock.</summary>
    public (float Dirt, float Rock) BareAt(float x, float z, float height, Vector3 normal)
    {
        var patch = PatchAt(x, z);
        var path = 1 - Noise.SmoothStep(0.55f, 1.55f, FromPaths(x, z) + patch * 0.5f);
        var underTrack = 0.75f * (1 - Noise.SmoothStep(0.9f, 2.3f, MathF.Abs(x) + patch * 0.7f));
        var shore = 0f;
        foreach (var lake in Lakes) shore = MathF.Max(shore, lake.ShoreAt(x, z, height));
        // Down in the valley grass holds on steeper slopes, or every bank would look like scree.
        var rock = x > ValleyFoot ? Noise.SmoothStep(0.80f, 0.62f, normal.Y) : Noise.SmoothStep(0.62f, 0.48f, normal.Y);
        return (MathF.Max(MathF.Max(path, underTrack), shore), rock);
    }

    /// <summary>How high the track runs above the ground; far below it where there is no track.</summary>
    public float TrackAbove(float z)
    {
        var at = (int)MathF.Floor(z - Start);
        return at < 0 || at >= _track.Length ? float.NegativeInfinity : _track[at] - _line.At(z);
    }

    float LieAt(float z)
    {
        var at = Math.Clamp((z - Start) / 4, 0, _lie.Length - 1.001f);
        return _lie[(int)at] + (_lie[(int)at + 1] - _lie[(int)at]) * (at - (int)at);
    }

    Lake LakeNumber(int number)
    {
        var chance = Noise.Hash(number, _seed, 3);
        var z = Start + 70 + LakeSpacing * number + 30 * chance;
        var lake = new Lake(new Vector3(-104 - 14 * chance, 0, z), new Vector2(36 + 8 * chance, 74), _seed);
        // Water stands no higher than the lowest place of its shore.
        return lake with { Center = lake.Center with { Y = lake.Shore().Min(place => LandAt(place.X, place.Y)) - 0.3f } };
    }
}
