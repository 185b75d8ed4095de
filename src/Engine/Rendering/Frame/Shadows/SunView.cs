/*
 * Describes a box lined up with the sunlight, once as a matrix for drawing and once as a test for
 * choosing casters. Both rest on the same axes, centre and half sizes, so they agree on what the
 * map holds.
 */
namespace Brackenride.Engine;

/// <summary>The box of the world whose shadows a shadow map holds, as the sun sees it.</summary>
readonly struct SunView
{
    public readonly Matrix4x4 Matrix;

    readonly Vector3 _right, _up, _forward, _center;
    readonly Vector3 _half;

    public SunView(Vector3 toSun, Vector3 center, float width, float depth, int texels)
    {
        _forward = -Vector3.Normalize(toSun);
        _right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, _forward));
        _up = Vector3.Cross(_forward, _right);
        // Moving by whole texels keeps the shadows' edges from crawling.
        var texel = width / texels;
        // The centre is kept along the sun's axes, not the world's. With a width of 40 and 1000
        // texels a step is 0.04, so 1.05 becomes 1.04. Depth needs no steps, as it moves no texel
        // sideways.
        _center = new Vector3(
            MathF.Floor(Vector3.Dot(center, _right) / texel) * texel,
            MathF.Floor(Vector3.Dot(center, _up) / texel) * texel,
            Vector3.Dot(center, _forward));
        _half = new Vector3(width / 2, width / 2, depth / 2);
        Vector3 right = _right / _half.X, up = _up / _half.Y, forward = _forward / _half.Z, offset = _center / _half;
        // Each axis runs from -1 to 1 across the box.
        Matrix = new Matrix4x4(
            right.X, up.X, forward.X, 0,
            right.Y, up.Y, forward.Y, 0,
            right.Z, up.Z, forward.Z, 0,
            -offset.X, -offset.Y, -offset.Z, 1);
    }

    public bool Sees(in Bounds bounds)
    {
        var center = bounds.Center;
        var off = Vector3.Abs(new Vector3(Vector3.Dot(center, _right), Vector3.Dot(center, _up), Vector3.Dot(center, _forward)) - _center);
        return off.X < _half.X + bounds.Reach(_right) && off.Y < _half.Y + bounds.Reach(_up) && off.Z < _half.Z + bounds.Reach(_forward);
    }
}
