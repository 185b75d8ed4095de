namespace Brackenride;

/// <summary>A six-string guitar that is strummed: real grips, a hand that crosses the strings, and a wooden body or an amplifier.</summary>
public static class Guitar
{
    static readonly int[] Open = [40, 45, 50, 55, 59, 64];
    static readonly PluckedString Steel = new() { Sustain = 4.5, Shine = 1.5, Place = 0.17, Softness = 0.06, Shimmer = 1.6 };
    static readonly PluckedString Muted = new() { Sustain = 0.28, Shine = 0.05, Place = 0.13, Softness = 0.14 };

    static readonly Dictionary<string, string> Grips = new()
    {
        ["Em7"] = "022033", ["Em"] = "022000", ["Cadd9"] = "x32033", ["G"] = "320033",
        ["D"] = "xx0232", ["Dsus4"] = "xx0233", ["G/B"] = "x20033", ["Am7"] = "x02013",
        ["D/F#"] = "2x0232", ["Cmaj7"] = "x32000", ["Bm7"] = "x24232", ["Gmaj7"] = "3x0432", ["A7sus4"] = "x02030",
        ["A"] = "x02220", ["F#m7"] = "2x2222", ["Dmaj9"] = "x54650", ["A7"] = "x02020", ["Em9"] = "022032",
    };

    /// <summary>D and U are strokes down and up, d and u light ones, x a stroke on damped strings.</summary>
    public static Tape Strum(this Tape tape, Song song, string parts, string pattern, uint seed)
    {
        var dice = new SoundDice(seed);
        var strokes = song[parts].SelectMany(bars => SheetMusic.Rhythm(pattern, bars)).ToArray();
        for (var s = 0; s < 6; s++)
        {
            var hits = new List<(double Time, int Fret, double Force, bool Muted)>();
            foreach (var (at, stroke) in strokes)
            {
                var grip = Grips[song.Harmony.At(at).Name];
                var up = char.ToUpper(stroke) == 'U';
                if (grip[s] == 'x' || up && s < 2 || char.IsLower(stroke) && stroke != 'x' && (up ? s < 3 : s > 4)) continue;
                var across = (up ? 5 - s : s) * (up ? 0.0045 : 0.0065);
                var force = (char.IsUpper(stroke) ? 0.85 : 0.5) * dice.Around(0.16) * (up ? 0.8 : 1);
                hits.Add((song.Time(at) + across + dice.Between(-0.002, 0.002), grip[s] - '0', force, stroke == 'x'));
            }

            // Nobody hears a tenth of the force or a fortieth of a second, so a pluck serves many strokes.
            var plucks = new Dictionary<(int Fret, bool Muted, double Force, double Seconds), float[]>();
            for (var i = 0; i < hits.Count; i++)
            {
                var (time, fret, force, muted) = hits[i];
                var until = Math.Min(i + 1 < hits.Count ? hits[i + 1].Time - time : 1.8, 3);
                var pluck = (fret, muted, Force: Math.Round(force, 1), Seconds: Math.Ceiling(until * 40) / 40);
                if (!plucks.TryGetValue(pluck, out var sound))
                    plucks[pluck] = sound = (muted ? Muted : Steel).Play(Open[s] + fret, pluck.Seconds, pluck.Force, seed * 97 + (uint)(s * 1000 + i));
                tape.Lay(time, sound, force / pluck.Force);
            }
        }
        return tape;
    }

    /// <summary>The air in the hole and the wooden top answer the strings.</summary>
    public static Tape Wood(this Tape tape)
    {
        var modes = new (double Hz, double Q, double Gain)[] { (102, 9, 1.1), (196, 12, 1.0),
            (262, 14, 0.45), (388, 12, 0.6), (565, 10, 0.45), (840, 8, 0.4), (1250, 6, 0.35) };
        foreach (var channel in tape.Channels)
        {
            var body = modes.Select(m => AudioFilter.Band(m.Hz, m.Q)).ToArray();
            var bridge = AudioFilter.HighShelf(1900, 9);
            for (var i = 0; i < channel.Length; i++)
            {
                var sound = bridge.Run(channel[i]) * 0.5;
                for (var m = 0; m < body.Length; m++) sound += body[m].Run(channel[i]) * modes[m].Gain;
                channel[i] = (float)sound;
            }
            channel.HighPass(95, loop: true);
        }

        tape.Peak();
        foreach (var channel in tape.Channels) channel.Drive(1.5);
        return tape;
    }

    /// <summary>A valve amplifier: tight lows in, soft clipping, and a loudspeaker that ends at 5 kHz.</summary>
    public static Tape Amplify(this Tape tape, double drive)
    {
        foreach (var channel in tape.Channels) channel.HighPass(130, loop: true).Bell(850, 0.7, 4, loop: true);
        tape.Peak(drive);
        foreach (var channel in tape.Channels)
        {
            var last = 0f;
            for (var i = 0; i < channel.Length; i++)
            {
                // Clipping the point halfway as well keeps most of the mirrored overtones away.
                var (now, half) = (channel[i], (channel[i] + last) * 0.5f);
                last = now;
                channel[i] = (float)(0.5 * (Clip(now) + Clip(half)));
            }
            channel.HighPass(90, loop: true).Bell(420, 0.9, -3, loop: true).Bell(2500, 1, 4, loop: true).LowPass(4900, loop: true).LowPass(5600, loop: true);
        }
        return tape;
    }

    static double Clip(double x) => Math.Tanh(x + 0.18) - 0.178;
}
