namespace Brackenride;

/// <summary>A track that falls apart behind the bike, plank by plank. It does so once; a respawn only mends it.</summary>
public sealed class BreakRamp : Component
{
    /// <summary>Metres from its beginning within which an opponent needs it.</summary>
    const float Near = 25;

    public bool hasCollided;

    /// <summary>Seconds from plank to plank.</summary>
    public float delay = 0.03f;

    public List<FreeObj> freeObjects = [];

    Routine? _breakUp;
    Rigidbody? _ghost;

    /// <summary>Planks that fell after they had been mended would be missing for good.</summary>
    protected override void OnStart()
    {
        LevelController.Instance.OnCheckpointActivated += () => StopRoutine(_breakUp);
        LevelController.Instance.OnRewound += () => hasCollided = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (hasCollided || other.SceneObject.Layer != Layers.Bike) return;
        hasCollided = true;
        _breakUp = StartRoutine(BreakUp());
    }

    /// <summary>An opponent who comes after the player rides over planks that are there for him alone.</summary>
    protected override void OnPhysicsStep()
    {
        if (!hasCollided || LevelController.Instance.Ghost is not { IsFinished: false } ghost || ghost.Rigidbody == _ghost) return;
        if (Vector3.Distance(ghost.Rigidbody.Transform.Position, Transform.Position) > Near) return;
        _ghost = ghost.Rigidbody;
        foreach (var plank in freeObjects)
            if (plank.Exists()) plank.StandFor(ghost);
    }

    IEnumerator<Wait?> BreakUp()
    {
        foreach (var plank in freeObjects)
        {
            if (plank.Exists()) plank.DoTheCollisionStuff();
            yield return Wait.Seconds(delay);
        }
    }
}
