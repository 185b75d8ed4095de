/*
 * Mixes a falling thump, two bands of noise and 150 random bubbles into one splash; the fixed
 * seeds tie each draw to its place, so a draw added or moved changes the bubbles after it.
 */
namespace Brackenride;

/// <summary>Water: a sheet that is torn up, and the bubbles that it catches, which sing as they rise.</summary>
public static class WaterSounds
{
    public static Tape Splash()
    {
        var dice = new SoundDice(201);
        var tape = new Tape(2);
        tape.Lay(0, Waveform.Glide(0.2, Waveform.Curve((0, 130), (0.15, 60))).Fade(0.004, 0.2), 0.8);
        tape.Lay(0, Waveform.Noise(0.5, 202).LowPass(Waveform.Curve((0, 2500), (0.06, 7000), (0.5, 1800))).HighPass(250).Fade(0.012, 0.5), 0.75);
        tape.Lay(0.09, Waveform.Noise(1.5, 203).Band(3200, 0.5).Shape(Waveform.Curve((0, 0), (0.16, 1), (0.5, 0.45), (1.5, 0))), 0.5);

        for (var i = 0; i < 150; i++)
        {
            // The power crowds the bubbles towards the start: a draw of 0.5 lands at about 0.50 s,
            // not 0.79 s.
            var at = 0.04 + 1.5 * Math.Pow(dice.Between(0, 1), 1.7);
            // Even in octaves from 380 to 3420 Hz, with the middle at 1140 Hz.
            var hz = 380 * Math.Pow(9, dice.Between(0, 1));
            tape.Lay(at, Bubble(hz, dice.Between(0.03, 0.12)), 0.30 * dice.Between(0.1, 1) * Math.Sqrt(600 / hz) * (1 - at * 0.5));
        }
        return Reverb.Outdoors(tape, 0.12);
    }

    static float[] Bubble(double hz, double seconds)
    {
        var phase = 0.0;
        // The pitch climbs by 22 % in a tenth of a second.
        return Waveform.Make(seconds, t => Math.Sin(phase += Math.Tau * hz * (1 + 2.2 * t) / Tape.Rate)).Fade(0.0015, seconds);
    }
}
