namespace Brackenride;

/// <summary>The bike's engine: loops for idling and for three kinds of pull, and what happens between them.</summary>
public static class EngineSounds
{
    /// <summary>The speed at which the throttle loops were made; the game plays them at pitch = rpm / this.</summary>
    public const float PullRpm = 5000;

    /// <summary>The same for the idle loop.</summary>
    public const float IdleRpm = 1750;

    /// <summary>Faster than this the engine doesn't go, however free its wheel is.</summary>
    public const float LimiterRpm = 8600;

    /// <summary>The flare up to the limiter rises evenly from one speed to the other, so that it can be joined on the way.</summary>
    const float FlareFrom = 5200;
    const float FlareSeconds = 0.42f;

    /// <summary>The speed at which <see cref="Release"/> begins.</summary>
    public const float ReleaseStartRpm = 5600;

    public static Tape Idle() => Loop(IdleRpm, 42, 0.05, new() { Header = 0.95, Roughness = 0.22, Mechanics = 0.32, Rasp = 0.3, Intake = 0.35 }, 0.02, 11);

    /// <summary>Round and muffled, a bike that pulls at ease.</summary>
    public static Tape PullRound() => Loop(PullRpm, 103, 0.72, new() { Header = 1.0, SilencerWidth = 4.2, PackingHz = 2600, Rasp = 0.4 }, 0.008, 21);

    /// <summary>An open pipe that barks.</summary>
    public static Tape PullBark() => Loop(PullRpm, 115, 1, new() { Header = 0.72, SilencerWidth = 2.2, PackingHz = 5200, Rasp = 0.9, Roughness = 0.11 }, 0.010, 22);

    /// <summary>The growl of the airbox in front of the exhaust.</summary>
    public static Tape PullGrowl() => Loop(PullRpm, 109, 0.9, new() { Header = 1.18, SilencerWidth = 3, PackingHz = 3400, Rasp = 0.6, Intake = 1.15, Roughness = 0.14 }, 0.012, 23);

    /// <summary>Full throttle in the air: the spark is cut and comes back a dozen times a second.</summary>
    public static Tape Limiter()
    {
        const int bursts = 17, cycles = bursts * 6;

        // Four bangs, two gaps; every third burst ends a bang early, or it would purr like a machine gun.
        return Loop(LimiterRpm, cycles, 1, new() { Header = 0.78, SilencerWidth = 2.6, PackingHz = 4800, Rasp = 0.8, Roughness = 0.1, Intake = 0.25 }, 0.004, 31,
            cycle => (cycle + (cycle / 6 % 3 == 1 ? 1 : 0)) % 6 < 4);
    }

    /// <summary>The flare up to the limiter.</summary>
    public static Tape IntoLimiter() => Take(FlareSeconds + 0.1, t => FlareFrom + (LimiterRpm - FlareFrom) * Math.Min(1, t / FlareSeconds), Waveform.Curve((0, 0.7), (0.1, 1)),
        new() { Header = 0.78, SilencerWidth = 2.6, PackingHz = 4800, Rasp = 0.8 }, 32);

    /// <summary>Where in the flare an engine is that turns at this speed (seconds).</summary>
    public static float FlareAt(float rpm) => FlareSeconds * Math.Clamp((rpm - FlareFrom) / (LimiterRpm - FlareFrom), 0, 1);

    /// <summary>The throttle closes: speed falls, and unburnt petrol pops in the hot pipe.</summary>
    public static Tape Release()
    {
        var dice = new SoundDice(41);
        var next = 0.10;
        return Take(1.9, Waveform.Curve((0, ReleaseStartRpm), (0.5, 4000), (1.2, 2300), (1.9, 1750)), Waveform.Curve((0, 0.6), (0.07, 0.04), (1.9, 0.05)),
            new() { Header = 0.85, Roughness = 0.25, Rasp = 0.8, PackingHz = 4200 }, 42, (engine, t) =>
            {
                if (t < next || t > 1.35) return;
                engine.Backfire(dice.Between(0.04, 0.15) * (1.25 - t * 0.75));
                next = t + (dice.Chance(0.45) ? dice.Between(0.022, 0.045) : dice.Between(0.08, 0.2));
            });
    }

