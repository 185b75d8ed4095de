namespace Brackenride;

/// <summary>The sounds of one kind of engine: loops for idling and for three kinds of pull, and what happens between them.</summary>
public sealed class EngineSounds(EngineVoice voice)
{
    /// <summary>The speed at which the throttle loops were made; the game plays them at pitch = rpm / this.</summary>
    public const float PullRpm = 5000;

    /// <summary>The same for the idle loop.</summary>
    public const float IdleRpm = 1750;

    /// <summary>Faster than this the engine doesn't go, however free its wheel is.</summary>
    public const float LimiterRpm = 8600;

    /// <summary>The speed at which <see cref="Release"/> begins.</summary>
    public const float ReleaseStartRpm = 5600;

    /// <summary>The flare up to the limiter rises evenly from one speed to the other, so that it can be joined on the way.</summary>
    const float FlareFrom = 5200;
    const float FlareSeconds = 0.42f;

    public Tape Idle() => Loop(IdleRpm, 42, 0.05, new() { Header = 0.95, Roughness = 0.22, Mechanics = 0.32, Rasp = 0.3, Intake = 0.35 }, 0.02, 11);

    /// <summary>Round and muffled, a bike that pulls at ease.</summary>
    public Tape PullRound() => Loop(PullRpm, 103, 0.72, new() { Header = 1.0, SilencerWidth = 4.2, PackingHz = 2600, Rasp = 0.4 }, 0.008, 21);

    /// <summary>An open pipe that barks.</summary>
    public Tape PullBark() => Loop(PullRpm, 115, 1, new() { Header = 0.72, SilencerWidth = 2.2, PackingHz = 5200, Rasp = 0.9, Roughness = 0.11 }, 0.010, 22);

    /// <summary>The growl of the airbox in front of the exhaust.</summary>
    public Tape PullGrowl() =>
        Loop(PullRpm, 109, 0.9, new() { Header = 1.18, SilencerWidth = 3, PackingHz = 3400, Rasp = 0.6, Intake = 1.15, Roughness = 0.14 }, 0.012, 23);

    /// <summary>
    /// Full throttle in the air, where riders spend half of their time:
    /// now and then the spark is cut for a bang or two. More than that would soon be a machine gun.
    /// </summary>
    public Tape Limiter()
    {
        const int cycles = 206;
        var dice = new SoundDice(33);
        var hasSpark = new bool[cycles];
        Array.Fill(hasSpark, true);
        for (var cycle = 5; cycle < cycles - 1; cycle += (int)dice.Between(6, 13)) (hasSpark[cycle], hasSpark[cycle + 1]) = (false, dice.Chance(0.6));
        return Loop(LimiterRpm, cycles, 1, new() { Header = 0.85, SilencerWidth = 3, PackingHz = 4000, Rasp = 0.7, Roughness = 0.12, Intake = 0.4 },
            0.009, 31, cycle => hasSpark[cycle]);
    }

    /// <summary>The flare up to the limiter.</summary>
    public Tape IntoLimiter() => Take(FlareSeconds + 0.1, t => RpmOfFlare((float)t), Waveform.Curve((0, 0.7), (0.1, 1)),
        new() { Header = 0.78, SilencerWidth = 2.6, PackingHz = 4800, Rasp = 0.8 }, 32);

    /// <summary>Where in the flare an engine is that turns at this speed (seconds).</summary>
    public static float FlareAt(float rpm) => FlareSeconds * Math.Clamp((rpm - FlareFrom) / (LimiterRpm - FlareFrom), 0, 1);

    public static float RpmOfFlare(float seconds) => FlareFrom + (LimiterRpm - FlareFrom) * Math.Min(1, seconds / FlareSeconds);

