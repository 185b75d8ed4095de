namespace Brackenride.Engine;

/// <summary>What a camera sees in one picture.</summary>
readonly struct View
{
    public readonly Vector3 Eye, Right, Up, Forward;

    /// <summary>Half the width and height of the picture at a distance of 1.</summary>
    public readonly Vector2 Reach;

    public readonly Matrix4x4 ToCamera, ToScreen;
    public readonly int CullingMask;
    public readonly float FocusDistance;
    public readonly bool HasSky;
    public readonly DepthOfField DepthOfField;

    public View(Camera camera, float aspect)
    {
        var transform = camera.Transform;
        (Eye, Right, Up, Forward) = (transform.Position, transform.Right, transform.Up, transform.Forward);
        var height = MathF.Tan(camera.FieldOfView * MathF.PI / 360);
        if (camera.Target is null) height *= MathF.Max(1, Screen.PictureAspect / aspect);
        Reach = new Vector2(height * aspect, height);
        (CullingMask, FocusDistance, HasSky) = (camera.CullingMask, camera.FocusDistance, camera.HasSky);
        // All that is solid then counts as equally near, and the distance that pixels keep tells what is there at all.
        DepthOfField = HasSky ? camera.DepthOfField : new DepthOfField(0, camera.Near, 0, 0);

        // The game's space is left-handed and OpenGL's is not. This is the one place that knows: the third column looks backwards.
        ToCamera = new Matrix4x4(
            Right.X, Up.X, -Forward.X, 0,
            Right.Y, Up.Y, -Forward.Y, 0,
            Right.Z, Up.Z, -Forward.Z, 0,
            -Vector3.Dot(Right, Eye), -Vector3.Dot(Up, Eye), Vector3.Dot(Forward, Eye), 1);
        float near = camera.Near, far = camera.Far;
        ToScreen = new Matrix4x4(
            1 / Reach.X, 0, 0, 0,
            0, 1 / Reach.Y, 0, 0,
            0, 0, (far + near) / (near - far), -1,
            0, 0, 2 * far * near / (near - far), 0);
    }

    /// <summary>Whether a box reaches into the picture. Now and then it says yes for what is just outside a corner, never no for what is inside.</summary>
    public bool Sees(in Bounds bounds)
    {
        var way = bounds.Center - Eye;
        return Vector3.Dot(way, Forward) > -bounds.Reach(Forward)
            && IsWithin(way, Vector3.Dot(way, Right) < 0 ? -Right : Right, Reach.X, bounds)
            && IsWithin(way, Vector3.Dot(way, Up) < 0 ? -Up : Up, Reach.Y, bounds);
    }

    /// <summary>Whether something of the box lies inside the picture's edge on one side.</summary>
    bool IsWithin(Vector3 way, Vector3 side, float reach, in Bounds bounds)
    {
        var outwards = side - Forward * reach;
        return Vector3.Dot(way, outwards) < bounds.Reach(outwards);
    }

    /// <summary>The part of the picture's height that a box fills; 1 and more when it's near.</summary>
    public float HeightOf(in Bounds bounds) =>
        bounds.Size.Length() / 2 / MathF.Max(Vector3.Distance(Eye, bounds.Center) * Reach.Y, 1e-3f);

    /// <summary>Where a point of the world lies in the picture, 0 to 1 from the lower left, and how far ahead in metres.</summary>
    public Vector3 Project(Vector3 point)
    {
        var way = point - Eye;
        var depth = Vector3.Dot(way, Forward);
        var scale = 0.5f / MathF.Max(MathF.Abs(depth), 1e-4f);
        return new Vector3(0.5f + Vector3.Dot(way, Right) * scale / Reach.X, 0.5f + Vector3.Dot(way, Up) * scale / Reach.Y, depth);
    }
}
