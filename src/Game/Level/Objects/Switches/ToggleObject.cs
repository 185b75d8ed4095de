/*
 * Runs one routine that switches toggleObject on and off until that object is gone. OnEnable picks
 * what starts it: with a BoxCollider here, the first touch by the bike; without one, enabling
 * itself and each OnGameStarted. Reset, called at checkpoints unless ignoreCheckpoint is set, ends
 * the routine and lets the touch count again.
 */
namespace Brackenride;

/// <summary>Blinks one thing, from the start or once the bike has come by, in an even beat or an uneven one.</summary>
public sealed class ToggleObject : Component
{
    /// <summary>Seconds.</summary>
    public float startDelayTime, toggleOnTime = 1, toggleOffTime = 1;

    /// <summary>Never the object that this component is on: it would switch itself off for good.</summary>
    public SceneObject? toggleObject;

    public bool ignoreCheckpoint;

    /// <summary>Each time lasts between these two, in seconds.</summary>
    public bool randomizeToggle;
    public float time1, time2;

    Routine? _cycle;
    bool _triggered;

    /// <summary>
    /// Both fixed times must be above zero even when randomizeToggle is set and Cycle doesn't use
    /// them.
    /// </summary>
    bool CanToggle => toggleObject is not null && toggleOnTime > 0 && toggleOffTime > 0;

    float RandomTime => MathF.Abs(Chance.Range(time1, time2));

    protected override void OnEnable()
    {
        if (toggleObject == SceneObject) Log.Error($"[ToggleObject] The toggleable object shouldn't be the same object as this! '{SceneObject}'");
        if (!CanToggle)
        {
            Log.Error($"[ToggleObject] Set times and object '{SceneObject}'");
            return;
        }
        if (!ignoreCheckpoint) LevelController.Instance.OnCheckpointActivated += Reset;
        // With a collider, OnTriggerEnter starts the cycle instead.
        if (GetComponent<BoxCollider>() is not null) return;
        LevelController.Instance.OnGameStarted += StartCycle;
        StartCycle();
    }

    protected override void OnDisable()
    {
        StopRoutine(_cycle);
        if (LevelController.Instance is not { } run) return;
        run.OnCheckpointActivated -= Reset;
        run.OnGameStarted -= StartCycle;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (_triggered || !CanToggle || other.SceneObject.Layer != Layers.Bike) return;
        // Later contacts would restart the beat, so they are ignored until Reset.
        _triggered = true;
        StartCycle();
    }

    void StartCycle()
    {
        // Two cycles at once would switch the same object against each other.
        StopRoutine(_cycle);
        _cycle = StartRoutine(Cycle(toggleObject!));
    }

    void Reset()
    {
        StopRoutine(_cycle);
        toggleObject!.SetActive(false);
        _triggered = false;
    }

    IEnumerator<Wait?> Cycle(SceneObject target)
    {
        // With a delay of 2, on 1 and off 3, it goes on at 2, off at 3 and on again at 6.
        yield return Wait.Seconds(randomizeToggle ? RandomTime : startDelayTime);
        while (target.Exists())
        {
            var (on, off) = randomizeToggle ? (RandomTime, RandomTime) : (toggleOnTime, toggleOffTime);
            target.SetActive(true);
            yield return Wait.Seconds(on);
            target.SetActive(false);
            yield return Wait.Seconds(off);
        }
    }
}
