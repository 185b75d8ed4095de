/*
 * Makes the backgrounds and crowd noise of a level. Wind, WindInRide, Birds and Chain return
 * looping tapes, so whatever shapes them must come round to its start at the seam, while Crowd is
 * a single cheer. Chirp, Person and Whistle make single voices that Birds and Crowd scatter over
 * time and between the ears. Seeds are fixed, so the order of draws is part of each sound.
 */
namespace Brackenride;

/// <summary>What a place sounds like: wind, birds, chains that hang, a crowd.</summary>
public static class PlaceSounds
{
    /// <summary>Air between trees and posts: a broad breath and two soft whistles that follow the gusts.</summary>
    public static Tape Wind()
    {
        const double seconds = 9;
        // Two and five whole swings per loop make the gust join at the seam. The weights keep it
        // between 0.10 and 1.00, so it never turns negative.
        double Gust(double t, double late) =>
            0.55 + 0.28 * Math.Sin(Math.Tau * (t / seconds * 2) + late) + 0.17 * Math.Sin(Math.Tau * (t / seconds * 5) + late * 3);

        var tape = new Tape(seconds, stereo: true, loops: true);
        foreach (var (channel, side) in tape.Channels.Select((c, i) => (c, i)))
        {
            var air = Waveform.Pink(seconds, (uint)(231 + side), loop: true);
            var filters = new[] { AudioFilter.Band(380, 0.6), AudioFilter.Band(640, 6), AudioFilter.Band(1050, 9) };
            var sway = side * 0.5;
            // The first turn only settles the filters; the second overwrites it, starting from the
            // state left at the loop's end. With one turn the start would be filtered from rest
            // and the seam could click.
            for (var turn = 0; turn < 2; turn++)
                for (var i = 0; i < air.Length; i++)
                {
                    var t = i / (double)Tape.Rate;
                    var gust = Gust(t, sway);
                    // Higher powers make the whistles come out only in strong gusts. At 0.55 the
                    // two factors are about 0.27 and 0.08, at full gust both are 0.9.
                    channel[i] = (float)(filters[0].Run(air[i]) * (0.35 + gust) + filters[1].Run(air[i]) * gust * gust * 0.9
                        + filters[2].Run(air[i]) * Math.Pow(gust, 4) * 0.9);
                }
        }
        return tape;
    }

    /// <summary>Air that tears at a helmet: a deep flutter below a broad rush, different for each ear.</summary>
    public static Tape WindInRide()
    {
        const double seconds = 6;
        var tape = new Tape(seconds, stereo: true, loops: true);
        for (var side = 0; side < 2; side++)
        {
            var channel = tape.Channels[side];
            // Each side uses three seeds in a row, 281 to 283 and 284 to 286, so the step of 3
            // keeps the ears from sharing noise.
            var seed = (uint)(281 + side * 3);
            var flutter = Waveform.Noise(seconds, seed).LowPass(9, loop: true).Peak();
            var rumble = Waveform.Pink(seconds, seed + 1, loop: true).Band(150, 0.5, loop: true).Peak();
            var rush = Waveform.Pink(seconds, seed + 2, loop: true).Band(700, 0.35, loop: true).Peak();
            // With flutter between -1 and 1 the rumble swings from 0.10 to 1.00, but the rush only
            // from 0.5 to 0.9, so the buffeting is mostly in the low part.
            for (var i = 0; i < tape.Length; i++) channel[i] = rumble[i] * (0.55f + 0.45f * flutter[i]) + rush[i] * (0.7f + 0.2f * flutter[i]);
        }
        return tape;
    }

    /// <summary>Three kinds of birds, near and far, that answer each other over half a quiet loop.</summary>
    public static Tape Birds()
    {
        const double seconds = 12;
        var dice = new SoundDice(241);
        var tape = new Tape(seconds, stereo: true, loops: true);

        // Each kind calls three times from its own side. The last call of all ends near 11 s,
        // which leaves about a second of quiet before the seam.
        foreach (var at in new[] { 0.4, 3.9, 8.3 })
            for (var i = 0; i < 5; i++) tape.Lay(at + i * 0.17, Chirp(dice, 0.085, 4300, 5600, 3900), 0.30 * (1 - i * 0.12), -0.5);
        foreach (var at in new[] { 2.3, 6.6, 10.4 })
            foreach (var (late, from, to) in new[] { (0.0, 2900, 3300), (0.21, 3350, 2750), (0.46, 2700, 2650) })
                tape.Lay(at + late, Chirp(dice, 0.17, from, to, to * 0.97), 0.26, 0.6);
        // The swell uses (i + 1) / 15 so that neither end is silent: the first of 14 notes has
        // about 0.02, the middle ones almost 0.10.
        foreach (var at in new[] { 1.6, 5.2, 9.5 })
            for (var i = 0; i < 14; i++) tape.Lay(at + i * 0.052, Chirp(dice, 0.036, 6300, 7100, 5800), 0.10 * Math.Sin(Math.PI * (i + 1) / 15), 0.1);
        return Reverb.Place(tape, 0.28, 1, 1.4, 5500);
    }

    static float[] Chirp(SoundDice dice, double seconds, double from, double top, double to)
    {
        var tune = dice.Around(0.03);
        var hz = Waveform.Curve((0, from * tune), (seconds * 0.4, top * tune), (seconds, to * tune));
        // The pitch glides, so phase is summed sample by sample; multiplying time by the current
        // pitch would bend it wrongly. This relies on Make calling the function once per sample,
        // in order.
        var phase = 0.0;
        return Waveform.Make(seconds, t =>
        {
            phase += Math.Tau * hz(t) * (1 + 0.012 * Math.Sin(Math.Tau * 95 * t)) / Tape.Rate;
            return (Math.Sin(phase) + 0.08 * Math.Sin(2 * phase)) * Math.Pow(Math.Sin(Math.PI * t / seconds), 1.4);
        });
    }

