namespace Brackenride;

/// <summary>Blinks things in an even beat, which begins anew with the run's clock: opponents' drives meet the same one.</summary>
public sealed class ActivateObjectTimer : Component
{
    public List<SceneObject> activeObjects = [];

    /// <summary>Whether they are there at the start.</summary>
    public bool areObjectsEnabled = true;

    /// <summary>Seconds.</summary>
    public float timeOn, timeOff, startDelay;

    float timer;
    bool startDelayOver, _isOnAtStart;

    /// <summary>Whether they will be there after some seconds.</summary>
    internal bool IsOnIn(float seconds)
    {
        var (isOn, left) = (areObjectsEnabled, seconds);
        var next = startDelayOver ? (isOn ? timeOn : timeOff) - timer : startDelay - timer + (isOn ? timeOn : timeOff);
        while (left > next && timeOn + timeOff > 0)
        {
            left -= next;
            isOn = !isOn;
            next = isOn ? timeOn : timeOff;
        }
        return isOn;
    }

    protected override void OnStart()
    {
        _isOnAtStart = areObjectsEnabled;
        LevelController.Instance.OnGameStarted += Begin;
        Begin();
    }

    protected override void OnPhysicsStep()
    {
        timer += Time.Step;
        if (!startDelayOver)
        {
            if (timer <= startDelay) return;
            startDelayOver = true;
            timer = 0;
        }
        if (timer <= (areObjectsEnabled ? timeOn : timeOff)) return;
        timer = 0;
        Switch(!areObjectsEnabled);
    }

    void Begin()
    {
        (timer, startDelayOver) = (0, false);
        Switch(_isOnAtStart);
    }

    void Switch(bool on)
    {
        areObjectsEnabled = on;
        foreach (var part in activeObjects)
            if (part.Exists()) part.SetActive(on);
    }
}
