/*
 * Casts a ray from the grounded wheel against the ground's normal and sorts the collider it hits
 * for TyreSounds.
 */
namespace Brackenride;

/// <summary>Says what lies below a wheel.</summary>
sealed class GroundSense(Wheel wheel)
{
    Collider? _lastGround;

    /// <summary>What the wheel stands on, or stood on last.</summary>
    public GroundKind Kind { get; private set; }

    public void Update()
    {
        // In the air or on a miss Kind stays as it was; before any hit it is Wood, the enum's
        // zero.
        if (!wheel.IsOnGround || !PhysicsWorld.Raycast(wheel.Position, -wheel.GroundNormal,
            wheel.Radius + wheel.SuspensionTravel, out var hit, Wheel.GroundLayers)) return;
        if (hit.Collider == _lastGround) return;
        _lastGround = hit.Collider;
        Kind = KindOf(hit.Collider);
    }

    static GroundKind KindOf(Collider ground)
    {
        if (ground.SceneObject.Layer == Layers.Terrain) return GroundKind.Earth;
        // A collider with no RampCreator found by this search also counts as Wood.
        return ground.GetComponentInParent<RampCreator>() is { RampParams.Material: RampData.RampMaterial.Steel or RampData.RampMaterial.MetalRusty }
            ? GroundKind.Steel
            : GroundKind.Wood;
    }
}
