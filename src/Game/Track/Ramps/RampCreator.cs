namespace Brackenride;

/// <summary>
/// Turns a handful of parameters into a ramp that a bike can ride: deck, kerbs, boards, ends, and what it stands on.
/// It builds itself two frames after it was enabled, along world +z from its own place or along the level's path.
/// </summary>
public sealed class RampCreator : Component, ICreatable
{
    /// <summary>From this size on a ramp is worth being hidden when it is small on the screen.</summary>
    const float LeastSizeForLOD = 20;

    /// <summary>More than the path's points are apart.</summary>
    const float PathToSpare = 10;

    public RampData? RampDataTemplate;

    /// <summary>The deck follows the bends of a curved level.</summary>
    public bool ShouldFollowLevelPath;

    public RampParameters RampParams = new();
    public BorderParameters BorderParams = new();
    public RampEndParameters RampEndParams = new();
    public SupportBeams SupportBeamParams = new();
    public UnderStructureParameters UnderStructureParams = new();
    public LOD_Parameters LODParameters = new();

    RampLine? _line;

    public bool IsCreated { get; set; }

    public RampData? RampData => RampDataTemplate;

    public float RampSize => RampParams.RampType == RampType.Circle ? 2 * RampParams.CircleData.Radius : Math.Max(RampParams.Height, RampParams.Length);

    public bool ShouldUseLOD => LODParameters.ShouldUseLOD && RampSize > LeastSizeForLOD;

    public bool IsTriangleCountOverrided => RampParams.OverridePresision;

    public void OnBake() { }

    public void Create()
    {
        if (!ShouldFollowLevelPath) CreateRamp(shouldRaycastLegs: false);
    }

    /// <summary>Builds the whole ramp anew.</summary>
    /// <param name="shouldRaycastLegs">Measures its legs down to the ground, which must be there already.</param>
    public void CreateRamp(bool shouldRaycastLegs)
    {
        var lod = LOD_PreRampCreation();
        // Everything is laid in world space along +z; the finished ramp then turns with its object.
        var rotation = Transform.Rotation;
        Transform.Rotation = Quaternion.Identity;
        if (!InitializeCurveValues()) return;

        Transform.DestroyAllChildrenImmediate();
        var measuresLegs = shouldRaycastLegs && SupportBeamParams.AutoRaycastLength;
        if (measuresLegs) SupportBeamParams.VerticalBeamLenght = 0;

        var build = new RampBuild(this, _line!, measuresLegs);
        build.Run();

        if (!ShouldFollowLevelPath) Transform.Rotation = rotation;
        LOD_PostRampCreation(lod, build.CulledRenderers);
        IsCreated = true;
    }

    /// <summary>Measures the line that the ramp follows; false when there is none to follow.</summary>
    public bool InitializeCurveValues()
    {
        _line = null;
        if (!ShouldFollowLevelPath || RampParams.RampType != RampType.Curve)
        {
            _line = new RampLine(RampParams, Transform.Position, path: null);
            return true;
        }

        var level = LevelPath.Instance ?? Scenes.FindFirst<LevelPath>();
        if (level is { IsCurvedLevel: false })
        {
            Log.Error($"Not Curved Level!! '{Name}' cannot follow its path.");
            return false;
        }
        var path = level?.GetPathStartingFromPosition(Transform.Position, RampParams.Length + PathToSpare) ?? [];
        if (path.Length < 2)
        {
            Log.Error($"Can't find LevelPath?!?! Make sure that level has startSpot & Goal. ('{Name}')");
            return false;
        }
        // Not at the path's next point, which may be a metre away: the ramp before ends here.
        path[0] = level!.GetPathPosition(Transform.Position).Position;
        _line = new RampLine(RampParams, Transform.Position, path);
        return true;
    }

    /// <summary>The middle of the deck's surface at a share of the ramp, 0 to 1.</summary>
    public Vector3 GetPoint(float x01) => Line.GetPoint(x01);

    /// <summary>The height at a share of the ramp, from 0 at its lowest to 1 at its highest.</summary>
    public float GetValue01(float x01) => Line.GetValue01(x01);

    public Vector3 GetPathPosition(float x01) => Line.GetPathPosition(x01);

    public Material? GetRampMaterial()
    {
        if (RampParams.UsePlanks)
            return RampParams.PlankMaterial == default ? RampParams.OverridedMaterial : RampData?.GetPlankMaterial(RampParams.PlankMaterial);
        return RampParams.Material == default ? RampParams.OverridedMaterial : RampData?.GetRampMaterial(RampParams.Material);
    }

    public Material? GetBorderMaterial() =>
        BorderParams.Material == default ? BorderParams.OverridedMaterial : RampData?.GetBorderMaterial(BorderParams.Material);

    public Material? GetSupportBeamMaterial() =>
        SupportBeamParams.Material == default ? SupportBeamParams.OverridedMaterial : RampData?.GetSupportStandMaterial(SupportBeamParams.Material);

    public Material? GetMaterial(RampData.MaterialType material, Material? overridedMaterial) =>
        material == default ? overridedMaterial : RampData?.GetMaterial(material);

    public void UpdateRampParams(Material mat, float width) =>
        (RampParams.OverridedMaterial, RampParams.Material, RampParams.Width) = (mat, default, width);

    public void UpdateRampBorder(Material mat, float width, float stepHeight) =>
        (BorderParams.OverridedMaterial, BorderParams.Material, BorderParams.Width, BorderParams.StepHeight) = (mat, default, width, stepHeight);

    public void UpdateRampEnd(Material mat, float length, float stepHeight) =>
        (RampEndParams.OverridedMaterial, RampEndParams.Material, RampEndParams.Length, RampEndParams.StepHeight) = (mat, default, length, stepHeight);

    public void UpdateSupportBeamParams(Material mat, float width, float width1) =>
        (SupportBeamParams.OverridedMaterial, SupportBeamParams.Material, SupportBeamParams.ScalloldingBasePoleWidth,
            SupportBeamParams.ScaffoldingSupportPoleWidth)
        = (mat, default, width, width1);

    protected override void OnEnable()
    {
        // A ramp that came with its parts, or was built before, stays as it is.
        if (Transform.ChildCount == 0) StartRoutine(LateCreateRamp());
    }

    RampLine Line => _line ?? throw new InvalidOperationException($"The line of ramp '{Name}' was not measured yet.");

    /// <summary>Gives the level's path two frames to be laid.</summary>
    IEnumerator<Wait?> LateCreateRamp()
    {
        yield return null;
        yield return null;
        // Whoever needed it earlier has built it already.
        if (!IsCreated) CreateRamp(shouldRaycastLegs: false);
    }

    LodGroup? LOD_PreRampCreation()
    {
        if (ShouldUseLOD) return SceneObject.GetOrAddComponent<LodGroup>();
        GetComponent<LodGroup>()?.Destroy();
        return null;
    }

    void LOD_PostRampCreation(LodGroup? lod, List<Renderer> renderers)
    {
        if (lod is not null && renderers.Count > 0) lod.SetLevels(new LodGroup.Level(LODParameters.culledPercentage, [.. renderers]));
    }
}
