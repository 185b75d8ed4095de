namespace Brackenride;

/// <summary>
/// The lie of the land: a meadow along the track, a valley with lakes behind it, and hills beyond. Everything that stands on the ground asks here.
/// </summary>
sealed class Landscape
{
    /// <summary>Where the track's legs stand, the ground keeps to their line.</summary>
    const float Footing = 1.7f;
    const float LakeSpacing = 250;

    /// <summary>Metres of land between the track and a bay inside its turn.</summary>
    const float BankOfBay = 17;
    const float LeastBay = 50, BayBelowTrack = 2.4f;

    /// <summary>Metres to the right of the track within which the camera rides.</summary>
    const float CameraReach = 18;

    /// <summary>How far below the water the sea's bed lies, off the shore.</summary>
    const float SeaDepth = 4;

    readonly GroundLine _line;
    readonly LandForm _form;
    readonly List<OtherGround> _reserved;
    readonly List<FarView> _farViews;
    readonly List<EarthHeap> _earth;
    readonly LieOfTheLand? _turningLie;
    readonly float[] _lie, _track;
    readonly float _before, _behind;
    readonly int _seed;

    public Landscape(Course course, LandForm form, int seed) : this(new GroundLine(course, form.IsFlooded), course, form, seed) { }

    public Landscape(GroundLine line, Course course, LandForm form, int seed)
    {
        (_line, Route, End, _form, _seed) = (line, course.Route, course.End, form, seed * 131);
        (_reserved, _farViews, _earth) = (course.Note<List<OtherGround>>(), course.Note<List<FarView>>(), course.Note<List<EarthHeap>>());
        (Gorges, HighRocks) = (course.Note<List<GorgeStretch>>(), course.Note<List<HighRock>>());
        if (form.Sea is { } below) SeaLevel = line.Lowest(Start, End) - below;
        _lie = new float[(int)((End - Start) / 4) + 2];
        for (var i = 0; i < _lie.Length; i++)
            for (var k = -9; k <= 9; k++) _lie[i] += line.At(Start + i * 4 + k * 6) / 19;
        _track = new float[(int)(End - Start) + 1];
        Array.Fill(_track, float.NegativeInfinity);
        foreach (var deck in course.Decks)
        {
            var profile = deck.Profile;
            for (var i = (int)MathF.Ceiling(deck.Start.Z - Start); i < _track.Length && Start + i <= deck.End.Z; i++)
                _track[i] = deck.Start.Y + profile.Evaluate(Start + i - deck.Start.Z);
        }
        if (Route.IsCurved)
        {
            _turningLie = new LieOfTheLand(line, Route, End);
            (_before, _behind) = (RoomBeyond(Start, -1), RoomBeyond(End, 1));
        }
        Lakes = form.HasLakes ? [.. LakesInValley()] : [];
    }

    public Route Route { get; }

    /// <summary>Where the track begins and ends.</summary>
    public float Start => 0;

    public float End { get; }

    public Lake[] Lakes { get; }

    /// <summary>The height of the open water, where there is any.</summary>
    public float? SeaLevel { get; }

    /// <summary>The water's height over a place, whether or not the ground stands higher; far below everything where there is none.</summary>
    public float WaterAt(float x, float z)
    {
        var height = SeaLevel ?? float.NegativeInfinity;
        foreach (var lake in Lakes)
            if (lake.IsWet(x, z)) height = MathF.Max(height, lake.Center.Y);
        return height;
    }

    /// <summary>Where the track runs between walls of rock.</summary>
    public IReadOnlyList<GorgeStretch> Gorges { get; }

    public IReadOnlyList<HighRock> HighRocks { get; }

    /// <summary>Where something of the country's own stands.</summary>
    public TakenGround Taken { get; } = new();

    /// <summary>Whether something that the level's recipe wants stands beside the track here.</summary>
    public bool IsReserved(float aside, float along, float room = 0)
    {
        foreach (var ground in _reserved)
            if (ground.Covers(aside, along, room)) return true;
        return false;
    }

