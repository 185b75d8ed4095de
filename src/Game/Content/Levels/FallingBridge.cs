namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Don't look back: every bridge breaks behind its rider, each one faster and longer than the one before. But look ahead: of an older bridge
    /// only one deck is left, low over the water. Whoever comes to it at the speed that he needed before flies over it and into the far side.
    /// </summary>
    static LevelRecipe FallingBridge => new(10)
    {
        Ride = () => new Course(TrackSupport.Posts)
            .Flat(16)
            .FallingBridge(length: 15, speed: 22).Flat(12)
            .Climb(angle: 18, rise: 4).Flat(4).Descent(angle: 16, fall: 4).Flat(10)
            .FallingBridge(length: 25, speed: 28).MoneyBox(above: 2.6f, ahead: -8).Flat(8)
            .Checkpoint().Mist(length: 70, sight: 60).Flat(8)
            .Ledge(drop: 1.5f).Flat(14)
            .WideView().HangingDeck(count: 5).On(TrackSupport.Trestles).Flat(10).CloseView()
            .Climb(angle: 26, rise: 6).Flat(12)
            .FallingBridge(length: 30, speed: 30).Flat(6)
            .Checkpoint().Flat(38)
            .WideView(lookDown: 1).MoneyBox(above: 0.3f, ahead: 12).LowDeck().Flat(12).CloseView()
            .Climb(angle: 32, rise: 6).Flat(3).Descent(angle: 20, fall: 6).Flat(10)
            .Lean().FallingBridge(length: 30, speed: 38).Flat(4)
            .Checkpoint().Flat(16)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14).MoneyBox(above: 3.4f, ahead: 7)
            .Gap(length: 8, rise: -1, landingAngle: 16)
            .On(TrackSupport.Posts).Straight(12).Flat(14).CloseView()
            .Finish(rollOut: 60),
    };
}
