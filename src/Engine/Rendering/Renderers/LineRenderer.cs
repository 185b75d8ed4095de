/*
 * Holds the points, widths and colours of a band and lists itself in All while enabled. PointCount
 * says how much of the array is in use: set it before SetPoint, while SetPoints does both.
 */
namespace Brackenride.Engine;

/// <summary>Draws a line through points in the world as a band that faces the camera: ropes, cables, trails.</summary>
public sealed class LineRenderer : Renderer
{
    Vector3[] _points = [];

    public float StartWidth { get; set; } = 0.1f;

    public float EndWidth { get; set; } = 0.1f;

    public Vector4 StartColor { get; set; } = Vector4.One;

    public Vector4 EndColor { get; set; } = Vector4.One;

    /// <summary>Setting a smaller count drops the last points.</summary>
    public int PointCount
    {
        get;
        set
        {
            // Room at least doubles, from 8 to 16 for a ninth point, and never shrinks.
            if (value > _points.Length) Array.Resize(ref _points, Math.Max(value, _points.Length * 2));
            field = value;
        }
    }

    public ReadOnlySpan<Vector3> Points => _points.AsSpan(0, PointCount);

    internal static List<LineRenderer> All { get; } = [];

    public override Bounds WorldBounds
    {
        get
        {
            var bounds = Bounds.Of(Points);
            // The band turns with the camera, so half the wider end goes on every side: widths 0.1
            // and 0.4 add 0.2.
            var margin = new Vector3(MathF.Max(StartWidth, EndWidth) / 2);
            return new Bounds(bounds.Min - margin, bounds.Max + margin);
        }
    }

    public void SetPoint(int index, Vector3 point) => _points[index] = point;

    public void SetPoints(ReadOnlySpan<Vector3> points)
    {
        PointCount = points.Length;
        points.CopyTo(_points);
    }

    protected internal override void OnEnable() => All.Add(this);

    protected internal override void OnDisable() => All.Remove(this);
}
