namespace Brackenride;

/// <summary>What kills a rider beyond deadly ground: hitting something with the upper body, and falling for ever.</summary>
sealed class BikeDangers(BikeController bike)
{
    const float DeepestFall = 500;
    const float FastestFall = 100;

    Vector3 _start;

    public void Start() => _start = bike.Position;

    /// <summary>The rider may drag a foot, but not hit anything solid with the upper body.</summary>
    public bool IsDeadly(SceneObject bodyPart, Collider other)
    {
        if (Vectors.Angle(bodyPart.Transform.Position - bike.Position, bike.Up) > 90) return false;

        return other.SceneObject.Layer switch
        {
            Layers.Bike or Layers.Ghosts or Layers.HarmlessScenery or Layers.HarmlessToRiders => false,
            Layers.LooseObjects => other.GetComponentInParent<ILooseObject>(includeInactive: true) is not { ShouldKillPlayer: false },
            _ => true,
        };
    }

    public bool IsFallingEndlessly()
    {
        if (bike.Position.Y >= _start.Y - DeepestFall || bike.Velocity.Length() <= FastestFall) return false;

        Log.Error("Falling uncontrollably, self destructing");
        return true;
    }
}
