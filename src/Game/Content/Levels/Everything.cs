namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// The exam: a little of all the other levels, and no time to think of which comes next. Speed alone ends at the first lift.
    /// Behind the boulder a train takes the rider through the town: time to breathe before the longest flight.
    /// </summary>
    static LevelRecipe Everything => new(237)
    {
        Hour = Hour.Night,
        Ride = () => new Course(TrackSupport.Girders)
            .PassingTrain(length: 840, speed: 55).Flat(12)
            .Rollers(count: 3, height: 0.8f, waveLength: 10).Flat(12)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14)
            .Gap(length: 9, rise: -0.8f, landingAngle: 15)
            .On(TrackSupport.Girders).Straight(12).Flat(10).CloseView()
            .Checkpoint().Flat(12)
            .Climb(angle: 55, rise: 8, footRadius: 5).Flat(8)
            .WideView(lookDown: -2, farther: 10).Descent(angle: 22, fall: 9).Flat(18).Loop(radius: 9).Flat(30).CloseView()
            .Islands(count: 3, length: 12, gap: 3, drop: 0.6f).Flat(8)
            .Checkpoint().Flat(12)
            .WideView().Lift(rise: 5, seconds: 2.2f, length: 8).Flat(14).CloseView()
            .SeeSaw(length: 9, pivot: 1.2f).Flat(6)
            .Step(0.4f).Gantry().Flat(16)
            .FallingBridge(length: 24, speed: 30).Flat(8)
            .Checkpoint().Flat(24)
            .WideView().BrokenWaves(count: 2, gap: 7).MoneyBox(above: 2.8f, ahead: -12).Flat(20).BlinkingBar(on: 2, off: 2).Flat(10).CloseView()
            .Climb(angle: 40, rise: 9).Flat(8)
            .Checkpoint().Flat(10)
            .WideView(farther: 8, ahead: -2).Boulder(speed: 50).Flat(20)
            .On(TrackSupport.Panels).Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 7, rise: -0.8f, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(9).Flat(12).CloseView()
            .Checkpoint().Flat(14)
            .WideView(farther: 8).TrainRide(travel: 24, speed: 54, wagons: 3).Flat(5).CloseView()
            .WideView(lookDown: 1).Ledge(drop: 2.5f, under: 7).MoneyBox(above: 0.3f, ahead: -5).Flat(8).CloseView()
            .Descent(angle: 18, fall: 9).Flat(28)
            .On(TrackSupport.Panels).WideView(lookDown: 2.5f).Kicker(lipAngle: 26, radius: 14).MoneyBox(above: 6, ahead: 13)
            .Filmed(length: 24, above: 6).SlowMotion(length: 14).Shout(ahead: 8)
            .Gap(length: 22, rise: -4, landingAngle: 24)
            .On(TrackSupport.Trestles).Straight(28).Flat(18).CloseView()
            .Finish(rollOut: 90),
    };
}
