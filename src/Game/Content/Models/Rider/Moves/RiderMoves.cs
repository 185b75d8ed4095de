/*
 * Defines a few base stances and derives all the standing clips from them: each method varies a
 * stance using with, lists the variants with times in seconds, and ClipOfStances makes the clip.
 * The clips are built once, while the class is initialised. Static members are set in the order
 * they are written, so the stances must stay above the clips that use them, and Loose above
 * FistsUp. Clips marked as loops end in the stance they begin with; the others that move start and
 * finish in AtEase.
 */
namespace Brackenride;

/// <summary>The clips of riders who stand beside their bikes, each a few stances long.</summary>
static class RiderMoves
{
    /// <summary>The object whose children are the <see cref="RiderHandle"/>s.</summary>
    public const string Handles = "Handles";

    /// <summary>One hand on his hip.</summary>
    public static readonly RiderStance AtEase = new();

    /// <summary>The weight on the other leg, a hand on each hip.</summary>
    static readonly RiderStance Poised = new()
    {
        Hips = new(-0.050f, 0.925f, 0), Back = new(-1, 6, 5), Look = new(3, -6, 0),
        LeftFoot = new(-0.09f, 0, -0.03f), RightFoot = new(0.16f, 0, 0.11f), LeftFootTurn = new(0, -10, 0), RightFootTurn = new(0, 26, 0),
        LeftHand = new(-0.195f, 0.985f, 0.005f), LeftHandTurn = new(0, 105, 90), RightHand = new(0.275f, 0.80f, 0.08f), RightHandTurn = new(80, 18, 0),
    };

    /// <summary>
    /// The base for most of the moves. The hands mirror each other: x changes sign in a place, y
    /// and z in a turn, while the turn about x stays the same. Keep to this when you change a
    /// symmetrical stance.
    /// </summary>
    static readonly RiderStance Loose = new()
    {
        Hips = new(0, 0.935f, 0), Back = new(2, 0, 0), LeftFoot = new(-0.11f, 0, 0.02f), RightFoot = new(0.11f, 0, -0.01f),
        LeftFootTurn = new(0, -12, 0), RightFootTurn = new(0, 12, 0),
        LeftHand = new(-0.275f, 0.80f, 0.06f), RightHand = new(0.275f, 0.80f, 0.06f), LeftHandTurn = new(80, -18, 0), RightHandTurn = new(80, 18, 0),
    };

    /// <summary>
    /// The feet aren't named here, so they stay where Loose has them.
    /// </summary>
    static readonly RiderStance FistsUp = Loose with
    {
        Hips = new(0, 0.935f, 0), Back = new(-6, 0, 0), Look = new(14, 0, 0),
        LeftHand = new(-0.34f, 1.78f, 0.06f), RightHand = new(0.34f, 1.78f, 0.06f), LeftHandTurn = new(-80, 10, 0), RightHandTurn = new(-80, -10, 0),
    };

    /// <summary>
    /// A single key is enough for a stance that is simply held.
    /// </summary>
    public static AnimationClip Idle { get; } = new ClipOfStances("Idle", loops: true) { (0, AtEase) }.Clip;

    /// <summary>
    /// Carries the same clip name as Idle, so the two can't be told apart by name.
    /// </summary>
    public static AnimationClip IdleFemale { get; } = new ClipOfStances("Idle", loops: true) { (0, Poised) }.Clip;

    /// <summary>Waves at the onlooker.</summary>
    public static AnimationClip[] Greetings { get; } = [Wave(), Salute()];

    /// <summary>
    /// Both loop, and each ends with a hold of about a second or more before it starts again.
    /// </summary>
    public static AnimationClip[] Wins { get; } = [Cheer(), Fist()];

    public static AnimationClip[] Losses { get; } = [Slump(), Shrug()];

    public static AnimationClip Walk { get; } = MakeWalk();

    /// <summary>
    /// All three run once from AtEase back to AtEase, so they join on to Idle without a jump.
    /// </summary>
    public static AnimationClip[] IdleBreaks { get; } = [Stretch(), LookRound(), KickDust()];

