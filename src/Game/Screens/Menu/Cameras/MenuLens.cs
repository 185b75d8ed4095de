namespace Brackenride;

/// <summary>Gives the menu's camera the light and the focus of the view that it shows.</summary>
public sealed class MenuLens : Component
{
    const float FocusTime = 0.6f, DawnTime = 0.35f;

    /// <summary>Between the scene and the pages. Another place comes out of its dark: a cut from a bright garage to an evening valley would hurt.</summary>
    internal Graphic Dark = null!;

    StagePose? _pose;
    Tween? _focusing;

    /// <summary>What the player sees; none while he plays a level.</summary>
    internal MenuPlace? Place { get; private set; }

    protected override void OnCreate() => GetComponent<CameraBrain>()!.CameraActivated += Show;

    protected override void OnDisable()
    {
        Place = null;
        Darken(0);
    }

    protected override void OnEnable()
    {
        if (GetComponent<CameraBrain>()!.ActiveVirtualCamera is { IsActiveAndEnabled: true } shown) Show(shown, null);
    }

    void Show(VirtualCamera? incoming, VirtualCamera? _)
    {
        if (incoming?.GetComponent<MenuView>() is not { } view) return;
        var (camera, from) = (GetComponent<Camera>()!, Place == view.Place ? _pose : null);
        camera.Atmosphere = view.Place.AirNow;
        if (Place is not null && Place != view.Place) Tweens.Value(1, 0, DawnTime, Darken).InRealTime().For(this);
        (Place, _pose) = (view.Place, view.Pose);
        _focusing?.Cancel();
        if (from is null) Focus(camera, view.Pose);
        else _focusing = Tweens.Value(0, 1, FocusTime, share => Focus(camera, StagePose.Between(from, view.Pose, share))).For(this);
    }

    void Darken(float share)
    {
        if (!Dark.Exists()) return;
        Dark.Color = Dark.Color with { W = share };
        Dark.SceneObject.SetActive(share > 0);
    }

    static void Focus(Camera camera, StagePose pose) => (camera.FocusDistance, camera.DepthOfField) = (Vector3.Distance(pose.Eye, pose.Target), pose.Blur);
}
