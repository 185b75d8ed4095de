namespace Brackenride;

/// <summary>
/// Lays out a level in riding order: each word adds what the rider meets next. Angles are in degrees, all else in metres.
/// Here is only what all words are made of. The words for what a track can look like stand in Shapes, those for what stands on it or
/// threatens its riders in Hazards, a file each: with the word is what it builds.
/// </summary>
public sealed class Course
{
    /// <summary>Curves of at least this radius carry a bike at any speed that it can have there.</summary>
    public const float GentleRadius = 12;

    const float Steepest = 80;

    [ThreadStatic]
    static Course? _latest;

    readonly List<Deck> _decks = [];
    readonly List<(string Name, Vector3 Place, Action<SceneObject> Build)> _objects = [];
    readonly Dictionary<Type, object> _notes = [];
    Deck _deck;
    TrackMake _make;
    float _slope;

    public Course(TrackMake make, float standingRoom = 8)
    {
        _latest = this;
        _make = make;
        _deck = NewDeck(Vector3.Zero);
        this.Flat(standingRoom);
        Start = _deck.End;
    }

    /// <summary>The one that this thread has begun last: where it has got to is where a recipe has failed.</summary>
    internal static Course? Latest => _latest;

    public IReadOnlyList<Deck> Decks => _decks;

    /// <summary>How the level runs over the map. All places in a course are beside the track: to the right of it, up, and along it.</summary>
    public Route Route { get; } = new();

    /// <summary>Where the bike stands before the run.</summary>
    public Vector3 Start { get; }

    /// <summary>Where the track has got to.</summary>
    public Vector3 Here => _deck.End;

    /// <summary>How far the track reaches.</summary>
    public float End => _decks.Max(static deck => deck.End.Z);

    /// <summary>All that the level holds besides its decks, in riding order.</summary>
    public IReadOnlyList<(string Name, Vector3 Place, Action<SceneObject> Build)> Objects => _objects;

    /// <summary>From here on the track stands on something else, or is made in another way altogether. It goes on without a seam.</summary>
    public Course On(TrackMake make)
    {
        if (make == _make) return this;
        _make = make;
        return Cut();
    }

    /// <summary>From here on another piece of track is built. It goes on without a seam.</summary>
    public Course Cut()
    {
        _deck = NewDeck(_deck.End);
        return this;
    }

    /// <summary>From here on the level bends away from the camera, whatever the track does meanwhile: rise, fall, or leave gaps.</summary>
    public Course TurnLeft(float angle, float radius) => Turn(-angle, radius);

    /// <summary>The same towards the camera.</summary>
    public Course TurnRight(float angle, float radius) => Turn(angle, radius);

    /// <summary>Goes on at the present slope.</summary>
    public Course Straight(float length) => length > 0 ? Sweep(length, _slope * length, _slope) : this;

    /// <summary>Curves from the present slope into another.</summary>
    public Course Bend(float angle, float radius)
    {
        var slope = Steepness(angle);
        if (slope == _slope) return this;
        var run = radius * MathF.Abs(slope - _slope);
        return Sweep(run, run * (slope + _slope) / 2, slope);
    }

    /// <summary>Goes on in one even sweep to a place ahead and above, where the track is as steep as said: rise by run, not degrees.</summary>
    public Course Sweep(float run, float rise, float toSlope = 0)
    {
        _deck.Continue(run, rise, _slope, toSlope);
        _slope = toSlope;
        return this;
    }

    /// <summary>The track ends here and begins anew ahead, higher or lower. There it slopes down where a landing angle is given.</summary>
    public Course Leap(float length, float rise, float landingAngle = 0)
    {
        _deck = NewDeck(_deck.End + new Vector3(0, rise, length));
        _slope = -Steepness(landingAngle);
        return this;
    }

    /// <summary>A second way that begins ahead of this place and above or below it. When it is laid, the first one goes on from here.</summary>
    public Course SecondWay(float ahead, float rise, Action<Course> lay)
    {
        var (deck, slope, make) = (_deck, _slope, _make);
        Leap(ahead, rise);
        lay(this);
        (_deck, _slope, _make) = (deck, slope, make);
        return this;
    }

    /// <summary>Has an object of the level made at a place when the level is built.</summary>
    public Course Put(string name, Vector3 place, Action<SceneObject> build)
    {
        _objects.Add((name, place, build));
        return this;
    }

    /// <summary>What a word has to remember until it is said again: a number that goes up, or where something began that another word ends.</summary>
    public T Note<T>() where T : class, new()
    {
        if (!_notes.TryGetValue(typeof(T), out var note)) _notes[typeof(T)] = note = new T();
        return (T)note;
    }

    /// <summary>The track's height so far along the level. Over a gap it is that of the edge before it.</summary>
    public float HeightAt(float along)
    {
        var height = 0f;
        foreach (var deck in _decks)
        {
            if (deck.Covers(along)) return deck.HeightAt(along);
            if (deck.End.Z < along) height = deck.End.Y;
        }
        return height;
    }

    /// <summary>The two edges of the gap at a place along the level; where there is track, the same place twice.</summary>
    public (Vector3 Before, Vector3 After) EdgesAround(float along)
    {
        var (before, after) = (new Vector3(0, 0, float.NegativeInfinity), new Vector3(0, 0, float.PositiveInfinity));
        foreach (var deck in _decks)
        {
            if (deck.Length == 0) continue;
            if (deck.Covers(along)) return (new Vector3(0, deck.HeightAt(along), along), new Vector3(0, deck.HeightAt(along), along));
            if (deck.End.Z < along && deck.End.Z > before.Z) before = deck.End;
            if (deck.Start.Z > along && deck.Start.Z < after.Z) after = deck.Start;
        }
        return (before, after);
    }

    /// <summary>Rise by run.</summary>
    public static float Steepness(float angle) =>
        MathF.Abs(angle) <= Steepest ? MathF.Tan(angle / Vectors.DegreesPerRadian) : throw new ArgumentException($"No track can stand at {angle}°.");

    Course Turn(float angle, float radius)
    {
        Route.Turn(Here.Z, angle, radius);
        // Straight pieces of track are built in a simpler and more exact way.
        return Cut();
    }

    Deck NewDeck(Vector3 start)
    {
        var deck = new Deck(start, _make);
        _decks.Add(deck);
        return deck;
    }
}
