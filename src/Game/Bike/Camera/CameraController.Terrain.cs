namespace Brackenride;

// In hilly levels the camera rises so that no hill hides the bike.
public sealed partial class CameraController
{
    const int TerrainLayers = 1 << Layers.Terrain;
    const float LookFromAbove = 20;

    /// <summary>Metres; see <see cref="RaycastGround"/>.</summary>
    public float MinDistanceToGround = 1;

    bool _forceCameraAboveTerrain, _isCustomDampingSet;
    float _forceAboveTerrainAmount, _forceAboveTerrainSpeed, _offsetDeltaY, _currentDampingY;

    /// <summary>Keeps the camera that many metres above the terrain while it follows a bike: the next one after a crash too.</summary>
    public void SetFroceCameraAboveTerrain(float forceAboveTerrainAmount, float forceAboveTerrainSpeed)
    {
        _forceCameraAboveTerrain = true;
        _forceAboveTerrainAmount = forceAboveTerrainAmount;
        _forceAboveTerrainSpeed = forceAboveTerrainSpeed;
    }

    /// <summary>
    /// The nearer the camera is to whatever lies below it, the more stiffly it goes up and down with the bike. For levels that lead it close above the ground,
    /// in each frame.
    /// </summary>
    public void RaycastGround()
    {
        RememberDamping();
        var isNear = PhysicsWorld.Raycast(BikeCam.Transform.Position, -Vector3.UnitY, MinDistanceToGround, out var ground);
        if (isNear || _isCustomDampingSet) SetVerticalDamping(_followDamping.Y * (isNear ? (ground.Distance / MinDistanceToGround).Clamp01() : 1));
        _isCustomDampingSet = isNear;
    }

    void UpdateTerrainClearance()
    {
        if (!_forceCameraAboveTerrain || !BikeCam.Follow.Exists()) return;
        _offsetDeltaY = 0;
        var camera = BikeCam.Transform.Position;
        var step = _forceAboveTerrainSpeed * Time.Delta;

        if (Missing(camera, 0) is { } near)
            Lift(near);
        else if (Missing(camera, LookFromAbove) is { } below)
            Lift(below);
        else if (_isCustomDampingSet)
        {
            SetVerticalDamping(_currentDampingY.MoveTowards(_followDamping.Y, step));
            if (Math.Abs(_currentDampingY - _followDamping.Y) < 0.001f) _isCustomDampingSet = false;
        }

        void Lift(float amount)
        {
            _offsetDeltaY = amount;
            SetVerticalDamping(_currentDampingY.MoveTowards(0, step));
            _isCustomDampingSet = true;
        }
    }

    /// <summary>Metres by which the camera is too low, or null where there is no ground within reach.</summary>
    float? Missing(Vector3 camera, float fromAbove)
    {
        var length = _forceAboveTerrainAmount + fromAbove;
        return PhysicsWorld.Raycast(camera + Vector3.UnitY * fromAbove, -Vector3.UnitY, length, out var hit, TerrainLayers) ? length - hit.Distance : null;
    }

    void SetVerticalDamping(float seconds)
    {
        _currentDampingY = seconds;
        Follow.Damping = Follow.Damping with { Y = seconds };
    }
}