    /// <summary>Pulls the helmet down, tugs at the jersey, tries the trousers on.</summary>
    public static AnimationClip[] NewItems { get; } = [SettleHelmet(), TugJersey(), TryTrousers()];

    static AnimationClip Wave()
    {
        var up = AtEase with { Back = new(-2, 0, 4), Look = new(6, 0, 0), LeftHand = new(-0.36f, 1.62f, 0.14f), LeftHandTurn = new(-85, 0, 0) };
        // Only the left hand differs between the two, swinging between x = -0.50 and -0.28 and
        // tilting with it; a full swing takes half a second.
        RiderStance outwards = up with { LeftHand = new(-0.50f, 1.56f, 0.14f), LeftHandTurn = new(-85, 0, 28) },
            inwards = up with { LeftHand = new(-0.28f, 1.62f, 0.14f), LeftHandTurn = new(-85, 0, -14) };
        return new ClipOfStances("Wave")
            { (0, AtEase), (0.35f, outwards), (0.6f, inwards), (0.85f, outwards), (1.1f, inwards), (1.35f, outwards), (1.8f, AtEase) }.Clip;
    }

    static AnimationClip Salute()
    {
        var hand = AtEase with { Back = new(-3, 0, 0), Look = new(4, 0, 0), LeftHand = new(-0.175f, 1.58f, 0.16f), LeftHandTurn = new(-40, 40, 40) };
        // The same stance at 0.3 and 0.9 holds the salute; the hand then flicks up and forwards
        // within 0.2 seconds.
        return new ClipOfStances("Salute")
            { (0, AtEase), (0.3f, hand), (0.9f, hand), (1.1f, hand with { LeftHand = new(-0.34f, 1.60f, 0.32f) }), (1.6f, AtEase) }.Clip;
    }

    static AnimationClip Cheer()
    {
        var crouch = Loose with
            { Hips = new(0, 0.78f, -0.03f), Back = new(20, 0, 0), LeftHand = new(-0.30f, 0.90f, 0.18f), RightHand = new(0.30f, 0.90f, 0.18f) };
        // The hips rise 0.265 above standing and the feet 0.24, so the legs stay nearly as long as
        // they were. The hands keep the height they have in FistsUp.
        var jump = FistsUp with { Hips = new(0, 1.20f, 0), LeftFoot = new(-0.13f, 0.24f, -0.05f), RightFoot = new(0.13f, 0.24f, 0.03f),
            LeftFootTurn = new(35, -12, 0), RightFootTurn = new(25, 12, 0) };
        return new ClipOfStances("Cheer", loops: true)
        {
            (0, FistsUp), (0.25f, crouch), (0.5f, jump), (0.75f, crouch), (1.0f, jump),
            (1.25f, crouch with { Hips = new(0, 0.85f, 0) }), (1.55f, FistsUp), (2.6f, FistsUp),
        }.Clip;
    }

    static AnimationClip Fist()
    {
        var draw = Loose with { Hips = new(0.02f, 0.86f, 0), Back = new(12, -14, 0), RightHand = new(0.30f, 1.02f, 0.16f), RightHandTurn = new(-20, -10, 0) };
        var punch = Loose with { Back = new(-8, 12, -4), Look = new(16, 0, 0), RightHand = new(0.26f, 1.82f, 0.10f),
            RightHandTurn = new(-80, -8, 0), LeftHand = new(-0.195f, 0.985f, 0.005f), LeftHandTurn = new(0, 105, 90) };
        // Opens on the raised fist rather than the draw, so the loop can go from its long hold at
        // the end straight back to the start.
        return new ClipOfStances("Fist", loops: true) { (0, punch), (0.35f, draw), (0.55f, punch), (0.9f, draw), (1.1f, punch), (2.5f, punch) }.Clip;
    }

    static AnimationClip Slump()
    {
        var low = Loose with { Hips = new(0, 0.90f, -0.03f), Back = new(17, 0, 0), Look = new(-34, 0, 0),
            LeftHand = new(-0.21f, 0.78f, 0.16f), RightHand = new(0.21f, 0.78f, 0.16f) };
        // The head swings 14 degrees to each side, then rests from 2.5 to 3.6. Equal stances at
        // both ends keep the loop smooth.
        return new ClipOfStances("Slump", loops: true)
            { (0, low), (0.9f, low with { Look = new(-32, 14, 0) }), (1.7f, low with { Look = new(-32, -14, 0) }), (2.5f, low), (3.6f, low) }.Clip;
    }

