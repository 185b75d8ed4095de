/*
 * Computes the slope of each easing curve, as change of value per unit of progress.
 * GetEasingFunctionDerivative picks the method by the number of its Ease member. The formulas use
 * start and end only for their difference, and share constants and helpers such as BounceAt and
 * ElasticSwing with the curves, so a change to a curve's formula has to be carried over here.
 */
namespace Brackenride;

// How fast each movement runs at a point of its way. Most kinds that end softly are their counterparts backwards,
// and those with both ends are one after the other, each in half the time.
public static partial class EasingFunction
{
    /// <summary>
    /// 2 to the power of 10x grows at 10 times this times itself, which gives the exponential and
    /// elastic slopes their factor of about 6.93.
    /// </summary>
    const float NaturalLogOf2 = 0.6931472f;

    /// <summary>
    /// Indexed by the number of the Ease member, so the order has to be that of the enum; a swapped
    /// pair would still compile and give wrong speeds.
    /// </summary>
    static readonly Function[] _derivatives =
    [
        EaseInQuadD, EaseOutQuadD, EaseInOutQuadD,
        EaseInCubicD, EaseOutCubicD, EaseInOutCubicD,
        EaseInQuartD, EaseOutQuartD, EaseInOutQuartD,
        EaseInQuintD, EaseOutQuintD, EaseInOutQuintD,
        EaseInSineD, EaseOutSineD, EaseInOutSineD,
        EaseInExpoD, EaseOutExpoD, EaseInOutExpoD,
        EaseInCircD, EaseOutCircD, EaseInOutCircD,
        LinearD, SpringD,
        EaseInBounceD, EaseOutBounceD, EaseInOutBounceD,
        EaseInBackD, EaseOutBackD, EaseInOutBackD,
        EaseInElasticD, EaseOutElasticD, EaseInOutElasticD,
    ];

    /// <summary>
    /// The cast to uint turns a negative number into a huge one, so one comparison rejects both
    /// sides; the answer is null then.
    /// </summary>
    public static Function? GetEasingFunctionDerivative(Ease easingFunction) =>
        (uint)easingFunction < (uint)_derivatives.Length ? _derivatives[(int)easingFunction] : null;

    public static float LinearD(float start, float end, float value) => end - start;

    public static float SpringD(float start, float end, float value)
    {
        value = value.Clamp01();
        var rest = 1 - value;
        var cube = value * value * value;
        var angle = MathF.PI * value * (0.2f + 2.5f * cube);
        var angleD = MathF.PI * (0.2f + 10 * cube);
        var way = MathF.Sin(angle) * MathF.Pow(rest, 2.2f) + value;
        var wayD = MathF.Cos(angle) * angleD * MathF.Pow(rest, 2.2f) - 2.2f * MathF.Sin(angle) * MathF.Pow(rest, 1.2f) + 1;
        // Product rule: the factor 1 + 1.2 * rest shrinks by 1.2 per unit of progress. At 1 this
        // leaves 1 - 1.2 = -0.2 of the way, as the spring settles back from beyond its end.
        return (end - start) * (wayD * (1 + 1.2f * rest) - 1.2f * way);
    }

    public static float EaseInQuadD(float start, float end, float value) => 2 * (end - start) * value;

    /// <summary>
    /// The slope of 1 - f(1 - value) is that of f at 1 - value, as the two minus signs cancel: at
    /// 0.25 it is 2 * 0.75 = 1.5 times the way.
    /// </summary>
    public static float EaseOutQuadD(float start, float end, float value) => EaseInQuadD(start, end, 1 - value);

    public static float EaseInOutQuadD(float start, float end, float value) => EaseInQuadD(start, end, ThereAndBack(value));

    public static float EaseInCubicD(float start, float end, float value) => 3 * (end - start) * value * value;

    public static float EaseOutCubicD(float start, float end, float value) => EaseInCubicD(start, end, 1 - value);

    public static float EaseInOutCubicD(float start, float end, float value) => EaseInCubicD(start, end, ThereAndBack(value));

    public static float EaseInQuartD(float start, float end, float value) => 4 * (end - start) * value * value * value;

