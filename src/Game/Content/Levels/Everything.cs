namespace Brackenride;

static partial class Levels
{
    /// <summary>The exam: one thing from each of the other levels, in the order in which they were learnt, and no time to think of which comes next.</summary>
    static LevelRecipe Everything => new(237)
    {
        Ride = () => new Course(TrackSupport.Girders)
            .PassingTrain(length: 220, speed: 55).Flat(12)
            .Rollers(count: 3, height: 0.8f, waveLength: 10).Flat(12)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14)
            .Gap(length: 9, rise: -0.8f, landingAngle: 15)
            .On(TrackSupport.Girders).Straight(12).Flat(10).CloseView()
            .Checkpoint().Flat(12)
            .Climb(angle: 55, rise: 8, footRadius: 5).Flat(8)
            .WideView(lookDown: -2, farther: 10).Descent(angle: 22, fall: 9).Flat(18).Loop(radius: 9).Flat(22).CloseView()
            .Climb(angle: 46, rise: 7, footRadius: 5).Flat(8)
            .Islands(count: 3, length: 12, gap: 3, drop: 0.6f).Flat(8)
            .Checkpoint().Flat(8)
            .SeeSaw(length: 9, pivot: 1.2f).Flat(6)
            .Step(0.4f).Gantry().Flat(9)
            .Pipes(count: 5).Flat(10)
            .FallingBridge(length: 24, speed: 30).Flat(8)
            .Checkpoint().Flat(34)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 18, radius: 14).MoneyBox(above: 3.6f, ahead: 8)
            .Gap(length: 7, rise: -1)
            .TrainRoofs(wagons: 3).CloseView()
            .On(TrackSupport.Girders).Flat(4).Ledge(drop: 2.5f, under: 7).MoneyBox(above: 0.3f, ahead: -5).Flat(16)
            .Climb(angle: 40, rise: 9).Flat(8)
            .Checkpoint().Flat(10)
            .WideView(farther: 8, ahead: -2).Boulder(speed: 50).Flat(20)
            .Rollers(count: 3, height: 0.5f, waveLength: 9).Flat(16)
            .On(TrackSupport.Panels).Kicker(lipAngle: 18, radius: 14)
            .Gap(length: 7, rise: -0.8f, landingAngle: 14)
            .On(TrackSupport.Girders).Straight(9).Flat(8).CloseView()
            .Descent(angle: 18, fall: 9).Flat(28)
            .On(TrackSupport.Panels).WideView(lookDown: 2.5f).Kicker(lipAngle: 26, radius: 14).MoneyBox(above: 6, ahead: 13).SlowMotion(length: 14)
            .Gap(length: 22, rise: -4, landingAngle: 24)
            .On(TrackSupport.Trestles).Straight(28).Flat(18).CloseView()
            .Finish(rollOut: 90),
    };
}
