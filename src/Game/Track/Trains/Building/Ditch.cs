/*
 * Lays a cross-section of ground wherever the track has turned enough or a sample is forced, and
 * joins it to the following one with triangles. Texture coordinates grow with the distance
 * covered, across and along.
 */
namespace Brackenride;

/// <summary>The ground on both sides of the rails and between them.</summary>
sealed class Ditch(float gauge, float below, TrainCreator.DitchParameters ditch, Material? material, int chunks) : TrackStructure("Ditch", material, chunks)
{
    /// <summary>Its right side lies a little lower, so that nobody sees a straight line along the sky.</summary>
    const float RightIsLower = 0.05f;

    readonly int _points = Math.Max(2, (int)(ditch.TrianglesPerMeter * ditch.Width));
    float _along;

    protected override void Add(in TrackSample at, bool isForced, Polyloom loom)
    {
        if (!isForced && !HasTurned(at, ditch.MaxAngle)) return;

        var middle = at.Place - Vector3.UnitY * below;
        // The first section in a loom adds no distance, so one that is repeated in the next chunk
        // keeps its texture coordinate.
        if (loom.Vertices.Count > 0 && Last is { } last) _along += Vector3.Distance(middle, last) / ditch.UvScale;
        Last = middle;

        var first = loom.Vertices.Count;
        var (across, before) = (0f, Vector3.Zero);
        for (var i = 0; i < 2 * _points; i++)
        {
            var isLeft = i < _points;
            // Runs from 1 at the far left to 0 beside the rails, then from 0 to 1 on the right.
            var outwards = isLeft ? 1 - i / (_points - 1f) : (i - _points) / (_points - 1f);
            var deep = (ditch.Curve.Evaluate(1 - outwards) - 1).Clamp(-1, 0) - (isLeft ? 0 : RightIsLower);
            var aside = gauge / 2 + ditch.ExtraWidthNextToRailroad + outwards * ditch.Width;
            var point = middle + at.Right * (isLeft ? -aside : aside) + Vector3.UnitY * (deep * ditch.Depth);
            if (i > 0) across += Vector3.Distance(point, before) / ditch.UvScale;
            before = point;
            loom.AddVertex(point, new Vector2(across, _along));
        }

        for (var i = first + 1; i < first + 2 * _points; i++)
        {
            // Counts on the next section having just as many points, 2 * _points.
            var next = i + 2 * _points;
            loom.AddTriangle(i - 1, next - 1, i);
            loom.AddTriangle(i, next - 1, next);
        }
    }
}
