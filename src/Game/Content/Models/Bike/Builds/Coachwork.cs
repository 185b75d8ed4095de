namespace Brackenride;

/// <summary>
/// All that makes one kind of bike look unlike the others: what clothes it, its wheels, and how its rider sits. Frame, engine and suspension are there already.
/// </summary>
abstract class Coachwork
{
    static readonly Coachwork[] _all =
    [
        new MotocrossCoachwork(), new TrialsCoachwork(), new ClassicCoachwork(), new MinibikeCoachwork(), new FactoryCoachwork(),
        new DragsterCoachwork(), new RallyCoachwork(), new BeakCoachwork(), new ChopperCoachwork(), new SuperbikeCoachwork(),
    ];

    public virtual WheelSpec FrontWheel => WheelSpec.Knobbly(0.088f);

    public virtual WheelSpec RearWheel => WheelSpec.Knobbly(0.116f);

    public virtual bool HasTwoCylinders => false;

    /// <summary>Without a chain a shaft drives the rear wheel, which may then be as wide as it likes.</summary>
    public virtual bool HasChain => true;

    public virtual bool HasHandGuards => false;

    /// <summary>A black one below the seat, for bikes with covers in front of it.</summary>
    public virtual bool HasAirBox => true;

    /// <summary>A padded bar across the handlebar.</summary>
    public virtual bool HasCrossbar => false;

    /// <summary>Degrees that the rider sits more upright than on a motocross bike.</summary>
    public virtual float Upright => 0;

    public virtual Vector3 Seat => BikeDrawing.Seat;

    public virtual Vector3 Peg => BikeDrawing.Peg;

    /// <summary>Where the gases leave, on the drawing.</summary>
    public virtual Vector3 ExhaustTip => BikeDrawing.ExhaustTip;

    /// <summary>Metres that the handlebar is higher than on a motocross bike.</summary>
    public virtual float BarRise => 0;

    /// <summary>Metres that frame and air box are lower below the seat.</summary>
    public virtual float TailDrop => 0;

    /// <summary>How far the fork leans back on top of the usual, in metres for each metre up.</summary>
    public virtual float Rake => 0;

    public static Coachwork Of(BikeBuild build) => _all[(int)build];

    /// <summary>The colour of a place on the side.</summary>
    public abstract Vector3 PaintAt(LiveryBrush brush, float z, float y);

    /// <summary>
    /// Moves a point of the common parts, and of the rider's places, to where this bike has it.
    /// Wheels, engine and suspension stay where the physics wants them.
    /// </summary>
    public Vector3 Bend(Vector3 p)
    {
        var tail = Noise.SmoothStep(-0.05f, -0.25f, p.Z) * Noise.SmoothStep(0.62f, 0.80f, p.Y);
        var front = Noise.SmoothStep(0.05f, 0.30f, p.Z) * MathF.Max(0, p.Y - BikeDrawing.FrontAxle.Y);
        return p + new Vector3(0, Noise.SmoothStep(1.08f, 1.18f, p.Y) * BarRise - tail * TailDrop, -front * Rake);
    }

    /// <summary>Tank, seat, covers, exhaust and all else that is bolted to the frame.</summary>
    public abstract void Frame(BikePiece piece, BikeLook look);

    /// <summary>What turns with the handlebar, above the springs.</summary>
    public abstract void FrontEnd(BikePiece piece, BikeLook look);

    /// <summary>What goes up and down with the front wheel.</summary>
    public virtual void Fork(BikePiece piece, BikeLook look) { }

    /// <summary>What goes up and down with the rear wheel.</summary>
    public virtual void SwingArm(BikePiece piece, BikeLook look) { }
}
