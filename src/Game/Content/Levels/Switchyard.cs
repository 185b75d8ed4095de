namespace Brackenride;

static partial class Levels
{
    /// <summary>
    /// Over the roofs of goods trains. The first one is long and forgives everything. The second takes along whoever stops on it, and nobody else.
    /// The others are short and stand one behind the other: who still has his hand full on the throttle flies over them.
    /// </summary>
    static LevelRecipe Switchyard => new(154)
    {
        Ride = () => new Course(TrackSupport.Girders)
            .Fence(18).PassingTrain(length: 700, speed: 50, above: 5).Flat(18)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 14, radius: 16)
            .Gap(length: 4, rise: -0.8f)
            .TrainRoofs(wagons: 4).CloseView()
            .On(TrackSupport.Girders).Flat(4).Ledge(drop: 1.2f).Flat(8)
            .Checkpoint()
            .Drums().Flat(6).Climb(angle: 34, rise: 6).Gantry().Flat(5).Descent(angle: 18, fall: 5).Flat(12)
            .WideView().TrainRide(travel: 24, speed: 54, wagons: 3).MoneyBox(above: 2.4f, ahead: -20).CloseView()
            .On(TrackSupport.Girders).Flat(4).Ledge(drop: 1.5f).MoneyBox(above: 1.8f, ahead: 3).Flat(10)
            .Checkpoint()
            .Flat(10)
            .Pipes(count: 5).Flat(8)
            .Climb(angle: 38, rise: 8).Scaffold().Flat(22)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 20, radius: 14)
            .Gap(length: 8, rise: -1.2f)
            .TrainRoofs(wagons: 1).Gap(length: 3.5f)
            .TrainRoofs(wagons: 1).CloseView()
            .On(TrackSupport.Girders).Flat(4).Ledge(drop: 2).Flat(12)
            .Checkpoint()
            .Rollers(count: 4, height: 0.7f, waveLength: 9).Flat(6)
            .Climb(angle: 30, rise: 5).Cones().Flat(16)
            .On(TrackSupport.Panels).WideView().Kicker(lipAngle: 22, radius: 14).MoneyBox(above: 4, ahead: 9)
            .Gap(length: 9, rise: -1.5f)
            .TrainRoofs(wagons: 1).Gap(length: 5)
            .TrainRoofs(wagons: 2).CloseView()
            .On(TrackSupport.Girders).Flat(4).Ledge(drop: 2).Flat(12)
            .Finish(rollOut: 70),
    };
}
