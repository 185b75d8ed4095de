namespace Brackenride;

/// <summary>How much a level asks of its rider.</summary>
public enum Difficulty
{
    Null = 0,
    Beginner = 1,
    Easy = 2,
    EasyMedium = 3,
    Medium = 4,
    MediumHard = 5,
    Hard = 6,
    VeryHard = 7,
    Extreme = 8,
}
