using System.Runtime.CompilerServices;

namespace Brackenride.Engine;

/// <summary>The irregular in painted textures and built scenery. The same place and seed always give the same value; a period makes it tile.</summary>
public static class Noise
{
    static readonly Vector2[] _directions = [.. Enumerable.Range(0, 256)
        .Select(static i => new Vector2(MathF.Cos(i * MathF.Tau / 256), MathF.Sin(i * MathF.Tau / 256)))];

    /// <summary>0 to 1, without any likeness between neighbours.</summary>
    public static float Hash(int x, int y = 0, int seed = 0) => (Bits(x, y, seed) & 0xFFFFFF) / 16777216f;

    /// <summary>Soft hills and dents, -1 to 1, one to each unit.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    public static float Gradient(float x, float y, int periodX = 0, int periodY = 0, int seed = 0)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float fx = x - left, fy = y - top;
        int x0 = Wrap(left, periodX), x1 = Wrap(left + 1, periodX), y0 = Wrap(top, periodY), y1 = Wrap(top + 1, periodY);
        float u = Fade(fx), v = Fade(fy);
        var upper = Lerp(Slope(x0, y0, seed, fx, fy), Slope(x1, y0, seed, fx - 1, fy), u);
        var lower = Lerp(Slope(x0, y1, seed, fx, fy - 1), Slope(x1, y1, seed, fx - 1, fy - 1), u);
        return 1.5f * Lerp(upper, lower, v);
    }

    /// <summary>Gradient noise with finer and finer noise on top, each half as strong.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    public static float Fractal(float x, float y, int octaves, int periodX = 0, int periodY = 0, int seed = 0)
    {
        float sum = 0, weight = 1, total = 0;
        for (var i = 0; i < octaves; i++)
        {
            sum += weight * Gradient(x, y, periodX, periodY, seed + i);
            total += weight;
            weight /= 2;
            x *= 2;
            y *= 2;
            periodX *= 2;
            periodY *= 2;
        }
        return sum / total;
    }

    /// <summary>
    /// Pebbles, cracks, scales: distances to the nearest and the second nearest of points strewn one to a unit, and the nearest one's own value.
    /// </summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)] // called millions of times while the first start waits
    public static (float Nearest, float Second, float Id) Cells(float x, float y, int periodX = 0, int periodY = 0, int seed = 0)
    {
        int left = (int)MathF.Floor(x), top = (int)MathF.Floor(y);
        float nearest = 81, second = 81, id = 0;
        for (var j = top - 1; j <= top + 1; j++)
            for (var i = left - 1; i <= left + 1; i++)
            {
                int cellX = Wrap(i, periodX), cellY = Wrap(j, periodY);
                float dx = i + Hash(cellX, cellY, seed) - x, dy = j + Hash(cellX, cellY, seed + 77) - y;
                var distance = dx * dx + dy * dy;
                if (distance < nearest)
                {
                    second = nearest;
                    nearest = distance;
                    id = Hash(cellX, cellY, seed + 5);
                }
                else if (distance < second) second = distance;
            }
        return (MathF.Sqrt(nearest), MathF.Sqrt(second), id);
    }

    /// <summary>0 up to the first edge, 1 from the second one on, softly in between. The edges may run backwards.</summary>
    public static float SmoothStep(float from, float to, float value)
    {
        var t = Math.Clamp((value - from) / (to - from), 0, 1);
        return t * t * (3 - 2 * t);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static uint Bits(int x, int y, int seed)
    {
        var hash = (uint)(x * 374761393 + y * 668265263 + seed * 974634777);
        hash = (hash ^ (hash >> 13)) * 1274126177u;
        hash ^= hash >> 16;
        hash *= 2246822519u;
        return hash ^ (hash >> 13);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static float Slope(int x, int y, int seed, float dx, float dy)
    {
        var direction = _directions[Bits(x, y, seed) >> 8 & 255];
        return direction.X * dx + direction.Y * dy;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static int Wrap(int value, int period)
    {
        if (period <= 0 || (uint)value < (uint)period) return value;
        var rest = value % period;
        return rest < 0 ? rest + period : rest;
    }

    static float Fade(float t) => t * t * t * (t * (t * 6 - 15) + 10);

    static float Lerp(float from, float to, float t) => from + (to - from) * t;
}