    /// <summary>The starter turns the engine over three times; it catches, flares and settles.</summary>
    public static Tape Start()
    {
        var rpm = Waveform.Curve((0, 120), (0.12, 330), (0.72, 380), (0.80, 1100), (1.05, 3300), (1.25, 3100), (1.9, 1800), (2.4, 1750));
        var tape = Take(2.4, rpm, Waveform.Curve((0.7, 0.5), (1.05, 0.42), (1.35, 0.05)),
            new() { Header = 0.95, Roughness = 0.2, Mechanics = 0.55, Rasp = 0.4, Intake = 0.4 }, 51, spark: t => t > 0.70);

        // The starter motor slows down each time the piston has to press the air together.
        var turn = 0.0;
        var strain = Waveform.Make(0.86, t => Math.Sin(turn += Math.Tau * rpm(t) / 120 / Tape.Rate));
        var motor = Waveform.Glide(0.86, t => Waveform.Curve((0, 90), (0.1, 315), (0.72, 335), (0.86, 420))(t) * (1 - 0.10 * strain[Math.Min(strain.Length - 1, Tape.Samples(t))]));
        for (var i = 0; i < motor.Length; i++) motor[i] = (float)((Math.Tanh(motor[i] * 2.2) + 0.5 * motor[i] * motor[i]) * (0.75 + 0.35 * strain[i]));
        var gears = Waveform.Noise(0.86, 52).Band(1500, 1.2).Plus(Waveform.Noise(0.86, 53).Band(3300, 2), 0.7);
        motor.HighPass(180).LowPass(2600).Plus(gears, 0.55).Shape(Waveform.Curve((0, 0), (0.03, 1), (0.74, 1), (0.85, 0)));
        return tape.Lay(0, motor, 0.05);
    }

    static Tape Loop(double rpm, int cycles, double load, EngineTrim trim, double drift, uint seed, Func<int, bool>? spark = null)
    {
        var engine = new SingleCylinder(trim, seed);
        var tape = new Tape(cycles * 120 / rpm, loops: true);
        for (var turn = 0; turn < 2; turn++)
        {
            engine.Rewind();
            for (var i = 0; i < tape.Length; i++)
            {
                // The speed wanders, but each turn of the loop holds a whole number of cycles.
                var x = Math.Tau * i / tape.Length;
                var wander = drift * (Math.Sin(x * 3 + 1) + 0.7 * Math.Sin(x * 7 + seed) + 0.5 * Math.Sin(x * 11));
                var exactRpm = cycles * 120.0 * Tape.Rate / tape.Length * (1 + wander);
                var cycle = (int)(i * (long)cycles / tape.Length);
                tape.Left[i] = (float)engine.Run(exactRpm, load * (1 + 4 * wander), spark?.Invoke(cycle) ?? true);
            }
        }
        return tape;
    }

    static Tape Take(double seconds, Func<double, double> rpm, Func<double, double> load, EngineTrim trim, uint seed, Action<SingleCylinder, double>? at = null, Func<double, bool>? spark = null)
    {
        var engine = new SingleCylinder(trim, seed);
        var tape = new Tape(seconds);

        // It runs for a tenth of a second before the tape does, so that the pipe is already full of waves.
        for (var i = -Tape.Rate / 10; i < tape.Length; i++)
        {
            var t = Math.Max(0, i / (double)Tape.Rate);
            if (i >= 0) at?.Invoke(engine, t);
            var sample = engine.Run(rpm(t), load(t), spark?.Invoke(t) ?? true);
            if (i >= 0) tape.Left[i] = (float)(sample * Math.Min(1, t / 0.008));
        }
        return tape;
    }
}
