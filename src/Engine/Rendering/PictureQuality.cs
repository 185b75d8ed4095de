namespace Brackenride.Engine;

/// <summary>How much work goes into a picture.</summary>
public enum PictureQuality
{
    /// <summary>Plain light, for machines without a graphics card.</summary>
    Low,

    /// <summary>Shadows and relief, for small graphics cards.</summary>
    Medium,

    High,
}
