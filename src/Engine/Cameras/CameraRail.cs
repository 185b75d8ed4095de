namespace Brackenride.Engine;

/// <summary>A smooth way for cameras through points in its object's space.</summary>
public sealed class CameraRail : Component
{
    readonly AnimationCurve[] _axes = [new(), new(), new()];
    float _length;

    public Vector3[] Points
    {
        get;
        set
        {
            field = value;
            Lay(value);
        }
    } = [];

    /// <summary>A point of the world, by the part of the way that leads there.</summary>
    public Vector3 PlaceAt(float share)
    {
        var way = Math.Clamp(share, 0, 1) * _length;
        return Transform.TransformPoint(new Vector3(_axes[0].Evaluate(way), _axes[1].Evaluate(way), _axes[2].Evaluate(way)));
    }

    /// <summary>Measured along the straight lines between the points, so that a camera keeps its speed.</summary>
    void Lay(Vector3[] points)
    {
        var ways = new float[points.Length];
        for (var i = 1; i < points.Length; i++) ways[i] = ways[i - 1] + Vector3.Distance(points[i - 1], points[i]);
        _length = points.Length == 0 ? 0 : ways[^1];
        for (var axis = 0; axis < 3; axis++)
        {
            var keys = new Keyframe[points.Length];
            for (var i = 0; i < keys.Length; i++)
            {
                var (from, to) = (Math.Max(0, i - 1), Math.Min(keys.Length - 1, i + 1));
                var slope = ways[to] == ways[from] ? 0 : (points[to][axis] - points[from][axis]) / (ways[to] - ways[from]);
                keys[i] = new Keyframe(ways[i], points[i][axis], slope, slope);
            }
            _axes[axis] = new AnimationCurve(keys);
        }
    }
}