    public static float EaseOutQuartD(float start, float end, float value) => EaseInQuartD(start, end, 1 - value);

    public static float EaseInOutQuartD(float start, float end, float value) => EaseInQuartD(start, end, ThereAndBack(value));

    public static float EaseInQuintD(float start, float end, float value) => 5 * (end - start) * value * value * value * value;

    public static float EaseOutQuintD(float start, float end, float value) => EaseInQuintD(start, end, 1 - value);

    public static float EaseInOutQuintD(float start, float end, float value) => EaseInQuintD(start, end, ThereAndBack(value));

    public static float EaseInSineD(float start, float end, float value) => (end - start) * HalfPi * MathF.Sin(value * HalfPi);

    public static float EaseOutSineD(float start, float end, float value) => EaseInSineD(start, end, 1 - value);

    public static float EaseInOutSineD(float start, float end, float value) => EaseInSineD(start, end, ThereAndBack(value));

    public static float EaseInExpoD(float start, float end, float value) => (end - start) * 10 * NaturalLogOf2 * PowerOfTwo(10 * (value - 1));

    public static float EaseOutExpoD(float start, float end, float value) => EaseInExpoD(start, end, 1 - value);

    public static float EaseInOutExpoD(float start, float end, float value) => EaseInExpoD(start, end, ThereAndBack(value));

    /// <summary>
    /// Infinite at 1, where the quarter circle stands upright, if start and end differ;
    /// EaseOutCircD meets this at 0 and EaseInOutCircD at 0.5.
    /// </summary>
    public static float EaseInCircD(float start, float end, float value) => (end - start) * value / MathF.Sqrt(1 - value * value);

    public static float EaseOutCircD(float start, float end, float value) => EaseInCircD(start, end, 1 - value);

    public static float EaseInOutCircD(float start, float end, float value) => EaseInCircD(start, end, ThereAndBack(value));

    public static float EaseInBounceD(float start, float end, float value) => EaseOutBounceD(start, end, 1 - value);

    /// <summary>
    /// The height of a bounce is constant and drops out. Where two bounces meet the sign jumps: at
    /// 1 / 2.75 from 5.5 to -2.75 times the way.
    /// </summary>
    public static float EaseOutBounceD(float start, float end, float value) => 2 * 7.5625f * (end - start) * (value - BounceAt(value).Middle);

    public static float EaseInOutBounceD(float start, float end, float value) => EaseInBounceD(start, end, ThereAndBack(value));

    public static float EaseInBackD(float start, float end, float value) => BackD(start, end, value, Overshoot);

    public static float EaseOutBackD(float start, float end, float value) => EaseInBackD(start, end, 1 - value);

    public static float EaseInOutBackD(float start, float end, float value) => BackD(start, end, ThereAndBack(value), OvershootBothWays);

    public static float EaseInElasticD(float start, float end, float value)
    {
        value--;
        var swingD = MathF.Tau / ElasticPeriod * MathF.Cos((value - ElasticPeriod / 4) * MathF.Tau / ElasticPeriod);
        // Taking start - end carries over the minus sign of EaseInElastic. At progress 1 the swing
        // is -1 and swingD about 0, which leaves 6.93 times the way.
        return (start - end) * PowerOfTwo(10 * value) * (10 * NaturalLogOf2 * ElasticSwing(value) + swingD);
    }

    public static float EaseOutElasticD(float start, float end, float value) => EaseInElasticD(start, end, 1 - value);

    public static float EaseInOutElasticD(float start, float end, float value) => EaseInElasticD(start, end, ThereAndBack(value));

    /// <summary>
    /// Negative up to 2 * overshoot / (3 * (overshoot + 1)), about 0.42 for Overshoot, while the
    /// movement still draws back behind its start.
    /// </summary>
    static float BackD(float start, float end, float value, float overshoot) => (end - start) * value * (3 * (overshoot + 1) * value - 2 * overshoot);

    /// <summary>
    /// Doubled pace and halved way cancel, so the slope needs no further factor: at 0.75
    /// EaseInOutQuadD asks for the slope at 0.5 and gets 1 times the way.
    /// </summary>
    static float ThereAndBack(float value) => value < 0.5f ? 2 * value : 2 - 2 * value;
}
