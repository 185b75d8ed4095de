namespace Brackenride;

/// <summary>A piece while it is being played: its parts, its tempo and swing, and the players, each mixed at a loudness of its own.</summary>
public sealed class Song(double beatsPerMinute, double swing, params Part[] parts)
{
    readonly List<(string Name, double Lufs, double Wet, Action<Tape> Play, double Pan, bool IsStereo)> _players = [];
    readonly Passage[] _passages = Passage.Row(parts);

    /// <summary>In levels the music steps back where engine and signals speak.</summary>
    public bool MakesRoom { get; init; } = true;

    /// <summary>How much the finished mix gains above 2 kHz, in decibels: soft instruments alone sound like a radio behind a curtain.</summary>
    public double Air { get; init; }

    public double RoomDecay { get; init; } = 1.6;
    public double RoomSize { get; init; } = 1;
    public double RoomBright { get; init; } = 5000;

    public Harmony Harmony { get; } = new(string.Join(" | ", parts.Select(p => p.Chords)));

    public double Length => _passages[^1].End * 240 / beatsPerMinute;

    /// <summary>The bars of parts that are named: "theme chorus", or "theme..chorus" for all from one to the other.</summary>
    public IEnumerable<Passage> this[string names] => names.Split(' ').SelectMany(name =>
    {
        var ends = name.Split("..");
        return _passages[PlaceOf(ends[0])..(PlaceOf(ends[^1]) + 1)];
    });

    /// <summary>When a sixteenth sounds: every second one comes a little late.</summary>
    public double Time(double step)
    {
        var odd = step % 2;
        var late = odd <= 1 ? odd * swing : (2 - odd) * swing;
        return (step + late) * 15 / beatsPerMinute;
    }

    public double Time(Note note) => Time(note.At + note.Length) - Time(note.At);

    int PlaceOf(string name)
    {
        var place = Array.FindIndex(parts, p => p.Name == name);
        return place >= 0 ? place : throw new ArgumentException($"The song has no part '{name}'.", nameof(name));
    }

    /// <summary>
    /// Adds a player. The loudness is what the player has in the mix while playing;
    /// wet is the share sent to the room. Who stays in one place needs one microphone, and half the time.
    /// </summary>
    public Song Add(string name, double lufs, double wet, Action<Tape> play, double pan = 0, bool stereo = false)
    {
        _players.Add((name, lufs, wet, play, pan, stereo));
        return this;
    }

    /// <summary>Everybody together, in their room.</summary>
    public Tape Mix()
    {
        // The piece before has left its tapes.
        Leftovers.AwaitClearing();
        var (mix, send) = (new Tape(Length, stereo: true, loops: true), new float[Tape.Samples(Length)]);

        // One player at a time, and his scraps are cleared away at once: the tapes of a whole band would fill a gigabyte.
        var stereo = new Tape(Length, _players.Exists(static p => p.IsStereo), loops: true);
        var mono = new Tape(stereo.Left, loops: true);
        foreach (var player in _players)
        {
            var tape = player.IsStereo ? stereo : mono;
            Record(tape, player.Name, player.Lufs, player.Play);
            if (tape.IsStereo) mix.Lay(0, tape);
            else mix.Lay(0, tape.Left, 1, player.Pan);
            send.Plus(tape.Left, player.Wet / 2).Plus(tape.Right, player.Wet / 2);
            Leftovers.AwaitClearing();
        }

        send.HighPass(220, loop: true);
        var room = new Reverb(RoomSize, RoomDecay, RoomBright, 0.02);
        for (var turn = 0; turn < 2; turn++)
            for (var i = turn == 0 ? Math.Max(0, mix.Length - Tape.Samples(RoomDecay * 1.2)) : 0; i < mix.Length; i++)
            {
                var echo = room.Run(send[i]);
                if (turn == 0) continue;
                mix.Left[i] += (float)echo.Left;
                mix.Right[i] += (float)echo.Right;
            }

        Widen(mix);
        Glue(mix);
        Lean(mix);
        foreach (var channel in mix.Channels)
        {
            if (MakesRoom) channel.Bell(260, 0.8, -2.5, loop: true).Bell(2600, 0.8, -2, loop: true);
            channel.Through(AudioFilter.HighShelf(2000, Air), loop: true).Drive(0.9);
        }
        return mix;
    }

    /// <param name="tape">Is used again and again: new ones would pile up sooner than they are cleared away.</param>
    static void Record(Tape tape, string player, double lufs, Action<Tape> play)
    {
        foreach (var channel in tape.Channels) Array.Clear(channel);
        play(tape);
        var loudness = Loudness.Of(tape);
        if (loudness < -100) throw new InvalidOperationException($"The {player} has nothing to play.");
        var gain = Math.Pow(10, (lufs - loudness) / 20);
        foreach (var channel in tape.Channels) channel.HighPass(28, loop: true).Gain(gain);
    }

    /// <summary>What differs between the sides is raised, so that headphones hear a stage and not a point.</summary>
    static void Widen(Tape mix)
    {
        const float width = 1.5f;
        for (var i = 0; i < mix.Length; i++)
        {
            var middle = (mix.Left[i] + mix.Right[i]) / 2;
            var side = (mix.Left[i] - mix.Right[i]) / 2 * width;
            (mix.Left[i], mix.Right[i]) = (middle + side, middle - side);
        }
    }

    void Lean(Tape mix)
    {
        const double step = 0.03;
        var levels = Array.ConvertAll(parts, part => Math.Pow(10, part.Decibels / 20));
        var points = levels.SelectMany((level, i) => new[] { (Time(_passages[i].Start) - step, levels[Math.Max(0, i - 1)]),
            (Time(_passages[i].Start), level) });
        var curve = Waveform.Curve([.. points, (Length - step, levels[^1]), (Length, levels[0])]);
        foreach (var channel in mix.Channels) channel.Shape(curve);
    }

    /// <summary>Presses loud moments down gently and slowly, both sides alike.</summary>
    static void Glue(Tape mix)
    {
        const double threshold = 0.16, ratio = 2.2;
        var (rise, fall) = (1 - Math.Exp(-1 / (0.012 * Tape.Rate)), 1 - Math.Exp(-1 / (0.18 * Tape.Rate)));
        var level = 0.0;
        for (var turn = 0; turn < 2; turn++)
            for (var i = turn == 0 ? mix.Length * 9 / 10 : 0; i < mix.Length; i++)
            {
                var now = Math.Max(Math.Abs(mix.Left[i]), Math.Abs(mix.Right[i]));
                level += (now - level) * (now > level ? rise : fall);
                if (turn == 0 || level < threshold) continue;
                var gain = (float)Math.Pow(level / threshold, 1 / ratio - 1);
                mix.Left[i] *= gain;
                mix.Right[i] *= gain;
            }
    }
}
