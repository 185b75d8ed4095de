namespace Brackenride;

/// <summary>Settings of the services, named as they are sent.</summary>
public sealed class CommonConfig
{
    public enum BannerType { Android, Admob, Mix }

    public BannerType bannerType;
    public bool expandBanner;
    public float timeExpandBanner;

    /// <summary>The game is out in the world, and players are asked to rate it.</summary>
    public bool isProduct;

    public int testSegment;

    /// <summary>Full-screen ads before one is followed by another small one.</summary>
    public int interstitialsBeforeMRECCount = 1;

    public int nextShowTimestamp;

    public static CommonConfig CreateDefault() => new();
}
