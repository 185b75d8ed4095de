namespace Brackenride;

/// <summary>
/// Height profiles for ramps. Only their shape counts: a ramp stretches them to its own length and height.
/// Those that take measures are drawn in metres, so that slopes come out as said.
/// </summary>
public static class RampCurves
{
    /// <summary>Level, up, and level again.</summary>
    public static AnimationCurve Ease => AnimationCurve.EaseInOut(0, 0, 1, 1);

    /// <summary>Bends up to a lip of so many degrees. From a radius of ten metres on the suspension doesn't throw the bike.</summary>
    public static AnimationCurve Kicker(float lipAngle, float radius = 12)
    {
        var slope = MathF.Tan(lipAngle / Vectors.DegreesPerRadian);
        return new AnimationCurve(new Keyframe(0, 0), new Keyframe(radius * slope, radius * slope * slope / 2, slope, slope));
    }

    /// <summary>Even waves. Half a metre high and ten long is fun; from one metre on they throw the rider.</summary>
    public static AnimationCurve Rollers(int count)
    {
        var keys = new (float, float)[2 * count + 1];
        for (var i = 0; i < keys.Length; i++) keys[i] = (i, i % 2);
        return AnimationCurve.Smooth(keys);
    }

    /// <summary>Level treads with short steep rises. Steps of up to 0.3 m are ridden over with the throttle alone.</summary>
    public static AnimationCurve Steps(int count, float riseShare = 0.04f)
    {
        var points = new List<(float, float)> { (0, 0) };
        for (var i = 1; i <= count; i++)
        {
            points.Add((i - riseShare, i - 1));
            points.Add((i, i));
        }
        points.Add((count + 1, count));
        return AnimationCurve.Straight([.. points]);
    }
}
