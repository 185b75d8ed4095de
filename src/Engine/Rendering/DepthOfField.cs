namespace Brackenride.Engine;

/// <summary>How the distance goes out of focus: from and to metres, how much, and how many pixels wide.</summary>
public readonly record struct DepthOfField(float From, float To, float Amount, float Radius)
{
    public static readonly DepthOfField Ride = new(26, 90, 0.7f, 3);

    /// <summary>For a bike or a rider seen from near.</summary>
    public static readonly DepthOfField Portrait = new(5.5f, 16, 1, 7);

    public static readonly DepthOfField None = new(900, 1000, 0, 0);
}
