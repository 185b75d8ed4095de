namespace Brackenride;

/// <summary>Notices that the wheel has sunk into something solid and drives the bike out again.</summary>
sealed class PenetrationGuard(Wheel wheel)
{
    /// <summary>Unlike the suspension it also feels what only looks like scenery.</summary>
    const int SolidLayers = ~(1 << 6 | 1 << 8 | 1 << 11);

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

        if (!PhysicsWorld.Raycast(from, direction, feeler.RayLength, out var hit, SolidLayers)) return false;
        wheel.IsPenetrating = true;
        wheel.PentrationNormal = hit.Normal;
        return true;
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
