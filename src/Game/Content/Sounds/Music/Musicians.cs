namespace Brackenride;

/// <summary>How people play what a score says: a little early or late, never twice with the same force.</summary>
public static class Musicians
{
    /// <summary>A drum or cymbal. In the pattern x is a full stroke, o a soft one, g a ghost.</summary>
    public static Tape Beat(this Tape tape, Song song, string parts, string pattern, Func<double, uint, float[]> hit, uint seed = 1)
    {
        var dice = new SoundDice(seed);
        var takes = new Dictionary<(char, int), float[]>();
        foreach (var (at, letter) in song[parts].SelectMany(bars => SheetMusic.Rhythm(pattern, bars)))
        {
            var take = (int)dice.Between(0, 4.99);
            if (!takes.TryGetValue((letter, take), out var sound))
                takes[(letter, take)] = sound = hit(letter switch { 'x' => 1, 'o' => 0.62, _ => 0.30 }, (uint)(seed * 10 + take));
            tape.Lay(song.Time(at) + dice.Between(-0.003, 0.003), sound, dice.Between(0.86, 1));
        }
        return tape;
    }

    /// <summary>An instrument that plays note by note. Short ones that come again and again are played three times and then taken from there.</summary>
    public static Tape Notes(this Tape tape, Song song, IEnumerable<Note> notes, Func<Note, double, uint, float[]> play, double pan = 0, uint seed = 1)
    {
        var dice = new SoundDice(seed);
        var takes = new Dictionary<(int Pitch, double Seconds, double Force, int Take), float[]>();
        foreach (var note in notes)
        {
            var (seconds, force) = (song.Time(note), dice.Around(0.08));
            var take = (note.Pitch, Math.Round(seconds, 3), note.Force, (int)dice.Between(0, 2.99));
            if (!takes.TryGetValue(take, out var sound))
            {
                sound = play(note with { Force = note.Force * force }, seconds, seed++);
                if (sound.Length < Tape.Rate) takes[take] = sound;
            }
            tape.Lay(song.Time(note.At) + dice.Between(-0.004, 0.004), sound, dice.Between(0.92, 1), pan);
        }
        return tape;
    }

    /// <summary>A written melody, once in each of the parts.</summary>
    public static Note[] Melody(this Song song, string parts, string text, int transpose = 0) =>
        [.. song[parts].SelectMany(bars => SheetMusic.Melody(text, bars.From, transpose))];

    /// <summary>What one player has to play in all the parts.</summary>
    public static Note[] Melody(this Song song, params (string Parts, string Text)[] lines) =>
        [.. lines.SelectMany(line => song.Melody(line.Parts, line.Text))];

    /// <summary>Chords broken into single notes: a digit picks a voice from the lowest, from 0; past the last they go on an octave higher.</summary>
    public static IEnumerable<Note> Arpeggio(this Song song, string parts, int[][] voices, string pattern, double length = 2) =>
        song[parts].SelectMany(bars => SheetMusic.Rhythm(pattern, bars)).Select(hit =>
        {
            var chord = voices[(int)hit.At / 8];
            var voice = hit.Hit - '0';
            return new Note(hit.At, length, chord[voice % chord.Length] + 12 * (voice / chord.Length), hit.At % 4 == 0 ? 0.85 : 0.65);
        });

    /// <summary>Whole chords in a rhythm: x is a firm touch, o a light one, a dash lifts the hands.</summary>
    public static IEnumerable<Note> Chords(this Song song, string parts, int[][] voices, string pattern) =>
        from bars in song[parts]
        from hit in Lasting(pattern, bars)
        from pitch in voices[(int)hit.At / 8]
        select new Note(hit.At, hit.Length, pitch, hit.Hit == 'x' ? 0.85 : 0.55);

    /// <summary>Long chords, each held until the next; voices that don't move are tied.</summary>
    public static IEnumerable<Note> Held(this Song song, string parts, int[][] voices)
    {
        foreach (var bars in song[parts])
            for (var voice = 0; voice < voices[0].Length; voice++)
                for (int half = bars.From * 2, end; half < bars.End * 2; half = end)
                {
                    end = half + 1;
                    while (end < bars.End * 2 && end - half < 8 && voices[end][voice] == voices[half][voice]) end++;
                    yield return new(half * 8, (end - half) * 8, voices[half][voice]);
                }
    }

    /// <summary>Makes room for the kick drum: the level dips on each hit and swells back.</summary>
    public static Tape Pump(this Tape tape, Song song, double depth)
    {
        var beat = song.Time(4);
        foreach (var channel in tape.Channels)
            channel.Shape(t =>
            {
                var since = t % beat;
                return 1 - depth * Math.Min(1, since / 0.012) * Math.Exp(-since / (beat * 0.28));
            });
        return tape;
    }

    /// <summary>Echoes in time with the music, left and right in turn.</summary>
    public static Tape Echo(this Tape tape, Song song, double steps, double gain, int times = 4)
    {
        var dry = new Tape(tape.Left.Copy().Plus(tape.Right).Gain(0.5).LowPass(3800, loop: true).HighPass(300, loop: true), loops: true);
        for (var i = 1; i <= times; i++) tape.Lay(song.Time(steps * i), dry.Left, Math.Pow(gain, i), i % 2 == 1 ? -0.7 : 0.7);
        return tape;
    }

    /// <summary>
    /// A bass line over the chords. R is the root, 5 the fifth, 8 the octave, 3 the third,
    /// n a step towards the next root; a dot lets the note ring, a dash stops it.
    /// </summary>
    public static IEnumerable<Note> BassLine(this Song song, string parts, string pattern, int low)
    {
        foreach (var (at, length, hit) in song[parts].SelectMany(bars => Lasting(pattern, bars)))
        {
            var chord = song.Harmony.At(at);
            var root = Place(chord.Bass, low);
            var fifth = root + (chord.Tones.Contains((chord.Bass + 7) % 12) ? 7 : 12);
            var pitch = hit switch
            {
                '5' => fifth > low + 14 ? fifth - 12 : fifth,
                '8' => root + 12,
                '3' => Place(chord.Tones[Math.Min(1, chord.Tones.Length - 1)], root),
                'n' => Towards(root, Place(song.Harmony.At(at + 16 - at % 16).Bass, low)),
                _ => root,
            };
            yield return new(at, length, pitch, at % 8 == 0 ? 0.95 : 0.78);
        }
    }

    /// <summary>The hits of a rhythm that sound until the next one; a dash is silence.</summary>
    static IEnumerable<(double At, double Length, char Hit)> Lasting(string pattern, Passage bars)
    {
        var hits = SheetMusic.Rhythm(pattern, bars).ToArray();
        for (var i = 0; i < hits.Length; i++)
            if (hits[i].Hit != '-') yield return (hits[i].At, (i + 1 < hits.Length ? hits[i + 1].At : bars.Stop) - hits[i].At, hits[i].Hit);
    }

    static int Place(int tone, int low) => low + ((tone - low) % 12 + 12) % 12;

    /// <summary>The white-key neighbour below or above the next root, whichever lies on the way.</summary>
    static int Towards(int from, int next)
    {
        int[] scale = [1, 2, 4, 6, 7, 9, 11];
        var step = next >= from ? -1 : 1;
        var pitch = next + step;
        while (!scale.Contains(pitch % 12)) pitch += step;
        return pitch;
    }
}
