namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Decks to a beat, there for two seconds and away for one. First one alone, then rows in which each comes half a beat behind the one before,
    /// so that whoever starts with the first finds the others in time. Then the same decks hang in the way, and it is the pause that lets one through:
    /// the second bar opens when the first one has closed, so that one has to stop between them.
    /// </summary>
    static LevelRecipe Blink => new(223)
    {
        Ride = () => new Course(TrackSupport.Scaffolding)
            .Flat(18)
            .BlinkingDeck(length: 7, on: 2.4f, off: 1.2f).Flat(14)
            .BlinkingDeck(length: 8, on: 2.4f, off: 1.2f).BlinkingDeck(length: 8, on: 2.4f, off: 1.2f, delay: 0.5f).MoneyBox(above: 2.6f, ahead: -5).Flat(8)
            .Checkpoint().Flat(12)
            .WideView().Climb(angle: 30, rise: 5).Flat(22).CloseView()
            .WideView().BlinkingDeck(length: 8, on: 2.6f, off: 1).BlinkingDeck(length: 8, on: 2.6f, off: 1, delay: 0.5f)
            .BlinkingDeck(length: 8, on: 2.6f, off: 1, delay: 1).Flat(10).CloseView()
            .Checkpoint().SittingBirds(ahead: 6, count: 4).Flat(8)
            .WideView(lookDown: 1).Ledge(drop: 2.5f, landingAngle: 18).MoneyBox(above: 2.2f, ahead: 6).Straight(7).Flat(26)
            .LowDeck().Flat(20)
            .BlinkingDeck(length: 8, on: 2.2f, off: 1.2f).Flat(10).BlinkingDeck(length: 8, on: 2.2f, off: 1.2f, delay: 0.6f).Flat(8).CloseView()
            .Checkpoint().Flat(24)
            .WideView().BlinkingBar(on: 1.8f, off: 1.7f).Flat(14).BlinkingBar(on: 1.8f, off: 1.7f, delay: 1.8f).Flat(16)
            .Climb(angle: 45, rise: 7, footRadius: 6).Flat(8).Descent(angle: 20, fall: 6).Flat(22)
            .BlinkingDeck(length: 9, on: 2.6f, off: 1).MoneyBox(above: 2.8f, ahead: -5)
            .BlinkingDeck(length: 9, on: 2.6f, off: 1, delay: 0.5f).Flat(14).CloseView()
            .Finish(rollOut: 70),
    };
}
