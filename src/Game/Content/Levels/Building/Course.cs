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

    readonly List<Deck> _decks = [];
    readonly List<(string Name, Vector3 Place, Action<SceneObject> Build)> _objects = [];
    readonly Dictionary<Type, object> _notes = [];
    Deck _deck;
    TrackSupport _support;
    float _slope;

    public Course(TrackSupport support, float standingRoom = 8)
    {
        _support = support;
        _deck = NewDeck(Vector3.Zero);
        this.Flat(standingRoom);
        Start = _deck.End;
    }

    public IReadOnlyList<Deck> Decks => _decks;

    /// <summary>Where the bike stands before the run.</summary>
    public Vector3 Start { get; }

    /// <summary>Where the track has got to.</summary>
    public Vector3 Here => _deck.End;

    /// <summary>All that the level holds besides its decks, in riding order.</summary>
    public IReadOnlyList<(string Name, Vector3 Place, Action<SceneObject> Build)> Objects => _objects;

    /// <summary>From here on the track stands on something else. It goes on without a seam.</summary>
    public Course On(TrackSupport support)
    {
        if (support == _support) return this;
        _support = support;
        _deck = NewDeck(_deck.End);
        return this;
    }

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

    /// <summary>Rise by run.</summary>
    public static float Steepness(float angle) =>
        MathF.Abs(angle) <= Steepest ? MathF.Tan(angle / Vectors.DegreesPerRadian) : throw new ArgumentException($"No track can stand at {angle}°.");

    Deck NewDeck(Vector3 start)
    {
        var deck = new Deck(start, _support);
        _decks.Add(deck);
        return deck;
    }
}
