namespace Brackenride;

/// <summary>Takes a scripted rider round loops: he comes to their foot with the right speed, and then holds on.</summary>
sealed class LoopSense
{
    const float RunUp = 22;

    readonly List<(LoopGate Gate, float Foot)> _loops = [];

    public void Learn(LevelWay way)
    {
        _loops.Clear();
        foreach (var gate in Scenes.FindAll<LoopGate>()) _loops.Add((gate, way.Beside(gate.Transform.Position).PlaceOf(gate.Transform.Position)));
    }

    public static LoopGate? LoopOf(Collider collider) => collider.GetComponentInParent<LoopGate>();

    /// <summary>Whether he is in a loop, where only the gas counts.</summary>
    public bool IsInside(RiddenBike bike)
    {
        foreach (var (gate, foot) in _loops)
        {
            var (ahead, above) = (bike.Place.X - foot, bike.Place.Y - gate.Transform.Position.Y);
            if (MathF.Abs(ahead) > gate.Radius + 1) continue;
            // On the way in from the foot on, on the way out to it.
            return gate.IsWayOutOpen ? ahead < 1 || above > gate.Radius : ahead > -1;
        }
        return false;
    }

    /// <summary>What to do on the last metres before one.</summary>
    public Throttle? Approach(RiddenBike bike)
    {
        const float tolerance = 3;
        foreach (var (gate, foot) in _loops)
        {
            var ahead = foot - bike.Place.X;
            if (gate.IsWayOutOpen || ahead is < 0 or > RunUp) continue;
            var wanted = 2.4f * gate.Radius;
            return bike.Velocity.X < wanted ? Throttle.Gas : bike.Velocity.X > wanted + tolerance ? Throttle.Brake : Throttle.Roll;
        }
        return null;
    }
}
