namespace Brackenride;

/// <summary>
/// A bike's place among the components of a frame: decks move and take it along, it finds its place in the level, its wheels look at the ground,
/// then it rides, then all others see where it is.
/// </summary>
static class BikeOrder
{
    public const int Glides = -60;
    public const int Decks = -50;
    public const int Carriers = -40;
    public const int Place = -30;
    public const int Wheels = -20;
    public const int Bike = -10;

    /// <summary>After the run's clocks, which tell recorded rides their time.</summary>
    public const int Drives = 10;
}
