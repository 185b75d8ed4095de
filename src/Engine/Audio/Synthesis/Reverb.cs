namespace Brackenride.Engine;

/// <summary>A room's echo: walls that scatter the sound, then eight crossing delays that feed each other and lose their treble first.</summary>
public sealed class Reverb
{
    static readonly double[] Lengths = [0.0297, 0.0371, 0.0411, 0.0437, 0.0533, 0.0599, 0.0677, 0.0731];

    static readonly double[] Scatter = [0.0031, 0.0053, 0.0083, 0.0127];

    readonly float[][] _lines, _walls;
    readonly int[] _wallAt = new int[4];
    readonly int[] _at = new int[8];
    readonly double[] _feedback = new double[8], _dull = new double[8];
    readonly double _damping;
    readonly float[] _before;
    int _beforeAt;

    /// <param name="size">1 is a hall, 0.4 a chamber.</param>
    /// <param name="decay">Seconds until the echo has died away by 60 dB.</param>
    /// <param name="brightHz">Above this the echo dies sooner.</param>
    public Reverb(double size, double decay, double brightHz, double before = 0.012)
    {
        _lines = [.. Lengths.Select(l => new float[Tape.Samples(l * size)])];
        _walls = [.. Scatter.Select(l => new float[Tape.Samples(l * size)])];
        for (var i = 0; i < 8; i++) _feedback[i] = Math.Pow(0.001, Lengths[i] * size / decay);
        _damping = Math.Exp(-Math.Tau * brightHz / Tape.Rate);
        _before = new float[Math.Max(1, Tape.Samples(before))];
    }

    /// <summary>Returns the echo alone, in stereo.</summary>
    public (double Left, double Right) Run(double input)
    {
        var delayed = _before[_beforeAt];
        _before[_beforeAt] = (float)input;
        if (++_beforeAt == _before.Length) _beforeAt = 0;

        for (var i = 0; i < _walls.Length; i++)
        {
            var wall = _walls[i];
            var passed = wall[_wallAt[i]] - 0.62f * delayed;
            wall[_wallAt[i]] = delayed + 0.62f * passed;
            delayed = passed;
            if (++_wallAt[i] == wall.Length) _wallAt[i] = 0;
        }

        Span<double> read = stackalloc double[8];
        var sum = 0.0;
        for (var i = 0; i < 8; i++)
        {
            _dull[i] = _lines[i][_at[i]] * (1 - _damping) + _dull[i] * _damping;
            read[i] = _dull[i] * _feedback[i];
            sum += read[i];
        }

        sum *= 0.25;
        for (var i = 0; i < 8; i++)
        {
            _lines[i][_at[i]] = (float)(read[i] - sum + ((i & 1) == 0 ? delayed : -delayed) * 0.5);
            if (++_at[i] == _lines[i].Length) _at[i] = 0;
        }

        return (read[0] + read[2] - read[4] + read[6], read[1] - read[3] + read[5] + read[7]);
    }

    /// <summary>Open ground: trees and track throw back a short dull echo. The recording stays mono, for sounds that have a place in the world.</summary>
    public static Tape Outdoors(Tape dry, double wet = 0.2)
    {
        var room = new Reverb(0.75, 0.5, 1700, 0.018);
        var result = new Tape(dry.Seconds + 0.3).Lay(0, dry);
        for (var i = 0; i < result.Length; i++)
        {
            var (left, right) = room.Run(i < dry.Length ? dry.Left[i] : 0);
            result.Left[i] += (float)((left + right) * wet);
        }
        return result;
    }

    /// <summary>
    /// Puts a recording into the room. A loop goes round twice, so that the echo of its end lies on its start;
    /// a one-shot lets go of what still rings at its end.
    /// </summary>
    public static Tape Place(Tape dry, double wet, double size, double decay, double brightHz = 5000)
    {
        var room = new Reverb(size, decay, brightHz);
        if (!dry.Loops) foreach (var channel in dry.Channels) channel.Shape(Waveform.Curve((dry.Seconds * 0.6, 1), (dry.Seconds, 0)));
        var result = new Tape(dry.Seconds + (dry.Loops ? 0 : decay * 0.8), stereo: true, dry.Loops);
        for (var turn = dry.Loops ? 0 : 1; turn < 2; turn++)
            for (var i = 0; i < result.Length; i++)
            {
                var (l, r) = i < dry.Length ? (dry.Left[i], dry.Right[i]) : (0f, 0f);
                var echo = room.Run((l + r) * 0.5);
                result.Left[i] = (float)(l + echo.Left * wet);
                result.Right[i] = (float)(r + echo.Right * wet);
            }
        return result;
    }
}