    /// <summary>The part of the track that a place belongs to. Beyond its ends the meadow goes on for a while.</summary>
    public BesideTrack Find(float x, float z) => Route.Find(x, z, Start - _before, End + _behind);

    /// <summary>The ground so far aside of the track, right being positive, and so far along it.</summary>
    public Vector3 Beside(float aside, float along)
    {
        var place = Route.ToWorld(new Vector3(aside, 0, along));
        return place with { Y = HeightAt(place.X, place.Z) };
    }

    /// <summary>The same with the earth that is heaped up for the track: where plants and things stand.</summary>
    public Vector3 Top(float aside, float along)
    {
        var place = Beside(aside, along);
        foreach (var heap in _earth)
            if (along > heap.From && along < heap.To && heap.TopAt(aside, along) is { } top) place.Y = MathF.Max(place.Y, top);
        return place;
    }

    /// <summary>False inside a turn, where another part of the track is nearer and has its own things beside it.</summary>
    public bool Owns(float aside, float along)
    {
        if (!Route.IsCurved) return true;
        var place = Route.ToWorld(new Vector3(aside, 0, along));
        return Find(place.X, place.Z).Away > MathF.Abs(aside) - 0.1f;
    }

    /// <summary>Whether there is water to be seen behind the track, which nothing should hide.</summary>
    public bool HasView(float along)
    {
        foreach (var (from, to, _) in Bays)
            if (along > from && along < to) return true;
        return false;
    }

    /// <summary>Whether something tall would stand between the camera and the rider.</summary>
    public bool IsInPicture(Vector3 place) => Route.IsCurved && Route.IsRightOf(place.X, place.Z, Start, End, within: CameraReach);

    /// <summary>Whether the camera ever turns to a place, or to one so many metres from it.</summary>
    public bool IsInSight(float x, float z, float around = 0)
    {
        const float spacing = 12;
        if (!Route.IsCurved) return true;
        for (var along = Start; along < End + spacing; along += spacing)
        {
            var way = new Vector3(x, 0, z) - Route.ToWorld(new Vector3(0, 0, along));
            if (Vector3.Dot(way, Route.RightAt(along)) < CameraReach + around - 0.1f * way.Length()) return true;
        }
        return false;
    }

    /// <summary>Where a level turns, its far parts are in the picture too. Their small things are left out there.</summary>
    public SeenSizes SizesOf(float least) => Route.IsCurved ? new SeenSizes(least) : default;

    /// <summary>The footpath that winds along behind the track.</summary>
    public float PathAt(float along) => -4.4f + 1.4f * MathF.Sin(along * 0.16f + 0.6f + _seed) + 0.6f * MathF.Sin(along * 0.37f);

    /// <summary>
    /// How far a place beside the track is from the middle of the footpath, or of the lane in front of the track, on which all the timber came.
    /// Heaped earth covers both: there one keeps away from the track alone.
    /// </summary>
    public float FromPaths(float aside, float along) => IsHeaped(aside, along) ? MathF.Abs(aside) : FromWornGround(aside, along);

    public bool IsHeaped(float aside, float along) =>
        _earth.Exists(heap => along > heap.From && along < heap.To) && Top(aside, along).Y > Beside(aside, along).Y;

    float FromWornGround(float aside, float along) =>
        MathF.Min(MathF.Abs(aside - PathAt(along)), MathF.Abs(aside - 5.4f - 1.1f * MathF.Sin(along * 0.11f + _seed) - 0.5f * MathF.Sin(along * 0.29f)));

    public float HeightAt(float x, float z)
    {
        var ground = LandAt(x, z);
        foreach (var lake in Lakes) ground = lake.Hollow(ground, x, z);
        return ground;
    }

