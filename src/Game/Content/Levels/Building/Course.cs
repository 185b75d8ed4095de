namespace Brackenride;

/// <summary>
/// Lays out a level in riding order: each call adds what the rider meets next. Angles are in degrees, all else in metres.
/// </summary>
public sealed class Course
{
    /// <summary>Curves of at least this radius carry a bike at any speed that it can have there.</summary>
    const float GentleRadius = 12;

    const float PitBelowEdge = 1;
    const float Steepest = 80;

    readonly List<Deck> _decks = [];
    readonly List<(string Name, Vector3 Place, Action<SceneObject> Build)> _objects = [];
    Deck _deck;
    TrackSupport _support;
    float _slope;
    int _checkpoints;
    Vector3 _wideViewFrom;
    float _lookDown;

    public Course(TrackSupport support, float standingRoom = 8)
    {
        _support = support;
        _deck = NewDeck(Vector3.Zero);
        Flat(standingRoom);
        Start = _deck.End;
    }

    public IReadOnlyList<Deck> Decks => _decks;

    /// <summary>Where the bike stands before the run.</summary>
    public Vector3 Start { get; }

    /// <summary>All that the level holds besides its decks, in riding order.</summary>
    public IReadOnlyList<(string Name, Vector3 Place, Action<SceneObject> Build)> Objects => _objects;

    /// <summary>From here on the ride is seen from farther away, until <see cref="CloseView"/>: a wall or a landing should be in the picture in good time.</summary>
    /// <param name="lookDown">How far below the bike the camera looks. For flights that end far below.</param>
    public Course WideView(float lookDown = 0)
    {
        (_wideViewFrom, _lookDown) = (_deck.End, lookDown);
        return this;
    }

    /// <param name="early">How far before this place the camera begins to come back, which takes it a second.</param>
    public Course CloseView(float early = 0)
    {
        var (from, to, lookDown) = (_wideViewFrom, _deck.End - Vector3.UnitZ * early, _lookDown);
        return Put("Wide view", (from + to) / 2, zone => CourseObjects.WideView(zone, to.Z - from.Z, lookDown));
    }

    /// <summary>From here on the track stands on something else. It goes on without a seam.</summary>
    public Course On(TrackSupport support)
    {
        if (support == _support) return this;
        _support = support;
        _deck = NewDeck(_deck.End);
        return this;
    }

    public Course Flat(float length)
    {
        Bend(0, GentleRadius);
        return Straight(length);
    }

    /// <summary>Even waves, one behind the other.</summary>
    public Course Rollers(int count, float height, float waveLength)
    {
        Bend(0, GentleRadius);
        for (var i = 0; i < count; i++)
        {
            Add(waveLength / 2, height, 0);
            Add(waveLength / 2, -height, 0);
        }
        return this;
    }

    /// <summary>Up a slope and onto level ground. A small foot radius makes a wall of it.</summary>
    public Course Climb(float angle, float rise, float footRadius = 8, float crestRadius = 5) => Slope(angle, rise, footRadius, crestRadius);

    /// <summary>Down a slope and onto level ground.</summary>
    public Course Descent(float angle, float fall, float crestRadius = GentleRadius, float footRadius = GentleRadius) => Slope(-angle, -fall, crestRadius, footRadius);

    /// <summary>Bends up to a lip. What comes next is the flight: a <see cref="Gap"/> or a <see cref="Ledge"/>.</summary>
    public Course Kicker(float lipAngle, float radius = GentleRadius) => Bend(lipAngle, radius);

    /// <summary>Nothing to ride on, and no place to sit: who falls in is lost. The far side stands higher or lower by the rise and slopes down where a landing angle is given.</summary>
    public Course Gap(float length, float rise = 0, float landingAngle = 0)
    {
        var from = _deck.End;
        _deck = NewDeck(from + new Vector3(0, rise, length));
        _slope = -Steepness(landingAngle);
        return Put("Pit", from + new Vector3(0, Math.Min(rise, 0) - PitBelowEdge, length / 2), pit => CourseObjects.KillZone(pit, length));
    }

    /// <summary>The ground drops away and goes on below.</summary>
    public Course Ledge(float drop, float landingAngle = 0)
    {
        _deck = NewDeck(_deck.End - new Vector3(0, drop, 0));
        _slope = -Steepness(landingAngle);
        return this;
    }

    /// <summary>Goes on at the present slope.</summary>
    public Course Straight(float length)
    {
        if (length > 0) Add(length, _slope * length, _slope);
        return this;
    }

    /// <summary>Stands where the track has got to. Give it level ground and a run-up for what follows.</summary>
    public Course Checkpoint()
    {
        var number = ++_checkpoints;
        return Put("Checkpoint", _deck.End, post => CourseObjects.Checkpoint(post, number));
    }

    /// <summary>Ends the run here, with room to roll out.</summary>
    public Course Finish(float rollOut = 30)
    {
        Put("Goal", _deck.End, CourseObjects.Goal);
        return Flat(rollOut).Climb(45, 2.5f, footRadius: 4, crestRadius: 2);
    }

    /// <summary>Curves from the present slope into another.</summary>
    public Course Bend(float angle, float radius)
    {
        var slope = Steepness(angle);
        if (slope == _slope) return this;
        var run = radius * MathF.Abs(slope - _slope);
        Add(run, run * (slope + _slope) / 2, slope);
        return this;
    }

    /// <summary>Has an object of the level made at a place when the level is built.</summary>
    Course Put(string name, Vector3 place, Action<SceneObject> build)
    {
        _objects.Add((name, place, build));
        return this;
    }

    Course Slope(float angle, float rise, float radiusIn, float radiusOut)
    {
        Bend(0, GentleRadius);
        var slope = Steepness(angle);
        var bent = (radiusIn + radiusOut) * slope * slope / 2;
        // Short slopes have no straight part; their bends tighten until they fit.
        var fit = Math.Min(1, MathF.Abs(rise) / bent);
        Bend(angle, radiusIn * fit);
        Straight((MathF.Abs(rise) - bent * fit) / MathF.Abs(slope));
        return Bend(0, radiusOut * fit);
    }

    void Add(float run, float rise, float toSlope)
    {
        _deck.Continue(run, rise, _slope, toSlope);
        _slope = toSlope;
    }

    Deck NewDeck(Vector3 start)
    {
        var deck = new Deck(start, _support);
        _decks.Add(deck);
        return deck;
    }

    static float Steepness(float angle) =>
        MathF.Abs(angle) <= Steepest ? MathF.Tan(angle / Vectors.DegreesPerRadian) : throw new ArgumentException($"No track can stand at {angle}°.");
}
