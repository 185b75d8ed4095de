/*
 * Builds the winch's sounds by laying strikes on two fixed resonant bodies, filtered noise and a
 * motor made of summed sines onto tapes. The run-up ends at the same motor speed that the moving
 * loop holds, so one can follow the other at the same pitch.
 */
namespace Brackenride;

/// <summary>Platforms that an electric winch moves: a relay, the motor under load, the stop against the buffer.</summary>
public static class PlatformSounds
{
    const double MotorHz = 96;

    static readonly ResonantBody Frame = new(new(83, 0.28, 0.6), new(139, 0.24, 0.8), new(227, 0.20, 0.9),
        new(371, 0.17, 0.9), new(640, 0.13, 0.7), new(1130, 0.09, 0.5), new(2080, 0.06, 0.3));
    static readonly ResonantBody Relay = new(new(1650, 0.02, 1), new(2900, 0.015, 0.8), new(4700, 0.01, 0.5));

    /// <summary>
    /// The motor begins at 35 % of its speed, 33.6 Hz, and reaches the full 96 Hz after 0.65 / 1.6,
    /// about 0.41 s.
    /// </summary>
    public static Tape Start() => new Tape(0.8)
        .Lay(0, Relay.Strike(0.00004), 0.6).Lay(0.035, Frame.Strike(0.0003), 0.7)
        .Lay(0.03, Motor(0.75, t => MotorHz * Math.Min(1, 0.35 + t * 1.6)).Shape(Waveform.Curve((0, 0), (0.1, 1), (0.5, 0.9), (0.75, 0))), 0.35);

    /// <summary>Hum, gear teeth and a slow wobble of the drum, in whole turns so that the loop closes.</summary>
    public static Tape Move()
    {
        // In 2 s the motor makes 192 turns and the wobble 4; another length or speed must keep
        // both whole.
        const double seconds = 2;
        var grease = Waveform.Pink(seconds, 271, loop: true).Band(900, 0.6, loop: true).Peak();
        return new(Motor(seconds, _ => MotorHz).Shape(t => 1 + 0.12 * Math.Sin(Math.Tau * 2 * t)).Plus(grease, 0.35), loops: true);
    }

    public static Tape Stop() => new Tape(0.9)
        .Lay(0, Frame.Strike(0.0003, dice: new SoundDice(272)), 1).Lay(0.07, Frame.Strike(0.0006, 1.02), 0.35)
        .Lay(0.01, Waveform.Noise(0.5, 273).Band(3600, 0.7).Fade(0.02, 0.45), 0.12).Lay(0.16, Relay.Strike(0.00004, 0.9), 0.25);

    static float[] Motor(double seconds, Func<double, double> hzAt)
    {
        var turn = 0.0;
        return Waveform.Make(seconds, t =>
        {
            // Summing the angle sample by sample lets the speed change without a jump in the wave.
            turn += Math.Tau * hzAt(t) / Tape.Rate;
            return 0.35 * Math.Sin(turn) + 0.35 * Math.Sin(2 * turn + 1) + 0.3 * Math.Sin(3 * turn) + 0.2 * Math.Sin(5 * turn)
                + 0.16 * Math.Sin(7 * turn + 0.3 * Math.Sin(turn)) + 0.07 * Math.Sin(14 * turn + 0.6 * Math.Sin(turn));
        });
    }
}