    /// <summary>The height as it would be without lakes.</summary>
    float LandAt(float x, float z)
    {
        var place = Find(x, z);
        var (aside, along, away) = place;
        // Along a straight level, what changes with the distance from the track needs no other noise.
        var across = Route.IsCurved ? x : 0;
        var falls = FallsAt(place, 1.6f * Noise.Gradient(z * 0.09f, 3.3f + across * 0.09f, seed: _seed));
        var ground = _line.At(along);
        var lie = _turningLie?.At(x, z) ?? LieAt(along);
        // On the camera's side nothing may rise in front of the bike.
        if (aside > 0) lie = MathF.Min(lie, ground);
        // Inside a turn there is less room for a slope; but in front of the track a steep one would show.
        ground += (lie - ground) * Noise.SmoothStep(3, Route.IsCurved ? float.Lerp(25, 12, BehindAt(place)) : 25, away);

        // The meadow rises a little, or the track would hide it.
        ground += Noise.SmoothStep(-2.2f, -6.5f, aside) * (1 - falls) * (_form.Rise + 0.5f * Noise.Gradient(z * 0.05f, 8.1f + across * 0.05f, seed: _seed));
        ground += 0.3f * Noise.Fractal(x * 0.11f + 9, z * 0.11f, 3, seed: _seed) * Noise.SmoothStep(Footing, 4.5f, away);
        ground += 0.05f * Noise.Fractal(x * 0.6f, z * 0.6f, 2, seed: _seed) * Noise.SmoothStep(Footing, 2.4f, away);
        ground -= Noise.SmoothStep(6, 14, aside);

        var unevenness = Noise.Fractal(x * 0.03f, z * 0.03f, 4, seed: _seed + 5);
        if (SeaLevel is { } sea && _form.IsCoast) return ground + Stepped(falls) * (MathF.Min(sea - SeaDepth, ground) + 2 * unevenness - ground);

        ground -= Stepped(falls) * (_form.Depth - _form.Unevenness * unevenness);
        var hills = Noise.SmoothStep(_form.HillsReach.From, _form.HillsReach.To, Outside(place));
        if (hills > 0) ground += Stepped(hills) * (_form.Hills + _form.HillsUnevenness * Noise.Fractal(x * 0.012f, z * 0.012f, 4, seed: _seed + 7));
        return ground;
    }

    /// <summary>The same way from 0 to 1, in even steps.</summary>
    float Stepped(float share)
    {
        if (_form.Steps == 0) return share;
        var at = share * _form.Steps;
        var step = MathF.Floor(at);
        return (step + Noise.SmoothStep(0.62f, 1, at - step)) / _form.Steps;
    }

    /// <summary>
    /// 0 on the meadow, 1 down in the valley. It lies behind the track; where a level turns, it is seen across, and the land falls away all round.
    /// </summary>
    float FallsAt(in BesideTrack place, float bay)
    {
        if (!Route.IsCurved) return Noise.SmoothStep(-_form.Edge, -_form.Foot, place.Aside + bay);

        return float.Lerp(Noise.SmoothStep(CameraReach, 70, place.Away), Noise.SmoothStep(-_form.Edge, -_form.Foot, bay - place.Away), BehindAt(place));
    }

    /// <summary>1 behind the track, 0 in front of it, and something between beyond its ends.</summary>
    static float BehindAt(in BesideTrack place) => Noise.SmoothStep(0.3f, -0.3f, place.Aside / (place.Away + 0.001f));

    /// <summary>Metres from the level to where the hills round the valley are.</summary>
    float Outside(in BesideTrack place)
    {
        if (Route.IsCurved) return place.Away;
        var beyond = MathF.Max(0, MathF.Max(Start - 60 - place.Along, place.Along - End - 60));
        return MathF.Sqrt(beyond * beyond + MathF.Min(place.Aside, 0) * MathF.Min(place.Aside, 0));
    }

    public Vector3 NormalAt(float x, float z, float reach = 0.4f) => Vector3.Normalize(new Vector3(
        HeightAt(x - reach, z) - HeightAt(x + reach, z), 2 * reach, HeightAt(x, z - reach) - HeightAt(x, z + reach)));

