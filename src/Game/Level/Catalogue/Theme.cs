namespace Brackenride;

/// <summary>The kind of country a level lies in: its ground, sky, dust and platforms.</summary>
public enum Theme
{
    Null = 0,
    Mountain = 1,
    Ocean = 2,
    Junkyard = 3,
    City = 4,
    Forest = 5,
    Island = 6,
    CityBeach = 7,
    Country = 8,
    Winter = 9,
    Swamp = 10,
    Mediterranean = 11,
    OldTown = 12,
}
