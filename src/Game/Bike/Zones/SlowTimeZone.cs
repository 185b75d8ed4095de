using Ease = Brackenride.EasingFunction.Ease;

namespace Brackenride;

/// <summary>Shows a moment worth seeing in slow motion.</summary>
public sealed class SlowTimeZone : Component
{
    /// <summary>Seconds of game time, which itself slows down.</summary>
    public float EnterTime = 0.5f, ExitTime = 0.5f;

    public Ease EnterEase = Ease.EaseInOutQuad, ExitEase = Ease.EaseInOutQuad;
    public float TimeScale = 0.5f;

    /// <summary>The moment ends after a while, even if the bike is still inside.</summary>
    public bool HasAutoExitAfterTime;

    public float AutoExitAfterTime = 1;

    bool isInside, isChanging;
    float timer, _scale = 1;

    protected override void OnStart() => LevelController.Instance.OnCheckpointActivated += EndAtOnce;

    protected override void OnDestroy() => EndAtOnce();

    protected override void OnTriggerEnter(Collider other)
    {
        if (!Helpers.IsBike(other)) return;
        isInside = isChanging = true;
        timer = 0;
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (Helpers.IsBike(other)) Leave();
    }

    protected override void OnUpdate()
    {
        if (!isChanging) return;

        timer += Time.Delta;
        if (isInside) Slow();
        else Quicken();
    }

    void Slow()
    {
        var share = timer / EnterTime;
        // A zone that is entered while another moment fades only makes it slower.
        if (share <= 1) Set(Math.Min(_scale, 1 + (TimeScale - 1) * EasingFunction.Ease01(EnterEase, share)));
        if (HasAutoExitAfterTime && timer >= AutoExitAfterTime) Leave();
    }

    void Quicken()
    {
        var share = timer / ExitTime;
        if (share > 1) EndAtOnce();
        else Set(Math.Max(_scale, TimeScale + (1 - TimeScale) * EasingFunction.Ease01(ExitEase, share)));
    }

    void Leave() => (isInside, timer) = (false, 0);

    void EndAtOnce()
    {
        isInside = isChanging = false;
        Set(1);
    }

    void Set(float scale) => Engine.TimeScale.Set(this, _scale = scale);
}
