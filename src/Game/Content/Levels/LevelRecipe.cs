namespace Brackenride;

/// <summary>One level as its designer describes it.</summary>
public sealed record LevelRecipe(int Number, string Name, Theme Theme, Difficulty Difficulty)
{
    /// <summary>Seconds; so is the next.</summary>
    public required float ThreeStars { get; init; }

    public required float TwoStars { get; init; }

    /// <summary>What the rider meets, from the start to the goal.</summary>
    public required Func<Course> Ride { get; init; }
}