    static AnimationClip Shrug()
    {
        var hands = Loose with { Back = new(4, 0, 0), Look = new(-8, 0, 6), LeftHand = new(-0.44f, 1.12f, 0.20f), RightHand = new(0.44f, 1.12f, 0.20f),
            LeftHandTurn = new(-10, -40, 150), RightHandTurn = new(-10, 40, -150) };
        var down = Loose with { Back = new(10, 0, 0), Look = new(-24, 0, 0) };
        // The hips rise from 0.935 to 0.95 while the hands are out, so the held shrug isn't quite
        // still.
        return new ClipOfStances("Shrug", loops: true)
            { (0, down), (0.4f, hands), (1.2f, hands with { Hips = new(0, 0.95f, 0) }), (1.7f, down), (3.4f, down) }.Clip;
    }

    /// <summary>Two steps; the feet stay where they are on the ground while they carry him.</summary>
    static AnimationClip MakeWalk()
    {
        // The foot on the ground goes from 0.30 in front to 0.30 behind in one step of 0.30
        // seconds. Whatever moves him must therefore advance 2 units a second, or the feet slide;
        // a change to stride or step changes that speed.
        const float stride = 0.30f, lift = 0.11f, swing = 0.20f, step = 0.30f;
        // At 0 the left foot is in front; at 0.15 the right one passes it, lifted; at 0.30 they
        // have changed places. The second half does the same with the left foot lifted, and 0.60
        // repeats the start. The hips are lowest at full stride, 0.915, and highest in passing,
        // 0.945.
        return new ClipOfStances("Walk", loops: true)
        {
            (0, Step(stride, 0, -stride, 0, 0.915f)), (step / 2, Step(0, 0, 0, lift, 0.945f)), (step, Step(-stride, 0, stride, 0, 0.915f)),
            (step * 1.5f, Step(0, lift, 0, 0, 0.945f)), (step * 2, Step(stride, 0, -stride, 0, 0.915f)),
        }.Clip;

        // Everything follows from the feet. A hand swings against the foot on its side: with the
        // left foot at 0.30, the left hand is at 0.05 - 0.20 = -0.15. A foot lifted by 0.11 tips
        // by 0.11 * 260, about 29 degrees, and one on the ground stays flat.
        static RiderStance Step(float left, float leftUp, float right, float rightUp, float height) => Loose with
        {
            Hips = new(0, height, 0), Back = new(5, left * 18, 0),
            LeftFoot = new(-0.085f, leftUp, left), RightFoot = new(0.085f, rightUp, right),
            LeftFootTurn = new(leftUp * 260, -6, 0), RightFootTurn = new(rightUp * 260, 6, 0),
            LeftHand = new(-0.26f, 0.84f, 0.05f - left / stride * swing), RightHand = new(0.26f, 0.84f, 0.05f - right / stride * swing),
        };
    }

    static AnimationClip Stretch()
    {
        var up = FistsUp with { Back = new(-10, 0, 0), LeftHand = new(-0.16f, 1.84f, 0), RightHand = new(0.16f, 1.84f, 0), Look = new(20, 0, 0) };
        // The arms stay overhead while the back leans 12 degrees to one side and then the other.
        return new ClipOfStances("Stretch")
            { (0, AtEase), (0.8f, up), (1.5f, up with { Back = new(-8, 0, 12) }), (2.2f, up with { Back = new(-8, 0, -12) }), (3.1f, AtEase) }.Clip;
    }

    static AnimationClip LookRound()
    {
        var left = AtEase with { Look = new(4, -48, 0), Back = new(1, -14, -2) };
        // The back turns a little with the head, 14 degrees to its 48. On the second side the look
        // drifts from 44 to 40 instead of stopping dead.
        return new ClipOfStances("LookRound") { (0, AtEase), (0.5f, left), (1.4f, left), (2, AtEase with { Look = new(0, 44, 0), Back = new(1, 12, -2) }),
            (2.8f, AtEase with { Look = new(6, 40, 0), Back = new(1, 12, -2) }), (3.4f, AtEase) }.Clip;
    }