    /// <summary>The throttle closes: speed falls, and unburnt petrol pops in the hot pipe.</summary>
    public Tape Release()
    {
        var dice = new SoundDice(41);
        var next = 0.10;
        return Take(1.9, Waveform.Curve((0, ReleaseStartRpm), (0.5, 4000), (1.2, 2300), (1.9, 1750)), Waveform.Curve((0, 0.6), (0.07, 0.04), (1.9, 0.05)),
            new() { Header = 0.85, Roughness = 0.25, Rasp = 0.8, PackingHz = 4200 }, 42, (engine, t) =>
            {
                if (t < next || t > 1.35) return;
                engine.Backfire(dice.Between(0.02, 0.07) * (1.25 - t * 0.75));
                next = t + (dice.Chance(0.45) ? dice.Between(0.022, 0.045) : dice.Between(0.08, 0.2));
            });
    }

    /// <summary>The starter turns the engine over twice; it catches, flares and settles. It is short, because riders restart often.</summary>
    public Tape Start()
    {
        const double cranking = 0.46;
        var rpm = Waveform.Curve((0, 200), (0.05, 560), (0.38, 600), (0.46, 1500), (0.64, 3100), (0.80, 2900), (1.3, 1800), (1.6, IdleRpm));
        var tape = Take(1.6, rpm, Waveform.Curve((0.38, 0.5), (0.60, 0.42), (0.85, 0.05)),
            new() { Header = 0.95, Roughness = 0.2, Mechanics = 0.55, Rasp = 0.4, Intake = 0.4 }, 51, spark: t => t > 0.38);

        // The starter motor labours each time the piston has to press the air together.
        var turn = 0.0;
        var strain = Waveform.Make(cranking, t => 0.5 - 0.5 * Math.Cos(turn += Math.Tau * rpm(t) / 120 / Tape.Rate));
        var motor = Waveform.Glide(cranking, t => (150 + 90 * Math.Min(1, t / 0.05)) * (1 - 0.15 * strain[Math.Min(strain.Length - 1, Tape.Samples(t))]))
            .Drive(4);
        var gears = Waveform.Noise(cranking, 52).Band(1300, 0.9).Plus(Waveform.Noise(cranking, 53).Band(3300, 1.2), 0.6);
        gears.Plus(motor, 0.25);
        for (var i = 0; i < gears.Length; i++) gears[i] *= 0.35f + 0.65f * strain[i];
        tape.Lay(0, gears.HighPass(180).Shape(Waveform.Curve((0, 0), (0.02, 1), (0.36, 1), (cranking, 0))), 0.05);

        // The idle loop takes over while it fades.
        tape.Left.Shape(Waveform.Curve((0.8, 1), (1.5, 0)));
        return tape;
    }

    Tape Loop(double rpm, int cycles, double load, EngineTrim trim, double drift, uint seed, Func<int, bool>? spark = null)
    {
        var engine = new Cylinders(voice, trim, seed);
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
        return LeaveRoomForTune(tape);
    }

    Tape Take(double seconds, Func<double, double> rpm, Func<double, double> load, EngineTrim trim,
        uint seed, Action<Cylinders, double>? at = null, Func<double, bool>? spark = null)
    {
        var engine = new Cylinders(voice, trim, seed);
        var tape = new Tape(seconds);

        // It runs for a tenth of a second before the tape does, so that the pipe is already full of waves.
        for (var i = -Tape.Rate / 10; i < tape.Length; i++)
        {
            var t = Math.Max(0, i / (double)Tape.Rate);
            if (i >= 0) at?.Invoke(engine, t);
            var sample = engine.Run(rpm(t), load(t), spark?.Invoke(t) ?? true);
            if (i >= 0) tape.Left[i] = (float)(sample * Math.Min(1, t / 0.008));
        }
        return LeaveRoomForTune(tape);
    }

    /// <summary>
    /// Music has its melodies between 320 and 1250 Hz, and its bass and drum below 130 Hz.
    /// An engine is heard as well by its growl between them and its rasp above.
    /// </summary>
    static Tape LeaveRoomForTune(Tape tape)
    {
        tape.Left.Bell(640, 0.5, -6, tape.Loops).Bell(75, 0.5, -7, tape.Loops);
        return tape;
    }
}
