namespace Brackenride;

public static class LowDecks
{
    /// <summary>
    /// A short deck that lies lower than the track before and behind it. Whoever comes fast flies over it and against the far side;
    /// whoever rolls down onto it has just room enough for a new run-up, and needs it.
    /// </summary>
    public static Course LowDeck(this Course course, float gap = 7) =>
        course.Ledge(drop: 2).Flat(6.5f).Kicker(lipAngle: 30, radius: 5).Gap(gap, rise: 0.4f, landingAngle: 10).Straight(6);
}
