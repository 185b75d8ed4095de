namespace Brackenride;

/// <summary>Which levels the level map shows and leads on to.</summary>
public enum LevelSelectFilter
{
    NoFilter = 0,

    /// <summary>Those that are still to be finished.</summary>
    LevelCompletion = 1,

    /// <summary>Those with stars left to win.</summary>
    LevelStars = 2,

    /// <summary>Those with something left to find.</summary>
    SecretCollectibles = 3,
}
