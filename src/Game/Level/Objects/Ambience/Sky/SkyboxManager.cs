namespace Brackenride;

/// <summary>Keeps the backdrop of a level behind the bike, so that nobody ever gets nearer to it, and lets its picture drift by.</summary>
public sealed class SkyboxManager : Component
{
    /// <summary>Texture widths for each metre that the bike goes.</summary>
    const float OffsetPerMetre = 0.001f;

    const string Offset = "_Offset";

    Material? skybox_mat;
    SceneObject? skyBgObj;
    Transform? target;
    bool isSkyboxOverrided, isSkyboxSet;
    float skyboxSpeed, skyboxPos;

    public static SkyboxManager? Instance { get => field.IfExists(); private set; }

    public void SetTarget(Transform target) => this.target = target;

    /// <summary>Lets the picture drift by itself, so many of its widths a second, whatever the bike does.</summary>
    public void SetSkyboxOverrided(bool overridden, float speed) => (isSkyboxOverrided, skyboxSpeed) = (overridden, speed);

    public void ForceSetSkybox(SceneObject? backdrop)
    {
        if (!backdrop.Exists()) return;
        skyBgObj = backdrop;
        if (!target.Exists()) return;

        skybox_mat = backdrop.GetComponentInChildren<MeshRenderer>()?.Material;
        Follow(backdrop, target);
        if (skybox_mat?.HasProperty(Offset) == true) skybox_mat.SetFloat(Offset, -target.Position.X * OffsetPerMetre);
        isSkyboxSet = true;
    }

    protected override void OnCreate()
    {
        Instance = this;
        Statics.ResetWithHost(static () => Instance = null);
    }

    protected override void OnStart()
    {
        var run = LevelController.Instance;
        run.OnPlayerBikeSet += OnPlayerBikeSet;
        if (run.PlayerBike is not null) OnPlayerBikeSet();
    }

    protected override void OnDestroy() => Instance = null;

    protected override void OnUpdate()
    {
        if (!isSkyboxSet || !target.Exists() || !(isSkyboxOverrided || LevelController.Instance.IsGameRunning)) return;

        if (isSkyboxOverrided) skyboxPos -= skyboxSpeed * Time.Delta;
        skybox_mat.IfExists()?.SetFloat(Offset, isSkyboxOverrided ? skyboxPos : -target.Position.X * OffsetPerMetre);
        if (skyBgObj.Exists()) Follow(skyBgObj, target);
    }

    void OnPlayerBikeSet()
    {
        target = LevelController.Instance.PlayerBike!.Transform;
        ForceSetSkybox(Scenes.FindTagged("skybox"));
    }

    static void Follow(SceneObject backdrop, Transform target) =>
        backdrop.Transform.Position = target.Position with { Y = backdrop.Transform.Position.Y };
}