    /// <summary>A heavy chain that is pulled over an edge, link by link.</summary>
    public static Tape Chain()
    {
        const double seconds = 1.92;
        var link = ResonantBody.Of(760, 0.16, (1, 0.8), (1.62, 1), (2.41, 0.8), (3.3, 0.6), (4.72, 0.5), (6.6, 0.3), (9.1, 0.2));
        var dice = new SoundDice(251);
        var tape = new Tape(seconds, loops: true);
        for (var i = 0; i < 24; i++)
        {
            // Links come every 80 ms, and 12 ms of jitter either way keeps neighbours at least 56
            // ms apart and in order.
            var at = i * seconds / 24 + dice.Between(-0.012, 0.012);
            tape.Lay(at, link.Strike(0.00005, dice.Around(0.05), 1, dice), dice.Between(0.35, 1));
            tape.Lay(at + dice.Between(0.015, 0.04), link.Strike(0.00003, dice.Around(0.15) * 1.3, 1.6, dice), dice.Between(0.1, 0.45));
        }
        return tape;
    }

    /// <summary>Some fifty people behind a barrier: shouts, clapping, a few whistles.</summary>
    public static Tape Crowd()
    {
        var tape = new Tape(3.4, stereo: true);
        // Voices can be made in parallel because Person takes its chances from its number alone
        // and shares no dice. AsOrdered keeps the sequence, so each voice meets the same draws
        // below on every run.
        var people = Enumerable.Range(0, 54).AsParallel().AsOrdered().Select(Person).ToArray();
        var dice = new SoundDice(261);
        // Squaring bunches the shouts at the start: half of them can be expected within the first
        // 0.125 s.
        foreach (var shout in people) tape.Lay(0.5 * Math.Pow(dice.Between(0, 1), 2), shout, dice.Between(0.3, 1), dice.Between(-0.9, 0.9));

        for (var person = 0; person < 26; person++)
        {
            var (pace, hz, pan, force) = (dice.Between(0.16, 0.27), dice.Between(900, 1900), dice.Between(-0.9, 0.9), dice.Between(0.2, 0.7));
            // Claps keep full force until 1.7 s, then fade to about an eighth at 3.1 s. The time
            // of the clap also serves as its noise seed, so claps differ.
            for (var t = dice.Between(0.15, 0.6); t < 3.1; t += pace * dice.Around(0.06))
                tape.Lay(t, Waveform.Noise(0.022, (uint)(t * 9999)).Band(hz, 1.3).Fade(0.0005, 0.02), force * Math.Min(1, (3.3 - t) / 1.6), pan);
        }

        var far = Waveform.Pink(3.1, 262).Band(1500, 0.35).Shape(Waveform.Curve((0, 0), (0.5, 1), (1.6, 0.8), (3.1, 0))).Peak();
        // The same far noise goes to both sides, 20 ms apart, which makes it wide without a second
        // take.
        tape.Lay(0, far, 0.9, -0.4).Lay(0.02, far, 0.9, 0.5);
        tape.Lay(0.55, Whistle(1), 0.11, -0.6).Lay(1.35, Whistle(1.13), 0.08, 0.7);
        return Reverb.Place(tape, 0.3, 1, 1.3, 3800);
    }

    static float[] Person(int number)
    {
        var dice = new SoundDice((uint)(300 + number));
        var woman = number % 2 == 1;
        // A shout of at least 0.9 s keeps the curve points below in rising order, since 0.7 of it
        // is 0.63 s and so later than the fixed point at 0.25 s.
        var (start, top, long_) = (dice.Between(170, 230), dice.Between(260, 390), dice.Between(0.9, 2.5));
        var pitch = woman ? 1.55 : 1;
        var vowels = new[] { Vowel.A, Vowel.E, Vowel.O, Vowel.U, Vowel.Aw };
        var vowel = vowels[number % 5];
        return new HumanVoice
        {
            Throat = woman ? 1.17 : 1,
            Hz = Waveform.Curve((0, start * pitch), (0.25, top * pitch), (long_ * 0.7, top * pitch * dice.Between(0.85, 1.05)), (long_, start * pitch * 0.9)),
            Level = Waveform.Curve((0, 0), (0.12, 1), (long_ * 0.6, 0.8), (long_, 0)),
            Breath = _ => 0.22,
            Rough = 0.03,
            Mouth = [(0, number % 3 == 0 ? Vowel.W : vowel), (0.2, vowel), (long_, Vowel.Uh)],
        }.Speak(long_, (uint)(400 + number)).Peak();
    }

    static float[] Whistle(double pitch)
    {
        // The dip in pitch and level around 0.3 s splits the whistle into two parts. Pitch scales
        // the whole curve: 1.13 lifts the top from 3100 to about 3500 Hz.
        var hz = Waveform.Curve((0, 1500 * pitch), (0.16, 2700 * pitch), (0.3, 2250 * pitch), (0.62, 3100 * pitch));
        return Waveform.Glide(0.66, hz).Shape(Waveform.Curve((0, 0), (0.05, 1), (0.22, 0.7), (0.3, 0.8), (0.55, 1), (0.66, 0)));
    }
}
