namespace Brackenride.Engine;

/// <summary>A smooth line through keys, flat before the first and after the last. Designers shape ramps, forces and moves with it.</summary>
public sealed class AnimationCurve(params Keyframe[] keys)
{
    public Keyframe[] Keys { get; } = [.. keys.OrderBy(static k => k.Time)];

    public int Length => Keys.Length;

    public Keyframe this[int index] => Keys[index];

    public static AnimationCurve Linear(float fromTime, float fromValue, float toTime, float toValue) =>
        Straight((fromTime, fromValue), (toTime, toValue));

    /// <summary>Level at both ends.</summary>
    public static AnimationCurve EaseInOut(float fromTime, float fromValue, float toTime, float toValue) =>
        new(new Keyframe(fromTime, fromValue), new Keyframe(toTime, toValue));

    public static AnimationCurve Constant(float value) => new(new Keyframe(0, value), new Keyframe(1, value));

    /// <summary>Straight lines from key to key.</summary>
    public static AnimationCurve Straight(params (float Time, float Value)[] points)
    {
        var keys = new Keyframe[points.Length];
        for (var i = 0; i < points.Length; i++)
            keys[i] = new Keyframe(points[i].Time, points[i].Value, i > 0 ? Slope(i - 1) : 0, i < points.Length - 1 ? Slope(i) : 0);
        return new AnimationCurve(keys);

        float Slope(int i)
        {
            var run = points[i + 1].Time - points[i].Time;
            return run == 0 ? 0 : (points[i + 1].Value - points[i].Value) / run;
        }
    }

    /// <summary>Through all points without a kink; level at both ends.</summary>
    public static AnimationCurve Smooth(params (float Time, float Value)[] points)
    {
        var keys = new Keyframe[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var slope = i == 0 || i == points.Length - 1
                ? 0
                : (points[i + 1].Value - points[i - 1].Value) / (points[i + 1].Time - points[i - 1].Time);
            keys[i] = new Keyframe(points[i].Time, points[i].Value, slope, slope);
        }
        return new AnimationCurve(keys);
    }

    /// <summary>The same line run through from its end to its start.</summary>
    public AnimationCurve Reversed()
    {
        var keys = Array.ConvertAll(Keys, key => new Keyframe(Keys[0].Time + Keys[^1].Time - key.Time, key.Value, -key.OutTangent, -key.InTangent));
        Array.Reverse(keys); // keys of one time keep their order the other way round
        return new AnimationCurve(keys);
    }

    /// <summary>An empty curve answers 0 for any time.</summary>
    public float Evaluate(float time)
    {
        var keys = Keys;
        if (keys.Length == 0) return 0;
        if (!(time > keys[0].Time)) return keys[0].Value;
        if (time >= keys[^1].Time) return keys[^1].Value;

        var next = 1;
        while (keys[next].Time <= time) next++;
        ref var a = ref keys[next - 1];
        ref var b = ref keys[next];
        if (float.IsInfinity(a.OutTangent) || float.IsInfinity(b.InTangent)) return a.Value;

        var run = b.Time - a.Time;
        var t = (time - a.Time) / run;
        var t2 = t * t;
        var t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * a.Value + (t3 - 2 * t2 + t) * run * a.OutTangent
            + (3 * t2 - 2 * t3) * b.Value + (t3 - t2) * run * b.InTangent;
    }
}
