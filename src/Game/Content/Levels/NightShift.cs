namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// A bonus: after work, the junkyard's people have welded themselves loops. Who holds the gas gets round;
    /// the fun is to come out of one straight into the next thing. Only a low deck before the last two wants a brake.
    /// </summary>
    static LevelRecipe NightShift => new(301)
    {
        Hour = Hour.Night,
        Ride = () => new Course(TrackSupport.Girders)
            .Flat(8).Sign(SignKind.Gas).Crowd(ahead: 10, isLarge: true).Flat(27)
            .WideView(lookDown: -2.5f, farther: 6, ahead: 0).Loop(radius: 9).Flat(17).CloseView()
            .Rollers(count: 4, height: 0.6f, waveLength: 11).MoneyBox(above: 2.6f, ahead: -6).Flat(8)
            .Checkpoint().Drums().Flat(34)
            .WideView(lookDown: -2.5f, farther: 6, ahead: 0).Loop(radius: 10).Flat(12).CloseView().WideView().Flat(8)
            .On(TrackSupport.Panels).Kicker(lipAngle: 15, radius: 16).MoneyBox(above: 3.8f, ahead: 9)
            .Gap(length: 6, rise: -1, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(14).Flat(16).CloseView()
            .Climb(angle: 30, rise: 7).Flat(10)
            .Checkpoint().Gantry().Flat(24)
            .WideView(lookDown: 1).LowDeck().Flat(10).CloseView()
            .WideView().Descent(angle: 18, fall: 7).Flat(5).CloseView()
            .WideView(lookDown: -3, farther: 5, ahead: 0).Flat(16)
            .Loop(radius: 11).Flat(29).Loop(radius: 12).MoneyBox(above: 2.4f, ahead: 6).Flat(24).CloseView()
            .Climb(angle: 18, rise: 7).Flat(20)
            .Finish(rollOut: 115),
    };
}