    static AnimationClip KickDust()
    {
        var back = AtEase with { LeftFoot = new(-0.15f, 0.06f, -0.18f), LeftFootTurn = new(30, -12, 0), Look = new(-24, -8, 0) };
        var kick = AtEase with { LeftFoot = new(-0.16f, 0.07f, 0.34f), LeftFootTurn = new(-14, -12, 0), Look = new(-26, -8, 0), Back = new(-5, 0, -3) };
        // Drawing back takes 0.4 seconds at first, the kick only 0.2, which gives it its snap. The
        // foot stays slightly raised in both stances.
        return new ClipOfStances("KickDust") { (0, AtEase), (0.4f, back), (0.6f, kick), (1, back), (1.2f, kick), (1.8f, AtEase) }.Clip;
    }

    static AnimationClip SettleHelmet()
    {
        var hold = Loose with { Back = new(2, 0, 0), Look = new(-14, 0, 0), LeftHand = new(-0.20f, 1.56f, 0.10f), RightHand = new(0.20f, 1.56f, 0.10f),
            LeftHandTurn = new(-50, 40, 60), RightHandTurn = new(-50, -40, -60) };
        var proud = AtEase with { Look = new(12, -18, 0), Back = new(-5, -6, 0) };
        // The hands hold still at the helmet while the head moves between them, which looks like
        // settling it. The clip is named for the item, NewHelmet, not for the method.
        return new ClipOfStances("NewHelmet") { (0, AtEase), (0.35f, hold), (0.55f, hold with { Look = new(8, 0, 0) }),
            (0.75f, hold with { Look = new(-6, 10, 0) }), (1.2f, proud), (1.9f, proud), (2.3f, AtEase) }.Clip;
    }

    static AnimationClip TugJersey()
    {
        var hem = Loose with { Back = new(8, 0, 0), Look = new(-30, 0, 0), LeftHand = new(-0.15f, 1.02f, 0.19f), RightHand = new(0.15f, 1.02f, 0.19f),
            LeftHandTurn = new(10, 50, 60), RightHandTurn = new(10, -50, -60) };
        var chest = Loose with { Back = new(-9, 0, 0), Look = new(8, 0, 0), LeftHand = new(-0.215f, 0.985f, -0.02f),
            RightHand = new(0.215f, 0.985f, -0.02f), LeftHandTurn = new(0, 105, 90), RightHandTurn = new(0, -105, -90) };
        // From 0.4 to 0.8 only the back moves, 8 to 2 and back to 8 degrees, with the hands fixed
        // at the hem: that makes the tug. Then the hands go to the hips.
        return new ClipOfStances("NewTorso")
            { (0, AtEase), (0.4f, hem), (0.6f, hem with { Back = new(2, 0, 0) }), (0.8f, hem), (1.2f, chest), (1.9f, chest), (2.3f, AtEase) }.Clip;
    }

    static AnimationClip TryTrousers()
    {
        var squat = Loose with
            { Hips = new(0, 0.62f, -0.13f), Back = new(26, 0, 0), LeftHand = new(-0.20f, 0.72f, 0.26f), RightHand = new(0.20f, 0.72f, 0.26f) };
        // The hips shift 0.06 towards the right foot, which carries him while the left one is
        // raised.
        var knee = Loose with { Hips = new(0.06f, 0.925f, 0), Look = new(-26, -10, 0), LeftFoot = new(-0.13f, 0.34f, 0.20f), LeftFootTurn = new(20, -8, 0) };
        // Passes through Loose on the way up from the squat, so that he stands on both feet before
        // he lifts one.
        return new ClipOfStances("NewLegs")
            { (0, AtEase), (0.4f, squat), (0.8f, Loose), (1.15f, knee), (1.5f, knee with { LeftFootTurn = new(20, -24, 0) }), (2, AtEase) }.Clip;
    }
}
