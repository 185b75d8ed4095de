/*
 * Renders a melody sample by sample through one reed and adds it equally to each channel of the
 * tape. Pitch, level, vibrato phase and the reed's own state carry over from note to note. The
 * first turn runs silently over the last twentieth of the tape, so that the second begins with the
 * state the end of the loop leaves behind.
 */
namespace Brackenride;

/// <summary>Plays a melody in one breath line: notes glide into each other, long ones begin to sing.</summary>
public sealed record Solo
{
    public double Glide { get; init; } = 0.03;
    public double Attack { get; init; } = 0.03;
    public double Release { get; init; } = 0.09;
    public double Vibrato { get; init; } = 0.22;
    public double VibratoHz { get; init; } = 5.3;

    public Tape Play(Tape tape, Song song, IReed reed, IReadOnlyList<Note> notes)
    {
        // The caller may hand over notes in any order, but at least one: an empty melody fails at
        // melody[0].
        var melody = notes.OrderBy(n => n.At).ToArray();
        var channels = tape.Channels;
        double pitch = melody[0].Pitch, level = 0, sway = 0;
        var (rise, fall, slide) = (Step(Attack), Step(Release), Step(Glide));
        var (index, start, stop) = (-1, 0.0, -1.0);

        for (var turn = 0; turn < 2; turn++)
        {
            index = -1;
            for (var i = turn == 0 ? tape.Length * 19 / 20 : 0; i < tape.Length; i++)
            {
                var t = i / (double)Tape.Rate;
                while (index + 1 < melody.Length && t >= song.Time(melody[index + 1].At))
                {
                    var next = melody[++index];
                    if (t > stop + 0.12) pitch = next.Pitch - 0.4;
                    (start, stop) = (t, t + song.Time(next) - 0.025);
                }

                var playing = index >= 0 && t < stop;
                if (!playing && level < 1e-5) continue;
                var wanted = playing ? melody[index].Force * (1 - 0.25 * Math.Exp(-(t - start) / 0.12)) : 0;
                if (index >= 0) pitch += (melody[index].Pitch - pitch) * slide;
                level += (wanted - level) * (wanted > level ? rise : fall);
                sway += Math.Tau * VibratoHz / Tape.Rate;
                var sing = Vibrato * Math.Clamp((t - start - 0.22) / 0.35, 0, 1);
                var sample = reed.Run(NotePitch.Hz(pitch + sing * Math.Sin(sway)), level);
                if (turn == 0) continue;
                foreach (var channel in channels) channel[i] += (float)sample;
            }
        }
        return tape;
    }

    /// <summary>
    /// The share of the remaining way covered per sample: after the given seconds about 92% is
    /// done, since 1 - exp(-1 / 0.4) is 0.918.
    /// </summary>
    static double Step(double seconds) => 1 - Math.Exp(-1 / (seconds * 0.4 * Tape.Rate));
}
