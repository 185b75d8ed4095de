namespace Brackenride;

/// <summary>Slams an element onto the page when it appears: it comes from nearer by, and trembles as it hits.</summary>
public sealed class Stamp : Component
{
    const float FallTime = 0.18f, TrembleTime = 0.3f, FirstSize = 1.6f;

    /// <summary>Degrees and waves of the trembling.</summary>
    const float Tremble = 4, Waves = 3;

    const float Pitch = 1.3f, Volume = 0.6f;

    /// <summary>Seconds until it comes.</summary>
    public float Delay;

    public CanvasGroup Group = null!;

    float _time;
    float _turn;

    protected override void OnCreate() => _turn = Rotations.ToEuler(Transform.LocalRotation).Z;

    protected override void OnEnable() => Show(_time = -Delay);

    protected override void OnDisable() => Show(FallTime + TrembleTime);

    protected override void OnUpdate()
    {
        if (_time >= FallTime + TrembleTime) return;
        var before = _time;
        _time += Time.RealDelta;
        if (before < FallTime && _time >= FallTime) SoundController.Instance?.PlayThumpSound(Pitch, Volume);
        Show(_time);
    }

    void Show(float time)
    {
        var fallen = Math.Clamp(time / FallTime, 0, 1);
        var rest = 1 - Math.Clamp((time - FallTime) / TrembleTime, 0, 1);
        Group.Alpha = fallen;
        Transform.LocalScale = new Vector3(FirstSize + (1 - FirstSize) * fallen * fallen);
        Transform.LocalRotation = Rotations.Euler(0, 0, _turn + (fallen < 1 ? 0 : Tremble * rest * MathF.Sin((1 - rest) * Waves * MathF.Tau)));
    }
}
