/*
 * Builds the meshes of a bike and keeps them for every later request with an equal look and
 * quality. Callers come in through Of, which runs the private constructor only for a new key. The
 * constructor draws five pieces and two wheels, bends and places the pieces, bakes the shading
 * while they stand together, and only then moves each into its own frame and makes meshes of it.
 * Each step works on the vertices that the one before has left, so their order matters.
 */
namespace Brackenride;

/// <summary>All meshes of one look of bike, built once and shared by every bike that wears it.</summary>
sealed class BikeMeshes
{
    /// <summary>Surfaces this near take light from each other.</summary>
    const float OcclusionReach = 0.21f;

    static readonly SharedAssets<(BikeLook, ModelQuality), BikeMeshes> _known = new();

    BikeMeshes(BikeLook look, ModelQuality quality)
    {
        var detail = quality == ModelQuality.Full ? 0.75f : 0.35f;
        var coachwork = Coachwork.Of(look.Build);
        // Front and fork take pivot and direction from this point, so it has to be bent ahead of
        // their vertices; otherwise they would turn about a place that the bent bike no longer
        // has.
        var head = coachwork.Bend(BikeDrawing.SteeringHead);
        var body = new BikePiece(detail, BikeDrawing.SwingArmPivot);
        var front = new BikePiece(detail, head, BikeDrawing.FrontAxle - head);
        var fork = new BikePiece(detail, BikeDrawing.FrontAxle, head - BikeDrawing.FrontAxle);
        var arm = new BikePiece(detail, BikeDrawing.SwingArmPivot, BikeDrawing.RearAxle - BikeDrawing.SwingArmPivot);
        var shock = new BikePiece(detail, BikeDrawing.ShockTop, BikeDrawing.ShockFoot - BikeDrawing.ShockTop);

        FrameModel.Build(body, look);
        EngineModel.Build(body, look);
        ForkModel.Upper(front, look);
        CockpitModel.Build(front, look);
        coachwork.FrontEnd(front, look);
        ForkModel.Lower(fork, look);
        coachwork.Fork(fork, look);
        SwingArmModel.Arm(arm, look);
        SwingArmModel.Shock(shock, look);
        BikePiece[] pieces = [body, front, fork, arm, shock];
        // This comes before the build's own frame and swing arm are added, so those two stay as
        // they are drawn.
        foreach (var piece in pieces) piece.Bend(coachwork);

        // These are drawn for this kind of bike alone.
        coachwork.Frame(body, look);
        coachwork.SwingArm(arm, look);
        foreach (var piece in pieces) piece.Place();
        var frontWheel = new WheelModel(look, isFront: true, detail);
        var rearWheel = new WheelModel(look, isFront: false, detail);
        // Without a host or a window the meshes are built all the same, only with no baked
        // occlusion. It must run before Finish, which takes the pieces apart into frames of their
        // own.
        if (Host.Current is { HasWindow: true }) Shade(pieces, frontWheel, rearWheel, quality);

        Body = Finish(body, "body");
        FrontEnd = Finish(front, "front end");
        ForkLowers = Finish(fork, "fork");
        SwingArm = Finish(arm, "swing arm beam");
        Shock = Finish(shock, "shock");
        FrontWheel = new WheelMeshes(frontWheel);
        RearWheel = new WheelMeshes(rearWheel);
    }

    public Piece Body { get; }

    public Piece FrontEnd { get; }

    public Piece ForkLowers { get; }

    public Piece SwingArm { get; }

    public Piece Shock { get; }

    public WheelMeshes FrontWheel { get; }

    public WheelMeshes RearWheel { get; }

    /// <summary>
    /// Records compare by value, so two separate looks with equal members share one set, while a
    /// difference in any member, even the number, builds another.
    /// </summary>
    public static BikeMeshes Of(BikeLook look, ModelQuality quality) => _known.Get((look, quality), () => new BikeMeshes(look, quality));

    static void Shade(BikePiece[] pieces, WheelModel frontWheel, WheelModel rearWheel, ModelQuality quality)
    {
        // The wheels are drawn about their own centres and are moved to the axles here, so that
        // they darken the parts around them.
        var wheels = new MeshBuilder();
        wheels.Add(frontWheel.Solid, Matrix4x4.CreateTranslation(BikeDrawing.InBody(BikeDrawing.FrontAxle)));
        wheels.Add(rearWheel.Solid, Matrix4x4.CreateTranslation(BikeDrawing.InBody(BikeDrawing.RearAxle)));
        var all = new TriangleTree([.. pieces.Select(p => p.Plain), .. pieces.Select(p => p.Painted), wheels]);
        var rays = quality == ModelQuality.Full ? 28 : 14;
        foreach (var piece in pieces)
        {
            piece.Plain.BakeOcclusion(all, OcclusionReach, rays);
            piece.Painted.BakeOcclusion(all, OcclusionReach, rays);
        }
        // Wheels turn, so only what turns with them may darken them.
        foreach (var wheel in (ReadOnlySpan<WheelModel>)[frontWheel, rearWheel])
        {
            // Tree and wheel are both in the wheel's own frame, so nothing is moved. The reach is
            // halved to 0.105, and the sharp part gets half the rays: 14 at full quality, 7 below
            // it.
            var own = new TriangleTree(wheel.Solid, wheel.Sharp);
            wheel.Solid.BakeOcclusion(own, OcclusionReach / 2, rays);
            wheel.Sharp.BakeOcclusion(own, OcclusionReach / 2, rays / 2);
        }
    }

    static Piece Finish(BikePiece piece, string name)
    {
        piece.Painted.Move(0, piece.ToPiece);
        piece.Plain.Move(0, piece.ToPiece);
        // A half without vertices becomes null instead of an empty mesh, and BikeSurface then
        // makes no renderer for it.
        return new Piece(name, piece.Pivot, piece.Rotation,
            piece.Painted.Count == 0 ? null : piece.Painted.ToMesh($"bike {name}, painted"),
            piece.Plain.Count == 0 ? null : piece.Plain.ToMesh($"bike {name}"));
    }

    /// <summary>The meshes of a part that moves as one, and its rest pose in the frame of the bike's body.</summary>
    public sealed record Piece(string Name, Vector3 Pivot, Quaternion Rotation, Mesh? Painted, Mesh? Plain);

    public sealed class WheelMeshes(WheelModel model)
    {
        public Mesh Solid { get; } = model.Solid.ToMesh("wheel");

        /// <summary>Knobs and spokes.</summary>
        public Mesh Sharp { get; } = model.Sharp.ToMesh("sharp wheel");

        /// <summary>The band that fast knobs blur into.</summary>
        public Mesh Blurred { get; } = model.Blurred.ToMesh("blurred wheel");

        /// <summary>What fast spokes blur into, where there are any.</summary>
        public Mesh? Haze { get; } = model.Haze.Count == 0 ? null : model.Haze.ToMesh("haze of spokes");
    }
}
