namespace Brackenride;

/// <summary>The full place of each hundredth sample: the compact form keeps differences only, whose rounding adds up.</summary>
public struct ErrorCorrection
{
    public float Y;
    public float Z;
}
