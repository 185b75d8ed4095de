namespace Brackenride;

/// <summary>What one look at an ad has earned.</summary>
public sealed record AdValue(long Micros, string Currency)
{
    /// <summary>In whole units of the currency.</summary>
    public float Amount => Micros / 1_000_000f;
}
