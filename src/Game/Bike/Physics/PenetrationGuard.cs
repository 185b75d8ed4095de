namespace Brackenride;

/// <summary>Notices that the wheel has sunk into something solid and drives the bike out again.</summary>
sealed class PenetrationGuard(Wheel wheel)
{
    /// <summary>What a wheel can sink into: everything but bikes, ghosts and what it takes no notice of.</summary>
    public const int SolidLayers = ~(1 << Layers.IgnoredByWheels | 1 << Layers.Bike | 1 << Layers.Ghosts | 1 << Layers.GhostDecks);

    /// <summary>How far the normals of faces and floors point the bike's way up, at most and at least.</summary>
    const float Face = 0.5f, Floor = 0.7f;

    float _angle = float.NaN;
    Quaternion _lean;

    public bool FindsPenetration()
    {
        wheel.IsPenetrating = false;
        var feeler = wheel.PenetrationPreventionParams;
        if (feeler.SkipPenetrationCheck) return false;

        Vector3 from, direction;
        if (feeler is { UseDirectionTransform: true, DirectionTransform: { } pointer })
        {
            from = pointer.Position;
            direction = pointer.Forward;
        }
        else
        {
            if (_angle != feeler.RayAngle) _lean = Rotations.Euler(_angle = feeler.RayAngle, 0, 0);
            direction = Vector3.Transform(-wheel.Up, _lean);
            from = wheel.Marker.Position - direction * feeler.StartOffset;
        }

        if (!PhysicsWorld.Raycast(from, direction, feeler.RayLength, out var hit, SolidLayers) || IsStep(hit)) return false;
        wheel.IsPenetrating = true;
        wheel.PentrationNormal = hit.Normal;
        if (Vector3.Dot(hit.Normal, wheel.Up) > Floor) (wheel.GroundPoint, wheel.GroundNormal) = (hit.Point, hit.Normal);
        return true;
    }

    /// <summary>
    /// When the springs are pressed in, the feeler meets the faces of low steps too. Taken for walls they would stop the bike dead;
    /// the spring, which hangs above the step already, carries it up.
    /// </summary>
    bool IsStep(in RayHit hit)
    {
        const float behindFace = 0.05f;
        var up = wheel.Up;
        if (MathF.Abs(Vector3.Dot(hit.Normal, up)) > Face) return false;

        var height = Vector3.Dot(wheel.Marker.Position - hit.Point, up);
        return PhysicsWorld.Raycast(hit.Point - hit.Normal * behindFace + up * height, -up, height, out _, SolidLayers);
    }

    public void PushOut()
    {
        wheel.Bike!.OnWheelPenetrating(wheel.IsRear);
        wheel.Collider.IsTrigger = true;

        var normal = wheel.PentrationNormal;
        var body = wheel.BikeBody;
        body.AddForceAtPosition(normal * wheel.Spring, wheel.Position);
        if (Vector3.Dot(body.Velocity, normal) < 0) body.Velocity -= Vectors.Project(body.Velocity, normal);
    }
}
