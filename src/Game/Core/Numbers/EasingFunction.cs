/*
 * Maps a progress to a value between a start and an end along one of many curves, chosen by an
 * Ease member or called directly. GetEasingFunction looks the curve up in a table that runs
 * parallel to the enum, and Ease01 wraps that for the range 0 to 1, with a clamped progress and
 * Linear as the fallback. The methods keep no state. Linear and Spring clamp the progress
 * themselves; the other curves take it as it comes, so callers who go past 0 or 1 leave the
 * intended range.
 */
namespace Brackenride;

/// <summary>The ways in which a movement can start, run and end.</summary>
public static partial class EasingFunction
{
    const float HalfPi = MathF.PI / 2;
    /// <summary>
    /// Makes EaseInBack dip about a tenth of the way below its start, at a progress of about 0.42.
    /// </summary>
    const float Overshoot = 1.70158f;
    /// <summary>
    /// Larger, since in EaseInOutBack each half covers only half the way: a dip of about 0.2 of
    /// that half is again a tenth of the whole.
    /// </summary>
    const float OvershootBothWays = Overshoot * 1.525f;
    /// <summary>
    /// Progress that one full swing takes; the quarter of it, 0.075, is the shift in ElasticSwing.
    /// </summary>
    const float ElasticPeriod = 0.3f;

    /// <summary>
    /// The position is the number of the Ease member. A new kind has to go to the same place here,
    /// in the enum and in _derivatives.
    /// </summary>
    static readonly Function[] _functions =
    [
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        Linear, Spring,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    ];

    /// <summary>
    /// The numbers serve as indices into both tables, from 0 for EaseInQuad to 31 for
    /// EaseInOutElastic, so inserting a member shifts those after it.
    /// </summary>
    public enum Ease
    {
        EaseInQuad, EaseOutQuad, EaseInOutQuad,
        EaseInCubic, EaseOutCubic, EaseInOutCubic,
        EaseInQuart, EaseOutQuart, EaseInOutQuart,
        EaseInQuint, EaseOutQuint, EaseInOutQuint,
        EaseInSine, EaseOutSine, EaseInOutSine,
        EaseInExpo, EaseOutExpo, EaseInOutExpo,
        EaseInCirc, EaseOutCirc, EaseInOutCirc,
        Linear, Spring,
        EaseInBounce, EaseOutBounce, EaseInOutBounce,
        EaseInBack, EaseOutBack, EaseInOutBack,
        EaseInElastic, EaseOutElastic, EaseInOutElastic,
    }

    /// <summary>From a start value to an end value; the progress is 0 at the one and 1 at the other.</summary>
    public delegate float Function(float s, float e, float v);

    /// <summary>
    /// A number outside the table, negative ones included through the cast to uint, gives null,
    /// which Ease01 replaces with Linear.
    /// </summary>
    public static Function? GetEasingFunction(Ease easingFunction) =>
        (uint)easingFunction < (uint)_functions.Length ? _functions[(int)easingFunction] : null;

    /// <summary>The eased form of a progress from 0 to 1; a kind that doesn't exist changes nothing.</summary>
    public static float Ease01(Ease ease, float t01) => (GetEasingFunction(ease) ?? Linear)(0, 1, t01.Clamp01());

    /// <summary>
    /// The clamp holds the value at the ends: from 10 to 20, a progress of 1.5 gives 20, whereas
    /// EaseInQuad gives 32.5.
    /// </summary>
    public static float Linear(float start, float end, float value) => start + (end - start) * value.Clamp01();

    public static float Spring(float start, float end, float value)
    {
        // Keeps rest from going negative, for which the power of 2.2 below would be NaN.
        value = value.Clamp01();
        var rest = 1 - value;
        var swing = MathF.Sin(value * MathF.PI * (0.2f + 2.5f * value * value * value)) * MathF.Pow(rest, 2.2f);
        // The last factor falls from 2.2 to 1 and pushes the movement past its end on the way; at
        // 1 the swing is 0 and the result is the end.
        return start + (end - start) * ((swing + value) * (1 + 1.2f * rest));
    }

