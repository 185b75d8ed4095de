namespace Brackenride;

/// <summary>A checkpoint's post: its red light turns green once the bike has come by.</summary>
public sealed class CheckPoint : Component
{
    const float SwellSeconds = 0.45f;
    const float SwellSize = 0.8f;

    public SceneObject? GreenLight;
    public SceneObject? RedLight;

    Routine? _swelling;

    public bool IsTaken { get; private set; }

    public void SetCheckpointReached()
    {
        ShowLight(taken: true);
        SetTrigger("reached");
        TrackingControl.instance?.checkPointIndex = Scenes.FindAll<CheckPoint>().IndexOf(this);
    }

    /// <summary>A bike has respawned here.</summary>
    public void SetCheckpointUsed() => SetTrigger("used");

    /// <summary>Plays one of the post's two moves. Both let the green light swell up; a used checkpoint does it more quietly.</summary>
    public void SetTrigger(string name)
    {
        if (GreenLight is null) return;
        StopRoutine(_swelling);
        _swelling = StartRoutine(Swell(GreenLight.Transform, name == "reached" ? SwellSize : SwellSize / 2));
    }

    protected override void OnStart() => ShowLight(taken: false);

    void ShowLight(bool taken)
    {
        IsTaken = taken;
        GreenLight?.SetActive(taken);
        RedLight?.SetActive(!taken);
    }

    static IEnumerator<Wait?> Swell(Transform light, float size)
    {
        for (var time = 0f; time < SwellSeconds; time += Time.Delta)
        {
            light.LocalScale = Vector3.One * (1 + size * MathF.Sin(time / SwellSeconds * MathF.PI));
            yield return null;
        }
        light.LocalScale = Vector3.One;
    }
}
