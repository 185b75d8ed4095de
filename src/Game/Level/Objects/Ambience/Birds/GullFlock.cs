namespace Brackenride;

/// <summary>Birds that all take off when the bike comes near any of them, each in its own moment.</summary>
public sealed class GullFlock : Component
{
    /// <summary>Seconds.</summary>
    public float MaxDelayTime = 0.7f;

    /// <summary>The share by which one may be faster or slower than usual.</summary>
    public float MaxVelocityChangePercentage01 = 0.05f;

    List<GullController> _gulls = [];
    bool _hasTriggered;

    protected override void OnStart()
    {
        LevelController.Instance.OnCheckpointActivated += Rearm;
        _gulls = SceneObject.GetComponentsInChildren<GullController>();
        foreach (var gull in _gulls) gull.GetComponentInChildren<Collider>()?.Enabled = false;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (_hasTriggered || !Helpers.IsBike(other)) return;
        _hasTriggered = true;
        foreach (var gull in _gulls) gull.FloggTrigger(Chance.Range(0, MaxDelayTime), 1 + Helpers.Random(MaxVelocityChangePercentage01));
    }

    void Rearm() => _hasTriggered = false;
}
