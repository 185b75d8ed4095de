namespace Brackenride;

/// <summary>Looks for the ground that a ramp's legs stand on; ramps themselves don't count.</summary>
static class LegRays
{
    const float Longest = 100;

    static readonly List<RayHit> _hits = [];

    /// <summary>How far it is to the nearest ground; <see cref="Longest"/> when there is none.</summary>
    public static float ToNearest(Vector3 from, Vector3 direction)
    {
        var nearest = Longest;
        foreach (var hit in Cast(from, direction))
            if (IsGround(hit)) nearest = Math.Min(nearest, hit.Distance);
        return nearest;
    }

    /// <summary>How far it is straight down to the lowest ground; 0 when there is none.</summary>
    public static float ToLowest(Vector3 from)
    {
        var lowest = 0f;
        foreach (var hit in Cast(from, -Vector3.UnitY))
            if (IsGround(hit)) lowest = Math.Max(lowest, hit.Distance);
        return lowest;
    }

    static List<RayHit> Cast(Vector3 from, Vector3 direction)
    {
        _hits.Clear();
        PhysicsWorld.RaycastAll(from, direction, Longest, _hits);
        return _hits;
    }

    static bool IsGround(RayHit hit) => hit.Collider.GetComponentInParent<RampCreator>() is null;
}
