namespace Brackenride;

/// <summary>The deck of a ramp: its line, its size and what it is made of. Metres and degrees.</summary>
public sealed class RampParameters
{
    public RampType RampType = RampType.Curve;
    public float Width = 2;
    public float Thickness = 0.2f;

    /// <summary>What the profile's lowest and highest point are apart.</summary>
    public float Height = 5;

    public float Length = 30;

    /// <summary>The profile of a <see cref="RampType.Curve"/> ramp. Only its shape counts: it is stretched to length and height.</summary>
    public AnimationCurve? CustomCurve;

    public Circle CircleData = new();
    public Loop LoopData = new();
    public bool AddCollider = true;

    /// <summary>Lets the two lengths below say how finely the deck is cut; else they are 1 and 999.</summary>
    public bool OverridePresision;

    /// <summary>Bends are cut no finer than this.</summary>
    public float TriOptimization_Length = 1;

    /// <summary>Straights are cut at least this often.</summary>
    public float TriOptimization_MaxLength = 10;

    /// <summary>Shows single boards in place of a closed deck; borders are left out then.</summary>
    public bool UsePlanks;

    public float PlankWidth = 0.4f;
    public float PlankGap = 0.1f;
    public float MaxRotationAnglee = 1;

    /// <summary>In half deck widths.</summary>
    public float PlankMaxPositionOffset_ = 0.5f;

    public float PlankMaxLengthOffset_ = 0.5f;

    /// <summary>Two beams along the boards.</summary>
    public bool PlankDrawUnderPlanks_ = true;

    public bool PlankDrawUnderPlanksOnTop;
    public float PlankUnderPlankPositionFromEdge = 0.1f;
    public float PlankUnderPlankWidht_ = 0.15f;
    public float PlankUnderPlankHeight_ = 0.15f;

    /// <summary>A block with upright sides, without borders and stands.</summary>
    public bool CreateSolid;

    public RampData.RampMaterial Material;
    public RampData.PlankMaterial PlankMaterial;
    public Material? OverridedMaterial;

    /// <summary>Deck widths that one repeat of the texture covers.</summary>
    public float UVScale = 1;

    public bool FlipUV;

    /// <summary>An arc that begins level at the ramp's place, unless <see cref="StartAngle"/> turns it.</summary>
    public sealed class Circle
    {
        public float Radius = 10;
        public float StartAngle;
        public float InscribedAngle = 150;
    }

    /// <summary>A loop with a straight way in and out.</summary>
    public sealed class Loop
    {
        public float Radius = 8;
        public float ShiftLength = 10;
    }
}
