namespace Brackenride;

/// <summary>Brings the loading page in once the wait is worth it, and lets it go when the game is there to be seen.</summary>
public sealed class LoadingFade : Component
{
    const float Seconds = 0.22f;

    public Canvas Canvas = null!;
    public CanvasGroup Group = null!;

    float _waited;

    protected override void OnCreate() => SceneObject.KeepAcrossLoads();

    protected override void OnUpdate()
    {
        var screen = LoadingScreenUI.Instance;
        _waited = screen is { IsOn: true } ? _waited + Time.RealDelta : 0;
        var isWanted = _waited > 0 && _waited >= screen!.Patience;
        Group.Alpha = (Group.Alpha + (isWanted ? 1 : -1) * Time.RealDelta / Seconds).Clamp01();
        Group.BlocksPointer = isWanted;
        (Canvas.Enabled, Canvas.CoversAll) = (Group.Alpha > 0, Group.Alpha == 1);
    }
}