    /// <summary>The ground's own tint, for what grows out of it.</summary>
    public Vector3 GrassTint(Country country, float x, float z)
    {
        var broad = Noise.Fractal(x * 0.05f + 3, z * 0.05f, 3, seed: _seed + 11);
        var tint = Vector3.Lerp(Colors.Rgb(country.Grass[0]), Colors.Rgb(country.Grass[1]), Math.Clamp(0.5f + broad * 1.1f, 0, 1));
        tint = Vector3.Lerp(tint, Colors.Rgb(country.Grass[2]), Noise.SmoothStep(0.12f, 0.45f, PatchAt(x, z)));
        if (country.Soil is not (Soil.Grass or Soil.DryGrass) || Behind(Find(x, z)) < _form.Foot - 6) return tint;

        // Down in the valley lie fields, each in its own state of growth.
        var (_, _, growth) = FieldAt(x, z);
        return tint * Vector3.Lerp(new Vector3(0.80f, 0.93f, 0.78f), new Vector3(1.16f, 1.03f, 0.86f), growth);
    }

    /// <summary>-1 to 1, from one step to the next: where earth shows through and flowers gather.</summary>
    public float PatchAt(float x, float z) => Noise.Fractal(x * 0.3f, z * 0.3f, 2, seed: _seed + 13);

    /// <summary>How near the edge of its field a place lies (0 on the edge), and the field's own value.</summary>
    public (float Edge, float Size, float Growth) FieldAt(float x, float z)
    {
        if (_form.IsTilled)
        {
            var field = Fields.At(x, z, _seed);
            return (field.Edge, 0.5f, field.Id);
        }
        var bend = 0.25f * Noise.Gradient(x * 0.02f, z * 0.02f, seed: _seed + 15);
        var (nearest, second, id) = Noise.Cells(x * 0.022f + bend, z * 0.013f - bend, seed: _seed + 17);
        return (second - nearest, nearest, id);
    }

    /// <summary>Lays out fields on a piece of the ground.</summary>
    public Mesh Till(Mesh ground, int[] crops) => Fields.Till(ground, crops, place =>
    {
        var at = Find(place.X, place.Z);
        return Behind(at) > 13.5f && !IsInPicture(place) && place.Y > WaterAt(place.X, place.Z) + 0.5f;
    }, _seed);

    /// <summary>Shares of bare earth and of rock.</summary>
    public (float Dirt, float Rock) BareAt(float x, float z, float height, Vector3 normal)
    {
        var place = Find(x, z);
        var patch = PatchAt(x, z);
        var path = 1 - Noise.SmoothStep(0.55f, 1.55f, FromWornGround(place.Aside, place.Along) + patch * 0.5f);
        var underTrack = 0.75f * (1 - Noise.SmoothStep(0.9f, 2.3f, place.Away + patch * 0.7f));
        var shore = 0f;
        foreach (var lake in Lakes) shore = MathF.Max(shore, lake.ShoreAt(x, z, height));
        if (SeaLevel is { } sea) shore = MathF.Max(shore, 0.62f * Noise.SmoothStep(sea + 0.9f, sea + 0.1f, height));
        // Down in the valley grass holds on steeper slopes, or every bank would look like scree.
        var rock = _form.Rock == 0
            ? 0
            : Noise.SmoothStep(0.45f, 0.65f, _form.Rock + 0.6f * Noise.Fractal(x * 0.07f, z * 0.07f, 3, seed: _seed + 19)) * Noise.SmoothStep(2, 5, place.Away);
        rock = MathF.Max(rock, Behind(place) >= _form.Foot ? Noise.SmoothStep(0.62f, 0.48f, normal.Y) : Noise.SmoothStep(0.80f, 0.62f, normal.Y));
        path = MathF.Max(path, underTrack) * _form.Wear;
        foreach (var (near, far) in _form.Streets)
            if (-place.Aside > near && -place.Aside < far) path = 1;
        // Little grows between high walls.
        foreach (var gorge in Gorges) path = MathF.Max(path, gorge.At(place.Along) * (0.50f + 0.35f * patch));
        return (MathF.Max(path, shore), rock);
    }

    /// <summary>How high the track runs above the ground; far below it where there is no track.</summary>
    public float TrackAbove(float along)
    {
        var at = (int)MathF.Floor(along - Start);
        return at < 0 || at >= _track.Length ? float.NegativeInfinity : _track[at] - _line.At(along);
    }

