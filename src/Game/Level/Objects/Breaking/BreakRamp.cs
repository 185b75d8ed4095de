namespace Brackenride;

/// <summary>A track that falls apart behind the bike, plank by plank. It does so once; a respawn only mends it.</summary>
public sealed class BreakRamp : Component
{
    public bool hasCollided;

    /// <summary>Seconds from plank to plank.</summary>
    public float delay = 0.03f;

    public List<FreeObj> freeObjects = [];

    Routine? _breakUp;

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

    IEnumerator<Wait?> BreakUp()
    {
        foreach (var plank in freeObjects)
        {
            if (plank.Exists()) plank.DoTheCollisionStuff();
            yield return Wait.Seconds(delay);
        }
    }
}
