namespace Brackenride;

/// <summary>
/// A four-stroke engine with one cylinder, step by step:
/// burnt gas bursts through the opening valve, runs down the exhaust and back, while the intake breathes and the valves tick.
/// </summary>
public sealed class SingleCylinder(EngineTrim trim, uint seed)
{
    const int Steps = 2, Rate = Tape.Rate * Steps;

    // Shares of the cycle, counted from the moment at which the exhaust valve opens.
    const double ExhaustCloses = 0.347, IntakeOpens = 0.305, IntakeCloses = 0.646, Fires = 0.826;

    readonly ExhaustPipe _header = new(trim.Header, 1, 9000, 0.97, Rate);
    readonly ExhaustPipe _silencer = new(0.42, trim.SilencerWidth, trim.PackingHz, 0.86, Rate);
    readonly ExhaustPipe _tail = new(0.14, 1.1, 12000, 0.98, Rate);
    readonly float[] _front = new float[64];

    AudioFilter _hiss = Band(1500, 0.4), _mouthWave = AudioFilter.LowPass(2400.0 / Steps, 0.5), _breath = Band(1100, 0.5);
    AudioFilter _airbox = Band(185, 1.8), _runner = Band(410, 3), _throat = Band(880, 2.5);
    AudioFilter _tick1 = Band(1450, 7), _tick2 = Band(2700, 8), _tick3 = Band(4600, 8), _clatter = Band(3200, 0.7);
    AudioFilter _floor = AudioFilter.HighPass(62, 0.6), _presence = AudioFilter.HighShelf(2400, -3);

    SoundDice _dice = new(seed);
    double _phase, _gas, _pop, _popTone, _tick, _strength = 1, _whine;
    int _frontAt;

    static AudioFilter Band(double hz, double q) => AudioFilter.Band(hz / Steps, q);

    /// <summary>Starts the same chances again, for the next turn of a loop, at a quiet moment between two bangs.</summary>
    /// <param name="ahead">The share of the cycle by which it fires before another cylinder.</param>
    public void Rewind(double ahead = 0) => (_dice, _phase) = (new SoundDice(seed), (0.5 + ahead) % 1);

    /// <summary>Unburnt petrol goes off in the exhaust.</summary>
    public void Backfire(double strength) => _pop = strength;

    /// <summary>One sample of sound, at a speed, a load from 0 to 1, with or without spark.</summary>
    public double Run(double rpm, double load, bool spark = true)
    {
        var sound = 0.0;
        for (var i = 0; i < Steps; i++) sound += Step(rpm, load, spark);
        return _presence.Run(_floor.Run(sound / Steps));
    }

    double Step(double rpm, double load, bool spark)
    {
        var before = _phase;
        _phase += rpm / 120 / Rate;
        if (_phase >= 1)
        {
            _phase -= 1;
            before -= 1;
            _strength = _dice.Around(trim.Roughness);
            _gas = spark ? (0.16 + 0.84 * load) * _strength : 0.05;
        }

        if (Passed(before, ExhaustCloses)) _tick += 0.5 * _dice.Around(0.3);
        if (Passed(before, IntakeCloses)) _tick += 0.7 * _dice.Around(0.3);
        if (Passed(before, Fires)) _tick += (spark ? 0.6 + load : 0.2) * _strength;

        var noise = _dice.Noise();
        return Exhaust(rpm, load, noise) + Intake(rpm, load, noise) + Mechanics(rpm, noise);
    }

    bool Passed(double before, double moment) => before < moment && _phase >= moment;

    double Exhaust(double rpm, double load, double noise)
    {
        // The valve opens over a share of the turn, so a fast engine lets go more suddenly.
        var lift = _phase < ExhaustCloses ? Math.Sin(Math.PI * _phase / ExhaustCloses) : 0;
        var burst = _gas * lift * 11000 / Rate;
        _gas -= burst;
        var push = _phase is > 0.076 and < 0.326 ? Math.Sin(Math.PI * (_phase - 0.076) / 0.25) * rpm / 5000 * (0.05 + 0.1 * load) : 0;
        var flow = burst * 20 + push;

        _pop *= 1 - 420.0 / Rate;
        _popTone += (_pop - _popTone) * 0.12;
        flow += _popTone * (1 + 0.9 * noise);
        flow += _hiss.Run(noise * flow) * 0.5;

        var (headerFar, headerNear) = _header.Read();
        var (silencerFar, silencerNear) = _silencer.Read();
        var (tailFar, tailNear) = _tail.Read();

        headerFar = Steepen(headerFar);
        var (intoSilencer, backUp) = Meet(_header, _silencer, headerFar, silencerNear);
        var (intoTail, backIn) = Meet(_silencer, _tail, silencerFar, tailNear);
        var mirrored = -0.88 * _mouthWave.Run(tailFar);

        _header.Write((0.93 - 0.45 * lift) * headerNear + flow, backUp);
        _silencer.Write(intoSilencer, backIn);
        _tail.Write(intoTail, mirrored);
        return (tailFar + mirrored) * 10;
    }

    /// <summary>Where two widths meet, part of each wave goes on and part turns back.</summary>
    static (double Onward, double Back) Meet(ExhaustPipe near, ExhaustPipe far, double onward, double back)
    {
        var k = (near.Area - far.Area) / (near.Area + far.Area);
        return ((1 + k) * onward - k * back, k * onward + (1 - k) * back);
    }

    /// <summary>High pressure travels faster than low: the crest is read a little earlier than the trough.</summary>
    double Steepen(double wave)
    {
        _front[_frontAt] = (float)wave;
        var lag = Math.Clamp(24 - trim.Rasp * 14 * wave, 1, 60);
        var whole = (int)lag;
        var part = lag - whole;
        var result = _front[(_frontAt - whole) & 63] * (1 - part) + _front[(_frontAt - whole - 1) & 63] * part;
        _frontAt = (_frontAt + 1) & 63;
        return result;
    }

    double Intake(double rpm, double load, double noise)
    {
        var suck = _phase is > IntakeOpens and < IntakeCloses ? Math.Sin(Math.PI * (_phase - IntakeOpens) / (IntakeCloses - IntakeOpens)) : 0;
        suck *= suck * (0.12 + 0.88 * load) * (0.5 + rpm / 10000);
        var honk = _airbox.Run(suck) * 1.6 + _runner.Run(suck) * 2.2 + _throat.Run(suck * (1 + 0.5 * noise)) * 2;
        return (honk + _breath.Run(noise * suck) * 1.1) * trim.Intake * 0.35;
    }

    double Mechanics(double rpm, double noise)
    {
        var tick = _tick;
        _tick *= 0.80;
        _whine += Math.Tau * rpm / 60 * 23 / Rate;
        if (_whine > Math.Tau) _whine -= Math.Tau;
        var gears = Math.Sin(_whine) * 0.0015 * Math.Min(1.5, rpm / 5000);
        var rattle = _clatter.Run(noise) * (0.015 + 0.03 * rpm / 10000);
        return (_tick1.Run(tick) + _tick2.Run(tick) * 1.1 + _tick3.Run(tick) * 0.9 + gears + rattle) * trim.Mechanics * 0.6;
    }
}