    public static float EaseInQuad(float start, float end, float value) => (end - start) * value * value + start;

    public static float EaseOutQuad(float start, float end, float value) => -(end - start) * value * (value - 2) + start;

    public static float EaseInOutQuad(float start, float end, float value)
    {
        var half = (end - start) / 2;
        // Doubled, the progress runs from 0 to 1 in the first half and from 1 to 2 in the second,
        // each covering half the way.
        value *= 2;
        if (value < 1) return half * value * value + start;
        value--;
        // At 0.75 the value is 0.5 by now, which gives 0.5 * 1.75 = 0.875 of the way.
        return -half * (value * (value - 2) - 1) + start;
    }

    public static float EaseInCubic(float start, float end, float value) => (end - start) * value * value * value + start;

    public static float EaseOutCubic(float start, float end, float value)
    {
        // Now from -1 to 0, so the cube climbs from -1 to 0 and adding 1 gives 0 to 1.
        value--;
        return (end - start) * (value * value * value + 1) + start;
    }

    public static float EaseInOutCubic(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1) return half * value * value * value + start;
        value -= 2;
        return half * (value * value * value + 2) + start;
    }

    public static float EaseInQuart(float start, float end, float value) => (end - start) * value * value * value * value + start;

    public static float EaseOutQuart(float start, float end, float value)
    {
        value--;
        // An even power loses the sign of the shifted value, so it is subtracted from 1 here,
        // where the odd powers are added: at 0.5 this gives 1 - 0.0625 = 0.9375.
        return -(end - start) * (value * value * value * value - 1) + start;
    }

    public static float EaseInOutQuart(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1) return half * value * value * value * value + start;
        // Now from -1 to 0, so at the middle the bracket below is -1 and both branches meet at
        // half the way.
        value -= 2;
        return -half * (value * value * value * value - 2) + start;
    }

    public static float EaseInQuint(float start, float end, float value) => (end - start) * value * value * value * value * value + start;

    public static float EaseOutQuint(float start, float end, float value)
    {
        value--;
        return (end - start) * (value * value * value * value * value + 1) + start;
    }

    public static float EaseInOutQuint(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1) return half * value * value * value * value * value + start;
        value -= 2;
        return half * (value * value * value * value * value + 2) + start;
    }

    public static float EaseInSine(float start, float end, float value)
    {
        var way = end - start;
        return -way * MathF.Cos(value * HalfPi) + way + start;
    }

    public static float EaseOutSine(float start, float end, float value) => (end - start) * MathF.Sin(value * HalfPi) + start;

    /// <summary>
    /// Half a wave of the cosine covers both halves, so no branch is needed.
    /// </summary>
    public static float EaseInOutSine(float start, float end, float value) => -(end - start) / 2 * (MathF.Cos(MathF.PI * value) - 1) + start;

    // The exponential kinds stop a thousandth short of their ends.

    public static float EaseInExpo(float start, float end, float value) => (end - start) * PowerOfTwo(10 * (value - 1)) + start;

    /// <summary>
    /// Exact at the start; at 1 it reaches 1023/1024 of the way. EaseInExpo has its gap at the
    /// start instead.
    /// </summary>
    public static float EaseOutExpo(float start, float end, float value) => (end - start) * (1 - PowerOfTwo(-10 * value)) + start;

    public static float EaseInOutExpo(float start, float end, float value)
    {
        var half = (end - start) / 2;
        // Runs from -1 to 1 with the middle at 0, where both branches give half the way; at either
        // end 1/2048 of the way is missing.
        value = value * 2 - 1;
        return (value < 0 ? half * PowerOfTwo(10 * value) : half * (2 - PowerOfTwo(-10 * value))) + start;
    }

    /// <summary>
    /// Needs a progress of at most 1, since the root of a negative number is NaN.
    /// </summary>
    public static float EaseInCirc(float start, float end, float value) => -(end - start) * (MathF.Sqrt(1 - value * value) - 1) + start;

    public static float EaseOutCirc(float start, float end, float value)
    {
        value--;
        return (end - start) * MathF.Sqrt(1 - value * value) + start;
    }

    public static float EaseInOutCirc(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1) return -half * (MathF.Sqrt(1 - value * value) - 1) + start;
        value -= 2;
        return half * (MathF.Sqrt(1 - value * value) + 1) + start;
    }

    public static float EaseInBounce(float start, float end, float value)
    {
        var way = end - start;
        // The outward bounce played backwards and upside down, measured from 0 so that start is
        // added only once.
        return way - EaseOutBounce(0, way, 1 - value) + start;
    }

    public static float EaseOutBounce(float start, float end, float value)
    {
        var (middle, height) = BounceAt(value);
        value -= middle;
        // As 7.5625 is 2.75 squared, the first parabola reaches the end at 1 / 2.75. At 0.5 the
        // second gives 0.0156 + 0.75 = 0.7656 of the way.
        return (end - start) * (7.5625f * value * value + height) + start;
    }

    public static float EaseInOutBounce(float start, float end, float value)
    {
        var way = end - start;
        return value < 0.5f
            ? EaseInBounce(0, way, value * 2) * 0.5f + start
            : EaseOutBounce(0, way, value * 2 - 1) * 0.5f + way * 0.5f + start;
    }

    /// <summary>
    /// Stays below the start until Overshoot / (Overshoot + 1), a progress of about 0.63, where the
    /// bracket changes its sign.
    /// </summary>
    public static float EaseInBack(float start, float end, float value) =>
        (end - start) * value * value * ((Overshoot + 1) * value - Overshoot) + start;

    public static float EaseOutBack(float start, float end, float value)
    {
        value--;
        // The shifted value is negative, hence the plus before Overshoot; the curve passes the end
        // by a tenth at about 0.58.
        return (end - start) * (value * value * ((Overshoot + 1) * value + Overshoot) + 1) + start;
    }

    public static float EaseInOutBack(float start, float end, float value)
    {
        var half = (end - start) / 2;
        value *= 2;
        if (value < 1) return half * (value * value * ((OvershootBothWays + 1) * value - OvershootBothWays)) + start;
        value -= 2;
        return half * (value * value * ((OvershootBothWays + 1) * value + OvershootBothWays) + 2) + start;
    }

    public static float EaseInElastic(float start, float end, float value)
    {
        // The formula alone would be 1/2048 of the way off at 0.
        if (value == 0) return start;
        if (value == 1) return end;
        value--;
        return start - (end - start) * PowerOfTwo(10 * value) * ElasticSwing(value);
    }

    public static float EaseOutElastic(float start, float end, float value)
    {
        if (value == 0) return start;
        // Here it is the end that the formula would miss by 1/2048 of the way.
        if (value == 1) return end;
        return (end - start) * PowerOfTwo(-10 * value) * ElasticSwing(value) + end;
    }

    public static float EaseInOutElastic(float start, float end, float value)
    {
        if (value == 0) return start;
        if (value == 1) return end;
        var half = (end - start) / 2;
        value = value * 2 - 1;
        return value < 0
            ? start - half * PowerOfTwo(10 * value) * ElasticSwing(value)
            : half * PowerOfTwo(-10 * value) * ElasticSwing(value) + end;
    }

    /// <summary>The middle of the bounce that a progress belongs to, and how near to the start it leads back.</summary>
    static (float Middle, float Height) BounceAt(float value) => value switch
    {
        < 1 / 2.75f => (0, 0),
        < 2 / 2.75f => (1.5f / 2.75f, 0.75f),
        _ when value < 2.5 / 2.75 => (2.25f / 2.75f, 0.9375f),
        _ => (2.625f / 2.75f, 0.984375f),
    };

    /// <summary>
    /// Shifted by a quarter of a swing so that it is -1 at 0, which is what makes the elastic
    /// curves meet their end, start or middle there.
    /// </summary>
    static float ElasticSwing(float value) => MathF.Sin((value - ElasticPeriod / 4) * MathF.Tau / ElasticPeriod);

    static float PowerOfTwo(float exponent) => MathF.Pow(2, exponent);
}
