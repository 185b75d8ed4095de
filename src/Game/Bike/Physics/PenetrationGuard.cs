namespace Brackenride;

/// <summary>Notices that the wheel has sunk into something solid and drives the bike out again.</summary>
sealed class PenetrationGuard(Wheel wheel)
{
    /// <summary>What a wheel can sink into: everything but bikes, ghosts and what it takes no notice of.</summary>
    public const int SolidLayers = ~(1 << Layers.IgnoredByWheels | 1 << Layers.Bike | 1 << Layers.Ghosts);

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
