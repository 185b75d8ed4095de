/*
 * Clears its children and builds the kind of stand that Type names, on being enabled or whenever
 * Create is called. Create wraps the shared measures and material in a StandBuild, hands it to the
 * builder for that kind, lets Connect add beams to another row, and only then calls Finish. With
 * type None no builder runs, but Connect and Finish still do. The start and end positions are
 * worked out anew from transform and Params, so a row can be joined to one that isn't built yet.
 */
namespace Brackenride;

/// <summary>Builds what holds something up at its object's place: one stand, or a row of them along its forward axis.</summary>
public sealed partial class SupportStandCreator : Component, ICreatable
{
    public UniversalParameters Params = new();

    /// <summary>Two beams lead from this row to that one.</summary>
    public SupportStandCreator? ConnectedStand;

    public SupportStandType Type = SupportStandType.AStand;
    public AStandParameters AStand = new();
    public StraightSteelStructureParameters StraightSteelStructure = new();
    public CylinderParameters Cylinder = new();
    public ConstructionScaffoldingParameters ConstructionScaffolding = new();

    public bool IsCreated { get; set; }

    public SupportStandType SupportType => Type;

    public Vector3 LeftStartPosition => Transform.Position - HalfWidth;

    public Vector3 RightStartPosition => Transform.Position + HalfWidth;

    public Vector3 LeftEndPosition => LeftStartPosition + WayToLast;

    public Vector3 RightEndPosition => RightStartPosition + WayToLast;

    Vector3 HalfWidth => Params.CreateSingle ? Vector3.Zero : Transform.Right * (Params.Width / 2);

    /// <summary>
    /// Three stands 8 m apart give 16 m, as the first one stands at the object itself. A single
    /// stand has no way to go, even if a row is asked for.
    /// </summary>
    Vector3 WayToLast => Params is { CreateMultiple: true, CreateSingle: false }
        ? Transform.Forward * (Params.DistanceBetweenStands * (Params.NumberOfStands - 1))
        : Vector3.Zero;

    public void Create()
    {
        Transform.DestroyAllChildrenImmediate();
        var build = new StandBuild(Transform, Params, GetMaterial(Params.Material, Params.OverridedMaterial));
        switch (Type)
        {
            case SupportStandType.AStand: AFrames.Build(build, AStand); break;
            case SupportStandType.SingleStand: Posts.Build(build); break;
            case SupportStandType.Cylinder: Tubes.Build(build, Cylinder, GetMaterial(Cylinder.Material, Cylinder.OverridedMaterial)); break;
            case SupportStandType.StraightSteelStructure: new Lattices(build, StraightSteelStructure).Build(); break;
            case SupportStandType.ConstructionScaffolding: Scaffold.Build(build, ConstructionScaffolding); break;
        }
        Connect(build);
        build.Finish();
    }

    public void OnBake() { }

    protected override void OnEnable()
    {
        try { Create(); }
        // The level opens without the stand rather than not at all.
        finally { IsCreated = true; }
    }

    /// <summary>
    /// The override counts only for None; with another type it is ignored, and without game data
    /// the answer is null.
    /// </summary>
    static Material? GetMaterial(MaterialType type, Material? overrided) => type == MaterialType.None ? overrided : GameData.Instance?.GetMaterial((int)type);

    void Connect(StandBuild build)
    {
        if (ConnectedStand is not { } other) return;
        if (Type == SupportStandType.StraightSteelStructure || other.Type == SupportStandType.StraightSteelStructure)
        {
            // Only the beams are left out: Create goes on and finishes the stand.
            Log.Error($"ERROR! STAND TYPE CONNECTION COMING SOON (or not): '{Name}'");
            return;
        }
        // Beams run from the last stand of the row behind to the first of the row ahead. Which is
        // which depends on whether the other lies within 90 degrees of this one's forward axis.
        var (from, to) = Vectors.Angle(Transform.Forward, other.Transform.Position - Transform.Position) < 90 ? (this, other) : (other, this);
        var up = (to.LeftStartPosition - from.LeftEndPosition).Normalised().Turned(90, Transform.Right);
        build.Beam(from.LeftEndPosition, to.LeftStartPosition, up, hasEnds: true);
        build.Beam(from.RightEndPosition, to.RightStartPosition, up, hasEnds: true);
    }
}
