namespace Brackenride;

/// <summary>Keeps the bike in the upright plane that the level runs in, so that there is only forward, back, up and down.</summary>
sealed class BikeTrackHold(BikeController bike)
{
    /// <summary>Degrees by which a bike may stand askew on a straight level before it is set straight.</summary>
    const float LargestSkew = 5;

    public void Step()
    {
        if (LevelPath.Instance is not { } path) return;
        if (path.IsCurvedLevel) FollowCurve();
        else StraightenUp(path);
    }

    /// <summary>Sideways into the plane through the path beside the bike.</summary>
    public Vector3 OntoLevelPlane(Vector3 point)
    {
        var side = Side(bike.LevelForward);
        return point - side * Vector3.Dot(side, point - bike.originalPostion);
    }

    void FollowCurve()
    {
        var body = bike.Rigidbody;
        var pitchRate = Vector3.Dot(body.AngularVelocity, bike.Transform.Right);
        var along = bike.LevelForward;
        var side = Side(along);
        var pitch = Vectors.SignedAngle(along, bike.Forward, side);

        bike.Place(OntoLevelPlane(bike.Position), Rotations.Euler(pitch, bike.currentYRotation, 0));
        body.Velocity = Vectors.ProjectOnPlane(body.Velocity, side);
        body.AngularVelocity = side * pitchRate;
    }

    void StraightenUp(LevelPath path)
    {
        var skew = Vectors.Angle(bike.Transform.Right, path.LevelPlane.Normal);
        if (skew <= LargestSkew || skew >= 180 - LargestSkew) return;

        var outer = bike.Transform.Parent?.Rotation ?? Quaternion.Identity;
        bike.Place(bike.Position, outer * Rotations.Euler(bike.Transform.LocalEulerAngles.X, 0, 0));
    }

    static Vector3 Side(Vector3 along) => Vector3.Cross(Vector3.UnitY, along);
}
