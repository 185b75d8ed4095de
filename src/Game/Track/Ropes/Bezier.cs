namespace Brackenride;

/// <summary>Curves that are drawn towards their control points and end at the first and the last one.</summary>
public static class Bezier
{
    const int MostPoints = 16;

    static readonly float[] Factorial = Factorials();

    /// <param name="controlPoints">Points after the sixteenth are dropped from the list.</param>
    public static Vector3 GetPoint(List<Vector3> controlPoints, float t)
    {
        if (controlPoints.Count > MostPoints)
        {
            Log.Error("You have used more than 16 control points. The maximum control points allowed is 16.");
            controlPoints.RemoveRange(MostPoints, controlPoints.Count - MostPoints);
        }
        if (controlPoints.Count == 0) return Vector3.Zero;
        if (t <= 0) return controlPoints[0];
        if (t >= 1) return controlPoints[^1];

        var point = Vector3.Zero;
        for (var i = 0; i < controlPoints.Count; i++) point += Bernstein(controlPoints.Count - 1, i, t) * controlPoints[i];
        return point;
    }

    /// <param name="accuracy">Points of the curve that are measured from one to the next.</param>
    public static float GetCurveLength(List<Vector3> controlPoints, int accuracy)
    {
        var (length, before) = (0f, GetPoint(controlPoints, 0));
        for (var i = 1; i < accuracy; i++)
        {
            var point = GetPoint(controlPoints, i / (accuracy - 1f));
            length += Vector3.Distance(before, point);
            before = point;
        }
        return length;
    }

    public static float Bernstein(int n, int i, float t) => MathF.Pow(1 - t, n - i) * MathF.Pow(t, i) * Binomial(n, i);

    public static float Binomial(int n, int i) => Factorial[n] / (Factorial[i] * Factorial[n - i]);

    static float[] Factorials()
    {
        var table = new float[MostPoints + 1];
        table[0] = 1;
        for (var i = 1; i < table.Length; i++) table[i] = table[i - 1] * i;
        return table;
    }
}
