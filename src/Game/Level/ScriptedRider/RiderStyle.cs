namespace Brackenride;

/// <summary>How much a scripted rider minds risk, and how much he is in a hurry.</summary>
public sealed record RiderStyle
{
    /// <summary>Rides nearly everything without a fall: levels are tried with him.</summary>
    public static readonly RiderStyle Safe = new();

    /// <summary>Rides for the best time.</summary>
    public static readonly RiderStyle Fast = new()
    {
        PriceOfSecond = 40,
        PriceOfHardLanding = 0,
        LandingMargin = 0.03f,
        FirstAction = 0.6f,
        Speeds = [.. Safe.Speeds, 22.5f, 26, 31, 38, 50],
    };

    public float PriceOfSecond { get; init; } = 12;

    public float PriceOfHardLanding { get; init; } = 0.35f;

    /// <summary>The share of a flight by which he may land too short or too far.</summary>
    public float LandingMargin { get; init; } = 0.07f;

    /// <summary>Seconds for which a plan's first action is held.</summary>
    public float FirstAction { get; init; } = 0.35f;

    public float PriceOfJump { get; init; } = 30;

    /// <summary>Metres per second above which he feels uneasy, and what each metre above that costs him.</summary>
    public float LikedSpeed { get; init; } = float.PositiveInfinity;

    public float PriceOfSpeed { get; init; } = 10;

    /// <summary>Seconds by which he answers late when the bike tips over. People need a fifth of one.</summary>
    public float Reaction { get; init; }

    /// <summary>Metres that he thinks ahead.</summary>
    public float Sight { get; init; } = 40;

    /// <summary>Metres per second that he thinks of riding on at.</summary>
    public float[] Speeds { get; init; } = [0, 2.5f, 4, 6, 8, 10, 12, 14, 16.5f, 19];

    /// <summary>
    /// Somebody else with the same mind: each number stands for another rider, who rides the same way each time.
    /// A level is only wrong when none of ten gets through.
    /// </summary>
    public RiderStyle Other(int seed)
    {
        var random = new Random(seed);
        return this with
        {
            PriceOfSecond = Between(6, 60),
            FirstAction = Between(0.2f, 0.8f),
            LandingMargin = Between(0.01f, 0.09f),
            PriceOfJump = Between(3, 60),
            Sight = Between(25, 60),
        };

        float Between(float from, float to) => from * MathF.Pow(to / from, random.NextSingle());
    }
}