    /// <summary>The lowest place of the track on a stretch.</summary>
    public float LowestTrack(float from, float to)
    {
        var lowest = float.PositiveInfinity;
        for (var i = Math.Max(0, (int)(from - Start)); i < _track.Length && Start + i <= to; i++)
            if (!float.IsNegativeInfinity(_track[i])) lowest = MathF.Min(lowest, _track[i]);
        return lowest;
    }

    /// <summary>Whether the boards are so high here that the ground below them fills the foreground.</summary>
    public bool IsSeenBelowTrack(float along) => LowestTrack(along - 8, along + 8) - _line.At(along) is > 1.6f and < float.PositiveInfinity;

    /// <summary>
    /// How far in front of the track somebody is seen from head to foot. Of those who are nearer to the camera, heads would show at the picture's lower edge.
    /// </summary>
    public float FrontAt(float along)
    {
        const float camera = 7.5f, aboveTrack = 2.4f;
        // Riders leap over gaps as high as the track is around them.
        var (view, ground) = (_farViews.Find(view => view.Covers(along)), _line.At(along));
        var track = MathF.Max(ground + TrackAbove(along), LowestTrack(along - 15, along + 15));
        // The farther up the camera looks, the farther ahead of it the picture's lower edge meets the ground.
        return camera + (view?.Farther ?? 0) - (1.35f + 0.15f * (view?.LookUp ?? 0)) * (aboveTrack + track - ground);
    }

    /// <summary>How far out in the country a place lies: on straight levels only what is behind the track counts.</summary>
    public float Behind(in BesideTrack place) => Route.IsCurved ? place.Away : -place.Aside;

    float LieAt(float along)
    {
        var at = Math.Clamp((along - Start) / 4, 0, _lie.Length - 1.001f);
        return _lie[(int)at] + (_lie[(int)at + 1] - _lie[(int)at]) * (at - (int)at);
    }

    /// <summary>Metres for which the land goes on beyond an end of a level that turns, until it would meet another part.</summary>
    float RoomBeyond(float end, float direction)
    {
        const float most = 60, step = 10;
        var room = 0f;
        while (room < most)
        {
            var place = Route.ToWorld(new Vector3(0, 0, end + direction * (room + step)));
            if (Route.Find(place.X, place.Z, Start, End).Away < room + step - 1) break;
            room += step;
        }
        return room;
    }

    IEnumerable<Lake> LakesInValley()
    {
        for (var number = 0; number * LakeSpacing < End - Start; number++)
        {
            var chance = Noise.Hash(number, _seed, 3);
            var (aside, along) = (-104 - 14 * chance, Start + 70 + LakeSpacing * number + 30 * chance);
            var center = Route.ToWorld(new Vector3(aside, 0, along));
            // Inside a turn there is no room for one.
            if (Route.IsCurved && Find(center.X, center.Z).Away < -aside - 1) continue;
            yield return Filled(new Lake(center, new Vector2(36 + 8 * chance, 74), Route.HeadingAt(along), _seed));
        }
        foreach (var (from, to, radius) in Bays)
        {
            var center = Route.ToWorld(new Vector3(radius, _line.Lowest(from, to) - BayBelowTrack, from));
            yield return new Lake(center, new Vector2((-radius - BankOfBay) / Lake.Spread), Route.HeadingAt((from + to) / 2), _seed) { IsBay = true };
        }
    }

    /// <summary>Wide turns to the left that go half round a valley: there the track runs along a shore.</summary>
    IEnumerable<(float From, float To, float Radius)> Bays =>
        Route.Turns.Where(static turn => turn.Radius < -LeastBay && turn.To - turn.From > -1.7f * turn.Radius);

    /// <summary>Water stands no higher than the lowest place of its shore.</summary>
    Lake Filled(Lake lake) => lake with { Center = lake.Center with { Y = lake.Shore().Min(place => LandAt(place.X, place.Y)) - 0.3f } };
}
