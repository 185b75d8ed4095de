/*
 * Synthesises the horn and the wheels, then moves both past a listener. Passing reads the finished
 * wheel loop and a tape of horn blasts at the moment when the sound must have left each car, so
 * the change of pitch comes from the reading position alone and needs no pitch shifter. Changes to
 * Rolling or Blast are therefore heard in Passing too.
 */
namespace Brackenride;

/// <summary>The goods train: its horn, its rolling, and both together as it goes by.</summary>
public static class TrainSounds
{
    static readonly ResonantBody Rail = ResonantBody.Dense(7, 30, 240, 6500, 0.5, -0.35);
    static readonly ResonantBody Wagon = new(new(58, 0.2, 0.6), new(84, 0.2, 0.9),
        new(131, 0.17, 1), new(197, 0.13, 0.8), new(310, 0.1, 0.6), new(480, 0.07, 0.4));

    public static Tape Horn() => Reverb.Place(new Tape(2.9).Lay(0, Blast(0.75)).Lay(1.05, Blast(1.55)), 0.2, 1, 1.8, 2600);

    /// <summary>Four reeds that are blown at once; the air needs a moment until it presses fully.</summary>
    static float[] Blast(double seconds)
    {
        // The air is back at zero 0.18 s after the blast, so the 0.25 s of extra room keeps the
        // release from being cut.
        var sound = new float[Tape.Samples(seconds + 0.25)];
        var air = Waveform.Curve((0, 0), (0.09, 0.85), (0.25, 1), (seconds, 1), (seconds + 0.18, 0));
        foreach (var (note, gain) in new[] { ("D4", 1.0), ("F#4", 0.9), ("A4", 0.85), ("B4", 0.7) })
        {
            var phase = 0.0;
            for (var i = 0; i < sound.Length; i++)
            {
                var t = i / (double)Tape.Rate;
                var a = air(t);
                // Weak air sounds flat: 0.965 of the pitch at no pressure, the true pitch at full
                // pressure. The phase counts turns, and only its fraction is kept.
                phase += NotePitch.Hz(note) * (0.965 + 0.035 * a) / Tape.Rate;
                phase -= Math.Floor(phase);
                var r = 0.45 + 0.36 * a;
                var cos = Math.Cos(Math.Tau * phase);
                // A closed form for the sum of cos(k x) r^k, which needs r below 1; here r runs
                // from 0.45 to 0.81. More air thus means more overtones. The factor 1 - r holds
                // the peak at r, where the bare sum would reach r / (1 - r), over 4 at full air.
                sound[i] += (float)((r * cos - r * r) / (1 - 2 * r * cos + r * r) * (1 - r) * a * gain);
            }
        }
        return sound.Bell(900, 0.7, 5).LowPass(4200).Plus(Waveform.Noise(seconds, 211).Band(1500, 0.6).Shape(air), 0.05);
    }

    /// <summary>Two axles, two axles: wheels over rail joints, above a rumble and a thin singing of steel.</summary>
    public static Tape Rolling()
    {
        const double seconds = 2.88;
        const int joints = 4;
        var dice = new SoundDice(221);
        var blows = new Tape(seconds, loops: true);
        for (var joint = 0; joint < joints; joint++)
            foreach (var (late, force) in new[] { (0.0, 1.0), (0.125, 0.85), (0.36, 0.55), (0.485, 0.5) })
            {
                // Joints come every 0.72 s, and 2.88 s holds exactly four, so the beat carries on
                // over the seam. The jitter can put the first blow up to 0.004 s before zero.
                var at = joint * seconds / joints + late + dice.Between(-0.004, 0.004);
                blows.Lay(at, Rail.Strike(0.00012, dice.Around(0.02), 2.4, dice), 0.5 * force);
                blows.Lay(at, Wagon.Strike(0.001, dice.Around(0.03), 1, dice), 0.8 * force);
            }

        var rumble = Waveform.Pink(seconds, 222, loop: true).LowPass(210, loop: true).Peak();
        var sing = Rail.Answer(Waveform.Pink(seconds, 223, loop: true), loop: true).HighPass(700, loop: true).Peak();
        var roar = Waveform.Pink(seconds, 224, loop: true).Band(620, 0.5, loop: true).Peak();
        return new(blows.Left.Peak().Plus(rumble, 0.20).Plus(sing, 0.035).Plus(roar, 0.09), loops: true);
    }

    /// <summary>From afar, by, and away: level, treble and pitch follow the distance and the speed of sound.</summary>
    public static Tape Passing()
    {
        const double seconds = 9, nearest = 4.6, speed = 19, distance = 9, sound = 340;
        var wheels = Rolling().Left.Peak();
        var horn = new Tape(wheels.Length / (double)Tape.Rate * 4).Lay(1.2, Blast(0.7)).Lay(2.15, Blast(1.7)).Left.Peak();
        var tape = new Tape(seconds, stereo: true);
        for (var i = 0; i < tape.Length; i++)
        {
            var t = i / (double)Tape.Rate;
            double left = 0, right = 0;

            // The engine leads; three wagons follow it.
            for (var car = 0; car < 4; car++)
            {
                // Metres along the track, negative while the car approaches. The engine is level
                // with the listener at about 3.5 s, the last wagon at about 6.2 s.
                var along = (t - nearest) * speed - car * 17 + 20;
                var away = Math.Sqrt(along * along + distance * distance);
                // Subtracting the travel time of the sound raises the pitch on approach and lowers
                // it afterwards. The added second keeps the position positive, since the remainder
                // of a negative number is negative in C#; the last wagon's delay starts at about
                // 0.35 s. The offset for each car keeps the wheels from sounding in unison.
                var heard = (t - away / sound + 1) * Tape.Rate + car * 9001;
                var loud = distance / away;
                var sample = Read(wheels, heard % wheels.Length) * loud * 0.5;
                // The root lets the horn carry further than the wheels: at 36 m it keeps half its
                // level, they a quarter.
                if (car == 0) sample += Read(horn, (t - away / sound) * Tape.Rate) * Math.Sqrt(loud) * 0.55;
                var pan = Math.Clamp(along / (Math.Abs(along) + 14), -0.85, 0.85);
                // The squares of both gains add up to 1, so the power stays the same wherever the
                // car is.
                left += sample * Math.Sqrt(0.5 - pan / 2);
                right += sample * Math.Sqrt(0.5 + pan / 2);
            }
            (tape.Left[i], tape.Right[i]) = ((float)left, (float)right);
        }

        var fade = Waveform.Curve((0, 0), (0.8, 1), (seconds - 1.5, 1), (seconds, 0));
        foreach (var channel in tape.Channels) channel.Shape(fade);
        return Reverb.Place(tape, 0.12, 1, 1.5, 2500);
    }

    /// <summary>
    /// Reads between two samples: at 10.25 it takes three quarters of sample 10 and a quarter of
    /// sample 11. Outside the sound it gives silence, as the horn needs before its first sample has
    /// arrived.
    /// </summary>
    static double Read(float[] sound, double at)
    {
        if (at < 0 || at >= sound.Length - 1) return 0;
        var whole = (int)at;
        return sound[whole] + (sound[whole + 1] - sound[whole]) * (at - whole);
    }
}
