namespace Brackenride;

/// <summary>An accordion: three free reeds for each note, tuned a hair apart so that they beat against each other.</summary>
public sealed class Accordion : IReed
{
    /// <summary>A reed lets the air through for a third of its swing.</summary>
    const double Open = 0.34;

    /// <summary>How far the outer reeds are out of tune, as a share of the pitch.</summary>
    const double Beat = 0.0045;

    SawWave _low = new(0.1), _lowEnd = new(0.1 + Open), _middle = new(0.5), _middleEnd = new(0.5 + Open), _high = new(0.3), _highEnd = new(0.3 + Open);
    AudioFilter _wood = AudioFilter.LowPass(3600), _box = AudioFilter.Bell(900, 0.8, 3);

    /// <summary>One button held down, for chords.</summary>
    public static float[] Play(Note note, double seconds, uint seed)
    {
        var reeds = new Accordion();
        var breath = Waveform.Curve((0, 0), (0.025, 1), (seconds - 0.03, 0.85), (seconds + 0.02, 0));
        return Waveform.Make(seconds + 0.05, t => reeds.Run(NotePitch.Hz(note.Pitch), breath(t) * note.Force)).HighPass(140);
    }

    public double Run(double hz, double level)
    {
        var air = _low.Run(hz * (1 - Beat)) - _lowEnd.Run(hz * (1 - Beat)) + _middle.Run(hz)
            - _middleEnd.Run(hz) + _high.Run(hz * (1 + Beat)) - _highEnd.Run(hz * (1 + Beat));
        return _box.Run(_wood.Run(air * 0.3)) * level;
    }
}
