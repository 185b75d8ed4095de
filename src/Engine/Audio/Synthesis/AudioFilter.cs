/*
 * Turns a frequency, width and level into five coefficients and applies them sample by sample. The
 * shapes pass through Angle and Scaled to Raw, which leaves the memory at zero. Run changes that
 * memory, and a copy of the struct carries on with its own, so each channel needs its own filter,
 * fed in order.
 */
namespace Brackenride.Engine;

/// <summary>A second-order filter; make one with the named shapes and run samples through it.</summary>
public struct AudioFilter
{
    double _b0, _b1, _b2, _a1, _a2, _z1, _z2;

    public double Run(double x)
    {
        var y = _b0 * x + _z1;
        // Needs the old _z2, so it has to come before the line that overwrites it.
        _z1 = _b1 * x - _a1 * y + _z2;
        _z2 = _b2 * x - _a2 * y;
        return y;
    }

    /// <summary>
    /// Expects coefficients already divided by a0; Run subtracts a1 and a2.
    /// </summary>
    public static AudioFilter Raw(double b0, double b1, double b2, double a1, double a2) =>
        new() { _b0 = b0, _b1 = b1, _b2 = b2, _a1 = a1, _a2 = a2 };

    public static AudioFilter LowPass(double hz, double q = 0.707)
    {
        var (cos, alpha) = Angle(hz, q);
        // At 0 Hz both sums come to 2 - 2 * cos, so the level there stays.
        return Scaled((1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static AudioFilter HighPass(double hz, double q = 0.707)
    {
        var (cos, alpha) = Angle(hz, q);
        return Scaled((1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha);
    }

    /// <summary>Lets a band through; its centre keeps its level.</summary>
    public static AudioFilter Band(double hz, double q)
    {
        var (cos, alpha) = Angle(hz, q);
        return Scaled(alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha);
    }

    public static AudioFilter Bell(double hz, double q, double decibels)
    {
        var (cos, alpha) = Angle(hz, q);
        // Half the decibels, as the centre gains a * a: 12 dB gives a ≈ 2 and a gain of about 4.
        var a = Math.Pow(10, decibels / 40);
        return Scaled(1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a);
    }

    /// <summary>Raises or lowers everything above a frequency.</summary>
    public static AudioFilter HighShelf(double hz, double decibels)
    {
        var (cos, alpha) = Angle(hz, 0.707);
        var a = Math.Pow(10, decibels / 40);
        var root = 2 * Math.Sqrt(a) * alpha;
        return Scaled(
            a * (a + 1 + (a - 1) * cos + root), -2 * a * (a - 1 + (a + 1) * cos), a * (a + 1 + (a - 1) * cos - root),
            a + 1 - (a - 1) * cos + root, 2 * (a - 1 - (a + 1) * cos), a + 1 - (a - 1) * cos - root);
    }

    static (double cos, double alpha) Angle(double hz, double q)
    {
        // Stays below half the rate, where the sine would reach zero and alpha with it.
        var w = Math.Tau * Math.Min(hz, Tape.Rate * 0.48) / Tape.Rate;
        return (Math.Cos(w), Math.Sin(w) / (2 * q));
    }

    static AudioFilter Scaled(double b0, double b1, double b2, double a0, double a1, double a2) =>
        Raw(b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0);
}
