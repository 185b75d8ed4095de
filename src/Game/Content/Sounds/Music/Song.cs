namespace Brackenride;

/// <summary>A piece while it is being played: its tempo and swing, and the players, each mixed at a loudness of its own.</summary>
public sealed class Song(double beatsPerMinute, int bars, double swing)
{
    readonly List<(string Name, double Lufs, double Wet, Func<Tape> Play)> _players = [];

    /// <summary>In levels the music steps back where engine and signals speak.</summary>
    public bool MakesRoom { get; init; } = true;

    /// <summary>How much louder or softer the band plays, in decibels, from a bar on.</summary>
    public (int Bar, double Decibels)[] Dynamics { get; init; } = [(0, 0)];

    /// <summary>How much the finished mix gains above 2 kHz, in decibels: soft instruments alone sound like a radio behind a curtain.</summary>
    public double Air { get; init; }

    public double RoomDecay { get; init; } = 1.6;
    public double RoomSize { get; init; } = 1;
    public double RoomBright { get; init; } = 5000;

    public int Bars => bars;
    public double Length => bars * 240 / beatsPerMinute;

    /// <summary>When a sixteenth sounds: every second one comes a little late.</summary>
    public double Time(double step)
    {
        var odd = step % 2;
        var late = odd <= 1 ? odd * swing : (2 - odd) * swing;
        return (step + late) * 15 / beatsPerMinute;
    }

    public double Time(Note note) => Time(note.At + note.Length) - Time(note.At);

    public Tape NewTape() => new(Length, stereo: true, loops: true);

    /// <summary>Adds a player. The loudness is what the player has in the mix while playing; wet is the share sent to the room.</summary>
    public Song Add(string name, double lufs, double wet, Action<Tape> play, double pan = 0)
    {
        _players.Add((name, lufs, wet, () =>
        {
            var tape = NewTape();
            play(tape);
            return pan == 0 ? tape : NewTape().Lay(0, tape.Left, 1, pan);
        }));
        return this;
    }

    /// <summary>Everybody together, in their room.</summary>
    public Tape Mix()
    {
        var (mix, send) = (NewTape(), NewTape());

        // Two players at a time, and their scraps are cleared away at once: the tapes of a whole band would fill a gigabyte.
        foreach (var few in _players.Chunk(2))
        {
            foreach (var (tape, wet) in few.AsParallel().AsOrdered().Select(p => (Record(p.Name, p.Lufs, p.Play), p.Wet)).ToArray())
            {
                mix.Lay(0, tape);
                send.Lay(0, tape, wet);
            }
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        }

        foreach (var channel in send.Channels) channel.HighPass(220, loop: true);
        var room = new Reverb(RoomSize, RoomDecay, RoomBright, 0.02);
        for (var turn = 0; turn < 2; turn++)
            for (var i = turn == 0 ? Math.Max(0, mix.Length - Tape.Samples(RoomDecay * 1.2)) : 0; i < mix.Length; i++)
            {
                var echo = room.Run((send.Left[i] + send.Right[i]) * 0.5);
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

    static Tape Record(string player, double lufs, Func<Tape> play)
    {
        var tape = play();
        var loudness = Loudness.Of(tape);
        if (loudness < -100) throw new InvalidOperationException($"The {player} has nothing to play.");
        var gain = Math.Pow(10, (lufs - loudness) / 20);
        foreach (var channel in tape.Channels) channel.HighPass(28, loop: true).Gain(gain);
        return tape;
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
        var points = Dynamics.SelectMany((d, i) => new[] { (Time(d.Bar * 16) - step, Dynamics[Math.Max(0, i - 1)].Decibels), (Time(d.Bar * 16), d.Decibels) });
        var level = Waveform.Curve([.. points, (Length - step, Dynamics[^1].Decibels), (Length, Dynamics[0].Decibels)]);
        foreach (var channel in mix.Channels) channel.Shape(t => Math.Pow(10, level(t) / 20));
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
