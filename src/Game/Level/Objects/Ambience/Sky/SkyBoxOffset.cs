namespace Brackenride;

/// <summary>Lets the two layers of a backdrop go by at speeds of their own, as near and far clouds do.</summary>
public sealed class SkyBoxOffset : Component
{
    /// <summary>What is scrolled; this very object when nothing is said.</summary>
    public SceneObject? OverrideSkyboxTransform;

    /// <summary>This object becomes the level's backdrop as soon as it is there.</summary>
    public bool SetOnEnable;

    /// <summary>Texture widths for each metre along the level and up.</summary>
    public float SkyOffsetSpeed = 0.001f, SkyOffsetSpeedY = 0.001f, GroundOffsetSpeed = 0.001f, GroundOffsetSpeedY = 0.001f;

    Material? skybox_mat, _ground;
    Transform? target;
    Vector2 lastSkyVec, lastGroundVec;

    protected override void OnEnable()
    {
        if (SetOnEnable) SkyboxManager.Instance?.ForceSetSkybox(SceneObject);
    }

    protected override void OnStart() => OverrideSkyboxTransform ??= SceneObject;

    protected override void OnUpdate()
    {
        if (!OverrideSkyboxTransform.Exists()) return;
        if (skybox_mat is null && OverrideSkyboxTransform.GetComponent<MeshRenderer>() is { } renderer)
        {
            skybox_mat = renderer.OwnMaterial;
            // The second layer has a material of its own, or there is none.
            _ground = renderer.Materials.Length > 1 ? renderer.Materials[1] : null;
        }
        target = target.IfExists() ?? LevelController.Instance.PlayerBike?.Transform;
        if (target is null || skybox_mat is null) return;

        var (place, velocity) = (target.LocalPosition, Vector2.Zero);
        lastSkyVec = Vectors.SmoothDamp(lastSkyVec, new Vector2(SkyOffsetSpeed * -place.Z, SkyOffsetSpeedY * -place.Y), ref velocity, Time.Delta, Time.Delta);
        lastGroundVec = Vectors.SmoothDamp(lastGroundVec, new Vector2(GroundOffsetSpeed * -place.Z, GroundOffsetSpeedY * -place.Y),
            ref velocity, Time.Delta, Time.Delta);
        skybox_mat.Offset = lastSkyVec;
        _ground?.Offset = lastGroundVec;
    }
}
