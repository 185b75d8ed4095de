namespace Brackenride;

/// <summary>What a ramp stands on. Metres and degrees.</summary>
public sealed class SupportBeams
{
    public bool CreatSupportBeams = true;

    /// <summary>Lets a level's first build measure the legs down to the ground.</summary>
    public bool AutoRaycastLength = true;

    public SupportBeamType Type = SupportBeamType.AFork;
    public int NumberOfOfStands = 1;
    public float VerticalBeamLenght = 20;

    /// <summary>How far the legs of an <see cref="SupportBeamType.AFork"/> are splayed.</summary>
    public float VerticalBeamAngle = 20;

    public float BeamWidth = 0.1f;

    /// <summary>How far the cross beam sticks out beyond each edge of the deck.</summary>
    public float SupportBeamOutsideAmount = 1;

    public float DistanceBetweenHorizontalBeams = 5;
    public float HorizontalBeamAngle = 15;
    public float ChainLength = 0.5f;
    public float ChainThickness = 0.075f;

    /// <summary>How far a side mount sticks out on the level's left.</summary>
    public float LeftOverAbount = 5;

    public float RightOverAbount = 1;

    /// <summary>Puts the stands where the values below say, as shares of the ramp.</summary>
    public bool OverrideStandPositions;

    public float OverridedPosition;
    public float[] OverridedPositionArray = [];
    public SingleSupportBeamParameters[] SingleSupportBeamParameters = [];

    /// <summary>Cuts the scaffolding evenly into cells of about <see cref="ScaffoldingAutoSizeTargetDivision"/>.</summary>
    public bool ScaffoldingUseAutoSize;

    public float ScaffoldingVerticalDivision = 6;
    public float ScaffoldingHorizontalDivision = 7;
    public int ScaffoldingAutoSizeTargetDivision = 7;
    public float ScalloldingBasePoleWidth = 0.25f;
    public float ScaffoldingSupportPoleWidth = 0.05f;
    public float ScaffoldingExtraLengthOnTop = 5;
    public float ScaffoldingExtraLengthOnBottom = 15;

    /// <summary>How many of the diagonals are there, by chance.</summary>
    public float ScaffoldingDiagonalPercentage01 = 1;

    /// <summary>Leaves out what would stand above the deck.</summary>
    public bool ScaffoldingTrimAboveStructure;

    public bool ScaffoldingDrawCornerBricks = true;
    public float ScaffoldingCornerBrickWidth = 0.35f;
    public RampData.SupportStandMaterial Material;
    public Material? OverridedMaterial;

    /// <summary>The share of the ramp at which a stand is due. None when it was given no place.</summary>
    public float? PlaceOf(int stand)
    {
        if (!OverrideStandPositions) return NumberOfOfStands == 1 ? 0.5f : Math.Clamp(stand / (NumberOfOfStands - 1f), 0.01f, 0.99f);
        if (NumberOfOfStands == 1 && OverridedPosition > 0) return OverridedPosition;
        return stand < OverridedPositionArray.Length ? OverridedPositionArray[stand] : null;
    }
}
